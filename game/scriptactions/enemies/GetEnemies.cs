namespace ScriptActions;

/// Lists the enemies.
public class GetEnemies : OneShotAction
{
    public ScriptVariable<List<SceneObject>> storeEnemies = new();
    public ScriptVariable<int> storeEnemiesCount = new();
    public bool waitToAliveToo;                                 // also lists sleeping enemies
    public bool everyFrame;
    public bool inRange;                                        // only enemies within `range` of `origin`, or of the script's object if `origin` isn't set
    public bool onlyPhysicsEnabled;                             // only enemies whose body can be touched
    public ScriptVariable<SceneObject> origin = new();
    public ScriptVariable<float> range = new();                 // units
    public bool onlyLavaMonster, onlyControllable;

    readonly List<SceneObject> found = new();

    protected override bool ActsEachFrame => everyFrame;

    protected override void Act()
    {
        found.Clear();
        var manager = EnemiesManager.singleton;
        foreach (var enemy in onlyLavaMonster ? manager.GetAllLavaEnemies(copy: false) : manager.GetAllEnemies(copy: false))
            if (enemy != null && Matches(enemy)) found.Add(enemy);
        storeEnemies.Store(found);
        storeEnemiesCount.Store(found.Count);
    }

    bool Matches(SceneObject enemy)
    {
        if (inRange && Vector2.Distance(ObjectOrOwn(origin).Transform.Position.Flat(), enemy.Transform.Position.Flat()) > range.value) return false;
        if (onlyPhysicsEnabled && enemy.Transform.Find("Colliders/PhysicCollider").Is(out var body) && !body.Object.Active) return false;
        if (onlyLavaMonster) return true;
        return (!onlyControllable || enemy.Get<Custom2DController>().isControllable) && (waitToAliveToo || !enemy.Get<CustomBehavior>().IsAnimatorStateWithNameActive(EnemyWaitForTrigger.Sleep));
    }
}
