namespace Brondelix.Content.Puppets;

/// The base of all the Centipede's parts: shells that hang together like a chain, each with a hedge of its own on its back and boots below.
public abstract class Centipede() : Boss("centipede")
{
    protected const float LinkLength = 200;              // drawing units from one joint to the next

    static readonly string[] hedges = ["tower", "balls", "box", "cone", "hen"], shoes = ["boot", "sock", "skate", "slipper", "clog"];

    /// Returns the drawing of what this foot wears.
    protected virtual string Shoe(int number) => "shoe-" + shoes[number % shoes.Length];

    /// One shell with its legs. The first shell is the foremost.
    protected record Shell(Joint Joint, Joint[] Legs);

    protected readonly List<Shell> shells = [];

    public override float DrawingScale => 1 / 70f;

    /// Adds the trunk that every puppet needs. It stays invisible, because his shells take its place.
    protected void AddInvisibleBody(float height) => AddBody("segment", height, chest: new(320, 100), order: 0);

    public override string DrawingOf(Part part, Pose pose) => part.Name == "segment" ? null : base.DrawingOf(part, pose);

    /// Adds a shell behind the last one, with a leg on either side.
    protected void Add(string drawing = "segment", bool hasLegs = true, bool hasHedge = true)
    {
        int i = shells.Count;
        float order = 20 - 2 * i;
        var joint = Add($"shell-{i + 1}", Find(WholeFigureBone), default, CutoutOf(drawing).Pivot);
        AddPart(drawing, joint, joint.Origin, 0, order, joint.Name);
        if (hasHedge)
            Hinge("hedge-" + hedges[i % hedges.Length], joint, new(190, 34), order - 0.5f, pose => 0.5f * pose.Tail + 2 * pose.Wave(0.7f, i * 0.13f),
                $"hedge-{i + 1}");
        shells.Add(new(joint, hasLegs ? [AddLeg(joint, i, order + 0.4f, ""), AddLeg(joint, i + 2, order - 0.8f, "-far")] : []));
    }

    // Legs hang down whichever way the shell is turned, and kick one after the other.
    Joint AddLeg(Joint shell, int number, float order, string far)
    {
        string shoe = Shoe(number);
        Joint thigh = Add($"thigh-{number}{far}", shell, new(far == "" ? 234 : 150, 302), CutoutOf("thigh").Pivot),
            shin = Add($"shin-{number}{far}", thigh, new(38, 95), CutoutOf("shin").Pivot),
            foot = Add($"{shoe}-{number}{far}", shin, new(34, 117), CutoutOf(shoe).Pivot);
        foreach (var (joint, drawing, step) in new[] { (thigh, "thigh", 0), (shin, "shin", 0.02f), (foot, shoe, 0.04f) })
            AddPart(drawing + far, joint, joint.Origin, 0, order + step, joint.Name);
        AddRule(pose =>
        {
            float kick = (7 + 22 * pose.Sway) * pose.Wave(pose.Sway > 0.4f ? 2.2f : 0.9f, number * 0.21f) + 60 * pose.Twist;
            thigh.Follow();
            thigh.Turn = 0.72f * WrapAngle(shell.Turn) + kick;
            shin.Follow();
            shin.Turn = 0.45f * WrapAngle(shell.Turn) + 1.4f * kick;
            foot.Follow();
            foot.Turn = 0.2f * WrapAngle(shell.Turn) + kick;
        });
        return thigh;
    }

    static float WrapAngle(float turn) => turn - 360 * MathF.Round(turn / 360);

    // Sets up a part that comes out of the ground: it ploughs through whatever is in its way, and the turf hides its lower end.
    protected static void SetUpBurrowingPart(SceneObject body)
    {
        body.Tuned<AI2DController>(c =>
            (c.handleSlopes, c.stopNearCliff, c.tryToAttackThroughWall, c.maxDistanceVisibility, c.spawnWithRandomizedScale) =
                (false, false, true, 200, false))
            .Tuned<AI2DController>(c =>
                (c.receiveForceFromHitsRatio, c.canBeStunned, c.minimumXForceForHitAnim, c.minimumYForceForJumpHitAnim) = (0, false, 5000, 5000))
            .Tuned<RigidBody>(b => b.Frozen = Freeze.Y | Freeze.Rotation).Tuned<OnSpawnEnemy>(s => s.shadow = null).With<StaysInTheGround>()
            .Child("Mound", o => o.At(0, 0, 0.02f).Scaled(0.42f, 0.42f).Drawn("orchard/hedge/hole-front").With<Mound>());
        body.Get<AI2DController>().physicCol.Get<Collider>().IsTrigger = true;
        PutBehindTurf(body.Get<AI2DController>().graphics);
    }

    /// Puts a drawing behind the turf, which hides everything below the ground.
    public static void PutBehindTurf(SceneObject looks)
    {
        foreach (var part in looks.GetAllBelow<Renderer>(true)) part.sortingOffset = -0.8f;
    }

    /// Sets up a part that scripts move through the air. It points along its own x axis, and only the last `soft` units feel blows.
    internal static void SetUpFlyingPart(SceneObject body, float size, float soft)
    {
        body.Tuned<AI2DController>(c =>
        {
            (c.handleSlopes, c.stopNearCliff, c.tryToAttackThroughWall, c.maxDistanceVisibility, c.spawnWithRandomizedScale) = (false, false, true, 400, false);
            (c.receiveForceFromHitsRatio, c.canBeStunned) = (0, false);
            c.physicCol.Get<Collider>().IsTrigger = true;
            ((BoxCollider)c.damageReceiverCollider).Tuned(box => (box.size, box.offset) = (new(soft, 5), new(size + 3 - soft / 2, 0)));
        }).Tuned<RigidBody>(b => b.Kind = BodyKind.Kinematic).Tuned<EnemyFight>(f => f.canBeGrabbed = f.hasLightHitAnim = false)
            .Tuned<OnSpawnEnemy>(s => s.shadow = null);
        PutBehindTurf(body.Get<AI2DController>().graphics);
    }

    /// Moves the attack box of a flying part with a bone of its picture. In a strike, the picture shoots forward while the object stays, and the blow mustn't land before the picture.
    /// When the bone is at `x`, in units within the drawing, the box is where it is now.
    internal static void StrikeWithPicture(SceneObject body, string bone, float x)
    {
        var looks = body.Get<AI2DController>().graphics;
        // the box mustn't follow the bone by itself: it would only begin when it is switched on, and the first hit would come from the wrong place
        var slide = new SceneObject("Slide", looks.Transform).At(x, 0).With<BoneFollower>(f =>
            (f.customAnimator, f.boneName, f.followBoneRotation, f.followBoneScaleXY, f.followZPosition) = (looks.Get<CustomAnimator>(), bone, false, false, false));
        body.Get<FightComponent>().attackColliders.attackCol.Transform.SetParent(slide.Transform);
    }

    /// Links the shells into a chain, beginning with the last. The angles say how steep each shell is, in the same order.
    protected Vector2 JoinShells(Vector2 from, ReadOnlySpan<float> angles)
    {
        for (int i = 0; i < shells.Count; i++)
        {
            var joint = shells[^(i + 1)].Joint;
            (joint.Turn, joint.Scale) = (angles[i], Vector2.One);
            joint.Spot = from += LinkLength * Angles.ToDirection(angles[i]);
        }
        return from;
    }
}
