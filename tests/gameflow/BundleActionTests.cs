using static AssetBundleCustomManager;
using static AssetBundleCustomManager.AssetBundleAction;

/// Bundles are loaded, pooled and closed without the player noticing.
public class BundleActionTests : ContentTest
{
    readonly AssetBundleCustomManager bundles;

    public BundleActionTests()
    {
        Build(pack =>
        {
            var cup = SceneObject.Template("cup");
            pack.Bundle("gpes/cup", cup);
            pack.Bundle("gpes/pot", SceneObject.Template("pot"));
            var table = SceneObject.Template("Table");
            table.Add<NestedPrefab>().prefab = cup;
            pack.Bundle("alwaysloaded/table", table);
            var played = SceneObject.Template("Robot");
            played.Add<OnSpawnPlayer>().forceAI_Adventure = true;
            pack.Bundle("allskeletons/robot", played);
            pack.Bundle("skins/red", new TextAsset { Name = "Colour" });
            pack.Bundle("alwaysloaded/managers", SceneObject.Template("Weather"), new TextAsset { Name = "Notes" }, SceneObject.Template("Music"));
            pack.AddResource("Lamp", SceneObject.Template("Lamp"));
        });
        var managers = new SceneObject("Managers");
        managers.Add<DelayableManager>();
        bundles = managers.Add<AssetBundleCustomManager>();
        new SceneObject("Loader").Add<ScenesLoader>().Enabled = false;
        GameLoop.RunFrames(1);
    }

    static void Finish(IEnumerator<Wait> steps)
    {
        var running = new SceneObject("Host").Add<BundleRef>().Run(TavikMonoBehaviour.HandleCoroutineFast(steps));
        Assert.True(GameLoop.RunUntil(() => !running.IsRunning));
    }

    static bool IsPooled(string name, int count) => PrefabPool.GetInstance().TryGetValue(name, out var pool) && pool.available.Count == count;

    [Fact]
    public void Templates_are_loaded_in_quiet_moments_and_their_files_closed()
    {
        bool loaded = false;
        ScenesLoader.LoadingInProgress = true;
        PreloadPrefab(AssetBundleType.Gpe, "cup", () => throw new InvalidOperationException("somebody's fault"));
        PreloadPrefab(AssetBundleType.Gpe, "pot", () => loaded = true);
        GameLoop.RunFor(0.5);
        Assert.False(loaded);

        ScenesLoader.LoadingInProgress = false;
        Assert.True(GameLoop.RunUntil(() => loaded, 1));
        Assert.Contains("somebody's fault", Assert.Single(Errors));
        Errors.Clear();
        Assert.True(GameLoop.RunUntil(() => Bundle.Opened.All(bundle => !bundle.Path.StartsWith("gpes")), 1));
        Assert.Equal("pot", GetPrefab(AssetBundleType.Gpe, "pot").Name);
    }

    [Fact]
    public void Assets_of_the_first_load_stay()
    {
        bundles.m_FirstLoadActionsAuto.Add(new() { Action = EAction.PoolPrefab, BundleType = AssetBundleType.Gpe, BundleName = "gpes/pot", PoolingCount = 3 });
        bundles.m_FirstLoadActions.Add(new(EAction.PoolPrefab, AssetBundleType.Player, "robot", 2));
        bundles.m_FirstLoadActions.Add(new(EAction.LoadInMemory, AssetBundleType.Skin, "red"));
        Finish(OnStartFirstLoading());
        Assert.True(PoolingInProgress);
        GameLoop.RunFor(0.3);
        Assert.True(IsPooled("pot", 3));
        Assert.DoesNotContain("Robot", PrefabPool.GetInstance().Keys);

        Finish(LoadDependancies(new("Level")));
        PrefabPool.OnNewSceneStartToLoad();
        Assert.True(IsPooled("pot", 3) && TryGetResource(AssetBundleType.Skin, "skins/red", out var red) && red.Bundle.IsOpen);
    }

    [Fact]
    public void Managers_are_loaded_from_a_bundle()
    {
        bundles.m_SkipPreloading = true;
        bundles.m_AfterFirstLoadActionsAuto.Add(new(EAction.PoolPrefab, AssetBundleType.Gpe, "pot", 1));
        bundles.m_AfterFirstLoadActions.Add(new(EAction.InstantiateManager, AssetBundleType.Main, "managers"));
        OnEndFirstLoading();
        Assert.True(GameLoop.RunUntil(() => !PoolingInProgress, 1));
        Assert.True(Scenes.FindObject("Weather(Clone)") != null && Scenes.FindObject("Music(Clone)") != null);
        Assert.False(TryGetPrefab(AssetBundleType.Gpe, "gpes/pot", out _));
    }

    [Fact]
    public void A_missing_bundle_ends_its_action()
    {
        bool ended = false;
        var action = new AssetBundleAction(EAction.PoolPrefab, AssetBundleType.Gpe, "nothing", 2);
        action.AfterRun += () => ended = true;
        Finish(action.Run(false));
        Assert.True(ended);
        Assert.Contains(Errors, line => line.Contains("Unable to load bundle content for gpes/nothing, check if this bundle exists"));
        Errors.Clear();
    }

    [Fact]
    public void Unreadable_managers_hold_up_nothing()
    {
        File.Delete(Path.Combine(Bundle.Root, "gpes", "cup"));
        bundles.m_AfterFirstLoadActions.Add(new(EAction.InstantiateManager, AssetBundleType.Main, "table"));
        OnEndFirstLoading();
        Assert.True(GameLoop.RunUntil(() => !PoolingInProgress, 1));
        Assert.Contains("is missing", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void A_reference_needs_a_name_and_a_type()
    {
        var pot = new BundleReference { bundleName = "pot", bundleType = AssetBundleType.Gpe };
        Finish(pot.Load());
        Assert.Equal("pot", pot.Prefab.Name);
        foreach (var wrong in new BundleReference[] { new() { bundleName = "pot" }, new() { bundleType = AssetBundleType.Gpe } })
        {
            Assert.Null(wrong.Prefab);
            wrong.PreLoad();
            Finish(wrong.Load());
            Assert.Equal(["Prefab : Try get", "PreLoad : Try preloading", "Load : Try loading"], Errors.Select(line => line[(line.IndexOf('.') + 1)..line.IndexOf(" Invalid")]));
            Errors.Clear();
        }
    }

    [Fact]
    public void A_level_has_the_heroes_of_its_form()
    {
        var roster = new SceneObject("Roster").Add<PlayerNetSpawner>();
        PlayerAndPrefabs.PlayerPrefab grown = new() { prefabAssetBundle = "robot" }, child = new() { subType = PlayerSubType.Child, prefabAssetBundle = "robot" };
        roster.defaultPlayers = [new() { prefabs = [grown, child] }];
        PlayerNetSpawner.SwitchToPlayersType(PlayerSubType.Normal);
        Assert.True(GameLoop.RunUntil(() => grown.prefab != null, 1));
        Assert.True(child.prefab == null && IsPooled("Robot", 1));
        PlayerNetSpawner.SwitchToPlayersType(PlayerSubType.Child);
        Assert.True(grown.prefab == null && child.prefab != null);
        PlayerNetSpawner.SwitchToPlayersType(PlayerSubType.Both);
        Assert.True(grown.prefab != null && child.prefab != null);
        PlayerNetSpawner.SwitchToPlayersType(PlayerSubType.None);
        Assert.True(grown.prefab != null && child.prefab == null);
    }

    [Fact]
    public void Loaders_put_copies_into_the_scene()
    {
        var holder = new SceneObject("Holder") { Active = false };
        holder.Transform.Position = new(5, 5, 0);
        var far = SceneObject.Template("Far");
        far.Transform.Position = new(70, 0, 0);
        holder.Add<NestedPrefab>().prefab = far;
        holder.Add<NestedPrefab>();
        var lamps = holder.Add<LoadAndInstantiateResourcesFile>();
        lamps.path = "Lamp";
        holder.Add<LoadAndInstantiateResourcesFile>().path = "Nothing";
        var cup = holder.Add<LoadAndInstantiateAssetBundle>();
        (cup.type, cup.assetBundleName) = (AssetBundleType.Gpe, "cup");
        holder.Active = true;
        Assert.Equal(new(5, 5, 0), Scenes.FindObject("Far(Clone)").Transform.Position);
        GameLoop.RunFor(0.3);
        lamps.LoadObject();
        GameLoop.RunFor(0.3);
        Assert.Equal((2, 1), (Count("Lamp(Clone)"), Count("cup(Clone)")));

        static int Count(string name) => Scenes.Active.Roots.Count(root => root.Name == name);
    }
}
