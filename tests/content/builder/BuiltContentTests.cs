/// The content that players get.
public class BuiltContentTests : GameTest
{
    [Fact]
    public void EveryBundleCanBeReadAndEverySceneRuns()
    {
        Assert.True(Scenes.Exists("Empty"));
        foreach (var file in Directory.GetFiles(Bundle.Root, "*", SearchOption.AllDirectories).Order())
        {
            var bundle = Bundle.Load(file);
            Assert.All(bundle.GetAll<EngineObject>(), each => Assert.True(each != null));
            if (bundle.SceneName == "") continue;
            Scenes.Load(bundle.SceneName);
            GameLoop.RunFor(0.5);
            Assert.True(Errors.Count == 0, $"{bundle.SceneName}: {string.Join('\n', Errors)}");
        }
    }
}
