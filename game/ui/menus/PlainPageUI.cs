/// A page of the pause that fills the screen and asks nothing: players read it, try its buttons, and go back.
public class PlainPageUI : AdditionalMenuUI
{
    static readonly Vector3 farAway = new(-100000, -100000, 0);

    public Selectable firstSelected;

    bool isOpen;

    public override void Init()
    {
        Transform.Position = farAway;
        base.Init();
        isOpen = true;
        if (firstSelected != null) firstSelected.Select();
    }

    public override void OnFrame()
    {
        if (Input.AnyPressed(ActionId.MenuCancel) && Modal.Top == null) GoBack();
    }

    public void GoBack()
    {
        if (!isOpen) return;
        isOpen = false;
        Input.ConsumePresses();
        Audio.Fire(GlobalGameParam.singleton.menu_cancelMediumSoundEvent);
        Run(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        menuGameObject.GetOrAdd<CanvasGroup>().takesInput = false;
        menuFadeOutCoroutine = Run(FadeOutMenu());
        yield return Wait.RealSeconds(MENU_FADEOUT_DURATION);
        Exit();
        var hud = PlayerUI.GetPlayerUI();
        if (PauseManager.IsPaused)
        {
            PauseManager.ResumeGame(true);      // a game that is still paused can't be paused again
            hud.EffectivePausePlayerUI(extraMenu: hud.lastMenu != null && hud.lastMenu == hud.extraPauseMenu, fromAdditionalMenu: true);
        }
        else hud.SelectMenu(hud.lastMenu);
    }
}
