/// Listens for heroes who take over the enemies of some spawners.
public abstract class TakeOverSwitchCondition : SwitchCondition
{
    public bool triggerOnlyOnce = true;             // it holds from then on; else each time is a pulse
    [Needed] public SpawnerReference[] references = [];

    protected readonly HashSet<SceneObject> controlledEnemies = new();

    /// Notes what the hero steers, if the enemy is one of ours. A reference may have put that in the enemy's place already.
    protected bool Record(SceneObject enemy)
    {
        var controlled = enemy.Get<ControllableEnemy>().Is(out var controllable) ? controllable.controlledGameObject : null;
        if (!Belongs(enemy) && !Belongs(controlled)) return false;
        controlledEnemies.Add(controlled != null ? controlled : enemy);
        return true;
    }

    bool Belongs(SceneObject thing) => thing != null && Array.Exists(references, each => each != null && each.References.Contains(thing));
}
