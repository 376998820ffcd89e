/// The hero has caught a ledge and climbs it, or a handle and hangs on it. His body passes through everything meanwhile, and a hit makes him let go.
public partial class PlayerState_GrabCorner : PlayerState
{
    const float UprightTime = 0.5f, FootIkDelay = 1;            // seconds until he hangs upright; seconds until his feet adapt to the ground again

    public Vector2 offsetFromCorner, offsetFromHandle;          // units from a corner, and from a handle, to the feet of a hero who hangs there; the sign of x doesn't matter
    public float maxGoToTargetDuration = 0.25f;                 // seconds until the hero reaches the place where he hangs
    public float noStickOnWallAfterClimb = 0.15f;               // seconds

    CornerTrigger.CornerTriggerParam corner;
    CornerTrigger cornerComponent;
    RegisterControllers platformMov;
    bool? wasAligningToGround;                                  // null unless the hero is holding on
    float wallDirection;

    public Vector2 OffsetFromCorner { get => offsetFromCorner * Size; set => offsetFromCorner = value; }
    public Vector2 OffsetFromHandle { get => offsetFromHandle * Size; set => offsetFromHandle = value; }

    public Vector2 CurrentOffset
    {
        get
        {
            var offset = corner.isCliffHanger ? OffsetFromHandle : OffsetFromCorner;
            return offset with { X = -wallDirection * MathF.Abs(offset.X) };
        }
    }

    public float EffectiveNoStickOnWallAfterClimb => corner is { overrideNoStickOnWallAfterClimb: > 0 and var own } ? own : noStickOnWallAfterClimb;

    public bool IsClimbingLedge => corner is { isCliffHanger: false };

    Vector2 Size => Vector2.Abs(controller.Transform.LocalScale.Flat());
    Vector2 CornerPoint => corner.transform.Position.Flat();
    bool IsCornerThere => cornerComponent != null && cornerComponent.IsOnAndActive && corner.transform != null;

    /// Share of the way to the corner covered in this frame or step.
    float ApproachShare => TavikGeometry.Ease(maxGoToTargetDuration > 0 ? timeSinceInState / maxGoToTargetDuration : 1);

    /// A reset doesn't call `Exit`, so the hero's usual physics is restored here, too.
    public override void Init()
    {
        base.Init();
        RestorePhysics();
    }

    public override void GetTransitionParam(object param)
    {
        if (param is not CornerTrigger.CornerTriggerParam given) return;
        corner = given;
        cornerComponent = given.cornerCompTransform != null ? given.cornerCompTransform.GetBelow<CornerTrigger>(true) : null;
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Enter()
    {
        if (!IsCornerThere)
        {
            LeaveState(null);
            return;
        }
        lastTargetPosition = CornerPoint;
        StopInTheAir();
        if (corner.isCliffHanger) controller.Run(TavikAnimation.ChangeRotationTo(controller.Transform, Quaternion.Identity, UprightTime));
        else controller.SetRotation(corner.transform.Rotation);
        FaceCorner();
        wallDirection = controller.GetSpriteDirection();
        (startedClimb, startedClimbAnim, timeSinceStartedClimb) = (false, false, 0);
        Show("ClimbCorner", false);
        Show("GrabCorner", true);
        if (corner.isCliffHanger) controller.AnimatorCrossFade("GrabHandle", 0.1f);
        else controller.AnimatorCrossFade("GrabCornerClimb", 0.1f);

        var zone = cornerComponent.Transform;
        platformMov = (zone.Parent != null ? zone.Parent : zone).Get<RegisterControllers>();
        if (platformMov != null) platformMov.AddControllerOnPlatform(controller);
        Listen(CustomMessage.PlayerHit, LeaveState);
        base.Enter();
    }

    // Holding on gives the hero back one jump and his dash.
    void StopInTheAir()
    {
        wasAligningToGround = controller.alignToGround;
        controller.alignToGround = controller.IsJumping = controller.Jumped = false;
        controller.RigidB2D.Velocity = Vector2.Zero;
        controller.ResetForceToRigidBody();
        controller.AvailableJumps = 1;
        controller.SetGlinding(false);
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        controller.ResetAvailableAirDash();
        controller.HollywoodMode = controller.DisabledGravity = true;
        controller.SetFXEmitterActive(false);
        controller.SetIkCannotBeActivated();
        controller.DesiredSpeedX = 0;
    }

    void FaceCorner()
    {
        if (corner.flipPlayerToCornerDirection && controller.GetSpriteDirection() != Sign(cornerComponent.directionSign)) controller.FlipCharacter(true);
    }

    public override void UpdateState()
    {
        if (!IsCornerThere)
        {
            LeaveState(null);
            return;
        }
        wallDirection = controller.GetSpriteDirection();
        if (!startedClimb) FollowHandle();
        FaceCorner();
        startedClimbAnim |= controller.IsAnimatorStateWithNameActive("GrabCornerClimb");
        if (startedClimb) GoOnClimbing();

        if (controller.IsAnimatorStateWithTagActive("Hit") || (startedClimb ? IsClimbOver : LosesGrip)) Drop();
        else if (!startedClimb && !PauseManager.IsTimePaused)
        {
            if (corner.isCliffHanger) ReadInputsOnHandle();
            else GoClimCorner();
        }
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (!IsCornerThere) return;
        if (startedClimb) FollowCorner();
        else ApplyWeightToCorner();
        float effort = corner.applyForceType == CornerTrigger.PlayerApplyForceToCornerTriggerType.OnlyDown ? PullOnHandle.Y : Stick.X;
        controller.DesiredSpeedX = Blend(controller.DesiredSpeedX, MathF.Abs(effort), Clock.Step * 10);
        base.FixedUpdateState();
    }

    /// When the computer plays, the hero jumps off at once.
    public override void FixedUpdatePlayerIAState()
    {
        if (!startedClimb) Inputs.SetInputValue(InputType.jump, true);
        base.FixedUpdatePlayerIAState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.ExitGrabCorner or PlayerStateMachineMessage.Teleported) GoTo(StateNames.NormalMovement);
    }

    /// Leaves this state, unless `param` reports a hit on somebody else.
    public void LeaveState(object param)
    {
        if (param is not FightComponent.HitInfo hit || hit.victim == controller.Object) GoTo(StateNames.NormalMovement);
    }

    // Lets go, without sticking to the wall beside the corner right away.
    void Drop()
    {
        controller.NoStickOnWall = EffectiveNoStickOnWallAfterClimb;
        GoTo(StateNames.NormalMovement);
    }

    public override void Exit()
    {
        if (wasAligningToGround is not null) Release();
        RestorePhysics();
        base.Exit();
    }

    void Release()
    {
        controller.ReactivateGravityAndColliders();
        if (startedClimb) StepOntoLedge();
        Show("GrabCorner", false);
        Show("ClimbCorner", false);
        controller.EnableShadow();
        if (cornerComponent != null) cornerComponent.RemovePlayer(controller);
        controller.CallLater(nameof(controller.SetIkCanBeActivated), FootIkDelay);
        controller.ResetGravityInertia();
        if (!controller.IsGrounded && platformMov != null) platformMov.RemoveControllerOnPlatform(controller);
    }

    void RestorePhysics()
    {
        if (wasAligningToGround is { } aligns)
        {
            controller.alignToGround = aligns;
            controller.SetFXEmitterActive(true);
        }
        if (startedClimb) EndRootMotion();
        (corner, cornerComponent, platformMov, wasAligningToGround, startedClimb) = (null, null, null, null, false);
    }

    /// Makes another hero, who was brought here, catch the same corner.
    public void SetOtherPlayerAttachedToSameCorner(PlayerControllerCustom other)
    {
        if (cornerComponent != null && other != null && other.cornerTriggerCheck != null) cornerComponent.AddPlayer(other.cornerTriggerCheck.Get<Collider>());
    }

    public CornerTrigger GetCornerComponentToAdd() => cornerComponent;
}
