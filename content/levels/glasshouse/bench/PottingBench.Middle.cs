namespace Brondelix.Content;

// The middle storey, from right to left: a pull at a lever turns all its belts round.
public sealed partial class PottingBench
{
    ToggleActivable directionToggle;                // on while all belts of this storey run to the left
    SwitchCondition BeltsRunLeft => directionToggle.IsOn();

    // Nobody can outrun the first belt: it has to be turned round.
    void TheLever()
    {
        (directionToggle, var jammed) = (Place("To the left").Add<ToggleActivable>(), Place("Jammed").Add<ToggleActivable>());
        Heroes.Lantern(1, 420, MiddleStorey);
        new Belt(342, 392, MiddleStorey, way: 1, speed: 30).TurnsWith(When(BeltsRunLeft));
        var turns = Place("Turn over").Add<FlipToggleActivable>(t => (t.toggle, t.lockToggle) = (directionToggle, jammed));
        Lever near = new(404, MiddleStorey), far = new(284, MiddleStorey);
        foreach (var lever in new[] { near, far })
        {
            When(lever.Pulled).Then(turns);
            When(BeltsRunLeft).Then(lever.Arm);
        }

        Hints.Remind(BeltsRunLeft, Hints.Belts, Zone("Against the belt", 390, MiddleStorey + 10, 100, 24));

        // If both levers are pulled at once, they jam for good.
        When(TimerAfter(near.Pulled, 7, 1).IsOn(), TimerAfter(far.Pulled, 7, 1).IsOn()).Then(jammed, stays: true).Then(directionToggle, stays: true)
            .Then(Put(Fight.Falling(Pickups.Key(5)), 280, MiddleStorey + 5).SwitchedOn(), stays: true);
        foreach (float x in new[] { 404f, 284 })
            When(jammed.IsOn())
                .Then(Put(Template("Smoke")
                    .Child("Art", o => o.At(0, 0, 0.39f).Drawn("glasshouse/things/lever-jam").Sways(degrees: 3, seconds: 0.8f)), x, MiddleStorey)
                    .SwitchedOn(), stays: true);

        Riddles.At(276, MiddleStorey + 24, 1, [Riddles.LeverArm, Riddles.Lever], [Riddles.LeverArm, Riddles.Lever]);

        Bins.FillGap(290, 312, MiddleStorey);
        pips.Arc(5, (386, MiddleStorey), (350, MiddleStorey)).Arc(2, (304, MiddleStorey + 9), (298, MiddleStorey + 9)).Large(412, 76).Large(366, 76).Large(301, 78);
        Put(Refills.Heart(), 324, MiddleStorey + 4);
    }

    // A sunbeam sweeps over the belt. Chimney pots ride by, and heroes walk in their shade.
    void Sunbeams()
    {
        const float lensAt = 232, high = 31.5f, sweep = 52;          // x where players see the lens hang; its height above the floor in units; degrees that its beam sweeps to either side
        new Belt(188, 276, MiddleStorey, way: 1).TurnsWith(When(BeltsRunLeft));
        Put(Beams.CeilingLens(sweep), lensAt, MiddleStorey + high).Child("Rod", o => o.At(0, 1).Rope(20));
        var lens = Scenes.FindAll<ThrowLaser>(true).Last();
        When(BeltsRunLeft)
            .Then(Place("Turns the beam")
                .Add<ChangeLaserCurve>(c => (c.objectLaser, c.newCurveAttack) = (lens, Beams.Sweep(sweep, turnedRound: true))));
        var chute = Chute(270, MiddleStorey + 31, every: 3.6f, most: 1, Chimney());
        chute.Get<ClipPlayer>().Enabled = true;

        // Two burning glasses wait behind the belt. They don't aim before a hero has left it.
        foreach (float x in new[] { 180f, 172 }) Sleepers.At("BurningGlass", x, MiddleStorey + 1, wakesWithin: 13);
        pips.Arc(8, (268, MiddleStorey), (196, MiddleStorey));
        TheSeal(206, 84);
    }

    static SceneObject Chimney()
    {
        const float tall = 9;
        return Template("Chimney").OnLayer(Layers.SecondaryGround)
            .With<RigidBody>(b => (b.GravityScale, b.Drag, b.Frozen, b.Interpolated) = (9, 0.1f, Freeze.Rotation, true))
            .With<BoxCollider>(c => (c.size, c.offset) = (new(4.6f, tall), new(0, tall / 2))).With<RidesBelts>()
            .With<Destructible>(d => (d.autoDestroyAfter, d.toSpawnOnDestruct) = (8, PickupEffects.PotBroken))
            .Child("Art", o => o.At(0, 0, 0.35f).Drawn("bench/things/chimney-1"));
    }

    // Three large pips are sealed in wax behind a blind. Once a blow has raised the blind, the sun melts the wax.
    void TheSeal(float x, float y)
    {
        const float melts = 5;
        var seal =
            Put(Template("Seal").Child("Art", o => o.At(0, 0, 0.5f).Drawn("bench/things/seal"))
                .Child("Soft", o => o.At(0, 0, 0.5f).Drawn("bench/things/seal-soft").Off()), x, y);
        var blind =
            Put(Template("Blind").OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(9, 12), new(0, -6), true))
            .Child("Down", o => o.At(0, 0, 0.2f).Drawn("glasshouse/things/blind"))
            .Child("Up", o => o.At(0, 0, 0.2f).Drawn("glasshouse/things/blind-up").Off()), x, y + 7);
        var struck = blind.Add<CollisionSwitchCondition>(c => c.options.layers = Hoards.BlowLayers);
        When(struck)
            .Then(blind.WithOnOffClips(new ObjectClip("On", 0.3f).Scale("Down", (0, 1, 1), (0.08f, 1, 1.08f), (0.25f, 1, 0.2f))
                .Switch("Down", (0, true), (0.25f, false)).Switch("Up", (0, false), (0.25f, true)), "Drawer_Run", new ObjectClip("Off", 0), ""),
                stays: true);
        var melting =
            seal.WithOnOffClips(new ObjectClip("On", melts).Switch("Art", (0, true), (3, false)).Switch("Soft", (0, false), (3, true), (melts, false))
                .Scale("Art", (0, 1, 1), (3, 1.06f, 0.94f)).Scale("Soft", (3, 1, 1), (melts, 0.8f, 1.3f)), "", new ObjectClip("Off", 0), "");
        var find = Place("Behind the seal");
        for (int i = 0; i < 3; i++) Put(Pickups.LargePip(pips.TakeLargePipNumber()), x - 4 + 4 * i, y - 8 + i % 2 * 3).Transform.SetParent(find.Transform);
        var wax = Place("Wax").With<Destructible>(d => (d.maxHealth, d.reallyDestroy) = (melts + 1, false))
            .With<DestroyOverTime>(d => (d.delayBetweenHits, d.Enabled) = (1, false));
        When(struck).Then(melting, stays: true).Then(Place("The sun").Add<EnableActivable>(e => e.references = [wax.Get<DestroyOverTime>()]), stays: true);
        When(Place("The wax is gone").Add<DestructionSwitchCondition>(d => (d.references, d.triggerOnlyOnce) = ([wax.Get<Destructible>()], true)))
            .Then(find.SwitchedOn(), stays: true);
    }

    // The porter asks for tickets. Once he is beaten, he carries a hero, and only he can smash the cupboard in the way.
    void ThePorter()
    {
        const float left = 96, right = 156, post = 84;
        Heroes.Lantern(2, 166, MiddleStorey);
        var fight = new Fight(left, right, _ => MiddleStorey, RoomHeight).Wave("Porter").Rains(pips, small: 6, large: 2);
        Put(Refills.Heart(), 162, MiddleStorey + 4);
        fight.DuringFight.Then(Put(Template("Ticket")
            .Child("Art", o => o.At(0, 0, -0.4f).Scaled(1.8f, 1.8f).Drawn("bench/things/ticket").Sways(degrees: 10, seconds: 0.7f)), 144, MiddleStorey + 15)
            .SwitchedOn());
        Put(Template("Mat").Child("Art", o => o.At(0, 0, 0.4f).Drawn("bench/things/mat")), 112, MiddleStorey);
        var kennel = Put(Riding.Stable("Porter"), post, MiddleStorey);
        kennel.Tuned<Kennel>(k => (k.maxBeasts, k.firstOffset, k.reach, k.Enabled, k.mountedLifeRatio) = (1, 8, 30, false, 0.25f));
        fight.Won.Then(Place("A tired one").Add<EnableActivable>(e => e.references = [kennel.Get<Kennel>()]), after: 2, stays: true);
        Cupboard(68);
        pips.Web(88, 91);            // just over the porter's apples that are thrown from the mat: they take the pips in passing. If the web hung lower, it would stop them.
        Put(Props.Apple(), 90, MiddleStorey + Props.Radius);
    }

    static void Cupboard(float x)
    {
        const float wide = 12, tall = 56, life = 8;
        Clip whole = new ObjectClip("Whole", 0.1f).Switch("Whole", (0, true)).Switch("Cracked", (0, false)).Switch("Split", (0, false)).Turn("", (0, 0)),
            hit = new ObjectClip("Hit", 0.5f).Switch("Whole", (0, false)).Switch("Cracked", (0, true))
                .Turn("", (0, 0), (0.06f, 1.6f), (0.16f, -1.2f), (0.28f, 0.6f), (0.5f, 0)),
            split = new ObjectClip("Split", 0.4f).Switch("Whole", (0, false)).Switch("Cracked", (0, false)).Switch("Split", (0, true))
                .Switch("Wall", (0, true), (0.1f, false)).Turn("", (0, 0)).Scale("Split", (0, 0.8f, 1), (0.15f, 1.08f, 1), (0.4f, 1, 1));
        var cupboard = Template("Cupboard")
            .Child("Wall", o => o.At(0, tall / 2).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<BoxCollider>(c => c.size = new(wide, tall)));
        foreach (var (name, art) in new[] { ("Whole", "cupboard"), ("Cracked", "cupboard-cracked"), ("Split", "cupboard-split") })
            cupboard.Child(name, o => o.At(0, 0, 0.6f).Drawn("bench/things/" + art).Active = name == "Whole");
        cupboard.With<ClipPlayer>(p => (p.clips, p.autoplay) = ([whole, hit, split], false))
            .With<Destructible>(d => (d.animationComp, d.toPlay, d.reallyDestroy, d.maxHealth, d.toSpawnOnDestruct, d.soundOnHit) =
                (d.Get<ClipPlayer>(), new() { idle = whole, hit = hit, destroyed = split }, false, life, FightEffects.TwigBreak, "Nut_Knock"));
        cupboard.Child("Skin", o => o.At(0, tall / 2).OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(wide + 2, tall), true))
            .With<YieldsToMounts>(y => (y.wall, y.shotDamage) = (cupboard.Get<Destructible>(), 2.7f)));
        var isSplit = Put(cupboard, x, MiddleStorey).Add<DestructionSwitchCondition>(d => d.references = [d.Get<Destructible>()]);
        new DoorApproach(from: 94, x, MiddleStorey, isSplit, RoomHeight).ShowsHint(Hints.Carries, CustomControllerType.Player)
            .Teaches(Hints.HeldBlow, CustomControllerType.Controlled);      // this hint is shown at once, because the porter soon tires
    }
}
