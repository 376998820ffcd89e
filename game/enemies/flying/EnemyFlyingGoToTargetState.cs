/// A flyer has seen a hero and flies up to him at its hovering height, unless a wall that reaches so high is in its way.
public class EnemyFlyingGoToTargetState : EnemyGroundGoToTargetState
{
    protected override Vector2 GoalAt(Custom2DController hero) => PlaceOf(hero) + Footing.Up * ((EnemyFlyingStateMachine)StateMachine).goNearPlayer.yPlayerMinOffset;
    protected override bool IsWalledOffFrom(Vector2 place) => controller.IsGoingToWall() && Position.Y >= place.Y;
}
