/// A script leads an enemy through the air.
public class EnemyFlyingScriptedRun : EnemyGroundFastRunTransition
{
    protected override bool IsAt(Vector2 goal, float tolerance) => controller.GetDistanceToTarget(goal) < tolerance;
    protected override void Run(float speedRatio) => controller.FlyTowardTarget(speedRatio);
}
