/// Drops a heart for each hero who is badly hurt.
public class DropHeartsActivable : Activable
{
    static readonly Vector3 Overhead = new(0, 12, 0);

    [Needed, FxName] public string heartFx = "";            // name of the effect
    public float badlyHurtRatio = 0.5f;                     // share of full health below which a hero counts as badly hurt

    public override void Activate()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && hero.HealthManager.CurrentLifeRatio < badlyHurtRatio) DropHeartFor(hero);
    }

    void DropHeartFor(Custom2DController hero) => FxSpawner.SpawnFx(heartFx, hero.GetPosition() + Overhead, effect =>
    {
        if (effect != null && effect.Get<Lume>().Is(out var lume)) lume.FlyTo(hero);
    });
}
