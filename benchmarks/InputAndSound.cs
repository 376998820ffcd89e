using Brondelix.Desktop;

/// How long it takes to read the players' pads and keys, and to mix the sound that they hear.
public static class InputAndSound
{
    const int SampleRate = 48000;

    public static void FourPads()
    {
        for (int i = 0; i < 4; i++) Input.Plug(new Pad($"Pad {i}"));
        int frame = 0;
        Measure.Print("a frame with a step, four pads in use", Measure.TimeRounds(() =>
        {
            frame++;
            foreach (var pad in Input.Pads)
            {
                pad.Set(PadElement.LeftStickX, MathF.Sin(frame * 0.1f));
                pad.Set(PadElement.South, frame & 1);
            }
            GameLoop.RunFrame(0.02);
        }));
    }

    public static void Mixing()
    {
        var clip = new AudioClip { sampleCount = SampleRate, samples = new short[SampleRate] };
        var tracks = new List<MixerTrack>();
        foreach (var voice in Voices.All)
        {
            voice.Start(clip, "SFX", true, null, true, 1);
            voice.Pitch = 1.1f;
            voice.Update(0);
            tracks.Add(new());
            tracks[^1].Follow(voice);
        }
        var mixed = new float[SampleRate / 100 * 2];
        Measure.Print("mixing 10 ms of 64 pitched voices", Measure.TimeRounds(() =>
        {
            foreach (var track in tracks) track.Mix(mixed, SampleRate);
        }));
        Measure.Print("a frame with 64 voices", Measure.TimeRounds(() => GameLoop.RunFrame(0.02)));
    }

    /// Unpacks and mixes six minutes of the Orchard's sound: its tune, the layer that fights add, and the background noise.
    public static void ALevelsMusic()
    {
        var playlist = Resources.LoadRequired<Playlist>(Playlist.ResourceOf("Orchard"));
        MixerTrack[] tracks = [StartTrack(playlist.songs[0], playlist.layers), StartTrack(playlist.ambience, [])];
        var mixed = new float[SampleRate / 100 * 2];
        Measure.Print("mixing 10 ms of tune, layer and bed", Measure.TimeRounds(() =>
        {
            foreach (var track in tracks) track.Mix(mixed, SampleRate);
        }, rounds: 6 * 60 * 100));
    }

    static MixerTrack StartTrack(AudioClip clip, AudioClip[] layers)
    {
        var voice = new Voice { Layers = layers };
        voice.Start(clip, "Music", true, null, true, 1);
        voice.SetLayerCount(layers.Length, 0);
        voice.Update(0);
        var track = new MixerTrack();
        track.Follow(voice);
        return track;
    }
}
