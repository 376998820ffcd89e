/*
 * Sets two like boards side by side, of which only the second gets a `PhysicReduction`, and puts
 * this station ahead of the cloth and mover stations. The order of that list is the order on the
 * ground, since each station claims the next free stretch.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Boards that hang from springs, and sink when heroes stand on them.
public sealed partial class ArtWalk
{
    Action[] BodyStations => [HangingBoards, .. ClothStations, .. MoverStations];

    const float BoardMass = 1;

    void HangingBoards()
    {
        float x = Station(66, "Boards", "the second resists");
        Board(x + 14);
        var firm = Board(x + 42);
        firm.With<PhysicReduction>(p =>
        {
            (p.kinematicRigidbody2D, p.maxMass) = (firm.Get<SpringJoint>().ConnectedBody, 5 * BoardMass);
            (p.positionLimit, p.positionLimitPower) = (0.5f, 0.5f);
        });
    }

    /// A board that hangs from a spring. A pip marks where it rests.
    SceneObject Board(float x)
    {
        // The hook sits at 10 + 40 = 50 and the spring is 40 long, so a board without gravity
        // rests at 10, level with its pip. Hook, rope and joint all take `spring`, so changing it
        // keeps that rest height.
        const float width = 12, height = 10, spring = 40;
        back.Put("things/pip", X(x + width / 2 + 2), Y(height), 0.3f);
        var hook = At("Hook", x, height + spring).With<RigidBody>(b => b.Kind = BodyKind.Kinematic);
        return At("Board", x, height).Carries(width, GroundTags.AngularGround)
            .Child("Art", o => o.At(0, 0, -0.3f).Drawn("orchard/things/swing"))
            .Child("Line", o => o.Rope(spring + 20))
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (BoardMass, 0);
                (b.Frozen, b.Interpolated) = (Freeze.X | Freeze.Rotation, true);
            })
            .With<SpringJoint>(j =>
            {
                (j.ConnectedBody, j.connectedAnchor, j.distance) = (hook.Get<RigidBody>(), Vector2.Zero, spring);
                (j.frequency, j.dampingRatio) = (0.6f, 0.8f);
            });
    }
}
