/// A script makes an enemy run: to a point, or along with something until another order comes.
public class EnemyGroundFastRunTransition : EnemyState
{
    const float MAX_DURATION = 60;                              // seconds

    FastRunTransitionParam order = new();
    float initialX, startedSince;

    Vector2 Goal => order.followTarget != null ? order.followTarget.Position.Flat() + order.followOffset : order.target;

    public override void GetTransitionParam(object param) => order = param as FastRunTransitionParam ?? order;

    public override void Enter()
    {
        controller.BlockInputs(this);
        (controller.AlwaysUpdateDesiredSpeedX, controller.IsJumping, controller.AlwaysFaceTarget) = (true, false, false);
        (initialX, startedSince) = (Position.X, 0);
        controller.SetTarget(order.target);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (order.exitWhenReachingTarget && IsAt(Goal, order.tolerance)) GoTo(StateNames.NormalMovement);
        else base.UpdateState();
    }

    // Whether the enemy has reached the goal or run past it.
    protected virtual bool IsAt(Vector2 goal, float tolerance) =>
        controller.GetXDistanceToTarget(goal) < tolerance || MathF.Abs(initialX - goal.X) < MathF.Abs(initialX - Position.X);

    public override void FixedUpdateState()
    {
        if (order.exitWhenReachingTarget)
        {
            RunToGoal();
            if (startedSince > MAX_DURATION) GoTo(StateNames.NormalMovement);
            startedSince += Clock.Step;
        }
        else if (order.followTarget != null && controller.GetXDistanceToTarget(order.followTarget.Position.Flat()) > order.tolerance) RunToGoal();
        else
        {
            controller.SetTarget(Position);
            controller.DesiredSpeedX = 0;
        }
        base.FixedUpdateState();
    }

    void RunToGoal()
    {
        controller.CanChooseToMove = true;
        controller.SetFaceTarget(Goal);
        controller.SetTarget(Goal);
        controller.MeshDirectionChoose(SideOf(Goal.X) * order.speedRatio, false, false, 1, true);
        Run(MathF.Abs(order.speedRatio));
    }

    protected virtual void Run(float speedRatio) => controller.NormalMovement(LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround), speedRatio, 1);

    public override void Exit()
    {
        if (order.directionAtEnd != 0 && Sign(order.directionAtEnd) != controller.GetSpriteDirection()) controller.FlipCharacter(true);
        if (PlayerNetSpawner.SpawnedPlayers.Where(hero => hero != null).MinBy(hero => controller.GetXDistanceToTarget(PlaceOf(hero))).Is(out var nearest))
            controller.SetFaceTarget(PlaceOf(nearest));
        controller.ResetTarget();
        controller.AlwaysUpdateDesiredSpeedX = false;
        controller.UnblockInputs(this);
        base.Exit();
    }
}
