using Brondelix.Content.Sounding;
using Brondelix.Desktop;

/// Reading what players hold, and mixing what they hear.
public static class Senses
{
    const int Rate = 48000;

    public static void FourPads()
    {
        for (int i = 0; i < 4; i++) Input.Plug(new Pad($"Pad {i}"));
        int frame = 0;
        Measure.Print("a frame with a step, four pads in use", Measure.Rounds(() =>
        {
            frame++;
            foreach (var pad in Input.Pads)
            {
                pad.Set(PadElement.LeftStickX, MathF.Sin(frame * 0.1f));
                pad.Set(PadElement.South, frame & 1);
            }
            GameLoop.Frame(0.02);
        }));
    }

    public static void Mixing()
    {
        var clip = new AudioClip { sampleCount = Rate, samples = new short[Rate] };
        var tracks = new List<SoundTrack>();
        foreach (var voice in Voices.All)
        {
            voice.Start(clip, "SFX", true, null, true, 1);
            voice.Pitch = 1.1f;
            voice.Update(0);
            tracks.Add(new());
            tracks[^1].Follow(voice);
        }
        var mixed = new float[Rate / 100 * 2];
        Measure.Print("10 ms of 64 pitched voices", Measure.Rounds(() =>
        {
            foreach (var track in tracks) track.Mix(mixed, Rate);
        }));
        Measure.Print("a frame with 64 voices", Measure.Rounds(() => GameLoop.Frame(0.02)));
    }

    public static void Unpacking()
    {
        var both = new float[Rate * 20];
        for (int i = 0; i < both.Length; i++) both[i] = MathF.Sin(i * 0.03f) * 0.4f;
        var packets = Opus.Press(both);
        long before = GC.GetTotalAllocatedBytes();
        var watch = System.Diagnostics.Stopwatch.StartNew();
        var song = Song.Open(new() { channels = 2, sampleCount = Rate * 10, packets = packets, packetDelay = Opus.Delay });
        while (song.Ready < Rate * 10) Thread.Sleep(1);
        Console.WriteLine($"  ten seconds of a song: {watch.ElapsedMilliseconds} ms, {(GC.GetTotalAllocatedBytes() - before) / 1024} kB");
    }
}
