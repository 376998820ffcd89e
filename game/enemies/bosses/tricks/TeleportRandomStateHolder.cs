/// Lets a character vanish and appear elsewhere.
public class TeleportRandomStateHolder : StateHolder
{
    public TeleportRandomState state = new();

    public override State GetState() => state;
}
