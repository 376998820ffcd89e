/// The enemy carries its hero for a limited time. When the time is up, it collapses and throws the hero off.
/// In the middle of a jump it first lands, and over thorns it holds out until the hero can get off safely.
public class EnemyGroundControlledBaseState : EnemyControlledBaseState
{
    const string EndTag = "EndOfControl";
    const float LandingTime = 0.5f, WalkingSpeed = 0.1f;
    const float AlignFactorInAttack = 5;                        // during an attack, it leans with the ground this many times as fast
    const float LongestCollapse = 3;                            // seconds until the end of its collapse, even if the clip is longer
    const float WarningTime = 5;                                // seconds: the final part of the ride, when the hero is told to get off

    public float controlDuration = 10;                          // seconds

    float elapsedTime;

    /// Seconds left of the hero's ride; 0 once the enemy has begun to collapse. Until the hero has climbed on, this is `controlDuration`.
    public float TimeLeft => isActive && Machine.HasRider ? float.Max(0, controlDuration - elapsedTime) : controlDuration;

    /// Whether its time is up and it has begun to collapse.
    public bool IsWornOut { get; private set; }

    public override void Enter()
    {
        (elapsedTime, IsWornOut) = (0, false);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (!isActive || !Machine.HasRider) return;
        if (!IsIn(StateNames.Grabbed)) KeepToGround();
        CountDownRide();
    }

    void KeepToGround()
    {
        if (controller.handleSlopes) controller.HandleGravity(controller.groundLayer, true);
        bool moves = !controller.IsGrounded || controller.TimeSinceGrounded() < LandingTime || controller.DesiredSpeedX > WalkingSpeed
            || controller.GroundCheckComp != null && controller.GroundCheckComp.isOnPlatformMover;
        if (controller.alignToGround && moves)
            controller.AlignToGround(controller.AnimationEventHandler.Is(out var clips) && clips.OverrideForcesWithMovement() ? AlignFactorInAttack : 1);
        controller.StickOnMovingPlatform();
    }

    void CountDownRide()
    {
        if (!IsWornOut && TimeLeft - Clock.Step < WarningTime && Footing.IsOverThorns(Position))
        {
            elapsedTime = float.Max(0, controlDuration - WarningTime);
            return;
        }
        if (elapsedTime + Clock.Step >= controlDuration && !IsWornOut && !controller.IsGrounded) return;
        elapsedTime += Clock.Step;
        if (elapsedTime < controlDuration) return;
        if (!IsWornOut && !IsPlayingTag(EndTag))
        {
            IsWornOut = true;
            controller.EnableInputs = false;
            controller.DesactivateDamageReceiver(true);
            controller.AnimatorPlay(EndTag);
        }
        else if (IsPlayingTag(EndTag) && ClipProgress >= 1 || elapsedTime > controlDuration + LongestCollapse) controller.Death();
    }
}
