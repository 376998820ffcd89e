/// Lets its hero vault obstacles.
public class PlayerObstacleStateHolder : StateHolder
{
    public override State GetState() => Get<PlayerStateMachine_Generic>().ld_Spec;
}
