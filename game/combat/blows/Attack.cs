/// One move of a fight: what it does to its victims, and how it moves the attacker.
public class Attack
{
    public string Name = "";
    public float duration;                              // seconds
    public float damageValue;
    public Vector2 ForceApplied;                        // x away from the attacker, y upward
    public Vector2 addForceRandomX, addForceRandomY;    // extra push, random for each hit; in both fields, X is the least value and Y the greatest

    // How the attacker moves. The curves run from the start of the attack to its end.
    public Curve xMovement, yMovement, gravityMovement;
    public float movementRatioX, movementRatioXRandomBonus, movementRatioY, movementRatioYRandomBonus;
    public bool overrideTavikBoxMovement;               // while the attack's clip plays, the two values below move the attacker, instead of the clip
    public float xMovementForce, yMovementForce;        // units in a step, forward and up
    public float animatorSpeed = 1;

    public bool interuptible = true;                    // by a hit
    public bool removeTrail;
    public bool onlyHitOneTimePerTarget = true;
    public bool interuptibleByJumpDash = true, interuptibleByChangePlayer = true;

    public float stunValue = 1;                         // wears down the victim's armour
    public float stunDuration, stunPhysicDuration;      // seconds for which the victim's animation and body stand still
    public bool stunEveryBody;
    public bool stunPlayer;
    public float stunPlayerDuration;                    // seconds
    public bool heavySound;
}
