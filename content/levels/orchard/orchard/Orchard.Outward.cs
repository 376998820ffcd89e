namespace Brondelix.Content;

// From home to the end of the dark grove.
public sealed partial class Orchard
{
    void Outward()
    {
        HomeHill();
        HollowAndSteps();
        FerryOverTheGap();
        LogAndCliff();
        LongGlide();
        var fight = Porch();
        fight.SkippedFrom(Heroes.Lantern(2, 411, 3));
        When(HeroPassed(300)).Then(LightLanternsAround(318, 30), stays: true); // the tree lanterns around Aunt Quince's house light up by themselves
        fight.Won.Then(LightLanternsAround(386, 30), stays: true);
        DarkGrove();
    }

    // Players learn to light a lantern, which opens a gate. Nothing here is dangerous. Heroes may also fly over the gate from the bough.
    void HomeHill()
    {
        GrowTree(-46, 1.5f, flip: true).Bough(17, 1).Lantern(18, 2);
        GrowTree(34, 4.5f, twisted: true).Bough(13, -1).Lantern(-15).Lantern(16, 3);
        Door(-46, 1.5f);
        WashingLine(-25, 14);
        KeepBare(38, 82);
        // shown until somebody has moved
        Hints.At(Hints.Run, Start - 4, 0, width: 8).Tuned<HintTrigger>(t => (t.duration, t.hideWhenLeavingTrigger) = (0, true));
        pips.Arc(3, (-10, 0), (0, 0)).Jump(5, 5, 1.5f);
        var isLit = DarkLantern.OnPost(45, FloorAt(43)).IsLit;
        When(isLit).Then(BudGate.At(57, 1), after: 0.3f);
        new DoorApproach(from: 30, door: 57, 1, isLit).Teaches(Hints.Strike);
    }

    // A hollow where three fry sleep, and steps up to the ferry.
    void HollowAndSteps()
    {
        GrowTree(93, 2).Bough(13, -1).Lantern(-16, 2);
        GrowTree(117, 14.5f, twisted: true, flip: true);
        back.Put("worm/warning", X(79), Y(0.8f), 0.48f, angle: -4);
        Hints.Whenever(AnybodyIn(Hints.GroundZone("In the hollow", 60, -6, width: 14)), Hints.Jump); // shows again for a friend who is left behind in the hollow
        foreach (var (fry, x) in new[] { ("Fry", 66f), ("FryStriped", 69), ("FryDotted", 72) }) Sleepers.At(fry, x, -6, wakesWithin: 11);
        Sleepers.At("Beetle", 117, 14.5f);
        KeepBare(111, 176);
        pips.Arc(3, (63, -5), (71, -5), rise: 2).Arc(2, (94, 5), (101, 9), rise: 2).Arc(2, (107, 12), (112, 16), rise: 1).Large(84, 19);
    }

    // The ferry casts off once its lantern is lit and somebody is aboard. It waits a while for friends on the bank. Either lantern calls it back.
    // Heroes who fall off climb out on either side.
    void FerryOverTheGap()
    {
        const float dock = 126 + Planks.Width / 2, y = 14.5f, line = 29, way = 40 - Planks.Width;
        ropes.Band("things/rope", $"M{X(117)} {Y(y + line + 1)}H{X(183)}", 0.3f);
        var ferry = Put(Planks.Ferry(new(way, 0), rope: line), dock, y).Get<PlatformMoverActivable>();
        DarkLantern near = DarkLantern.OnPost(123.5f, y), far = DarkLantern.OnPost(171, FloorAt(169), 4);
        var isDocked = ferry.Object.Add<DistanceSwitchCondition>(c =>
        {
            (c.references, c.objectsToCheck) = ([ferry.GetBelow<PlatformMover>(true).Transform], [ferry.Transform]);
            (c.conditionType, c.valueToCompare, c.triggerOnlyOnce) = (TavikMath.FloatConditionType.Inferior, 0.5f, true);
        });
        SwitchCondition isBoarded = AnybodyIn(Zone("Aboard", dock + 0.9f, y + 2, Planks.Width - 1.8f, 4)), isAwaited = AnybodyIn(Zone("Bank", 104, y, 40, 60));
        When(HeldFor(When(near.IsLit, isDocked, isBoarded).Unless(isAwaited), 0.3f)).Then(ferry);
        When(HeldFor(When(near.IsLit, isDocked, isBoarded), 2.5f)).Then(ferry);
        WhenAny(near.Struck, far.Struck).ThenOff(ferry);

        Ledge(126, 5.5f, 1);
        Ledge(166, 5.5f, -1);
        pips.Arc(6, (136, y), (160, y)).Large(146, -1.5f);
        Angler(162.3f, 5.5f);
    }

    // A log on a rope. Heroes climb by jumping from the log to the cliff and back.
    void LogAndCliff()
    {
        const float x = 191, bottom = 23.5f, top = bottom + 20;
        GrowTree(181, 13.5f, storeys: 2).Lantern(-14, 3);
        GrowTree(221, 37, twisted: true).Lantern(14, 2);
        Solid("Log", x, (bottom + top) / 2, 4, top - bottom).With<GroundFXInfo>(g => g.type = "Wood");
        ropes.Band("things/rope", $"M{X(x)} {Y(top + 14)}V{Y(top - 1)}", 0.4f);
        things.Put("things/log", X(x), Y(top));
        Ledge(204, 26, -1);
        Tenant(x, bottom);
        KeepBare(x - 6, x + 6);
        Hints.At(Hints.WallJump, 184, 13.5f);
        pips.Arc(6, (198.5f, 16), (198.5f, 36)).Large(x, top + 3.5f);
        Put(Pickups.Key(1), 208, 40.5f);
        Heroes.Lantern(1, 216, 37);
        KeepBare(204, 250);
    }

    // Heroes who fall short land in the valley, where they find something too.
    void LongGlide()
    {
        // the pips lead over two jumps and the glide, and down to the porch
        pips.Arc(3, (236, 43), (250, 55), rise: 1.5f).Arc(4, (258, 55.5f), (280, 49)).Arc(3, (287, 45), (297, 27), rise: 2.5f).Web(262, 16);
        foreach (var (x, y, wide) in new[] { (256f, 45, 13), (290, 38, 9) }) Cloud.At(x, y, 22, wide, wide * 0.4f);       // scenery, too far back to land on
        Hints.At(Hints.Glide, 214, 37).Tuned<HintTrigger>(t => t.duration = 3.5f);                                        // short, so that the hint is gone when Aunt Quince speaks
        Aviator(228, 36, lands: (245, FloorAt(245)));
        foreach (var (x, flip) in new[] { (253.5f, false), (270.5f, true) }) back.Put("plants/dandelion", X(x), Y(FloorAt(x) - 0.3f), 1.05f, flip);
        foreach (float x in new[] { 257, 262, 267 }) Put(Props.Apple(), x, FloorAt(x) + Props.Radius);
        var isShaken = Zone("In the web", 262, 16, 11, 11).Add<CollisionSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.Projectile));
        Hints.Until(isShaken, Hints.Web, Zone("About the web", 259.5f, 8, 17, 20));
        KeepBare(250, 290);
        Sleepers.At("Snail", 283, FloorAt(283), wakesWithin: 9);
        back.Put("things/den", X(235), Y(1.2f));
        Put(Cloths.Hung("cobweb", new(4, 0.8f), 3, gust: 12, thread: 0.6f), 232.2f, FloorAt(236) + 5.6f).Transform.Position += new Vector3(0, 0, 0.8f);
        Put(Pickups.Playbill(1), 235, 5).BehindLeaves();
        Put(Barriers.Brushwood(), 242, FloorAt(242));                   // bars the way to the den: whoever lives there doesn't care for visitors
    }

    /// A ledge driven into a wall: `side` is 1 with the wall on its left, and -1 with the wall on its right.
    void Ledge(float x, float y, int side, float width = 9.5f)
    {
        const float drawn = 19;                     // units: width of the drawing
        Shelf("Ledge", x + side * width / 2, y, width);
        things.Put("things/ledge", X(x), Y(y), width / drawn, flip: side < 0);
    }

    static Activable LightLanternsAround(float x, float y) => At("Light", x, y).Add<LightLanternsAroundActivable>();

    void Door(float x, float y)
    {
        back.Put("things/glow", X(x), Y(y + 5), 1.6f);
        back.Put("things/door", X(x), Y(y));
    }
}
