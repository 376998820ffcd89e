/// Gives a boss a single attack.
public class SimpleAttackStateHolder : StateHolder
{
    public SimpleAttackState state = new();

    public override State GetState() => state;
}
