using SkiaSharp;

namespace Brondelix.Content;

/// Wraps a few slanted bands around the visible part of a drawing, so that little of its transparent rest is drawn.
static class TightShape
{
    const int MinPixelsSavedPerBand = 1500; // pixels that each further band must save
    const byte Visible = 2;                 // least alpha, from 0 to 255, at which a pixel counts as visible

    /// Corners from bottom to top, left and right in turn, in pixels from the lower left of the drawing.
    public static Vector2[] Around(Drawing drawing)
    {
        var (left, right) = FindEdges(drawing);
        int low = Array.FindIndex(left, each => each != int.MaxValue), high = Array.FindLastIndex(left, each => each != int.MaxValue) + 1;
        if (low < 0) return [];
        Vector2[] best = null;
        float bestCost = float.MaxValue;
        foreach (int bands in stackalloc[] { 1, 2, 3, 4, 6, 8, 12, 16 })
        {
            if (bands > high - low) break;
            var corners = WrapInBands(left, right, low, high, bands);
            float cost = Area(corners) + bands * MinPixelsSavedPerBand;
            if (cost < bestCost) (best, bestCost) = (corners, cost);
        }
        return best;
    }

    // For each row from below: the first visible pixel and the one after the last.
    static (int[] left, int[] right) FindEdges(Drawing drawing)
    {
        int[] left = new int[drawing.Height], right = new int[drawing.Height];
        Array.Fill(left, int.MaxValue);
        var pixels = drawing.Picture.GetPixelSpan();
        int stride = drawing.Picture.RowBytes;
        for (int y = 0; y < drawing.Height; y++)
        {
            var row = pixels.Slice((drawing.Height - 1 - y + drawing.Padding) * stride + drawing.Padding * 4, drawing.Width * 4);
            for (int x = 0; x < drawing.Width; x++)
            {
                if (row[x * 4 + 3] < Visible) continue;
                left[y] = Math.Min(left[y], x);
                right[y] = x + 1;
            }
        }
        return (left, right);
    }

    // Where two bands meet, the corners lie outside all visible pixels of both.
    static Vector2[] WrapInBands(int[] left, int[] right, int low, int high, int bands)
    {
        var corners = new Vector2[(bands + 1) * 2];
        for (int i = 0; i <= bands; i++)
        {
            int from = At(Math.Max(i - 1, 0)), to = Math.Max(At(Math.Min(i + 1, bands)), from + 1);
            int first = int.MaxValue, last = 0;
            for (int y = from; y < to; y++) (first, last) = (Math.Min(first, left[y]), Math.Max(last, right[y]));
            if (first == int.MaxValue) first = last = 0;
            (corners[i * 2], corners[i * 2 + 1]) = (new(first, At(i)), new(last, At(i)));
        }
        return corners;

        int At(int cut) => low + (high - low) * cut / bands;
    }

    static float Area(Vector2[] corners)
    {
        float area = 0;
        for (int i = 0; i + 3 < corners.Length; i += 2)
            area += (corners[i + 1].X - corners[i].X + corners[i + 3].X - corners[i + 2].X) / 2 * (corners[i + 2].Y - corners[i].Y);
        return area;
    }
}
