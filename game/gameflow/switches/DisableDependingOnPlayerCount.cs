/// Shows its targets only to so many players.
public class DisableDependingOnPlayerCount : Behaviour
{
    public SceneObject[] targets = [];
    public int playerCount;
    public TavikMath.FloatConditionType conditionToEnable;

    public override void OnFrame() =>
        Targets.Switch(targets, TavikMath.CompareValues(PlayerNetSpawner.ActiveHardwareCount, playerCount, conditionToEnable));
}
