/// Pulses when a steerable enemy from one of the spawners disappears. It doesn't matter whether a hero was steering it.
public class ControlledDeathSwitchCondition : SwitchCondition
{
    [Needed] public SpawnerReference[] references = [];

    readonly HashSet<SceneObject> enemies = new();

    public override void OnEnabled()
    {
        foreach (var reference in references)
            if (reference != null) reference.AddEvent += OnSpawn;
        EventManager.AddListener(CustomMessage.EnemyUnspawned, OnEnemyDeath);
    }

    public override void OnDisabled()
    {
        foreach (var reference in references)
            if (reference != null) reference.AddEvent -= OnSpawn;
        EventManager.RemoveListener(CustomMessage.EnemyUnspawned, OnEnemyDeath);
    }

    public void OnSpawn(EngineObject spawned) => Run(AddEnemyNextFrame(spawned as SceneObject));

    /// <summary>
    /// Looks at the spawned object one frame after the event, so a `controlledGameObject` that is
    /// set later in the spawning frame is still seen.
    /// </summary>
    IEnumerator<Wait> AddEnemyNextFrame(SceneObject spawned)
    {
        yield return Wait.NextFrame;
        // Stores `controlledGameObject` rather than the spawned object, so `OnEnemyDeath` must be
        // sent that one to find a match. A spawn that is gone by now, or has no such object, is
        // left out.
        if (spawned != null && spawned.Get<ControllableEnemy>().Is(out var enemy) && enemy.controlledGameObject != null) enemies.Add(enemy.controlledGameObject);
    }

    public void OnEnemyDeath(object obj)
    {
        if (obj is not SceneObject gone) return;
        enemies.RemoveWhere(static each => each == null);
        // `Remove` is true only for a recorded enemy, so other enemies cause no pulse, nor does a
        // repeated message.
        if (enemies.Remove(gone)) OnConditionChanged(true, true);
    }
}
