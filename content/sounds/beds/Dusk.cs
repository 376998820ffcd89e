namespace Brondelix.Content.Sounding;

/// What a level sounds like when nothing happens: crickets all around, gusts in the leaves, and now and then an owl.
sealed class Dusk(string name, int seed, int crickets, float leaves, float owlAt) : Surroundings(53)
{
    const int GustCount = 7;

    public static Dusk UnderTrees => new("DuskUnderTrees", seed: 1, crickets: 5, leaves: 1, owlAt: 19);
    public static Dusk InTheOpen => new("DuskInTheOpen", seed: 2, crickets: 9, leaves: 0.55f, owlAt: 37);

    readonly Dice dice = new(seed);

    public override string Name => name;

    protected override void Sound()
    {
        foreach (int side in new[] { -1, 1 }) Put(Take.Noise(LoopDuration + 1, seed + 10 + side).BandPass(420, 420, 0.6f).Loop(1), 0, side, 0.05f); // the air
        for (int i = 0; i < crickets; i++) Cricket(place: (i * 2f + 1) / crickets - 1);
        for (int i = 0; i < GustCount; i++) Gust(LoopDuration * (i + dice.Float(0, 0.6f)) / GustCount);
        Put(Owl(), owlAt, -0.5f, 0.1f);
    }

    // Each cricket has its own pitch and pace, sings for a while and rests.
    void Cricket(float place)
    {
        float pitch = dice.Float(3900, 5300), pace = dice.Float(0.38f, 0.7f), loud = dice.Float(0.007f, 0.02f);
        var chirp = new Take(0);
        for (int stroke = dice.Int(3, 5); stroke > 0; stroke--)
            chirp.Mix(Take.Tone(0.022f, pitch * 1.02f, pitch * 0.98f).FadeInOut(0.006f, 0.012f), (stroke - 1) * 0.034f);
        chirp.Reverb(0.4f, 0.2f);
        for (float at = dice.Float(0, LoopDuration), end = at + LoopDuration - 1; at < end; at += dice.Float(1.5f, 6))
            for (int left = dice.Int(6, 22); left > 0 && at < end; left--, at += pace * dice.Float(0.97f, 1.03f))
                Put(chirp, at, place, loud * dice.Float(0.7f, 1));
    }

    // A gust passes from one side to the other, and the leaves brush against each other where it is strongest.
    void Gust(float at)
    {
        float seconds = dice.Float(5, 9), loud = leaves * dice.Float(0.5f, 1), from = Math.Sign(dice.Float(-1, 1));
        foreach (var (later, place) in new[] { (0, 0.8f * from), (1.2f, -0.8f * from) })
            Put(Take.Noise(seconds, dice.Int(0, 1000)).BandPass(1300, 2600, 0.7f).Tremolo(dice.Float(0.6f, 1.3f), 0.3f)
                .FadeInOut(seconds * 0.45f, seconds * 0.55f), at + later, place, 0.07f * loud);
        for (int i = 0; i < 160; i++)
        {
            float way = (dice.Float() + dice.Float()) / 2;
            var leaf = Take.Noise(0.05f, dice.Int(0, 1000)).BandPass(dice.Float(2500, 6500), 2400, 2.5f).FadeInOut(0.01f, 0.04f);
            Put(leaf, at + way * seconds, from * (1 - 2 * way), 0.12f * loud * dice.Float(0.2f, 1));
        }
    }

    // An owl far off, on A and F#: one call, a long pause, a short call, and a last one that quivers.
    static Take Owl() => Hoot(0.7f, 455, 430).Mix(Hoot(0.12f, 400, 440), 2.3f, 0.6f).Mix(Hoot(1.1f, 445, 370).Tremolo(11, 0.5f), 2.75f).Reverb(1.6f, 0.5f);

    static Take Hoot(float seconds, float from, float to) => Take.Tone(seconds, from, to, 0.12f, 0.004f).FadeInOut(seconds * 0.25f, seconds * 0.5f);
}
