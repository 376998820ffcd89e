using static AdditionalMenuData;
using static AdventureMapSelection;

/// The garden map of the real game, opened from the title.
public abstract class MapTest : FlowTest
{
    protected static SavedData Save => SaveManager.GetSavedData();
    protected static AdventureMapSelection Map => (AdventureMapSelection)PlayerUI.GetCurrentAdditionalMenu;
    protected static LevelInfos Selected => Map.allWorldInfos[Map.selectedWorld].allLevelsInfos[Map.selectedLevel];
    protected static LevelInfos[] Places => [.. Map.allWorldInfos.SelectMany(world => world.allLevelsInfos)];
    protected static int At => Array.IndexOf(Places, Selected);

    protected static void Open(MenuSource from = MenuSource.MainMenu)
    {
        PlayerUI.Current.EnableAdditionalMenu(AdditionalMenuType.MapSelector, true, true, false, () => Map.OpenMenuFrom = from);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureMapSelection, 10));
        GameLoop.RunFor(1.2);                       // until the map reacts to players
    }

    protected static void Finish(string level) => Save.infoPerScene.Add(new() { scene = level, levelIsDone = true });
}
