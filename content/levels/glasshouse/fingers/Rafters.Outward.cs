using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// From the hatch up to the ridge: a shadow that follows, and shelves that don't stay.
public sealed partial class Rafters
{
    readonly List<SnatchingShadow> shadows = [];

    // The tongs of the first shadow carry off a coat stand. Only a hat falls back down.
    void Hatch()
    {
        const float x = 10;
        var stand = Put(Template("CoatStand").Child("Art", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "coat-stand")), x, 0);
        var falling = new ObjectClip("Fall", 3)
            .Place("Hat", (0, 0, 30), (0.5f, -3, 24), (1, 3, 17), (1.5f, -3, 11), (2, 2, 5), (2.4f, 0, 0), (3, 0, 0))
            .Turn("Hat", (0, 0), (0.5f, 16), (1, -16), (1.5f, 14), (2, -10), (2.4f, 0));
        var hat = Put(Template("Hat").Child("Hat", o => o.At(0, 0, -0.2f).Drawn(ArtFolder + "bowler")).With<ClipPlayer>(p => p.clip = falling), x + 3, 0).Off();
        Shadow(x, 0, reach: 38).Tuned(s => (s.speed, s.stayTime, s.warningTime, s.restTime, s.prey, s.preyCopies) = (0, 0.3f, 0.5f, 1e6f, [stand], [hat]));
        pips.Arc(5, (-26, 0), (-6, 0)).Large(x, 12);
    }

    void ThreeRafters()
    {
        shadows.Add(Shadow(108, 28, reach: 51)
            .Tuned(s => s.loot = [.. Enumerable.Range(0, 5).Select(_ => Put(Pickups.Pip(pips.TakePipNumber()), 108, 60).Off())]));
        pips.Arc(3, (60, 14), (74, 14)).Arc(3, (96, 28), (110, 28)).Arc(3, (132, 42), (146, 42)).Large(82, 27).Large(118, 41);
        Put(Pickups.Key(2), 142, 58);
    }

    // The shadow comes only once both wasps are beaten.
    void UpperRafters()
    {
        EnemySpawnerActivable[] wasps = [.. new[] { (x: 184f, y: 66f), (228, 80) }.Select(at => Flyer("Wasp", at.x, at.y, watch: at.x - 20))];
        var alone = When(Place("No wasp is left").Add<FightEndSwitchCondition>(c => c.spawners = wasps));
        shadows.Add(Shadow(206, RidgeHeight, reach: 42));
        alone.Then(shadows[^1].Object.SwitchedOn());
        pips.Arc(3, (168, 56), (182, 56)).Arc(3, (208, RidgeHeight), (222, RidgeHeight)).Large(194, 68).Large(244, 82);
        Put(Pickups.Key(1), 236, 84);
    }

    // The shelves drop anybody who stays on them. The shadow can also carry off lurkers, which then hang in Long Fingers' den.
    void Shelves()
    {
        foreach (float x in new[] { 269f, 297, 360, 391 }) Put(BorrowedShelf(), x, RidgeHeight);
        Put(FlowerBox(), 327, RidgeHeight);
        SceneObject[] lurkers = [Lurker(333, RidgeHeight), Lurker(300, HayHeight)];
        shadows.Add(Shadow(332, RidgeHeight, reach: 76).Tuned(s => (s.prey, s.preyCopies) = (lurkers, [.. denLurkerXs.Select(LurkerInDen)])));
        Put(FlowerPots.Pot(), 320, RidgeHeight);
        foreach (float x in new[] { 256f, 408 }) Put(CapOnASpring(), x, HayHeight);
        pips.Arc(2, (264, RidgeHeight), (274, RidgeHeight)).Arc(2, (292, RidgeHeight), (302, RidgeHeight)).Arc(2, (355, RidgeHeight), (365, RidgeHeight))
            .Arc(2, (386, RidgeHeight), (396, RidgeHeight)).Arc(2, (270, HayHeight), (280, HayHeight))
            .Large(282, 84).Large(376, 84).Large(350, HayHeight + 4).Web(342, 82);
        Thickets.Grow(350, HayHeight);
        Put(Pickups.Playbill(1), 328, HayHeight + 4).BehindLeaves();
        Put(Refills.Heart(), 396, HayHeight + 4);
    }

    // A lurker that ducks when a thrown thing lands by its lid.
    static SceneObject Lurker(float x, float y)
    {
        var lurker = Put(Creatures.Of("Lurker"), x, y);
        Zone("Lid", x, y + 4, 8, 8)
            .With<LayerDetection>(l =>
                (l.toDetect, l.stateMachineToWarn, l.message) =
                    (LayerMask.Of(Layers.Projectile), lurker.Get<StaticEnemyStateMachine>(), EnemyStateMachineMessage.HitReceived));
        return lurker;
    }

    static readonly float[] denLurkerXs = [716, 792]; // x where lurkers hang in the den after the shadow has carried them off

    SceneObject LurkerInDen(float x) =>
        Put(Template("Borrowed lurker").Child("Line", o => o.At(0, 9).Rope(30))
            .Child("Lurker", o => o.At(0, 9, 0.4f).Turned(180).Scaled(0.8f, 0.8f).Shows("Lurker", "Idle")), x, LowHeight + 26)
        .Off();

    /// A shelf on two strings that look new. It drops 0.8 seconds after a hero steps on it, and is back after four.
    static SceneObject BorrowedShelf()
    {
        const float width = 14;
        Clip back = new ObjectClip("Back", 0.4f).Scale("Art", (0, 1, 0), (0.25f, 1, 1.1f), (0.4f, 1, 1)).Turn("Art", (0, 0)),
            tremble = new ObjectClip("Tremble", 0.12f, true).Turn("Art", (0, 0), (0.03f, 1.6f), (0.09f, -1.6f), (0.12f, 0)).Scale("Art", (0, 1, 1)),
            gone = new ObjectClip("Gone", 0.05f).Scale("Art", (0, 0, 0));
        return Template("BorrowedShelf").Carries(width, GroundTags.AngularGround).Child("Art", o => o.At(0, 0, 0.3f).Drawn(ArtFolder + "shelf"))
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (200, 0);
                (b.Drag, b.Frozen, b.Interpolated) = (2, Freeze.All, true);
            })
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([back, tremble, gone], false))
            .With<FallingPlatform>(p => (p.delay, p.platformMover_direction, p.platformMover_speed) = (0.8f, -Vector2.UnitY, 36))
            .With<FallWarning>(w => (w.clip, w.sound) = (tremble.Name, "Twig_Creak"))
            .With<DestroyFallingPlatform>(d => d.delayAfterFall = 0.4f)
            .With<Destructible>(d =>
                (d.animationComp, d.toPlay, d.toSpawnOnDestruct) =
                    (d.Get<ClipPlayer>(), new() { idle = back, destroyed = gone }, FightEffects.TwigBreak))
            .With<RegrowDestructible>(g => (g.restorationDelay, g.sound) = (3.6f, "Grow_Again"));
    }

    static SceneObject FlowerBox() => Template("FlowerBox").OnLayer(Layers.Ground)
        .With<BoxCollider>(c => (c.size, c.offset) = (new(26, 4.5f), new(0, -2.25f))).With<GroundFXInfo>(g => g.type = "Wood")
        .Child("Art", o => o.At(0, 0, 0.1f).Drawn(ArtFolder + "flower-box")).Child("Line", o => o.At(-11, 0).Rope(50)).Child("Line", o => o.At(11, 0).Rope(50));

    /// A springy cap that throws heroes up. It is drawn as a hat on a spring.
    static SceneObject CapOnASpring()
    {
        var cap = Boughs.SpringyCap();
        cap.Transform.Find("Art").Get<SpriteRenderer>().sprite = Drawings.Art(ArtFolder + "cap-spring");
        return cap;
    }

    /// A creature that comes down out of the dark. `watch` is the x at which a hero makes it come.
    static EnemySpawnerActivable Flyer(string creature, float x, float y, float watch)
    {
        var spawner = Fight.Spawner((x + 10, y + 34), (x, y), _ => [creature]);
        When(Reached(Zone("Watch", watch, y, 8, 60))).Then(spawner);
        return spawner;
    }

    /// A shadow: tongs come down where it lies.
    static SnatchingShadow Shadow(float x, float y, float reach) => Put(Template("Shadow of tongs")
        .Child("Pale", o => o.At(0, 0, -0.2f).Child("Art", art => art.Drawn(ArtFolder + "tongs-shadow")))
        .Child("Dark", o => o.At(0, 0, -0.2f).Child("Art", art => art.Drawn(ArtFolder + "tongs-shadow-dark")).Plays(Throbbing))
        .Child("Tongs", Tongs), x, y).Add<SnatchingShadow>(s =>
        {
            (s.reach, s.creepSound, s.snapSound) = (reach, "Fingers_Creak", "Fingers_Snap");
            (s.paleShadow, s.darkShadow, s.tongs) = (s.Transform.Find("Pale").Object, s.Transform.Find("Dark").Object, s.Transform.Find("Tongs").Object);
            s.GetBelow<SnatchingTongs>(true).shadow = s.GetBelow<ShakesLoose>(true).shadow = s;
        });

    static Clip Throbbing => new ObjectClip("Throb", 0.2f, true).Scale("Art", (0, 1, 1), (0.1f, 1.06f, 1.3f), (0.2f, 1, 1));

    // The tongs come down open, snap shut, stick in the planks, and take a second to get loose.
    static void Tongs(SceneObject tongs)
    {
        const float high = 60, down = 0.12f, loose = 1.2f, ring = 4.2f;
        var arm = new SceneObject("Arm", tongs.Transform).At(0, high, -0.3f);
        for (int i = 0; i < 14; i++) arm.Child("Ring", o => o.At(0, 20.4f + ring * i, 0.01f).Turned(90).Drawn(ArtFolder + "tongs-arm"));
        foreach (string look in new[] { "tongs-open", "tongs-stuck", "tongs" }) arm.Child(look, o => o.Drawn(ArtFolder + look));
        arm.Child("Bite", o => o.Stings<SnatchingTongs>(new(9, 5), new(0, 2.5f), damage: 10, force: new(240, 0)).Off())
            .Child("Skin", o => o.OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(8, 12), new(0, 6), true))
                .With<ShakesLoose>(s => s.fx = FightEffects.Knock).Off());
        tongs.Plays(new ObjectClip("Snatch", 2).Place("Arm", (0, 0, high), (down, 0, 0), (loose, 0, 0), (1.35f, 0, 2), (1.9f, 0, high + 20), (2, 0, high + 20))
            .Turn("Arm", (0, 0), (0.3f, 0), (0.4f, 2.5f), (0.5f, -2.5f), (0.6f, 2), (0.7f, -2), (0.8f, 3), (0.9f, -3), (1, 2), (1.1f, -2), (loose, 0))
            .Switch("Arm/tongs-open", (0, true), (down, false)).Switch("Arm/tongs-stuck", (0, false), (down, true), (loose, false))
            .Switch("Arm/tongs", (0, false), (loose, true))
            .Switch("Arm/Bite", (0, false), (down, true), (0.24f, false)).Switch("Arm/Skin", (0, false), (down, true), (loose, false)));
    }
}
