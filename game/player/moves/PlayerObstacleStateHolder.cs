/// Teaches its hero to vault obstacles.
public class PlayerObstacleStateHolder : StateHolder
{
    public PlayerState_LD_Specific state = new();

    public override State GetState() => state;
}
