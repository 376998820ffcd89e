// The way back to the screen that led here.
public abstract partial class HeroPagesUI
{
    const float FadeWaitFactor = 3.5f;      // time until the screen is black, as a multiple of `loadingFadeTime`

    /// By default, players may leave at once, in case they opened the menu by mistake.
    protected virtual bool MayLeave => isInit;

    public void BackOnCharacterSel()
    {
        if (!MayLeave || menuDisable || inSubMenuTransition) return;
        Input.ConsumePresses();
        menuDisable = true;
        ToggleCharacterMenu(false);
        MenuManager.preventButtonSelection = false;
        Run(BackToPreviousMenu());
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
    }

    IEnumerator<Wait> BackToPreviousMenu()
    {
        Audio.Fire(GlobalGameParam.singleton.menu_cancelMediumSoundEvent);
        if (menuGameObject != null) menuFadeOutCoroutine = Run(FadeOutMenu());
        yield return Wait.RealSeconds(GlobalGameParam.singleton.loadingFadeTime * FadeWaitFactor);
        fadeOnExit = OpenMenuFrom is MenuSource.MainMenu or MenuSource.PauseMenu;
        Exit();
        switch (OpenMenuFrom)
        {
            case MenuSource.MainMenu:
                if (MainMenuReference != null && MainMenuReference.Get<GameModeMenu>().Is(out var title)) title.BackFromSkinSelection();
                EventManager.SendMessage(CustomMessage.CameraInit);
                break;
            case MenuSource.PauseMenu: BackToPause(); break;
            case MenuSource.FirstUnlock: PlayerUI.GetPlayerUI().BackToMap(afterLevel: true); break;
            case MenuSource.LevelSelector: PlayerUI.GetPlayerUI().BackToMap(afterLevel: false); break;
        }
    }
}
