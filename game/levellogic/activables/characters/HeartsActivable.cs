/// Lets one heart fall over each hero who is badly hurt.
public class HeartsActivable : Activable, IFxReferences
{
    static readonly Vector3 Overhead = new(0, 12, 0);

    [Needed, FxName] public string heart = "";              // the effect
    public float below = 0.5f;                      // the share of his life

    public List<string> FxReferences => [heart];

    public override void Activate()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && hero.HealthManager.CurrentLifeRatio < below) Drop(hero);
    }

    void Drop(Custom2DController hero) => FxSpawner.SpawnFx(heart, hero.GetPosition() + Overhead, effect =>
    {
        if (effect != null && effect.Get<Lume>().Is(out var lume)) lume.FlyTo(hero);
    });
}
