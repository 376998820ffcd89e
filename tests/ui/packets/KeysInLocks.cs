/// No key is ever lost in the locks of the playbills' wall, and none is won there.
public class KeysInLocks : FlowTest
{
    const int Found = 5;

    static SavedData Save => SaveManager.GetSavedData();
    static int Left => Save.savedGameValues.GetAvalaibleKeysCount();
    static SavedData InFile => SaveCopy.Of(File.ReadAllBytes(SaveManager.GetNormalSavePath().In(Folders.Data).pathSave)).Main;

    static ScrollArtworkPageUI Page(string name) => Scenes.FindAll<ScrollArtworkPageUI>().First(page => page.artworkName == name);

    static int KeysOf(SavedData save, string page) => save.buyableArtworkSaveData.GetSavedArtwork(page)?._unlockedKeys.Count ?? 0;

    public KeysInLocks()
    {
        Boot();
        EnterOrchard();
        AwaitHeroes();
        Save.savedGameValues.AddCollectedKeys(Found);
        Press(KeyCode.Escape);
        PlayerUI.Current.ScrollCollectionDone();
        GameLoop.RunFor(3);
    }

    static void Yes()
    {
        GameLoop.RunFor(0.45);
        Press(KeyCode.Enter);
    }

    [Fact]
    public void A_key_can_be_taken_back_and_counts_when_the_rest_is_bought()
    {
        var picture = Page("Picture Supper");
        picture.TryToggleLock(1);
        Assert.Equal(Found - 1, Left);
        picture.TryToggleLock(1);
        Assert.Equal((Found, Found), (Left, Save.savedGameValues.GetTotalKeyCount));

        picture.TryToggleLock(1);
        GameLoop.RunFor(0.5);
        Assert.Equal((1, 1), (KeysOf(InFile, picture.artworkName), InFile.savedGameValues.keySpendCount));

        picture.BuyArtwork();
        GameLoop.RunFor(0.3);
        Press(KeyCode.Enter);
        GameLoop.RunFor(1.5);
        Assert.Equal((true, Found - 3, 3), (picture.IsUnlocked, Left, KeysOf(InFile, picture.artworkName)));

        Page("Picture Theatre").BuyArtwork();           // two keys are too few
        Assert.True(Modal.Top == null);
        Assert.Equal(Found - 3, Left);
    }

    [Fact]
    public void A_finger_that_trembles_still_reaches_a_lock()
    {
        var keyhole = Page("Orchard").Object.GetAllBelow<ScrollArtworkLockUI>()[0].button;
        var at = keyhole.GetAbove<Canvas>().ViewingCamera.WorldToScreen(keyhole.Transform.Position).Flat();
        Hands.Stroke(byFinger: true, at, at + new Vector2(3, 2));
        Assert.True(Modal.Top != null);                 // asks whether to use the key
    }

    [Fact]
    public void The_wall_opens_at_the_current_level_and_finished_levels_return_their_keys()
    {
        Press(KeyCode.Enter);                           // the lock of the level that the player is in
        Assert.Equal((false, Found), (Page("Orchard").IsUnlocked, Left));
        Yes();
        Assert.Equal((true, Found - 1), (Page("Orchard").IsUnlocked, Left));
        Save.MarkDone(GlobalParam.LevelDescriptorList.Find("Orchard").descriptor);
        Assert.Equal((true, Found), (Page("Orchard").IsUnlocked, Left));

        Press(KeyCode.D);
        GameLoop.RunFor(0.5);
        Press(KeyCode.Enter);
        Yes();
        Assert.True(Page("Meadow").IsUnlocked);
        Press(KeyCode.Backspace);
        GameLoop.RunFor(2.5);
        Assert.True(PauseManager.IsPaused && PlayerUI.Current.IsExtrasMenuShow());
    }
}
