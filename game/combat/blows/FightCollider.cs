/// The part of a weapon or a projectile that hits. It hits everybody it touches, but each of them only once in a blow.
/// With `onlyHitOneTimePerTarget` off, it hits those who stay in it again and again.
/// A hit takes several frames and breaks off if this object is switched off, so the object must stay on for a while after its last hit.
public partial class FightCollider : HitCollider
{
    const float UsualStayCooldown = 0.33f;                      // seconds

    public ZCondition zCondition = new();
    public bool forceFromThisTransform;                         // with `absoluteHitForce` off: pushes victims away from this object, instead of from the attacker
    public bool onTriggerStay = true;
    public float stayCooldown;                                  // seconds
    public bool powerUpDamage;
    [AudioEvent] public string overrideSoundEvt = "";
    public float overrideStunValue = -1;                        // counts when above 0

    readonly List<Collider> inTrigger = new();
    Collider myCol;
    float currentCD;                                            // seconds until characters who are still inside are hit again

    public FightComponent FightComp { get => fightComp; set => fightComp = value; }
    public void SetFightComp(FightComponent f) => fightComp = f;

    /// Nobody is hurt while a level loads, or before its heroes are there.
    public static bool FightsHaveBegun => ScenesLoader.GetIsLoaded() && PlayerNetSpawner.MyInstance.Is(out var roster) && roster.firstPlayersAlreadySpawned;

    public override void OnEnabled()
    {
        FindAttacker();
        ForgetAttack();
        ResetFightCollider();
    }

    public override void OnStart()
    {
        myCol = Get<Collider>();
        if (stayCooldown <= 0) stayCooldown = UsualStayCooldown;
    }

    public override void ResetFightCollider()
    {
        base.ResetFightCollider();
        inTrigger.Clear();
    }

    protected override bool Notices(Collider other, bool isSolid)
    {
        if (fightComp == null) FindAttacker();
        return zCondition.CheckZOfOther(other) && base.Notices(other, isSolid);
    }

    protected override bool CanHitLayer(int layer) => base.CanHitLayer(layer) && layer != Layers.LevelDesign;

    public override void ApplyCollision(Transform other, Collider receiverCol, bool fromTriggerStay)
    {
        if (!FightsHaveBegun || fightComp == null) return;
        if (!fromTriggerStay && receiverCol != null) inTrigger.AddUniqueList(receiverCol);
        var victim = FindVictim(other, out var weakSpot);
        if (victim == null || AlreadyHit(victim)) return;
        FindAttacker();
        if (victim != fightComp && victim.Object != attachedGameObject) HitTarget(other, receiverCol, fromTriggerStay, victim, weakSpot);
    }

    public override void OnTriggerExit(Contact contact) => inTrigger.Remove(contact.Other);
    public override void OnCollisionExit(Contact contact) => inTrigger.Remove(contact.Other);

    public override void OnPhysicsStep()
    {
        if (!onTriggerStay) return;
        if (currentCD > 0)
        {
            currentCD -= Clock.Step;
            return;
        }
        currentCD = stayCooldown;
        for (int i = 0; i < inTrigger.Count; i++)
        {
            if (StillTouches(inTrigger[i])) FakeOnTriggerStay2D(inTrigger[i]);
            else inTrigger.RemoveAt(i--);
        }
    }

    bool StillTouches(Collider other) => other != null && other.IsOnAndActive && myCol != null && myCol.Enabled && myCol.IsTouching(other);

    public void FakeOnTriggerStay2D(Collider other)
    {
        if (onTriggerStay && Notices(other, isSolid: false) && CanHitLayer(other.Layer)) ApplyCollision(other.Transform, other, true);
    }

    public override bool AttackEnemy(FightComponent otherFight) => otherFight.CustomBehavior != null && !otherFight.CustomBehavior.GetIsPlayerOrControlled();

    public override float GetStunValue() => fightComp != null && overrideStunValue > 0 ? overrideStunValue : base.GetStunValue();

    // A weapon follows the rules of the running attack; a projectile has only its own.
    bool IsWeapon => fightComp != null && fightComp.attackColliders.FightColliderInAttackColliders(this);

    protected override bool HitsOncePerTarget => onlyHitOneTimePerTarget && (!IsWeapon || fightComp.CurrentAttack is { onlyHitOneTimePerTarget: true });
    protected override bool IsSpent => base.IsSpent && IsWeapon;
    protected override bool IsPowerUpDamage => powerUpDamage;
    protected override string HitSound => overrideSoundEvt;
    protected override Transform ForceOrigin => forceFromThisTransform ? Transform : base.ForceOrigin;
}
