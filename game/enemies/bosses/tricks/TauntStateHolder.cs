/// Lets a character show off.
public class TauntStateHolder : StateHolder
{
    public TauntState state = new();

    public override State GetState() => state;
}
