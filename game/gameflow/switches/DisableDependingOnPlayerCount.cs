/// Shows its targets only for certain numbers of players.
public class DisableDependingOnPlayerCount : Behaviour
{
    public SceneObject[] targets = [];
    public int playerCount;
    public TavikMath.FloatConditionType conditionToEnable;

    public override void OnFrame() =>
        Targets.Switch(targets, TavikMath.CompareValues(PlayerNetSpawner.ActiveHardwareCount, playerCount, conditionToEnable));
}
