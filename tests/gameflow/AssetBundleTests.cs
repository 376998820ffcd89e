using static AssetBundleCustomManager;

public class AssetBundleTests : ContentTest
{
    readonly List<string> warnings = new();

    public AssetBundleTests()
    {
        DebugParameters.LogAssetBundle = true;
        var handler = Log.Handler;
        Log.Handler = (level, format, arguments, context) =>
        {
            if (level == LogLevel.Warning) warnings.Add(string.Format(format, arguments));
            handler(level, format, arguments, context);
        };
        Build(pack =>
        {
            foreach (string name in new[] { "gpes/pot", "gpes/Cup", "enemies/wasp", "specific/ghost", "skins/red", "skins/blue" })
                pack.Bundle(name, name.StartsWith("skins") ? new TextAsset { Name = "Colour" } : SceneObject.Template(name[(name.IndexOf('/') + 1)..]));
            var nest = SceneObject.Template("nest");
            nest.Add<BundleRef>().bundleReferences = [new() { bundleType = AssetBundleType.Enemy, bundleName = "wasp" }];
            pack.Bundle("gpes/nest", nest);
        });
    }

    static void Finish(IEnumerator<Wait> steps)
    {
        var running = new SceneObject("Host").Add<OnSpawnPlayer>().Run(TavikMonoBehaviour.HandleCoroutineFast(steps));
        Assert.True(GameLoop.RunUntil(() => !running.IsRunning));
    }

    [Theory]
    [InlineData(AssetBundleType.Gpe, "pot", "gpes/pot")]
    [InlineData(AssetBundleType.Gpe, @"gpes\old\pot", "gpes/old/pot")]
    [InlineData(AssetBundleType.PvpControllable, "Wasp", "enemies/Wasp")]
    [InlineData(AssetBundleType.Player, "allskeletonsmore", "allskeletonsmore")]
    public void A_path_begins_with_the_folder_of_its_type(AssetBundleType type, string name, string path) => Assert.Equal(path, EnsureBundlePath(type, name));

    [Fact]
    public void A_template_is_loaded_once_and_stays_when_its_file_is_closed()
    {
        var pot = GetPrefab(AssetBundleType.Gpe, "pot");
        Assert.Equal("pot", pot.Name);
        Assert.Contains(warnings, line => line.Contains("Hot prefab loading of Gpe AssetBundle : gpes/pot"));
        foreach (var bundle in Bundle.Opened.ToArray()) bundle.Close();
        Assert.Same(pot, GetPrefab(AssetBundleType.Gpe, "gpes/pot"));
        Assert.Single(warnings, line => line.Contains("Hot prefab"));

        bool heard = false;
        PreloadPrefab(AssetBundleType.Gpe, "pot", () => heard = true);
        Assert.True(heard);

        EngineObject.DestroyNow(pot);
        Assert.True(GetPrefab(AssetBundleType.Gpe, "pot") != null);
    }

    [Fact]
    public void Resources_stay_open_until_they_are_released()
    {
        Finish(LoadResource(AssetBundleType.Skin, "red"));
        var red = GetResource(AssetBundleType.Skin, "red");
        Assert.True(red.IsOpen);
        Assert.DoesNotContain(warnings, line => line.Contains("Hot"));
        ReleaseResource(AssetBundleType.Skin, "red");
        Assert.False(TryGetResource(AssetBundleType.Skin, "skins/red", out _));
    }

    [Fact]
    public void A_bundle_that_is_missing_or_has_no_type_loads_nothing()
    {
        Assert.Null(GetPrefab(AssetBundleType.Gpe, "nothing"));
        Assert.Contains("Fail to load BUNDLE ! URL:", Assert.Single(Errors));
        Errors.Clear();
        Assert.Null(GetResource(AssetBundleType.BadType, "red"));
        Assert.Throws<InvalidOperationException>(() => GetFolderName((AssetBundleType)16));

        var missing = new CustomAssetBundle("gpes/nothing", AssetBundleType.Gpe);
        Finish(((ICustomAssetBundle)missing).Load());
        Assert.False(missing.keepWaiting);
        Errors.Clear();
    }

    [Fact]
    public void Changing_levels_unloads_assets_the_new_level_doesnt_list()
    {
        foreach (string name in new[] { "pot", "Cup" }) GetPrefab(AssetBundleType.Gpe, name);
        GetPrefab(AssetBundleType.Enemy, "wasp");
        GetPrefab(AssetBundleType.Specific, "ghost");
        foreach (string name in new[] { "red", "blue" }) GetResource(AssetBundleType.Skin, name);

        var map = new PerMapData("Level");
        map.gpePerMap.objects = [new() { bundleName = "Cup", prewarmNumber = 1 }];
        map.skinsPerMap.objects = [new() { bundleName = "blue" }];
        Finish(LoadDependancies(map));
        Assert.False(PoolingInProgress);
        Assert.Equal("gpes/Cup", map.gpePerMap.objects[0].bundleName);
        Assert.Equal([false, true, false, false], new[] { (AssetBundleType.Gpe, "gpes/pot"), (AssetBundleType.Gpe, "gpes/Cup"), (AssetBundleType.Enemy, "enemies/wasp"), (AssetBundleType.Specific, "specific/ghost") }
            .Select(each => TryGetPrefab(each.Item1, each.Item2, out _)));
        Assert.Equal([false, true], new[] { "skins/red", "skins/blue" }.Select(name => TryGetResource(AssetBundleType.Skin, name, out _)));
        Finish(LoadDependancies(null));
        Assert.False(PoolingInProgress);
    }

    /// Unloaded assets would have to be read again in the frame in which they first appear.
    [Fact]
    public void Assets_read_for_the_next_level_stay_loaded_with_their_dependencies()
    {
        Finish(LoadPrefab(AssetBundleType.Gpe, "nest"));
        Finish(LoadDependancies(new("Level")));
        Assert.True(TryGetPrefab(AssetBundleType.Gpe, "gpes/nest", out _) && TryGetPrefab(AssetBundleType.Enemy, "enemies/wasp", out _));
    }

    [Fact]
    public void Pooled_objects_wait_far_above_the_level()
    {
        Assert.Null(ScenesLoader.GetPoolingRoot(AssetBundleType.Enemy, false));
        new SceneObject("Loader") { Active = true }.Add<ScenesLoader>().Enabled = false;
        var enemies = ScenesLoader.GetPoolingRoot(AssetBundleType.Enemy, true);
        Assert.Equal(("AlwaysLoadedEnemy", "Pools", new Vector3(0, 20000, 0)), (enemies.Name, enemies.Parent.Name, enemies.Position));
        Assert.Equal(("BadType", new Vector3(0, 30000, 0)), (ScenesLoader.GetPoolingRoot((AssetBundleType)16, false).Name, ScenesLoader.GetPoolingRoot(AssetBundleType.BadType, false).Position));
        Assert.Same(enemies, ScenesLoader.GetPoolingRoot(AssetBundleType.Enemy, true));
    }
}
