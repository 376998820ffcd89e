namespace ScriptActions;

/// Lists the enemies.
public class GetEnemies : ScriptAction
{
    const string Asleep = "WaitToAlive";

    public ScriptVariable<List<SceneObject>> storeEnemies = new();
    public ScriptVariable<int> storeEnemiesCount = new();
    public bool waitToAliveToo;                                 // those who still sleep too
    public bool everyFrame;
    public bool inRange;                                        // only those so near to the origin, or to the script's object
    public ScriptVariable<SceneObject> origin = new();
    public ScriptVariable<float> range = new();                 // units
    public bool onlyPhysicsEnabled, onlyLavaMonster, onlyControllable;

    readonly List<SceneObject> found = new();

    public override void OnEnter()
    {
        List();
        if (!everyFrame) Finish();
    }

    public override void OnFrame() => List();

    void List()
    {
        found.Clear();
        var manager = EnemiesManager.singleton;
        foreach (var enemy in onlyLavaMonster ? manager.GetAllLavaEnemies(false) : manager.GetAllEnemies(false))
            if (enemy != null && Counts(enemy)) found.Add(enemy);
        storeEnemies.Store(found);
        storeEnemiesCount.Store(found.Count);
    }

    bool Counts(SceneObject enemy)
    {
        if (inRange && (!ObjectOf(origin).Is(out var middle) || Vector2.Distance(middle.Transform.Position.Flat(), enemy.Transform.Position.Flat()) > range.value)) return false;
        if (onlyPhysicsEnabled && (!enemy.Transform.Find("Colliders/PhysicCollider").Is(out var body) || !body.Object.ActiveInHierarchy)) return false;
        if (onlyLavaMonster) return true;
        return (!onlyControllable || enemy.Get<Custom2DController>().isControllable) && (waitToAliveToo || !enemy.Get<CustomBehavior>().IsAnimatorStateWithNameActive(Asleep));
    }
}
