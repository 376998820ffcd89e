using static FightCollider;

// How an enemy answers hits. While its armour holds, it dashes, jumps or strikes back. After too many hits in a row, it may block.
// It also strikes back at heroes who have hit its guard too often.
public partial class EnemyFight
{
    const float BeingHitTime = 0.5f;                            // seconds after a hit in which an enemy still counts as being hit
    const float HitMemory = 1.5f;                               // seconds without a hit after which a row of hits is over
    const float AttackBlockTime = 0.6f;                         // seconds for which a hero can't strike when an enemy strikes back at him
    const float UnguardedTime = 0.9f;                           // seconds for which it can't block once it begins to strike back

    // Chances, from 0 to 1.
    public float ratioRandomSpecialMoveIfInAttack = 1, randomlyDash, randomlyJumpOnHit, randomlyCounterAttackOnHit;

    public bool dashGoOppositeOfPlayer = true, counterAttackOnlyFromBack;
    public int jumpIndexLeft, jumpIndexRight, counterAttackIndex;
    public EnemyAttackSetType counterAttackType;

    public int hitsBeforeAnswer;                                // hits in a row after which even an enemy without armour blocks or strikes back; 0 means never
    public bool answersOnlyFrontHits;                           // it doesn't answer hits from behind
    public int blocksBeforeCounterAttack;                       // blocked blows in a row after which it strikes back; 0 means never
    [NotStored] public bool shrugsOffBlows;                     // blows do nothing while it makes certain attacks; thrown things still count
    public bool isAlwaysVulnerable;                             // blows count even while `shrugsOffBlows` is on
    public float counterAttackClipStart;                        // share of the attack's clip that is skipped when it strikes back, so that the warning is short

    // How far a hit spins the enemy: degrees, random extra degrees, and the seconds that the turn takes.
    public float rotationOnHit, rotationOnHitRandomBonus, rotationOnHitDuration;

    Helmet helmet;
    Armour armour;
    float lastHitAt = float.NegativeInfinity, unguardedUntil;   // on the game's clock
    int hitsInRow, blockedInRow;

    /// Whether it has just been hit. While this is on, it doesn't count as striking, so another enemy may strike too.
    public bool IsBeingHit => Clock.Now - lastHitAt < BeingHitTime;

    /// Whether the enemy is in a fight, even if it is being hit, stunned or frozen. Only then does it answer hits that hurt it, or raise its guard.
    public bool IsEngaged => controller.RigidB2D.Frozen == Freeze.All || controller.Frozen || IsIn(StateNames.Stun)
        || IsIn(StateNames.Attack) || IsIn(StateNames.FightGoNearPlayer) || IsIn(StateNames.FightKeepDistanceFromOthers) || controller.IsAnimatorStateWithTagActive("Hit");

    bool IsAnswerDue => hitsBeforeAnswer > 0 && hitsInRow >= hitsBeforeAnswer;

    protected override bool MayAnswerHit => base.MayAnswerHit || IsAnswerDue;

    public override void OnWake()
    {
        base.OnWake();
        (helmet, armour) = (Get<Helmet>(), Get<Armour>());
    }

    void ForgetHits() => (lastHitAt, unguardedUntil, hitsInRow, blockedInRow) = (float.NegativeInfinity, 0, 0, 0);

    // ---- hits that wound it

    protected override void AdjustHit(AttackValues hit, HitDoneInfo outcome)
    {
        hitsInRow = Clock.Now - lastHitAt < HitMemory ? hitsInRow + 1 : 1;
        (lastHitAt, blockedInRow) = (Clock.Now, 0);
        if (helmet != null && !IsWindingUp) helmet.OnStruck(hit);
        if (!IsWindingUp) return;
        if (helmet != null) helmet.OnCaughtOpen(hit, outcome);
        else if (!isInterruptibleDuringAttacks && !IsLiftedBy(outcome.force)) outcome.force = new(outcome.force.X / 2, 0);
    }

    internal bool AnswerHit(Vector2 attacker)
    {
        if (!IsEngaged || IsIn(StateNames.Puppet) || IsIn(StateNames.Attack) && !Dice.Shared.Chance(ratioRandomSpecialMoveIfInAttack) || !controller.IsGrounded) return false;
        if (answersOnlyFrontHits && Sign(attacker.X - Transform.Position.X) != controller.GetSpriteDirection() || !TryAnswer(attacker)) return false;
        hitsInRow = 0;
        return true;
    }

    bool TryAnswer(Vector2 attacker)
    {
        float side = Sign(attacker.X - Transform.Position.X), facing = controller.GetSpriteDirection();
        if (IsAnswerDue && TryTakeOff()) return true;
        if (IsAnswerDue && canDefend && randomlyDefend > 0)
        {
            controller.FaceClosestHero();
            controller.stateMachine.TransitionTo(StateNames.Defend);
        }
        else if (!IsIn(StateNames.Dash) && Dice.Shared.Chance(randomlyDash))
            controller.stateMachine.TransitionTo(StateNames.Dash, (int)(dashGoOppositeOfPlayer ? -side : side));
        else if (!controller.IsJumping && Dice.Shared.Chance(randomlyJumpOnHit))
            Jump(facing < 0 ? jumpIndexLeft : jumpIndexRight);
        else if (Dice.Shared.Chance(randomlyCounterAttackOnHit) && !(counterAttackOnlyFromBack && side == facing))
        {
            if (side != facing && counterAttackType != EnemyAttackSetType.OtherSide) controller.FlipCharacter(true);
            StrikeBack();
        }
        else return false;
        return true;
    }

    // An enemy that both walks and flies takes off, and answers from the air.
    bool TryTakeOff()
    {
        if (controller.stateMachine is not EnemyGroundAndAirStatemachine { haveGroundState: true } flyer) return false;
        flyer.TakeOff(fromGround: true);
        return true;
    }

    void Jump(int index) => controller.PerformJump(index, index, Quaternion.Identity, false);

    void StrikeBack() =>
        controller.stateMachine.TransitionTo(StateNames.Attack, new AttackStateParam { attackIndex = counterAttackIndex, attackSetIndex = (int)counterAttackType, randomChoose = false });

    // ---- a blow that its guard stops

    protected override bool BlocksHit(FightColliderInfo info, FightComponent attacker) =>
        base.BlocksHit(info, attacker) || IsHeroWeapon(attacker, info) && (shrugsOffBlows && !isAlwaysVulnerable || helmet != null && helmet.ShrugsOff(attacker) || armour != null && attacker is PlayerFight && armour.ShrugsOff(attacker));

    /// Keeps the enemy from blocking for a moment. Otherwise, it would never get to strike back at a hero who keeps hitting its guard.
    public void DropGuard() => unguardedUntil = Clock.Now + UnguardedTime;

    // Strikes back at once, without waiting for its turn among the enemies.
    protected override void OnHitBlocked(FightComponent attacker)
    {
        if (armour != null) armour.PushBack(attacker);
        if (blocksBeforeCounterAttack == 0 || HoldsBack || ++blockedInRow < blocksBeforeCounterAttack) return;
        blockedInRow = 0;
        if (attacker is PlayerFight hero) hero.BlockAttacks(AttackBlockTime);
        if (IsStriking || !controller.IsGrounded || TryTakeOff()) return;
        StrikeBack();
        DropGuard();
        if (counterAttackClipStart > 0 && controller.Animator.Is(out var shown)) shown.Play(StateNames.Attack, 0, counterAttackClipStart);
    }
}
