using System.Diagnostics;

public static class Saves
{
    /// Measures the longest frame while the game saves, in the worst case: everything is found, and every level has the longest possible ghost.
    public static void FramesWhileSaving()
    {
        Clock.IsStepped = false;
        PlatformManager.Init();
        var manager = new SceneObject("Saves").Add<SaveManager>();
        (manager.timeOutForConnectWait, manager.doCloudSave) = (0, true);
        GameLoop.RunUntil(() => SaveManager.InitDone);
        foreach (var find in GlobalParam.CollectibleList.AllCollectibleData.subDirectories.SelectMany(group => group.All))
            SaveManager.GetSavedData().CollectibleSaveData.SetCollected(find.associatedMap, find.collectibleIndex, find.type, false);
        var run = Enumerable.Range(0, 6000).Select(i => new TimeGhost.TimeGhostAction { x = i / 3f, y = i / 7f, currentAnim = "Run", animRatio = i / 11f });
        var ghost = new LevelGhostSaveData { allGhosts = [new() { ghostValues = [.. run] }] };
        for (int level = 1; level <= 14; level++) SaveManager.SaveAtContainerId(level, ghost);
        for (int level = 2; level <= 14; level++) SaveManager.ReadAtContainerId(level);        // packs these ghosts now: a real save has only one new ghost to pack

        GcCustomBehavior.DisableGC();           // as in a level
        var longest = Enumerable.Range(0, 10).Select(_ => LongestFrameOfASave(manager)).ToList();
        Console.WriteLine($"  the longest frame of each of ten saves, ms: {string.Join(' ', longest.Select(each => $"{each:0.00}"))}");
        Console.WriteLine($"  the file: {new FileInfo(SaveManager.GetPath().In(Folders.Data).pathSave).Length >> 20} MB");
        Measure.Print("putting a ghost of 6,000 moments into its slot", Measure.TimeRounds(() => SaveManager.SaveAtContainerId(1, ghost), 50, 50));
        App.Quit();
    }

    static double LongestFrameOfASave(SaveManager manager)
    {
        var watch = Stopwatch.StartNew();
        SaveManager.SaveNormalSave();
        double longest = 0;
        do
        {
            GameLoop.RunFrame(1 / 60.0);
            longest = Math.Max(longest, watch.Elapsed.TotalMilliseconds);
            Thread.Sleep(16);
            watch.Restart();
        } while (manager.IsSaving);
        return longest;
    }
}
