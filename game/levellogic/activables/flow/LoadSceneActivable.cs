public enum LoadType { Normal = 0, GoBackMenu = 1, PlayAgain = 2, MapSelector = 3, MapFromMainMenu = 4 }

/// Leaves the level for another scene, a checkpoint or the title screen. Players may see their results first.
public class LoadSceneActivable : Activable
{
    public LoadType type;
    [SceneName] public string toLoad = "";                      // name of a scene
    public Destination checkPointToLoad = new();                // used if `toLoad` is empty and this has a descriptor
    public bool removePlayers;
    public bool forceAdventureMode = true;
    public bool triggerEndOfLevelStats = true;
    public bool preventStatsResetOnNewMap;

    public override void Activate()
    {
        TavikDebug.DebugLog("demo mode:" + (GlobalSettingsInfo.singleton.Is(out var settings) && settings.demoMode));
        if (type == LoadType.MapSelector && !GlobalGameParam.singleton.adventureLevelSelector) type = LoadType.Normal;
        if (removePlayers) PlayerNetSpawner.UnspawnAllPlayers();
        StatisticsManager.DebugLogAllDataPerMap();
        if (preventStatsResetOnNewMap) StatisticsManager.NoPerMapDataResetOnNextLoading = true;
        if (triggerEndOfLevelStats && GlobalGameParam.singleton.endOfLevelScore) EndOfLevelStats.EndOfLevel(EffectiveLoad);
        else EffectiveLoad();
    }

    public void EffectiveLoad()
    {
        try
        {
            if (type == LoadType.GoBackMenu) CustomSceneManager.ReturnToMainMenu();
            else if (type == LoadType.PlayAgain) PlayAgain();
            else if (!string.IsNullOrEmpty(toLoad)) CustomSceneManager.StartLoadingScene(toLoad, forceAdventureMode);
            else if (!string.IsNullOrEmpty(checkPointToLoad?.descriptor)) PlayerNetSpawner.LoadCheckPoint(checkPointToLoad);
        }
        catch (Exception failure)
        {
            TavikDebug.DebugLogError("Failed to load scene from activable with type :" + type);
            TavikDebug.DebugLogError(failure.Message + "----" + failure.StackTrace);
        }
    }

    void PlayAgain()
    {
        if (GlobalGameplayManager.singleton.GetCurrentGameMode() == GlobalGameplayManager.GameMode.Adventure) PlayerNetSpawner.LoadLastCheckPoint();
        else CustomSceneManager.StartLoadingScene(Scenes.Active.Name, forceAdventureMode);
    }
}
