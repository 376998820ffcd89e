// When a level can't be loaded, players find themselves at the title. What went wrong stands in the log already.
public partial class ScenesLoader
{
    const string NoTitle = "The game's title can't be loaded: its content is missing or damaged. ";

    [I2Term] public const string DamagedTerm = "Title/Damaged";

    bool hasArrived, isSpoiled;

    /// The level lacks something that it can't be played without. One that was opened by itself has no title to go back to.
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

    /// Whatever happens, it ends in a working scene, or else the game ends.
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
