// later: the attacks themselves, and the other kinds.
public class PlayerAttacksSet
{
    public string Name = "";
    public PlayerAttackSetType type;
    public PlayerAttack[] attacks = [];
}

public enum PlayerAttackSetType { Air = 4, Crush = 6, AirUp = 7, AirHeavy = 10 }
