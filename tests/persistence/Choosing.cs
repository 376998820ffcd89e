/// When there are two different saves, players are asked which one to continue. The other one is kept as a copy.
public class Choosing : SaveTest
{
    const int Older = 1, Newer = 2;             // coins

    static SaveConflictHandler Window => Scenes.FindFirst<SaveConflictHandler>();
    static bool IsAsking => Window != null && Window.canvasGroup.Object.Active;
    static string[] GivenUp => Directory.GetFiles(Folders.Data, "*.other-*");

    // Makes two saves, a minute apart, from two machines. Neither is in the cloud.
    static (byte[] Older, byte[] Newer) MakeTwoSaves()
    {
        Start();
        SaveCoins(Older);
        byte[] older = File.ReadAllBytes(Files.pathSave);
        Clock.Date = DateTime.Now.AddMinutes(1);
        StoredSettings.Set(SaveManager.MachineKey, "another");
        SaveCoins(Newer);
        byte[] newer = File.ReadAllBytes(Files.pathSave);
        Quit();
        File.Delete(CloudFile);
        return (older, newer);
    }

    // With `takesSelected`, takes the save that is selected at first: the newer one, or the one that was found.
    // Without it, takes the other choice.
    static void Answer(bool takesSelected)
    {
        Assert.True(GameLoop.RunUntil(() => IsAsking, 10));
        GameLoop.RunFor(0.5);
        FlowTest.Press(KeyCode.Enter);
        Assert.True(IsAsking, "nobody has read it yet");
        GameLoop.RunFor(1);
        if (!takesSelected) FlowTest.Press(Selection.Current == Window.localButton.Object ? KeyCode.Right : KeyCode.Left);
        FlowTest.Press(KeyCode.Enter);
        Assert.True(GameLoop.RunUntil(() => !IsAsking && SaveManager.InitDone, 10));
        GameLoop.RunFor(3);
    }

    static void AssertKept(int coins, int givenUp)
    {
        Assert.Equal((coins, coins, coins), (Coins, CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
        Assert.Equal(givenUp, CoinsIn(Assert.Single(GivenUp)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThisComputersSaveOrTheClouds(bool takesNewer)
    {
        var (older, newer) = MakeTwoSaves();
        File.WriteAllBytes(CloudFile, newer);
        File.WriteAllBytes(Files.pathSave, older);
        File.SetLastWriteTime(Files.pathSave, DateTime.Now.AddMinutes(-1));
        Scenes.Load("SceneLoader");
        Answer(takesNewer);
        AssertKept(takesNewer ? Newer : Older, takesNewer ? Older : Newer);
        Assert.Equal(("Save/Older", "Save/Newer"), (Window.localAge.Term, Window.cloudAge.Term));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFoundSaveOrANewGame(bool goesOn)
    {
        MakeTwoSaves();
        File.Delete(Path.Combine(Folders.Data, "settings.json"));
        Scenes.Load("SceneLoader");
        Answer(goesOn);
        Assert.Equal(goesOn ? Newer : 0, Coins);
        Assert.Equal(goesOn ? 0 : 1, GivenUp.Length);
        Restart();
        Assert.Equal(goesOn ? Newer : 0, Coins);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThisGamesSaveOrThatOfAnotherRunningCopy(bool takesNewer)
    {
        var (older, newer) = MakeTwoSaves();
        File.WriteAllBytes(Files.pathSave, older);
        using (HoldLock())
        {
            Scenes.Load("SceneLoader");
            Assert.True(GameLoop.RunUntil(() => Playthrough.IsAt(Playthrough.Title), 20));
            CustomSceneManager.StartLoadingScene("Clearing", true);
            Assert.True(GameLoop.RunUntil(() => Playthrough.IsAt("Clearing"), 20));
            GameLoop.RunFor(2);
            App.HasFocus = false;
            File.WriteAllBytes(Files.pathSave, newer);
        }
        App.HasFocus = true;
        Assert.True(PauseManager.IsPaused);
        Answer(takesNewer);
        Assert.Equal(!takesNewer, Playthrough.IsAt("Clearing") && PauseManager.IsPaused);
        AssertKept(takesNewer ? Newer : Older, takesNewer ? Older : Newer);
    }

    [Fact]
    public void ASecondCopySavesAsSoonAsTheFirstIsClosed()
    {
        MakeTwoSaves();
        using (HoldLock())
        {
            Start();
            SaveCoins(7);
            ExpectError("another copy of the game");
            Assert.Equal(Newer, CoinsIn(Files.pathSave));
        }
        GameLoop.RunFor(2.5);
        Assert.Equal(7, CoinsIn(Files.pathSave));
        Assert.Empty(GivenUp);
    }

    // Locks the save as another running copy of the game would.
    static FileStream HoldLock() => new(Path.Combine(Folders.Data, "save.lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
}
