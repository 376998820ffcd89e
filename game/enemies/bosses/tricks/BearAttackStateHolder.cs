/// Gives a boss the state `BearAttackState`, a round of two blows. If the parent state is "FightGeneral", the boss can walk during the round.
public class BearAttackStateHolder : StateHolder
{
    public BearAttackState state = new();

    public override State GetState() => state;
}
