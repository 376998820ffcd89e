/*
 * Makes one square mesh and four materials, built once and shared, so a change to one shows
 * wherever it is used. Each material holds a hot and a stone drawing together with the part of its
 * texture that each fills. `Of` picks the material by whether the block is a top and whether it is
 * cracked.
 */
namespace Brondelix.Content;

/// The look of a clay block, hot and cold. Both drawings have the same size.
static class ClayLook
{
    const float DrawnSize = 16.6f;                  // units: the drawing with its glow

    [KeepOnReset] public static readonly Mesh Square = MakeSquare();
    /// <summary>
    /// Cracked blocks use the same hot drawings as whole ones, so the two differ only in their
    /// stone drawing.
    /// </summary>
    [KeepOnReset]
    static readonly Material plain = Clay("hot", "stone"), top = Clay("hot-top", "stone-top"), cracked = Clay("hot", "cracked"),
        crackedTop = Clay("hot-top", "cracked-top");

    public static Material Of(bool isTop, bool isCracked) => (isTop, isCracked) switch
    {
        (true, true) => crackedTop,
        (true, _) => top,
        (_, true) => cracked,
        _ => plain,
    };

    static Mesh MakeSquare()
    {
        var square = new Mesh { Name = "Clay" };
        Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        // Centres the square on its origin: corner (0, 0) lands at (-8.3, -8.3).
        square.SetVertices([.. corners.Select(corner => ((corner - new Vector2(0.5f)) * DrawnSize).WithZ(0))]);
        square.SetUv(corners);
        square.SetTriangles([0, 1, 2, 0, 2, 3]);
        square.FitBounds();
        return square;
    }

    static Material Clay(string hot, string stone)
    {
        var clay = new Material("Clay") { Name = stone };
        var (before, after) = (Drawings.Art("embers/clay/" + hot), Drawings.Art("embers/clay/" + stone));
        clay.Texture = before.texture;
        clay.Set("_StoneTex", after.texture);
        clay.Set("_HotPart", AreaInTexture(before));
        clay.Set("_StonePart", AreaInTexture(after));
        clay.Set(LavaToStoneItem.matParams, LavaToStoneItem.matParamsLava);
        return clay;
    }

    /// <summary>
    /// Gives corner and size as fractions of the texture: 256 pixels from 512 on, in 1024, give 0.5
    /// and 0.25.
    /// </summary>
    static Vector4 AreaInTexture(Sprite sprite)
    {
        var whole = new Vector2(sprite.texture.Width, sprite.texture.Height);
        var (corner, size) = (sprite.rect.Min / whole, sprite.rect.Size / whole);
        return new(corner.X, corner.Y, size.X, size.Y);
    }
}
