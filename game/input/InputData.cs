/// What a character's devices, or its brain, say at this moment.
public struct InputData
{
    public float horizontal, vertical, dash, verticalDash;
    public bool dashButton, jump, jumpHold, attack, attackHold, heavyAttack, heavyAttackHold, powerUp, powerUpHold,
        powerUpDoubleInput1, powerUpDoubleInput1Hold, powerUpDoubleInput2, powerUpDoubleInput2Hold, grab, grabHold,
        transform, start, select, specialAttack, specialAttackHold, controlledAction, controlledActionHold,
        changePlayer, changePlayerShortPress, changePlayerLongPress, changePlayerLeft, changePlayerLeftShortPress,
        changePlayerLeftLongPress, jumpRelease, prototypeActionA, prototypeActionAHold, prototypeActionB,
        prototypeActionBHold, cloudButton;
}
