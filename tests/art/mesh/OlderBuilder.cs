/*
 * Takes one MeshBuilder through its build types on a single object, so each step also tests the
 * change from the type before. The local Built rebuilds and returns the renderer's mesh, and the
 * sprite's mesh from the start serves again later as the linked mesh. The order matters, because
 * the count of errors covers the builds made before it.
 */
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// The older mesh component, which builds its mesh by itself instead of asking a creator.
public class OlderBuilder : GameTest
{
    [Fact]
    public void TheOlderBuilderDrawsEachTypeAndReportsItself()
    {
        var art = new Sprite { mesh = new() };
        art.mesh.SetVertices([new(1, 0, 0), new(0, 2, 0), new(-1, 0, 0)]);
        art.mesh.SetUv([new(1, 0), new(0, 1), new(0, 0)]);
        art.mesh.SetTriangles([0, 1, 2]);
        var builder = Place("Old").With<PolygonCollider>(c => c.points = [new(0, 0), new(0, 40), new(40, 40), new(40, 0)]).With<MeshBuilder>(b => b.material = Material.Default).Get<MeshBuilder>();

        builder.MeshBuildType = MeshBuilder_Type.sprite;
        (builder.spriteParameters.sprite, builder.spriteParameters.flipX) = (art, true);
        // flipX mirrors the corner from 1 to -1 but leaves its uv at 1, so the picture turns with
        // the shape.
        Assert.Equal((-1, 1), (Built().Vertices[0].X, Built().Uv[0].X));

        builder.MeshBuildType = MeshBuilder_Type.proceduralGrid;
        Assert.Null(builder.spriteParameters);
        Assert.Equal(100, Built().VertexCount);

        builder.MeshBuildType = MeshBuilder_Type.proceduralSmoothMesh;
        builder.proceduralSmoothMeshParameters.featherOffset = 1;
        Assert.Equal(8, Built().VertexCount);
        Assert.True(builder.Get<PolygonCollider>().IsTrigger);

        builder.MeshBuildType = MeshBuilder_Type.fromMeshParameter;
        builder.fromMeshParameters.meshLinked = art.mesh;
        Assert.Equal(art.mesh.VertexCount, Built().VertexCount);
        // One report for each build: two for the sprite, whose line calls Built twice, and one for
        // each of the three types after it.
        Assert.Equal(5, Errors.Count(error => error == "DONT USE OLD MESHBUILDER Old"));
        Errors.Clear();

        builder.MeshBuildType = MeshBuilder_Type.proceduralEdge;
        Assert.Null(Built());
        // The linked mesh belongs to the sprite, so it must outlive the builder's change to
        // another type.
        Assert.True(art.mesh != null);

        Mesh Built()
        {
            builder.CompleteBuildMesh();
            return builder.myMeshRenderer.SharedMesh;
        }
    }
}
