namespace Brondelix.Content;

// Over the roof on dandelion clocks, and the fight in the gutter.
public sealed partial class WetPanes
{
    const float FlightStartX = 562, FlightEndX = 1042, SkyTop = 262;
    const float LandingRoom = 12;                           // units at the end of the flight in which heroes who have landed don't take off again
    const float GirderStartX = 556, GirderEndX = 643;       // x of the girder's ends; beyond it the roof is open

    readonly List<EnemySpawnerActivable> waspsOnTheWay = new();

    // Everybody flies here. Each press of the jump button makes a hero's clock faster.
    void Clocks()
    {
        const float middle = (FlightStartX + FlightEndX) / 2;
        var clocks = Place("All fly").With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.AlwaysFlyMode, new()))
            .With<ChangesDandelionClockSpeed>(p => (p.ratio, p.mostBonusSpeed, p.driftSpeedShare) = (0.4f, 0.6f, 0.6f))
            .Child("In the air", o => o.With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.CanSpawnInTheAir, new())));
        var flight = Zone("Flight", middle, 245, FlightEndX - FlightStartX, 210);
        // The flight only begins where nobody lands, because heroes who have landed make room for each other, and may touch its end again.
        var takeOff = Zone("Take-off", middle - LandingRoom / 2, 245, FlightEndX - FlightStartX - LandingRoom, 210);
        var everybodyFlies = clocks.SwitchedOn();
        When(AnybodyIn(takeOff)).Then(everybodyFlies, stays: true);
        When().Unless(AnybodyIn(flight)).ThenOff(everybodyFlies, stays: true);
        ShowHowToCallClocks(takeOff);
        Solid("Top of the sky", middle, SkyTop + 5, FlightEndX - FlightStartX, 10).Tagged(GroundTags.NotWall);

        Hints.At(Hints.Steer, 564, 150, width: 30);
        Hints.At(Hints.Clock, 604, 150, width: 30);
        // hints on how to fly over a wall, under the attic, and over another wall
        foreach (var (x, y, beyond) in new[] { (662f, 168f, 212f), (796, 230, 174), (882, 168, 212) })
            Hints.Remind(Reached(Zone("Past it", x + 20, beyond, 16, 40)), Hints.Steer, Zone("Before what one flies round", x, y, 16, 64));
        UpdraughtFans();
        OverTheRoof();
        ThroughTheHouse();
        ToTheGutter();
    }

    // Shows players who got off their clock how to call it. Those who fly don't see the hint, because the same button would make them get off.
    static void ShowHowToCallClocks(SceneObject flight)
    {
        const float patience = 4;                       // seconds on foot; a clock that got wet comes back earlier by itself
        flight.With<PlayersReference>(r => (r.onlyInTrigger, r.trigger) = (true, flight.Get<Collider>()));
        var isOnFoot = flight.Add<StateMachineSwitchCondition>(c =>
            (c.references, c.neededState, c.triggerOnlyOnce) = ([flight.Get<PlayersReference>()], StateNames.NormalMovement, true));
        var needsHelp = Place("Needs a clock").Add<ToggleActivable>();
        When(HeldFor(When(isOnFoot), patience)).Then(needsHelp, stays: true);
        When().Unless(isOnFoot).ThenOff(needsHelp, stays: true);
        Hints.Whenever(needsHelp.IsOn(), Hints.CallClock, patience: 0, readerState: StateNames.NormalMovement);
    }

    // Fans push heroes up, and aside.
    void UpdraughtFans()
    {
        Solid("Girder", (GirderStartX + GirderEndX) / 2, EavesHeight - 1.5f, GirderEndX - GirderStartX, 5).Tagged(GroundTags.NotWall);
        Draughts.Blow(590, 176, new(16, 44), new(0, 1), 0.4f);
        Draughts.Blow(622, 190, new(30, 14), new(-1, 0), 0.25f);
        Draughts.Blow(656, 184, new(18, 56), new(0, 1), 0.4f);
        foreach (float x in new[] { 590f, 656 }) At("Fan", x, 150, 0.45f).Drawn("glasshouse/things/fan");
        At("Fan", 640, 190, 0.45f).Turned(-90).Drawn("panes/ceiling-fan");
        pips.Arc(6, (580, 168), (654, 204)).Large(600, 200).Large(640, 170);
    }

    void OverTheRoof()
    {
        foreach (var (x, delay) in new[] { (692f, 0f), (716, 1.2f), (760, 0.6f) })
            Drip(x, 235, FloorAt(x), delay, "panes/outside/cloud", "panes/outside/cloud-full");
        pips.Arc(5, (676, 212), (766, 216), rise: 6).Arc(3, (788, 210), (797, 184)).Large(704, 236).Large(746, 238).Large(778, 226);
        Put(Template("Weathercock").Child("Art", o => o.At(0, -0.2f, 0.5f).Drawn("panes/weathercock").Sways(degrees: 3, seconds: 3)), 730, FloorAt(730));
        Put(Pickups.Playbill(0), 726, 218);
        MrMashFliesBy(760, 226);
    }

    // Mr Mash flies by in a tub that hangs on four dandelion clocks, and waves.
    static void MrMashFliesBy(float x, float y)
    {
        var bath = Template("Flying bath")
            .Child("All", all => all.At(90, 0, 0.8f)
                .Child("Mash", o => o.At(0, 4.4f, 0.1f).Drawn("panes/mash-waving").Sways(degrees: 4, seconds: 1.2f))
                .Child("Tub", o => o.At(0, -0.1f).Drawn("panes/tub")));
        foreach (var (side, lean) in new[] { (-5f, 26f), (-2.4f, 12), (2.4f, -12), (5, -26) })
            bath.Transform.Find("All").Object.Child("Clock", o => o.At(side, 4, 0.05f).Turned(lean).Drawn("panes/clock"));
        var flying = new ObjectClip("On", 16).Place("All", (0, 70, -8), (5, 22, 4), (9, 6, 0), (16, -110, 22))
            .Turn("All", (0, -6), (5, 4), (9, -3), (16, 6)).Switch("All", (0, true), (15.9f, false));
        When(Reached(Zone("Sees him", x - 70, y, 6, 120)))
            .Then(Put(bath, x, y).WithOnOffClips(flying, "PC_VO_Cloud_In", new ObjectClip("Off", 0).Switch("All", (0, false)), ""), stays: true);
    }

    // The way leads down through the house, and up again. Two bins wait below.
    void ThroughTheHouse()
    {
        Solid("Attic", 840, (200 + SkyTop) / 2, 72, SkyTop - 200).Tagged(GroundTags.NotWall);
        foreach (float x in new[] { 820f, 860 })
        {
            Bins.FillGap(x - 7, x + 7, 150);
            Drip(x, 198, 150, x == 820 ? 0 : 1.5f);
        }
        waspsOnTheWay.Add(Flyer("Wasp", 840, 180, watch: 800));
        pips.Arc(8, (800, 178), (882, 178), rise: -5).Large(806, 166).Large(840, 160).Large(880, 190);
        Put(Refills.Heart(), 886, 168);
    }

    void ToTheGutter()
    {
        waspsOnTheWay.Add(Flyer("Wasp", 930, 214, watch: 896));
        waspsOnTheWay.Add(Flyer("Wasp", 980, 210, watch: 950));
        pips.Arc(8, (900, 206), (1030, 184)).Large(932, 222).Large(978, 214);
        var rings = new[] { (700f, 222f), (734, 232), (910, 214), (955, 208), (1000, 198) }.Select(at => DewRing(at.Item1, at.Item2)).ToArray();
        When(rings).Then(Put(Pickups.Key(4), 1020, 190).SwitchedOn(), stays: true);
    }

    static SwitchCondition DewRing(float x, float y)
    {
        var ring =
            Put(Template("DewRing").Child("Waits", o => o.At(0, 0, 0.4f).Drawn("panes/dew-ring"))
                .Child("Done", o => o.At(0, 0, 0.4f).Drawn("panes/dew-ring-done").Off()), x, y);
        var through = Reached(Zone("Ring", x, y, 3, 9));
        When(through)
            .Then(ring.WithOnOffClips(new ObjectClip("On", 0.4f).Switch("Waits", (0, false)).Switch("Done", (0, true))
                .Scale("Done", (0, 1, 1), (0.12f, 1.3f, 1.3f), (0.4f, 1, 1)), "Dew_Burst", new ObjectClip("Off", 0), ""),
                stays: true);
        return through;
    }

    // Drops fall from a pane or a cloud, again and again. For a second before each drop, the drawing `warns` is shown.
    // A dandelion clock that a drop hits can't fly until it is dry.
    static void Drip(float x, float from, float to, float delay, string waits = "panes/vent-open", string warns = "panes/drip-pane")
    {
        const float shines = 1, falls = 0.9f, every = 3.2f;
        float deep = from - to - 2;
        var drip = Template("Drip").Child("Skylight", o => o.At(0, 0.4f, 0.42f).Drawn(waits)).Child("Pane", o => o.At(0, 0.4f, 0.4f).Drawn(warns).Off())
            .Child("Drop", o => o.OnLayer(Layers.LevelDesign).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2, true))
                .With<WetsDandelionClocks>(w => w.wetSound = "Opening_Splash").Child("Art", art => art.At(0, 0, -0.2f).Drawn("panes/drip")).Off())
            .Child("Splash", o => o.At(0, -deep, 0.2f).Drawn("panes/drip-splash").Off());
        Put(drip.With<ClipPlayer>(p => p.clip = new ObjectClip("Drips", every, loops: true)
            .Switch("Pane", (0, false), (delay % 1, true), (delay % 1 + shines, false))
            .Switch("Drop", (0, false), (delay % 1 + shines, true), (delay % 1 + shines + falls, false))
            .Place("Drop", (delay % 1 + shines, 0, -2), (delay % 1 + shines + falls, 0, -deep))
            .Switch("Splash", (0, false), (delay % 1 + shines + falls, true), (delay % 1 + shines + falls + 0.2f, false))),
                x, from);
    }

    // Here the flight on dandelion clocks ends, and heroes fight on foot. A beetle that dives and misses gets stuck in the gutter.
    void Gutter()
    {
        Heroes.Lantern(3, 1046, 172, reach: 100);      // tall, because most heroes come flying
        var poles = new Plane("Poles", 0.8f, true, "glasshouse");
        foreach (float x in new[] { 1056f, 1116 }) poles.Band("pipes/pipe", $"M{X(x)} {Y(FloorAt(x) - 1)}V{Y(FloorAt(x) + 28)}", 0.3f, step: 100);
        var fight = new Fight(1056, 1116, FloorAt, ceiling: 120).Wave("WingedBeetle", "Wasp", "Wasp").Wave("WingedBeetle", "WingedBeetle", "Wasp")
            .Rains(pips, small: 8, large: 3).WinsKey();
        When(Reached(Zone("Landed", 1050, FloorAt(1050) + 5, 12, 14))).Then(Fight.DefeatAllFrom(waspsOnTheWay));
        fight.DuringFight.Then(Fight.DefeatAllFrom(waspsOnTheWay));        // or wasps outside would sting heroes through the closed gates
        Put(Pickups.Key(2), 1086, 218);
    }

    void RoofDoor()
    {
        pips.Arc(5, (1122, 172), (1142, 172)).Large(1126, 184).Large(1138, 184);
        Put(Refills.Heart(), 1122, 176);
        Put(Template("Roof door").Child("Art", o => o.At(0, -0.2f, 0.9f).Drawn("panes/roof-door"))
            .Child("Porch", o => o.At(0, -0.2f, 0.89f).Drawn("panes/porch")), End + 2, 172);
        MrMashInPeace(End + 14, 172);
        Dialogs.At(Dialogs.Peace, 1118, 172);
        Heroes.Exit(End, FloorAt(End));
    }

    // Mr Mash has his bath at last, and it rains.
    static void MrMashInPeace(float x, float y)
    {
        Put(Template("Bath").Child("Mash", o => o.At(0, 4.4f, 0.9f).Drawn("panes/mash").Sways(degrees: 1.5f, seconds: 4))
            .Child("Tub", o => o.At(0, -0.1f, 0.88f).Drawn("panes/tub")).Child("Umbrella", o => o.At(3, 7, 0.92f).Drawn("panes/parasol")), x, y);
        At("Rain", x - 8, y + 40, 0.7f).With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(60, 1, 0));
            (p.prewarmed, p.duration, p.rate, p.lifetime) = (true, 2, 40, 0.75f);
            (p.startSpeed, p.startSize) = (-54, new(0.8f, 1.4f));
            p.sprites = [Drawings.Art("panes/drip")];
        });
    }
}
