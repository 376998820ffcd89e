using Tavik.Visual;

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
    public void After_a_look_at_two_menus_in_one_pause_the_hint_and_the_arrow_are_back()
    {
        Visit("Orchard");
        GameLoop.RunFor(3);
        var hud = PlayerUI.Current;
        hud.DisplayContinueArrow(ContinueArrowUI.arrowDirection.Right, 0);
        hud.ApplyHint("Coins", 0);
        GameLoop.RunFor(2);
        hud.PauseUnPause();
        foreach (var open in new[] { hud.MoveListButtonDone, hud.ScrollCollectionDone })
        {
            GameLoop.RunFor(1);
            open();
            Await<AdditionalMenuUI>();
            Press(KeyCode.Backspace);
            Assert.True(GameLoop.RunUntil(static () => !PlayerUI.IsInAdditionalMenu, 5));
        }
        GameLoop.RunFor(1);
        Assert.Equal((0, 0), (hud.continueArrow.Get<CanvasGroup>().alpha, hud.hintText.CanvasGroup.alpha));
        hud.PauseUnPause();
        GameLoop.RunFor(1);
        Assert.Equal((1, 1), (hud.continueArrow.Get<CanvasGroup>().alpha, hud.hintText.CanvasGroup.alpha));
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
        Assert.False(PlayerCamera.singleton.cameraComp.Enabled);                        // or the map would be drawn twice
        Press(KeyCode.Backspace);
        Assert.True(GameLoop.RunUntil(static () => !PlayerUI.IsInAdditionalMenu, 8));
        Assert.True(ArtSettingManager.LensFilter.Enabled && PlayerCamera.singleton is { EnabledMovementBehavior: true, cameraComp.Enabled: true });    // the title as it was
        GameLoop.RunFor(1.5);
        Assert.True(PlayerUI.IsAtTitle && Selection.Current.ActiveInHierarchy);
    }

    [Fact]
    public void The_pause_doesnt_flash_up_again_before_the_map()
    {
        Visit("Orchard");
        GameLoop.RunFor(3);
        var hud = PlayerUI.Current;
        hud.PauseUnPause();
        GameLoop.RunFor(1);
        hud.LevelSelectorButtonDone();
        Assert.True(GameLoop.RunUntil(static () => Shown != null, 5));
        GameLoop.RunFrames(2);
        Assert.Null(hud.pauseInGameMenu.GetBelow<Image>());
    }

    void LookAtClothesInAPause()
    {
        PlayerUI.Current.PauseUnPause();
        GameLoop.RunFor(1);
        PlayerUI.Current.SkinSelectorDone();
        Await<SkinSelectorUI>();
        Press(KeyCode.Backspace);
        Assert.True(GameLoop.RunUntil(static () => !PlayerUI.IsInAdditionalMenu, 5));
        GameLoop.RunFor(1);
        PlayerUI.Current.PauseUnPause();
    }

    [Fact]
    public void After_a_look_at_clothes_in_a_pause_the_camera_follows_the_hero_again()
    {
        Visit("Orchard");
        GameLoop.RunFor(3);
        LookAtClothesInAPause();
        GameLoop.RunFor(0.5);
        float before = PlayerCamera.singleton.GetPosition().X;
        HoldDown(KeyCode.D, 2);
        Assert.InRange(PlayerCamera.singleton.GetPosition().X - before, 20, 100);
    }

    /// While heroes are small, the camera is near them. It mustn't start from far away again.
    [Fact]
    public void After_a_look_at_clothes_in_a_pause_the_view_is_the_same()
    {
        Visit("DigBoss");
        AwaitHeroes();
        Bot.SetDown(new(126, 12), settles: 6);
        var before = Camera.Main.Transform.Position;
        LookAtClothesInAPause();
        GameLoop.RunFor(0.1);
        Assert.InRange(Vector3.Distance(before, Camera.Main.Transform.Position), 0, 1);
    }
}
