using System.Diagnostics.CodeAnalysis;

/// The current inputs of a character, from a player's devices or from the computer.
public struct InputData
{
    public float horizontal, vertical, dash, verticalDash;
    public bool dashButton, jump, jumpHold, attack, attackHold, heavyAttack, heavyAttackHold, powerUp, powerUpHold,
        powerUpDoubleInput1, powerUpDoubleInput1Hold, powerUpDoubleInput2, powerUpDoubleInput2Hold, grab, grabHold,
        transform, start, select, specialAttack, specialAttackHold, controlledAction, controlledActionHold,
        changePlayer, changePlayerShortPress, changePlayerLongPress, changePlayerLeft, changePlayerLeftShortPress,
        changePlayerLeftLongPress, jumpRelease, prototypeActionA, prototypeActionAHold, prototypeActionB,
        prototypeActionBHold, cloudButton;

    /// Returns the value of an axis. Don't call it for buttons.
    [UnscopedRef]
    public ref float Axis(InputType type)
    {
        switch (type)
        {
            case InputType.horizontal: return ref horizontal;
            case InputType.vertical: return ref vertical;
            case InputType.dash: return ref dash;
            default: return ref verticalDash;
        }
    }

    /// Returns the value of a button. Don't call it for axes.
    [UnscopedRef]
    public ref bool Button(InputType type)
    {
        switch (type)
        {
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
