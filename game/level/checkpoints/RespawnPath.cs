public enum RespawnMode { PreviousOne = 0, Target = 1, Triggers = 2 }

/// The safe places of a level, in order. When all heroes are down, they come back at one of them: the last one before the middle of the screen,
/// one that the level chooses, or the one whose trigger a hero touched last.
public class RespawnPath : PlayerPath, IStoreHooks, IChecked
{
    public RespawnMode respawnMode;
    public Vector2 triggerSize = new(6, 40);    // units; only used if the game has no template for triggers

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

    const float MinSidewaysDistance = 8;        // units to the side; points nearer than this lie above or below, so they don't show whether the level continues left or right

    /// Returns where the level continues from this place: 1 for right, -1 for left.
    public float DirectionOnward(Vector2 place)
    {
        for (int i = TavikPath.GetIndexOfClosest(pathPoints, place) + 1; i < pathPoints.Length; i++)
            if (MathF.Abs(pathPoints[i].X - place.X) > MinSidewaysDistance) return Sign(pathPoints[i].X - place.X);
        return 1;
    }

    public void ChangeRespawnModeToPreviousOne() => (respawnMode, targetPlayerPathIndex) = (RespawnMode.PreviousOne, -1);
    public void ChangeRespawnModeToTarget(int target) => (respawnMode, targetPlayerPathIndex) = (RespawnMode.Target, target);
    public void ChangeRespawnModeToTriggers() => respawnMode = RespawnMode.Triggers;
    public void ChangeTriggerModeIndex(int index) => targetPlayerPathIndex = index;

    public void BeforeStoring()
    {
        ConvertDrawnPoints();
        if (respawnMode == RespawnMode.Triggers) RefreshAllColliders();
        else RemoveAllCol();
    }

    public void AfterLoading() { }

    /// Puts one trigger at each point. Triggers that a designer has shaped keep their shape.
    public void RefreshAllColliders()
    {
        RemoveUnusedColliders();
        var triggers = Triggers;
        for (int index = 0; index < pathPoints.Length; index++)
        {
            if (!Array.Find(triggers, each => each.index == index).Is(out var trigger)) trigger = NewTrigger();
            (trigger.Name, trigger.index, trigger.respawnPath) = ("RespawnPathTrigger_" + index, index, this);
        }
        RefreshPositions();
    }

    ChangeRespawnPoint[] Triggers => Object.GetAllBelow<ChangeRespawnPoint>(true);

    ChangeRespawnPoint NewTrigger()
    {
        if (GlobalGameParam.singleton.Is(out var tuning) && tuning.respawnPathTriggerPrefab != null) return Copy(tuning.respawnPathTriggerPrefab, Transform).Get<ChangeRespawnPoint>();
        var zone = new SceneObject("Trigger", Transform);
        var box = zone.Add<BoxCollider>();
        (box.size, box.offset, box.IsTrigger) = (triggerSize, new(0, triggerSize.Y / 2), true);
        return zone.Add<ChangeRespawnPoint>();
    }

    public void RefreshPositions()
    {
        foreach (var trigger in Triggers)
            if (Has(trigger.index)) trigger.Transform.Position = pathPoints[trigger.index].WithZ(0);
    }

    public void RemoveUnusedColliders()
    {
        foreach (var trigger in Triggers)
            if (!Has(trigger.index)) DestroyNow(trigger.Object);
    }

    public void RemoveAllCol()
    {
        foreach (var trigger in Triggers) DestroyNow(trigger.Object);
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (pathPoints.Length == 0) yield return new(nameof(pathPoints), "is empty, so nobody can come back");
        else if (respawnMode == RespawnMode.Target && !HasTarget) yield return new(nameof(targetPlayerPathIndex), $"is {targetPlayerPathIndex}, but the path has {pathPoints.Length} points");
    }
}
