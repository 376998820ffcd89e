using Brondelix.Content;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Lines and grounds as the builder stores them.
public class StoredGrounds : ContentTest
{
    [Fact]
    public void CornersKeepTheirData()
    {
        Build(pack =>
        {
            pack.AddResource(FriezeSettingGet.FRIEZESETTING_NAME, GroundBands.Settings());
            pack.Scene("Ground", () =>
            {
                var ground = GroundBands.Lawn(Place("Ground"), 2, (0, 0), (0, 10), (20, 10), (20, 0));
                ground.Get<PolyLine2D>().points[2].data = new FriezePointData { color = Color.Red, noCorner = true };
                GroundBands.Bough(Place("Bough"), 1, 4, (-14, 0), (-10, 0), (0, 0), (10, 0), (14, 0));
                Place("Plain line").With<PolyLine2D>();
            });
        });
        Scenes.Load("Ground");
        GameLoop.RunFrames(1);
        var ground = Scenes.FindFirst<Frieze>();
        Assert.Equal((4, Color.White, Color.Red), (ground.savePointData.Count, ground.savePointData[0].color, ground.GetColor(4)));
        Assert.Equal(0, Assert.Single(ground.triggerGoRoots.Single().Transform.GetEnumerator().All()).LocalPosition.X);
        Assert.True(Scenes.FindFirst<MeshBuilderV3>().myMeshFilter.SharedMesh.VertexCount > 0);
        Assert.Equal(4, Scenes.FindAll<PolyLine2D>().Single(line => line.Name == "Plain line").points.Count);
    }

    [Fact]
    public void ABuiltGroundMayHaveNoChildren()
    {
        var error = Assert.Throws<ContentException>(() => Build(pack => pack.Scene("Ground", () =>
            GroundBands.Lawn(Place("Ground"), 1, (0, 0), (0, 10), (20, 10), (20, 0)).Child("Lantern"))));
        Assert.Contains("holds \"Lantern\", which each build destroys", error.Message);
    }
}
