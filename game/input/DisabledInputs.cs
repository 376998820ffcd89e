/// How strongly each input of a character is blocked.
public struct DisabledInputs
{
    public DisabledType horizontal, vertical, dash, verticalDash, dashButton, jump, jumpHold, attack, attackHold,
        heavyAttack, heavyAttackHold, powerUp, powerUpHold, powerUpDoubleInput1, powerUpDoubleInput1Hold,
        powerUpDoubleInput2, powerUpDoubleInput2Hold, grab, grabHold, transform, start, select, specialAttack,
        specialAttackHold, controlledAction, controlledActionHold, changePlayer, changePlayerShortPress,
        changePlayerLongPress, changePlayerLeft, changePlayerLeftShortPress, changePlayerLeftLongPress, jumpRelease,
        prototypeActionA, prototypeActionAHold, prototypeActionB, prototypeActionBHold, cloudButton;
}
