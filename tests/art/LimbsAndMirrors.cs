using Brondelix.Content;
using Brondelix.Content.Puppets;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Limbs tell the last render pass how fast they are. Mirrors tell their material where the reflection begins.
public class LimbsAndMirrors : GameTest
{
    static (MotionBlur blur, SceneObject figure) Kicker(string[] bones)
    {
        GlobalParam.GlobalEditorParam.velocityMaterial = new("Velocity");
        var figure = Place("Kicker").Child("Looks", o => o.With<MeshRenderer>().With<SkeletonRenderer>(s => s.skeleton = Characters.SkeletonOf("Rasko")));
        var blur = figure.Transform.Find("Looks").Object.Add<MotionBlur>(b => b.boneChainsToBlur = [new() { ChainName = "Leg", boneNames = bones }]);
        GameLoop.RunFrames(3);
        return (blur, figure);
    }

    [Theory]
    [InlineData(0, 0, 0.5f, 0.5f)]
    [InlineData(0.2f, -0.1f, 0.7f, 0.4f)]
    [InlineData(3, -4, 1, 0)]                       // too fast for a colour: red and green stop at their limits, 1 and 0
    public void ABandOverALimbShowsItsSpeed(float x, float y, float red, float green)
    {
        var (blur, figure) = Kicker(["shin", "foot"]);
        figure.Transform.Position += new Vector3(x, y, 0);
        GameLoop.RunFrame(Clock.ExactStep);
        var mesh = blur.boneChainsToBlur[0].mesh;
        Assert.Equal((8, 24), (mesh.VertexCount, mesh.IndexCount));
        foreach (int center in new[] { 1, 5 })
        {
            Assert.Equal(red, mesh.Colors[center].R, 0.001f);
            Assert.Equal(green, mesh.Colors[center].G, 0.001f);
        }
        Assert.Equal(new Color(0.5f, 0.5f, 0, 0), mesh.Colors[3]);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(50)));
    }

    [Fact]
    public void ALimbWithoutASecondBoneShowsNothing() => Assert.Null(Kicker(["shin"]).blur.boneChainsToBlur[0].mesh);

    [Theory]
    [InlineData(0, 0, 0.5f)]
    [InlineData(10, 0, 0.75f)]
    [InlineData(0, 5, 0.625f)]
    public void AMirrorKnowsWhereItsReflectionBegins(float y, float offset, float level)
    {
        var eye = Place("Eye", 0, 0, -10).Tagged("MainCamera").Add<Camera>(c => (c.isOrthographic, c.orthographicHalfHeight) = (true, 20));
        eye.Object.With<DepthOfField>(d => d.playgroundCamera = eye);
        Place("Look").With<ArtSettingScene>().With<ArtSettingManager>();
        var pond = Place("Pond", 0, y).With<MeshRenderer>(m => m.SharedMaterial = new("Mirror")).With<MirrorMaterial>(m => m.horizonOffset = offset);
        GameLoop.RunFrames(2);
        Assert.Equal(level, pond.Get<MeshRenderer>().Material.GetFloat("_horizonLevel"), 0.001f);
    }
}
