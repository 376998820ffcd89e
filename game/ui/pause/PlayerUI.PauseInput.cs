// What opens the pause, and what leads back out of it. Escape comes by way of `BackButtonOverrideAndroid`.
public partial class PlayerUI
{
    /// While it is set, going back in a menu means this.
    public Action OverrideOnCancelInMenu { get; set; }

    InputPlayer pausedBy;

    /// Whose buttons a pause names: null when nobody opened it by a button.
    public static InputPlayer PauseReader => PauseManager.IsPaused && instance != null ? instance.pausedBy : null;

    static bool HeroesHaveCome => PlayerNetSpawner.MyInstanceOnlyGet.Is(out var roster) && roster.firstPlayersAlreadySpawned;

    // All are beaten, and the last lantern is about to bring them back.
    static bool IsReloadDue => !PlayerNetSpawner.mutexLoadLastCheckPointDelayed;

    bool MayPause => HeroesHaveCome && !IsReloadDue && canPause && menuManager != null && CurrentPage == null && Modal.Top == null;

    public static bool AnyPlayerInputDown(int input) => Input.AnyPressed(input);

    /// False when nobody asked for anything.
    bool ListenForPause()
    {
        if (AnyPlayerInputDown(ActionId.Start) && MayPause && !PlayerNetSpawner.IsStartPressedToJoin)
        {
            pausedBy = Array.Find(Input.Players, static player => player.Pressed(ActionId.Start));
            PauseUnPause();
        }
        else if (MayGoBack && Array.Exists(Input.Players, static player => player.Pressed(ActionId.MenuCancel) && MenuInput.Hears(player))) CancelPauseButtonDown();
        else return false;
        Input.SpendPresses();
        return true;
    }

    /// The same, with the short cut to the photo mode.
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
        pausedBy = Input.Keyboard.IsUsed ? Array.Find(Input.Players, static player => player.HasKeyboard) : null;
        PauseUnPause();
    }

    public void ResumeButtonDown()
    {
        if (canPause && !IsInAdditionalMenu) PauseUnPause();
    }

    bool MayGoBack => PauseManager.IsPaused && CurrentPage != null && !IsInAdditionalMenu && Modal.Top == null;

    /// One step back: to the first page, and from there into the game.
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
