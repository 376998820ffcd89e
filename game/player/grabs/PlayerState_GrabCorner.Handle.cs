using static CornerTrigger.PlayerApplyForceToCornerTriggerType;

// Hanging on a handle. The hero swings the handle with the stick, and keeps its speed when he jumps off.
// If the handle hangs on a platform that can tilt, his weight tilts the platform.
public partial class PlayerState_GrabCorner
{
    const int JumpIndexFromHandle = 3;                          // index among the hero's jumps
    const float TurningStickTilt = 0.75f, DroppingStickTilt = -0.9f;
    const float SwingPushTime = 0.5f;                           // seconds for which the handle's speed still drives the hero after he has jumped off

    void FollowHandle()
    {
        var place = controller.GetTransformPosition();
        var wanted = CornerPoint + Vector2.Transform(CurrentOffset, controller.GetTransformRotation());
        controller.SetTransformPosition(Blend(place.Flat(), wanted, ApproachShare).WithZ(place.Z));
    }

    bool LosesGrip => !corner.canFlipDuringGrabState && corner.flipPlayerToCornerDirection
        && (controller.GetSpriteDirection() != wallDirection || Stick.Y <= DroppingStickTilt || !PauseManager.IsTimePaused && IsPressed(InputType.grab));

    void ReadInputsOnHandle()
    {
        if (controller.EnableInputs && IsPressed(InputType.jump)) JumpOff(corner.applyPlayerForceToRigidbody);
        else if (IsPressed(InputType.grab)) Drop();
        else if (WantsToTurn) controller.EffectivePerformUturn();
    }

    // On a swinging handle, the hero turns to the side to which the stick is pushed. On a firm one, he turns to the other side, as he does on a wall.
    bool WantsToTurn => corner.canFlipDuringGrabState && controller.CanPerformUturn && controller.PerformUturn <= 0 && MathF.Abs(Stick.X) > TurningStickTilt
        && Sign(Stick.X) == controller.GetSpriteDirection() == (corner.applyPlayerForceToRigidbody == null);

    void JumpOff(RigidBody swing)
    {
        playerStatemachine.walkRun.NoteJumpTime();
        controller.IsJumping = true;
        controller.PerformJump(JumpIndexFromHandle, 0, Quaternion.Identity, false);
        controller.NoGravityNextFrame = true;
        Drop();
        if (swing == null) return;

        controller.RigidB2D.Velocity = swing.Velocity;
        var push = swing.Velocity * GlobalGameParam.singleton.forceOnLeaveCliffHangerRatio;
        push.Y = float.Max(push.Y, 0);
        controller.AddForceToRigidBodyImpulse(push);
        controller.Run(RaskoToTavikLib.RaskoToTavikAnimation.ApplyForce(controller, push * controller.RigidB2D.Drag, SwingPushTime));
    }

    void ApplyWeightToCorner()
    {
        if (!controller.IsJumping && FindTiltingPlatform().Is(out var platform))
            platform.AddForceAtPosition(-Vector2.UnitY * (Clock.Step * 50 * platform.rotationSpeed * controller.RigidB2D.Mass), CornerPoint);
        if (corner.applyPlayerForceToRigidbody == null || !controller.EnableInputs) return;
        lastTargetPosition = CornerPoint;
        if (!Same(PullOnHandle, Vector2.Zero)) corner.applyPlayerForceToRigidbody.AddForceAt(PullOnHandle * corner.forceDuringGrabCornerStateRatio, CornerPoint);
    }

    UnstablePlatform FindTiltingPlatform()
    {
        for (var above = cornerComponent.Transform; above != null; above = above.Parent)
            if (above.Tag == GroundTags.AngularGround) return cornerComponent.GetAbove<UnstablePlatform>();
        return null;
    }

    /// The pull of the stick on the handle.
    Vector2 PullOnHandle => corner.applyForceType switch
    {
        Horizontal => new(SwingForce, 0),
        Vertical => new(0, Stick.Y),
        Both => new(SwingForce, Stick.Y),
        _ => new(0, float.Min(Stick.Y, 0)),
    };

    // A handle that hangs to one side can't be pushed any farther that way: the hero has to swing it back and forth.
    float SwingForce
    {
        get
        {
            float outward = Angles.ShortestTurn(0, corner.transform.Angle) * Sign(Stick.X);
            return Stick.X * Math.Clamp(1 - outward, 0, 1);
        }
    }
}
