namespace ScriptActions;

/// Checks whether a hero is inside the script's own object, and sends the event for yes or no.
/// If no event is set for the answer, checks again until the answer is one that has an event.
public class CheckPlayersIn : ScriptAction
{
    public ScriptEvent atLeastOnePlayerEvent, noPlayersEvent;
    public float checkEvery = 0.3f;                             // seconds between checks
    public bool onlyCheckPos = true;                            // only the hero's middle counts, not his whole body
    public bool onlyMostAdvancedPlayer = true;                  // only the hero farthest along counts

    Collider zone;
    CollidingEnumerator probe;

    bool WaitsForVisitors => string.IsNullOrEmpty(noPlayersEvent.name) && !string.IsNullOrEmpty(atLeastOnePlayerEvent.name);

    public override void OnWake()
    {
        zone = Object.Get<Collider>();
        if (zone == null || !WaitsForVisitors) return;
        probe = Object.GetOrAdd<CollidingEnumerator>();
        (probe.onTrigger, probe.onCollision, probe.mask) = (true, false, LayerMask.Of(Layers.Player));
        (probe.needToBePlayerOrControlled, probe.testRootObject) = (true, true);
        Object.Layer = Layers.OnlyPlayerGround;
    }

    public override void OnEnter()
    {
        if (zone == null || Check()) return;
        if (probe != null) probe.StartCollidingEvent += OnVisitorEntered;
        else if (!string.IsNullOrEmpty(noPlayersEvent.name)) Run(CheckAgain());
    }

    public override void OnExit()
    {
        if (probe != null) probe.StartCollidingEvent -= OnVisitorEntered;
    }

    void OnVisitorEntered(SceneObject visitor)
    {
        probe.StartCollidingEvent -= OnVisitorEntered;
        Run(CheckAgain());
    }

    IEnumerator<Wait> CheckAgain()
    {
        while (true)
        {
            Check();
            yield return Wait.Seconds(checkEvery);
        }
    }

    /// Checks once whether a hero is inside, and sends the event for yes or no. Returns false if that event isn't set.
    bool Check()
    {
        var happening = IsAnybodyIn() ? atLeastOnePlayerEvent : noPlayersEvent;
        Send(happening);
        return !string.IsNullOrEmpty(happening.name);
    }

    bool IsAnybodyIn()
    {
        var first = onlyMostAdvancedPlayer && PlayerCamera.singleton.Is(out var camera) ? camera.farthestTargetController : null;
        foreach (var slot in PlayerNetSpawner.ActiveHardwareController)
            if (slot.HasLivingCharacter && (!onlyMostAdvancedPlayer || slot.spawnedPlayer == first) && IsIn(slot.spawnedPlayer)) return true;
        return false;
    }

    bool IsIn(Custom2DController hero) => !onlyCheckPos && hero.PhysicColComp is [var body, ..]
        ? body.IsTouching(zone)
        : zone.Contains(hero.GetPosition().Flat() + hero.VisualCenterOffset);
}
