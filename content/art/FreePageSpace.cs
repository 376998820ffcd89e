using SkiaSharp;

namespace Brondelix.Content;

/// The free room on a page of an atlas, kept as the largest rectangles that fit into it. They may overlap.
public sealed class FreePageSpace(int size)
{
    List<SKRectI> free = [new(0, 0, size, size)];

    /// Takes the highest free place for this size and returns it, or null if there is none.
    public SKPointI? Allocate(int width, int height)
    {
        var fitting = free.Where(room => room.Width >= width && room.Height >= height).OrderBy(room => room.Top).ThenBy(room => room.Left).ToList();
        if (fitting is not [var best, ..]) return null;
        var taken = SKRectI.Create(best.Left, best.Top, width, height);
        var pieces = free.SelectMany(room => SplitAround(taken, room)).Distinct().ToList();
        free = pieces.FindAll(piece => !pieces.Exists(other => other != piece && other.Contains(piece)));
        return taken.Location;
    }

    static IEnumerable<SKRectI> SplitAround(SKRectI taken, SKRectI room)
    {
        if (!room.IntersectsWith(taken)) return [room];
        SKRectI[] sides =
            [room with { Right = taken.Left }, room with { Left = taken.Right }, room with { Bottom = taken.Top }, room with { Top = taken.Bottom }];
        return sides.Where(side => side is { Width: > 0, Height: > 0 });
    }
}
