/// The hero attacks. He stands still unless the clip moves him. The next attack waits for its turn; a jump or a dash breaks this one off.
public partial class PlayerState_Attack : PlayerState
{
    const float ClipEnd = 0.9f;                                 // share of the clip after which the attack is over
    const float ClipTimeout = 0.25f;                            // seconds to wait for the clip to begin; if it hasn't by then, the attack ends
    const float AirSteeringFactor = 0.5f;
    const string Release = "ReleaseSpecialAttack";

    public string fxSpecialAttack = "loadedAttack";
    public float cannotGlideAfter = 0.5f;                       // seconds

    PlayerAttack currentAttack;
    PlayerAttacksSet set;                                       // kept here, because the next set is chosen before this state ends
    bool firstFrame, startedAttackAnim, wasInAir, wasInterrupted, nextStateIsAttack, inputForNextAttackWasDone, needToResetStickForNewDash;
    PlayerAttackSetType? requestedSet;                          // the set of attacks that the player asked for next, by pressing attack with the stick in another direction
    bool specialAttackWaits;                                    // whether a special attack comes next: the player tapped its button during this attack, or during the one before
    bool isCharging;                                            // whether a special attack waits for its button to be released
    float chargeTime;                                           // seconds
    float normalXMovementRatio, normalYMovementRatio, normalGravity;
    Vector2 oldVel;

    public override List<string> FxReferences => [fxSpecialAttack];

    PlayerFight Fight => controller.FightP;
    PlayerAttackSetType? Kind => set?.type;
    bool IsCrushingAttack => Kind == PlayerAttackSetType.Crush;
    bool MayBreakOff => currentAttack.interuptibleByJumpDash || GlobalGameParam.singleton.canAlwaysDashDuringAttacks;

    bool IsPlaying(string state) => controller.IsAnimatorStateWithNameActive(state);

    /// A reset doesn't call `Exit`, so the camera is restored here, too.
    public override void Init()
    {
        base.Init();
        specialAttackWaits = false;
        RestoreCamera();
    }

    public override void Enter()
    {
        (set, currentAttack) = (Fight.currentAttackSet, Fight.CurrentPlayerAttack ?? new());
        (firstFrame, needToResetStickForNewDash) = (true, !IsDashReleased);
        startedAttackAnim = wasInterrupted = nextStateIsAttack = inputForNextAttackWasDone = false;
        requestedSet = null;
        (wasInAir, isCharging, chargeTime) = (!controller.IsGrounded, currentAttack.isSpecialAttack, 0);
        (normalXMovementRatio, normalYMovementRatio, normalGravity) = (controller.CurrentXAnimMovementRatio, controller.CurrentYAnimMovementRatio, controller.customGravity);

        controller.IsJumping = controller.CanPerformUturn = Fight.HitSomethingThisAttack = false;
        controller.EnableCollidersBoneFollowers(false);
        if (Kind is not (PlayerAttackSetType.Up or PlayerAttackSetType.UpHeavy or PlayerAttackSetType.HeavyDown)) controller.AlwaysUpdateDesiredSpeedX = true;
        if (!wasInAir) controller.BlockInputs(this);
        if (IsCrushingAttack) BeginCrush();
        controller.SetAnimatorSpeed(currentAttack.animatorSpeed);
        if (controller.AnimationEventHandler.Is(out var events)) events.ResetTavikBox();
        EventManager.SendMessage(controller.GetPosition(), CustomMessage.PlayerAttack);
        if (wasInAir) controller.RigidB2D.Velocity = Vector2.Zero;
        oldVel = controller.RigidB2D.Velocity;
        Fight.ResetLastAttackFXs();
        if (HidesHero) Hide(true);
        base.Enter();
    }

    // ---- what the buttons do

    public override void UpdateState()
    {
        if (IsPressed(InputType.grab)) playerStatemachine.walkRun.BufferMountPress();
        specialAttackWaits |= IsPressed(InputType.heavyAttack) && !wasInAir && !currentAttack.isSpecialAttack && !PauseManager.IsTimePaused;
        if (TryDash()) return;
        if (firstFrame)                                         // the press that began this attack doesn't count again
        {
            firstFrame = false;
            TryJump();
            return;
        }
        if (startedAttackAnim && (!currentAttack.isSpecialAttack || IsPlaying(Release))) FollowMovementCurves();
        if (isCharging) UpdateCharge();
        if (timeSinceInState - chargeTime > currentAttack.duration * currentAttack.maxAttackDurationRatio + currentAttack.stunPhysicDuration)
        {
            LeaveOnTimeout();
            return;
        }
        ListenForNextAttack();
        if (Fight.CanAttack && !controller.Frozen && !isCharging) StrikeAgain();
        if (TryJump()) return;
        if (IsCrushingAttack) controller.CanPerformUturn = false;
        base.UpdateState();
    }

    bool TryDash()
    {
        if (IsDashReleased) needToResetStickForNewDash = false;
        if (needToResetStickForNewDash || !MayBreakOff || !WantsDash || !IsDashReady) return false;
        wasInterrupted = true;
        controller.PerformUturn = 0;
        GoTo(StateNames.Dash);
        return !isActive;
    }

    void UpdateCharge()
    {
        isCharging = controller.IsGrounded && (PauseManager.IsTimePaused || Inputs.GetInputChargedAttackHold());
        if (isCharging)
        {
            chargeTime += Clock.Delta;
            return;
        }
        SetTrigger(Release);
        playerStatemachine.walkRun.ForgetSpecialAttackButton();
    }

    // A crush only follows the curves during its swing; after that the hero just falls.
    void FollowMovementCurves()
    {
        bool swings = !IsCrushingAttack || IsPlaying("Attack");
        float time = controller.GetAnimatorStateTime(false);
        if (Share(currentAttack.xMovement) is { } x) controller.CurrentXAnimMovementRatio = normalXMovementRatio * x;
        if (Share(currentAttack.yMovement) is { } y) controller.CurrentYAnimMovementRatio = normalYMovementRatio * y;
        if (Share(currentAttack.gravityMovement) is { } pull) controller.customGravity = normalGravity * float.Max(0, pull);

        float? Share(Curve curve) => !swings ? 1 : curve is { Count: > 0 } ? curve.At(time) : null;
    }

    void LeaveOnTimeout()
    {
        if (IsCrushingAttack)
        {
            SetTrigger("Perform_AirRecovery");
            wasInterrupted = true;
        }
        GoTo(StateNames.NormalMovement);
    }

    // After the last attack of a set, only an attack from another set can follow. Upward attacks can be repeated without end.
    void ListenForNextAttack()
    {
        bool isPressed = IsPressed(InputType.attack);
        if (isPressed)
        {
            specialAttackWaits = false;                         // the newest press counts
            var asked = Fight.RequestedSet();
            requestedSet = asked == Kind ? null : asked;
        }
        bool hasNext = Kind == PlayerAttackSetType.Up || set is not null && Array.IndexOf(set.attacks, currentAttack) < set.attacks.Length - 1;
        bool goesOn = SaveManager.GetSavedData().optionsGameValues.autoCombo ? IsPressed(InputType.attackHold) && !specialAttackWaits : inputForNextAttackWasDone;
        inputForNextAttackWasDone = hasNext && (goesOn || isPressed);
    }

    void StrikeAgain()
    {
        nextStateIsAttack = true;
        if (requestedSet is { } other && !IsCrushingAttack && !PauseManager.IsTimePaused) Fight.PerformAttack(other);
        else if (inputForNextAttackWasDone && !IsCrushingAttack && !PauseManager.IsTimePaused) Fight.PerformAttack(false, false, false);
        else if (Fight.CanPerformHeavyAttack() && !IsCrushingAttack) Fight.PerformAttack(false, true, false);
        else if (GlobalGameParam.singleton.chargedAttackAvailable && (specialAttackWaits || Inputs.GetInputChargedAttackHold()) && MayChargeAttack)
        {
            specialAttackWaits = false;
            Fight.PerformSpecialAttack();
        }
        nextStateIsAttack = false;
    }

    // A jump pressed together with the attack wins: it also ends a dive, and may go off a wall.
    bool TryJump()
    {
        if (!MayBreakOff || PauseManager.IsTimePaused || !IsPressed(InputType.jump)) return false;
        var walk = playerStatemachine.walkRun;
        bool isSamePress = timeSinceInState < PlayerState_WalkRun.SamePressTime, jumpsOffWall = !HasJumpLeft && isSamePress && !controller.isTransformation && walk.WantsWallJump();
        if (!HasJumpLeft && !jumpsOffWall)
        {
            walk.BufferJump();
            return false;
        }
        if (IsCrushingAttack && !controller.IsGrounded && !isSamePress) return false;
        wasInterrupted = true;
        if (!jumpsOffWall) PerformPressedJump();
        GoTo(StateNames.NormalMovement);
        if (jumpsOffWall) walk.AskForJump();
        return true;
    }

    // ---- the hero's body, and the end of the attack

    public override void FixedUpdateState()
    {
        bool inAttack = controller.IsAnimatorStateWithTagActive("Attack"), inAir = !controller.IsGrounded;
        float time = controller.GetAnimatorStateTime(false), horizontal = controller.FlipIfUpsideDown(Stick.X);
        controller.RecordStickPush(horizontal);
        if (startedAttackAnim && (inAir || IsCrushingAttack)) controller.NormalMovement(horizontal * AirSteeringFactor, LayerGround, false);
        startedAttackAnim |= inAttack && time < 0.5f || timeSinceInState > ClipTimeout;
        controller.DesiredSpeedX = MathF.Abs(horizontal);
        controller.SetGlindingCD(cannotGlideAfter);
        if (IsCrushingAttack) LeadCamera();

        bool isOver = startedAttackAnim && inAttack && time >= ClipEnd && controller.Animator.speed > 0 && (!IsCrushingAttack || !inAir || IsPlaying("CrushLanding"));
        if (inAttack && inAir && HangsInTheAir && timeSinceInState > currentAttack.duration + currentAttack.goOutAtkIfAirTimeBonus) End(interrupted: false);
        else if (!IsCrushingAttack && (wasInAir && !inAir || controller.IsAnimatorStateWithTagActive("Landing"))) End(interrupted: true);
        else if (isOver) End(wasInterrupted);
        else if (!startedAttackAnim || inAttack && (time <= ClipEnd || IsCrushingAttack))
        {
            if (!IsPlaying("CrushLanding")) FollowSlope(speedLimit: 0);
            base.FixedUpdateState();
        }
        else
        {
            if (currentAttack.isSpecialAttack) Fight.EffectiveResetAttacks();
            End(interrupted: true);
        }
    }

    bool HangsInTheAir => Kind is PlayerAttackSetType.Air or PlayerAttackSetType.AirHeavy or PlayerAttackSetType.AirUp;

    // If the hero lands while another attack in the air is still waiting, he makes it on the ground instead.
    void End(bool interrupted)
    {
        bool strikesOn = (inputForNextAttackWasDone || requestedSet is not null) && wasInAir && controller.IsGrounded && !IsCrushingAttack;
        wasInterrupted = interrupted;
        GoTo(StateNames.NormalMovement);
        if (strikesOn) playerStatemachine.walkRun.RememberAttack();
    }

    public override void Exit()
    {
        if (controller.IsAnimatorStateWithNameActive("ChargeSpecialAttack") || controller.IsAnimatorStateWithNameActive("HoldSpecialAttack"))
            controller.AnimatorPlay(controller.IsGrounded ? "Idle" : "Fall");       // or he would stay in the pose of winding up
        controller.EnableCollidersBoneFollowers(true);
        if (IsCrushingAttack) EndCrush();
        if (HidesHero) Hide(false);
        specialAttackWaits &= nextStateIsAttack;
        if (wasInterrupted && !nextStateIsAttack) Fight.EffectiveReadyForNextAttack(true);
        if (GlobalGameParam.singleton.resetComboMeterIfHitNothing && Fight.attackColliders.attackColFightCollider.Is(out var blow) && blow.touchCountSinceLastEnable < 1)
            GlobalGameplayManager.singleton.ResetCombo(controller.GetIdPlayerUI_ID());
        Fight.AttackColliderOff();
        TimeManager.ResetTimeScale();
        ResetAnimator();
        RestorePhysics();
        if (HidesHero) Fight.ClearLastAttackFXs();
        Fight.ResetLastAttackFXs();
        base.Exit();
    }

    void ResetAnimator()
    {
        bool forgetsTurn = !IsCrushingAttack || !controller.IsGrounded;
        if (forgetsTurn) controller.PerformUturn = 0;
        if (controller.Frozen) controller.SetOldAnimatorSpeed(1);
        else controller.SetAnimatorSpeed(1);
        if (!controller.Animator.Is(out var animator)) return;
        if (forgetsTurn) animator.ResetTrigger("Uturn");
        animator.ResetTrigger(Release);
        if (!nextStateIsAttack && !startedAttackAnim && wasInterrupted) animator.ResetTrigger("PerformAttack");      // or the clip would play by itself later
    }

    void RestorePhysics()
    {
        controller.UnblockInputs(this);
        controller.AddForceStop();
        (controller.CanPerformUturn, controller.AlwaysUpdateDesiredSpeedX, controller.customGravity) = (true, false, normalGravity);
        if (controller.AnimationEventHandler.Is(out var events)) events.SetCannotMoveTavikBox();
        controller.ResetGravityInertia();
        controller.RigidB2D.Velocity = oldVel;
        controller.DesiredSpeedX = MathF.Abs(Inputs.data.horizontal);
    }
}
