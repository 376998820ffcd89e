/// Gives a boss rounds of two blows. As a child state of "FightGeneral", it lets the boss walk during them.
public class BearAttackStateHolder : StateHolder
{
    public BearAttackState state = new();

    public override State GetState() => state;
}
