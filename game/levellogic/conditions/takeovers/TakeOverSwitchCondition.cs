/// Base of conditions that notice when heroes take over enemies from certain spawners.
public abstract class TakeOverSwitchCondition : SwitchCondition
{
    public bool triggerOnlyOnce = true;             // on: the condition stays on after the first time; off: it pulses each time
    [Needed] public SpawnerReference[] references = [];

    protected readonly HashSet<SceneObject> controlledEnemies = new();

    /// Remembers an enemy that a hero takes over, and returns true, if the enemy comes from one of the spawners in `references`.
    /// Some enemies have a twin that the hero steers instead. The spawner then lists either the enemy or the twin, so this looks for both.
    protected bool TryRecord(SceneObject enemy)
    {
        var controlled = enemy.Get<ControllableEnemy>().Is(out var controllable) ? controllable.controlledGameObject : null;
        if (!IsReferenced(enemy) && !IsReferenced(controlled)) return false;
        controlledEnemies.Add(controlled != null ? controlled : enemy);
        return true;
    }

    bool IsReferenced(SceneObject thing) => thing != null && Array.Exists(references, each => each != null && each.References.Contains(thing));
}
