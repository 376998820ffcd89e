namespace ScriptActions;

/// Waits until none of these characters is left. Dead ones are crossed off at once, because the pool may hand them out again.
public class WaitForControllersDeath : ScriptAction
{
    [Needed] public ScriptVariable<List<SceneObject>> enemies = new();
    public ScriptEvent onDeath;

    readonly List<CustomBehavior> watched = new();
    bool isSetUp;

    public override void OnEnter() => isSetUp = false;

    // Waits for the first frame, because another action of the state may still fill the list.
    public override void OnFrame()
    {
        if (!isSetUp) SetUp();
        watched.RemoveAll(static each => each == null || each.IsDead || !each.Object.ActiveInHierarchy);
        if (watched.Count == 0) Send(onDeath);
    }

    void SetUp()
    {
        isSetUp = true;
        watched.Clear();
        foreach (var each in enemies.value ?? [])
            if (each != null && each.Get<CustomBehavior>().Is(out var character)) watched.Add(character);
        if (watched.Count == 0) TavikDebug.DebugLogError("Go Out of WaitForControllersDeath because " + (enemies.value is null ? "NULL" : "list empty"));
    }
}
