using System.Diagnostics;

namespace Brondelix.Content;

/// Builds the game's content, but only if the code, a source file or a built file has changed since the last build.
public static class Builder
{
    const long garbageLimit = 400 << 20;        // bytes that may be allocated before the garbage collector runs: enough to build one scene

    static readonly string[] scenesLeadingEverywhere = ["Boot", SplashScreen.LoaderScene];

    /// Builds everything, or only what `scene` needs when it is opened by itself, or only what players get.
    /// Returns a report, which is empty if nothing had to be built.
    public static string Build(string folder, string scene = null, bool isForPlayers = false)
    {
        if (scenesLeadingEverywhere.Contains(scene, StringComparer.OrdinalIgnoreCase)) scene = null;
        folder = Path.TrimEndingDirectorySeparator(folder);
        using var turn = AwaitTurn(Directory.CreateDirectory(folder).FullName);
        string input = scene + isForPlayers + InputStamp;
        if (ContentEditions.Newest(folder) is var newest && (BuildStamps.Hold(newest, input) || BuildStamps.Hold(newest, input + SharedContent.Sum) && SharedContent.IsFresh)) return "";

        Footprint.BeginRecording(newest);
        var (edition, unplayed) = ContentEditions.ClaimFree(folder);
        using var mark = unplayed;
        if (isForPlayers && edition != folder) throw new ContentException($"A game is still running from {folder}: close it, then pack again");
        string bundles = Directory.CreateDirectory(BundleFolderOf(edition)).FullName;
        var watch = Stopwatch.StartNew();
        if (scene is not null) HoldOffGarbageCollection();
        App.IsPlaying = false;
        var stock = SharedContent.IsUsedBy(scene) ? SharedContent.StartBuilding() : null;
        SetTuningAndFont();
        if (stock is null) Sounding.Music.StartMakingTunes();
        var pack = new Pack(bundles) { OnlyScene = scene, IsForPlayers = isForPlayers, BatchName = stock is null ? null : "scenes", AwaitSharedContent = stock };
        foreach (var part in Subclasses.All<ContentPart>())
            if (stock is null || !SharedContent.Contains(part)) part.Add(pack);
        int changed = pack.Write();
        Pack.DropOldResults();
        BuildStamps.Save(edition, stock is null ? input : input + SharedContent.Sum);
        ContentEditions.DropOld(folder);
        return $"Content built in {watch.Elapsed.TotalSeconds:0.0} s, {changed} files changed\n";
    }

    static void HoldOffGarbageCollection()
    {
        try { GC.TryStartNoGCRegion(garbageLimit); }
        catch (ArgumentOutOfRangeException) { }         // .NET allows less on a Mac: the garbage collector then runs as usual
    }

    /// A text that changes when a file in the content folder or a library changes. All content must then be built again.
    /// Code and drawings don't change the text: each build notes which of those it used.
    internal static string InputStamp => BuildStamps.StampOfFiles(Project.PathOf(""), besides: Project.PathOf("art/"))
        + Pack.HashOf(Path.ChangeExtension(typeof(Builder).Assembly.Location, "deps.json"));          // lists the libraries

    internal static string BundleFolderOf(string edition) => Path.Combine(edition, "AssetBundles");

    /// Call it before making any content.
    internal static void SetTuningAndFont()
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        Font.Standard = Fonts.Standard;
    }

    /// Waits until no other builder writes into the folder. If a builder crashes, the operating system ends its turn.
    public static IDisposable AwaitTurn(string folder, string of = "turn")
    {
        var file = Path.Combine(folder, of);
        while (true)
        {
            try { return File.Open(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
            catch (IOException) when (File.Exists(file)) { Thread.Sleep(20); }
        }
    }
}
