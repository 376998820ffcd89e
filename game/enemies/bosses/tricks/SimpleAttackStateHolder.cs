/// Gives a boss such an attack.
public class SimpleAttackStateHolder : StateHolder
{
    public SimpleAttackState state = new();

    public override State GetState() => state;
}
