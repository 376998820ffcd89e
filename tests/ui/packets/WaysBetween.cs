/// The title and the map lead to skills, clothes and playbills, and each of these leads back.
public class WaysBetween : FlowTest
{
    static AdditionalMenuUI Shown => PlayerUI.GetCurrentAdditionalMenu;
    static GameModeMenu Menu => PlayerUI.Current.MainMenuReference;

    public WaysBetween()
    {
        BootToFirstPress();
        var save = SaveManager.GetSavedData();
        SaveManager.SaveCheckPoint(new() { scene = "Orchard", checkpointID = 1, descriptor = "Lantern 1" }, false);
        (save.savedGameValues.alreadyDisplayedIntroVideo, save.savedGameValues.needToDisplayPerformancePopUp, save.alreadyDisplayedNewContent) = (true, false, true);
        GameLoop.RunFrames(2);
        Press(KeyCode.Space);
        GameLoop.RunFor(0.5);
    }

    static T Await<T>() where T : AdditionalMenuUI
    {
        Assert.True(GameLoop.RunUntil(static () => Shown is T { menuAlpha: 1 }, 12), $"{Shown} is shown, not {typeof(T)}");
        GameLoop.RunFor(1.1);
        return (T)Shown;
    }

    static void AssertAllHeroesStand(HeroPagesUI pages) => Assert.All(pages.characterData, static each => Assert.NotNull(each.characterPrefab.Get<SkinChanger>()));

    [Fact]
    public void The_title_leads_to_clothes_and_playbills()
    {
        Menu.LoadSkinSelector();
        AssertAllHeroesStand(Await<SkinSelectorUI>());
        Press(KeyCode.Backspace);
        Assert.True(GameLoop.RunUntil(static () => !PlayerUI.IsInAdditionalMenu, 5));
        GameLoop.RunFor(1);

        Menu.LoadScrollViewer();
        Await<ScrollViewerUI>();
        Press(KeyCode.Escape);
        Assert.True(GameLoop.RunUntil(static () => !PlayerUI.IsInAdditionalMenu, 5));
        GameLoop.RunFor(1);
        Assert.True(PlayerUI.IsAtTitle && Selection.Current != null);
    }

    [Fact]
    public void The_map_leads_to_skills_clothes_and_playbills_and_comes_back()
    {
        Menu.LoadMapSelector();
        Await<AdventureMapSelection>().EnableSKillMenu();
        AssertAllHeroesStand(Await<SkillTreeUI>());
        Press(KeyCode.Backspace);
        Await<AdventureMapSelection>().EnableSkinMenu();
        Await<SkinSelectorUI>();
        Press(KeyCode.Escape);
        Await<AdventureMapSelection>().EnableScrollMenu();
        Await<ScrollViewerUI>();
        Press(KeyCode.Backspace);
        Assert.Equal(AdventureMapSelection.MenuSource.MainMenu, Await<AdventureMapSelection>().OpenMenuFrom);
        AwaitMap();
        Press(KeyCode.Backspace);
        Assert.True(GameLoop.RunUntil(static () => !PlayerUI.IsInAdditionalMenu, 8));
        GameLoop.RunFor(1.5);
        Assert.True(PlayerUI.IsAtTitle && Selection.Current.ActiveInHierarchy);
    }
}
