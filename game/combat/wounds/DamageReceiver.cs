/// A weak spot away from its character: hits on it count for the character.
public class DamageReceiver : Behaviour
{
    public LayerMask shouldBeHitBy;
    public FightComponent fightComp;
    public string additionnalFxOnMeOnHit;

    /// Returns the weak spot on that object; null if there is none, or if hits from that layer don't count.
    public static DamageReceiver On(Component touched, int hittingLayer) =>
        touched.Get<DamageReceiver>().Is(out var spot) && spot.shouldBeHitBy.Has(hittingLayer) && spot.fightComp != null ? spot : null;

    public void SpawnFxOnMe()
    {
        if (!string.IsNullOrEmpty(additionnalFxOnMeOnHit)) FxSpawner.SpawnFx(additionnalFxOnMeOnHit, Transform.Position, Transform.Rotation, null);
    }
}
