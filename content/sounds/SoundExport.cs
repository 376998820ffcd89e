namespace Brondelix.Content.Sounding;

/// Writes sounds as wave files, to be listened to and looked at: `content sounds FOLDER [PART OF A NAME]`.
static class SoundExport
{
    public static bool Write(string[] arguments)
    {
        if (arguments is not ["sounds", var folder, ..]) return false;
        string wanted = arguments.Length > 2 ? arguments[2] : "";
        Effect[] effects = [.. Sounds.Effects.Where(effect => effect.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase))];
        Recording[] recordings = [.. Music.Recordings.Where(recording => recording.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase))];
        if (effects is [] && recordings is []) throw new ContentException($"No sound has \"{wanted}\" in its name");
        Directory.CreateDirectory(folder);
        Parallel.ForEach(effects, effect =>
        {
            for (int i = 1; i <= effect.Variations; i++)
                Save(Path.Combine(folder, $"{effect.Name}{(effect.Variations > 1 ? $"-{i}" : "")}.wav"), effect.Make(i)
                    .Finish(effect.Channels, effect.Loops).Samples, effect.Channels);
        });
        foreach (var recording in recordings) Save(Path.Combine(folder, recording.Name + ".wav"), recording.Play(), 2);
        return true;
    }

    static void Save(string file, float[] samples, int channels = 1)
    {
        using var to = new BinaryWriter(File.Create(file));
        to.Write("RIFF"u8);
        to.Write(36 + samples.Length * 2);
        to.Write("WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)channels);
        to.Write(Take.SampleRate);
        to.Write(Take.SampleRate * channels * 2);
        to.Write((short)(channels * 2));
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(samples.Length * 2);
        foreach (float sample in samples) to.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
