/// The Centipede's face looks on while his tail fights. A blow of the tail that lands on it hurts him: nobody but he can strike so hard.
public class OnlookingFace : Behaviour
{
    [Needed] public AI2DController tail;
    [Needed] public Transform tip;                              // of the tail
    [Needed] public Collider face;
    public float damage = 20;

    bool hasHit;                                                // with this blow

    public override void OnPhysicsStep()
    {
        if (tail == null || !tail.enemyFight.attackColliders.attackCol.Enabled)
        {
            hasHit = false;
            return;
        }
        if (hasHit || !face.Contains(tip.Position.Flat())) return;
        hasHit = true;
        tail.HealthManager.ApplyDamage(damage, null);
        if (GetBelow<Animator>().Is(out var shown)) shown.Play("BigHit");
    }
}
