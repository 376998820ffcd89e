/// Gives a boss rounds of two blows. Below "FightGeneral" the boss also walks during them.
public class BearAttackStateHolder : StateHolder
{
    public BearAttackState state = new();

    public override State GetState() => state;
}
