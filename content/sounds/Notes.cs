namespace Brondelix.Content.Sounding;

/// Pitches by their names: "A4" is 440, "F#5" a half tone above F.
static class Notes
{
    public static float Pitch(string name)
    {
        int step = "C D EF G A B".IndexOf(name[0]);
        if (step < 0 || !int.TryParse(name[^1..], out int octave)) throw new FormatException($"'{name}' is no note");
        if (name[1] == '#') step++;
        if (name[1] == 'b') step--;
        return 440 * MathF.Pow(2, (step - 9 + (octave - 4) * 12) / 12f);
    }

    /// The same material struck on several notes, one after the other.
    public static Take Run(Material material, string notes, float apart, float longer = 1, float hard = 1, int seed = 0)
    {
        var run = new Take(0.01f);
        int count = 0;
        foreach (var note in notes.Split(' '))
            run.With(material.Strike(Pitch(note), seed + count, hard, longer), apart * count++);
        return run;
    }
}
