/// The attacks of one kind that an enemy chooses from.
public class EnemyAttacksSet : AttacksSet
{
    public string Name = "";
    public EnemyAttackSetType type;
    public EnemyAttack[] attacks = [];
}

/// Stored data hold the numbers.
public enum EnemyAttackSetType { Normal = 0, Distance = 1, Special = 2, OtherSide = 3, Heavy = 4, Specific = 5, Up = 6, Moving = 7, MovingOtherSide = 8, Down = 9 }
