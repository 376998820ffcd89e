/// Lets a hero charge with the character that he holds, when a script asks for it.
public class PlayerGrabRunStateHolder : StateHolder
{
    public PlayerState_GrabRun state = new();

    public override State GetState() => state;
}
