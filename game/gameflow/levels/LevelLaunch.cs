/// The way from a menu into a level, and back.
public static class LevelLaunch
{
    /// A new visit: nothing of the last one counts, neither its lantern nor its time nor the help that it had.
    /// On the way there a scene may be seen, which leads on by itself.
    public static void Start(Destination destination, string by = null)
    {
        if (PlayerUI.Current.Is(out var hud)) hud.ClearHidenPortraitList();
        SaveManager.SaveCheckPoint(destination, true);
        StatisticsManager.ResetAllHardwarePerMapData(true);
        ToldInThisVisit.Forget();
        if (GlobalGameplayManager.singleton.adventureBehavior.Is(out var adventure))
        {
            adventure.ReinitLastCheckpointSessionStatistic();
            adventure.DisableBossHelp();
            adventure.EndVisit();
        }
        if (by is null) PlayerNetSpawner.LoadLastCheckPoint();
        else CustomSceneManager.StartLoadingScene(by, true);
        AdventureBehavior.lastLevelWasSkipped = false;
    }

    /// Somebody has left a level, or has finished one before another that is there. Who would begin one again that he has won chooses on the map.
    public static bool CanGoOn
    {
        get
        {
            var save = SaveManager.GetSavedData();
            var (scene, lantern) = (save.savedGameValues.scene, save.savedGameValues.checkPointID);
            return !NewGame.IsDue && Scenes.Exists(scene) && (lantern > 0 || !save.GetLevelIsDone(scene));
        }
    }

    /// From the last lantern, with what was counted until then if the program still knows it.
    public static void GoOn()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.ClearHidenPortraitList();
        PlayerNetSpawner.LoadLastCheckPoint();
    }

    /// To the title. A level that was opened by itself has none, and begins again.
    public static void BackToStart()
    {
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();
        else Start(new() { scene = Scenes.Active.Name });
    }
}
