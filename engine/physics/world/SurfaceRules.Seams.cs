using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using SolverContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Brondelix.Engine;

// Ground built of many pieces acts as one surface: nobody trips over the joints, and nothing slips into them.
internal sealed partial class SurfaceRules
{
    const float SurfaceTolerance = 0.06f;        // units; a corner this near to a neighbour lies on its surface
    const float CoverCheckHeight = 0.32f;        // units above a face; a neighbour that reaches this point covers the face
    const float CoverCheckRadius = 0.16f;

    readonly List<ColliderPiece> near = new(64);

    static bool IsImmovable(Collider collider) => collider.body is not { Kind: BodyKind.Dynamic };

    /// Whether a round mover touches only a seam in the ground, not an edge. That is so if the touched corner lies on the surface
    /// of a neighbouring piece, and the mover is nearer to that neighbour than to the corner.
    bool IsSeam(SolverContact contact, Collider a, Collider b)
    {
        bool roundIsB = contact.FixtureB.Shape is CircleShape;
        if (!roundIsB && contact.FixtureA.Shape is not CircleShape) return false;
        var (round, wall) = roundIsB ? (b, a) : (a, b);
        if (!IsImmovable(wall) || wall.figure.Form is FigureForm.Circle or FigureForm.Capsule or FigureForm.Outline) return false;
        int piece = wall.solverShape!.PieceOf(roundIsB ? contact.ChildIndexA : contact.ChildIndexB);
        if (wall.figure.Form == FigureForm.Line && piece > 0 && piece < wall.figure.PieceCount - 1) return false; // inside a line, the solver knows the neighbouring pieces itself

        var fixture = roundIsB ? contact.FixtureB : contact.FixtureA;
        ReadOnlySpan<Vector2> center = [SolverUnits.Out(fixture.Body.GetWorldPoint(((CircleShape)fixture.Shape).Position))];
        var side = wall.figure.Piece(piece);
        float distance = Convex.Distance(center, side, default, out _, out var corner);
        if (distance == 0 || !IsCorner(side, corner)) return false;

        near.Clear();
        world.FindSolids(Extent.Around(corner, SurfaceTolerance), round.Layer, near);
        foreach (var part in near)
        {
            if (!IsNeighbour(part, wall, piece, round)) continue;
            var other = part.Owner.figure.Piece(part.Index);
            if (Convex.Distance([corner], other, default, out _, out _) > SurfaceTolerance) continue;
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

    bool IsNeighbour(in ColliderPiece part, Collider wall, int piece, Collider mover)
    {
        var other = part.Owner;
        if (ReferenceEquals(other, wall) && part.Index == piece || ReferenceEquals(other, mover)) return false;
        if (other.body != null && ReferenceEquals(other.body, mover.body) || other.figure.IsInterior(part.Index)) return false;
        return IsImmovable(other) && IsOneWay(other) == IsOneWay(wall) && world.CanMeet(other, mover);
    }

    /// Whether a neighbouring tile covers the touched face.
    /// A body that lands fast where two tiles meet sinks in a little, and then touches such hidden faces.
    bool IsCovered(SolverContact contact, Collider a, Collider b)
    {
        if (!IsImmovable(a) && !IsImmovable(b)) return false;
        var (wall, mover) = IsImmovable(a) ? (a, b) : (b, a);
        if (wall.figure.Form != FigureForm.Convex) return false;

        contact.GetWorldManifold(out var solverNormal, out var points);
        var normal = new Vector2(solverNormal.X, solverNormal.Y) * (ReferenceEquals(wall, a) ? 1 : -1);
        float face = float.MinValue;
        foreach (var point in wall.figure.World) face = Math.Max(face, Vector2.Dot(point, normal));
        for (int i = 0; i < contact.Manifold.PointCount; i++)
        {
            var point = SolverUnits.Out(points[i]);
            if (!IsInNeighbour(point + normal * (face - Vector2.Dot(point, normal) + CoverCheckHeight), wall, mover)) return false;
        }
        return contact.Manifold.PointCount > 0 && !IsFaceOpen(wall, normal, face, mover);
    }

    /// Whether the mover can touch this face of the wall. A mover in front of the face always can.
    /// A mover beside the face can't if a neighbouring block covers the nearer end of the face.
    /// For example, the floor beside a wall covers the foot of the wall's face, but not its top.
    bool IsFaceOpen(Collider wall, Vector2 normal, float face, Collider mover)
    {
        var along = new Vector2(-normal.Y, normal.X);
        float low = float.MaxValue, high = float.MinValue, middle = Vector2.Dot(Convex.Middle(mover.figure.World), along);
        foreach (var point in wall.figure.World)
            if (Vector2.Dot(point, normal) > face - SurfaceTolerance) (low, high) = (Math.Min(low, Vector2.Dot(point, along)), Math.Max(high, Vector2.Dot(point, along)));
        return middle > low && middle < high || !IsInNeighbour(along * Math.Clamp(middle, low, high) + normal * (face + CoverCheckHeight), wall, mover);
    }

    /// When the sharp corner of a body has got into the joint between two blocks, pushes it out through the nearest side that no other block covers.
    /// Without this, the corner would slide farther into the joint.
    bool TryTurnToOpenFace(SolverContact contact, Collider a, Collider b)
    {
        bool wallIsA = IsImmovable(a);
        var (wall, mover, fixture) = wallIsA ? (a, b, contact.FixtureB) : (b, a, contact.FixtureA);
        if (fixture.Shape is not PolygonShape polygon) return false;
        Span<Vector2> shape = stackalloc Vector2[polygon.Vertices.Count];
        for (int i = 0; i < shape.Length; i++) shape[i] = SolverUnits.Out(fixture.Body.GetWorldPoint(polygon.Vertices[i]));
        var middle = Convex.Middle(shape);

        var corners = wall.figure.World;
        (float Depth, Vector2 Tip, Vector2 Corner, Vector2 Normal) best = (float.MaxValue, default, default, default);
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 from = corners[i], side = corners[(i + 1) % corners.Length] - from, normal = Numbers.Unit(new Vector2(side.Y, -side.X));
            if (Vector2.Dot(middle - from, normal) <= 0 || !TryFindDeepestPoint(shape, from, side, normal, out var tip)) continue;
            float depth = Vector2.Dot(from - tip, normal);
            if (depth < best.Depth && IsFaceOpen(wall, normal, Vector2.Dot(from, normal), mover)) best = (depth, tip, from, normal);
        }
        if (best.Depth == float.MaxValue) return false;

        var host = wall.solverShape!.HostBody!;
        ref var manifold = ref contact.Manifold;
        (manifold.Type, manifold.PointCount) = (wallIsA ? ManifoldType.FaceA : ManifoldType.FaceB, 1);
        manifold.LocalPoint = host.GetLocalPoint(SolverUnits.In(best.Corner));
        manifold.LocalNormal = host.GetLocalVector(SolverUnits.In(best.Normal * SolverUnits.Scale));
        manifold.Points[0] = new() { LocalPoint = fixture.Body.GetLocalPoint(SolverUnits.In(best.Tip)) };
        return true;
    }

    /// Finds the point of a shape that lies deepest behind a face. Whatever lies beside the face doesn't count.
    static bool TryFindDeepestPoint(ReadOnlySpan<Vector2> shape, Vector2 from, Vector2 side, Vector2 normal, out Vector2 tip)
    {
        float deepest = 0;
        tip = default;
        for (int i = 0; i < shape.Length; i++)
        {
            Vector2 p = shape[i], q = shape[(i + 1) % shape.Length];
            float atP = Vector2.Dot(p - from, side) / side.LengthSquared(), atQ = Vector2.Dot(q - from, side) / side.LengthSquared();
            if (atP == atQ || Math.Max(atP, atQ) < 0 || Math.Min(atP, atQ) > 1) continue;
            foreach (float at in (ReadOnlySpan<float>)[atP, atQ])
            {
                var point = Vector2.Lerp(p, q, (Math.Clamp(at, 0, 1) - atP) / (atQ - atP));
                float depth = Vector2.Dot(from - point, normal);
                if (depth > deepest) (deepest, tip) = (depth, point);
            }
        }
        return deepest > 0;
    }

    bool IsInNeighbour(Vector2 point, Collider wall, Collider mover)
    {
        near.Clear();
        world.FindSolids(Extent.Around(point, CoverCheckRadius), mover.Layer, near);
        foreach (var part in near)
        {
            var figure = part.Owner.figure;
            if (figure.Form is FigureForm.Line or FigureForm.Outline || !IsNeighbour(part, wall, 0, mover)) continue;
            if (Convex.Distance([point], figure.Piece(part.Index), default, out _, out _) <= figure.Radius + CoverCheckRadius) return true;
        }
        return false;
    }
}
