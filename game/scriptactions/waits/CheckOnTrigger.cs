namespace ScriptActions;

/// Waits until somebody comes to the script's own object, or leaves it. A character with several colliders counts as one visitor.
public class CheckOnTrigger : ScriptAction, IChecked
{
    public enum CheckType { Trigger = 0, Collision = 1, Both = 2 }

    public ScriptEvent collisionEnterEvent, collisionExitEvent;
    public bool firstColliderOnly, lastColliderOnly;            // reports an arrival only if nobody else is there; reports a departure only if nobody else stays
    public ScriptVariable<SceneObject> storeGameObject = new();
    public bool sendEventOnReEnter;                             // also reports visitors who are already there when the state is entered
    public CheckType checkType;
    public ActionCollisionOptions options = new();
    public bool overrideLayerOptions = true;                    // the `CollidingEnumerator` takes its layers from the options

    readonly List<SceneObject> gameObjects = new();             // visitors who are there now
    readonly HashSet<SceneObject> checkedOnEnter = new();       // visitors already reported since the state was entered
    CollidingEnumerator colEn;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (Object.Get<Collider>() == null) yield return new(nameof(Object), "can't be touched: give it a collider");
        if (options.layers.Equals(default(LayerMask))) yield return new(nameof(options), "has no layers, so nobody counts");
    }

    public override void OnWake()
    {
        options.InitColliders(Object);
        if (Object.Get<Collider>() == null) return;
        colEn = Object.GetOrAdd<CollidingEnumerator>();
        (colEn.onTrigger, colEn.onCollision) = (checkType != CheckType.Collision, checkType != CheckType.Trigger);
        (colEn.needToBePlayerOrControlled, colEn.testRootObject) = (false, false);
        if (overrideLayerOptions) colEn.mask = options.layers;
    }

    public override void OnEnter()
    {
        if (colEn == null) return;
        colEn.StartCollidingEvent += OnVisitorEntered;
        colEn.ExitCollidingEvent += OnVisitorLeft;
        var touching = colEn.ObjectsColliding;
        for (int i = gameObjects.Count - 1; i >= 0; i--)
            if (!touching.Contains(gameObjects[i])) gameObjects.RemoveAt(i);
        foreach (var each in touching)
            if (options.CheckOptions(each)) gameObjects.AddUniqueList(CharacterOrSelf(each));
    }

    public override void OnFrame()
    {
        for (int i = gameObjects.Count - 1; i >= 0; i--)
        {
            if (gameObjects[i] == null) gameObjects.RemoveAt(i);
            else if (!gameObjects[i].ActiveInHierarchy) OnVisitorLeft(gameObjects[i]);
        }
        if (sendEventOnReEnter)
            foreach (var each in gameObjects)
                if (checkedOnEnter.Add(each) && TryReportArrival(each)) break;
        RunsEachFrame = gameObjects.Count > 0;
    }

    public override void OnExit()
    {
        checkedOnEnter.Clear();
        if (colEn == null) return;
        colEn.StartCollidingEvent -= OnVisitorEntered;
        colEn.ExitCollidingEvent -= OnVisitorLeft;
    }

    void OnVisitorEntered(SceneObject visitor)
    {
        if (visitor == null || gameObjects.Contains(CharacterOrSelf(visitor)) || !options.CheckOptions(visitor)) return;
        TryReportArrival(CharacterOrSelf(visitor));
        RunsEachFrame = true;
    }

    bool TryReportArrival(SceneObject visitor)
    {
        gameObjects.AddUniqueList(visitor);
        return (!firstColliderOnly || gameObjects.Count == 1) && StoreVisitorAndSend(visitor, collisionEnterEvent);
    }

    // A visitor who is switched off always counts as gone, because the options can't be checked for him any more.
    void OnVisitorLeft(SceneObject visitor)
    {
        if (visitor == null || !gameObjects.Contains(CharacterOrSelf(visitor)) || visitor.ActiveInHierarchy && !options.CheckOptions(visitor)) return;
        if (!lastColliderOnly || gameObjects.Count == 1) StoreVisitorAndSend(CharacterOrSelf(visitor), collisionExitEvent);
        Machine.Run(RemoveAfterFrame(CharacterOrSelf(visitor)));
    }

    // A visitor still counts in the frame in which he leaves.
    IEnumerator<Wait> RemoveAfterFrame(SceneObject visitor)
    {
        yield return Wait.NextFrame;
        gameObjects.Remove(visitor);
    }

    bool StoreVisitorAndSend(SceneObject visitor, ScriptEvent happening)
    {
        storeGameObject.Store(visitor.GetAbove<CustomBehavior>().Is(out var character) ? character.Object : visitor);
        return Send(happening);
    }

    static SceneObject CharacterOrSelf(SceneObject visitor)
    {
        var root = visitor.Transform.Root.Object;
        return root.Get<Custom2DController>() != null ? root : visitor;
    }
}
