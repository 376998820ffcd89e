/// The hero vaults an obstacle. The clip carries him over it, and he runs on if the player keeps pushing forwards.
public class PlayerState_LD_Specific : PlayerState
{
    const int StepsUntilClipShows = 10;
    const float LandingStart = 0.7f;                            // share of the clip

    SceneObject obstacle;
    Collider obstacleCol;                                       // the hero passes through this while he vaults
    int startLookingForExitState;
    Vector2 previousVel;
    float previousDesiredSpeedX;

    bool KeepsDirection => Inputs.data.horizontal != 0 && Sign(Inputs.data.horizontal) == Sign(previousVel.X);

    /// Makes the last obstacle solid for the hero again, because a reset doesn't call `Exit`.
    public override void Init()
    {
        base.Init();
        PassThrough(null);
    }

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is SceneObject trigger) obstacle = trigger;
    }

    public override void Enter()
    {
        var kind = obstacle != null && obstacle.GetBelow<ObstacleTrigger>().Is(out var trigger) ? trigger.obstacleType : ObstacleSize_AnimType.Little;
        var ratio = Array.Find(controller.obstacleMovementRatio, each => each.type == kind);
        (controller.CurrentXAnimMovementRatio, controller.CurrentYAnimMovementRatio) = (ratio?.ratioX ?? 1, ratio?.ratioY ?? 1);
        if (controller.Animator.Is(out var animator))
        {
            animator.SetFloat("ObstacleIndex", (float)kind);
            animator.SetTrigger("ObstacleAnim");
        }
        (startLookingForExitState, previousVel) = (StepsUntilClipShows, controller.RigidB2D.Velocity);
        PassThrough(obstacle != null ? Array.Find(obstacle.GetAllBelow<Collider>(), static each => !each.IsTrigger) : null);
        base.Enter();
    }

    void PassThrough(Collider solid)
    {
        foreach (var own in controller.PhysicColComp)
        {
            if (obstacleCol != null) Physics.Ignore(own, obstacleCol, false);
            if (solid != null) Physics.Ignore(own, solid);
        }
        obstacleCol = solid;
    }

    public override void FixedUpdateState()
    {
        if (startLookingForExitState > 0) startLookingForExitState--;
        else if (!controller.IsAnimatorStateWithTagActive("Obstacles"))
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        bool touchesDown = controller.IsGrounded && controller.GetAnimatorStateTime(false) > LandingStart;
        controller.NoGravityNextFrame |= controller.IsMovedByAnimation && !touchesDown;      // the clip already contains the whole arc
        controller.DesiredSpeedX = KeepsDirection ? previousDesiredSpeedX : 0;
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.SetPreviousVel) previousDesiredSpeedX = value is float speed ? speed : 0;
        else if (enumValue is PlayerStateMachineMessage.GetPreviousVel && KeepsDirection) controller.RigidB2D.Velocity = previousVel;
    }

    public override void Exit()
    {
        if (PlayerCamera.singleton.Is(out var camera)) camera.LerpFollowYToFull(1);
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        PassThrough(null);
        base.Exit();
    }
}
