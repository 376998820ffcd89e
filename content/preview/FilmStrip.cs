using SkiaSharp;

namespace Brondelix.Content.Figures;

/// Motions as rows of pictures, each beside the next: how an animator judges them. The marks on the ground go by at the figure's pace,
/// so a foot that slides leaves its mark.
public static class FilmStrip
{
    const float mark = 100;        // drawing units between two marks
    const int fine = 2;            // drawn larger and shrunk, as the game does

    public static void Save(string file, Figure figure, IReadOnlyList<Motion> motions, int pictures = 8, int columns = 8, int width = 196, bool black = false)
    {
        int height = (int)(width * 1.05f), rows = (pictures + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(width * columns * fine, height * rows * motions.Count * fine));
        surface.Canvas.Clear(new(0xFFD9B8B0));
        surface.Canvas.Scale(fine);
        for (int i = 0; i < motions.Count; i++)
        {
            var take = new Take(figure, motions[i]);
            int last = take.Pictures.Count - (take.Motion.Loops ? 0 : 1), gaps = take.Motion.Loops ? pictures : pictures - 1;
            for (int p = 0; p < pictures; p++)
            {
                surface.Canvas.Save();
                surface.Canvas.Translate(p % columns * width, (i * rows + p / columns) * height);
                surface.Canvas.ClipRect(new(0, 0, width, height));
                Draw(surface.Canvas, take, Math.Min(take.Pictures.Count - 1, (int)MathF.Round(p * last / (float)gaps)), width, height, black);
                surface.Canvas.Restore();
            }
        }
        Save(surface, file);
    }

    static void Draw(SKCanvas canvas, Take take, int picture, int width, int height, bool black)
    {
        using var ink = new SKPaint { Color = new(0xFF3A2A48), IsAntialias = true, StrokeWidth = 4 };
        using var font = new SKFont(SKTypeface.Default, 12);
        canvas.DrawText($"{(picture == 0 ? take.Motion.Name : "")} {picture}", 4, 14, SKTextAlign.Left, font, ink);
        canvas.Translate(width / 2, height * 0.9f);
        canvas.Scale(width / take.Figure.Room);
        canvas.DrawLine(-1000, 0, 1000, 0, ink);
        float gone = take.Motion.Pace * picture * Figures.Take.PictureTime % mark;
        for (float x = -600 - gone; x < 600; x += mark) canvas.DrawLine(x, 0, x, 16, ink);
        if (!take.Motion.Loops) canvas.Translate(0, -Risen(take.Motion, picture * Figures.Take.PictureTime) * 0.2f);
        if (picture * Figures.Take.PictureTime >= take.Motion.Flips) canvas.Scale(-1, 1);
        take.Show(picture);
        new FigurePainter(take.Figure).Draw(canvas, take.Pictures[picture].Pose, black ? SKColors.Black : null);
    }

    /// How far it has gone up by then, so that a jump can be seen leaving the ground.
    static float Risen(Motion motion, float time)
    {
        const float step = 0.005f;
        float height = 0;
        for (float t = 0; t < time; t += step) height += motion.SpeedAt(t).Y * step;
        return height;
    }

    static void Save(SKSurface surface, string file)
    {
        using var large = surface.Snapshot();
        using var small = SKSurface.Create(new SKImageInfo(large.Width / fine, large.Height / fine));
        small.Canvas.DrawImage(large, new SKRect(0, 0, large.Width / fine, large.Height / fine), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var data = small.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
