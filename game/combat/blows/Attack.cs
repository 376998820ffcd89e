/// One move of a fight.
// later: its damage, its forces and its timing.
public class Attack
{
    public string Name = "";
    public float damageValue;
    public bool interuptibleByJumpDash = true;          // the hero may break it off
    public bool overrideTavikBoxMovement;               // it moves him by the two below, whatever its clip does
    public float xMovementForce, yMovementForce;        // units in a step, forward and up
}

public class PlayerAttack : Attack
{
    public bool isSpecialAttack;
}
