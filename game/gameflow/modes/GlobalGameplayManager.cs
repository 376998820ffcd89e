/// The rules of the running level: its mode, the heroes' combos, and what concerns all heroes at once.
public partial class GlobalGameplayManager : SingletonTavik<GlobalGameplayManager>
{
    public enum GameMode { Adventure = 0, Runner = 1 }

    // If these aren't set, they are found among the manager's children.
    public AdventureBehavior adventureBehavior;
    public RunnerBehavior runnerBehavior;
    public SpecialRules specialRules;

    static Dictionary<string, object> initialVars = new();
    GameMode currentGameMode;

    public override void OnEnabled()
    {
        if (adventureBehavior == null) adventureBehavior = Object.GetBelow<AdventureBehavior>(inactiveToo: true);
        if (runnerBehavior == null) runnerBehavior = Object.GetBelow<RunnerBehavior>(inactiveToo: true);
        if (specialRules == null) specialRules = Object.GetBelow<SpecialRules>(inactiveToo: true);
        EventManager.AddListener(CustomMessage.PlayerHitEnemy, OnPlayerHitEnemy);
        EventManager.AddListener(CustomMessage.StartLoadingAll, EndSlowMotion);
        EventManager.AddListener(CustomMessage.StartLoadingNewSceneFromMenu, EndSlowMotion);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.PlayerHitEnemy, OnPlayerHitEnemy);
        EventManager.RemoveListener(CustomMessage.StartLoadingAll, EndSlowMotion);
        EventManager.RemoveListener(CustomMessage.StartLoadingNewSceneFromMenu, EndSlowMotion);
    }

    static void EndSlowMotion(object obj) => TimeManager.StopSlowMotion();

    public override void OnStart()
    {
        initialVars = ScriptMachine.CopySharedVariables();
        AnimToHashCode.Init();
        if (GlobalGameParam.singleton != null) DifficultyMode.ChangeDifficulty(DifficultyMode.Saved);
    }

    public override void OnFrame() => CountDownCombos();

    /// Resets the variables that all level scripts share.
    public static void ResetScriptGlobalVariables() => ScriptMachine.RestoreSharedVariables(initialVars);

    public GameMode GetCurrentGameMode() => currentGameMode;
    public MultiplayerGameMode GetCurrentModeData() => currentGameMode == GameMode.Runner ? runnerBehavior : adventureBehavior;

    // Rules that depend on the game mode.
    public float TimeBeforeRespawn => GetCurrentModeData().GetTimeBeforeRespaw();
    public bool CurrentGameModeAllowLifeBars() => GetCurrentModeData().usePlayerLifeBars;
    public bool CanChangePlayerInCurrentGameMode() => currentGameMode == GameMode.Adventure;
    public bool IsPlayerUIDeterminedByPrefab() => currentGameMode == GameMode.Adventure || adventureBehavior != null && adventureBehavior.IsInterrupted;
    public bool EveryOneHasInfiniteLife() => false;

    public void ChangeGameMode(GameMode newGameMode, bool force)
    {
        if (newGameMode == currentGameMode && !force) return;
        RevertChangesFromGameMode();
        SetNewGameMode(newGameMode);
    }

    public void RevertChangesFromGameMode()
    {
        if (GetCurrentModeData().Is(out var mode)) mode.RevertChanges();
    }

    public void SetNewGameMode(GameMode newGameMode)
    {
        currentGameMode = newGameMode;
        if (GetCurrentModeData().Is(out var mode)) mode.ApplyChanges();
    }

    /// Called when a level has been loaded.
    public void InitGameMode()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.additionnalPvpTimerHolder = FindTimers();
        if (GetCurrentModeData().Is(out var mode)) mode.Init();
    }

    // Finds signs and walls that show the time in this level.
    static List<Text> FindTimers()
    {
        var holders = new List<SceneObject>();
        Scenes.FindTagged("PvpTimerHolder", holders);
        return holders.ConvertAll(static holder => holder.Get<Text>()).FindAll(static text => text != null);
    }

    public void CutAllTimers()
    {
        if (adventureBehavior != null) adventureBehavior.CutTimer();
        if (runnerBehavior != null) runnerBehavior.CutTimer();
    }
}
