// If a level can't be loaded, players return to the title. The reason is already in the log.
public partial class ScenesLoader
{
    const string TitleMissingMessage = "The game's title can't be loaded: its content is missing or damaged. ";

    [I2Term] public const string DamagedTerm = "Title/Damaged";

    bool hasLoadedScene, isLevelDamaged;

    /// Leaves a level that lacks something essential. If the level was opened directly, there is no title, so the game ends.
    public static void AbortLevel(string why)
    {
        if (singleton != null) singleton.isLevelDamaged = true;
        else App.Quit(why);
    }

    void LeaveDamagedLevel()
    {
        if (CurrentScene == CustomSceneManager.c_MainMenuSceneName) App.Quit(TitleMissingMessage + Folders.RepairAdvice);
        else
        {
            CustomSceneManager.ReturnToMainMenu();
            Run(ReportLoadFailureAtTitle());
        }
    }

    static IEnumerator<Wait> ReportLoadFailureAtTitle()
    {
        while (!LoadingFinished || !PlayerUI.IsAtTitle || PlayerUI.IsLoadingScreenUp) yield return Wait.NextFrame;
        if (OnlineWindowUI.singleton != null) OnlineWindowUI.ShowMessageWindow(DamagedTerm, okPressed: null);
    }

    /// Runs a load that always ends in a working scene. If even the title fails, the game ends.
    IEnumerator<Wait> LoadSafely(IEnumerator<Wait> load, float frameBudget)
    {
        (LoadingInProgress, hasLoadedScene, Loading.SecondsPerFrame) = (true, false, EagerFrameBudget);
        bool wasTitle = load is not null && CurrentScene == CustomSceneManager.c_MainMenuSceneName;
        if (load is not null) yield return Wait.For(CatchErrors(load, frameBudget));
        if (!hasLoadedScene && !wasTitle)
        {
            yield return Wait.For(CatchErrors(LoadTitle(), frameBudget));
            if (hasLoadedScene) Run(ReportLoadFailureAtTitle());
        }
        LoadingInProgress = IsOldLevelLoaded = Loading.HidesScene = m_GameIsFirstLaunching = false;
        Loading.SecondsPerFrame = QuietFrameBudget;
        if (!hasLoadedScene) App.Quit(TitleMissingMessage + Folders.RepairAdvice);
    }

    IEnumerator<Wait> LoadTitle()
    {
        lastScene = CurrentScene;
        CurrentScene = CustomSceneManager.LastLoadedSceneName = CustomSceneManager.c_MainMenuSceneName;
        CustomSceneManager.UpdateMapType(CurrentScene);
        return LoadLevel();
    }

    static IEnumerator<Wait> CatchErrors(IEnumerator<Wait> load, float frameBudget)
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
