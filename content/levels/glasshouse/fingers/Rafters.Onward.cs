namespace Brondelix.Content;

// From the ridge down to the den of Long Fingers: a wet awning, and pots that players aim at a gong.
public sealed partial class Rafters
{
    void OnTheRidge()
    {
        Heroes.Lantern(1, 428, RidgeHeight);
        pips.Arc(4, (434, RidgeHeight), (458, RidgeHeight)).Large(424, 84).Large(466, 84);
        Put(Refills.Heart(), 458, RidgeHeight + 4);
        Put(Hoards.Nutshell(Pickups.Key(3)), 446, RidgeHeight);
        BellRopes(418, 464);
    }

    // Two friends strike one rope each; a player alone must run from one to the other.
    void BellRopes(params float[] places)
    {
        const float top = RidgeHeight + 20;
        ToggleActivable[] rung = [.. places.Select(x =>
        {
            var rope =
                Put(Template("BellRope").OnLayer(Layers.EnemyDamageReceiver)
                    .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 14), new(0, -11), true))
                .Child("Rope", o => o.At(0, 0, 0.4f).Drawn(ArtFolder + "bell-rope")), x, top);
            var pulled = rope.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
            When(pulled)
                .Then(rope.WithOnOffClips(new ObjectClip("On", 0.7f).Scale("Rope", (0, 1, 1), (0.12f, 0.9f, 1.15f), (0.4f, 1.02f, 0.97f), (0.7f, 1, 1)),
                    "Bluebell_Ring", new ObjectClip("Off", 0.1f), ""));
            return TimerAfter(pulled, 4, 1);
        })];
        FriendHelp.StrikeRemainingTargets((places[0], RidgeHeight, rung[0].IsOn()), (places[1], RidgeHeight, rung[1].IsOn()));
        var dew = Put(Hoards.Dewdrop(Pickups.Key(5)), 441, RidgeHeight + 14);
        When(rung[0].IsOn(), rung[1].IsOn()).Then(dew.Get<ClipActivable>(), stays: true);
    }

    // Three shadows lie on the wet awning. Each warns heroes for about a second before tongs snap there.
    void WetCanvas()
    {
        foreach (var (from, to) in new[] { (470f, 500f), (500, 560), (560, 598) })
            Zone("Slide", (from + to) / 2 + 1, (FloorAt(from) + FloorAt(to)) / 2 + 4, to - from - 2, MathF.Abs(FloorAt(from) - FloorAt(to)) + 10)
                .OnLayer(Layers.SlideZone).Tagged("SlideTrigger")
                .With<SlideTrigger>(s => (s.alwaysRightForce, s.forceRight, s.speedConserv) = (true, 2.4f, 0.14f));
        foreach (float x in new[] { 505f, 535, 565 })
            shadows.Add(Shadow(x, FloorAt(x), reach: 30).Tuned(s => (s.speed, s.stayTime, s.warningTime, s.restTime) = (0, 0.2f, 0.7f, 1)));
        Umbrellas(604);
        Put(Refills.Heart(), 606, LowHeight + 5);
        pips.Arc(4, (508, FloorAt(508)), (520, FloorAt(520)), rise: 8).Arc(4, (538, FloorAt(538)), (550, FloorAt(550)), rise: 8)
            .Arc(4, (568, FloorAt(568)), (580, FloorAt(580)), rise: 8)
            .Large(528, FloorAt(528) + 12).Large(558, FloorAt(558) + 12).Large(590, FloorAt(590) + 12);
    }

    // A heap of umbrellas that all open when somebody lands on it.
    static void Umbrellas(float x)
    {
        const float size = 0.8f;
        var heap = Template("Umbrellas");
        var opening = new ObjectClip("On", 0.9f);
        foreach (var (i, (aside, up, turn)) in new[] { (-6f, 1f, -24f), (-1.5f, 3, 6), (3, 0.6f, -8), (6.5f, 2, 18) }.Index())
        {
            string name = "umbrella-" + (i + 1);
            heap.Child(name + " shut", o => o.At(aside, up, 0.3f - 0.01f * i).Turned(2 * turn).Scaled(size, size).Drawn(ArtFolder + "umbrella-shut"))
                .Child(name, o => o.At(aside, up, 0.3f - 0.01f * i).Turned(turn).Scaled(0, size).Drawn(ArtFolder + name));
            float at = 0.1f * i;
            opening.Switch(name + " shut", (0, true), (at + 0.05f, false))
                .Scale(name, (0, 0, size), (at + 0.04f, 0, size), (at + 0.18f, 1.2f * size, 0.85f * size), (at + 0.3f, 0.94f * size, 1.06f * size),
                    (at + 0.42f, size, size));
        }
        When(Reached(Zone("Into the umbrellas", x, LowHeight + 6, 12, 16)))
            .Then(Put(heap, x, LowHeight).WithOnOffClips(opening, "Dew_Burst", new ObjectClip("Off", 0.1f), ""), stays: true);
    }

    ClipActivable rollerBlind;

    // A struck pot waits until the player has aimed it. If it hits the gong, the roller blind opens.
    // The blind also opens after six throws, or when players have tried for 30 seconds.
    // The gong can also be hit a little beside its drawing: with keys, the pots' arrow turns too fast for players to aim exactly.
    void PotRow()
    {
        float[] places = [624, 648, 672];
        const float hangs = LowHeight + 12;
        var pots = Place("Pots on strings")
            .Add<HangingPots>(h =>
                (h.pots, h.applause) =
                    ([.. places.Select(x => Put(Props.AimedPot(), x, hangs).Get<SlowMotionHittableObject>())], Gloves(681, LowHeight + 27)));
        foreach (float x in places) At("String", x, hangs + 1.4f, 0.4f).Rope(50);
        var gong = Put(Template("Gong").OnLayer(Layers.EnemyDamageReceiver).With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (7, new(0, 1), true))
            .Child("Still", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "gong")).Child("Struck", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "gong-struck").Off()), 692, LowHeight + 32);
        CameraMarks.Shift(656, LowHeight + 12, 110, new(0, 8, 0), height: 40); // players on the ground see the pots and the gong
        var struck = gong.Add<CollisionSwitchCondition>(c => c.options.layers = Hoards.BlowLayers);
        When(struck)
            .Then(gong.WithOnOffClips(new ObjectClip("On", 2).Switch("Still", (0, false), (1.9f, true)).Switch("Struck", (0, true), (1.9f, false)),
                "Fingers_Snap", new ObjectClip("Off", 0.1f), ""));
        rollerBlind = RollerBlindGate.At(692, LowHeight);
        var isUp = Place("The blind is up").Add<ToggleActivable>();
        var way = new DoorApproach(from: 612, door: 692, LowHeight, isUp.IsOn()).ShowsHint(Hints.Pots, about: gong.Transform);
        WhenAny(struck, pots, way.IsStuck(after: 30)).Then(isUp, stays: true).Then(rollerBlind, stays: true);
        pips.Arc(5, (616, LowHeight), (664, LowHeight)).Large(636, LowHeight + 4).Large(684, LowHeight + 4).Web(640, 58, shotsTake: true);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 612, LowHeight);
        Cushion();
    }

    // Gloves that clap each time a pot is sent off.
    static ClipActivable Gloves(float x, float y)
    {
        const float clap = 0.25f;                   // seconds
        PointKey[] claps =
            [.. Enumerable.Range(0, 6)
                .SelectMany(i => new PointKey[] { (clap * i, 1, 1), (clap * i + 0.06f, 0.7f, 1.05f), (clap * i + 0.12f, 1, 1) })];
        var clapping = new ObjectClip("On", 1.6f).Switch("Still", (0, false), (1.5f, true)).Switch("Claps", (0, true), (1.5f, false)).Scale("Claps", claps);
        var gloves =
            Put(Template("Gloves").Child("Line", o => o.At(0, 6, 0.4f).Rope(30)).Child("Still", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "gloves"))
                .Child("Claps", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "gloves-clap").Off()), x, y);
        return gloves.WithOnOffClips(clapping, "Thing_Struck", new ObjectClip("Off", 0.1f), "");
    }

    // A cushion whose seam opens if no tongs have caught anybody.
    void Cushion()
    {
        var caught = Place("Caught").Add<ToggleActivable>();
        WhenAny([.. shadows]).Then(caught, stays: true);
        var cushion =
            Put(Template("Cushion").Child("Sewn", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "cushion"))
                .Child("Open", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "cushion-open").Off())
            .Child(Pickups.Key(4), o => o.At(0, 4).Off()), 697, LowHeight + 10);
        Shelf("Cushion's shelf", 697, LowHeight + 10, 8).Child("Art", o => o.At(0, 0.4f, 0.35f).Scaled(0.56f, 0.56f).Drawn(ArtFolder + "shelf"));
        var opens =
            cushion.WithOnOffClips(new ObjectClip("On", 0.5f).Switch("Sewn", (0, false)).Switch("Open", (0, true))
                .Switch("Key", (0, false), (0.3f, true)), "Dew_Burst", new ObjectClip("Off", 0.1f), "");
        When(Reached(Zone("At the cushion", 694, LowHeight + 10, 6, 30))).Unless(caught.IsOn()).Then(opens, stays: true);
    }
}
