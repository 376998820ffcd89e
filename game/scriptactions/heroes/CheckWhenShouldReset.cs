namespace ScriptActions;

/// Sends its event once, after a hero was put back on the level's path.
public class CheckWhenShouldReset : ScriptAction
{
    const float EventDelay = 0.8f;                              // seconds

    public ScriptEvent onShouldReset;

    DelayableManager.DelayableData delayedEvent;                // the delayed event; it is sent even if the state is left meanwhile

    public override void OnEnter() => PlayerNetSpawner.OnPlayerRespawnToRespawnPath += OnRespawn;

    public override void OnExit() => PlayerNetSpawner.OnPlayerRespawnToRespawnPath -= OnRespawn;

    void OnRespawn()
    {
        PlayerNetSpawner.OnPlayerRespawnToRespawnPath -= OnRespawn;
        delayedEvent = TavikUtility.RunAfter(() => Send(onShouldReset), EventDelay);
    }

    public override void OnStop() => TavikUtility.CancelRunAfter(delayedEvent);
}
