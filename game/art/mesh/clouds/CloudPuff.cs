/*
 * Computes a puff as a rectangle of four corners around a point, tinted and textured at random.
 * The caller's dice are drawn once per corner for the tint, then once for the picture's row, so
 * changing that order changes a seeded cloud.
 */
namespace Tavik.Visual;

/// One of the small pictures that a cloud is made of.
struct CloudPuff
{
    /// <summary>
    /// Shared by all puffs, so copy the indices before shifting them.
    /// </summary>
    static readonly int[] triangles = [0, 1, 2, 2, 1, 3];

    public float rimScale, randomColorIntensity, framesXinv, framesYinv;
    public Color randomColorA, randomColorB, mainColor;
    public int framesY;

    // The upper edge of the puff leans towards the viewer.
    public readonly MeshBuilderV3.MyMesh BuildMesh(Vector3 at, Color color, Quaternion orientation, float scale, float rim, Dice dice)
    {
        // Half sizes: scale 10 and rim 0.5 give high 5 and wide 8.75.
        float high = MathF.Max(rim, rimScale) * scale, wide = high + 0.75f * (scale - high);
        Vector3[] corners = [new(wide, -high, 0), new(wide, high, -high / 2), new(-wide, -high, 0), new(-wide, high, -high / 2)];
        var colors = new Color[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            corners[i] = Vector3.Transform(corners[i], orientation) + at;
            colors[i] = Blend(color, Blend(randomColorA, randomColorB, (float)dice.Double()), randomColorIntensity) * mainColor;
        }
        // With four rows, a draw of 0.6 gives row 2, starting at 0.5.
        float row = (int)(dice.Double() * framesY) / (float)framesY;
        return new()
        {
            vertices = corners,
            colors = colors,
            uv = [new(framesXinv, row + framesYinv), new(framesXinv, row), new(0, row + framesYinv), new(0, row)],
            triangles = triangles,
        };
    }
}
