using SkiaSharp;

namespace Brondelix.Content.Puppets;

/// Clips as rows of pictures, from which an animator can judge them. The marks on the ground go by at the puppet's pace,
/// so a sliding foot gives itself away.
public sealed class FilmStrip(Puppet puppet, Texture skin = null, int columns = 8, int width = 196, bool black = false)
{
    const int pictureCount = 8;
    const int oversampling = 2;    // pictures are drawn this many times larger and then shrunk
    const float markSpacing = 100; // drawing units between two marks on the ground
    const int maxHeight = 16000;   // pixels: nothing is painted further down, so the remaining motions go beside the first ones

    readonly int height = (int)(width * 1.05f);
    readonly SkeletonPainter painter = new(puppet.MakeSkeleton("", whole: true), skin);

    public void Save(string file, params ReadOnlySpan<string> names)
    {
        var motions = new List<Motion>();
        foreach (var motion in puppet.Motions)
            if (names.IsEmpty || names.Contains(motion.Name)) motions.Add(motion);
        int rows = pictureCount / columns, below = Math.Min(motions.Count, maxHeight / (height * rows * oversampling)), beside = (motions.Count + below - 1) / below;
        using var surface = SKSurface.Create(new SKImageInfo(width * columns * beside * oversampling, height * rows * below * oversampling));
        surface.Canvas.Clear(new(0xFFD9B8B0));
        surface.Canvas.Scale(oversampling);
        for (int i = 0; i < motions.Count * pictureCount; i++)
        {
            var (motion, picture) = Math.DivRem(i, pictureCount);
            surface.Canvas.Save();
            surface.Canvas.Translate((motion / below * columns + picture % columns) * width, (motion % below * rows + picture / columns) * height);
            surface.Canvas.ClipRect(new(0, 0, width, height));
            Draw(surface.Canvas, motions[motion], picture);
            surface.Canvas.Restore();
        }
        Save(surface, file);
    }

    void Draw(SKCanvas canvas, Motion motion, int picture)
    {
        float time = TimeOf(motion, picture);
        bool strikes = motion.Smears.Count > 0;
        using var ink = new SKPaint { Color = new(0xFF3A2A48), IsAntialias = true, StrokeWidth = 4 };
        using var font = new SKFont(SKTypeface.Default, 12);
        canvas.DrawText($"{(picture == 0 ? motion.Name : "")} {time:0.00}", 4, 14, SKTextAlign.Left, font, ink);
        canvas.Translate(width * (strikes ? 0.38f : 0.5f), height * (strikes ? 0.82f : 0.9f));
        canvas.Scale(width / (puppet.SpaceNeeded * (strikes ? 1.3f : 1)));
        canvas.DrawLine(-1000, 0, 1000, 0, ink);
        for (float x = -600 - motion.WalkingSpeed * time % markSpacing; x < 600; x += markSpacing) canvas.DrawLine(x, 0, x, 16, ink);
        if (!motion.Loops) canvas.Translate(0, -HeightAt(motion, time) * 0.2f);
        if (time >= motion.FlipTime) canvas.Scale(-1, 1);
        painter.Draw(canvas, motion.Name, time, black);
    }

    // Returns the moment that a picture shows. Around a blow, these moments lie closer together.
    static float TimeOf(Motion motion, int picture)
    {
        if (motion.Loops || motion.Smears.Count != 1 || motion.Smears[0].time < 0.06f)
            return motion.Length * picture / (motion.Loops ? pictureCount : pictureCount - 1);
        float hit = motion.Smears[0].time;
        return new[] { 0, hit * 0.55f, hit - 0.015f, hit + 0.025f, hit + 0.06f, hit + 0.11f, (hit + 0.11f + motion.Length) / 2, motion.Length }[picture];
    }

    /// How far the puppet has risen at `time`, so that a jump can be seen leaving the ground.
    static float HeightAt(Motion motion, float time)
    {
        const float step = 0.005f;
        float height = 0;
        for (float t = 0; t < time; t += step) height += motion.SpeedAt(t).Y * step;
        return height;
    }

    static void Save(SKSurface surface, string file)
    {
        using var large = surface.Snapshot();
        using var small = SKSurface.Create(new SKImageInfo(large.Width / oversampling, large.Height / oversampling));
        small.Canvas.DrawImage(large, new SKRect(0, 0, large.Width / oversampling, large.Height / oversampling),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var data = small.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
