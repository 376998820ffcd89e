/// Ends a level right after its last cutscene: all heroes go out at once, wherever they are, and the level isn't shown again.
public class LeaveLevelActivable : Activable
{
    [Needed] public TransitionPoint exit;

    public override void Activate()
    {
        EventManager.AddListener(CustomMessage.CinematicEnd, HideHud);      // runs after the HUD's own listener, which shows the HUD again
        Run(Leave());
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.CinematicEnd, HideHud);

    static void HideHud(object unused)
    {
        if (PlayerUI.Current.Is(out var hud)) hud.HideUI(null);
        CinematicManager.HidePromptAtOnce();
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.While(static () => CinematicManager.isInCinematic);
        PlayerCamera.singleton.SpecialFadeInCamera();           // keeps the screen dark, as at the end of the cutscene
        HideHud(null);
        exit.SendAllHeroesIn();
    }
}
