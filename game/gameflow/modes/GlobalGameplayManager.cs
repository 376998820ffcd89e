/// The rules of the running level.
// later: the modes, and the combo meters.
public class GlobalGameplayManager : SingletonTavik<GlobalGameplayManager>
{
    public AdventureBehavior adventureBehavior;

    public enum GameMode { Adventure = 0, Runner = 1 }

    public GameMode GetCurrentGameMode() => GameMode.Adventure;
    public bool CanChangePlayerInCurrentGameMode() => true;
    public bool IsPlayerUIDeterminedByPrefab() => true;

    public void InitGameMode() { }
    public void ChangeGameMode(GameMode newGameMode, bool force) { }
    public void ResetScriptGlobalVariables() { }
}
