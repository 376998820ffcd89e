/// Resets the player slots when its scene starts. Only the first player stays in the game.
public class ResetHardwareControllers : Behaviour
{
    public override void OnStart() => PlayerNetSpawner.InitHardwareController(true);
}
