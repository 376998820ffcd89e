using RaskoToTavikLib;

namespace ScriptActions;

/// Finds the enemy that is nearest to something.
public class GetClosestEnemy : OneShotAction
{
    public ScriptVariable<SceneObject> referenceObject = new();
    [Needed] public ScriptVariable<SceneObject> storeEnemy = new();
    public bool waitToAliveToo;                                 // also finds sleeping enemies
    public bool everyFrame;

    readonly List<Custom2DController> candidates = new();

    protected override bool ActsEachFrame => everyFrame;

    protected override void Act()
    {
        storeEnemy.Store(null);
        if (!ObjectOf(referenceObject).Is(out var place)) return;
        candidates.Clear();
        foreach (var each in EnemiesManager.singleton.GetAllEnemies(copy: false))
            if (each != null && each.Get<Custom2DController>().Is(out var enemy) && (waitToAliveToo || enemy.GetCurrentAnimNameNoAlloc() != EnemyWaitForTrigger.Sleep)) candidates.Add(enemy);
        if (RaskoToTavikGeometry.GetClosestController(candidates, place.Transform.Position).Is(out var closest)) storeEnemy.Store(closest.Object);
    }
}
