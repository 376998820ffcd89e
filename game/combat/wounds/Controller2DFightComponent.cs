using static FightCollider;

/// How a character takes a hit. First it is seen and heard, some frames later it hurts, and then it pushes.
public partial class Controller2DFightComponent : FightComponent
{
    public bool canBeGrabbed = true;
    public bool isInterruptible = true, isInterruptibleDuringAttacks = true, canAnimationBeInterruptedByHit = true;
    public bool defendCanBeBokenByHeavyAttacks = true;
    public bool airFallingAnimAfterAirHit = true;
    public bool hasLightHitAnim;                                // it flinches at hits while its armour holds
    public float minDistanceFromMeWhenAttacking = 5;            // units; victims closer than this are pushed harder
    public float maxRatioMultiplierOnCloseHitEnemies = 5;       // how much harder a hit from close by pushes this character, at most; 1 means twice as hard
    public Collider[] excludeColliderReceiver = [];
    public float graphicMoveOnHitRatio = 1;                     // factor on how far a hit shakes the character's image

    [NotStored] public Routine lastHitMoveRun;                  // runs on the game-play manager

    public bool CanAttack { get; set; } = true;

    protected bool isCountedAsBeaten;                           // a foe counts only once, even if blows still hit it afterwards, or if it gets up again

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    public override void OnStart()
    {
        base.OnStart();
        CanAttack = true;
        if (Controller2D == null) return;
        if (animator != null) animator.SetBool("AirFallingAnimAfterAirHit", airFallingAnimAfterAirHit);
        if (Controller2D.graphics != null && Controller2D.graphics.GetBelow<Collider>().Is(out var first))
        {
            if (attackColliders.attackCol == null) attackColliders.attackCol = first;
            if (attackColliders.specialAttackCol == null) attackColliders.specialAttackCol = first;
            FindFightColliders();
        }
        AttackColliderOff();
    }

    public override IEnumerator<Wait> ReceivedDamage(FightColliderInfo colliderInfo, AttackValues attackValues, HitDoneInfo hitDoneInfo, bool showFx, bool vibration)
    {
        hitDoneInfo.hitDone = CanBeReached(colliderInfo, attackValues) && attackValues.attackerFightComponent != this && TakeHitOf(attackValues.attackerFightComponent, null);
        return hitDoneInfo.hitDone ? HandleHit(colliderInfo, attackValues, hitDoneInfo, showFx, vibration) : noReaction;
    }

    IEnumerator<Wait> HandleHit(FightColliderInfo colliderInfo, AttackValues attackValues, HitDoneInfo hitDoneInfo, bool showFx, bool vibration)
    {
        (hitDoneInfo.hitBlocked, hitDoneInfo.force) = (false, attackValues.force);
        if (!attackValues.attackerFightComponent.Is(out var attacker) || attacker.CustomBehavior == null || colliderInfo.colliderTransform == null)
        {
            TavikDebug.DebugLogError("Fightcomponent.ReceivedDamage : Nothing was handled because something was not set !");
            yield break;
        }
        yield return Wait.For(HandleFxSoundAndVibrationOnHit(colliderInfo, attackValues, hitDoneInfo, showFx, vibration));
        float hurts = HitStageTime * (!Controller2D.isPlayer ? 2 : hitDoneInfo.hitBlocked ? 1 : 3);
        for (; hitDoneInfo.age < hurts; hitDoneInfo.age += Clock.Delta) yield return Wait.NextFrame;
        if (AreBothThere(attacker)) HandleDamageStunForceOnHit(colliderInfo, attackValues, hitDoneInfo);
    }

    bool CanBeReached(FightColliderInfo colliderInfo, AttackValues attackValues) =>
        CustomBehavior != null && CanReceiveDamages && CustomBehavior.canBeHit && colliderInfo is not null && attackValues is not null
        && (attackValues.receiverCollider == null || Array.IndexOf(excludeColliderReceiver, attackValues.receiverCollider) < 0);

    // After a hit, nobody can hit a hero for a while. An enemy is only safe from the attacker that has just hit it.
    // Shots count as hits by their owner; a trap without an owner counts as the attacker.
    bool TakeHitOf(FightComponent attacker, SceneObject trap)
    {
        if (!CanApplyDamage || Controller2D == null || Controller2D.IsDead || !EnemyAllyDamage(attacker)) return false;
        if (!Controller2D.isPlayer) return TryBeginHitCooldown(attacker != null ? attacker.Object : trap);
        CanApplyDamage = false;
        WaitAndSetCanApplyDamage();
        return true;
    }

    // Attacker or victim may leave the level between two frames of a hit.
    bool AreBothThere(FightComponent attacker) => this != null && attacker != null && Object.ActiveInHierarchy;

    /// Whether this attacker can hurt this character. False between heroes and the enemies that they steer,
    /// and where the level has made peace between heroes and enemies.
    public bool EnemyAllyDamage(FightComponent attackerFightCompParam)
    {
        if (attackerFightCompParam != null && attackerFightCompParam.IsOnHeroesSide && IsOnHeroesSide) return false;
        if (attackerFightCompParam == null || !EnemiesManager.singleton.Is(out var enemies) || enemies.EnemiesCanBeHit) return true;
        if (attackerFightCompParam.IsOnHeroesSide == IsOnHeroesSide) return true;
        var enemy = IsOnHeroesSide ? attackerFightCompParam.CustomBehavior : CustomBehavior;
        return enemy is not AI2DController { canBePassive: true };
    }

    public void SendPlayerHitEvent()
    {
        if (Controller2D.isPlayer) EventManager.SendMessage(Controller2D, CustomMessage.PlayerReceiveHit);
    }
}
