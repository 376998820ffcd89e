/// When he rages everything shakes, and once he has lost some of his life, rocks come down. His clips call it. As he gets dizzy those burst that lie about
/// from before: the last ones are still in the air, to be thrown at him.
public class ShakesTheRoof : Behaviour
{
    public SpawnGameObjectRandomActivable roof;                 // of his arena
    public Activable[] shaken = [];                             // pads and picture
    public int few = 2, many = 4;
    public float fromLife = 0.667f;                             // the share that he has left then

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
            if (things[i] != null && things[i].GetAbove<FallingRock>() is { LiesAbout: true } rock) rock.Crumble();
    }

    public void FewRocks() => Rage(few);
    public void ManyRocks() => Rage(many);

    void Rage(int rocks)
    {
        foreach (var each in shaken) Activable.Set(each, true);
        if (roof == null || !GetAbove<HealthManager>().Is(out var health) || health.CurrentLifeRatio > fromLife) return;
        roof.toSpawnCount = rocks;
        roof.SpawnObjects();
    }
}
