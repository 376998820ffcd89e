using static CornerTrigger.PlayerApplyForceToCornerTriggerType;

// On a handle. He swings it with the stick, tilts what it hangs on, and takes its speed along when he jumps off.
public partial class PlayerState_GrabCorner
{
    const int HandleJump = 3;                                   // among his jumps
    const float TurningStick = 0.75f, DroppingStick = -0.9f;
    const float SwingLasts = 0.5f;                              // seconds after the jump

    void Dangle()
    {
        var place = controller.GetTransformPosition();
        var wanted = CornerPoint + Vector2.Transform(CurrentOffset, controller.GetTransformRotation());
        controller.SetTransformPosition(Blend(place.Flat(), wanted, Approach).At(place.Z));
    }

    bool LosesGrip => !corner.canFlipDuringGrabState && corner.flipPlayerToCornerDirection
        && (controller.GetSpriteDirection() != wallDirection || Stick.Y <= DroppingStick || !PauseManager.IsTimePaused && IsPressed(InputType.grab));

    void Hang()
    {
        if (controller.EnableInputs && IsPressed(InputType.jump)) JumpOff(corner.applyPlayerForceToRigidbody);
        else if (IsPressed(InputType.grab)) Drop();
        else if (WantsToTurn) controller.EffectivePerformUturn();
    }

    // On what swings he looks where he pushes; on a firm handle he looks away from the stick, as from a wall.
    bool WantsToTurn => corner.canFlipDuringGrabState && controller.CanPerformUturn && controller.PerformUturn <= 0 && MathF.Abs(Stick.X) > TurningStick
        && Sign(Stick.X) == controller.GetSpriteDirection() == (corner.applyPlayerForceToRigidbody == null);

    void JumpOff(RigidBody swing)
    {
        controller.IsJumping = true;
        controller.PerformJump(HandleJump, 0, Quaternion.Identity, false);
        controller.NoGravityNextFrame = true;
        Drop();
        if (swing == null) return;

        controller.RigidB2D.Velocity = swing.Velocity;
        var push = swing.Velocity * GlobalGameParam.singleton.forceOnLeaveCliffHangerRatio;
        push.Y = float.Max(push.Y, 0);
        controller.AddForceToRigidBodyImpulse(push);
        controller.Run(RaskoToTavikLib.RaskoToTavikAnimation.ApplyForce(controller, push * controller.RigidB2D.Drag, SwingLasts));
    }

    void Weigh()
    {
        if (!controller.IsJumping && FindTiltingPlatform().Is(out var platform))
            platform.AddForceAtPosition(-Vector2.UnitY * (Clock.Step * 50 * platform.rotationSpeed * controller.RigidB2D.Mass), CornerPoint);
        if (corner.applyPlayerForceToRigidbody == null || !controller.EnableInputs) return;
        lastTargetPosition = CornerPoint;
        if (!Same(Pull, Vector2.Zero)) corner.applyPlayerForceToRigidbody.AddForceAt(Pull * corner.forceDuringGrabCornerStateRatio, CornerPoint);
    }

    UnstablePlatform FindTiltingPlatform()
    {
        for (var above = cornerComponent.Transform; above != null; above = above.Parent)
            if (above.Tag == GroundTags.AngularGround) return cornerComponent.GetAbove<UnstablePlatform>();
        return null;
    }

    /// What the stick does to the handle.
    Vector2 Pull => corner.applyForceType switch
    {
        Horizontal => new(Swing, 0),
        Vertical => new(0, Stick.Y),
        Both => new(Swing, Stick.Y),
        _ => new(0, float.Min(Stick.Y, 0)),
    };

    // Toward the side on which it hangs already he can push it no farther: he has to swing.
    float Swing
    {
        get
        {
            float outward = Angles.Between(0, corner.transform.Angle) * Sign(Stick.X);
            return Stick.X * Math.Clamp(1 - outward, 0, 1);
        }
    }
}
