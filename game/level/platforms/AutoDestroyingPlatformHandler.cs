/// Starts all crumbling platforms below it in the hierarchy, each in a rhythm of its own.
public class AutoDestroyingPlatformHandler : Behaviour
{
    const int MaxSeed = 10000;

    public override void OnStart()
    {
        foreach (var platform in Object.GetAllBelow<AutoDestroyingPlatform>()) platform.InitDestroyablePlatform(Dice.Shared.Int(0, MaxSeed));
    }
}
