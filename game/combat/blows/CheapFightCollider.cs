/// Hits everybody it touches, but not again while they stay in it. It ignores depth, and hits even while a level loads.
public class CheapFightCollider : HitCollider
{
    public override void OnEnabled() => ResetFightCollider();
    public override void OnStart() => FindAttacker();

    protected override bool Notices(Collider other, bool isSolid) => base.Notices(other, isSolid) && (isSolid || !IsHeroFrozen);

    bool IsHeroFrozen => fightComp.Controller2D is PlayerControllerCustom hero && hero.Animator != null && hero.Animator.speed <= 0;

    public override void ApplyCollision(Transform other, Collider receiverCol, bool fromTriggerStay)
    {
        if (fightComp == null || !Object.ActiveInHierarchy) return;
        var victim = FindVictim(other, out var weakSpot);
        if (victim != null && victim != fightComp && !AlreadyHit(victim)) HitTarget(other, receiverCol, fromTriggerStay, victim, weakSpot);
    }

    public override bool AttackEnemy(FightComponent otherFight) => otherFight.Controller2D != null && !otherFight.IsOnHeroesSide;
}
