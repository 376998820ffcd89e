/// When he rages everything shakes, and once he has lost some of his life, rocks come down. His clips call it. As long as he is dizzy none lies about
/// between him and those who strike at him.
public class ShakesTheRoof : Behaviour
{
    public SpawnGameObjectRandomActivable roof;                 // of his arena
    public Activable[] shaken = [];                             // pads and picture
    public int few = 2, many = 4;
    public float fromLife = 0.667f;                             // the share that he has left then

    EnemyFight fight;

    public override void OnStart() => fight = GetAbove<EnemyFight>();

    public override void OnFrame()
    {
        if (fight.blockEveryThing) return;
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
