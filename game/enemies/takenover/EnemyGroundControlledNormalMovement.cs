// later: walking as a hero steers it.
public class EnemyGroundControlledNormalMovement : EnemyState
{
    public float dashCooldown;                      // seconds; 0 for one that can't dash
    public bool reverseStickXWhenWalkingOnRoof, movementFromStick;

    public bool ReverseXControl { get; set; }

    public static bool CanDash(Custom2DController controller) =>
        controller.stateMachine.GetState(StateNames.NormalMovement) is EnemyGroundControlledNormalMovement { dashCooldown: > 0 };
}
