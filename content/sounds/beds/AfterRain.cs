namespace Brondelix.Content.Sounding;

/// What the Glasshouse sounds like when nothing happens: warm air, and drops that fall from high up, each onto something else.
sealed class AfterRain() : Surroundings(47)
{
    static readonly (Material onto, float pitch, float every)[] places =
        [(Material.Glass, 1500, 2.7f), (Material.Clay, 520, 3.9f), (Material.Glass, 2100, 4.7f), (Material.Wood, 330, 6.1f), (Material.Glass, 1180, 7.3f)];

    readonly Dice dice = new(5);

    public static AfterRain UnderGlass => new();

    protected override void Sound()
    {
        foreach (int side in new[] { -1, 1 }) Put(Take.Noise(LoopDuration + 1, 20 + side).BandPass(360, 360, 0.6f).Loop(1), 0, side, 0.05f); // the air
        foreach (var (index, place) in places.Index())
            for (float at = dice.Float(0, place.every); at < LoopDuration; at += place.every * dice.Float(0.7f, 1.4f))
                Put(place.onto.Strike(place.pitch * dice.Float(0.97f, 1.03f), index + 1, 0.7f, 0.12f).Reverb(0.9f, 0.5f), at, index * 0.45f - 0.9f,
                    0.05f * dice.Float(0.4f, 1));
    }
}
