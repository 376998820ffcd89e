namespace Brondelix.Content;

// The stations with things that carry, throw, hurt and break.
public sealed partial class GalleryOfThings
{
    Action[] GroundStations => [CrateAndApple, Brushwood, Swing, Ferry, TippingBough, BrittleBoughs, SpringyCap, Thorns, Wheel, Traps];

    void CrateAndApple()
    {
        float x = Station(70, "Crate, apple", "strike, lift, throw");
        Put(Props.Crate(), x + 8, Props.Radius);
        Put(Props.Apple(), x + 16, Props.Radius);
        Put(Dummy.Make(), x + 33);
    }

    void Brushwood() => Put(Barriers.Brushwood(), Station(44, "Brushwood", "strike it twice") + 14);

    void Swing()
    {
        float x = Station(48, "A swing", "jump on") + 18;
        Put(Planks.Swing(), x, 7).Transform.Find("Hook").Object.Rope(40);
    }

    void Ferry()
    {
        const float high = 6, rope = 26, way = 30;
        float x = Station(76, "A ferry", "step on, step off") + 14;
        ropes.Band("things/rope", $"M{X(x - 12)} {Y(high + rope + 1.6f)}H{X(x + way + 12)}", 0.3f);
        GrowTree(x - 12, 0);
        GrowTree(x + way + 12, 0, twisted: true);
        var ferry = Put(Planks.Ferry(new(way, 0), rope: rope), x, high);
        var aboard = Zone("Aboard", x + way / 2, high + 11, way + Planks.Width, 16).Add<ContactSwitchCondition>(c => c.options = CollisionOptions.Heroes);
        Wiring.When(aboard).Then(ferry.Get<PlatformMoverActivable>(), after: 0.5f);
    }

    void TippingBough() => Put(Boughs.Tipping(), Station(54, "A bough", "keep to its middle") + 22, 10);

    void BrittleBoughs()
    {
        float x = Station(64, "Brittle twigs", "don't linger");
        foreach (var (away, high) in new[] { (12, 8), (28, 13), (44, 16) }) Put(Boughs.Brittle(), x + away, high);
    }

    void SpringyCap()
    {
        float x = Station(56, "Springy cap", "jump as you land") + 16;
        Put(Boughs.SpringyCap(), x);
        foreach (var (away, high) in new[] { (14, 28), (-14, 40) }) WithArt(Shelf("Shelf", x + away, high, 12), "things/swing", x + away, high);
    }

    void Thorns()
    {
        float x = Station(56, "Thorns", "ouch, and up") + 20;
        Put(Hazards.Thorns(18), x);
        WithArt(Shelf("Shelf", x + 10, 22, 12), "things/swing", x + 10, 22);
    }

    void Wheel() => Put(Planks.Wheel(), Station(54, "A wheel", "ride round") + 22, 14);

    void Traps()
    {
        float x = Station(70, "Traps", "mind your head");
        Put(Hazards.Crusher(), x + 16);
        Put(Hazards.SpearBush(), x + 44);
    }
}
