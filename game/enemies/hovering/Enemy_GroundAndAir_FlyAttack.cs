/// An enemy aims with its whole body and drops on the hero. If it hits the ground instead, it is stuck there for a moment.
public class Enemy_GroundAndAir_FlyAttack : EnemyStrikeState
{
    const float MAX_ATTACK_TIME = 3.5f;                         // seconds
    const float AimTime = 0.5f, GroundCheckDelay = 0.5f;        // seconds for which the enemy still aims at a hero who runs on; seconds before the ground can stop the dive
    const float ArrivalDistance = 1;                            // units
    const float ClipEnd = 0.95f;
    const float RecentStrikeTime = 0.5f;                        // seconds after a blow for which a hero counts as hammering

    public float yPlayerOffset = 2;                             // units over the hero's feet at which it aims
    public float rotationSpeed = 2;                             // how quickly its body turns toward the hero: the higher, the quicker
    public bool goToGroundAtEnd;                                // it walks after the dive
    public float noMoveAfterHitGround;                          // seconds for which it is stuck
    public string fxOnTouchGround = "";

    bool stoppedFollowRot, doNothing, wasAligned, isFalling;
    float timeSinceTouchedGround;                               // seconds
    float lastStrikeByPrey;                                     // game time of the hero's last blow before the dive hit him
    Custom2DController prey;
    Vector2 playerTarget;
    Quaternion neededRot;
    CollisionAction fxOnCol;
    Action<object> hitGround;

    public override List<string> FxReferences => [fxOnTouchGround];

    /// Whether the enemy still threatens a hero. Once it has hit the ground, it no longer does, so that another enemy may strike.
    public override bool IsStrike => !doNothing;

    /// Whether its head is stuck in the ground. No blow gets it out sooner.
    public bool IsStuck { get; private set; }

    public override bool TransitionOverride(string tag) => true;

    public override void Init()
    {
        base.Init();
        doNothing = false;
    }

    public override void Enter()
    {
        (timeSinceTouchedGround, doNothing, isFalling, IsStuck) = (0, false, false, false);
        lastStrikeByPrey = float.NegativeInfinity;
        (startedAttackAnim, stoppedFollowRot, wasAligned) = (false, false, controller.alignToGround);
        controller.alignToGround = false;
        if (!controller.ClosestHero.Is(out prey))
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        Fight.ChooseAttack(-1, (int)EnemyAttackSetType.Specific, true);
        Fight.PauseAttacks(Attack.duration);
        controller.ResetTarget();
        Body.Velocity = Vector2.Zero;
        if (controller.Animator != null) controller.Animator.SetTrigger("PerformAttack");
        Aim();
        controller.SetFaceTarget(playerTarget);
        if (Attack is { waitEventForSpawnProjectile: false, projectilesInfos.Length: > 0 }) Fight.SpawnProjectile(0, Vector2.Zero);
        SaveMovementRatios();
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCanMoveTavikBox();
        fxOnCol = controller.physicCol.Object.GetOrAdd<CollisionAction>();
        fxOnCol.Init(hitGround ??= _ => HitGround(true), null, GroundCheckDelay, false, LayerGround);
        base.Enter();
    }

    void Aim()
    {
        if (prey != null) playerTarget = PlaceOf(prey) + Footing.Up * yPlayerOffset;
        controller.CanFlipCharacter = true;
        TurnTo(playerTarget.X);
        controller.CanFlipCharacter = false;
        var way = (playerTarget - Position) * controller.GetSpriteDirection();
        neededRot = Angles.PlaneRotation(Angles.OfDirection(way));
    }

    public override void UpdateState()
    {
        controller.NoUturnTime = 1;
        controller.NoGravityNextFrame = !doNothing;
        if (doNothing)
        {
            timeSinceTouchedGround += Clock.Delta;
            if (timeSinceTouchedGround > noMoveAfterHitGround) End();
            return;
        }
        if (timeSinceInState > MAX_ATTACK_TIME || controller.customAnimator != null && !controller.customAnimator.visible) HitGround(false);
        else
        {
            if (Fight.IsWindUpOver && !isFalling) BeginFall();
            if (!Fight.HitSomethingThisAttack && prey.stateMachine.IsStateActive(StateNames.Attack)) lastStrikeByPrey = Clock.Now;
            FollowMovementCurves();
            stoppedFollowRot |= timeSinceInState >= AimTime || Vector2.Distance(playerTarget, Position) <= ArrivalDistance;
            if (!stoppedFollowRot) Aim();
            base.UpdateState();
        }
    }

    public override void FixedUpdateState()
    {
        if (IsStuck) Body.Velocity = Body.Velocity with { X = 0 };
        if (doNothing) return;
        controller.NoGravityNextFrame = true;
        controller.SetRotation(Quaternion.Lerp(controller.GetRotation(), neededRot, float.Min(Clock.Step * rotationSpeed, 1)));
        if (HasPlayedThrough() || startedAttackAnim && ClipProgress > ClipEnd) End();
        else base.FixedUpdateState();
    }

    // From now on, blows can't stop the diving enemy: heroes have to step aside.
    void BeginFall()
    {
        isFalling = true;
        controller.DesactivateDamageReceiver(true);
    }

    void HitGround(bool seen)
    {
        if (doNothing || !isActive || controller.IsDead) return;
        (fxOnCol.done, doNothing) = (true, true);
        StopFlying();
        if (seen) FxSpawner.SpawnFx(fxOnTouchGround, controller, null);
        if (Fight.HitSomethingThisAttack && controller.Get<HintOnBlockedHits>().Is(out var hint)) hint.CountBlockedHit(prey.Object);
        if (noMoveAfterHitGround <= 0 || Fight.HitSomethingThisAttack && !SticksAfterHit)
        {
            End();
            return;
        }
        IsStuck = true;
        StandUp();
        controller.AnimatorPlay("Falling");
        controller.AnimatorPlay("Stuck");                       // creatures without this clip keep showing "Falling"
    }

    // Whether the enemy gets stuck even after a dive that has hit a hero. Only enemies that walk after the dive do:
    // they were in the air for long, so heroes get a chance to strike them.
    // If the hero was hammering at the enemy just before, it doesn't get stuck.
    bool SticksAfterHit => goToGroundAtEnd && Clock.Now - lastStrikeByPrey > RecentStrikeTime;

    void StopFlying()
    {
        if (isFalling) controller.ActivateDamageReceiver();
        isFalling = false;
        Body.Velocity = Vector2.Zero;
        Fight.AttackColliderOff();
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCannotMoveTavikBox();
    }

    // Called again as long as the next state is refused.
    void End()
    {
        if (controller.IsDead) return;
        if (goToGroundAtEnd)
        {
            controller.NoUturnTime = 1;
            if (!controller.IsGrounded) controller.AnimatorPlay("FlyToFalling");
            GoTo(StateNames.FightGoNearPlayer);
        }
        else ((EnemyGroundAndAirStatemachine)StateMachine).TakeOff(fromGround: false);
    }

    public override void ReceiveMessage(Enum enumValue, object value) => ShootIfAsked(enumValue, value);

    public override void Exit()
    {
        if (fxOnCol != null) fxOnCol.done = true;
        if (controller.Animator != null) controller.Animator.ResetTrigger("PerformAttack");
        (controller.CanFlipCharacter, controller.alignToGround, doNothing, IsStuck) = (true, wasAligned, false, false);
        SetMovementRatios(1);
        StopFlying();
        StandUp();
        base.Exit();
    }

    // After a dive at a ceiling, the enemy turns about its middle. If it turned about its feet, its head would end up inside the ceiling.
    void StandUp()
    {
        bool isUpward = Vector2.UnitX.Rotate(Body.Angle).Y * controller.GetSpriteDirection() > 0;
        controller.AlignAround(isUpward ? controller.visualCenterOffset : Vector2.Zero, 0, 1);
    }
}
