namespace Brondelix.Content.Sounding;

/// What a thing sounds like when it is struck: the tones it has, how loud they are and how long they ring.
public sealed class Material
{
    readonly (float tone, float volume, float ring)[] tones;
    readonly float knock;                // the dull noise of the blow itself

    Material(float knock, params (float tone, float volume, float ring)[] tones) => (this.knock, this.tones) = (knock, tones);

    public static readonly Material Wood = new(0.5f, (1, 1, 0.22f), (2.57f, 0.55f, 0.12f), (4.2f, 0.3f, 0.07f), (6.3f, 0.2f, 0.04f));
    public static readonly Material Bamboo = new(0.3f, (1, 1, 0.16f), (1.52f, 0.5f, 0.11f), (3.1f, 0.5f, 0.09f), (5.2f, 0.3f, 0.05f));
    public static readonly Material Bar = new(0.12f, (1, 1, 1.1f), (3.95f, 0.28f, 0.3f), (9.4f, 0.1f, 0.08f));           // a marimba's
    public static readonly Material Tine = new(0.1f, (1, 1, 1.6f), (2, 0.12f, 0.8f), (5.42f, 0.2f, 0.25f), (6.3f, 0.1f, 0.16f));
    public static readonly Material Glass = new(0.05f, (1, 1, 1.5f), (2.32f, 0.5f, 1), (4.25f, 0.3f, 0.6f), (6.63f, 0.2f, 0.35f), (9.4f, 0.1f, 0.2f));
    public static readonly Material Stone = new(0.8f, (1, 0.7f, 0.07f), (1.7f, 0.7f, 0.06f), (2.9f, 0.5f, 0.045f), (4.6f, 0.4f, 0.03f), (7.1f, 0.3f, 0.02f));
    public static readonly Material Skin = new(0.25f, (1, 1, 0.4f), (1.59f, 0.45f, 0.2f), (2.14f, 0.3f, 0.15f), (2.65f, 0.2f, 0.1f), (3.5f, 0.12f, 0.07f));

    /// Strikes it. A hard blow brings out the high tones; `long` stretches how it rings; the seed makes each blow a little different.
    public Take Strike(float pitch, int seed = 0, float hard = 1, float longer = 1, float bend = 0)
    {
        var dice = new Dice(seed);
        float seconds = tones.Max(each => each.ring) * longer * 1.1f + 0.02f;
        var take = new Take(seconds);
        foreach (var (tone, volume, ring) in tones)
        {
            float frequency = pitch * tone * (1 + dice.Float(-0.006f, 0.006f));
            if (frequency > 16000) continue;
            float loud = volume * (tone == 1 ? 1 : MathF.Pow(hard, 0.5f + tone * 0.3f)) * dice.Float(0.85f, 1.1f);
            Add(take.Samples, frequency, loud, ring * longer, bend);
        }
        if (knock == 0) return take;
        var blow = Take.Noise(0.03f, seed + 7).Band(pitch * 3, pitch * 1.5f, 0.8f).Ring(0.02f);
        return take.With(blow, 0, knock * hard);
    }

    // Skins and loose boards sound higher at the moment of the blow: `bend` is that much of their pitch.
    static void Add(float[] samples, float frequency, float loud, float ring, float bend)
    {
        float left = 1, each = MathF.Pow(0.001f, 1 / (ring * Take.Rate));
        double phase = 0;
        int rise = Take.Rate / 2000;
        for (int i = 0; i < samples.Length && left > 0.0005f; i++, left *= each)
        {
            phase += frequency * (1 + bend * MathF.Exp(-i / (0.018f * Take.Rate))) / Take.Rate;
            samples[i] += MathF.Sin((float)((phase - Math.Floor(phase)) * Math.Tau)) * loud * left * Math.Min(1, (float)i / rise);
        }
    }
}
