/// Which attack an enemy's attack state is to make.
public struct AttackStateParam
{
    public int attackIndex;                         // -1: the state chooses an attack; -2: the enemy keeps the attack that was chosen before
    public int attackSetIndex;
    public bool randomChoose;
}
