/// The way from a menu into a level, and back.
public static class LevelLaunch
{
    /// A new visit: nothing of the last one counts, neither its lantern nor its time nor the help that it had.
    public static void Start(Destination destination)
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
        PlayerNetSpawner.LoadLastCheckPoint();
        AdventureBehavior.lastLevelWasSkipped = false;
    }

    /// To the title. A level that was opened by itself has none, and begins again.
    public static void BackToStart()
    {
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();
        else Start(new() { scene = Scenes.Active.Name });
    }
}
