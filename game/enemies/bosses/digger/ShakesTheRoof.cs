/// The clips of a raging boss call this: everything shakes, and once he has lost some of his life, rocks come down.
/// When he gets dizzy, rocks that already lie on the ground burst. Rocks still in the air don't, so heroes can throw those at him.
public class ShakesTheRoof : Behaviour
{
    public SpawnGameObjectRandomActivable roof;                 // drops the rocks
    public Activable[] shakenThings = [];                       // such as jump pads and the camera
    public int fewRocks = 2, manyRocks = 4;
    public float firstRocksLifeRatio = 0.667f;                  // share of his life at which the first rocks fall

    EnemyFight fight;
    bool wasDizzy;

    public override void OnStart() => fight = GetAbove<EnemyFight>();

    public override void OnFrame()
    {
        bool isDizzy = !fight.blockEveryThing, getsDizzy = isDizzy && !wasDizzy;
        wasDizzy = isDizzy;
        if (!getsDizzy) return;
        var things = GrabbableManager.allGrabable;
        for (int i = things.Count - 1; i >= 0; i--)
            if (things[i] != null && things[i].GetAbove<FallingRock>() is { IsLyingLoose: true } rock) rock.Crumble();
    }

    public void DropFewRocks() => ShakeRoof(fewRocks);
    public void DropManyRocks() => ShakeRoof(manyRocks);

    void ShakeRoof(int rocks)
    {
        foreach (var each in shakenThings) Activable.Set(each, true);
        if (roof == null || !GetAbove<HealthManager>().Is(out var health) || health.CurrentLifeRatio > firstRocksLifeRatio) return;
        roof.toSpawnCount = rocks;
        roof.SpawnObjects();
    }
}
