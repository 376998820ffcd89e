// If a level can't be loaded, players return to the title. The reason is already in the log.
public partial class ScenesLoader
{
    const string NoTitle = "The game's title can't be loaded: its content is missing or damaged. ";

    [I2Term] public const string DamagedTerm = "Title/Damaged";

    bool hasArrived, isSpoiled;

    /// Leaves a level that lacks something essential. If the level was opened directly, there is no title, so the game ends.
    public static void GiveUpLevel(string why)
    {
        if (singleton != null) singleton.isSpoiled = true;
        else App.Quit(why);
    }

    void LeaveSpoiledLevel()
    {
        if (CurrentScene == CustomSceneManager.c_MainMenuSceneName) App.Quit(NoTitle + Folders.WayOut);
        else
        {
            CustomSceneManager.ReturnToMainMenu();
            Run(TellAtTitle());
        }
    }

    static IEnumerator<Wait> TellAtTitle()
    {
        while (!LoadingFinished || !PlayerUI.IsAtTitle || PlayerUI.IsLoadingScreenUp) yield return Wait.NextFrame;
        if (OnlineWindowUI.singleton != null) OnlineWindowUI.ShowMessageWindow(DamagedTerm, okPressed: null);
    }

    /// Runs a load that always ends in a working scene. If even the title fails, the game ends.
    IEnumerator<Wait> Surely(IEnumerator<Wait> load, float frameBudget)
    {
        (LoadingInProgress, hasArrived, Loading.SecondsPerFrame) = (true, false, EagerLoading);
        bool wasTitle = load is not null && CurrentScene == CustomSceneManager.c_MainMenuSceneName;
        if (load is not null) yield return Wait.For(Caught(load, frameBudget));
        if (!hasArrived && !wasTitle)
        {
            yield return Wait.For(Caught(LoadTitle(), frameBudget));
            if (hasArrived) Run(TellAtTitle());
        }
        LoadingInProgress = OldLevelIsThere = Loading.IsHidden = m_GameIsFirstLaunching = false;
        Loading.SecondsPerFrame = QuietLoading;
        if (!hasArrived) App.Quit(NoTitle + Folders.WayOut);
    }

    IEnumerator<Wait> LoadTitle()
    {
        lastScene = CurrentScene;
        CurrentScene = CustomSceneManager.LastLoadedSceneName = CustomSceneManager.c_MainMenuSceneName;
        CustomSceneManager.UpdateMapType(CurrentScene);
        return LoadLevel();
    }

    static IEnumerator<Wait> Caught(IEnumerator<Wait> load, float frameBudget)
    {
        var steps = TavikMonoBehaviour.HandleCoroutineFast(load, frameBudget);
        while (true)
        {
            try { if (!steps.MoveNext()) yield break; }
            catch (Exception error)
            {
                TavikDebug.DebugLogException(error);
                AssetBundleCustomManager.PoolingInProgress = false;
                yield break;
            }
            yield return steps.Current;
        }
    }
}
