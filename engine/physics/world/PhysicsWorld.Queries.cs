/*
 * Answers ray casts, shape casts, overlaps and distance questions. Casts and overlaps first bring
 * the trees up to date, gather nearby pieces in the shared list `near`, and then test each piece
 * exactly. `Insert` merges the results into the caller's span, sorted and with one entry for each
 * collider, so the span's length limits how many are returned. Distances between two colliders
 * skip the trees and compare the figures directly.
 */
namespace Brondelix.Engine;

/// What a query looks for.
internal readonly record struct QueryFilter(LayerMask Layers, bool Triggers)
{
    /// If set, this collider and the others of its body don't count.
    public Collider? Self { get; init; }

    /// <summary>
    /// The null check matters if `Self` has no body either: two missing bodies would compare as
    /// equal, and all colliders without a body would be left out.
    /// </summary>
    public bool Includes(Collider collider) =>
        Self == null || !ReferenceEquals(collider, Self) && (collider.body == null || !ReferenceEquals(collider.body, Self.Body));
}

// Queries first collect all pieces of colliders near a place, then check each piece exactly.
internal sealed partial class PhysicsWorld
{
    public void FindSolids(in Extent area, int layer, List<ColliderPiece> into) => solids.Find(area, LayersThatMeet(layer), into);

    public void FindAll(in Extent area, List<ColliderPiece> into)
    {
        ApplyChanges();
        solids.Find(area, -1, into);
        triggers.Find(area, -1, into);
    }

    void GatherPieces(in Extent area, in QueryFilter sought)
    {
        ApplyChanges();
        // The list is shared by all queries, so each gathering wipes the one before. A caller must
        // finish with its pieces before it gathers again.
        near.Clear();
        solids.Find(area, sought.Layers.Value, near);
        if (sought.Triggers) triggers.Find(area, sought.Layers.Value, near);
    }

    void GatherPiecesAlong(in Extent start, Vector2 direction, float length, in QueryFilter sought)
    {
        ApplyChanges();
        near.Clear();
        // The tree sweeps a box given by its centre and half its size: corners (0, 0) and (4, 2)
        // become (2, 1) and (2, 1).
        Vector2 center = (start.Min + start.Max) / 2, half = (start.Max - start.Min) / 2;
        solids.FindAlong(center, half, direction, length, sought.Layers.Value, near);
        if (sought.Triggers) triggers.FindAlong(center, half, direction, length, sought.Layers.Value, near);
    }

    public int RayCast(Vector2 from, Vector2 direction, float length, in QueryFilter sought, Span<Hit> hits)
    {
        // With a direction of length 1, `hit.Distance` is in units of length and gives the point
        // of the hit directly.
        direction = Numbers.Unit(direction);
        GatherPiecesAlong(Extent.Around(from, 0), direction, length, sought);
        int count = 0;
        foreach (var part in near)
        {
            var figure = part.Owner.figure;
            if (!sought.Includes(part.Owner)) continue;
            Hit hit = new() { Collider = part.Owner };
            // An interior piece counts only if the ray begins inside it. The distance then keeps
            // its default of 0, and the normal is the reverse of the direction that `DistanceFrom`
            // reports for the whole figure.
            if (figure.IsInterior(part.Index))
            {
                if (!Convex.Surrounds(figure.Piece(part.Index), from)) continue;
                figure.DistanceFrom([from], 0, out _, out _, out var into);
                hit.Normal = -into;
            }
            else if (!Convex.RayCast(from, direction, length, figure.Piece(part.Index), figure.Radius, out hit.Distance, out hit.Normal)) continue;
            hit.Point = from + direction * hit.Distance;
            Insert(hit, hits, ref count);
        }
        PhysicsOverlay.AddProbe(from, direction * length, hits[..count]);
        return count;
    }

    /// Sweeps a convex shape along a direction.
    public int Cast(ReadOnlySpan<Vector2> shape, float radius, Vector2 direction, float length, in QueryFilter sought, Span<Hit> hits)
    {
        int count = 0;
        direction = Numbers.Unit(direction);
        Cast(shape, radius, direction, length, sought, hits, ref count);
        PhysicsOverlay.AddProbe(shape[0], direction * length, hits[..count]);
        return count;
    }

    public int Cast(Collider collider, Vector2 direction, float length, in QueryFilter sought, Span<Hit> hits)
    {
        // Brings the figure up to date before its pieces are read, as the trees are only updated
        // later, during gathering.
        collider.UpdateFigure();
        int count = 0;
        direction = Numbers.Unit(direction);
        // Each piece is cast by itself into the same hits. If two pieces reach the same collider,
        // `Insert` keeps the nearer hit.
        for (int i = 0; i < collider.figure.PieceCount; i++)
            if (!collider.figure.IsInterior(i)) Cast(collider.figure.Piece(i), collider.figure.Radius, direction, length, sought, hits, ref count);
        PhysicsOverlay.AddProbe(collider.figure.World[0], direction * length, hits[..count]);
        return count;
    }

    void Cast(ReadOnlySpan<Vector2> shape, float radius, Vector2 direction, float length, in QueryFilter sought, Span<Hit> hits, ref int count)
    {
        GatherPiecesAlong(Extent.Around(shape, radius), direction, length, sought);
        foreach (var part in near)
        {
            var figure = part.Owner.figure;
            if (!sought.Includes(part.Owner)) continue;
            Hit hit = new() { Collider = part.Owner };
            if (figure.IsInterior(part.Index))
            {
                // An interior piece is hit only by a shape that overlaps it at the start, so the
                // distance stays 0.
                if (!figure.Overlaps(part.Index, shape, radius)) continue;
            }
            else if (!Convex.Cast(shape, radius, direction, length, figure.Piece(part.Index), figure.Radius, out hit.Distance, out hit.Point, out hit.Normal)) continue;
            if (hit.Distance == 0 && figure.PieceCount > 1 && figure.DistanceFrom(shape, radius, out _, out var nearest, out var into) <= 0)
                (hit.Point, hit.Normal) = (nearest, -into);                    // the way out of the whole collider, not only of one piece
            Insert(hit, hits, ref count);
        }
    }

    // The nearest comes first; of two equally near, the older one. There is one hit for each collider.
    static void Insert(in Hit hit, Span<Hit> hits, ref int count)
    {
        // Stops at the collider's earlier entry, or at `count` if it has none.
        int at = 0;
        while (at < count && !ReferenceEquals(hits[at].Collider, hit.Collider)) at++;
        if (at < count)
        {
            // An earlier entry that is as near or nearer stays. Otherwise the new hit starts from
            // that slot, and moving it forward overwrites the old entry.
            if (hits[at].Distance <= hit.Distance) return;
        }
        else if (count < hits.Length) count++;
        else if (count == 0 || !IsBefore(hit, hits[--at])) return;
        // With room for 2 and distances 1 and 4 in the list, a hit at 2 beats the last one, takes
        // its slot and stays behind the 1; the 4 drops out.
        for (; at > 0 && IsBefore(hit, hits[at - 1]); at--) hits[at] = hits[at - 1];
        hits[at] = hit;
    }

    static bool IsBefore(in Hit a, in Hit b) => IsBefore(a.Distance, a.Collider, b.Distance, b.Collider);

    /// <summary>
    /// Equal distances are settled by `Id`, so the result doesn't depend on the order in which the
    /// tree returns its pieces.
    /// </summary>
    static bool IsBefore(float way, Collider collider, float otherWay, Collider other) => way < otherWay || way == otherWay && collider.Id < other.Id;

    /// Finds the colliders that overlap a shape, beginning with the nearest to the given point.
    public int Overlap(ReadOnlySpan<Vector2> shape, float radius, Vector2 center, in QueryFilter sought, Span<Collider> found)
    {
        int count = 0;
        Overlap(shape, radius, center, sought, found, ref count);
        return count;
    }

    public int Overlap(Collider collider, in QueryFilter sought, Span<Collider> found)
    {
        collider.UpdateFigure();
        int count = 0;
        var figure = collider.figure;
        // The centre of the whole figure serves for all pieces, so that their results can be
        // sorted together.
        var center = (figure.Extent.Min + figure.Extent.Max) / 2;
        for (int i = 0; i < figure.PieceCount; i++)
            if (!figure.IsInterior(i)) Overlap(figure.Piece(i), figure.Radius, center, sought, found, ref count);
        return count;
    }

    void Overlap(ReadOnlySpan<Vector2> shape, float radius, Vector2 center, in QueryFilter sought, Span<Collider> found, ref int count)
    {
        GatherPieces(Extent.Around(shape, radius), sought);
        // Replacing the array loses its contents, but this can only happen while `count` is still
        // 0: later pieces of the same query come with the same span.
        if (distances.Length < found.Length) distances = new float[found.Length];
        foreach (var part in near)
        {
            var figure = part.Owner.figure;
            if (!sought.Includes(part.Owner) || !figure.Overlaps(part.Index, shape, radius)) continue;
            // This distance runs from the centre, not from the shape, and serves only for sorting.
            // A piece 3 away with radius 0.5 gives 2.5; a centre within the radius gives a
            // negative value, which is raised to 0 below.
            float way = figure.IsInterior(part.Index) ? 0 : Convex.Distance([center], figure.Piece(part.Index), default, out _, out _) - figure.Radius;
            Insert(part.Owner, Math.Max(0, way), found, ref count);
        }
    }

    float[] distances = new float[16];     // distances to the colliders that an overlap has found so far

    void Insert(Collider collider, float way, Span<Collider> found, ref int count)
    {
        int at = 0;
        while (at < count && !ReferenceEquals(found[at], collider)) at++;
        if (at < count)
        {
            if (distances[at] <= way) return;
        }
        else if (count < found.Length) count++;
        else if (count == 0 || !IsBefore(way, collider, distances[--at], found[at])) return;
        // Both arrays shift together, because `distances[i]` belongs to `found[i]`.
        for (; at > 0 && IsBefore(way, collider, distances[at - 1], found[at - 1]); at--) (found[at], distances[at]) = (found[at - 1], distances[at - 1]);
        (found[at], distances[at]) = (collider, way);
    }

    public Gap Distance(Collider a, Collider b)
    {
        // Colliders that are out of play or whose body isn't simulated yield the default `Gap`,
        // not a distance.
        if (!a.IsInPlay || !b.IsInPlay || a.body is { IsInSimulation: false } || b.body is { IsInSimulation: false }) return default;
        a.UpdateFigure();
        b.UpdateFigure();
        // An outline is measured as the second figure if the other one isn't an outline. The
        // result is then turned round: the points change places and the normal is reversed.
        if (a.figure.Form == FigureForm.Outline && b.figure.Form != FigureForm.Outline)
        {
            var back = Distance(b.figure, a.figure);
            return new(true, back.Distance, back.PointB, back.PointA, -back.Normal);
        }
        return Distance(a.figure, b.figure);
    }

    static Gap Distance(ColliderFigure a, ColliderFigure b)
    {
        var nearest = new Gap(true, float.MaxValue, default, default, default);
        for (int i = 0; i < a.PieceCount; i++)
        {
            // The distance between boxes rules out pieces early: with a best of 2, a piece whose
            // box is 3 away isn't measured. The best begins at `float.MaxValue`, so the first
            // piece that isn't interior gets measured.
            if (a.IsInterior(i) || nearest.Distance < a.Extents[i].DistanceTo(b.Extent)) continue;
            float distance = b.DistanceFrom(a.Piece(i), a.Radius, out var onA, out var onB, out var normal);
            if (distance < nearest.Distance) nearest = new(true, distance, onA, onB, normal);
        }
        return nearest;
    }
}
