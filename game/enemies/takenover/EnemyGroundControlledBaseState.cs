/// It carries its hero as long as it can. When its time is up it breaks down, and throws him off; in the middle of a leap it holds out until it lands,
/// and over thorns until he could get off.
public class EnemyGroundControlledBaseState : EnemyControlledBaseState
{
    const string End = "EndOfControl";
    const float JustLanded = 0.5f, Walking = 0.1f;
    const float LeaningInAttack = 5;                            // times as fast
    const float LongestEnd = 3;                                 // seconds, whatever its clip does
    const float LastSeconds = 5;                                // in which he is told to get off

    public float controlDuration = 10;                          // seconds

    float elapsedTime;

    /// Seconds; 0 when it has begun to break down. Who is still climbing on has them all before him.
    public float TimeLeft => isActive && Machine.HasRider ? float.Max(0, controlDuration - elapsedTime) : controlDuration;

    /// It has carried him to its last step.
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
        if (!Is(StateNames.Grabbed)) KeepToGround();
        CountDown();
    }

    void KeepToGround()
    {
        if (controller.handleSlopes) controller.HandleGravity(controller.groundLayer, true);
        bool moves = !controller.IsGrounded || controller.TimeSinceGrounded() < JustLanded || controller.DesiredSpeedX > Walking
            || controller.GroundCheckComp != null && controller.GroundCheckComp.isOnPlatformMover;
        if (controller.alignToGround && moves)
            controller.AlignToGround(controller.AnimationEventHandler.Is(out var clips) && clips.OverrideForcesWithMovement() ? LeaningInAttack : 1);
        controller.StickOnMovingPlatform();
    }

    void CountDown()
    {
        if (!IsWornOut && TimeLeft - Clock.Step < LastSeconds && Footing.IsOverThorns(Position))
        {
            elapsedTime = float.Max(0, controlDuration - LastSeconds);
            return;
        }
        if (elapsedTime + Clock.Step >= controlDuration && !IsWornOut && !controller.IsGrounded) return;
        elapsedTime += Clock.Step;
        if (elapsedTime < controlDuration) return;
        if (!IsWornOut && !Shows(End))
        {
            IsWornOut = true;
            controller.EnableInputs = false;
            controller.DesactivateDamageReceiver(true);
            controller.AnimatorPlay(End);
        }
        else if (Shows(End) && ClipTime >= 1 || elapsedTime > controlDuration + LongestEnd) controller.Death();
    }
}
