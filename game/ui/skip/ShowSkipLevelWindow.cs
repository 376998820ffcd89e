/// The button that asks whether to skip the level. A heavy attack presses it.
public class ShowSkipLevelWindow : Behaviour
{
    const int ShadeOpacity = 235;

    public static bool confirmationShow;

    public override void OnFrame()
    {
        if (Input.AnyPressed(ActionId.Heavy_Attack)) ButtonShow();
    }

    /// Does nothing in a pause, because the answer would end that pause.
    public void ButtonShow()
    {
        if (!confirmationShow && !PauseManager.IsPaused) Show();
    }

    public static void Show()
    {
        var hud = PlayerUI.GetPlayerUI();
        if (!InGameConfirmWindow.InstantiateConfirmWindow(hud.confirmationWindowPrefab, hud.confirmWidowParent).Is(out var window)) return;
        PauseManager.PauseGame();
        confirmationShow = true;
        window.IgnoresHastyPresses = true;
        window.ConfirmAction += ConfirmSkipLevel;
        window.CancelAction += CancelSkipLevel;
        window.Init(GlobalGameParam.singleton.skipWindowTitle, GlobalGameParam.singleton.skipWindowDesc, null, null, ShadeOpacity, true);
    }

    /// Ends the level as if the heroes had taken its first exit that leads somewhere.
    public static void ConfirmSkipLevel()
    {
        CancelSkipLevel();
        PlayerUI.GetPlayerUI().canPause = true;
        Audio.Fire(GlobalGameParam.singleton.game_Map_Exit);
        if (Scenes.FindAll<TransitionPoint>(inactiveToo: true).FirstOrDefault(static each => each.destination is { scene.Length: > 0 }).Is(out var exit))
            GlobalGameplayManager.singleton.adventureBehavior.DisplayEndOfLevelMenu(exit.destination, doFadeIn: true, skipped: true, checkEndLevelAchievement: false);
    }

    public static void CancelSkipLevel()
    {
        confirmationShow = false;
        PauseManager.ResumeGame(true);
    }
}
