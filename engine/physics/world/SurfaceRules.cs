using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using SolverContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Brondelix.Engine;

/// Decides before the solver which touches hold: rubs and bounces by material, lets bodies through one-way platforms,
/// and drops the corners inside tiled ground, at which runners would stumble.
internal sealed class SurfaceRules(PhysicsWorld world, Meetings meetings)
{
    const float OnSurface = 0.06f;               // a corner this near to a neighbour lies on it
    const float AboveFace = 0.32f;               // where a neighbour must be to cover a face
    const float CoverReach = 0.16f;
    const float Sunk = 0.2f;                     // deeper than a landing: it was inside already

    readonly List<Part> near = new(64);

    public void Decide(SolverContact contact, ref Manifold before)
    {
        if (!contact.IsTouching) return;
        Collider a = (Collider)contact.FixtureA.Tag, b = (Collider)contact.FixtureB.Tag;
        float frictionA = a.Friction, frictionB = b.Friction, bounceA = a.Bounce, bounceB = b.Bounce;
        contact.Friction = frictionA == frictionB ? frictionA : MathF.Sqrt(frictionA * frictionB);
        contact.Restitution = bounceA > bounceB ? bounceA : bounceB;
        contact.TangentSpeed = (a.SurfaceSpeed + b.SurfaceSpeed) / Solver.Scale;

        var meeting = Meetings.Find(a, b, false);
        if (IsOneWay(a) || IsOneWay(b))
        {
            meeting ??= meetings.Begin(a, b, false, world.StepNumber);
            contact.Enabled = !LetsThrough(meeting, contact, a, b);
        }
        if (contact.Enabled && (IsSeam(contact, a, b) || IsCovered(contact, a, b)))
        {
            contact.Enabled = false;
            return;
        }
        (meeting ?? meetings.Begin(a, b, false, world.StepNumber)).Note(contact, world.StepNumber);     // also what is let through
    }

    static bool IsOneWay(Collider collider) => collider.platform is { oneWay: true };

    // ---- one-way platforms

    // Decided at the first touch and held until the two part: a body half way through doesn't get stuck.
    static bool LetsThrough(Meeting meeting, SolverContact contact, Collider a, Collider b)
    {
        if (meeting.IsDecided) return meeting.LetsThrough;
        meeting.IsDecided = true;

        var (platform, mover) = IsOneWay(a) ? (a, b) : (b, a);
        var up = platform.platform!.Up;
        float falling = -Vector2.Dot(SpeedOf(mover) - SpeedOf(platform), up);
        int piece = platform.solid!.PieceOf(ReferenceEquals(platform, a) ? contact.ChildIndexA : contact.ChildIndexB);
        float distance = mover.figure.DistanceFrom(platform.figure.Piece(piece), platform.figure.Radius, out _, out _, out var normal);
        bool isSunk = -distance > Sunk + Math.Max(0, falling) * Clock.Step * 1.5f;
        return meeting.LetsThrough = isSunk || !IsInArc(platform.platform, normal, up);
    }

    static Vector2 SpeedOf(Collider collider) => collider.body == null ? default : collider.body.SpeedBefore;

    static bool IsInArc(PlatformEffector platform, Vector2 normal, Vector2 up) =>
        Vector2.Dot(normal, up) >= MathF.Cos(platform.arc / 2 * Angles.ToRadians) - 1e-4f;

    /// Whether a fast mover may go on through something that a cast has met.
    public bool LetsThrough(Collider mover, Collider wall, Vector2 way, Vector2 normal)
    {
        if (!IsOneWay(wall)) return false;
        var up = wall.platform!.Up;
        return Vector2.Dot(way, up) >= -0.05f || !IsInArc(wall.platform, normal, up) || Meetings.Find(mover, wall, false) is { LetsThrough: true };
    }

    // ---- seams

    static bool IsFirm(Collider collider) => collider.body is not { Kind: BodyKind.Dynamic };

    /// A round mover touches a corner that lies on the surface of a nearer neighbour: not an edge, but a seam.
    bool IsSeam(SolverContact contact, Collider a, Collider b)
    {
        bool roundIsB = contact.FixtureB.Shape is CircleShape;
        if (!roundIsB && contact.FixtureA.Shape is not CircleShape) return false;
        var (round, wall) = roundIsB ? (b, a) : (a, b);
        if (!IsFirm(wall) || wall.figure.Form is Form.Circle or Form.Capsule or Form.Outline) return false;
        int piece = wall.solid!.PieceOf(roundIsB ? contact.ChildIndexA : contact.ChildIndexB);
        if (wall.figure.Form == Form.Line && piece > 0 && piece < wall.figure.Pieces - 1) return false;      // the solver knows what follows in a line

        var fixture = roundIsB ? contact.FixtureB : contact.FixtureA;
        ReadOnlySpan<Vector2> center = [Solver.Out(fixture.Body.GetWorldPoint(((CircleShape)fixture.Shape).Position))];
        var side = wall.figure.Piece(piece);
        float distance = Convex.Distance(center, side, default, out _, out var corner);
        if (distance == 0 || !IsCorner(side, corner)) return false;

        near.Clear();
        world.FindSolids(Extent.Around(corner, OnSurface), round.Layer, near);
        foreach (var part in near)
        {
            if (!IsNeighbour(part, wall, piece, round)) continue;
            var other = part.Owner.figure.Piece(part.Piece);
            if (Convex.Distance([corner], other, default, out _, out _) > OnSurface) continue;
            if (Convex.Distance(center, other, default, out _, out _) < distance - 1e-4f) return true;
        }
        return false;
    }

    static bool IsCorner(ReadOnlySpan<Vector2> side, Vector2 point)
    {
        foreach (var corner in side)
            if (Vector2.DistanceSquared(corner, point) < 1e-5f) return true;
        return false;
    }

    bool IsNeighbour(in Part part, Collider wall, int piece, Collider mover)
    {
        var other = part.Owner;
        if (ReferenceEquals(other, wall) && part.Piece == piece || ReferenceEquals(other, mover)) return false;
        if (other.body != null && ReferenceEquals(other.body, mover.body) || other.figure.IsFill(part.Piece)) return false;
        return IsFirm(other) && IsOneWay(other) == IsOneWay(wall) && world.MayMeet(other, mover);
    }

    /// The touched face of a tile is covered by its neighbour: a fast landing on the joint found it inside the ground.
    bool IsCovered(SolverContact contact, Collider a, Collider b)
    {
        if (!IsFirm(a) && !IsFirm(b)) return false;
        var (wall, mover) = IsFirm(a) ? (a, b) : (b, a);
        if (wall.figure.Form != Form.Convex) return false;

        contact.GetWorldManifold(out var solverNormal, out var points);
        var normal = new Vector2(solverNormal.X, solverNormal.Y) * (ReferenceEquals(wall, a) ? 1 : -1);
        float face = float.MinValue;
        foreach (var point in wall.figure.World) face = Math.Max(face, Vector2.Dot(point, normal));
        for (int i = 0; i < contact.Manifold.PointCount; i++)
        {
            var point = Solver.Out(points[i]);
            if (!IsInNeighbour(point + normal * (face - Vector2.Dot(point, normal) + AboveFace), wall, mover)) return false;
        }
        return contact.Manifold.PointCount > 0;
    }

    bool IsInNeighbour(Vector2 point, Collider wall, Collider mover)
    {
        near.Clear();
        world.FindSolids(Extent.Around(point, CoverReach), mover.Layer, near);
        foreach (var part in near)
        {
            var figure = part.Owner.figure;
            if (figure.Form is Form.Line or Form.Outline || !IsNeighbour(part, wall, 0, mover)) continue;
            if (Convex.Distance([point], figure.Piece(part.Piece), default, out _, out _) <= figure.Radius + CoverReach) return true;
        }
        return false;
    }
}
