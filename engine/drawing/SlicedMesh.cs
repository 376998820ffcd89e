namespace Brondelix.Engine;

/// A sprite in nine pieces: the corners keep their size, the edges stretch in one direction, the middle in both.
internal sealed class SlicedMesh
{
    readonly Mesh mesh = new() { Name = "Sliced" };
    Sprite? madeFor;
    Vector2 madeSize, madePivot;

    /// Returns the sprite's mesh, stretched to this size. The sprite's pivot lies at `pivotAt`.
    public Mesh GetMesh(Sprite sprite, Vector2 size, Vector2 pivotAt = default)
    {
        if (ReferenceEquals(sprite, madeFor) && size == madeSize && pivotAt == madePivot) return mesh;
        (madeFor, madeSize, madePivot) = (sprite, size, pivotAt);
        mesh.Resize(16, 54, withColors: false);
        var corner = pivotAt - size * sprite.pivot / sprite.rect.Size;
        Span<float> x = stackalloc float[4], y = stackalloc float[4], u = stackalloc float[4], v = stackalloc float[4];
        FindCuts(sprite.border.X, sprite.border.Z, sprite.rect.Width, sprite.pixelsPerUnit, size.X, x, u);
        FindCuts(sprite.border.Y, sprite.border.W, sprite.rect.Height, sprite.pixelsPerUnit, size.Y, y, v);
        for (int i = 0; i < 16; i++)
        {
            int column = i % 4, row = i / 4;
            mesh.Vertices[i] = new(corner.X + x[column], corner.Y + y[row], 0);
            mesh.Uv[i] = (sprite.rect.Min + new Vector2(u[column], v[row])) / sprite.texture.Size;
        }
        for (int i = 0; i < 9; i++)
        {
            int at = i % 3 + i / 3 * 4;
            ReadOnlySpan<int> piece = [at, at + 4, at + 5, at, at + 5, at + 1];
            piece.CopyTo(mesh.Triangles[(i * 6)..]);
        }
        mesh.Changed();
        return mesh;
    }

    // The borders shrink by the same share when there isn't room for both.
    static void FindCuts(float low, float high, float pixels, float pixelsPerUnit, float size, Span<float> places, Span<float> inTexture)
    {
        float share = MathF.Min(1, size * pixelsPerUnit / MathF.Max(low + high, 1e-4f));
        (places[0], places[1], places[2], places[3]) = (0, low * share / pixelsPerUnit, size - high * share / pixelsPerUnit, size);
        (inTexture[0], inTexture[1], inTexture[2], inTexture[3]) = (0, low, pixels - high, pixels);
    }
}
