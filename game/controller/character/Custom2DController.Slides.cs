// Slide zones, and ground as slippery as ice.
public partial class Custom2DController
{
    const float SlideZoneRadius = 10;
    const float MinIceSpeed = 5, MaxIceSpeed = 60;              // units a second: between these speeds, the faster a character runs on ice, the stronger the force that drives it

    float lastSlipperySpeedFactor = 1;
    readonly Collider[] slideZones = new Collider[64];

    public bool LastGroundWasSlippy { get; private set; }

    /// Called when a slide zone is entered or left.
    public void SetSlide(bool slide, SlideTriggerParam param)
    {
        if (!slide)
        {
            if (IsInState(StateNames.Slide)) SendMessageToStateMachine(PlayerStateMachineMessage.SlideExit, null);
            else Slide = false;
            return;
        }
        if (IsInState(StateNames.StickOnWall) || IsInState(StateNames.ChangePlayer)) return;
        Slide = true;
        if (CanGoToSlide()) stateMachine.TransitionTo(StateNames.Slide, param);
        else SendMessageToStateMachine(PlayerStateMachineMessage.SlideEnterNew, param);
    }

    public bool CanGoToSlide() =>
        !IsInState(StateNames.Slide) && !IsInState(StateNames.Attack) && !IsInState(StateNames.Dash) && !IsInState(StateNames.GodMode) && !IsInState(StateNames.PowerUp)
        && stateMachine != null && stateMachine.GetLowestActiveStateTags().Count > 0;

    /// Called now and then, because a slide zone that has disappeared can't report that the character has left it.
    public void UpdateSlideCheck()
    {
        if (!Slide) return;
        int count = Physics.OverlapCircle(Transform.Position.Flat() + VisualCenterOffset, SlideZoneRadius, LayerMask.Of(Layers.SlideZone), slideZones);
        for (int i = 0; i < count; i++)
            if (slideZones[i].Tag == "SlideTrigger") return;
        SetSlide(false, null);
        EventManager.SendMessage(this, CustomMessage.PlayerLeaveSlide);
    }

    /// Keeps up the old speed on ice. Call it after all forces of the step have been asked for.
    public void SimulateSlide()
    {
        if (stateMachine == null || IsInState(StateNames.GodMode)) return;
        if (IsInState(StateNames.Dash) || IsInState(StateNames.StickOnWall)) LastGroundWasSlippy = false;
        else if (IsGrounded) UpdateSlipperiness();
        if (!LastGroundWasSlippy) return;

        const float step = Clock.Step;
        float drag = RigidB2D.Drag, asked = forceThisFrame.X;
        var velocity = RigidB2D.Velocity * (1 - 0.1f * step);
        float slide = velocity.X * drag;
        var along = Unit(velocity) * MathF.Abs(slide);
        bool runs = IsGrounded && !IsJumping;

        if (asked == 0 || IsJumping && CurrentJump is { wallJumpXForce: 0 })
        {
            if (runs) forceThisFrame = along * slippyGroundedInertia;
            else KeepOrEndSlide(slide * slippyInAirInertia, IsGrounded && MathF.Abs(asked / 1.5f) > MathF.Abs(slide * slippyInAirInertia));
        }
        else if (Sign(slide) != Sign(asked))
        {
            if (runs) forceThisFrame = along * slippyGroundedHalfTurnInertia + forceThisFrame / 10;
            else forceThisFrame.X = slide * slippyInAirHalfTurnInertia + asked / 10;
        }
        else if (runs)
        {
            float speed = Math.Clamp(velocity.Length(), MinIceSpeed, MaxIceSpeed);
            forceThisFrame.X = lastSlipperySpeedFactor * asked * (1 - 0.25f * step * drag) / (1 - speed / MaxIceSpeed * step * drag);
        }
        else KeepOrEndSlide(slide * slippyGroundedInertia, MathF.Abs(asked) > MathF.Abs(slide * slippyGroundedInertia));
    }

    // A push that is stronger than the slide ends it.
    void KeepOrEndSlide(float slide, bool isOver)
    {
        if (isOver) LastGroundWasSlippy = false;
        else forceThisFrame.X = slide;
    }

    void UpdateSlipperiness()
    {
        var ice = GroundCheckComp != null ? GroundCheckComp.GetGroundSlipperyInfo() : null;
        LastGroundWasSlippy = ice != null && ice.isSlippery;
        if (ice != null) lastSlipperySpeedFactor = ice.speedModificationFactor;
    }
}
