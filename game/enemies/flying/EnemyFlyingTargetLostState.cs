/// A flyer drifts on to where it last saw a hero, and soon gives up, or at once at a wall.
public class EnemyFlyingTargetLostState : EnemyGroundTargetLostState
{
    protected override bool GivesUp => controller.IsGoingToWall() || base.GivesUp;
}
