// later: playing.
public class PlayerIA : Behaviour
{
    public bool active;
    public float maxTimeInPowerup = 4, currentWallJumpZoneDirection = 1;
    public Vector2 lastTarget;

    public void NormalAIBehavior(bool canJump) { }
    public void GoToTarget(Vector2 target) { }
    public void Activate(bool active) { }
    public void InitAI(Custom2DController controller) { }
}
