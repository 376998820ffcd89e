public enum RespawnMode { PreviousOne = 0, Target = 1, Triggers = 2 }

/// The safe places of a level, in their order. When all heroes are down they come back at one of them:
/// the last that lies behind them, or one that the level names.
// later: drawn as a line, with a trigger at each point.
public class RespawnPath : PlayerPath
{
    public RespawnMode respawnMode;

    static RespawnPath respawnPath;

    public static RespawnPath CurrentRespawnPathOnlyGet => respawnPath;

    public static RespawnPath CurrentRespawnPath
    {
        get
        {
            if (respawnPath == null) respawnPath = Scenes.FindFirst<RespawnPath>();
            return respawnPath;
        }
    }

    public override void OnWake()
    {
        base.OnWake();
        if (startActive) respawnPath = this;
    }

    public void ChangeRespawnModeToPreviousOne() => (respawnMode, targetPlayerPathIndex) = (RespawnMode.PreviousOne, -1);
    public void ChangeRespawnModeToTarget(int target) => (respawnMode, targetPlayerPathIndex) = (RespawnMode.Target, target);
    public void ChangeRespawnModeToTriggers() => respawnMode = RespawnMode.Triggers;
    public void ChangeTriggerModeIndex(int index) => targetPlayerPathIndex = index;
}
