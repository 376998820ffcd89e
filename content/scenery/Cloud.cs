using Tavik.Visual;

namespace Brondelix.Content;

/// Clouds near enough to have a shape.
public static class Cloud
{
    const int Rows = 9, Columns = 17, Puffs = 3, PuffPixels = 128;

    static readonly Material material = new("Sprite") { Name = "Cloud", Texture = Puff() };

    /// A cloud. Its place is the middle of its lower edge.
    public static SceneObject At(float x, float y, float z, float wide, float high) => LevelPart.At("Cloud", x, y, z).With<MeshRenderer>()
        .With<MeshCreator_FromMeshParameter>(m => m.meshLinked = Dome(wide, high))
        .With<MeshBuilderV3>(b => b.meshBuilderGenericParameters.material = material)
        .With<Cloud3D_V2>(c =>
        {
            (c.minimal, c.randomFactor, c.rimScale, c.densityDivision) = (high * 0.34f, high * 0.3f, 1, 2);
            (c.framesY, c.randomColorA, c.randomColorB, c.randomColorIntensity) = (Puffs, Color.Hex("#fff0d6"), Color.Hex("#ffc2b0"), 0.12f);
        })
        .With<MeshAlphaModifier>(fades => (fades.start, fades.end, fades.contrast) = (new(0, -high * 0.3f, 0), new(0, high * 0.25f, 0), 1.6f));

    /// A quarter of a ball, lit from its upper left. Its lower edge is flat, and it bulges towards positive z.
    public static Mesh Dome(float wide, float high)
    {
        var mesh = new Mesh { Name = "Dome" };
        mesh.Resize(Rows * Columns, 6 * (Rows - 1) * (Columns - 1), withNormals: true);
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                int at = row * Columns + column;
                float up = row / (Rows - 1f) * 90, round = column / (Columns - 1f) * 180;
                Vector2 ring = Angles.ToDirection(round), rise = Angles.ToDirection(up);
                var way = new Vector3(ring.X * rise.X, rise.Y, ring.Y * rise.X);
                float light = Math.Clamp(0.5f + 0.5f * Vector3.Dot(way, Vector3.Normalize(new(-0.5f, 0.8f, 0.3f))), 0, 1);
                mesh.Vertices[at] = way * new Vector3(wide, high, high);
                mesh.Normals[at] = way;
                mesh.Colors[at] = Blend(Color.Hex("#a86a9c"), Color.Hex("#fff0d6"), light);
                mesh.Uv[at] = default;
                if (row < Rows - 1 && column < Columns - 1)
                    ((ReadOnlySpan<int>)[at, at + 1, at + Columns, at + Columns, at + 1, at + Columns + 1])
                        .CopyTo(mesh.Triangles[(6 * (row * (Columns - 1) + column))..]);
            }
        mesh.Changed();
        return mesh;
    }

    /// A flat mesh that narrows downward. Its place is the middle of its upper edge.
    public static Mesh Sheet(float width, float depth, float narrower = 0)
    {
        var mesh = new Mesh { Name = "Sheet" };
        mesh.SetVertices([new(-width / 2, 0, 0), new(width / 2, 0, 0), new((width - narrower) / 2, -depth, 0), new((narrower - width) / 2, -depth, 0)]);
        mesh.SetUv([new(0, 1), new(1, 1), new(1, 0), new(0, 0)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        mesh.FitBounds();
        return mesh;
    }

    // A few round tufts, one above the other, each a little different.
    static Texture Puff()
    {
        var pixels = new byte[PuffPixels * PuffPixels * Puffs * 4];
        for (int y = 0; y < PuffPixels * Puffs; y++)
            for (int x = 0; x < PuffPixels; x++)
            {
                var at = new Vector2(x, y % PuffPixels) / PuffPixels * 2 - Vector2.One;
                float angle = MathF.Atan2(at.Y, at.X), rim = 0.82f + 0.07f * MathF.Sin(angle * (4 + y / PuffPixels) + y / PuffPixels);
                float cover = TavikGeometry.SmoothStep(0, 1, (rim - at.Length()) / 0.16f);
                pixels.AsSpan((y * PuffPixels + x) * 4, 4).Fill((byte)(255 * cover));
            }
        return Procedural.Texture("Puffs", PuffPixels, PuffPixels * Puffs, pixels);
    }
}
