namespace Brondelix.Content.Sounding;

/// What the Glasshouse sounds like when nothing happens: warm air, and drops that fall from high up, each into something else.
sealed class AfterRain() : Recording
{
    const float Seconds = 47;                // shares no beat with a tune
    const float Peak = 0.3f;

    static readonly (Material onto, float pitch, float every)[] places =
        [(Material.Glass, 1500, 2.7f), (Material.Clay, 520, 3.9f), (Material.Glass, 2100, 4.7f), (Material.Wood, 330, 6.1f), (Material.Glass, 1180, 7.3f)];

    readonly Dice dice = new(5);
    float[] both;

    public static AfterRain UnderGlass => new();

    public override string Name => "AfterRain";
    public override int Length => (int)(Seconds * Take.Rate);
    public override object[] Sources => [Name, Project.File("sounds/AfterRain.cs")];

    public override float[] Play()
    {
        both = new float[Length * 2];
        foreach (int side in new[] { -1, 1 }) Put(Take.Noise(Seconds + 1, 20 + side).Band(360, 360, 0.6f).Loop(1), 0, side, 0.05f);
        foreach (var (index, place) in places.Index())
            for (float at = dice.Float(0, place.every); at < Seconds; at += place.every * dice.Float(0.7f, 1.4f))
                Put(place.onto.Strike(place.pitch * dice.Float(0.97f, 1.03f), index + 1, 0.7f, 0.12f).Room(0.9f, 0.5f), at, index * 0.45f - 0.9f, 0.05f * dice.Float(0.4f, 1));
        return new Take(both).Finish(Peak, loops: true).Samples;
    }

    // What runs over the end goes on at the beginning. -1 is at the left, 1 at the right.
    void Put(Take sound, float at, float place, float loud)
    {
        float left = loud * MathF.Sqrt(0.5f - place * 0.5f), right = loud * MathF.Sqrt(0.5f + place * 0.5f);
        for (int i = 0, first = (int)(at * Take.Rate); i < sound.Samples.Length; i++)
        {
            both[(first + i) % Length * 2] += sound.Samples[i] * left;
            both[(first + i) % Length * 2 + 1] += sound.Samples[i] * right;
        }
    }
}
