/// The rules of the running level.
// later: the modes, and the combo meters.
public class GlobalGameplayManager : SingletonTavik<GlobalGameplayManager>
{
    public AdventureBehavior adventureBehavior;

    public bool IsPlayerUIDeterminedByPrefab() => true;
}
