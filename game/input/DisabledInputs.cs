using System.Diagnostics.CodeAnalysis;

/// How strongly each input of a character is blocked.
public struct DisabledInputs
{
    public DisabledType horizontal, vertical, dash, verticalDash, dashButton, jump, jumpHold, attack, attackHold,
        heavyAttack, heavyAttackHold, powerUp, powerUpHold, powerUpDoubleInput1, powerUpDoubleInput1Hold,
        powerUpDoubleInput2, powerUpDoubleInput2Hold, grab, grabHold, transform, start, select, specialAttack,
        specialAttackHold, controlledAction, controlledActionHold, changePlayer, changePlayerShortPress,
        changePlayerLongPress, changePlayerLeft, changePlayerLeftShortPress, changePlayerLeftLongPress, jumpRelease,
        prototypeActionA, prototypeActionAHold, prototypeActionB, prototypeActionBHold, cloudButton;

    /// Returns how strongly this input is blocked.
    [UnscopedRef]
    public ref DisabledType Level(InputType type)
    {
        switch (type)
        {
            case InputType.horizontal: return ref horizontal;
            case InputType.vertical: return ref vertical;
            case InputType.dash: return ref dash;
            case InputType.verticalDash: return ref verticalDash;
            case InputType.jump: return ref jump;
            case InputType.jumpHold: return ref jumpHold;
            case InputType.attack: return ref attack;
            case InputType.heavyAttack: return ref heavyAttack;
            case InputType.heavyAttackHold: return ref heavyAttackHold;
            case InputType.powerUp: return ref powerUp;
            case InputType.powerUpHold: return ref powerUpHold;
            case InputType.powerUpDoubleInput1: return ref powerUpDoubleInput1;
            case InputType.powerUpDoubleInput1Hold: return ref powerUpDoubleInput1Hold;
            case InputType.powerUpDoubleInput2: return ref powerUpDoubleInput2;
            case InputType.powerUpDoubleInput2Hold: return ref powerUpDoubleInput2Hold;
            case InputType.grab: return ref grab;
            case InputType.grabHold: return ref grabHold;
            case InputType.start: return ref start;
            case InputType.select: return ref select;
            case InputType.specialAttack: return ref specialAttack;
            case InputType.specialAttackHold: return ref specialAttackHold;
            case InputType.controlledAction: return ref controlledAction;
            case InputType.controlledActionHold: return ref controlledActionHold;
            case InputType.changePlayer: return ref changePlayer;
            case InputType.changePlayerShortPress: return ref changePlayerShortPress;
            case InputType.changePlayerLongPress: return ref changePlayerLongPress;
            case InputType.changePlayerLeft: return ref changePlayerLeft;
            case InputType.changePlayerLeftShortPress: return ref changePlayerLeftShortPress;
            case InputType.changePlayerLeftLongPress: return ref changePlayerLeftLongPress;
            case InputType.jumpRelease: return ref jumpRelease;
            case InputType.prototypeActionA: return ref prototypeActionA;
            case InputType.prototypeActionAHold: return ref prototypeActionAHold;
            case InputType.prototypeActionB: return ref prototypeActionB;
            case InputType.prototypeActionBHold: return ref prototypeActionBHold;
            case InputType.dashButton: return ref dashButton;
            case InputType.attackHold: return ref attackHold;
            default: return ref cloudButton;
        }
    }
}
