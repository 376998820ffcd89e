using Tavik.Visual;
using static ScrollViewerUI;

/// A level can stop to show a playbill that was just found, and then goes on as if nothing had happened.
public class PlaybillsInPlay : FlowTest
{
    const int Keys = 2;

    static SavedData Save => SaveManager.GetSavedData();

    ScrollViewerUI Open(MenuSource source)
    {
        Boot();
        EnterOrchard();
        AwaitHeroes();
        Save.savedGameValues.AddCollectedKeys(Keys);
        Save.CollectibleSaveData.SetCollected("Orchard", 0, CollectibleData.CollectibleType.Scroll, false);
        PauseManager.PauseGame();
        PlayerUI.Current.HideUI(null);
        PlayerUI.Current.EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.ScrollViewer, true, true, false, () =>
        {
            var opened = (ScrollViewerUI)PlayerUI.GetCurrentAdditionalMenu;
            (opened.OpenMenuFrom, opened.scrollToUnlock) = (source, "Orchard");
        });
        GameLoop.RunFor(3);
        Assert.False(ArtSettingManager.LensFilter.Enabled);     // the level's light would lie over the wall
        return (ScrollViewerUI)PlayerUI.GetCurrentAdditionalMenu;
    }

    static void AssertPlayGoesOn()
    {
        GameLoop.RunFor(3);
        Assert.False(PauseManager.IsPaused || PlayerUI.IsInAdditionalMenu);
        Assert.True(PlayerUI.Current.ShownUI());
        Assert.False(PlayerCamera.singleton.blackDirectArtSetting.Active);
        Assert.True(ArtSettingManager.LensFilter.Enabled);
    }

    [Theory, InlineData(KeyCode.Enter), InlineData(KeyCode.Backspace)]
    public void A_new_playbill_is_shown_alone_and_without_locks(KeyCode leaves)
    {
        Open(MenuSource.UnlockScroll);
        Assert.True(Assert.Single(Scenes.FindAll<ScrollArtworkPageUI>()).IsUnlocked);
        Press(leaves);
        AssertPlayGoesOn();
        Assert.False(Save.GetLevelIsDone("Orchard"));
    }

    [Theory]
    [InlineData(30, 0.02, true)]
    [InlineData(60, 0.02, true)]
    [InlineData(144, 0.02, true)]
    [InlineData(60, 0.2, false)]
    [InlineData(144, 0.2, false)]
    public void A_quick_swipe_turns_the_page_unless_the_finger_rests_before_it_leaves(double frames, double rest, bool turns)
    {
        const double reports = 60, swipe = 0.15;        // how often a second the touch screen says where the finger is; seconds of movement
        var wall = Open(MenuSource.PauseMenu);
        for (double time = 0; time < swipe + rest; time += 1 / frames)
        {
            double reported = Math.Floor(time * reports) / reports;
            Input.SetFinger(1, new(1400 - 700 * (float)Math.Min(1, reported / swipe), 300), true);
            GameLoop.RunFrame(1 / frames);
        }
        Input.SetFinger(1, new(700, 300), false);
        GameLoop.RunFor(2);
        Assert.Equal(turns, wall.leftArrowRef.Active);  // the first page has no arrow to the left
    }

    [Fact]
    public void Closing_the_first_note_costs_no_key()
    {
        var wall = Open(MenuSource.FirstUnlock);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.5);
        Assert.Equal((false, Keys), (wall.firstUnlockMessageRef.Active, Save.savedGameValues.GetAvalaibleKeysCount()));
        Press(KeyCode.Enter);                           // now the press reaches the lock
        GameLoop.RunFor(0.5);
        Assert.Equal(Keys, Save.savedGameValues.GetAvalaibleKeysCount());
        Press(KeyCode.Enter);                           // answers yes
        GameLoop.RunFor(1);
        Assert.Equal(Keys - 1, Save.savedGameValues.GetAvalaibleKeysCount());
        Press(KeyCode.Backspace);
        AssertPlayGoesOn();
    }
}
