/// The Centipede's face looks on while his tail fights. Heroes' blows don't hurt the face. But if the tail misses all heroes and hits the face,
/// the Centipede loses life.
public class OnlookingFace : Behaviour
{
    [Needed] public AI2DController tail;
    [Needed] public Collider face;
    public float damage = 20;

    bool isTouched;                                             // whether the current blow touches the face now. It only hurts the face if it ends there

    public override void OnPhysicsStep()
    {
        if (tail == null) return;
        var weapon = tail.enemyFight.attackColliders.attackCol;
        if (weapon.Enabled) isTouched = weapon.DistanceTo(face).IsOverlapped;
        else if (isTouched)
        {
            isTouched = false;
            if (!tail.enemyFight.HitSomethingThisAttack) HurtCentipede();
        }
    }

    void HurtCentipede()
    {
        tail.HealthManager.ApplyDamage(damage, null);
        if (GetBelow<Animator>().Is(out var shown)) shown.Play("BigHit");
    }
}
