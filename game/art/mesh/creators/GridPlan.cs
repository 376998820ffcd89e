namespace Tavik.Visual;

/// A regular grid of vertices over a sprite or over a whole texture, for meshes that are bent later.
public class GridPlan
{
    const float DefaultSize = 100;              // units; used without a sprite

    public int resolutionX, resolutionY;        // vertices
    public Sprite sprite;                       // decides the size, and which part of the texture shows
    public Vector2 tiling = Vector2.One, offset;
    public bool flipX, flipY;                   // mirror the picture
    public bool liesFlat;                       // lies on the floor instead of standing upright
    public Vector3 center;                      // the mesh's origin, measured from the lower left corner
    public Color color = Color.White;
    public Curve amplitude;                     // opacity from left to right; without it, the colour's own
    public float amplitudeMultiply = 1;

    public Vector2 Size => sprite != null ? sprite.Size : new(DefaultSize);

    /// Returns null for a single row or column.
    public MeshBuilderV3.MyMesh ToMesh()
    {
        if (resolutionX < 2 || resolutionY < 2) return null;
        int count = resolutionX * resolutionY;
        var mesh = new MeshBuilderV3.MyMesh { vertices = new Vector3[count], uv = new Vector2[count], colors = new Color[count], triangles = Triangles() };
        Vector2 cells = new(resolutionX - 1, resolutionY - 1), step = Size / cells;
        var (start, window) = TextureAreaOf(sprite);
        for (int i = 0; i < resolutionX; i++)
            for (int j = 0; j < resolutionY; j++)
            {
                int k = i + j * resolutionX;
                var seen = new Vector2(flipX ? resolutionX - 1 - i : i, flipY ? resolutionY - 1 - j : j);
                mesh.vertices[k] = (liesFlat ? new Vector3(step.X * i, 0, step.Y * j) : new(step.X * i, step.Y * j, 0)) - center;
                mesh.uv[k] = offset + start + window * tiling * seen / cells;
                mesh.colors[k] = amplitude is null ? color : color.WithAlpha(amplitude.At((float)i / resolutionX) * amplitudeMultiply);
            }
        return mesh;
    }

    /// Returns where the sprite lies in its texture, 0 to 1. Without a sprite, that is the whole texture.
    public static (Vector2 start, Vector2 size) TextureAreaOf(Sprite sprite) =>
        sprite == null ? (Vector2.Zero, Vector2.One) : (sprite.rect.Min / sprite.texture.Size, sprite.rect.Size / sprite.texture.Size);

    int[] Triangles()
    {
        var triangles = new List<int>();
        for (int x = 0; x < resolutionX - 1; x++)
            for (int y = 0; y < resolutionY - 1; y++)
            {
                int low = y * resolutionX + x, high = low + resolutionX;
                triangles.AddRange([low, high, low + 1, high, high + 1, low + 1]);
            }
        return triangles.ToArray();
    }
}
