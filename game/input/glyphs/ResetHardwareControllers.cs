/// Where it stands, all four places for players are free again.
public class ResetHardwareControllers : Behaviour
{
    public override void OnStart() => PlayerNetSpawner.InitHardwareController(true);
}
