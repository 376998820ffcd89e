/// Shows a film when nobody has touched anything for a while. Whoever presses a button is asked whether to skip it.
public class PlayVideoWhenIdle : GameStoppingVideo
{
    /// The film that was prepared last.
    public static PlayVideoWhenIdle singleton;

    public bool disableAtEnd = true;            // after the film, switches off the whole object tree; otherwise waits for the next idle time
    public bool ShowMenuAtEnd = true, hideMenuAtStart = true;
    public Animator subtitleAnimator;           // its state "Subtitles" runs with the film
    public SceneObject confirmationWindowPrefab;
    [I2Term] public string skipTitleTerm = "", YesButtonTerm = "", NoButtonTerm = "";

    [NotStored] public bool skipNext, skipWindowActive;
    [NotStored] public InGameConfirmWindow skipWindow;

    readonly List<Custom2DController> toReEnable = new();       // heroes that the film has frozen

    /// Whether the film that was prepared last has stopped the game.
    public static bool IsGameStoppedByFilm => singleton.Is(out var last) && last.IsGameStopped;

    public override void Restart()
    {
        singleton = this;
        base.Restart();
    }

    protected override IEnumerator<Wait> Display()
    {
        while (!IsGameReady) yield return Wait.NextFrame;
        var menus = PlayerUI.Current.menuManager;
        do
        {
            (skipNext, skipWindowActive, skipWindow) = (false, false, null);
            for (float left = idleTime; left > 0 || !ScenesLoader.LoadingFinished; left = IsAnybodyThere() ? idleTime : left - Clock.UnscaledDelta) yield return Wait.NextFrame;

            var menu = menus.currentMenu;
            StopGame();
            if (hideMenuAtStart) menus.HideCurrentMenu();
            var darkens = Run(FadeOverTime(0, 1));
            while (darkens.IsRunning && !skipNext)
            {
                yield return Wait.NextFrame;
                skipNext = idleTime > 0 && IsAnythingPressed();         // a film that nobody asked for and that hasn't begun yet is skipped without a question
            }
            darkens.Stop();
            if (skipNext) Input.ConsumePresses();

            if (!skipNext)
            {
                Play();
                PlaySubtitles();
                yield return Wait.NextFrame;
                Run(FadeInVideoTexture(0, 1));
            }
            while (IsShowing && !skipNext)
            {
                if (!skipWindowActive && skipWindow == null && IsAnythingPressed()) TrySkip();
                yield return Wait.NextFrame;
            }

            ContinueGame();
            if (ShowMenuAtEnd && menu != null) menus.ShowMenu(menu);
            yield return Wait.NextFrame;
            yield return Wait.For(FadeOverTime(ShowMenuAtEnd ? BlackScreenAlpha : 2, 0));
            if (blackScreen != null) blackScreen.Enabled = false;
            HideVideoImage();
        }
        while (!disableAtEnd);
        Transform.Root.Object.Active = false;
    }

    // True after any press, and while players watch a film or have a menu or question open.
    static bool IsAnybodyThere() => AnyPlayerInput() || IsGameStoppedByFilm || Modal.Top != null || PlayerUI.IsInAdditionalMenu || PlayerUI.Current.Is(out var hud) && hud.IsOptionsShown();

    public static bool AnyPlayerInput() => Input.AnyPressed();

    static bool IsAnythingPressed() => AnyPlayerInput() || Input.Touches is [{ Phase: TouchPhase.Began }, ..];

    protected override void StopGame()
    {
        base.StopGame();
        toReEnable.Clear();
        foreach (var hero in PlayerNetSpawner.SpawnedPlayersAndDeadPlayers)
        {
            if (hero.WillNeverMove) continue;
            hero.WillNeverMove = true;
            toReEnable.Add(hero);
        }
    }

    protected override void ContinueGame()
    {
        if (!IsGameStopped) return;
        base.ContinueGame();
        if (subtitleAnimator != null) subtitleAnimator.Object.Active = false;
        if (skipWindow != null) skipWindow.DestroyWindow();
        foreach (var hero in toReEnable)
            if (hero != null) hero.WillNeverMove = false;
        toReEnable.Clear();
    }

    void PlaySubtitles()
    {
        if (subtitleAnimator == null) return;
        subtitleAnimator.Object.Active = true;
        subtitleAnimator.speed = 1;
        subtitleAnimator.Play("Subtitles");
    }

    // ---- the question whether to skip the film

    public void TrySkip()
    {
        Audio.Fire(GlobalGameParam.singleton.menu_validateMediumSoundEvent);
        try { skipWindow = InGameConfirmWindow.InstantiateConfirmWindow(confirmationWindowPrefab, Transform.Root); }
        catch (Exception error) { TavikDebug.LogUIError("Cannot instantiate skip window : " + error.Message); }
        if (skipWindow == null) return;
        skipWindow.ConfirmAction += ConfirmSkip;
        skipWindow.CancelAction += CancelSkip;
        skipWindow.Init(skipTitleTerm, "", YesButtonTerm, NoButtonTerm, 200, true);
        player.Pause();
        skipWindowActive = true;
        SetSubtitleSpeed(0);
    }

    public void ConfirmSkip()
    {
        skipNext = true;
        Run(EndSkipQuestion());
        player.Hide();
    }

    public void CancelSkip()
    {
        Run(EndSkipQuestion());
        player.Resume();
    }

    // Waits a frame, or the press that answered the question would ask it again.
    IEnumerator<Wait> EndSkipQuestion()
    {
        SetSubtitleSpeed(1);
        yield return Wait.NextFrame;
        (skipWindowActive, skipWindow) = (false, null);
    }

    void SetSubtitleSpeed(float speed)
    {
        if (subtitleAnimator != null) subtitleAnimator.speed = speed;
    }
}
