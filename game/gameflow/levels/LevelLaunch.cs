/// The way from a menu into a level, and back.
public static class LevelLaunch
{
    /// Starts a new visit to a level: the lantern, time and help of the last visit no longer count.
    /// With `by`, players first see that scene, which then leads on to the level.
    public static void Start(Destination destination, string by = null)
    {
        if (PlayerUI.Current.Is(out var hud)) hud.ClearHidenPortraitList();
        SaveManager.SaveCheckPoint(destination, true);
        StatisticsManager.EndLevelRun();
        ShownMessages.ForgetAll();
        if (GlobalGameplayManager.singleton.adventureBehavior.Is(out var adventure))
        {
            adventure.ReinitLastCheckpointSessionStatistic();
            adventure.DisableBossHelp();
            adventure.EndLevelVisit();
        }
        if (by is null) PlayerNetSpawner.LoadLastCheckPoint();
        else CustomSceneManager.StartLoadingScene(by, true);
        AdventureBehavior.lastLevelWasSkipped = false;
    }

    /// Whether there is a game to continue: a level was left unfinished, or a later one exists. To replay a finished level, players choose it on the map.
    public static bool CanContinue => !NewGame.IsDue && (IsLastLevelUnfinished || FarthestUnfinished is not null);

    static bool IsLastLevelUnfinished
    {
        get
        {
            var save = SaveManager.GetSavedData();
            var (scene, lantern) = (save.savedGameValues.scene, save.savedGameValues.checkPointID);
            return Scenes.Exists(scene) && (lantern > 0 || !save.GetLevelIsDone(scene));
        }
    }

    // The farthest level that isn't finished. Players continue there even if they have just looked into an old level.
    static Destination FarthestUnfinished
    {
        get
        {
            var save = SaveManager.GetSavedData();
            var start = GlobalParam.CheckPointsList.Is(out var all)
                ? all.checkPoints.FindLast(each => each.checkpointID == 0 && Scenes.Exists(each.scene) && !save.GetLevelIsDone(each.scene) && save.savedCheckPointValues.IsActivated(each)) : null;
            return start is null ? null : SaveManager.MostAdvancedCheckPointInScene(start.scene);
        }
    }

    /// Continues at the last lantern. Coins and time go on counting, unless the game was closed in the meantime.
    public static void Continue()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.ClearHidenPortraitList();
        if (!IsLastLevelUnfinished) SaveManager.SaveCheckPoint(FarthestUnfinished, true);
        PlayerNetSpawner.LoadLastCheckPoint();
    }

    /// Whether the game would continue at this lantern.
    public static bool IsContinuePoint(Destination lantern)
    {
        var last = SaveManager.GetSavedData().savedGameValues;
        return (lantern.scene, lantern.checkpointID) == (last.scene, last.checkPointID);
    }

    /// Returns the farthest lantern of an unfinished level, or null if the level would begin at its start anyway.
    public static Destination LanternOf(string scene) =>
        !SaveManager.GetSavedData().GetLevelIsDone(scene) && SaveManager.MostAdvancedCheckPointInScene(scene) is { checkpointID: > 0 } lantern ? lantern : null;

    /// Returns to the title. If a level was opened directly, there is no title, so the level starts again.
    public static void ReturnToTitle()
    {
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();
        else Start(new() { scene = Scenes.Active.Name });
    }
}
