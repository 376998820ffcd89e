/*
 * Checks MeshCreator_ProceduralSmoothMesh, which fills a closed PolyLine2D and fades its edge, and
 * can give the object a collider as well. Shape puts line, renderer, creator and builder on one
 * object. The tests then change the creator or its points and call CompleteBuildMesh, which brings
 * both the mesh and the collider up to date.
 */
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Closed lines that are filled, with an edge that fades.
public class SoftShapes : GameTest
{
    static readonly Vector2[] square = [new(0, 0), new(0, 40), new(40, 40), new(40, 0)];

    static (MeshCreator_ProceduralSmoothMesh shape, MeshBuilderV3 builder) Shape(params Vector2[] points)
    {
        var o = Place("Shape").With<PolyLine2D>(line => line.SetPointsLocalSpace2D(points)).With<MeshRenderer>().With<MeshCreator_ProceduralSmoothMesh>()
            .With<MeshBuilderV3>(b => b.meshBuilderGenericParameters.material = Material.Default);
        return (o.Get<MeshCreator_ProceduralSmoothMesh>(), o.Get<MeshBuilderV3>());
    }

    [Fact]
    public void AShapesEdgeFadesByTheWidthOfItsPoints()
    {
        var (shape, builder) = Shape(square);
        shape.polyline2D.points[0].data = new SizePointData { size = 1 };
        // Points without data take their size from their neighbours: between 1 and 2 that is 1.5.
        shape.polyline2D.points[1].data = shape.polyline2D.points[3].data = null;
        shape.polyline2D.points[2].data = new SizePointData { size = 2 };
        builder.CompleteBuildMesh(false);
        var mesh = builder.myMeshFilter.SharedMesh;
        Assert.Equal((8, 30), (mesh.VertexCount, mesh.IndexCount));
        // Corner i is solid and corner 4 + i is its faded partner. The distance is 10 times the
        // point's size, so 1, 1.5, 2 and 1.5 give 10, 15, 20 and 15.
        Assert.Equal([10, 15, 20, 15], Enumerable.Range(0, 4).Select(i => MathF.Round(Vector3.Distance(mesh.Vertices[i], mesh.Vertices[4 + i]), 3)));
        Assert.True(mesh.Vertices[4].X < 0 && mesh.Colors[4].A == 0 && mesh.Colors[0].A == 1);

        shape.BeforeSerialize();
        // Dropping the data between the two calls imitates saving and loading, after which the
        // size must again be 1.5.
        shape.polyline2D.points[1].data = null;
        shape.AfterDeserialize();
        Assert.Equal(1.5f, shape.GetSize(1));
    }

    [Fact]
    public void AShapeHasAColliderOnlyWhileItShould()
    {
        var (shape, builder) = Shape(square);
        (shape.isCollider, shape.isOneWay, shape.isColliderOnly) = (true, true, true);
        builder.CompleteBuildMesh(false);
        // isColliderOnly leaves the filter without a mesh, while the collider still gets the
        // line's points.
        Assert.True(builder.myMeshFilter.SharedMesh == null);
        Assert.Equal(square, shape.Get<PolygonCollider>().points);
        Assert.True(shape.Get<PlatformEffector>().oneWay);

        // isColliderOnly stays true, yet the mesh comes back: it counts only together with
        // isCollider.
        shape.isCollider = false;
        builder.CompleteBuildMesh(false);
        Assert.True(shape.Get<PolygonCollider>() == null && shape.Get<PlatformEffector>() == null);
        Assert.Equal(8, builder.myMeshFilter.SharedMesh.VertexCount);

        shape.isCollider = true;
        // Two points enclose no area, so the collider stays away although isCollider asks for it.
        shape.polyline2D.SetPointsLocalSpace2D([new(0, 0), new(1, 0)]);
        builder.CompleteBuildMesh(false);
        Assert.True(shape.Get<PolygonCollider>() == null);
    }
}
