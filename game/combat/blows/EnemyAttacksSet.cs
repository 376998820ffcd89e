/// The attacks of one kind that an enemy chooses from.
public class EnemyAttacksSet : AttacksSet
{
    public string Name = "";
    public EnemyAttackSetType type;
    public EnemyAttack[] attacks = [];

    object[] attackParams;

    /// The `AttackStateParam` that asks for one of these attacks. It is boxed only once.
    public object AttackParamFor(int index)
    {
        if (attackParams?.Length != attacks.Length) PrepareAttackParams();
        return attackParams[index];
    }

    public void PrepareAttackParams() =>
        attackParams = [.. attacks.Select((_, i) => (object)new AttackStateParam { attackIndex = i, attackSetIndex = (int)type, randomChoose = true })];
}

/// Stored data uses these numbers.
public enum EnemyAttackSetType { Normal = 0, Distance = 1, Special = 2, OtherSide = 3, Heavy = 4, Specific = 5, Up = 6, Moving = 7, MovingOtherSide = 8, Down = 9 }
