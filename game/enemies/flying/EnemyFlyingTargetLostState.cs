/// A flyer drifts on to where it last saw a hero, and soon gives up. At a wall, it gives up at once.
public class EnemyFlyingTargetLostState : EnemyGroundTargetLostState
{
    protected override bool GivesUp => controller.IsGoingToWall() || base.GivesUp;
}
