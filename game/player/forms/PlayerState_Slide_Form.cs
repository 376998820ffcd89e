/// How a form goes down a slide: the slope pushes it, and the speed that it has gathered carries it on.
public abstract class PlayerState_Slide_Form : PlayerState
{
    const float ForceFactor = 1000;                             // force of a slide with strength 1 on the steepest slope
    const float MinTurnSpeed = 1.5f;                            // units a second: a form that slides backwards faster than this turns round

    protected SlideTriggerParam slideParam;
    SlideTriggerParam oldParamValues;
    SlideBoostValues currentBoost;
    Vector2 slideLastForce;
    bool fisrtTimeSlideGrounded = true;                         // until its first hop, the push of the slope takes twice as long to change direction
    int slideZones;
    float? originalGravity;                                     // the form's own gravity, kept while the slide changes it

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is SlideTriggerParam zone) (slideParam, oldParamValues) = (zone, null);
    }

    /// A reset doesn't call `Exit`, so the form's own gravity must be restored here.
    public override void Init()
    {
        base.Init();
        RestorePhysics();
        (slideParam, oldParamValues, currentBoost, slideLastForce) = (null, null, default, default);
    }

    public override void Enter()
    {
        controller.Slide = fisrtTimeSlideGrounded = true;
        slideZones = 1;
        originalGravity ??= controller.customGravity;
        UseZone(slideParam);
        base.Enter();
    }

    protected virtual void RestorePhysics()
    {
        if (originalGravity is { } gravity) controller.customGravity = gravity;
        originalGravity = null;
    }

    public override void Exit()
    {
        controller.Slide = false;
        RestorePhysics();
        (slideLastForce, currentBoost) = (Vector2.Zero, default);
        base.Exit();
    }

    void UseZone(SlideTriggerParam zone)
    {
        slideParam = zone;
        if (originalGravity is { } gravity && zone is not null) controller.customGravity = gravity * zone.gravityRatio;
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        switch (enumValue)
        {
            case PlayerStateMachineMessage.SlideBoost when value is SlideBoostValues boost: currentBoost = boost; break;
            case PlayerStateMachineMessage.SlideEnterNew:
                slideZones++;
                if (value is not SlideTriggerParam zone) break;
                oldParamValues = slideParam;
                UseZone(zone);
                break;
            case PlayerStateMachineMessage.SlideExit:
                slideZones--;
                if (oldParamValues is not null) UseZone(oldParamValues);
                break;
        }
    }

    // ---- what the buttons do

    protected abstract bool IsPaused { get; }

    public override void UpdateState()
    {
        controller.UpdateJump(1);
        if (!IsPaused && controller.EnableInputs && HasJumpLeft && IsPressed(InputType.jump)) controller.PerformJump(Quaternion.Identity);
        else base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (slideParam is null)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        float steered = IsPaused || !controller.EnableInputs ? 0 : SidewaysPart(Inputs.data.horizontal, Inputs.data.vertical);
        if (controller.IsGrounded) steered *= 0.5f;
        else controller.MeshDirectionChoose(steered, false, false, 1, true);
        UpdateSlide();
        Move(steered);
        if (controller.IsGrounded && (!controller.Slide || slideZones < 1)) GoTo(StateNames.NormalMovement);
        else base.FixedUpdateState();
    }

    protected abstract void Move(float steered);

    // ---- the push of the slope

    protected abstract float SlopeAngle { get; }                // degrees, above 0 where it rises to the right
    protected abstract Vector2 AlongSlope { get; }

    /// Treats flat ground as a slope of one degree, so that the form always slides.
    protected static float Steepened(float angle)
    {
        float steep = Sign(angle) * float.Max(MathF.Abs(angle), 1);
        return steep > 180 ? steep - 360 : steep;
    }

    void UpdateSlide()
    {
        float stick = IsPaused ? 0 : Inputs.data.horizontal;
        if (controller.IsGrounded && controller.PerformUturn <= 0 && (GoesBackward(controller.SlideForceSign) || GoesBackward(stick))) controller.FlipCharacter(false);
        float angle = SlopeAngle;
        if (!controller.IsGrounded || controller.IsJumping)
        {
            Push(new(slideLastForce.X, 0.5f * slideLastForce.Y));
            slideLastForce = Blend(slideLastForce, Vector2.Zero, Clock.Step * 0.5f);
        }
        if (controller.IsGrounded) ApplySlideForce(AlongSlope * (MathF.Abs(angle) / controller.maxSlopeAngle * SideForce(angle)));
        ApplySlideBoost(angle);
    }

    bool GoesBackward(float way) => way != 0 && Sign(way) != controller.GetSpriteDirection() && controller.RigidB2D.Velocity.X * Sign(way) >= MinTurnSpeed;

    float SideForce(float angle)
    {
        bool toLeft = slideParam.alwaysLeftForce || angle >= 0 && !slideParam.alwaysRightForce;
        return toLeft ? -ForceFactor * slideParam.forceLeft : ForceFactor * slideParam.forceRight;
    }

    void ApplySlideForce(Vector2 force)
    {
        controller.SlideForceSign = Sign(slideLastForce.X);
        bool same = controller.SlideForceSign == Sign(force.X);
        force.Y *= same ? 1.25f : 0.75f;
        if (controller.IsJumping)
        {
            fisrtTimeSlideGrounded = false;
            return;
        }
        float share = (fisrtTimeSlideGrounded ? 0.25f : 0.5f) / slideParam.speedConservation * Clock.Step;
        slideLastForce = same ? Unit(force) * Blend(slideLastForce.Length(), force.Length(), Clock.Step) : new(Blend(slideLastForce.X, force.X, share), force.Y);
        Push(same ? slideLastForce : new(slideLastForce.X, -Unit(force).Y * MathF.Abs(slideLastForce.X)));
    }

    void ApplySlideBoost(float angle)
    {
        if (currentBoost.boostDuration <= 0) return;
        currentBoost.boostDuration -= Clock.Step;
        var push = !currentBoost.followGround ? currentBoost.absoluteForceIfNotFollowingGround
            : controller.IsGrounded ? Angles.ToDirection(angle) * (currentBoost.boostForceAndDirection * ForceFactor) : Vector2.Zero;
        Push(push);
        OnBoosted(push);
    }

    protected virtual void OnBoosted(Vector2 push) { }

    void Push(Vector2 force) => controller.AddForceToRigidBody(force, false);
}
