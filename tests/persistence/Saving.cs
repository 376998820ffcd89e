/*
 * Runs the save system through whole game sessions and compares what memory, the local file and
 * the cloud file hold afterwards. A test typically calls Start, changes Save or Coins, asks
 * SaveManager for a save, and then ends the session with Quit and Launch or with Restart, so that
 * later reads show what was really stored. Other tests block a path or damage a file first, to see
 * that a good copy survives and that a failed save is repeated.
 */
using System.Formats.Nrbf;
using System.Text.Json;
#pragma warning disable SYSLIB5005

public class Saving : SaveTest
{
    /// <summary>
    /// Turns a whole object graph into one string, so that a single comparison covers all of it.
    /// Fields need IncludeFields, because the serializer skips them by default.
    /// </summary>
    static string Told(object record) => JsonSerializer.Serialize(record, new JsonSerializerOptions { IncludeFields = true, IgnoreReadOnlyProperties = true });

    [Fact]
    public void EverythingComesBackExactly()
    {
        Start();
        Save.CollectibleSaveData.SetCollected("Orchard", 3, CollectibleData.CollectibleType.Key, false);
        Save.BuyableSaveData.SetUnlocked("Skin_YS_02", false);
        Save.buyableArtworkSaveData.SaveArtworkUnlockProgression("Äpfel 林檎", [0, 2]);
        Save.savedGameValues.buttonActivatedType.Add(ButtonToActivateType.Dash);
        Save.optionsGameValues.customTouchControllerInfo.Add(new() { xPos = -0.1f, size = 3 });
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpYestin, 2);
        SaveManager.SaveAtContainerId(7, Ghost(6000));
        SaveManager.SaveCheckPoint(new() { scene = "Orchard", checkpointID = 1, descriptor = "Lantern 1" }, true);
        string before = Told(Save);
        Restart();
        Assert.Equal(before, Told(Save));
        Assert.Equal(2, SkillList.GetSkillUpgradeLevel(SkillType.powerUpYestin));
        Assert.Equal(Told(Ghost(6000)), Told(SaveManager.ReadAtContainerId(7)));
        Assert.Equal(File.ReadAllBytes(Files.pathSave), File.ReadAllBytes(CloudFile));
        Assert.False(File.Exists(Files.pathTemp) || File.Exists(Files.pathTempComplete));
    }

    /// At the title, nothing else saves before the game is closed.
    [Fact]
    public void FullScreenChosenWithAKeyIsStoredAtOnce()
    {
        Start();
        new SceneObject("Frames").Add<FPSControl>();
        GameLoop.RunFrames(5);
        // An assignment yields the value assigned, so chosen is the requested mode even if the
        // getter would still answer with the old one.
        bool chosen = Screen.IsFullScreen = !Screen.IsFullScreen;
        GameLoop.RunFrames(5);
        Restart();
        Assert.Equal(chosen, Save.optionsGameValues.fullScreen);
    }

    [Fact]
    public void TheFileKeepsItsFormat()
    {
        Start();
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(Folders.Data, "Normal_save_game_0.gd")));
        var slots = file.RootElement.GetProperty("dataArray").EnumerateArray().ToArray();
        // There are 101 slots: the main save at index 0, 99 with an empty type name, and the
        // skills at index 100.
        Assert.Equal(["SavedData", .. Enumerable.Repeat("", 99), "SkillSaveData"], slots.Select(slot => slot.GetProperty("dataType").GetString()));
        // A slot stores its bytes as a JSON array of numbers. The decoder reads them as plain
        // records, without creating the game's types.
        var main = NrbfDecoder.DecodeClassRecord(new MemoryStream([.. slots[0].GetProperty("data").EnumerateArray().Select(number => number.GetByte())]));
        Assert.Equal("savedGameValues savedCheckPointValues abilitiesHardSaveValues collectibleSaveData achievementSaveData buyableSaveData optionsGameValues "
            + "buyableArtworkSaveData infoPerScene alreadyDisplayedNewContent displayTimerInGame", string.Join(' ', main.MemberNames));
        var values = main.GetClassRecord("savedGameValues");
        // ElementAt counts from zero, so the field is the 24th of 28. Moving it fails the test as
        // surely as renaming it.
        Assert.Equal((28, "timeOfCloudSave"), (values.MemberNames.Count(), values.MemberNames.ElementAt(23)));
        Assert.Equal(DateTimeKind.Local, values.GetDateTime("timeOfCloudSave").Kind);
        Assert.Equal("AbilitiesHardSaveValues+GlobalAbilities", main.GetClassRecord("abilitiesHardSaveValues").GetClassRecord("globalAbilities").TypeName.FullName);
    }

    [Fact]
    public void ASaveAskedForBeforeTheFirstLoadWaitsForIt()
    {
        Start();
        SaveCoins(7);
        Quit();
        Launch();
        bool isDone = false;
        // Asked for before loading is over. A save that didn't wait would write a fresh state over
        // the 7 coins.
        SaveManager.SaveNormalSave(() => isDone = true);
        Assert.True(GameLoop.RunUntil(() => isDone));
        Assert.Equal((7, 7, 7), (Coins, CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
    }

    [Fact]
    public void QuittingFinishesPendingSavesAndWritesNothingElse()
    {
        Start();
        Clock.IsStepped = false;
        // No frame runs between the two requests, so the second may arrive while the first is
        // pending. The later value must win.
        foreach (int coins in new[] { 1, 2 })
        {
            Coins = coins;
            SaveManager.SaveNormalSave();
        }
        Restart();
        Assert.Equal((2, 2), (Coins, CoinsIn(CloudFile)));
        // Changed without asking for a save, so the restart has to bring back 2.
        Coins = 3;
        Restart();
        Assert.Equal(2, Coins);
    }

    /// <summary>
    /// The settings are cut off, hold an array as a value, or hold null.
    /// </summary>
    [Theory]
    [InlineData("{\"HasPlayed\":")]
    [InlineData("{\"HasPlayed\":1,\"odd\":[]}")]
    [InlineData("{\"HasPlayed\":null}")]
    public void DamagedSettingsRaiseNoQuestionAboutTheSave(string settings)
    {
        Start();
        SaveCoins(7);
        Quit();
        // Only the local save is left, and it must load within three frames, without waiting for
        // an answer.
        File.Delete(CloudFile);
        File.WriteAllText(Path.Combine(Folders.Data, "settings.json"), settings);
        Launch();
        GameLoop.RunFrames(3);
        Assert.Equal((true, 7), (SaveManager.InitDone, Coins));
    }

    [Fact]
    public void AFailedWriteNeverCostsTheOnlyWholeCopy()
    {
        Start();
        SaveCoins(1);
        File.Delete(Files.pathSave);
        Directory.CreateDirectory(Files.pathSave);      // a folder in the file's place, so that nothing can be written there
        // This save gets as far as the temporary file, which is then the only whole copy. The next
        // one, with 3, must fail without touching it.
        SaveCoins(2);
        SaveCoins(3);
        ExpectError("save fail");
        Assert.Equal(2, CoinsIn(Files.pathTemp));
        Directory.Delete(Files.pathSave);
        SaveCoins(4);
        Assert.Equal(4, CoinsIn(Files.pathSave));
    }

    [Fact]
    public void AFailedSaveIsRepeatedLaterOrWhenTheGameEnds()
    {
        Start();
        SaveWhileBlocked(2);
        GameLoop.RunFor(11);
        Assert.Equal(2, CoinsIn(Files.pathSave));
        // No time passes after this failure, so only the restart itself can store the 3.
        SaveWhileBlocked(3);
        Restart();
        Assert.Equal(3, Coins);

        void SaveWhileBlocked(int coins)
        {
            // A folder in the place of the temporary file makes the write fail. It is removed
            // afterwards, so that a repeated save can succeed.
            Directory.CreateDirectory(Files.pathTemp);
            SaveCoins(coins);
            ExpectError("save fail");
            Directory.Delete(Files.pathTemp);
        }
    }

    [Fact]
    public void PlayGoesOnWithoutAFolderAndSavesOnceItExists()
    {
        string wall = Path.Combine(Folders.Data, "wall");
        File.WriteAllText(wall, "");
        // A path below a plain file can't be created, so saving fails until the file is deleted.
        Folders.Data = Path.Combine(wall, "inside");
        Start();
        SaveCoins(5);
        Assert.Equal(5, Coins);
        ExpectError("save fail");

        File.Delete(wall);
        GameLoop.RunFor(2.5);
        Assert.Equal(5, CoinsIn(Files.pathSave));
    }

    [Fact]
    public void SettingsOfTwoRunningCopiesAreMerged()
    {
        StoredSettings.Set("mine", 1);
        string file = Path.Combine(Folders.Data, "settings.json");
        // Replaces the file after Set, as another running copy would. Quitting must keep both
        // entries, and the text "2" must read as a number.
        File.WriteAllText(file, "{\"theirs\":\"2\"}");
        Quit();
        Assert.Equal((1, 2), (StoredSettings.GetNumber("mine"), StoredSettings.GetNumber("theirs")));
    }
}
