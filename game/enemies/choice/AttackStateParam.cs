/// Which attack an enemy's attack state is to make.
public struct AttackStateParam
{
    public int attackIndex;                         // -1: the state chooses; -2: it is chosen already
    public int attackSetIndex;
    public bool randomChoose;
}
