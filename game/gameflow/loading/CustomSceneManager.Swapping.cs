// Replaces one scene by another: the new one is loaded first, then the old one is removed.
public static partial class CustomSceneManager
{
    /// The old scene stays when the new one can't be loaded.
    public static IEnumerator<Wait> Async_LoadScene(string _SceneName, bool _SendLoadedEvent)
    {
        TavikDebug.LogLoading("Start loading scene " + _SceneName);
        yield return RedeemableWait.Instance;
        var old = Scenes.Active;
        if (!TryLoad(_SceneName, "Async_LoadScene", out var loading)) yield break;
        loading.MayFinish = false;
        while (loading.Progress < 0.9f) yield return Wait.NextFrame;
        if (loading.Error is null) yield return Wait.For(PreloadReferences(loading.Result));
        loading.MayFinish = true;
        yield return Wait.For(loading);
        if (LogIfFailed(loading, "Async_LoadScene")) yield break;
        TavikDebug.LogLoading("Loading scene " + _SceneName + " done !");
        yield return Wait.For(Replace(old, _SendLoadedEvent));
    }

    static IEnumerator<Wait> PreloadReferences(Scene scene)
    {
        foreach (var root in scene.Roots) yield return Wait.For(AssetBundleCustomManager.PreloadReferences(root));
    }

    public static IEnumerator<Wait> Sync_LoadScene(string _SceneName, bool _SendLoadedEvent)
    {
        TavikDebug.LogLoading("Start loading scene " + _SceneName);
        yield return RedeemableWait.Instance;
        var old = Scenes.Active;
        if (!TryLoadNow(_SceneName, "Sync_LoadScene")) yield break;
        TavikDebug.LogLoading("Loading scene " + _SceneName + " done !");
        yield return Wait.For(Replace(old, _SendLoadedEvent));
    }

    static IEnumerator<Wait> Replace(Scene old, bool sendsEvent)
    {
        yield return RedeemableWait.Instance;
        yield return Wait.For(Scenes.UnloadOverFrames(old));
        TavikDebug.LogLoading("unloading scene " + old.Name + " done !");
        yield return RedeemableWait.Instance;
        if (sendsEvent) EventManager.SendMessage(CustomMessage.SceneLoaded);
    }

    /// Removes the old scene even if the empty one can't be loaded, because no scene at all is just as empty.
    public static IEnumerator<Wait> Async_LoadEmptyScene()
    {
        TavikDebug.LogLoading("Start loading scene Empty Scene !");
        yield return RedeemableWait.Instance;
        var old = Scenes.Active;
        if (TryLoad(EmptySceneName, "Async_LoadEmptyScene", out var loading))
        {
            yield return Wait.For(loading);
            LogIfFailed(loading, "Async_LoadEmptyScene");
        }
        yield return Wait.For(UnloadOldScene(old));
    }

    public static IEnumerator<Wait> Sync_LoadEmptyScene()
    {
        TavikDebug.LogLoading("Start loading scene Empty Scene !");
        yield return RedeemableWait.Instance;
        var old = Scenes.Active;
        TryLoadNow(EmptySceneName, "Sync_LoadEmptyScene");
        yield return Wait.For(UnloadOldScene(old));
    }

    static IEnumerator<Wait> UnloadOldScene(Scene old)
    {
        TavikDebug.LogLoading("Loading Empty scene done !");
        yield return RedeemableWait.Instance;
        yield return Wait.For(Scenes.UnloadOverFrames(old));
        TavikDebug.LogLoading("Unloading scene " + old.Name + " done !");
        yield return RedeemableWait.Instance;
    }

    static bool TryLoad(string scene, string routine, out Operation<Scene> loading)
    {
        loading = null;
        try { loading = Scenes.LoadOverFrames(scene, onTop: true); }
        catch (Exception error) { LogLoadingError(routine, error); }
        return loading is not null;
    }

    static bool TryLoadNow(string scene, string routine)
    {
        try
        {
            Scenes.Load(scene, onTop: true);
            return true;
        }
        catch (Exception error)
        {
            LogLoadingError(routine, error);
            return false;
        }
    }

    static bool LogIfFailed(Operation<Scene> loading, string routine)
    {
        if (loading.Error is not null) LogLoadingError(routine, loading.Error);
        return loading.Error is not null;
    }

    static void LogLoadingError(string routine, Exception error) => TavikDebug.DebugLogError($"(Loading)error {routine} " + error.Message);
}
