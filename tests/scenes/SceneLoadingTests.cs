using static Brondelix.Content.SceneBuilding;

public class SceneLoadingTests : ContentTest
{
    public class Lever : Behaviour
    {
        public Lever partner;
        public string told = "";
        public override void OnWake() => told += $"wake in {Object.Scene.Name} {partner.told.Length},";
        public override void OnEnabled() => told += partner.told.Contains("wake") ? "on," : "too early,";
    }

    static void BuildLevels() => Build(pack =>
    {
        pack.Scene("Orchard", () =>
        {
            var (left, right) = (Place("Left", 1, 2).With<Lever>(), Place("Right").With<Lever>());
            (left.Get<Lever>().partner, right.Get<Lever>().partner) = (right.Get<Lever>(), left.Get<Lever>());
        });
        pack.Scene("Cave", () => Place("Stone"));
    });

    [Fact]
    public void ASceneWakesAsAWholeAndReplacesTheOthers()
    {
        BuildLevels();
        var old = new SceneObject("Old");
        var keeper = new SceneObject("Keeper");
        Scenes.KeepForever(keeper);
        string changes = "";
        Scenes.ActiveChanged += (before, _) => changes += $"{before.Name} to {Scenes.Active.Name},";
        var scene = Scenes.Load("orchard");
        Assert.Equal("Empty to Orchard,", changes);
        Assert.Equal(("Orchard", "Left Right"), (scene.Name, string.Join(' ', scene.Roots.Select(root => root.Name))));
        Assert.Same(scene, Assert.Single(Scenes.All));
        Assert.True(old == null && keeper != null);
        Assert.Equal("wake in Orchard 0,on,", scene.Roots[0].Get<Lever>().told);
        Assert.Equal(new Vector3(1, 2, 0), scene.Roots[0].Transform.Position);

        var cave = Scenes.Load("Cave", onTop: true);
        Assert.Same(scene, Scenes.Active);
        var unloading = Scenes.UnloadOverFrames(scene);
        GameLoop.RunFrames(1);
        Assert.True(unloading.IsDone);
        Assert.Same(cave, Scenes.Active);
    }

    [Fact]
    public void ASceneHeldBackLoadsButDoesNotWake()
    {
        BuildLevels();
        var loading = Scenes.LoadOverFrames("Orchard", onTop: true);
        loading.MayFinish = false;
        Scene told = null;
        loading.Done += _ => told = loading.Result;
        GameLoop.RunFrames(5);
        Assert.Equal(0.9f, loading.Progress);
        Assert.Null(Scenes.Find("Orchard"));
        Assert.Empty(Scenes.FindAll<Lever>());
        loading.MayFinish = true;
        GameLoop.RunFrames(1);
        Assert.True(loading.IsDone);
        Assert.Same(Scenes.Find("Orchard"), told);
    }

    [Fact]
    public void AMissingSceneIsAnErrorThatCanBeCaughtAndChangesNothing()
    {
        BuildLevels();
        var old = new SceneObject("Old");
        Assert.False(Scenes.Exists("Sea"));
        Assert.Throws<BundleException>(() => Scenes.Load("Sea"));
        Assert.Throws<BundleException>(() => Scenes.LoadOverFrames("Sea"));
        Assert.True(old != null);
    }

    public class Spawner : Behaviour
    {
        public SceneObject what;
    }

    [Fact]
    public void InASteadyRunALoadAlwaysTakesTheSameFrames()
    {
        Build(pack =>
        {
            var flock = Template("Flock");
            for (int i = 0; i < 400; i++) flock.Child(Template("Bird"));
            pack.Bundle("flock", flock);
            pack.Scene("Nest", () => Place("Spawner").With<Spawner>(s => s.what = flock));
        });
        Loading.SecondsPerFrame = 0.001f;
        Assert.Equal(FramesOfALoad(), FramesOfALoad());

        static int FramesOfALoad()
        {
            var (loading, first) = (Scenes.LoadOverFrames("Nest"), Clock.Frame);
            Assert.True(GameLoop.RunUntil(() => loading.IsDone));
            return Clock.Frame - first;
        }
    }

    [Fact]
    public void TemplatesThatASceneRefersToStayTemplates()
    {
        Build(pack => pack.Scene("Nest", () => Place("Spawner").With<Spawner>(s => s.what = Template("Bird"))));
        var spawner = Assert.Single(Scenes.Load("Nest").Roots).Get<Spawner>();
        Assert.True(spawner.what.IsTemplate);
        Assert.Equal("Nest", EngineObject.Copy(spawner.what).Scene.Name);
    }
}
