/// Changes how the level chooses the safe place where beaten heroes come back.
public class SetRespawnModeActivable : Activable, IChecked
{
    public RespawnMode modeOnActivate = RespawnMode.Target;
    public int targetIndex;
    public RespawnMode modeOnDesactivate = RespawnMode.PreviousOne;
    public int targetIndexDesactivate;

    RespawnPath respawnPath;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!Scenes.FindFirst<RespawnPath>().Is(out var path)) yield break;
        if (modeOnActivate == RespawnMode.Target && !path.Has(targetIndex)) yield return Lost(nameof(targetIndex), targetIndex);
        if (modeOnDesactivate == RespawnMode.Target && !path.Has(targetIndexDesactivate)) yield return Lost(nameof(targetIndexDesactivate), targetIndexDesactivate);
        if (path.respawnMode == RespawnMode.Triggers) yield break;
        if (modeOnActivate == RespawnMode.Triggers) yield return LacksTriggers(nameof(modeOnActivate));
        if (modeOnDesactivate == RespawnMode.Triggers) yield return LacksTriggers(nameof(modeOnDesactivate));

        Mistake LacksTriggers(string field) => new(field, "is Triggers, but only a RespawnPath that begins in this mode has triggers: set its respawnMode, too");
        Mistake Lost(string field, int index) => new(field, $"is {index}, but the level's safe places are numbered from 0 to {path.pathPoints.Length - 1}");
    }

    public override void Activate() => SetMode(modeOnActivate, true);
    public override void Deactivate() => SetMode(modeOnDesactivate, false);

    public void SetMode(RespawnMode mode, bool activated)
    {
        if (respawnPath == null) respawnPath = Scenes.FindFirst<RespawnPath>();     // a switch may activate this before the first frame
        if (respawnPath == null) return;
        if (mode == RespawnMode.PreviousOne) respawnPath.ChangeRespawnModeToPreviousOne();
        else if (mode == RespawnMode.Target) respawnPath.ChangeRespawnModeToTarget(activated ? targetIndex : targetIndexDesactivate);
        else respawnPath.ChangeRespawnModeToTriggers();
    }
}
