using SkiaSharp;

namespace Brondelix.Content.Puppets;

/// Puppets in plain black, 40 pixels high, as seen out of the corner of the eye: even then, it must be clear who is who.
public static class Silhouettes
{
    const int figureHeight = 40, cellSize = 72, oversampling = 8, enlargement = 3;

    public static void Save(string file, params ReadOnlySpan<Puppet> puppets)
    {
        string[] clips = ["Idle", "Run", "Jump", "Fall", "Hit"];
        using var surface = SKSurface.Create(new SKImageInfo(cellSize * puppets.Length * 2, cellSize * clips.Length));
        surface.Canvas.Clear(new(0xFFF3E2C4));
        for (int i = 0; i < puppets.Length; i++)
        {
            var painter = new SkeletonPainter(puppets[i].MakeSkeleton(""));
            for (int row = 0; row < clips.Length; row++)
                foreach (bool black in new[] { true, false })
                {
                    using var large = SKSurface.Create(new SKImageInfo(cellSize * oversampling, cellSize * oversampling));
                    large.Canvas.Translate(cellSize * oversampling / 2, cellSize * oversampling * 0.9f);
                    large.Canvas.Scale(figureHeight * oversampling / puppets[i].Height);
                    painter.Draw(large.Canvas, clips[row], 0.2f, black);
                    using var image = large.Snapshot();
                    surface.Canvas.DrawImage(image, SKRect.Create((i * 2 + (black ? 0 : 1)) * cellSize, row * cellSize, cellSize, cellSize),
                        new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                }
        }
        using var small = surface.Snapshot();
        using var shown = SKSurface.Create(new SKImageInfo(small.Width * enlargement, small.Height * enlargement));
        shown.Canvas.DrawImage(small, SKRect.Create(small.Width * enlargement, small.Height * enlargement), new SKSamplingOptions(SKFilterMode.Nearest));
        using var data = shown.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
