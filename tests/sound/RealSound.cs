using Brondelix.Content.Sounding;
using Brondelix.Desktop;
using static SDL.SDL3;

/// The game's sound output, tested with a sound driver that accepts all sound but plays nothing.
public sealed class RealSound : GameTest
{
    const int Rate = 48000;

    static bool WaitFor(Func<bool> condition)
    {
        for (int i = 0; i < 300 && !condition(); i++)
        {
            Thread.Sleep(10);
            GameLoop.RunFrame(0.01);
        }
        return condition();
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

    /// A collection of garbage stops all threads, also the one that feeds the card. So the card needs enough sound in advance.
    [Fact]
    public void SoundGoesOnWhileGarbageIsCollected()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        using var card = (SoundCard)(Audio.Output = SoundCard.Open());
        var source = new SceneObject("bell").Add<AudioSource>();
        source.clip = new() { sampleCount = 10 * Rate, samples = new short[10 * Rate] };
        source.Play();
        GarbageCollector.Run();
        card.Play(Voices.All, 0);                                            // asks at once how much was mixed: during a whole frame, the card would mix more
        Assert.True(source.SamplePosition > Rate / 10);
        Assert.True(WaitFor(() => source.SamplePosition > Rate / 5));
    }

    [Fact]
    public void SoundPausesAndGoesOnWithoutAClick()
    {
        const int Chunk = 512;
        var clip = new AudioClip { sampleCount = Rate, samples = new short[Rate] };
        Array.Fill(clip.samples, short.MaxValue);
        var voice = new Voice();
        voice.Start(clip, "SFX", loops: true, null, everywhere: true, 1);
        var track = new MixerTrack();
        var heard = new float[Chunk * 2 * 8];
        for (int i = 0; i < 8; i++)
        {
            voice.IsPausedBySource = i is >= 2 and < 5;
            voice.Update(0);
            track.Follow(voice);
            track.Mix(heard.AsSpan(i * Chunk * 2, Chunk * 2), Rate);
        }
        Assert.Equal((1, 0, 1), (MathF.Round(heard[Chunk * 2], 3), heard[Chunk * 2 * 4], MathF.Round(heard[^1], 3)));
        for (int i = 2; i < heard.Length; i++) Assert.InRange(heard[i] - heard[i - 2], -0.01f, 0.01f);
    }

    /// Five of the voices play at full volume, then only one of them.
    [Fact]
    public void TooLoudAMixIsTurnedDownAsAWhole()
    {
        const int Chunk = 480;
        Voice[] voices = [.. Enumerable.Range(0, 64).Select(_ => new Voice())];
        var clip = Packed((at, _) => 0.5f * Wave(at, 1000), Rate);
        foreach (var voice in voices[..5]) voice.Start(clip, "SFX", loops: true, null, everywhere: true, 1);
        var mix = new SoundMix();
        var heard = new float[Chunk * 2];
        for (int i = 0; i < 300; i++)
        {
            if (i == 100) foreach (var voice in voices[1..5]) voice.Stop();
            mix.Follow(voices);
            mix.Render(heard);
            Assert.InRange(heard.Max(MathF.Abs), 0, 0.601f);
            if (i == 50) Assert.Equal(0.6f * MathF.Sin(MathF.Tau / 16), heard[6], 0.01f);         // still a pure tone
        }
        Assert.InRange(heard.Max(), 0.48f, 0.52f);
    }

    static AudioClip Packed(Func<int, int, float> sample, int count) => new()
    {
        channels = 2,
        sampleCount = count,
        blocks = SoundPacker.PackBlocks([.. Enumerable.Range(0, count * 2).Select(i => sample(i / 2, i % 2))], 2),
    };

    static float Wave(int at, float pitch) => (float)Math.Sin(at * Math.Tau * pitch / Rate);

    static float Hiss(int at) => new Dice(at).Float(-1, 1);

    /// The sounds to test. `Clean` says how many decibels quieter than the sound its packing errors must be, at least.
    static readonly Dictionary<string, (Func<int, int, float> Sample, float Clean)> sounds = new()
    {
        ["a note on each side"] = ((at, side) => 0.5f * Wave(at, side == 0 ? 330 : 4400), 60),
        ["blows"] = ((at, _) => 0.9f * Wave(at % 3000, 700) * MathF.Exp(at % 3000 / -400f), 40),
        ["as loud as can be"] = ((at, _) => at / 50 % 2 * 2 - 1, 20),
        ["hiss"] = ((at, side) => Hiss(at * 2 + side), 18),
        ["silence, then a whisper"] = ((at, _) => at < 9000 ? 0 : 0.002f * Wave(at, 1000), 35),
    };

    public static TheoryData<string> SoundNames => [.. sounds.Keys];

    [Theory]
    [MemberData(nameof(SoundNames))]
    public void APackedSoundIsHeardSampleForSampleAndRepeatsWithoutASeam(string name)
    {
        const int Count = Rate / 2;
        var (sample, clean) = sounds[name];
        var voice = new Voice();
        voice.Start(Packed(sample, Count), "Music", loops: true, null, everywhere: true, 1);
        var track = new MixerTrack();
        track.Follow(voice);
        var heard = new float[Count * 2 * 3];
        for (int at = 0; at < heard.Length; at += 960) track.Mix(heard.AsSpan(at, 960), Rate);

        double wrong = 0, whole = 0;
        for (int i = 0; i < heard.Length; i++)
        {
            float played = sample(i / 2 % Count, i % 2);
            wrong += Math.Pow(heard[i] - played, 2);
            whole += played * played;
        }
        Assert.InRange(10 * Math.Log10(whole / wrong), clean, 100);
    }

    /// The song in this test is loudest where it starts again, so that a seam would be heard.
    [Fact]
    public void ASongIsUnpackedInTimeAndRepeatsWithoutASeam()
    {
        const int Count = Rate + 777;
        static float Sample(int at, int side) => 0.4f * MathF.Cos(at * MathF.Tau * 4 / Count) * Wave(at, (side == 0 ? 400 : 1200) * (float)Rate / Count);
        var clip = new AudioClip { channels = 2, sampleCount = Count, packedSong = SongCodec.Pack([.. Enumerable.Range(0, Count * 2).Select(i => Sample(i / 2, i % 2))]) };
        var voice = new Voice();
        voice.Start(clip, "Music", loops: true, null, everywhere: true, 1);
        var track = new MixerTrack();
        track.Follow(voice);
        var heard = new float[Count * 2 * 2];
        track.Mix(heard, Rate);
        Assert.All(heard, sample => Assert.Equal(0, sample));

        using var card = new SoundCard();
        card.Prepare(clip);
        Assert.True(WaitFor(() => clip.IsReady));
        track.Mix(heard, Rate);
        for (int i = 0; i < heard.Length; i++) Assert.InRange(heard[i] - Sample(i / 2 % Count, i % 2), -0.05f, 0.05f);
    }

    /// The layer is the tune with its wave inverted: only on the very same sample do the two cancel out.
    [Fact]
    public void ALayerAlwaysStaysOnItsTunesSample()
    {
        const int Count = 10_007;
        var voice = new Voice();
        voice.Start(Packed((at, _) => 0.5f * Wave(at, 3000), Count), "Music", loops: true, null, everywhere: true, 1);
        voice.Layers = [Packed((at, _) => -0.5f * Wave(at, 3000), Count)];
        var track = new MixerTrack();
        var heard = new float[1024];
        Play();
        Assert.InRange(heard.Max(), 0.45f, 0.55f);
        Assert.Equal(0, Allocated.By(Play));

        voice.SetLayerCount(1, 0.1f);
        Play();
        Assert.InRange(heard.Max(), 0, 0.01f);

        void Play()
        {
            for (int i = 0; i < 60; i++)
            {
                (voice.IsPausedBySource, voice.Pitch) = (i is 3 or 4, i is 10 or 11 ? 1.37f : 1);
                if (i == 20) voice.Jump(777);
                voice.Update(0.01f);
                track.Follow(voice);
                Array.Clear(heard);
                track.Mix(heard, Rate);
            }
        }
    }
}
