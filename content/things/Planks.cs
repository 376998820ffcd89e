namespace Brondelix.Content;

/// Lids of apple crates that carry heroes through the air. A plank's origin is the middle of its top.
public static class Planks
{
    public const float Width = 12;

    const float BridleHeight = 9;                   // units above the plank at which its two ropes meet
    const float RopePieceLength = 4;                // units: one drawn piece

    /// Hangs from a hook `rope` units up and swings for ever, `reach` units to either side.
    public static SceneObject Swing(float rope = 24, float reach = 4)
    {
        const float mass = 60, keepGoing = 0.2f;
        var swing = Template("Swing").Child("Hook", o => o.At(0, rope).With<RigidBody>(b => b.Kind = BodyKind.Kinematic).Child("Pulley", Pulley));
        var hook = swing.Transform.Find("Hook");
        return swing.Child("Deck", deck => deck.At(reach, rope - MathF.Sqrt(rope * rope - reach * reach)).Plank()
            .Child("Ropes", o => o.Bridled(rope).With<Tether>(t => t.hook = hook))
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (mass, 4);
                (b.Drag, b.Frozen, b.Interpolated) = (0.1f, Freeze.Rotation, true);
            })
            .With<DistanceJoint>(j => (j.ConnectedBody, j.connectedAnchor, j.distance) = (hook.Get<RigidBody>(), Vector2.Zero, rope))
            .With<PendulumForce2D>(p => p.power = keepGoing * reach * mass)
            .With<SoundWhileMoving>(s => (s.start, s.leastSpeed) = ("Rope_Creak", 2)));
    }

    /// A swing that comes down by `drop` units when its `MovingObjectActivable` is activated.
    public static SceneObject LoweredSwing(float drop)
    {
        const float rope = 20;
        var swing = Swing(rope, reach: 2).Child("Down", o => o.At(0, rope - drop));
        var hook = swing.Transform.Find("Hook").Object.Child("Line", o => o.At(0, 1).Rope(drop + 70));
        return swing.With<MovingObjectActivable>(m =>
        {
            (m.references, m.destination) = ([hook], swing.Transform.Find("Down"));
            (m.instantMove, m.activationMoveSpeed) = (false, 45);
        });
    }

    /// Carries heroes along `way` when its `PlatformMoverActivable` is activated, and comes back when that is deactivated.
    /// The level has to draw the line that it hangs from, `rope` units up.
    public static SceneObject Ferry(Vector2 way, float speed = 12, float rope = 28)
    {
        var ferry = Template("Ferry").Child("Far bank", o => o.At(way.X, way.Y)).Child("Deck", deck => deck.Plank()
            .Child("Ropes", o => o.Bridled(rope).Child("Pulley", pulley => Pulley(pulley.At(0, rope))))
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (2000, 0);
                (b.Drag, b.Frozen, b.Interpolated) = (3, way.Y == 0 ? Freeze.Rotation | Freeze.Y : Freeze.Rotation, true);
            })
            .With<PlatformMover>(m => m.platformMover_speed = speed)
            .With<SoundWhileMoving>(s => (s.start, s.stop) = ("Pulley_Run", "Pulley_Stop")));
        return ferry.With<PlatformMoverActivable>(a => (a.references, a.target) = ([ferry.GetBelow<PlatformMover>(true)], ferry.Transform.Find("Far bank")));
    }

    /// A plank that circles around a hub. The hub is the origin.
    public static SceneObject Wheel(float radius = 10, float speed = 0.8f)
    {
        var wheel = Template("Wheel").Child("Hub", Pulley);
        return wheel.Child("Deck", deck => deck.At(0, -radius).Plank()
            .Child("Spoke", o => o.Rope(radius).With<Tether>(t => t.hook = wheel.Transform))
            .With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
            .With<RotateAroundPlatform>(p => (p.pivot, p.rotationSpeed, p.activated) = (wheel.Transform, speed, true)));
    }

    /// Gives the object a top that heroes can jump through and drop from, and that takes its riders along.
    public static SceneObject Carries(this SceneObject o, float width, string tag) => o.OnLayer(Layers.Ground).Tagged(tag)
        .With<BoxCollider>(c => (c.size, c.offset) = (new(width, 0.8f), new(0, -0.4f))).With<PlatformEffector>(p => p.arc = 150)
        .With<GroundFXInfo>(g => g.type = "Wood").With<RegisterControllers>().With<ApplySimilarForces>(a => a.preventsSlipping = true);

    /// Draws a rope straight up from the object, behind the players.
    public static SceneObject Rope(this SceneObject o, float length)
    {
        int pieces = (int)MathF.Ceiling(length / RopePieceLength * 1.4f);
        float each = length / pieces;
        for (int i = 0; i < pieces; i++)
            o.Child("Rope", piece => piece.At(0, i * each, 0.6f).Turned(90).Scaled(each / RopePieceLength, 0.7f).Drawn("orchard/things/rope"));
        return o;
    }

    static SceneObject Plank(this SceneObject o) => o.Carries(Width, GroundTags.MovingPlatform)
        .Child("Art", art => art.At(0, 0, -0.3f).Drawn("orchard/things/swing"));

    static void Pulley(SceneObject o) => o.Child("Art", art => art.At(0, 2, 0.5f).Drawn("orchard/things/pulley"));

    static SceneObject Bridled(this SceneObject o, float length)
    {
        const float knot = 4.75f;                   // units from the middle to where each rope is tied
        foreach (float side in new[] { -knot, knot })
            o.Child("Bridle", rope => rope.At(side, -0.4f).Turned(Angles.OfDirection(new(-side, BridleHeight)) - 90).Rope(new Vector2(side, BridleHeight).Length()));
        return o.Child("Line", rope => rope.At(0, BridleHeight - 0.4f).Rope(length - BridleHeight));
    }
}
