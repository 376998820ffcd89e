namespace Brondelix.Content;

/// Plants of the orchard that give way under heroes. A bough's origin is the middle of its top.
public static class Boughs
{
    public const float TwigWidth = 10, CapHeight = 4;

    const float PieceLength = 6;                    // units: one drawn piece of a bough

    /// Hangs by its middle and tips under weight, up to `limit` degrees. Two seconds after everybody has left, it comes level again.
    public static SceneObject Tipping(float width = 24, float limit = 35, float rope = 40) => Template("TippingBough")
        .Child("Line", o => o.Rope(rope)).Child("Bough", bough => bough
        .Carries(width, GroundTags.AngularGround).Mossy(width).Child("Knot", o => o.At(0, 0, 0.29f).Drawn("boughs/knot"))
        .With<RigidBody>(b =>
        {
            (b.Mass, b.GravityScale) = (1000 / width, 0);
            (b.AngularDrag, b.Interpolated) = (4, true);
        })       // with this mass, the end sinks equally fast at any width
        .With<HingeJoint>(j => (j.HasLimits, j.lowerAngle, j.upperAngle) = (true, -limit - 1, limit + 1))
        .With<UnstablePlatform>(p =>
        {
            (p.rotationLimit, p.blockAtRotationLimit) = (limit, true);
            (p.rotationSpeed, p.maxAngularVelocity) = (220, 28);
            (p.autoRecenter, p.autoRecenterIsOnlyRotation) = (true, true);
            (p.maxDurationAutoCenter, p.minAngularVelocity) = (1.4f, 2);
            (p.rockRotationLeftSE, p.rockRotationRightSE, p.rockRotationStopLoopSE) = ("Bough_Tip", "Bough_Tip", "Bough_Rest");
            p.rockRotationStopLightSE = p.rockRotationStopHeavySE = p.rockImpactLightSE = p.rockImpactHeavySE = "Bough_Stop";
        }));

    /// A firm bough, on a stem that reaches 28 units down.
    public static SceneObject Perch(float width) => Template("Perch").Firm(width, 0).Mossy(width).Child("Stem", o => o.At(0, -1.2f, 1).Drawn("boughs/stem"));

    /// A bough of the Great Tree. Its origin is its inner end; from there it reaches 26 units to the left (-1) or right (1).
    public static SceneObject GreatTreeBough(int side) => Template("GreatBough").Firm(26, side * 13)
        .Child("Art", o => o.At(0, 0, 0.6f).Scaled(side, 1).Drawn("greattree/bough"));

    static SceneObject Firm(this SceneObject bough, float width, float middle) => bough.OnLayer(Layers.Ground)
        .With<BoxCollider>(c => (c.size, c.offset) = (new(width, 0.8f), new(middle, -0.4f))).With<PlatformEffector>(p => p.arc = 150)
        .With<GroundFXInfo>(g => g.type = "Wood");

    static SceneObject Mossy(this SceneObject bough, float width)
    {
        int pieces = (int)MathF.Round(width / PieceLength);
        float each = width / pieces;
        for (int i = 0; i < pieces; i++)
            bough.Child("Wood", o => o.At((i + 0.5f) * each - width / 2, 0, 0.3f).Scaled(each / PieceLength * (i % 2 == 0 ? 1 : -1), 1)
                .Drawn("boughs/middle"));
        foreach (int side in new[] { -1, 1 }) bough.Child("End", o => o.At(side * (width / 2 + 0.9f), 0, 0.31f).Scaled(side, 1).Drawn("boughs/end"));
        return bough;
    }

    /// Falls 0.6 seconds after somebody steps on it, breaks soon after, and has grown back five seconds after its fall.
    public static SceneObject Brittle()
    {
        Clip grow = new ObjectClip("Grow", 0.45f).Scale("Art", (0, 0, 0.3f), (0.3f, 1.08f, 1), (0.45f, 1, 1)).Turn("Art", (0, 0)),
            tremble = new ObjectClip("Tremble", 0.12f, true).Turn("Art", (0, 0), (0.03f, 2.2f), (0.09f, -2.2f), (0.12f, 0)).Scale("Art", (0, 1, 1)),
            gone = new ObjectClip("Gone", 0.05f).Scale("Art", (0, 0, 0));
        return Template("BrittleBough").Carries(TwigWidth, GroundTags.AngularGround).Child("Art", o => o.At(0, 0, 0.3f).Drawn("boughs/twig"))
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (200, 0);
                (b.Drag, b.Frozen, b.Interpolated) = (2, Freeze.All, true);
            })
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([grow, tremble, gone], false))
            .With<FallingPlatform>(p => (p.delay, p.platformMover_direction, p.platformMover_speed) = (0.6f, -Vector2.UnitY, 36))
            .With<FallWarning>(w => (w.clip, w.sound) = (tremble.Name, "Twig_Creak"))
            .With<DestroyFallingPlatform>(d => d.delayAfterFall = 0.4f)
            .With<Destructible>(d =>
                (d.animationComp, d.toPlay, d.toSpawnOnDestruct) =
                    (d.Get<ClipPlayer>(), new() { idle = grow, destroyed = gone }, FightEffects.TwigBreak))
            .With<RegrowDestructible>(g => (g.restorationDelay, g.sound) = (4.6f, "Grow_Again"));
    }

    /// Throws a hero 30 units up, or 42 if jump is pressed in time. Its origin is its foot.
    public static SceneObject SpringyCap()
    {
        var cap = Template("SpringyCap").Child("Art", o => o.At(0, 0, 0.3f).Drawn("boughs/cap")).With<Animator>(a => a.graph = MakeCapGraph());
        return cap.With<BouncingPlatform>(b =>
        {
            (b.checkForInputTrigger, b.bounceTrigger) = (Feeler("Air", new(11, 15), 8.5f), Feeler("Skin", new(9, 2.6f), CapHeight - 1.3f));
            (b.bouncingType, b.bouncingTypeOnInput) = (BouncingPlatform.BouncingType.TransformRotation, BouncingPlatform.BouncingType.TransformRotation);
            b.toSpawnOnBump = FightEffects.Spores;
        });

        CollidingEnumerator Feeler(string name, Vector2 size, float up) => new SceneObject(name, cap.Transform).At(0, up).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (size, true))
            .Add<CollidingEnumerator>(e => (e.mask, e.shouldNotBeTrigger) = (LayerMask.Of(Layers.Player), true));
    }

    static AnimatorGraph MakeCapGraph()
    {
        var graph = new AnimatorGraph { Name = "SpringyCap" }.Trigger("Collision").Trigger("Bounce");
        var layer = graph.Layer("Base");
        var idle = layer.State("Idle", new ObjectClip("Idle", 2, true).Scale("Art", (0, 1, 1), (1, 1.02f, 0.96f), (2, 1, 1)));
        var eager = layer.State("Eager", new ObjectClip("Eager", 0.4f).Scale("Art", (0, 1, 1), (0.15f, 0.96f, 1.08f), (0.4f, 1, 1)));
        var bounce =
            layer.State("Bounce", new ObjectClip("Bounce", 0.55f)
                .Scale("Art", (0, 1.25f, 0.55f), (0.1f, 0.85f, 1.4f), (0.22f, 1.1f, 0.85f), (0.36f, 0.97f, 1.08f), (0.55f, 1, 1)));
        foreach (var state in new[] { idle, eager, bounce }) state.To("Bounce").When("Bounce");
        idle.To("Eager").When("Collision");
        foreach (var state in new[] { eager, bounce }) state.To("Idle").AtEnd();
        return graph;
    }
}
