/*
 * Checks the mesh of a ProceduralGridMesh, then two components that work on such a grid. Grid
 * places a fresh one for the first two tests. CreatePlane returns a mesh directly, while BuildMesh
 * puts it into the mesh filter, where MeshDeformer finds it. The sprite test instead runs a frame
 * and looks for the result in a child object.
 */
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Grids that build themselves, and components that bend them.
public class OlderGrids : GameTest
{
    /// <summary>
    /// The amplitude falls from 1 to 0, which the first test reads back as the alpha of the
    /// corners.
    /// </summary>
    static ProceduralGridMesh Grid(bool isFront = true) => Place("Grid").With<ProceduralGridMesh>(g => (g.isFront, g.amplitude) = (isFront, Curve.Line(0, 1, 1, 0))).Get<ProceduralGridMesh>();

    [Fact]
    public void AGridStandsOrLiesAndFadesByColumns()
    {
        var standing = Grid().CreatePlane();
        // 10 by 10 corners enclose 9 * 9 = 81 cells, and two triangles for each cell make 486
        // indices.
        Assert.Equal((100, 486), (standing.VertexCount, standing.IndexCount));
        Assert.Equal((new(-0.5f), new(99.5f, 99.5f, -0.5f)), (standing.Vertices[0], standing.Vertices[99]));
        // Corner 9 is the tenth of its row and still has 0.1 left: the curve is read at 9/10, not
        // at 1.
        Assert.Equal((1, 0.1f), (standing.Colors[0].A, MathF.Round(standing.Colors[9].A, 4)));

        var lying = Grid(false).CreatePlane();
        Assert.Equal((Vector3.Zero, new(100, 0, 100), Vector3.UnitY), (lying.Vertices[0], lying.Vertices[99], lying.Normals[0]));

        var thin = Grid();
        // A single column encloses no cell, so the result is null and not an empty mesh.
        thin.resolutionX = 1;
        Assert.Null(thin.CreatePlane());
    }

    [Fact]
    public void EachBendingAddsToTheLast()
    {
        var grid = Grid();
        grid.BuildMesh();
        // Kept from before the bending, to show that the deformer leaves this mesh as it was.
        var source = grid.myMeshFilter.SharedMesh;
        var bend = grid.Object.With<MeshDeformer>(d => (d.x, d.intensityX, d.zy) = (Curve.Constant(1), 3, Curve.Line(0, 0, 1, 1))).Get<MeshDeformer>();
        bend.ApplyDerfomation();
        bend.ApplyDerfomation();
        GameLoop.RunFrames(1);
        var bent = grid.myMeshFilter.SharedMesh;
        // Each call adds 1 * 3 to X: -0.5 + 3 + 3 = 5.5. The second call starts from the bent
        // mesh, not from the source.
        Assert.Equal((-0.5f, 5.5f), (source.Vertices[0].X, bent.Vertices[0].X));
        // The zy curve rises from 0, so corner 0 stays near its old depth of -0.5 while corner 9
        // is pulled well past it.
        Assert.True(bent.Vertices[9].Z < -2 && bent.Vertices[0].Z > -0.6f);

        Place("Bare").With<MeshDeformer>().Get<MeshDeformer>().ApplyDerfomation();
        Assert.Contains("> Bare Need mesh", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void ASpritesShapeLiesOverItsGrid()
    {
        var sprite = new Sprite { texture = new Texture(64, 64), rect = new(0, 0, 20, 10), mesh = new() };
        sprite.mesh.SetVertices([new(1, 0, 0), new(0, 1, 0), new(-1, 0, 0)]);
        sprite.mesh.SetTriangles([0, 1, 2]);
        var grid = Place("Grid", 5, 0).With<ProceduralGridMesh>(g => g.sprite = sprite).With<OptimizeMeshBySpriteSphape>();
        GameLoop.RunFrames(1);
        var shown = grid.Transform.Find("tmp").Get<MeshRenderer>();
        Assert.Equal((Vector3.Zero, 3), (shown.Transform.LocalPosition, shown.SharedMesh.IndexCount));
        // The shape is scaled by the sprite's rect of 20 by 10, so one unit across becomes half as
        // much as one unit up.
        Assert.True(Same(new(0.02927f, 0, 1), shown.SharedMesh.Vertices[0]) && Same(new(0, 0.05854f, 1), shown.SharedMesh.Vertices[1]));
    }
}
