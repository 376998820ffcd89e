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
