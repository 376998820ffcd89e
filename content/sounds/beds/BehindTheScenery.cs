namespace Brondelix.Content.Sounding;

/// What a stage sounds like from behind when nothing happens: ropes that creak, boards that settle, wings around a lamp, and a full house that waits.
sealed class BehindTheScenery() : Surroundings(49)
{
    const int GuestCount = 70, RopeCount = 8, BoardCount = 13, FlutterCount = 6;

    readonly Dice dice = new(6);

    protected override void Sound()
    {
        foreach (int side in new[] { -1, 1 }) Put(Take.Noise(LoopDuration + 1, 20 + side).BandPass(300, 300, 0.6f).Loop(1), 0, side, 0.06f); // the air
        for (int i = 0; i < GuestCount; i++) Put(Murmur(dice.Float(240, 620)), LoopDuration * i / GuestCount, dice.Float(-0.7f, 0.7f), dice.Float(0.03f, 0.1f));
        for (int i = 0; i < RopeCount; i++)
            Put(Creak(dice.Float(150, 260)), LoopDuration * (i + dice.Float(0, 0.8f)) / RopeCount, dice.Float(-1, 1), dice.Float(0.01f, 0.025f));
        for (int i = 0; i < BoardCount; i++)
            Put(Material.Wood.Strike(dice.Float(85, 170), i, 0.5f).Reverb(1.2f, 0.5f), LoopDuration * (i + dice.Float(0, 0.8f)) / BoardCount, dice.Float(-1, 1),
                dice.Float(0.02f, 0.05f));
        for (int i = 0; i < FlutterCount; i++) Flutter(LoopDuration * (i + dice.Float(0, 0.5f)) / FlutterCount, from: i % 2 * 2 - 1);
    }

    // Voices through a curtain: only the tune of what they say is left.
    Take Murmur(float pitch) => Take.Noise(1.6f, dice.Int(0, 1000)).BandPass(pitch, pitch * dice.Float(0.7f, 1.2f), 3).Tremolo(dice.Float(3, 5), 0.9f)
        .FadeInOut(0.4f, 0.7f).Reverb(1.4f, 0.6f);

    Take Creak(float pitch) => Take.Tone(0.9f, pitch, pitch * dice.Float(1.1f, 1.5f), 1).Tremolo(dice.Float(19, 31), 0.9f)
        .BandPass(pitch * 3, pitch * 4, 1.5f).FadeInOut(0.3f, 0.4f).Reverb(1, 0.4f);

    // Wings come from one side, beat against the glass of the lamp, and leave on the other.
    void Flutter(float at, float from)
    {
        foreach (var (later, place) in new[] { (0, 0.7f * from), (1, -0.7f * from) })
            Put(Take.Noise(2.4f, dice.Int(0, 1000)).BandPass(700, 1500, 0.9f).Tremolo(dice.Float(21, 27), 0.95f).FadeInOut(1, 1.2f), at + later, place, 0.03f);
        Put(Material.Glass.Strike(dice.Float(1900, 2500), 1, 0.5f, 0.1f), at + 1.2f, 0, 0.012f);
    }
}
