/// After the last scene of a level its heroes go out at once, wherever they stand. The level isn't seen again.
public class LeaveLevelActivable : Activable
{
    [Needed] public TransitionPoint exit;

    public override void Activate()
    {
        EventManager.AddListener(CustomMessage.CinematicEnd, HideHud);      // heard after the HUD, which comes back then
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
        PlayerCamera.singleton.SpecialFadeInCamera();           // the scene's own dark stays
        HideHud(null);
        exit.FetchAll();
    }
}
