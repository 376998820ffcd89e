/// Lets a boss strike in such rounds. Below "FightGeneral" it also walks in them.
public class BearAttackStateHolder : StateHolder
{
    public BearAttackState state = new();

    public override State GetState() => state;
}
