using nkast.Aether.Physics2D.Collision;
using SolverContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Brondelix.Engine;

/// Decides before the solver runs which contacts count: sets friction and bounce by material, lets bodies through one-way platforms,
/// and drops contacts with corners inside tiled ground, or runners would stumble over them.
internal sealed partial class SurfaceRules(PhysicsWorld world, Meetings meetings)
{
    const float SunkDepth = 0.2f;                // units; a body deeper in a platform than this didn't just land, but was inside already

    public void DecideContact(SolverContact contact, ref Manifold before)
    {
        if (!contact.IsTouching) return;
        Collider a = (Collider)contact.FixtureA.Tag, b = (Collider)contact.FixtureB.Tag;
        float frictionA = a.Friction, frictionB = b.Friction, bounceA = a.Bounce, bounceB = b.Bounce;
        contact.Friction = frictionA == frictionB ? frictionA : MathF.Sqrt(frictionA * frictionB);
        contact.Restitution = bounceA > bounceB ? bounceA : bounceB;
        contact.TangentSpeed = (a.SurfaceSpeed + b.SurfaceSpeed) / SolverUnits.Scale;

        var meeting = Meetings.Find(a, b, false);
        if (IsOneWay(a) || IsOneWay(b))
        {
            meeting ??= meetings.Begin(a, b, false, world.StepNumber);
            contact.Enabled = !LetsThrough(meeting, contact, a, b);
        }
        if (contact.Enabled && (IsSeam(contact, a, b) || IsCovered(contact, a, b) && !TryTurnToOpenFace(contact, a, b)))
        {
            contact.Enabled = false;
            return;
        }
        (meeting ?? meetings.Begin(a, b, false, world.StepNumber)).AddContact(contact, world.StepNumber); // bodies that are let through count as touching too
    }

    static bool IsOneWay(Collider collider) => collider.platform is { oneWay: true };

    // ---- one-way platforms

    // Whether a platform lets a body through is decided at their first touch. This holds until they part, so that the body doesn't get stuck half-way.
    static bool LetsThrough(Meeting meeting, SolverContact contact, Collider a, Collider b)
    {
        if (meeting.IsOneWayDecided) return meeting.LetsThrough;
        meeting.IsOneWayDecided = true;

        var (platform, mover) = IsOneWay(a) ? (a, b) : (b, a);
        var up = platform.platform!.Up;
        float falling = -Vector2.Dot(VelocityOf(mover) - VelocityOf(platform), up);
        int piece = platform.solverShape!.PieceOf(ReferenceEquals(platform, a) ? contact.ChildIndexA : contact.ChildIndexB);
        float distance = mover.figure.DistanceFrom(platform.figure.Piece(piece), platform.figure.Radius, out _, out _, out var normal);
        bool isSunk = -distance > SunkDepth + Math.Max(0, falling) * Clock.Step * 1.5f;
        return meeting.LetsThrough = isSunk || !IsInArc(platform.platform, normal, up);
    }

    static Vector2 VelocityOf(Collider collider) => collider.body == null ? default : collider.body.VelocityBeforeStep;

    static bool IsInArc(PlatformEffector platform, Vector2 normal, Vector2 up) =>
        Vector2.Dot(normal, up) >= MathF.Cos(platform.arc / 2 * Angles.ToRadians) - 1e-4f;

    /// Whether the wall in a fast mover's path is a one-way platform that lets the mover through.
    public bool LetsThrough(Collider mover, Collider wall, Vector2 way, Vector2 normal)
    {
        if (!IsOneWay(wall)) return false;
        var up = wall.platform!.Up;
        return Vector2.Dot(way, up) >= -0.05f || !IsInArc(wall.platform, normal, up) || Meetings.Find(mover, wall, false) is { LetsThrough: true };
    }
}
