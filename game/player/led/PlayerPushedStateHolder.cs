/// Lets levels push a hero aside.
public class PlayerPushedStateHolder : StateHolder
{
    public PlayerState_Pushed state = new();

    public override State GetState() => state;
}
