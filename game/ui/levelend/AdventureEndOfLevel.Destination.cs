using static AdditionalMenuData;

// Where the game continues: at the title, in a level that this one names, or on the map.
// If the lesson about skills or skins is due, its menu comes before the map.
public partial class AdventureEndOfLevel
{
    const string MainMenu = "MainMenu";         // stands for the title when named as the next level

    public void LoadNewWorld()
    {
        canContinue = false;
        bool isDemo = GlobalSettingsInfo.singleton.Is(out var settings) && settings.demoMode;
        if (isDemo || Adventure.NextMapDestination is not { scene.Length: > 0 }) LeaveFor(MainMenu);
        else if (ForcedNextLevel() is { } forced) LeaveFor(forced);
        else OpenNextMenu();
    }

    static string ForcedNextLevel()
    {
        TavikDebug.LogUI("Check level descriptor for " + Scenes.Active.Name);
        if (GlobalParam.LevelDescriptorList.Find(Scenes.Active.Name) is not { } entry) return null;
        TavikDebug.LogUI("level descriptor found, check for override");
        if (entry.descriptor == null || !entry.descriptor.overrideNextLevel) return null;
        TavikDebug.LogUI("Override found, Wanted level :" + entry.descriptor.forcedNextLevel);
        return entry.descriptor.forcedNextLevel;
    }

    void LeaveFor(string level)
    {
        fadeOnExit = false;
        Exit();
        PauseManager.ResumeGame(true);
        if (level == MainMenu) LevelLaunch.ReturnToTitle();
        else PlayerNetSpawner.LoadCheckPoint(new() { scene = level });
        StatisticsManager.EndLevelRun();
    }

    // The game stays paused for the next menu. If that is missing, nobody would end the pause, so the game goes to the title.
    void OpenNextMenu()
    {
        var save = SaveManager.GetSavedData().savedGameValues;
        var hud = PlayerUI.GetPlayerUI();
        var next = save.needToDisplaySkillTutorial && hud.HasMenu(AdditionalMenuType.SkillTree) ? AdditionalMenuType.SkillTree
            : save.needToDisplaySkinTutorial && !isCharacterChild && hud.HasMenu(AdditionalMenuType.SkinSelector) ? AdditionalMenuType.SkinSelector : AdditionalMenuType.MapSelector;
        if (!hud.HasMenu(next))
        {
            LeaveFor(MainMenu);
            return;
        }
        Exit();
        StatisticsManager.EndLevelRun();
        hud.EnableAdditionalMenu(next, false, false, false, PrepareNextMenu);
    }

    static void PrepareNextMenu()
    {
        switch (PlayerUI.GetCurrentAdditionalMenu)
        {
            case SkillTreeUI skills:
                skills.OpenMenuFrom = SkillTreeUI.MenuSource.FirstUnlock;
                break;
            case SkinSelectorUI skins:
                skins.OpenMenuFrom = SkinSelectorUI.MenuSource.FirstUnlock;
                break;
            case AdventureMapSelection map:
                map.OpenMenuFrom = AdventureMapSelection.MenuSource.FinishLevel;
                break;
        }
    }

    // Runs before anybody can open the leaderboard.
    static void CheckTimesAndSendToLeaderboard()
    {
        if (Level == null || AdventureBehavior.lastLevelWasSkipped || !Adventure.IsWholeRun) return;
        TavikDebug.DebugLog("!!!! checking times");
        int time = FindSubLevels().Is(out var group) ? TimeOf(group) : (int)Adventure.GetElapsedTime();
        if (time == 0) return;
        TavikDebug.DebugLog("!!!! sending time to leaderboard");
        if (LeaderboardManager.singleton.Is(out var boards)) boards.SendTimeToLeaderboard(time, Level.leaderboardID);
    }

    // The sum of the best times of all parts; 0 if one part has none.
    static int TimeOf(SubLevelSet group)
    {
        int total = 0;
        bool isWhole = true;
        foreach (var part in group.subLevels)
        {
            if (!FindLvlDescriptor(part).Is(out var level)) continue;
            int best = SaveManager.GetSavedData().GetBestLevelTime(level.levelName);
            (total, isWhole) = (total + best, isWhole && best != 0);
            TavikDebug.DebugLog($"!!!! adding time {best} from level {level.levelName} total time : {total}");
        }
        return isWhole ? total : 0;
    }

    // Finds the group of parts to which this level belongs.
    // In each world, the search stops at the first level without parts, because the levels with parts come first.
    static SubLevelSet FindSubLevels()
    {
        if (Array.Find(PlayerUI.GetPlayerUI().additionalMenu, static menu => menu.menuType == AdditionalMenuType.MapSelector) is not { } entry) return null;
        var map = AssetBundleCustomManager.GetPrefab(entry.assetbundletype, entry.bundleName).GetBelow<AdventureMapSelection>(true);       // the map's template, as the map may not be open yet
        var groups = map.allWorldInfos.SelectMany(static world => world.allLevelsInfos.Select(static level => level.subLevelSet).TakeWhile(static group => group != null));
        var found = groups.FirstOrDefault(static group => group.subLevels.Exists(static part => string.Equals(part.subLevelDestination.scene, Level.Name, StringComparison.InvariantCultureIgnoreCase)));
        if (found == null) TavikDebug.DebugLog("!!!! Could not find sublevel set");
        return found;
    }

    static LevelDescriptor FindLvlDescriptor(SubLevel sub)
    {
        var level = GlobalParam.LevelDescriptorList.Find(sub.subLevelDestination.scene)?.descriptor;
        TavikDebug.DebugLog(level != null ? "!!!! found descriptor" : "!!!! could not find desc");
        return level;
    }
}
