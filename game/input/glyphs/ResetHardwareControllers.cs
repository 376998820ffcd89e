/// In scenes with this object, all four player slots are free again.
public class ResetHardwareControllers : Behaviour
{
    public override void OnStart() => PlayerNetSpawner.InitHardwareController(true);
}
