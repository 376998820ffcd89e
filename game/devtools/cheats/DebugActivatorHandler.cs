/// Opens the developers' panel, and lets the first hero fly meanwhile.
public class DebugActivatorHandler : Behaviour
{
    const float DevelopmentHoldTime = 0.5f;

    public DebugActivatorButton[] activatorButtons = [];
    public float timeToEnableDebugMenu = 3;                     // seconds for which the button in a corner of the screen must be held
    public float timer;

    public override void OnFrame()
    {
        if (App.IsDevelopment) timeToEnableDebugMenu = DevelopmentHoldTime;
        timer = Array.Exists(activatorButtons, static button => button.pressed) ? timer + Clock.UnscaledDelta : 0;
        if (timer < timeToEnableDebugMenu) return;
        timer = 0;
        foreach (var button in activatorButtons) button.pressed = false;        // or the panel would close again if the player keeps holding the button
        TogglePanel();
    }

    public static void TogglePanel()
    {
        var panel = PlayerUI.Current.debugButtons;
        if (!PauseManager.IsTimePaused && FirstHero is { } hero && hero.stateMachine is PlayerStateMachine_Generic machine)
            machine.TransitionTo(panel.Active ? StateNames.NormalMovement : StateNames.GodMode);
        panel.Active = !panel.Active;
    }

    /// Null while nobody plays.
    public static Custom2DController FirstHero => PlayerNetSpawner.ActiveHardwareController is [{ spawnedPlayer: { } hero }, ..] && hero != null ? hero : null;
}
