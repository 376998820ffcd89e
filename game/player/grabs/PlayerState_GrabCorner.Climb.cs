// Climbing a ledge: the clip carries the hero up. If he didn't hang in the right place yet, he also covers the missing distance.
// If the ledge moves, he moves along with it.
public partial class PlayerState_GrabCorner
{
    /// <summary>
    /// Ends the climb even if its clip never starts, since the other ways to end it need
    /// startedClimbAnim.
    /// </summary>
    const float MAX_CLIMB_DURATION = 3;                         // seconds

    public float xDisplacementFactor = 1.5f, yDisplacementFactor = 1;
    public Curve xDisplacementCurve, yDisplacementCurve;        // multiply the two factors above while the clip plays
    public float ratioAnimBeforeReactivatingGravityAndCol = 0.8f, minimumRatioOfAnimWhenCanBlendToWalk = 0.6f;      // shares of the clip

    bool startedClimb, startedClimbAnim;
    float timeSinceStartedClimb;                                // seconds
    /// <summary>
    /// The corner's last noted place, from which its movement is measured, and what is left of the
    /// way to the hanging place.
    /// </summary>
    Vector2 lastTargetPosition, toTarget;

    float ClimbProgress => controller.GetAnimatorStateTime(false);

    public void GoClimCorner()
    {
        startedClimb = true;
        toTarget = CurrentOffset + lastTargetPosition - controller.GetRigidPosition();
        controller.RigidB2D.Velocity = Vector2.Zero;
        if (controller.AnimationEventHandler.Is(out var events))
        {
            events.ResetTavikBox();
            events.SetCanMoveTavikBox();
        }
        (controller.animationForceXValue, controller.animationForceYValue) = (xDisplacementFactor * Size.Y, yDisplacementFactor * Size.Y);
        Show("ClimbCorner", true);
    }

    void GoOnClimbing()
    {
        timeSinceStartedClimb += Clock.Delta;
        // Until startedClimbAnim is set, ClimbProgress may still measure another clip, so its
        // share can't be trusted to restore gravity.
        if (controller.DisabledGravity && startedClimbAnim && ClimbProgress > ratioAnimBeforeReactivatingGravityAndCol) controller.ReactivateGravityAndColliders();
    }

    /// <summary>
    /// Before the climb clip has been seen, only the time limit counts; otherwise the clip's
    /// absence would look like its end. With the default 0.6, a clip at 0.7 is cut short by a stick
    /// at 0.8, but with the stick at 0.3 it plays on until its state is no longer active.
    /// </summary>
    bool IsClimbOver => timeSinceStartedClimb > MAX_CLIMB_DURATION || startedClimbAnim
        && (!controller.IsAnimatorStateWithNameActive("GrabCornerClimb") || ClimbProgress > minimumRatioOfAnimWhenCanBlendToWalk && MathF.Abs(Stick.X) > 0.5f);

    void FollowCorner()
    {
        Show("IsGrounded", true);
        controller.IsGrounded = true;
        // Without a curve, the constant value set in GoClimCorner stays in force.
        if (xDisplacementCurve is { Count: > 0 }) controller.animationForceXValue = xDisplacementFactor * Size.Y * xDisplacementCurve.At(ClimbProgress);
        if (yDisplacementCurve is { Count: > 0 }) controller.animationForceYValue = yDisplacementFactor * Size.Y * yDisplacementCurve.At(ClimbProgress);
        // Adds the corner's own movement since the last step: a ledge that rose by 0.2 lifts the
        // hero by 0.2. A hero with a parent is not shifted here.
        if (controller.Transform.Parent == null) Shift(CornerPoint - lastTargetPosition);
        lastTargetPosition = CornerPoint;
        controller.SetRotation(corner.transform.Rotation);
        controller.GravityDirection = -controller.Transform.Up.Flat();
        // Takes a share of what is left, not of the whole way: with 1 unit left and a share of
        // 0.25, he moves 0.25 and keeps 0.75 for later steps.
        var step = toTarget * ApproachShare;
        toTarget -= step;
        Shift(step);
    }

    void Shift(Vector2 way)
    {
        if (controller.IsMovedByAnimation) controller.AnimationEventHandler.AddOffsetToNextTavikBoxPos(way);
        else controller.SetPosition((controller.GetRigidPosition() + way).WithZ(0));
    }

    // If the player keeps pushing forwards, the hero runs on without stopping.
    void StepOntoLedge()
    {
        // FollowCorner tilted gravity to match the ledge, so it has to point straight down again.
        controller.GravityDirection = -Vector2.UnitY;
        if (controller.Animator != null) controller.Animator.ResetTrigger("Landing");
        if (controller.IsGrounded && controller.underworldSoul.Is(out var soul) && GlobalParam.UnderWorldSoulParam.Is(out var tuning))
            (soul.rigid.GravityScale, soul.rigid.Mass) = (tuning.groundedGravity, tuning.groundedSoulMass);
        float horizontal = Stick.X;
        if (Sign(horizontal) == controller.GetSpriteDirection())
        {
            controller.DesiredSpeedX = 1;
            controller.ForceXInertia(horizontal);
            // The push comes one physics frame later, when the hero may already be gone, hence the
            // check inside.
            TavikUtility.RunAfterOneFixedFrame(() => { if (controller != null) controller.AddForceToRigidBody(new(controller.RunSpeed * horizontal, 0), false); });
        }
        if (controller.GroundCheckComp != null) controller.GroundCheckComp.ResetMyCol();
        controller.DisableAllPhysCol(false);
        controller.EnableAllPhysCol(true);
    }

    /// <summary>
    /// Undoes the root motion set up by GoClimCorner. RestorePhysics calls it for both Exit and
    /// Init, and only while startedClimb is still set.
    /// </summary>
    void EndRootMotion()
    {
        controller.animationForceXValue = controller.animationForceYValue = 1;
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCannotMoveTavikBox();
    }
}
