/// Changes at which of the level's safe places heroes come back.
public class SetRespawnModeActivable : Activable
{
    public RespawnMode modeOnActivate = RespawnMode.Target;
    public int targetIndex;
    public RespawnMode modeOnDesactivate = RespawnMode.PreviousOne;
    public int targetIndexDesactivate;

    RespawnPath respawnPath;

    public override void Activate() => SetMode(modeOnActivate, true);
    public override void Deactivate() => SetMode(modeOnDesactivate, false);

    public void SetMode(RespawnMode mode, bool activated)
    {
        if (respawnPath == null) respawnPath = Scenes.FindFirst<RespawnPath>();     // a switch may come before the first frame
        if (respawnPath == null) return;
        if (mode == RespawnMode.PreviousOne) respawnPath.ChangeRespawnModeToPreviousOne();
        else if (mode == RespawnMode.Target) respawnPath.ChangeRespawnModeToTarget(activated ? targetIndex : targetIndexDesactivate);
        else respawnPath.ChangeRespawnModeToTriggers();
    }
}
