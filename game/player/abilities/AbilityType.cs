/// The moves that a level can take away and give back. The numbers are positions in the stored sets.
public enum AbilityType
{
    Jump = 0, DoubleJump = 1, Attack = 2, HeavyAttack = 3, Grab = 4, Dash = 5, SpecialAttack = 6, PowerUp = 7, ChangePlayer = 8,
    FallFromOneWay = 9, AirDash = 10,
}
