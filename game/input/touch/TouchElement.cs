/// The buttons of the touch screen, by their number among the touch controls.
public enum TouchElement
{
    Jump = 0,
    Attack = 1,
    Dash = 2,
    HeavyAttack = 3,
    Grab = 4,
    PowerUp = 5,
    ChangePlayer = 6,
    SpecialAttack = 7,
    ControlledAction = 8,
    Cloud = 9,
    Start = 10,
    ChangePlayerLeft = 11,
}
