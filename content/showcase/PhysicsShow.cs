/*
 * Fills one screen with fixed colliders, jointed bodies and a pile of crates, all made once when
 * the scene is built. What has no RigidBody stays where it is put. At the end a PhysicsPlay object
 * receives the lift's body and four templates of falling shapes, so the lift has to be made before
 * it.
 */
namespace Brondelix.Content;

/// A playground of everything that bodies can do: roll, stack, swing, tilt, ride, bounce and fall through.
public sealed class PhysicsShow : ContentPart
{
    static readonly PhysicsMaterial rubber = new() { Name = "Rubber", bounce = 0.7f };

    public override void Add(Pack pack) => pack.Scene("Physics", () =>
    {
        // Half the height is 28, so the view shows y from -28 to 28, and the numbers below are
        // chosen within that.
        Place("Camera", 0, 0, -100).Tagged("MainCamera").With<Camera>(c => (c.isOrthographic, c.orthographicHalfHeight, c.background) = (true, 28, Color.Hex("#2a2440")));
        Place("Hills")
            .With<EdgeCollider>(c => c.points = Enumerable.Range(0, 61).Select(i => new Vector2(44 - i * 1.5f, -20 + 2 * MathF.Cos(i * 0.3f)))
                .ToArray());
        Place("Belt", -34, 4).With<BoxCollider>(c => (c.size, c.SurfaceSpeed) = (new(14, 1), 8));
        Place("Shelf", -35, -13).With<BoxCollider>(c => c.size = new(18, 1));
        Place("Branch", -12, -6).With<BoxCollider>(c => c.size = new(12, 0.6f)).With<PlatformEffector>();
        // The outline runs down and up the outer side, then back along the inner side. That makes
        // walls and a floor about 1 thick around a hollow, where a plain four-cornered shape would
        // be solid.
        Place("Bowl", 30, -4)
            .With<PolygonCollider>(c => c.points = [new(-8, 6), new(-6, -2), new(6, -2), new(8, 6), new(7, 6), new(5, -1), new(-5, -1), new(-7, 6)]);
        Place("Zone", -12, -3).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(12, 5), true));

        // With its position frozen the plank can only turn, so it tips about its middle.
        Place("Seesaw", 8, -10).With<BoxCollider>(c => c.size = new(14, 0.8f))
            .With<RigidBody>(b => (b.Frozen, b.Mass, b.AngularDrag) = (Freeze.Position, 8, 2));
        var lift = Place("Lift", 20, -8).With<BoxCollider>(c => c.size = new(6, 0.8f)).With<RigidBody>(b => b.Kind = BodyKind.Kinematic);
        // The anchor is the upper left corner of the 6 by 3 box, so the sign hangs from that
        // corner.
        Place("Sign", -12, 12).With<BoxCollider>(c => c.size = new(6, 3)).With<RigidBody>().With<HingeJoint>(j =>
        {
            (j.anchor, j.HasLimits) = (new(-3, 1.5f), true);
            (j.lowerAngle, j.upperAngle) = (-80, 80);
        });
        // The lamp starts 10 to the side of and 8 below its anchor, 12.8 away. That is more than
        // the rope's 12, so the rope is taut from the start.
        Place("Lamp", 10, 8).With<CircleCollider>(c => c.radius = 1.2f).With<RigidBody>(b => b.Mass = 3)
            .With<DistanceJoint>(j => (j.connectedAnchor, j.distance, j.IsRope) = (new(0, 16), 12, true));
        // It starts 12 below its anchor on a spring 8 long, so it is already stretched by 4 and
        // sets off bouncing.
        Place("Yo-yo", 30, 12).With<CircleCollider>(c => c.radius = 1).With<RigidBody>()
            .With<SpringJoint>(j =>
            {
                (j.connectedAnchor, j.distance) = (new(30, 24), 8);
                (j.frequency, j.dampingRatio) = (0.8f, 0.1f);
            });
        // Rows of 5, 4, 3, 2 and 1 make 15 crates. The shelf's top is at -12.5 and the lowest
        // crates, 3 high, are centred at -11, so they start at rest on it. Spacing of 3.05 keeps
        // neighbours from overlapping.
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 5 - row; i++)
                Place("Crate", -41 + i * 3.05f + row * 1.5f, -11 + row * 3).With<BoxCollider>(c => c.size = new(3, 3)).With<RigidBody>();

        // The star's ten points are 36 degrees apart and alternate between radius 1.8 and 0.8,
        // which gives five tips.
        Place("Play").With<PhysicsPlay>(p => (p.lift, p.rain) = (lift.Get<RigidBody>(),
        [
            Drop("Ball").With<CircleCollider>(c => (c.radius, c.Material) = (1, rubber)),
            Drop("Box").With<BoxCollider>(c => c.size = new(2, 2)),
            Drop("Pill").With<CapsuleCollider>(c => c.size = new(1.4f, 3)),
            Drop("Star")
                .With<PolygonCollider>(c => c.points = Enumerable.Range(0, 10).Select(i => Angles.ToDirection(i * 36) * (i % 2 == 0 ? 1.8f : 0.8f))
                    .ToArray()),
        ]));
    });

    static SceneObject Drop(string name) => Template(name).With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (3, true));
}
