using Brondelix.Content;
using Plane = Brondelix.Content.Plane;

/// Nothing in a level's scenery hides the players.
public class SceneryTests : GameTest
{
    static void Plant(Plane plane, int count)
    {
        for (int i = 0; i < count; i++) plane.Put("plants/grass", 0, 0);
    }

    [Theory]
    [InlineData(0.4f, 0.3f, true, "Next"), InlineData(0.4f, 0.3f, false, "Next"), InlineData(0.15f, 5, true, "those who play")]
    public void APlaneRefusesToGrowPastItsNeighbour(float z, float nextZ, bool nextIsFirst, string named)
    {
        Plane plane = new("Turf", z), next = new("Next", nextZ);
        if (nextIsFirst) Plant(next, 1);
        Plant(plane, 95);
        var refusal = Assert.Throws<InvalidOperationException>(() =>
        {
            Plant(plane, 10);
            Plant(next, 1);
        });
        Assert.Contains(named, refusal.Message);
    }

    [Fact]
    public void TheOrchardsSoilIsLight()
    {
        Scenes.Load("Orchard");
        GameLoop.RunFrames(1);
        Assert.InRange(Scenes.FindAll<MeshRenderer>().Where(each => each.Name == "ground/soil").Sum(each => each.SharedMesh.VertexCount), 1000, 20_000);
    }

    class Onlooker : Painter
    {
        public readonly List<string> Materials = new();

        public override void Draw(Mesh mesh, Material material, Texture texture, in Matrix4x4 place, Color color) => Materials.Add(material.Name);
    }

    [Fact]
    public void ASmallFoeIsDrawnOverTheHeroAndOverItsOwnRim()
    {
        Scenes.Load("Clearing");
        GameLoop.RunFor(1.5);
        PrefabPool.Instantiate(Creatures.Of("Fry"), Scenes.FindFirst<PlayerControllerCustom>().GetPosition() with { Z = 0.1f }, Quaternion.Identity);
        GameLoop.RunFor(0.3);
        var onlooker = new Onlooker();
        Painter.Current = onlooker;
        GameLoop.RunFrames(1);
        string[] expected = ["Rim of heroes", "Rim of foes", "Fry"];
        Assert.Equal(expected, onlooker.Materials.Distinct().Where(expected.Contains));
    }

    [Theory]
    [InlineData(null), InlineData("Beetle")]
    public void StandingCharactersHaveAShadowUnderThem(string foe)
    {
        Scenes.Load("Clearing");
        GameLoop.RunFor(1.5);
        Custom2DController who = Scenes.FindFirst<PlayerControllerCustom>();
        if (foe is not null) who = PrefabPool.Instantiate(Creatures.Of(foe), who.GetPosition() + new Vector3(15, 1, 0), Quaternion.Identity).Get<AI2DController>();
        var shadow = Assert.Single(who.shadows).sprite;
        Assert.True(GameLoop.RunUntil(() => shadow.IsInView, 2));
        Assert.InRange(Vector3.Distance(shadow.Transform.Position, who.GetPosition()), 0, 0.5f);

        who.SetPosition(who.GetPosition() + 10 * Vector3.UnitY);
        Assert.True(GameLoop.RunUntil(() => !shadow.IsInView, 0.2));
        Assert.True(GameLoop.RunUntil(() => shadow.IsInView, 2));
    }
}
