// The cooldowns of dashes and dodges, and which of the two an input means.
public partial class Custom2DController
{
    TavikTimer dashTimer, dodgeTimer;

    public TavikTimer GetDashTimer() => dashTimer;
    public TavikTimer GetDodgeTimer() => dodgeTimer;

    public void InitDashTimer(float dashCooldown) => InitDashTimerOnUlt(this, dashCooldown);
    public void InitDodgeTimer(float dodgeCooldown) => InitDodgeTimerOnUlt(this, dodgeCooldown);

    /// Lets another component count down the cooldown: one that stays when the character changes form.
    public void InitDashTimerOnUlt(Component behavior, float dashCooldown) => dashTimer = TavikTimer.Init(behavior, dashCooldown, true, dashTimer);
    public void InitDodgeTimerOnUlt(Component behavior, float dodgeCooldown) => dodgeTimer = TavikTimer.Init(behavior, dodgeCooldown, true, dodgeTimer);

    public void InitDashTimerIfExist()
    {
        if (dashTimer is not null) InitDashTimer(dashTimer.GetTotaltime());
    }

    public void InitDodgeTimerIfExist()
    {
        if (dodgeTimer is not null) InitDodgeTimer(dodgeTimer.GetTotaltime());
    }

    public bool IsDashTimerGood() => IsReady(dashTimer);
    public bool IsDodgeTimerGood() => dodgeTimer is not null && IsReady(dodgeTimer);

    static bool IsReady(TavikTimer timer) => !timer.IsTimerStarted() || timer.IsElapsed();

    public void ResetDashTimer() => dashTimer.ResetTimer();
    public void ResetDodgeTimer() => dodgeTimer.ResetTimer();

    /// Whether a hero dashes through the air instead of dodging. Off the ground he always does, on the ground only with the stick pushed up.
    /// False for heroes who can't dash through the air.
    public bool IsNextDashInsteadOfDodge(float rightVert, bool dashButton, float vert)
    {
        if (!isPlayer || PlayerController == null || !PlayerController.canAirDash) return false;
        if (!IsGrounded) return true;
        float up = dashButton ? vert : rightVert;
        return (IsGravityReversed ? -up : up) >= PlayerState_Dash.minYForAirDashOnGround;
    }

    public bool IsIsDodgeOrDashGood(float rightVert, bool dashButton, float vert) =>
        IsNextDashInsteadOfDodge(rightVert, dashButton, vert) ? IsDashTimerGood() : IsDodgeTimerGood();
}
