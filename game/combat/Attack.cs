/// One move of a fight.
// later: its damage, its forces and its timing.
public class Attack
{
    public string Name = "";
    public float damageValue;
    public bool interuptibleByJumpDash = true;          // the hero may break it off
}

public class PlayerAttack : Attack;
