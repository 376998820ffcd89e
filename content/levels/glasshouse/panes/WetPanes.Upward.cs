using Tavik.Visual;

namespace Brondelix.Content;

// From the first fan to the wall with the crank: steps of glass that nobody can climb.
public sealed partial class WetPanes
{
    // Heroes who glide over the grate are lifted to the first step.
    void TheFan()
    {
        Draughts.Up(73, 0, 24, 60);             // wide enough to reach the glass: beginners press against it, and must be lifted there too
        Hints.Remind(Reached(Zone("On the first step", 96, 56, 20, 20)), Hints.Glide, Zone("Before the first step", 66, 8, 40, 20));
        Put(Template("Grate").Child("Art", o => o.At(0, 0, 0.45f).Scaled(1.5f, 1).Drawn("glasshouse/things/fan")), 70, 0);
        pips.Arc(6, (70, 12), (70, 46)).Large(-54, FloorAt(-54) + 4);
        Thickets.Grow(-54, FloorAt(-54));           // hides a large pip, for players who look to the left of the start
        MrMashFloatsAway(46, 0);
    }

    // Mr Mash opens his umbrella, and up he goes, with his tub.
    static void MrMashFloatsAway(float x, float y)
    {
        var bath =
            Put(Template("Bath")
                .Child("All", all => all.Child("Mash", o => o.At(0, 4.4f, 0.5f).Drawn("panes/mash"))
                    .Child("Tub", o => o.At(0, -0.1f, 0.4f).Drawn("panes/tub"))
                    .Child("Umbrella", o => o.At(2.6f, 8, 0.52f).Drawn("panes/parasol").Off())),
                x, y);
        var floating = new ObjectClip("On", 8).Switch("All/Umbrella", (0, false), (0.4f, true))
            .Scale("All/Umbrella", (0.4f, 0.3f, 1.2f), (0.6f, 1.15f, 0.9f), (0.8f, 1, 1))
            .Place("All", (0, 0, 0), (0.8f, 0, 0), (2, 12, 5), (3.2f, 22, 26), (5, 26, 62), (8, 60, 100))
            .Turn("All", (0, 0), (1.4f, -8), (2.4f, 7), (3.6f, -6), (5, 4), (8, 0)).Switch("All", (0, true), (7.9f, false));
        When(Reached(Zone("Sees him", x - 26, 20, 6, 60))).Then(bath.WithOnOffClips(floating, "PC_VO_Cloud_In", new ObjectClip("Off", 0), ""), stays: true);
    }

    // Mr Mash's tub blows bubbles. Heroes swim inside them, and those who do nothing are taken to the next step.
    void Bathroom()
    {
        const float tub = 120, step = 46;
        foreach (float delay in new[] { 0, 2.5f, 5 }) Bubble(delay, (tub + 4, step + 8), (tub + 12, step + 20), (158, 93), (178, 102));
        Hints.Remind(Reached(Zone("On the second step", 186, 104, 24, 28)), Hints.Bubble, Zone("Before the second step", 137, step + 12, 70, 26));
        pips.Arc(6, (130, 62), (160, 90)).Large(139, 80).Large(152, 104);
        foreach (var (x, y) in new[] { (139f, 80f), (152, 104) })
            At("Bubble", x, y, -0.35f).Scaled(0.72f, 0.72f).Drawn("panes/bubble").Sways(degrees: 5, seconds: 1.4f);
        Tub(tub, step);
        Shower(tub, step + 22);
        At("Rail", 96, step + 14, 0.8f).Drawn("panes/bath/towel-rail");
        foreach (var (x, towel) in new[] { (93f, 1f), (99, 0.84f) })
            At("Towel", x, step + 10.6f, 0.78f).Scaled(towel, towel).Drawn("panes/towel").With<Sway>(w => (w.degrees, w.seconds) = (1.5f, 3 + towel));
        Dialogs.At(Dialogs.Occupied, 96, step, width: 8);
    }

    // A shower that never stops.
    static void Shower(float x, float y)
    {
        At("Shower", x, y, 0.7f).Drawn("panes/bath/shower");
        At("Pipe", x + 23.7f, y + 6.6f, 0.71f).Scaled(1, 40).Drawn("panes/bath/shower-pipe");
        var running = new ObjectClip("Runs", 0.16f, loops: true).Switch("One", (0, true), (0.08f, false)).Switch("Two", (0, false), (0.08f, true));
        Put(Template("Water").Child("One", o => o.At(0, 0, 0.6f).Drawn("panes/bath/shower-water-1"))
            .Child("Two", o => o.At(0, 0, 0.6f).Drawn("panes/bath/shower-water-2").Off()).With<ClipPlayer>(p => p.clip = running).With<RestsUnseen>(),
            x, y - 0.6f);
    }

    static void Bubble(float delay, params (float x, float y)[] way) => Put(Template("SoapBubble").OnLayer(Layers.LevelDesign)
        .With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (4.4f, true))
        .Child("Skin", o => o.Child("Art", art => art.At(0, 0, -0.4f).Scaled(1.15f, 1.15f).Drawn("panes/bubble").Sways(degrees: 4, seconds: 1)))
        .Child("Burst", o => o.At(0, 0, -0.4f).Drawn("panes/bubble-pop").Off())
        .With<AirMoveTrigger>(a => (a.xForceRatio, a.yForceRatio) = (0.4f, 0.4f))
        .With<SoapBubble>(b =>
        {
            (b.path, b.delay, b.burstSound) = ([.. way.Select(World)], delay, "Dew_Burst");
            (b.skin, b.burst) = (b.Transform.Find("Skin").Object, b.Transform.Find("Burst").Object);
        }), way[0].x, way[0].y);

    // The first hero who jumps into the tub is healed. Mr Mash leaves, offended.
    static void Tub(float x, float y)
    {
        var tub =
            Put(Template("Tub").Child("Mash", o => o.At(0, 4.4f, 0.5f).Drawn("panes/mash").Sways(degrees: 2, seconds: 3))
                .Child("Cross", cross => cross.At(0, 4.4f, 0.5f).Off().Child("Art", o => o.Drawn("panes/mash-cross"))
                    .Child("Towel", o => o.At(0, -2.6f, -0.01f).Drawn("panes/towel"))
                    .Child("Bubble", o => o.At(0, 2.4f, -0.02f).Scaled(1.2f, 1.2f).Drawn("panes/bubble")))
            .Child("Art", o => o.At(0, -0.1f, 0.4f).Drawn("panes/tub")), x, y);
        var leaving = new ObjectClip("On", 5).Switch("Mash", (0, false)).Switch("Cross", (0, true), (4.9f, false))
            .Place("Cross", (0, 0, 4.4f), (0.5f, 0, 9), (1.4f, -4, 12), (5, -26, 60));
        var foam = Zone("Foam", x, y + 9.5f, 7, 2);             // above the heads of heroes who pass
        var bathers = foam.Add<PlayersReference>(r => (r.onlyInTrigger, r.trigger) = (true, r.Get<Collider>()));
        var washes = Place("Washes").Add<LifeActivable>(l => (l.type, l.value, l.references) = (LifeActivable.LifeActivableType.ApplyHeal, 15, [bathers]));
        When(Reached(foam)).Then(tub.WithOnOffClips(leaving, "Dew_Burst", new ObjectClip("Off", 0), ""), stays: true).Then(washes, stays: true);
    }

    // Swinging baskets, with a draught before each. Shards lie below, and throw heroes up again.
    void Baskets()
    {
        const float high = 92, pit = 70;
        foreach (float x in new[] { 201f, 224.5f, 249.5f, 275 })        // the last draught keeps heroes in the air until a can of the wheel comes
        {
            Draughts.Blow(x, 93, new(10, 34), new(0, 1));
            At("Fan", x, 76, 0.4f).Turned(180).Drawn("panes/ceiling-fan");
        }
        Draughts.Up(314, 70, 14, 72);                                   // heroes who miss the cans end up in the last corner: this draught lifts them to the next step
        Hints.Remind(Reached(Zone("On the third step", 328, 138, 20, 20)), Hints.Glide, Zone("Before the third step", 296, 95, 44, 50));
        At("Fan", 312.5f, 70, 0.4f).Scaled(0.8f, 0.8f).Drawn("glasshouse/things/fan");
        foreach (float x in new[] { 212f, 237, 262 })
            Put(Planks.Swing(rope: 80, reach: 2), x, high).Transform.Find("Deck").Find("Art").Object.At(0, 0.6f, 0.3f).Scaled(1.07f, 1.07f)
                .Tuned<SpriteRenderer>(s => s.sprite = Drawings.Art("potting/basket"));
        foreach (float x in new[] { 210f, 238, 266, 294 }) Put(Hazards.Shards(27), x + 1, pit);
        Flyer("Wasp", 226, 104, watch: 205);
        Flyer("Wasp", 258, 108, watch: 236);
        pips.Arc(10, (201, 94), (262, 94), rise: 5).Large(224.5f, 110).Web(218, 115);
        WheelOfCans(292, 112);
        Put(Pickups.Key(1), 292, 144);
        Put(SoapBalls.Ball(), 184, 90 + Props.Radius);
    }

    // A wheel of cans. Struck, it races for three seconds, and the cans pour.
    void WheelOfCans(float x, float y)
    {
        const float arm = 18, width = 8, speed = 0.52f;
        const int count = 6;
        var wheel = Put(Template("CanWheel"), x, y);
        var cans = new List<RotateAroundPlatform>();
        for (int i = 0; i < count; i++)
        {
            var place = arm * Angles.ToDirection(30 + 360f / count * i);
            var can = new SceneObject("Can", wheel.Transform).At(place.X, place.Y).Carries(width, GroundTags.MovingPlatform)
                .With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
                .With<RotateAroundPlatform>(p => (p.pivot, p.rotationSpeed, p.clockwise, p.activated) = (wheel.Transform, speed, false, true))
                .Child("Level", o => o.At(0, 0, -0.3f).Drawn("panes/can")).Child("Pours", o => o.At(0, 0, -0.3f).Drawn("panes/can-pour").Off());
            can.With<SwapsWhileOn>(s => (s.on, s.off) = (can.Transform.Find("Pours").Object, can.Transform.Find("Level").Object))
                .With<ActivateAtSpeed>(a => (a.target, a.minSpeed) = (a.Get<SwapsWhileOn>(), 16));
            cans.Add(can.Get<RotateAroundPlatform>());
        }
        wheel.Child("Rim", o => o.At(0, 0, 0.5f).With<Tether>(t => t.hook = cans[0].Transform)
            .Child("Spokes", spokes => spokes.Turned(90).Drawn("panes/can-wheel")));
        var hub = Zone("Hub", x, y, 7, 7).OnLayer(Layers.EnemyDamageReceiver)
            .Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        var races = TimerAfter(hub, 3);
        When(races.IsOn()).Then(Place("Races").Add<SpeedUpActivable>(q => (q.platforms, q.times) = ([.. cans], 2.6f)));

        // a bean on the next step, which grows when the cans water it
        var bean =
            Put(Template("Bean").Child("Asleep", o => o.At(0, -0.1f, 0.4f).Drawn("panes/bean"))
                .Child("Up", o => o.At(0, -0.1f, 0.4f).Drawn("panes/bean-up").Off())
            .Child("Leaf", o => o.At(0, 16).Carries(7, GroundTags.MovingPlatform).Off()), 322, 128);
        var growing = new ObjectClip("On", 0.5f).Switch("Asleep", (0, false)).Switch("Up", (0, true))
            .Scale("Up", (0, 0.9f, 0.1f), (0.35f, 0.95f, 1.1f), (0.5f, 1, 1)).Switch("Leaf", (0, false), (0.4f, true));
        When(hub).Then(bean.WithOnOffClips(growing, "Bean_Grow", new ObjectClip("Off", 0), ""), after: 0.8f, stays: true);
        pips.Large(322, 150).Large(276, 132);
    }

    // Steam hides a floor with three holes. In two of them, a bin waits to eat heroes. Below the steam, its eyes can be seen.
    void InTheSteam()
    {
        Heroes.Lantern(1, 324, 128);
        foreach (float x in new[] { 344f, 404 }) Bins.FillGap(x, x + 14, 128);
        // The small clouds are close behind the heroes, and thin over the holes. The large clouds are behind the floor.
        void Cloud(float x, float size, float thick, float z) => At("Steam", x, 129.5f, z).Scaled(size, size)
            .Drawn(size < 1 ? "panes/steam-2" : "panes/steam-1").Tuned<SpriteRenderer>(s => s.color = Color.White.WithAlpha(thick)).With<Steam>();
        foreach (var (x, size) in new[] { (339f, 0.6f), (367, 1), (397, 0.8f), (426, 1) }) Cloud(x, size, 1, 0.28f);
        foreach (float hole in new[] { 351f, 383, 411 }) Cloud(hole, 0.95f, 0.35f, 0.28f);
        for (float x = 342; x < 430; x += 12) Cloud(x, 1.5f, 0.8f, 0.9f);
        var bather = Bather(367, 128);
        At("Curtain", 367, 133.5f, 0.58f).Scaled(1.1f, 1.7f).Drawn("panes/steam-1").With<Steam>(s => s.vanishingFigure = bather);
        var bellows = Put(Bellows.Lying(), 330, 128);
        var areCarried = Place("The bellows are carried").Add<HeldSwitchCondition>(c => c.thing = bellows.Get<Holdable>());
        Hints.Until(areCarried, Hints.Bellows, Hints.GroundZone("Before the steam", 322, 128, width: 20));
        Put(Pickups.Playbill(1), 383, 115).BehindLeaves();
        Put(Refills.Heart(), 424, 132);
        pips.Arc(2, (347, 136), (355, 136)).Arc(1, (383, 136), (383, 136)).Arc(2, (407, 136), (415, 136)).Large(367, 146).Large(397, 146);
    }

    // Mr Mash looks cross enough to be struck, and leaves at the first blow.
    static SceneObject Bather(float x, float y)
    {
        var bather =
            Put(Template("Bather").Child("All", all => all.Child("Art", o => o.At(0, 2.6f, 0.6f).Drawn("panes/mash-cross"))
                .Child("Towel", o => o.At(0, 0.2f, 0.59f).Drawn("panes/towel"))), x, y);
        var leaving = new ObjectClip("On", 1.2f).Place("All", (0, 0, 0), (0.3f, 4, 7), (1.2f, 17, -30)).Turn("All", (0, 0), (0.3f, -8), (1.2f, -50))
            .Switch("All", (0, true), (1.1f, false));
        var struck = Zone("Bather", x, y + 4, 6, 8).OnLayer(Layers.EnemyDamageReceiver).Add<CollisionSwitchCondition>(c => c.options.layers = Hoards.BlowLayers);
        When(struck).Then(bather.WithOnOffClips(leaving, "Dew_Burst", new ObjectClip("Off", 0), ""), stays: true);
        return bather;
    }

    // In front of the wall, the wind blows downwards. When heroes strike the crank, the wind blows upwards for five seconds.
    void TheCrank()
    {
        const float floor = 128, top = 172;
        const float turns = 5;                          // seconds
        var down = Draughts.Blow(460, 158, new(18, 44), new(0, -1), 0.9f);
        var up = Draughts.Blow(462, 160, new(22, 48), new(0, 1), 1.25f);     // wide enough to reach the glass: beginners press against it, and must be lifted there too
        var crank = Put(Crank(), 444, floor);
        var twin = Put(Crank(), 508, top);
        SwitchCondition Struck(SceneObject o) => o.Get<CollisionSwitchCondition>();
        ToggleActivable[] turning = [.. new[] { crank, twin }.Select(each => TimerAfter(Struck(each), turns))];
        WhenAny([.. turning.Select(each => each.IsOn())]).Then(up.Object.SwitchedOn())
            .ThenOff(Place("Down").Add<EnableActivable>(e => (e.references, e.startActive) = ([down.Object], true)));
        foreach (var (i, each) in new[] { crank, twin }.Index())
            When(turning[i].IsOn()).Then(each.Add<RotationActivable>(r => (r.references, r.rotationSpeed) = ([each.Transform.Find("Wheel")], new(0, 0, -420))));
        foreach (float x in new[] { 455f, 465 }) At("Ceiling fan", x, 186, 0.5f).Drawn("panes/ceiling-fan");
        var hangs = When(AnybodyIn(Zone("In the draught", 460, floor + 19, 18, 14)));          // only gliding heroes rise here: anybody who stays for a second gets a hint
        When(HeldFor(hangs, 1)).Then(Hints.Show(Hints.Glide), stays: true);
        Hints.Remind(Reached(Zone("Over the wall", 486, top + 10, 28, 24)), Hints.Crank, Zone("Before the wall", 449, floor + 20, 46, 46));
        Sleepers.At("Lurker", 434, floor);
        pips.Arc(4, (460, 134), (460, 166)).Large(450, 150).Large(484, 190);

        // Both cranks must be struck almost at once: by two friends, or by one quick player.
        var both = When(TimerAfter(Struck(crank), 6, 1.5f).IsOn(), TimerAfter(Struck(twin), 6, 1.5f).IsOn());
        both.Then(Put(Pickups.Key(5), 516, 177).SwitchedOn(), stays: true);
        Riddles.Symbol wheel = new("panes/crank-wheel", 0.5f);
        Riddles.At(513, top + 19, 1, [wheel], [wheel]);

        Sleepers.At("WingedBeetle", 521, top, wakesWithin: 12);             // far enough from Yestin's stone at x = 494: near it, her button would work the stone, not let her mount the beetle
        Put(SoapBalls.Ball(), 480, top + Props.Radius);
        pips.Web(460, 194);
        Put(Crests.Folding(), 494, top);
        Put(Pickups.Key(3), 510, 226);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 526, top);
        // the bomber takes off out of sight, and flies 18 units above its start: any higher, the gauge of oil would hide it
        When(Reached(Zone("Watch", 500, top, 8, 120))).Then(Fight.Spawner((552, top - 1), (552, top - 1), _ => ["Bomber"]));
        foreach (float x in new[] { 530f, 532.5f, 535, 537.5f, 540, 551, 553, 555, 557, 559 }) Put(GlowBuds.GlowBud(), x, top);
        Heroes.HungryLantern(2, 546, top);
    }

    static SceneObject Crank() => Template("Crank").OnLayer(Layers.EnemyDamageReceiver)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 7), new(0, 3.5f), true))
        .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false))
        .Child("Halo", o => o.At(0, 3.75f, 0.42f).Drawn("finds/lantern-halo").With<ClipPlayer>(p => p.clip = DarkLantern.Breathing))
        .Child("Foot", o => o.At(0, -0.1f, 0.4f).Drawn("panes/crank")).Child("Wheel", o => o.At(0, 3.75f, 0.38f).Drawn("panes/crank-wheel"));

    /// A creature that flies down to the place (`x`, `y`) once a hero comes to the x coordinate `watch`.
    static EnemySpawnerActivable Flyer(string creature, float x, float y, float watch) => Fight.Spawner((x + 10, y + 34), (x, y), _ => [creature])
        .Tuned(spawner => When(Reached(Zone("Watch", watch, y, 8, 120))).Then(spawner));
}
