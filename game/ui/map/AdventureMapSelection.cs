// later: the map.
public class AdventureMapSelection : AdditionalMenuUI
{
    public enum MenuSource { MainMenu = 0, PauseMenu = 1, UnlockScroll = 2, FinishLevel = 3, SkinMenu = 4, ScrollMenu = 5 }

    public class WorldInfos
    {
        public LevelInfos[] allLevelsInfos = [];
    }

    public class LevelInfos
    {
        public SubLevelSet subLevelSet;         // for a level in parts
    }

    public WorldInfos[] allWorldInfos = [];
    public bool isSubLevelContainerOpen;

    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }
    public bool IsMapDescriptorOpen { get; private set; }

    public void BackFromOptions() { }
    public void DebugUnlockAllMobileLevels(bool unlock) { }
    public void DebugUnlockNextLevel() { }
    public void CloseMapDescriptorButton() { }
    public void CloseSubLevelMenu() { }
    public void InitiateBackToPreviousMenu() { }
}
