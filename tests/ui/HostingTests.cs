using static AdditionalMenuData;

/// Tests the full-screen menus that players open during a level, and the way back to the level.
public class HostingTests : FlowTest
{
    static PlayerUI Hud => PlayerUI.Current;

    public HostingTests()
    {
        Boot();
        EnterOrchard();
        GameLoop.RunFor(1);
        Press(KeyCode.Escape);
    }

    [Fact]
    public void A_page_borrows_the_camera_and_leads_back_into_the_pause()
    {
        var camera = PlayerCamera.singleton;
        var place = camera.GetPosition();
        bool wasBeforeInit = false;
        Hud.EnableAdditionalMenu(AdditionalMenuType.MoveList, true, true, true, () => wasBeforeInit = PlayerUI.GetCurrentAdditionalMenu.menuAlpha == 1);
        Press(KeyCode.Escape);
        Press(KeyCode.P);
        Assert.True(PauseManager.IsPaused && camera.blackDirectArtSetting.Active);
        GameLoop.RunFor(2.5);
        Assert.True(wasBeforeInit && !camera.blackDirectArtSetting.Active && Hud.menuManager.currentMenu == null);
        Assert.Equal((1, -100000), (PlayerUI.GetCurrentAdditionalMenu.menuAlpha, camera.GetPosition().X));

        Press(KeyCode.Backspace);
        GameLoop.RunFor(1.2);
        Assert.Equal((place, 1, false), (camera.GetPosition(), Hud.pauseMenuAlpha, PlayerUI.IsInAdditionalMenu));
        Assert.True(PauseManager.IsPaused && Hud.pauseMenu.Active && Scenes.FindFirst<PlainPageUI>() == null);

        Press(KeyCode.Backspace);
        GameLoop.RunFor(0.3);
        Assert.True(!PauseManager.IsPaused && !camera.IsCameraBlocked() && Scenes.FindFirst<PlayerControllerCustom>().EnableInputs);
    }

    [Fact]
    public void The_tunes_page_lists_won_levels_and_then_the_levels_own_music_goes_on()
    {
        var level = Scenes.FindFirst<PlaylistController>();
        var song = level.CurrentSong;
        Hud.MusicModeListButtonDone();
        Assert.True(GameLoop.RunUntil(static () => Scenes.FindFirst<TunesUI>() != null, 5));
        GameLoop.RunFor(2);
        var page = Scenes.FindFirst<TunesUI>();
        Assert.Equal(["Dusk falls", "Back"], Scenes.FindFirst<PlainPageUI>().Object.GetAllBelow<Button>(false).Select(static tag => tag.GetBelow<Text>().text));
        int heard = level.ActiveSource.SamplePosition;
        Press(KeyCode.Enter);
        GameLoop.RunFor(2);
        Assert.Contains("Lanterns", page.player.CurrentSong.Name);
        Assert.False(level.ActiveSource.IsPlaying);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(1.5);
        Assert.True(level.ActiveSource.IsPlaying && level.CurrentSong == song && level.ActiveSource.SamplePosition > heard);
    }

    [Fact]
    public void An_unknown_menu_is_ignored_and_a_missing_one_leads_to_the_title()
    {
        Hud.EnableAdditionalMenu(AdditionalMenuType.PVP, true, true, true, null);
        Assert.True(Hud.canPause);
        Hud.additionalMenu[0].bundleName = "Adv_Lost";
        Hud.EnableAdditionalMenu(Hud.additionalMenu[0].menuType, true, true, true, null);
        GameLoop.RunFor(4.5);
        Assert.True(IsAt("Orchard"));
        Arrive(Title);
        Assert.True(Hud.canPause && !PlayerUI.IsInAdditionalMenu && !PauseManager.IsPaused);
        Assert.Equal("Game Mode Menu", Hud.menuManager.currentMenu.Name);
        Assert.Contains("RANDOM CRASH ISSUE !!! Error when trying to get prefab for Adv_Lost", Errors);
        Errors.Clear();
    }

    [Fact]
    public void The_pause_shows_time_and_target_and_keeps_a_button_selected()
    {
        var selected = Selection.Current;
        Selection.Clear();
        GameLoop.RunFrames(1);
        Assert.True(selected != null && Selection.Current == selected);

        var menu = new SceneObject().Add<PauseMenuMobile>();
        Text Line() => new SceneObject().Add<Text>();
        (menu.levelTitle, menu.levelTime, menu.levelTargetTime, menu.levelCoins, menu.keyText, menu.timeOut) = (Line(), Line(), Line(), Line(), Line(), new());
        var level = AdventureBehavior.singleton.GetInstance().CurrentLevelDescriptor;
        (level.bestRankTime, level.levelName, level.inGameLevelName, level.collectibleKeyCount) = ("02:30", "Meadow-2", "Clearing", 1);
        menu.UpdateMenuUI();
        Assert.Equal(("Clearing - Part 2", "(02:30)", "0 / 1", false), (menu.levelTitle.text, menu.levelTargetTime.text, menu.keyText.text, menu.timeOut.Active));
    }
}
