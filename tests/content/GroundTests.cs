using Brondelix.Content;
using Tavik.Visual;
using Land = Brondelix.Content.Ground;

/// One line of points makes finished ground.
public class GroundTests : GameTest
{
    static (float x, float y)[] Line(string points) => [.. points.Split(' ').Select(point => point.Split(',')).Select(at => (float.Parse(at[0]) * 20, -float.Parse(at[1]) * 20))];

    static string[] Parts(Land ground)
    {
        new Terrain(GroundKit.Roots).Lay(ground, _ => []);
        return [.. Scenes.FindAll<Renderer>().Select(each => each.Name).Where(name => name.StartsWith("ground/"))];
    }

    // Points in units, up is positive.
    const string Island = "0,0 40,0 40,-10 0,-10 0,0", TurnedIsland = "0,0 0,-10 40,-10 40,0 0,0";
    const string Pit = "0,0 40,0 40,-20 60,-20 60,0 90,0", Overhang = "0,0 60,0 60,20 40,20 40,30 90,30";

    [Theory]
    [InlineData(Island, 1, 2, 1, 0, 2, 2), InlineData(TurnedIsland, 1, 2, 1, 0, 2, 2)]
    [InlineData("0,0 90,0", 1, 2, 0, 0, 2, 0), InlineData(Pit, 3, 4, 0, 2, 4, 0), InlineData(Overhang, 2, 4, 1, 1, 3, 1)]
    [InlineData("0,0 20,0 40,20 60,0 90,0", 1, 2, 0, 0, 2, 0)]                     // slopes of 45 degrees are floor
    [InlineData("90,0 0,0", 0, 2, 1, 0, 0, 2)]                                     // a ceiling
    public void EachFaceHasItsEdgeAndEachCornerItsPiece(string line, int tops, int sides, int undersides, int inner, int ends, int outer)
    {
        var parts = Parts(Land.Of(Line(line)));
        Assert.Equal((tops, sides, undersides, inner, ends, outer), (Count("top"), Count("side"), Count("under"), Count("corner-inner"), Count("end-"), Count("corner-outer")));

        int Count(string part) => parts.Count(name => name.StartsWith("ground/" + part));
    }

    [Theory]
    [InlineData(Island), InlineData(Pit), InlineData(Overhang), InlineData("0,0 4,0 4,-6 0,-6 0,0"), InlineData("0,0 900,0 900,-6 0,-6 0,0")]
    [InlineData("0,0 20,0 40,20 60,0 90,0"), InlineData("0,0 20,0 32,-12 44,0 56,12 80,12"), InlineData("0,0 30,8 60,0 50,-9 10,-9 0,0")]
    public void TurfNeitherCreasesNorStretches(string line)
    {
        Parts(Land.Of(Line(line)));
        foreach (var mesh in Scenes.FindAll<MeshRenderer>().Where(each => each.Name == "ground/top").Select(each => each.SharedMesh))
        {
            var (at, uv, corners) = (mesh.Vertices.ToArray(), mesh.Uv.ToArray(), mesh.Triangles.ToArray());
            var scales = corners.Chunk(3).Select(t => (seen: Area(at[t[0]].Flat(), at[t[1]].Flat(), at[t[2]].Flat()), drawn: Area(uv[t[0]], uv[t[1]], uv[t[2]])))
                .Where(each => MathF.Abs(each.seen) > 0.05f).Select(each => each.seen / each.drawn).ToArray();             // leaves out triangles that are too small to see
            float usual = scales.Order().ElementAt(scales.Length / 2);
            Assert.All(scales, scale => Assert.InRange(scale / usual, 0.1f, 2));
        }

        static float Area(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
    }

    [Fact]
    public void PlantsOfABuiltLawnStandOnItsTurf()
    {
        var set = new SceneObject("Clearing").Add<FriezeSubPrefab>();
        set.populatedObjects = [.. Enumerable.Range(0, 20).Select(i =>
        {
            var plant = new SceneObject("Plant").Add<PopulatedObject>();
            (plant.position, plant.scale) = (new(i / 20f, 0.64f, 0.2f), Vector3.One);
            return plant;
        })];
        var lawn = GroundBands.Lawn(new SceneObject("Lawn"), 1, (0, 0), (0, 40), (120, 40), (120, 0)).Get<Frieze>();
        (lawn.enableSubPrefabs, lawn.horizontalPopulate) = (true, set);
        GameLoop.RunFrames(2);

        var plants = lawn.populateGo.GetAllBelow<Transform>().Skip(1).Select(each => each.LocalPosition).ToArray();
        Assert.NotEmpty(plants);
        Assert.All(plants, at => Assert.InRange(at.X, 0, 120));
        Assert.All(plants, at => Assert.InRange(at.Y, 38, 42));
    }
}
