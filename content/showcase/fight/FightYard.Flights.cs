namespace Brondelix.Content;

// The stations for flying, floating and humming.
public sealed partial class FightYard
{
    const float FanHeight = 27;                     // units

    // All heroes fly here: up between fans that blow down, to the shelves above them.
    void Clocks()
    {
        const float Width = 150;
        float x = Station(Width, "Clocks", "fly! J, and hold K");
        var sky = Place("All fly").Add<SpecialRuleHolder>(h => (h.rule, h.parameters, h.Enabled) = (SpecialRules.RuleType.AlwaysFlyMode, new(), false));
        When(AnybodyIn(Zone("Sky", x + Width / 2, 40, Width - 4, 120))).Then(Enabler(sky));
        foreach (float away in new[] { 48, 74, 100 })
        {
            SpinningFan(x + away, FanHeight);
            WindBox(x + away, FanHeight - 13, 12, 24, new(0, -1), 150);
        }
        foreach (float away in new[] { 61, 87 }) WithArt(Shelf("Shelf", x + away, FanHeight + 14, 10), "things/swing", x + away, FanHeight + 14);
        Put(Dummy.Make(EnemySizeType.little), x + 61, FanHeight + 14);
        Put(Dummy.Make(), x + 87, FanHeight + 14);
        things.Put("things/star-slice", X(x + 74), Y(FanHeight + 20), 0.36f).With<Sway>();
        foreach (float away in new[] { 122, 132 }) Put(Dummy.Make(), x + away);
    }

    static void SpinningFan(float x, float y) => At("Fan", x, y, 0.4f).Child("Blades", o => o.Scaled(1.2f, 0.7f).Child("Wheel", wheel => wheel.Drawn("clock/fan")
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Spin", 0.5f, true).Turn("", (0, 0, Ease.Linear), (0.5f, 360, Ease.Linear)))));

    // Borrak floats up to the shelf, and comes down from there with a bang.
    void Fizz()
    {
        const float High = 34;
        float x = Station(84, "Fizz", "Borrak: Space, J");
        Put(FizzyBarrel.Make(), x + 12);
        foreach (var (away, up) in new[] { (24f, 16f), (36f, 26f), (56f, 24f) }) Put(WingedApple(), x + away, up);
        WithArt(Shelf("Shelf", x + 46, High, 12), "things/swing", x + 46, High);
        things.Put("things/star-slice", X(x + 46), Y(High + 4), 0.36f).With<Sway>();
        Put(Dummy.Make(), x + 66);
    }

    // The crest folds Yestin into a paper bird. She is herself again as soon as she lands.
    void Folded()
    {
        float x = Station(130, "Folded", "Yestin: and flap!");
        Put(Crests.Folding(), x + 12);
        foreach (float away in new[] { 36, 52, 68, 84 }) things.Put("things/thorns", X(x + away), Y(-0.2f), 0.3f);
        foreach (float away in new[] { 36, 52, 68, 84 })
            Trap("Brambles", x + away, 9, t => (t.damage, t.forceApplied, t.forceDependsOnDir) = (4, new(260, 0), true));
        foreach (var (away, up) in new[] { (34f, 12f), (50f, 22f), (66f, 14f), (82f, 24f) }) Put(WingedApple(), x + away, up);
        things.Put("things/star-slice", X(x + 98), Y(20), 0.36f).With<Sway>();
        Put(Dummy.Make(), x + 108);
    }

    // As children, heroes fit through a low door, and can calm a cross dummy by humming.
    void Children()
    {
        const float Door = 3.4f, Crate = 4;
        float x = Station(88, "Seedlings", "hold I, and hum");
        PlateZone("Plate", x + 8).With<BerryPlate>();
        var wall = Solid("Wall", x + 28, Door + 3 * Crate, 2 * Crate, 6 * Crate);
        for (int i = 0; i < 12; i++) WithArt(wall, "things/crate", x + 26 + Crate * (i % 2), Door + Crate * (i / 2 + 0.5f));
        Put(Dummy.Make().Ramming(damage: 4), x + 50);
        things.Put("things/star-slice", X(x + 66), Y(3), 0.3f).With<Sway>();
    }
}
