/// On foot, the enemy fights like others, but it flies over things in its way.
public class Enemy_GroundAndAir_GroundGoToTarget : EnemyGroundFightGoNearTarget
{
    protected override float GuardRangeFactor => 20;

    protected override bool TryLeaveGround()
    {
        if (!controller.IsGrounded || !controller.WallFront && !controller.NearCliff) return false;
        ((EnemyGroundAndAirStatemachine)StateMachine).TakeOff(fromGround: true);
        return true;
    }
}
