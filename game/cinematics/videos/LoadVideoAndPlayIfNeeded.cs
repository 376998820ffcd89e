/// Loads a film as soon as the title screen opens, and shows it when it is needed. After the film, the game goes on to the map or back to the menu.
public class LoadVideoAndPlayIfNeeded : Behaviour
{
    public string path = "";                    // the resource with a `PlayVideoWhenIdle` on it or on one of its children
    public GameModeMenu toLoadIfAlreadyDisplayed;

    Routine run;
    Operation<SceneObject> load;
    SceneObject instance;
    PlayVideoWhenIdle videoPlayer;

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    SceneObject Template => load is { IsDone: true } ? load.Result : null;

    public override void OnEnabled() => LoadObject();

    public void LoadObject()
    {
        if (instance == null && Template == null && path != "") load = Resources.LoadOverFrames<SceneObject>(path);
    }

    public bool IsVideoPlaying() => videoPlayer != null && videoPlayer.isVideoPlaying;

    public void Nothing() { }

    /// Opens the map. The first time in a save, the film is shown before it.
    public void WaitForLoadedThenDisplayThenLoadMapSelector()
    {
        if (run.IsRunning) return;
        if (Save.alreadyDisplayedIntroVideo) LoadMapSelector();
        else
        {
            Save.alreadyDisplayedIntroVideo = true;
            run = Run(PlayVideoThenLoadMapSelector());
        }
    }

    public void WaitForLoadedThenDisplayThenComeBack()
    {
        if (!run.IsRunning) run = Run(PlayVideoThenComeBack());
    }

    IEnumerator<Wait> PlayVideoThenLoadMapSelector()
    {
        while (Template == null) yield return Wait.NextFrame;
        SetMusicPaused(true);
        Display(false, true);
        yield return Wait.For(WatchToTheEnd());
        LoadMapSelector();
    }

    IEnumerator<Wait> PlayVideoThenComeBack()
    {
        SetMusicPaused(true);
        while (Template == null) yield return Wait.NextFrame;
        Display(true, true);
        AllowGoingBack(false);
        yield return Wait.For(WatchToTheEnd());
        Save.alreadyDisplayedIntroVideo = true;         // so that a new game doesn't begin with the film that players have just seen
        SaveManager.SaveNormalSave();
        AllowGoingBack(true);
        SetMusicPaused(false);
    }

    IEnumerator<Wait> WatchToTheEnd()
    {
        while (!IsVideoPlaying()) yield return Wait.NextFrame;
        while (IsVideoPlaying()) yield return Wait.NextFrame;
    }

    public void Display(bool showMenuAtEnd, bool hideMenuAtStart)
    {
        if (instance == null && Template == null) return;
        bool isNew = instance == null;
        if (isNew) instance = Copy(Template);
        instance.Active = true;
        videoPlayer = instance.GetBelow<PlayVideoWhenIdle>(true);
        (videoPlayer.ShowMenuAtEnd, videoPlayer.hideMenuAtStart) = (showMenuAtEnd, hideMenuAtStart);
        if (!isNew) videoPlayer.Restart();
    }

    public void Cancel()
    {
        run.Stop();
        if (instance != null) instance.Active = false;          // this also ends its film
        AllowGoingBack(true);
    }

    void LoadMapSelector()
    {
        if (toLoadIfAlreadyDisplayed != null) toLoadIfAlreadyDisplayed.LoadMapSelector();
    }

    void AllowGoingBack(bool can)
    {
        if (toLoadIfAlreadyDisplayed != null) toLoadIfAlreadyDisplayed.canGoBackFromSubMenu = can;
    }

    void SetMusicPaused(bool isPaused)
    {
        if (toLoadIfAlreadyDisplayed == null) return;
        if (isPaused) toLoadIfAlreadyDisplayed.PauseMenuMusic();
        else toLoadIfAlreadyDisplayed.ResumeMenuMusic();
    }
}
