/// The way from a menu into a level, and back.
public static class LevelLaunch
{
    /// A new visit: nothing of the last one counts, neither its lantern nor its time nor the help that it had.
    /// On the way there a scene may be seen, which leads on by itself.
    public static void Start(Destination destination, string by = null)
    {
        if (PlayerUI.Current.Is(out var hud)) hud.ClearHidenPortraitList();
        SaveManager.SaveCheckPoint(destination, true);
        StatisticsManager.EndRun();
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
    public static bool CanGoOn => !NewGame.IsDue && (IsLastUnfinished || FarthestUnfinished is not null);

    static bool IsLastUnfinished
    {
        get
        {
            var save = SaveManager.GetSavedData();
            var (scene, lantern) = (save.savedGameValues.scene, save.savedGameValues.checkPointID);
            return Scenes.Exists(scene) && (lantern > 0 || !save.GetLevelIsDone(scene));
        }
    }

    // Who only looks in at an old level goes on in the new one all the same.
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

    /// From the last lantern, with what was counted until then if the program still knows it.
    public static void GoOn()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.ClearHidenPortraitList();
        if (!IsLastUnfinished) SaveManager.SaveCheckPoint(FarthestUnfinished, true);
        PlayerNetSpawner.LoadLastCheckPoint();
    }

    /// Where the game would go on.
    public static bool IsLast(Destination lantern)
    {
        var last = SaveManager.GetSavedData().savedGameValues;
        return (lantern.scene, lantern.checkpointID) == (last.scene, last.checkPointID);
    }

    /// The farthest lantern of a level that was left before its end; null when it would begin at its start anyway.
    public static Destination LanternOf(string scene) =>
        !SaveManager.GetSavedData().GetLevelIsDone(scene) && SaveManager.MostAdvancedCheckPointInScene(scene) is { checkpointID: > 0 } lantern ? lantern : null;

    /// To the title. A level that was opened by itself has none, and begins again.
    public static void BackToStart()
    {
        if (ScenesLoader.singleton != null) CustomSceneManager.ReturnToMainMenu();
        else Start(new() { scene = Scenes.Active.Name });
    }
}
