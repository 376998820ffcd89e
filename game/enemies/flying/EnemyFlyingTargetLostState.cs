/// It drifts on to where it last saw a hero, and gives up soon, or at a wall.
public class EnemyFlyingTargetLostState : EnemyGroundTargetLostState
{
    protected override bool GivesUp => controller.IsGoingToWall() || base.GivesUp;
}
