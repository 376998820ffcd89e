/// It has seen a hero and flies up to him, unless a wall is in its way.
public class EnemyFlyingGoToTargetState : EnemyGroundGoToTargetState
{
    protected override bool IsWalledOffFrom(Vector2 place) => controller.IsGoingToWall();
}
