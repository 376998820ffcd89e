/// <summary>
/// Checks which save the game uses at its start when the local file and the cloud's copy differ,
/// and what becomes of the other one. `MakeDifferentSaves` leaves 2 coins in the local file and 1
/// in the cloud, so a coin count tells which copy was read. A test then changes files or settings
/// and starts the game again. `Slow` and `Failing` take the place of the cloud service between
/// `Launch` and the first frame, because loading begins in that frame.
/// </summary>
public class Cloud : SaveTest
{
    /// A cloud that answers requests only when the test says so.
    sealed class Slow(bool holdsList) : SavedGames(Folder, Background)
    {
        /// <summary>
        /// Runs the request that was held last. It is null until a request has been held, and a
        /// later one replaces an earlier one.
        /// </summary>
        public Action Answer;

        public override void FetchAll(Action<SavedGameStatus, SavedGame[]> answer)
        {
            if (holdsList) Answer = () => base.FetchAll(answer);
            else base.FetchAll(answer);
        }

        /// <summary>
        /// Reads are held in both modes, so with `holdsList` false the game gets the list and then
        /// waits for the data.
        /// </summary>
        public override void Read(SavedGame game, Action<SavedGameStatus, byte[]> answer) => Answer = () => base.Read(game, answer);
    }

    sealed class Failing() : SavedGames(Folder, Background)
    {
        public override void FetchAll(Action<SavedGameStatus, SavedGame[]> answer) => answer(SavedGameStatus.InternalError, null);
    }

    static string Folder => Path.GetDirectoryName(CloudFile);
    static BackgroundWork Background => PlatformManager.Current.Get<BackgroundWork>();

    // Leaves two different saves: 1 coin from yesterday in the cloud, and 2 from today on this machine.
    static void MakeDifferentSaves(bool isCloudOurs = true)
    {
        Start();
        // Must be set before the first save, because that save goes to the cloud and this key
        // decides whose it is.
        StoredSettings.Set(SaveManager.MachineKey, isCloudOurs ? "this" : "another");
        Clock.Date = DateTime.Now.AddDays(-1);
        SaveCoins(1);
        Clock.Date = DateTime.Now;
        StoredSettings.Set(SaveManager.MachineKey, "this");
        // From here on saves stay local, which keeps the 1 coin in the cloud.
        Manager.doCloudSave = false;
        SaveCoins(2);
        Quit();
    }

    [Theory]
    [InlineData(false, true, 2)]
    [InlineData(true, true, 2)]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 1)]
    public void ALostSaveIsRestoredFromItsTemporaryCopyBeforeTheCloud(bool isCut, bool hasTemp, int coins)
    {
        MakeDifferentSaves();
        File.Move(Files.pathSave, Files.pathTemp);
        // The temporary copy exists in all four cases, but counts only with this empty flag file
        // beside it. Without the flag, the cloud's 1 coin is loaded.
        if (hasTemp) File.WriteAllText(Files.pathTempComplete, "");
        if (isCut) File.WriteAllText(Files.pathSave, "{\"version\":");
        Start();
        GameLoop.RunFrames(3);
        Assert.Equal((coins, coins), (Coins, CoinsIn(Files.pathSave)));
        if (isCut) ExpectError("corrupted");
        Assert.Equal(isCut ? 1 : 0, KeptAside.Length);
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void ADamagedCopyInTheCloudIsKeptAsideOnceAndReplaced(bool hasLocal, int coins)
    {
        MakeDifferentSaves();
        if (!hasLocal) File.Delete(Files.pathSave);
        File.WriteAllText(CloudFile, "{\"version\":");
        Restart();
        // The second start must find nothing more to keep aside. Without a local file, the damaged
        // copy is replaced by a new game with 0 coins.
        Restart();
        Assert.Equal((coins, coins), (Coins, CoinsIn(CloudFile)));
        Assert.Equal("{\"version\":", File.ReadAllText(Assert.Single(KeptAside)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheGameStopsWaitingForASilentCloudAfterTenSeconds(bool holdsList)
    {
        MakeDifferentSaves();
        Launch();
        var cloud = new Slow(holdsList);
        PlatformManager.Current.SavedGames = cloud;
        // Asks for a save while loading still waits. It must not reach the cloud, which holds 1
        // coin to the end.
        SaveManager.SaveNormalSave();
        GameLoop.RunFor(9.5);
        Assert.False(SaveManager.InitDone);
        GameLoop.RunFor(1);
        Assert.True(SaveManager.InitDone);
        // The answer comes after 10.5 seconds, when the game already runs with the local 2 coins,
        // and must change nothing.
        cloud.Answer();
        GameLoop.RunFor(5);
        Assert.Equal((2, 1), (Coins, CoinsIn(CloudFile)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANewGameNeverOverwritesAnUnreadCloud(bool isSilent)
    {
        MakeDifferentSaves();
        File.Delete(Files.pathSave);
        Launch();
        PlatformManager.Current.SavedGames = isSilent ? new Slow(holdsList: true) : new Failing();
        GameLoop.RunFor(11);
        SaveCoins(7);
        Assert.Equal((7, 1), (CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
    }

    static FileStream HoldSave() => File.Open(Files.pathSave, FileMode.Open, FileAccess.Read, FileShare.None);

    [Fact]
    public void TheStartWaitsForAFileThatAnotherProgramHolds()
    {
        MakeDifferentSaves();
        using (HoldSave())
        {
            Launch();
            GameLoop.RunFor(2);
        }
        Assert.True(GameLoop.RunUntil(() => SaveManager.InitDone));
        Assert.Equal(2, Coins);
    }

    [Fact]
    public void ALockedFileIsNotOverwrittenUntilItCouldBeRead()
    {
        MakeDifferentSaves();
        using (HoldSave())
        {
            Launch();
            Assert.True(GameLoop.RunUntil(() => SaveManager.InitDone, 10));
            SaveCoins(7);
            ExpectError("can't be opened");
        }
        // The 7 coins have reached neither file yet. This can be checked only after the block,
        // which has let go of the save.
        Assert.Equal((2, 1), (CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
        GameLoop.RunFor(7);                         // nobody can be asked now which save to use: the running game's save replaces both, and the unread one is kept in another file
        Assert.Equal((7, 7), (CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
        Assert.Equal(2, CoinsIn(Assert.Single(Directory.GetFiles(Folders.Data, "*.other-*"))));
        Assert.Empty(KeptAside);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void PlayersAreAskedOnlyAboutAnotherMachinesSave(bool isBehind, bool isAnothers)
    {
        MakeDifferentSaves(isCloudOurs: !isAnothers);
        if (!isBehind && !isAnothers) File.Copy(Files.pathSave, CloudFile, true);
        // Makes the local file look older than yesterday's cloud save. The 2 coins still win, so
        // the file's time does not decide.
        File.SetLastWriteTime(Files.pathSave, DateTime.Now.AddDays(-2));
        Launch();
        GameLoop.RunFrames(3);
        Assert.Equal(!isAnothers, SaveManager.InitDone);
        Assert.Equal(isAnothers ? 0 : 2, Coins);
    }

    [Fact]
    public void SignedOutPlayersUseOnlyTheLocalFile()
    {
        MakeDifferentSaves();
        StoredSettings.Set(PlatformLoader.SignedOutKey, 1);
        Start();
        SaveCoins(Coins + 1);
        Assert.Equal((3, 1), (CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
    }
}
