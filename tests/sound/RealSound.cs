using Brondelix.Content.Sounding;
using Brondelix.Desktop;
using static SDL.SDL3;

/// What goes to the sound card, with a driver that takes it and stays silent.
public sealed class RealSound : GameTest
{
    const int Rate = 48000;

    static bool WaitFor(Func<bool> condition)
    {
        for (int i = 0; i < 300 && !condition(); i++)
        {
            Thread.Sleep(10);
            GameLoop.Frame(0.01);
        }
        return condition();
    }

    static AudioClip Song()
    {
        var samples = new float[Rate * 2 * 2];
        for (int i = 0; i < samples.Length; i++) samples[i] = 0.5f * MathF.Sin(i / 2 * MathF.Tau * 330 / Rate) * (i / 2 % 12000 < 6000 ? 1 : 0.2f);
        return new() { Name = "Song", channels = 2, sampleCount = Rate * 2, packets = Opus.Press(samples), packetDelay = Opus.Delay };
    }

    [Theory]
    [InlineData("dummy", true)]
    [InlineData("nonsense", false)]
    public void ClipsEndOnTimeWithAndWithoutACard(string driver, bool found)
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, driver);
        Audio.Output = SoundCard.Open();
        try
        {
            Assert.Equal(found, Audio.Output is SoundCard);
            var source = new SceneObject("bell").Add<AudioSource>();
            source.clip = new() { sampleCount = Rate / 5, samples = new short[Rate / 5] };
            source.Play();
            Assert.True(WaitFor(() => source.SamplePosition > Rate / 20));
            Assert.True(WaitFor(() => !source.IsPlaying));
        }
        finally { (Audio.Output as IDisposable)?.Dispose(); }
    }

    [Fact]
    public void SoundPausesAndGoesOnWithoutAClick()
    {
        const int Chunk = 512;
        var clip = new AudioClip { sampleCount = Rate, samples = new short[Rate] };
        Array.Fill(clip.samples, short.MaxValue);
        var voice = new Voice();
        voice.Start(clip, "SFX", loops: true, null, everywhere: true, 1);
        var track = new SoundTrack();
        var heard = new float[Chunk * 2 * 8];
        for (int i = 0; i < 8; i++)
        {
            voice.IsHeld = i is >= 2 and < 5;
            voice.Update(0);
            track.Follow(voice);
            track.Mix(heard.AsSpan(i * Chunk * 2, Chunk * 2), Rate);
        }
        Assert.Equal((1, 0, 1), (MathF.Round(heard[Chunk * 2], 3), heard[Chunk * 2 * 4], MathF.Round(heard[^1], 3)));
        for (int i = 2; i < heard.Length; i++) Assert.InRange(heard[i] - heard[i - 2], -0.01f, 0.01f);
    }

    [Fact]
    public void SongIsUnpackedSampleForSampleAndRepeatsWithoutASeam()
    {
        var voice = new Voice();
        var clip = Song();
        voice.Start(clip, "Music", loops: true, null, everywhere: true, 1);
        var track = new SoundTrack();
        track.Follow(voice);
        var heard = new float[Rate * 2 * 2 + 9600];
        Assert.True(WaitFor(() => Brondelix.Desktop.Song.Open(clip).Ready == clip.sampleCount));
        for (int at = 0; at < heard.Length; at += 960) track.Mix(heard.AsSpan(at, 960), Rate);

        double wrong = 0, whole = 0;
        for (int i = 0; i < heard.Length; i++)
        {
            float expected = 0.5f * MathF.Sin(i / 2 * MathF.Tau * 330 / Rate) * (i / 2 % 12000 < 6000 ? 1 : 0.2f);
            wrong += Math.Pow(heard[i] - expected, 2);
            whole += expected * expected;
        }
        Assert.True(wrong / whole < 0.01, $"{wrong / whole:P1} of it is noise");
    }
}
