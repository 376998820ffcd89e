// What a hit interrupts, and which animation shows it.
public partial class Controller2DFightComponent
{
    const float HitBlendTime = 0.05f;                           // seconds

    static readonly Enum ReceivedHit = PlayerStateMachineMessage.ReceivedHit;

    bool IsAttacking => IsIn(StateNames.Attack) || IsIn(StateNames.LoopAttack) || IsIn(StateNames.SpecialAttack) || IsPlayingTag("Attack");
    bool CanReact => !IsIn(StateNames.Spawning) && !Controller2D.Invisible;

    bool IsPlayingTag(string tag) => Controller2D.IsAnimatorStateWithTagActive(tag);
    bool IsPlaying(string state) => Controller2D.IsAnimatorStateWithNameActive(state);

    public override bool InterruptSelf(Vector2 toVictim, FightComponent attackerFightCompParam, Transform attackCol)
    {
        if (attackerFightCompParam != null && !attackerFightCompParam.canInterruptAnimsOfVictims) return false;
        bool attacks = IsIn(StateNames.Attack), givesWay = !attacks || CurrentAttack is not { interuptible: false };
        if (!Controller2D.isPlayer)
        {
            bool interrupted = InterruptSelfAnim(toVictim, attackerFightCompParam, givesWay, null);
            if (interrupted && attacks) Controller2D.stateMachine.TransitionTo(StateNames.AfterAttack);
            return interrupted;
        }
        if (attacks && BreaksCombo(attackerFightCompParam) && this is PlayerFight hero)
        {
            hero.EffectiveResetAttacks();
            hero.EffectiveReadyForNextAttack(true);
        }
        if (!givesWay) return false;
        if (GlobalGameplayManager.singleton.Is(out var game)) game.ResetCombo(Controller2D.GetIdPlayerUI_ID());
        return InterruptSelfAnim(toVictim, attackerFightCompParam, true, attackCol);
    }

    // Whether the hit ends a hero's combo. Enemies can do that only from a certain blow on, which depends on their size.
    bool BreaksCombo(FightComponent attacker) => attacker != null && attacker.Controller2D != null && !attacker.IsOnHeroesSide
        && (attacker is not EnemyFight enemy || CurrentAttackIndex >= enemy.GetEnemySizeCategory().canIterruptPlayerAtCombo);

    public override bool InterruptSelfAnim(Vector2 toVictim, FightComponent attackerFightCompParam, bool canTakeNormalHits, Transform attackCol)
    {
        bool isUnshakable = Controller2D.isPlayer && Controller2D.GetPlayerPrefabType() == PlayerPrefabType.Yestin && IsIn(StateNames.PowerUp);
        if (!isInterruptible || !canAnimationBeInterruptedByHit || !CanReact || isUnshakable) return false;
        bool isOpen = isInterruptibleDuringAttacks || !IsAttacking;
        if (isOpen) SetCannotMoveAnymore();
        if (animator == null || !TavikAnimation.HasParameter(animator, animator.Parameters, "HitDirection")) return false;
        ChooseHitClip(toVictim, Dice.Shared.Int(0, Controller2D.animHitCount));
        if (Controller2D.IsDead) return false;
        SendToCharacter(ReceivedHit, attackCol != null ? attackCol.Object : null);
        return Controller2D.isPlayer ? PlayHeroReaction(toVictim, canTakeNormalHits && isOpen) : PlayEnemyReaction(toVictim, canTakeNormalHits && isOpen);
    }

    // The direction is 1 for a hit from the front.
    void ChooseHitClip(Vector2 force, int type)
    {
        animator.SetFloat("HitDirection", -Sign(force.X) * Controller2D.Facing);
        animator.SetFloat("HitType", type);
    }

    protected bool IsLiftedBy(Vector2 force) => Controller2D.yHitForceRatio > 0 && Exceeds(force.Y, Controller2D.minimumYForceForJumpHitAnim);

    static bool Exceeds(float force, float threshold) => threshold > 0 && force > threshold;

    bool PlayHeroReaction(Vector2 force, bool flinches)
    {
        var hero = Controller2D;
        if (IsPlayingTag("Hit")) return false;
        if (IsLiftedBy(force) && !hero.Pushed && !IsIn(StateNames.FlyMode))
        {
            hero.Ejected = true;
            hero.AnimatorPlay("EjectHit");
        }
        else if (!hero.IsGrounded) hero.AnimatorPlay(hero.Ejected ? "EjectedHit" : "JumpHit");
        else if (Exceeds(float.Abs(force.X), hero.minimumXForceForHitAnim)) hero.AnimatorPlay("EjectHitX");
        else if (flinches) hero.AnimatorPlay("Hit");
        else return false;
        return true;
    }

    bool PlayEnemyReaction(Vector2 force, bool flinches)
    {
        var enemy = Controller2D;
        if (IsPlaying("BreakDefend") || IsPlaying("BreakDefendPermanent") || IsPlaying("Stuck")) return false;
        animator.ResetTrigger("PerformAttack");
        animator.SetBool("IsJumping", false);
        if (enemy.IsGrounded && IsPlayingTag("ChargeStun")) enemy.AnimatorPlay("ChargeAttackStunHit");
        else if (IsLiftedBy(force)) enemy.AnimatorPlay("JumpHit");
        else if (flinches) enemy.AnimatorCrossFade(enemy.IsGrounded ? "Hit" : "AirHit", HitBlendTime);
        else return false;
        return true;
    }

    /// While its armour holds, an enemy only winces at a hit.
    public override void InterruptLightSelf(Vector2 toVictim)
    {
        if (!hasLightHitAnim || IsOnHeroesSide || animator == null || IsPlaying("LightHit") || IsAttacking || !CanReact) return;
        ChooseHitClip(toVictim, 0);
        Controller2D.AnimatorPlay("LightHit");
        SetCannotMoveAnymore();
    }

    public void SetCannotMoveAnymore()
    {
        if (!IsOnHeroesSide) Controller2D.CanChooseToMove = false;
        if (!Controller2D.AnimationEventHandler.Is(out var rootMotion)) return;
        rootMotion.ResetTavikBox();
        rootMotion.SetCannotMoveTavikBox();
    }

    /// Whether the character may answer a hit: only while its armour holds.
    protected virtual bool MayAnswerHit => !isStunnable;

    /// Lets an enemy answer the hit, and returns whether it does.
    public bool OnPlayerAttack(Custom2DController controller, Vector2 attackerPos) =>
        controller != null && controller.RigidB2D != null && controller.FightE != null && controller.FightE.AnswerHit(attackerPos);
}
