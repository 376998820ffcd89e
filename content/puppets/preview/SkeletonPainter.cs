using SkiaSharp;

namespace Brondelix.Content.Puppets;

/// Draws any moment of a skeleton's clip with the game's own mesh, but without the game: for previews of motions.
public sealed class SkeletonPainter
{
    readonly SkeletonPose pose;
    readonly Mesh mesh = new();
    readonly SKImage picture;

    /// Without a texture, the skeleton wears its own.
    public SkeletonPainter(Skeleton skeleton, Texture texture = null)
    {
        pose = new(skeleton);
        var worn = texture != null ? texture : Drawings.Art(skeleton.skins[0].attachments[0].art).texture;
        picture = SKImage.FromEncodedData(worn.PackedImage);
    }

    /// Draws the clip as it looks at `time`, in drawing units: the ground is at 0, and y runs down.
    public void Draw(SKCanvas canvas, string clip, float time, bool black = false)
    {
        pose.Reset();
        pose.Apply(pose.Skeleton.FindClip(clip), time);
        PoseMesh.Write(pose, mesh);
        var spots = new SKPoint[mesh.VertexCount];
        var places = new SKPoint[mesh.VertexCount];
        for (int i = 0; i < spots.Length; i++)
        {
            spots[i] = new(mesh.Vertices[i].X / pose.Skeleton.drawingScale, -mesh.Vertices[i].Y / pose.Skeleton.drawingScale);
            places[i] = new(mesh.Uv[i].X * picture.Width, (1 - mesh.Uv[i].Y) * picture.Height);
        }
        using var paint = new SKPaint
        {
            Shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)),
            ColorFilter = black ? SKColorFilter.CreateBlendMode(SKColors.Black, SKBlendMode.SrcIn) : null,
        };
        using var triangles =
            SKVertices.CreateCopy(SKVertexMode.Triangles, spots, places, null, Array.ConvertAll(mesh.Triangles.ToArray(), corner => (ushort)corner));
        canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }
}
