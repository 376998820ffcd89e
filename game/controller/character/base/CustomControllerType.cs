/// What a character is to the players: a hero, an enemy that can be taken over, or an enemy that was taken over, even if nobody steers it now.
[Flags]
public enum CustomControllerType { Player = 1, Controllable = 2, Controlled = 4 }

public static class CustomControllerTypes
{
    public static bool Includes(this CustomControllerType kinds, CustomBehavior character) =>
        (kinds & CustomControllerType.Player) != 0 && character.GetIsPlayer()
        || (kinds & CustomControllerType.Controllable) != 0 && character.GetIsControllable()
        || (kinds & CustomControllerType.Controlled) != 0 && character.GetIsControlled();
}
