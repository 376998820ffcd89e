/*
 * Searches the trees around each collider in `moved` and notes every touching pair that involves a
 * trigger in `meetings`. Cheap tests of boxes and rules come before the exact one. `moved` must
 * stay filled until `ReadTriggers` has run.
 */
namespace Brondelix.Engine;

// Finds out in each step which triggers touch other colliders. Contacts between solid colliders are noted by `SurfaceRules`.
internal sealed partial class PhysicsWorld
{
    readonly List<ColliderPiece> near = new(256);

    void ReadTriggers()
    {
        foreach (var collider in moved)
        {
            if (!collider.isInWorld) continue;
            var figure = collider.figure;
            int layers = LayersThatMeet(collider.Layer);
            for (int piece = 0; piece < figure.PieceCount; piece++)
            {
                near.Clear();
                triggers.Find(figure.Extents[piece], layers, near);
                // Only a trigger looks among the solids, so two solids are never paired here.
                if (collider.IsTrigger) solids.Find(figure.Extents[piece], layers, near);
                foreach (var part in near)
                    if (figure.Extents[piece].Touches(part.Extent) && CanNotice(collider, part.Owner) && Intersects(figure, piece, part))
                        meetings.Meet(collider, part.Owner, true, StepNumber);
            }
        }
    }

    void ClearMovedColliders()
    {
        // Without this reset, `Place` would take the collider for one already listed and leave it
        // out of the next search.
        foreach (var collider in moved) collider.hasMoved = false;
        moved.Clear();
    }

    bool CanNotice(Collider a, Collider b)
    {
        if (ReferenceEquals(a, b) || a.body != null && ReferenceEquals(a.body, b.body)) return false;
        if (!CanMove(a) && !CanMove(b) || !CanMeet(a, b)) return false;
        // If both colliders moved, or several pieces touch, the same pair turns up again. A
        // meeting already noted in this step spares the exact test.
        return Meetings.Find(a, b, true) is not { } known || known.LastStep != StepNumber;
    }

    static bool CanMove(Collider collider) => collider.body is { Kind: not BodyKind.Static };

    static bool Intersects(ColliderFigure figure, int piece, in ColliderPiece part)
    {
        var other = part.Owner.figure;
        return figure.IsInterior(piece) ? figure.Overlaps(piece, other.Piece(part.Index), other.Radius)
            : other.Overlaps(part.Index, figure.Piece(piece), figure.Radius);
    }
}
