/*
 * Feeds tiny handmade meshes straight to the mesh modifiers and looks at what comes back. For the
 * colour modifiers, Corner makes a mesh of one vertex and Painted runs a single modifier over it,
 * so the one returned colour is the whole result. The cloud tests call ApplyModification
 * themselves, because they look at vertices and triangles, and need normals that Corner leaves
 * out.
 */
using Brondelix.Content;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Meshes that are recoloured while they are built, and clouds that are made of them.
public class PaintedMeshes : GameTest
{
    static readonly Gradient grey = Gradient.Between(Color.Black, Color.White);

    /// <summary>
    /// Normals and triangles are empty and not null; the last test relies on the missing normals.
    /// </summary>
    static MeshBuilderV3.MyMesh Corner(float x, float y, Color? color = null) => new() { vertices = [new(x, y, 0)], colors = [color ?? Color.White], normals = [], uv = [default], triangles = [] };

    /// <summary>
    /// The settings are applied before the modification, on a new object at each call, so nothing
    /// carries over from one call to the next.
    /// </summary>
    static Color Painted<T>(MeshBuilderV3.MyMesh mesh, Action<T> set = null) where T : Component, IMeshModifer, new()
    {
        new SceneObject("Mesh").With<MeshRenderer>().With<MeshBuilderV3>().Add(set).ApplyModification(ref mesh);
        return mesh.colors[0];
    }

    /// <summary>
    /// The expected values fit a line from -10 to 10 along Y, on which X doesn't count. Height 0 is
    /// its middle, 0.5, inverted or not; height 5 lies at 0.75, and a strength of 2 makes that 1.5.
    /// </summary>
    [Theory]
    [InlineData(5, 0, false, 1, 0.5f)]
    [InlineData(5, 0, true, 1, 0.5f)]
    [InlineData(0, -20, false, 1, 0)]               // beyond an end of the line, the colour of that end goes on
    [InlineData(0, 5, false, 2, 1.5f)]              // a stronger colour isn't cut off at 1
    public void AGradientRunsAlongItsLine(float x, float y, bool invert, float strength, float light)
    {
        var color = Painted<VertexColorGradient>(Corner(x, y), g => (g.type, g.gradient, g.invert, g.HDR) = (VertexColorGradient.eGradientType.Linear, grey, invert, strength));
        // The strength multiplies the light only; the alpha stays 1 even at strength 2.
        Assert.Equal((light, 1), (color.G, color.A));
    }

    /// <summary>
    /// With start and end in one place there is no direction along which to measure a corner, so
    /// the old colour has to stay.
    /// </summary>
    [Fact]
    public void ALineWithoutLengthChangesNothing()
    {
        Assert.Equal(Color.Red, Painted<VertexColorGradient>(Corner(3, 4, Color.Red), g => g.start = g.end));
        Assert.Equal(Color.Red, Painted<MeshAlphaModifier>(Corner(3, 4, Color.Red), m => m.start = m.end));
    }

    /// <summary>
    /// minAlpha is the floor of the fade: at or below the middle the alpha is 0.2, and above it
    /// rises towards 1. 0.52 is 0.2 + 0.8 * 0.4.
    /// </summary>
    [Theory]
    [InlineData(3, -1, 0.2f)]                       // below the mesh's middle
    [InlineData(3, 2, 0.52f)]                       // only the height above the middle counts
    [InlineData(3, 0, 0.2f)]
    public void AMeshShowsOnOneSideOfItsMiddle(float x, float y, float alpha) =>
        Assert.Equal(alpha, Painted<AlphaModifierV3>(Corner(x, y), m => m.minAlpha = 0.2f).A, 0.001f);

    /// <summary>
    /// The values fit a fade raised to the power of the contrast: 0.5 squared is 0.25, while a full
    /// 1 stays 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0.25f)]
    [InlineData(10, 1)]
    public void ContrastHardensTheFade(float y, float alpha) =>
        Assert.Equal(alpha, Painted<MeshAlphaModifier>(Corner(0, y), m => m.contrast = 2).A, 0.001f);

    [Fact]
    public void NoiseDependsOnItsSeedAndLeavesOtherDiceAlone()
    {
        // The shared dice serve other code too. Had the modifier rolled them, its use would change
        // what everybody else rolls afterwards.
        ulong before = Dice.Shared.State;
        Color Noisy(int seed) => Painted<ColorNoiseModifier>(Corner(0, 0), n => n.seed = seed);
        Assert.Equal(Noisy(4), Noisy(4));
        Assert.NotEqual(Noisy(4), Noisy(5));
        Assert.Equal(before, Dice.Shared.State);
    }

    [Fact]
    public void ACloudHasAPuffForEverySecondCornerThatFacesTheViewer()
    {
        MeshBuilderV3.MyMesh Built(float facing, int corners = 10)
        {
            // All corners share one place and one normal, so the number of puffs depends only on
            // how many corners there are and which way they face.
            var mesh = new MeshBuilderV3.MyMesh { vertices = new Vector3[corners], colors = new Color[corners], uv = new Vector2[corners], triangles = [], normals = [.. Enumerable.Repeat(new Vector3(0, 1, facing), corners)] };
            new SceneObject("Cloud").Add<Cloud3D_V2>().ApplyModification(ref mesh);
            return mesh;
        }
        var cloud = Built(1);
        // Ten corners give five puffs. Each takes two triangles, 30 indices in all, and the 21
        // vertices are one more than five quads need.
        Assert.Equal((21, 30), (cloud.vertices.Length, cloud.triangles.Length));
        // A second cloud on another object is the same, so the puffs' places don't change from
        // build to build.
        Assert.Equal(cloud.vertices, Built(1).vertices);
        Assert.Empty(Built(-1).triangles);
        // A normal turned about three degrees away still gets puffs: the limit lies a little
        // beyond the edge, not at it.
        Assert.NotEmpty(Built(-0.05f).triangles);
    }

    [Fact]
    public void AMeshWithoutNormalsStaysAsItIs()
    {
        var mesh = Corner(1, 2);
        new SceneObject("Cloud").Add<Cloud3D_V2>().ApplyModification(ref mesh);
        Assert.Equal(new Vector3(1, 2, 0), mesh.vertices[0]);
        // The message may carry a tag, which is cut out so that only the text counts.
        Assert.Equal(["Mesh must have normals"], Errors.Select(each => each.Replace("(ArtSettings)", "").Trim()));
        Errors.Clear();
    }
}
