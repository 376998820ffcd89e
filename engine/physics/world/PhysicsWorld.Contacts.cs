namespace Brondelix.Engine;

// Finds out who touches whom after a step, and keeps fast bodies from leaping through walls.
internal sealed partial class PhysicsWorld
{
    readonly List<Part> near = new(256);

    void ReadTriggers()
    {
        foreach (var collider in moved)
        {
            if (!collider.isInWorld) continue;
            var figure = collider.figure;
            int layers = LayersThatMeet(collider.Layer);
            for (int piece = 0; piece < figure.Pieces; piece++)
            {
                near.Clear();
                triggers.Find(figure.Extents[piece], layers, near);
                if (collider.IsTrigger) solids.Find(figure.Extents[piece], layers, near);
                foreach (var part in near)
                    if (figure.Extents[piece].Touches(part.Extent) && Notices(collider, part.Owner) && SharePoint(figure, piece, part))
                        meetings.Meet(collider, part.Owner, true, StepNumber);
            }
        }
    }

    void ForgetMoves()
    {
        foreach (var collider in moved) collider.hasMoved = false;
        moved.Clear();
    }

    bool Notices(Collider a, Collider b)
    {
        if (ReferenceEquals(a, b) || a.body != null && ReferenceEquals(a.body, b.body)) return false;
        if (!CanMove(a) && !CanMove(b) || !MayMeet(a, b)) return false;
        return Meetings.Find(a, b, true) is not { } known || known.LastAt != StepNumber;
    }

    static bool CanMove(Collider collider) => collider.body is { Kind: not BodyKind.Static };

    static bool SharePoint(Figure figure, int piece, in Part part)
    {
        var other = part.Owner.figure;
        return figure.IsFill(piece) ? figure.Overlaps(piece, other.Piece(part.Piece), other.Radius)
            : other.Overlaps(part.Piece, figure.Piece(piece), figure.Radius);
    }

    // ---- fast bodies

    const float SafeMove = 0.12f;        // shorter moves are the solver's business
    const float SafeShare = 0.1f;        // of a collider's thickness
    const float Landing = 0.12f;         // how deep a stopped body ends up: enough for the solver to feel the contact

    /// Pulls a body back to the first thing that its last move leapt into.
    void StopAtWalls(RigidBody body)
    {
        var move = body.LastMove;
        float length = move.Length();
        if (body.Kind != BodyKind.Dynamic || length <= SafeMove) return;
        var way = move / length;
        float free = length;
        foreach (var collider in body.colliders)
            if (collider.isInWorld && !collider.IsTrigger && length > collider.figure.Thickness * SafeShare) free = Math.Min(free, FreeWay(collider, -move, way, free));
        if (free >= length) return;
        body.PutBack(body.Position - way * (length - free));
        MoveColliders(body);
    }

    float FreeWay(Collider collider, Vector2 start, Vector2 way, float length)
    {
        var figure = collider.figure;
        for (int piece = 0; piece < figure.Pieces; piece++)
        {
            if (figure.IsFill(piece)) continue;
            var swept = Extent.Join(figure.Extents[piece], figure.Extents[piece].Shifted(start));
            near.Clear();
            solids.Find(swept, LayersThatMeet(collider.Layer), near);
            foreach (var part in near)
            {
                var wall = part.Owner;
                if (!swept.Touches(part.Extent) || ReferenceEquals(wall.body, collider.body) || wall.figure.IsFill(part.Piece) || !MayMeet(collider, wall)) continue;
                if (!Convex.Sweep(figure.Piece(piece), figure.Radius, start, way, length, wall.figure.Piece(part.Piece), wall.figure.Radius, out float distance, out _, out var normal)) continue;
                if (wall.platform != null && rules.LetsThrough(collider, wall, way, normal)) continue;
                length = Math.Min(length, distance + Landing / Math.Max(1e-4f, -Vector2.Dot(way, normal)));
            }
        }
        return length;
    }
}
