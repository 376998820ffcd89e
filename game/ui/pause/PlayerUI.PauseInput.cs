// The buttons that open the pause and lead back out of it. `BackButtonOverrideAndroid` handles Escape.
public partial class PlayerUI
{
    /// If set, going back in a menu calls this instead.
    public Action OverrideOnCancelInMenu { get; set; }

    InputPlayer pausedBy;

    /// The player whose buttons the pause shows; null if neither a pad nor the keyboard opened it.
    public static InputPlayer PlayerWhoPaused => PauseManager.IsPaused && instance != null ? instance.pausedBy : null;

    static bool HaveHeroesSpawned => PlayerNetSpawner.MyInstanceOnlyGet.Is(out var roster) && roster.firstPlayersAlreadySpawned;

    // Whether all heroes are beaten and the last lantern is about to bring them back.
    static bool IsReloadDue => !PlayerNetSpawner.mutexLoadLastCheckPointDelayed;

    bool MayPause => HaveHeroesSpawned && !IsReloadDue && canPause && menuManager != null && CurrentPage == null && Modal.Top == null;

    public static bool AnyPlayerInputDown(int input) => Input.AnyPressed(input);

    /// Reacts to the buttons that open or close the pause. Returns false if nobody pressed one.
    bool ListenForPause()
    {
        if (AnyPlayerInputDown(ActionId.Start) && MayPause && !PlayerNetSpawner.IsStartPressedToJoin)
        {
            pausedBy = Array.Find(Input.Players, static player => player.Pressed(ActionId.Start));
            PauseUnPause();
        }
        else if (MayGoBack && Array.Exists(Input.Players, static player => player.Pressed(ActionId.MenuCancel) && MenuInput.AcceptsPressOf(player))) CancelPauseButtonDown();
        else return false;
        Input.ConsumePresses();
        return true;
    }

    /// Listens for the pause, and for the shortcut to photo mode.
    public void PauseMenuUpdate()
    {
        if (!ListenForPause() && MayGoBack && AnyPlayerInputDown(ActionId.Select) && PhotoModeAvailable() && !IsOptionsShown()) PhotoModeDone();
    }

    public override void OnFocus(bool focused)
    {
        if (!focused && !PauseManager.IsPaused) PauseButtonDown();
    }

    public override void OnSuspend(bool suspended) => OnFocus(!suspended);

    public void PauseButtonDown()
    {
        if (!MayPause) return;
        pausedBy = Input.Keyboard.IsBeingUsed ? Array.Find(Input.Players, static player => player.HasKeyboard) : null;
        PauseUnPause();
    }

    public void ResumeButtonDown()
    {
        if (canPause && !IsInAdditionalMenu) PauseUnPause();
    }

    bool MayGoBack => PauseManager.IsPaused && CurrentPage != null && !IsInAdditionalMenu && Modal.Top == null;

    /// Goes one step back: to the first page, and from there into the game.
    public void CancelPauseButtonDown()
    {
        if (!MayGoBack) return;
        Audio.Fire(GlobalGameParam.singleton.menu_cancelMediumSoundEvent);
        if (OverrideOnCancelInMenu is { } back) back();
        else if (CurrentPage.Get<LoadMenu>().Is(out var list) && list.showCheckpoints) SelectMenu(CurrentPage);
        else if (CurrentPage != pauseMenu) ShowPausePage(pauseMenu);
        else PauseUnPause();
    }
}
