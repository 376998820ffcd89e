// The steps of a load, from the old level to the new one.
public partial class ScenesLoader
{
    const float LeastLoadingTime = 1.5f;            // real seconds that a loading screen lasts at least, because a shorter one would only flicker; not used for the first load

    IEnumerator<Wait> FirstLoading()
    {
        TavikDebug.LogLoading("ScenesLoader FirstLoading Start");
        TavikDebug.LogLoading(">>> ScenesLoader will use " + m_LoadingMethod + " Methods");
        yield return RedeemableWait.Instance;

        TavikDebug.LogLoading("AssetBundleCustomManager.OnStartFirstLoad start");
        yield return Wait.For(AssetBundleCustomManager.OnStartFirstLoading());
        TavikDebug.LogLoading("AssetBundleCustomManager.OnStartFirstLoad done");
        yield return RedeemableWait.Instance;

        foreach (var lasting in Scenes.FindAll<DontDestroyOnLoad>(inactiveToo: true)) lasting.Object.Active = true;
        while (!SaveManager.InitDone) yield return Wait.NextFrame;
        TavikDebug.LogLoading("ScenesLoader.LoadLevel start");
        yield return Wait.For(LoadLevel());
        TavikDebug.LogLoading("ScenesLoader.LoadLevel done");
        yield return RedeemableWait.Instance;

        PlayerUI.OnGameFirstLoaded();
        m_GameIsFirstLaunching = false;
        TavikDebug.LogLoading("AssetBundleCustomManager.OnEndFirstLoad start");
        AssetBundleCustomManager.OnEndFirstLoading();
        TavikDebug.LogLoading("AssetBundleCustomManager.OnEndFirstLoad done");
        yield return RedeemableWait.Instance;
        TavikDebug.LogLoading("ScenesLoader FirstLoading Done");
    }

    IEnumerator<Wait> LoadLevel()
    {
        EventManager.SendMessage(CustomMessage.StartLoadingAll);
        TavikDebug.LogLoading(">>> Start loading level " + CurrentScene + " in " + m_LoadingMethod + "!");
        yield return Wait.For(PrepareLoading(lastScene == CurrentScene));

        yield return Wait.For(AssetBundleCustomManager.LoadScene(CurrentScene));
        if (Scenes.Find(CurrentScene) is null) yield break;
        if (m_GameIsFirstLaunching) EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        yield return Wait.For(AssetBundleCustomManager.LoadDependancies(m_CurrentMapData));
        LogLoadedResources("Dependancies over");
        yield return Wait.For(AfterLoading());
        yield return Wait.For(FinalizeLoading());
        if (isLevelDamaged) yield break;

        if (!m_GameIsFirstLaunching) EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        TavikDebug.LogLoading(">>> Level " + CurrentScene + " Loaded !");
        yield return Wait.NextFrame;
        hasLoadedScene = true;
        LoadingInProgress = false;
    }

    // Removes the old level and everything it has left behind, while the loading screen hides it.
    IEnumerator<Wait> PrepareLoading(bool isReload)
    {
        m_StartLoadingTime = (float)Clock.WallTime;
        PlayerUI.OnStartLoading();
        Audio.Fire(c_Game_Map_Loading);
        if (!m_GameIsFirstLaunching) yield return Wait.Seconds(GlobalGameParam.singleton.loadingFadeTime * 2);

        Loading.HidesScene = true;
        yield return Wait.For(SynchronousLoading ? CustomSceneManager.Sync_LoadEmptyScene() : CustomSceneManager.Async_LoadEmptyScene());
        IsOldLevelLoaded = isLevelDamaged = false;
        if (!isReload) yield return Wait.For(AssetBundleCustomManager.UnloadCurrentScene());
        LogLoadedResources("ResourceLog :");
        if (m_ForceCleanOnLoad)
        {
            PlayerNetSpawner.disabledAnimators.Clear();
            LogLoadedResources("force");
            yield return RedeemableWait.Instance;
        }
        CleanUp();
        yield return NonRedeemableWait.Instance;
    }

    void CleanUp()
    {
        GcCustomBehavior.EnableGC();
        CharacterSpecificTrigger.inCameraCharacterGPE.Clear();
        CustomAnimator.AllAnimators.allAnimClipNames.Clear();
        CustomAnimator.ForgetUnreadableSkeletons();
        PlayerNetSpawner.ClearPlayerGraphics();
        PlayerNetSpawner.disabledAnimators.Clear();
        ReleasePooledFX();
        PrefabPool.OnNewSceneStartToLoad();
        if (m_GameIsFirstLaunching) return;         // only the logos were removed, and the heroes on the loading screen already move: a full collection would make them stutter
        var shared = Scenes.LoadedTexturesOf(CurrentScene);
        Resources.FreeUnused();                     // this runs a full garbage collection
        GC.KeepAlive(shared);
    }

    IEnumerator<Wait> AfterLoading()
    {
        TavikDebug.LogLoading(">>> finished loading effective wait ");
        while (PlayerNetSpawner.MyInstanceOnlyGet == null) yield return Wait.NextFrame;
        TavikDebug.LogLoading(">>> finished loading effective PlayerNetSpawner.MyInstanceOnlyGet ");
        TavikDebug.LogLoading(">>> finished loading effective Audio ");             // the audio is always ready, even without sound
        while (!m_GameIsFirstLaunching && Clock.WallTime - m_StartLoadingTime < LeastLoadingTime) yield return Wait.NextFrame;

        TimeManager.SetTimeScale(0);                // the game stands still until the time manager's next frame
        TavikDebug.LogLoading(">>> Loading over, Start post loading ");
        Audio.Fire(c_Game_Map_Init);
        TavikDebug.LogLoading("Unloading ressources done ");
        if (GlobalGameplayManager.singleton != null) GlobalGameplayManager.singleton.InitGameMode();
    }

    IEnumerator<Wait> FinalizeLoading()
    {
        while (!MeshBuilderDelayer.NothingToLoad() || !Loading.AreTexturesReady || !Loading.AreSongsReady) yield return Wait.NextFrame;
        GcCustomBehavior.EnableGC();
        if (m_GameIsFirstLaunching && CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap) GcCustomBehavior.DisableGC();
    }
}
