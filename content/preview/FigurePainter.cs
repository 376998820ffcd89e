/*
 * Paints a posed figure onto a Skia canvas. Each visible part is laid out as a grid of points, the
 * points are moved by the part's bones, and the part's image is stretched over the result as
 * triangles. Images are drawn once from their SVG files and then kept.
 */
using SkiaSharp;
using Svg.Skia;

namespace Brondelix.Content.Figures;

/// Draws a figure as it stands now, straight from its SVG files: what an animator looks at while a motion grows.
public class FigurePainter(Figure figure)
{
    /// <summary>
    /// A drawing of 100 by 60 units becomes an image of 200 by 120 pixels. Points in the image have
    /// to be multiplied by it as well.
    /// </summary>
    const float detail = 2;        // pixels for each drawing unit

    /// <summary>
    /// Shared by all painters and kept as long as the program runs, so nobody else may dispose of
    /// these images.
    /// </summary>
    static readonly Dictionary<string, SKImage> images = [];

    public void Draw(SKCanvas canvas, Pose pose, SKColor? flat = null)
    {
        // Parts with a higher order are painted later and lie on top. A part without a drawing in
        // this pose is skipped.
        foreach (var part in figure.Parts.OrderBy(p => figure.OrderOf(p, pose)))
            if (figure.Shown(part, pose) is { } drawing) Draw(canvas, part, drawing, flat);
    }

    void Draw(SKCanvas canvas, Part part, string drawing, SKColor? flat)
    {
        string art = $"{figure.Folder}/{drawing}";
        var (size, pivot) = Drawing.Read(art);
        var image = Image(art);
        int columns = part.Columns, rows = part.Rows;
        var places = new SKPoint[(columns + 1) * (rows + 1)];
        var spots = new SKPoint[places.Length];
        for (int i = 0; i < places.Length; i++)
        {
            // Points run row by row. With 2 columns and 3 rows there are 12, and number 7 lies at
            // 1/2 of the width and 2/3 of the height. Both counts must be at least 1.
            var point = new Vector2(i % (columns + 1) / (float)columns, i / (columns + 1) / (float)rows) * size;
            places[i] = new(point.X * detail, point.Y * detail);
            // Drawings have y pointing down and bones have it pointing up, hence the swapped
            // subtraction. The result is flipped back for the canvas below.
            var setup = part.Bone.Setup + part.Place + Geometry.Turned(new(point.X - pivot.X, pivot.Y - point.Y), part.Angle);
            var spot = part.Bends.Length == 0 ? Move(part.Bone, setup) : Bent(part.Bends, setup);
            spots[i] = new(spot.X, -spot.Y);
        }
        var corners = new List<ushort>();
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++)
            {
                // The upper left corner of the cell and the one below it. With 2 columns, cell 1
                // of row 0 has a = 1 and b = 4, which gives the triangles 1, 2, 4 and 4, 2, 5. The
                // indices are 16 bits wide, which limits the number of points.
                int a = y * (columns + 1) + x, b = a + columns + 1;
                corners.AddRange([(ushort)a, (ushort)(a + 1), (ushort)b, (ushort)b, (ushort)(a + 1), (ushort)(b + 1)]);
            }
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = image.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)),
            ColorFilter = flat is { } color ? SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn) : null,
        };
        using var triangles = SKVertices.CreateCopy(SKVertexMode.Triangles, spots, places, null, [.. corners]);
        canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }

    /// <summary>
    /// Turns the point into the bone's own direction, scales it there, then turns it to the new
    /// angle and adds it to the bone's present spot. Without turn, scale or shift the point stays
    /// where it was.
    /// </summary>
    static Vector2 Move(Joint bone, Vector2 setup) =>
        bone.Spot + Geometry.Turned(Geometry.Turned(setup - bone.Setup, -bone.Angle) * bone.Scale, bone.Angle + bone.Turn);

    /// Each point goes with the two bones nearest to it.
    static Vector2 Bent(Joint[] bones, Vector2 setup)
    {
        float nearest = float.MaxValue, along = 0;
        for (int i = 0; i < bones.Length; i++)
        {
            // How far along the bone the point lies: 0 at its start, 1 at its tip. The length must
            // not be zero.
            float share = Vector2.Dot(setup - bones[i].Setup, Angles.ToDirection(bones[i].Angle)) / bones[i].Length;
            float clamped = Math.Clamp(share, 0, 1);
            float away = Vector2.Distance(setup, bones[i].Setup + Angles.ToDirection(bones[i].Angle) * bones[i].Length * clamped);
            if (away < nearest) (nearest, along) = (away, i + clamped);
        }
        // The middle of a bone belongs to it alone, and a joint is shared half and half. At the
        // joint of bones 0 and 1, along is 1 and middle 0.5; halfway along bone 1 they are 1.5 and
        // 1. Beyond the middle of the first or last bone only that bone counts.
        float middle = Math.Clamp(along - 0.5f, 0, bones.Length - 1);
        int first = Math.Min((int)middle, bones.Length - 1), second = Math.Min(first + 1, bones.Length - 1);
        return Vector2.Lerp(Move(bones[first], setup), Move(bones[second], setup), middle - first);
    }

    static SKImage Image(string art)
    {
        if (images.TryGetValue(art, out var known)) return known;
        string file = Drawing.FileOf(art);
        var size = Drawing.Read(art).Size * detail;
        using var svg = new SKSvg();
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        surface.Canvas.Clear();
        surface.Canvas.Scale(detail);
        // Shaded only if a far drawing is asked for and the file found is not a far one. A far
        // file of its own keeps its colours.
        bool far = art.EndsWith(Drawing.FarEnding) && !file.EndsWith(Drawing.FarEnding + ".svg");
        using var paint = new SKPaint { ColorFilter = far ? SKColorFilter.CreateColorMatrix(farShade) : null };
        surface.Canvas.DrawPicture(svg.Load(file), paint);
        return images[art] = surface.Snapshot();
    }

    // darker and a little more violet
    static readonly float[] farShade =
    [
        0.68f, 0, 0, 0, 0.05f,
        0, 0.68f, 0, 0, 0.01f,
        0, 0, 0.74f, 0, 0.09f,
        0, 0, 0, 1, 0,
    ];
}
