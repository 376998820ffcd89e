/*
 * Opens saves and settings of earlier versions with the present game and checks that nothing in
 * them is lost. Each file in the folder becomes a test case, which is copied to the place of the
 * normal save before the game starts. `Told` then describes the loaded data as text, and this must
 * equal the text in `contents` under the same file name. The settings are checked value by value.
 */
using Brondelix.Content;

/// Players keep their garden when they get a new version of the game, so stored fields and types must keep their names.
/// Each file in `saves/` was written by the version in its name. To add one, play for a while, copy `Normal_save_game_0.gd` there, and write below what the test reads in it.
public class EarlierVersions : SaveTest
{
    /// <summary>
    /// The texts are compared exactly, so the order of entries, the separators and the line breaks
    /// matter. Whoever changes the format in `Told` must change each text here too.
    /// </summary>
    static readonly Dictionary<string, string> contents = new()
    {
        ["0.1.gd"] = """
            Purse: 136 pips, 100 spent; 7 keys, 3 spent
            Levels: Orchard in 133 s, Meadow in 96 s; ranks Orchard 0, Meadow 0
            Next: Bough; last lanterns SupperTable 0, Orchard 3, Meadow 3
            Lit: Orchard 0, Orchard 1, Orchard 2, Orchard 3, Meadow 0, Meadow 1, Meadow 2, Meadow 3, Bough 0
            Found: 59 Coin in Orchard, 4 Key in Orchard, 1 Scroll in Orchard, 57 Coin in Meadow, 3 Key in Meadow, 2 Scroll in Meadow
            Deeds: SC1Complete, PickUp100Coins, SpeedRun, ControlFreak, Undying
            Bought: Skin_RK_01; worn 1, 0, 0, 0, 0
            Locks: Bough 1
            Skills: scenaryMask 0
            Options: French, music -3, sounds -5, touch 180, 116, 124, 100, 100, 100, 92, 92
            Ghosts: 20 to 17, 20 to 34
            """,
    };

    static string Folder => Path.Combine(Project.Root, "tests/persistence/saves");

    /// <summary>
    /// Read from the folder, so a new file is tested without any change here. Until `contents` has
    /// a text for it the test fails, and the message shows the text that the game now gives.
    /// </summary>
    public static TheoryData<string> Saves => [.. Directory.GetFiles(Folder).Select(Path.GetFileName)];

    [Theory, MemberData(nameof(Saves))]
    public void TheirSavesOpenWithAllTheirContents(string file)
    {
        Directory.CreateDirectory(Folders.Data);
        // The copy must be in place before `Start`, which loads it.
        File.Copy(Path.Combine(Folder, file), Files.pathSave);
        Start();
        // A save that was judged damaged would have been kept aside, and a new game might have
        // begun without an error here.
        Assert.Empty(KeptAside);
        Assert.True(Told() == contents.GetValueOrDefault(file), $"{file} now holds:\n{Told()}");
    }

    [Fact]
    public void TheirSettingsStillApply()
    {
        Directory.CreateDirectory(Folders.Data);
        File.WriteAllText(Path.Combine(Folders.Data, "settings.json"), """{"Difficulty":"2","CameraShake":"75","touchControls":"1","lastHero":"3"}""");
        // The file holds all values as text, and each is converted in its own way: "75" becomes
        // 0.75, "1" becomes true and "2" becomes `Hard`.
        Assert.Equal((DifficultyMode.Difficulty.Hard, 0.75f, true, 3), (DifficultyMode.Saved, GameOption.CameraShake, GameOption.TouchControls, GameOption.LastPlayedHero));
    }

    static string Told()
    {
        var (values, options) = (Save.savedGameValues, Save.optionsGameValues);
        // Entries that are stored but not activated are left out. Finds are counted by level and
        // type, so 59 coins of the Orchard give one item. For ghosts, containers 1 to 99 are
        // searched and those with other data skipped; "20 to 17" means 20 moments, the last at x =
        // 17 after rounding.
        return $"""
            Purse: {values.coinsCount} pips, {values.coinsSpendCount} spent; {values.keyCount} keys, {values.keySpendCount} spent
            Levels: {List(Save.infoPerScene, static each => $"{each.scene} in {each.bestTime} s")}; ranks {List(values.rankPerScene, static each => $"{each.scene} {each.rank}")}
            Next: {values.scene}; last lanterns {List(values.checkPointPerScene, static each => $"{each.scene} {each.checkpointID}")}
            Lit: {List(Save.savedCheckPointValues.checkPointActivated.Where(static each => each.activated), static each => $"{each.checkpoint.scene} {each.checkpoint.checkpointID}")}
            Found: {List(Save.collectibleSaveData.collectiblesActivated.Where(static each => each.activated).CountBy(static each => (each.associatedMap, each.type)), static each => $"{each.Value} {each.Key.type} in {each.Key.associatedMap}")}
            Deeds: {List(Save.achievementSaveData.achievementsActivated.Where(static each => each.activated), static each => $"{each.achievementName}")}
            Bought: {List(Save.buyableSaveData.buyablesActivated.Where(static each => each.unlock), static each => each.buyableName)}; worn {List(values.selectedSkin, static each => $"{each}")}
            Locks: {List(Save.buyableArtworkSaveData._buyableArtworks, static each => $"{each._artworkName} {each._unlockedKeys.Count}")}
            Skills: {List(SaveManager.GetCurrentSkillSaveData().skillUnlocked, static each => $"{each.skillType} {each.lastUpgrade}")}
            Options: {options.textLanguage}, music {options.musicVolume}, sounds {options.SFXVolume}, touch {List(options.customTouchControllerInfo, static each => $"{each.size}")}
            Ghosts: {List(Enumerable.Range(1, 99).Select(SaveManager.ReadAtContainerId).OfType<LevelGhostSaveData>(), static each => $"{each.allGhosts[0].ghostValues.Count} to {each.allGhosts[0].ghostValues[^1].x:0}")}
            """;
    }

    /// <summary>
    /// An empty list gives an empty text, so its label stays in the line with nothing after it.
    /// </summary>
    static string List<T>(IEnumerable<T> all, Func<T, string> told) => string.Join(", ", all.Select(told));
}
