/// The inputs of a character. The first four are axes, all others buttons.
public enum InputType
{
    horizontal = 0,
    vertical = 1,
    dash = 2,
    verticalDash = 3,
    jump = 4,
    jumpHold = 5,
    attack = 6,
    heavyAttack = 7,
    heavyAttackHold = 8,
    powerUp = 9,
    powerUpHold = 10,
    powerUpDoubleInput1 = 11,
    powerUpDoubleInput1Hold = 12,
    powerUpDoubleInput2 = 13,
    powerUpDoubleInput2Hold = 14,
    grab = 15,
    grabHold = 16,
    start = 17,
    select = 18,
    specialAttack = 19,
    specialAttackHold = 20,
    controlledAction = 21,
    controlledActionHold = 22,
    changePlayer = 23,
    changePlayerShortPress = 24,
    changePlayerLongPress = 25,
    changePlayerLeft = 26,
    changePlayerLeftShortPress = 27,
    changePlayerLeftLongPress = 28,
    jumpRelease = 29,
    prototypeActionA = 30,
    prototypeActionAHold = 31,
    prototypeActionB = 32,
    prototypeActionBHold = 33,
    dashButton = 34,
    attackHold = 35,
    cloudButton = 36,
}

/// How strongly an input is blocked. Code that reads an input names the strongest block it ignores.
public enum DisabledType
{
    none = 0,
    low = 1,
    high = 2,
}

/// What a button must do to meet a condition.
public enum InputBehaviorType
{
    Down = 0,
    Hold = 1,
    Release = 2,
    LongPress = 3,
    ShortPress = 4,
}
