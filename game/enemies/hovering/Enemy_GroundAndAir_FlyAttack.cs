/// It aims with all of its body and drops on the hero. If it meets the ground instead, that holds it for a moment.
public class Enemy_GroundAndAir_FlyAttack : EnemyStrikeState
{
    const float MAX_ATTACK_TIME = 3.5f;                         // seconds
    const float AimTime = 0.5f, Blind = 0.5f;                   // seconds in which it follows him, or who runs on would always be missed; and in which no ground stops it
    const float Close = 1;                                      // units
    const float ClipEnd = 0.95f;
    const float Hammering = 0.5f;                               // seconds for which who has struck counts as one who hammers

    public float yPlayerOffset = 2;                             // units over his feet
    public float rotationSpeed = 2;                             // a second
    public bool goToGroundAtEnd;                                // afterward it walks
    public float noMoveAfterHitGround;                          // seconds for which it sticks
    public string fxOnTouchGround = "";

    bool stoppedFollowRot, doNothing, aligns, falls;
    float timeSinceTouchedGround;                               // seconds
    float preyStruckAt;                                         // on the game's clock, before it hit him
    Custom2DController prey;
    Vector2 playerTarget;
    Quaternion neededRot;
    CollisionAction fxOnCol;
    Action<object> hitGround;

    public override List<string> FxReferences => [fxOnTouchGround];

    /// Once it sticks, others have their turn.
    public override bool IsStrike => !doNothing;

    /// Its head is in the ground. No blow gets it out sooner.
    public bool IsStuck { get; private set; }

    public override bool TransitionOverride(string tag) => true;

    public override void Init()
    {
        base.Init();
        doNothing = false;
    }

    public override void Enter()
    {
        (timeSinceTouchedGround, doNothing, falls, IsStuck) = (0, false, false, false);
        preyStruckAt = float.NegativeInfinity;
        (startedAttackAnim, stoppedFollowRot, aligns) = (false, false, controller.alignToGround);
        controller.alignToGround = false;
        if (!controller.ClosestHero.Is(out prey))
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        Fight.ChooseAttack(-1, (int)EnemyAttackSetType.Specific, true);
        Fight.Rest(Attack.duration);
        controller.ResetTarget();
        Body.Velocity = Vector2.Zero;
        if (controller.Animator != null) controller.Animator.SetTrigger("PerformAttack");
        Aim();
        controller.SetFaceTarget(playerTarget);
        if (Attack is { waitEventForSpawnProjectile: false, projectilesInfos.Length: > 0 }) Fight.SpawnProjectile(0, Vector2.Zero);
        NoteMovementRatios();
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCanMoveTavikBox();
        fxOnCol = controller.physicCol.Object.GetOrAdd<CollisionAction>();
        fxOnCol.Init(hitGround ??= _ => HitGround(true), null, Blind, false, LayerGround);
        base.Enter();
    }

    void Aim()
    {
        if (prey != null) playerTarget = PlaceOf(prey) + Footing.Up * yPlayerOffset;
        controller.CanFlipCharacter = true;
        TurnTo(playerTarget.X);
        controller.CanFlipCharacter = false;
        var way = (playerTarget - Position) * controller.GetSpriteDirection();
        neededRot = Angles.Flat(Angles.OfDirection(way));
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
            if (Fight.HasStruck && !falls) Fall();
            if (!Fight.HitSomethingThisAttack && prey.stateMachine.IsStateActive(StateNames.Attack)) preyStruckAt = Clock.Now;
            FollowMovementCurves();
            stoppedFollowRot |= timeSinceInState >= AimTime || Vector2.Distance(playerTarget, Position) <= Close;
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
        if (HasPlayedThrough() || startedAttackAnim && ClipTime > ClipEnd) End();
        else base.FixedUpdateState();
    }

    // No blow stops it now: one has to step aside.
    void Fall()
    {
        falls = true;
        controller.DesactivateDamageReceiver(true);
    }

    void HitGround(bool seen)
    {
        if (doNothing || !isActive || controller.IsDead) return;
        (fxOnCol.done, doNothing) = (true, true);
        StopFlying();
        if (seen) FxSpawner.SpawnFx(fxOnTouchGround, controller, null);
        if (Fight.HitSomethingThisAttack && controller.Get<HintWhenBlocked>().Is(out var hint)) hint.TellWhomItStopped(prey.Object);
        if (noMoveAfterHitGround <= 0 || Fight.HitSomethingThisAttack && !SparesWhoWasLate)
        {
            End();
            return;
        }
        IsStuck = true;
        StandUp();
        controller.AnimatorPlay("Falling");
        controller.AnimatorPlay("Stuck");                       // those who have it
    }

    // Whoever broke its fall has nothing to strike at. But one that walks is out of reach for long, so only who hammered under it has to wait.
    bool SparesWhoWasLate => goToGroundAtEnd && Clock.Now - preyStruckAt > Hammering;

    void StopFlying()
    {
        if (falls) controller.ActivateDamageReceiver();
        falls = false;
        Body.Velocity = Vector2.Zero;
        Fight.AttackColliderOff();
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCannotMoveTavikBox();
    }

    // Asked for again while it is refused.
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
        (controller.CanFlipCharacter, controller.alignToGround, doNothing, IsStuck) = (true, aligns, false, false);
        SetMovementRatios(1);
        StopFlying();
        StandUp();
        base.Exit();
    }

    // Turned about its feet under a ceiling at which it dived, its head would be behind that, and soon all of it.
    void StandUp()
    {
        bool isUpward = Vector2.UnitX.Rotate(Body.Angle).Y * controller.GetSpriteDirection() > 0;
        controller.TurnAbout(isUpward ? controller.visualCenterOffset : Vector2.Zero, 0, 1);
    }
}
