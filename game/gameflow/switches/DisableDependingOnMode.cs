/// Shows its targets only in some game modes.
public class DisableDependingOnMode : Behaviour
{
    public GlobalGameplayManager.GameMode[] onlyEnableInThisModes = [];
    public bool checkIsOnline;                  // only in online matches, which don't exist here
    public SceneObject[] targets = [];

    public override void OnEnabled()
    {
        var manager = GlobalGameplayManager.singleton;
        var mode = manager != null ? manager.GetCurrentGameMode() : GlobalGameplayManager.GameMode.Adventure;
        Targets.Switch(targets, !checkIsOnline && Array.IndexOf(onlyEnableInThisModes, mode) >= 0);
    }
}
