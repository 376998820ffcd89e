using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// From the poppies over the seesaw to the hole in the trunk.
public sealed partial class CrookedBough
{
    const float High = 40;                              // units: the seesaw, and the giant behind it

    // One sleeps on each bough. Whoever gets past all without a bang wins the key.
    void Poppies()
    {
        (float x, float y)[] boughs = [(668, 22), (694, 26), (720, 22)];
        foreach (var (x, y) in boughs) Firm(x - 8, x + 8, y);
        SwitchCondition[] bangs = [.. boughs.Select(bough => Sleepers.At("Poppy", bough.x + 3, bough.y + 0.5f, wakesWithin: 12))
            .Select(poppy => Place("Bang").Put<StateMachineSwitchCondition>(c => (c.references, c.neededState, c.triggerOnlyOnce) = ([poppy], StateNames.Dead, true)))];
        var banged = Place("Banged").Put<ToggleActivable>();
        WhenAny(bangs).Then(banged, stays: true);
        When(Reached(Zone("Past the poppies", 724, 32, 4, 20))).Unless(banged.IsOn()).Then(Put(Pickups.Key(4), 728, 32).Switched(), stays: true);
        Hints.At(Hints.Grab, 652, 20, width: 8);
        Flyer("Bomber", 694, 27, watch: 662);
        pips.Arc(3, (662, 22), (674, 22)).Arc(3, (688, 26), (700, 26)).Arc(3, (714, 22), (726, 22)).Large(694, 39).Web(707, 42);
    }

    // A cap throws one up to it. It wants oil, and buds grow there that have some.
    void HungryLantern()
    {
        Firm(733, 747, 14);
        Put(Boughs.SpringyCap(), 740, 14);
        Firm(748, 780, High);
        Heroes.HungryLantern(3, 766, High);
        foreach (float x in new[] { 751f, 754.5f, 758, 771, 774, 777 }) Put(GlowBuds.GlowBud(), x, High);
        pips.Arc(4, (740, 24), (740, 44)).Large(752, 56);
    }

    // All that drops out of the leaves slides to where the weight is, also the poppy.
    void TheSeesaw()
    {
        const float left = 776, right = 852, middle = (left + right) / 2, cradle = 25, leaves = 24;
        Tips(middle - 30, middle + 30, High, limit: 18, rope: 0);
        Firm(left + 2, right - 2, cradle);
        foreach (float x in new[] { middle - 26, middle + 26 }) Put(Boughs.SpringyCap(), x, cradle);
        Zone("Out", middle, cradle + 1, right - left, 2)
            .With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown, d.targetType) = (true, LayerMask.Of(Layers.Enemy), 0, DamageTrigger.TargetType.Enemies));

        // burrows lie eleven units inside the gates: here they are in the leaves
        float Floor(float x) => MathF.Abs(x - middle) is > 25 and < 30 ? High + leaves : High;
        new Fight(left, right, Floor).Wave("Guard", "Guard", "Wasp").Wave("Guard", "Beetle", "Beetle", "Poppy").Rains(pips, small: 6, large: 1).WinsKey();
    }

    // The giant cracks behind whoever slides down it.
    void ItBreaks()
    {
        Slope(848, 880, High, 35);
        Slope(892, 915, 33, 29.5f);
        Slope(927, 950, 27.5f, 24);
        pips.Arc(4, (882, 37), (890, 35), rise: 4).Arc(4, (917, 31), (925, 29), rise: 4).Large(886, 45).Large(921, 39);
        Put(Hoards.PiggyPot(pips.TakeNumber()), 970, 22);
        Put(Pickups.Playbill(0), 980, 25.5f);
        Heroes.Exit(End, 22);
    }

    static void Slope(float from, float to, float high, float low)
    {
        const float thick = 9, level = 6;
        (float x, float y)[] corners = [(from, high), (to, low), (to, low - thick), (from, high - thick)];
        Place("Giant").OnLayer(Layers.Ground).With<PolygonCollider>(c => c.points = [.. corners.Select(World)]).With<GroundFXInfo>(g => g.type = "Wood");
        Zone("Slide", (from + to) / 2 + level / 2, (high + low) / 2 + 4, to - from - level, 14).OnLayer(Layers.SlideZone).Tagged("SlideTrigger")
            .With<SlideTrigger>(s => (s.alwaysRightForce, s.forceRight, s.speedConserv) = (true, 2.4f, 0.14f));
    }

    // Who falls loses time, not life, and learns something.
    void TheMoss()
    {
        foreach (float x in new[] { 100f, 250, 400, 550, 634, 700, 868 }) Put(Boughs.SpringyCap(), x, Moss);
        foreach (var (fry, x) in new[] { ("Fry", 210f), ("FryStriped", 270), ("FryDotted", 320), ("Fry", 580), ("FryStriped", 600), ("FryDotted", 720) }) Sleepers.At(fry, x, Moss, wakesWithin: 12);
        pips.Arc(3, (220, Moss), (236, Moss)).Large(150, Moss + 5).Large(480, Moss + 5).Large(660, Moss + 5);
        Put(Pickups.Key(2), 300, Moss + 4);
        Put(Pickups.Playbill(1), 740, Moss + 4);
        for (float y = Moss + 10; y < 18; y += 10) Shelf("Rung", 956, y, 8);
    }
}
