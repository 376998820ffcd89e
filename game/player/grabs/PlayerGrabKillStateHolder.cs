/// Lets a hero finish the enemy that he holds, when a script asks for it.
public class PlayerGrabKillStateHolder : StateHolder
{
    public PlayerState_GrabKill state = new();

    public override State GetState() => state;
}
