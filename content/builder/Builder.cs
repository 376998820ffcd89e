using System.Diagnostics;

namespace Brondelix.Content;

/// Builds the game's content, unless neither the code, a source nor a built file has changed since the last time.
public static class Builder
{
    static readonly string[] leadingEverywhere = ["Boot", SplashScreen.LoaderScene];

    /// Everything, or what one scene needs when it is opened by itself, or what players get. Tells what it did.
    public static string Build(string folder, string scene = null, bool isForPlayers = false)
    {
        if (leadingEverywhere.Contains(scene, StringComparer.OrdinalIgnoreCase)) scene = null;
        folder = Path.TrimEndingDirectorySeparator(folder);
        using var turn = AwaitTurn(Directory.CreateDirectory(folder).FullName);
        string input = scene + isForPlayers + Stamps.OfCode(typeof(Bundle), typeof(Layers), typeof(Pack)) + Stamps.OfFiles(Project.File(""));
        if (IsFresh(Editions.Newest(folder), input)) return "";

        var (edition, unplayed) = Editions.Free(folder);
        using var mark = unplayed;
        if (isForPlayers && edition != folder) throw new ContentException($"Somebody plays out of {folder}, which is to be packed: end that game first");
        string bundles = Directory.CreateDirectory(BundlesIn(edition)).FullName;
        var watch = Stopwatch.StartNew();
        Prepare();
        var stock = Stock.Serves(scene) ? Stock.Begin() : null;
        var pack = new Pack(bundles) { OnlyScene = scene, IsForPlayers = isForPlayers, Stock = stock };
        foreach (var part in Kinds.All<ContentPart>())
            if (stock is null || !Stock.Holds(part)) part.Add(pack);
        int changed = pack.Write();
        Pack.DropOldResults();
        File.WriteAllText(Path.Combine(edition, Bundle.Stamp), input + Stamps.OfFiles(bundles));
        Editions.DropOld(folder);
        string ways = scene is null && pack.PlacesWithoutWay > 0
            ? $"; to {pack.PlacesWithoutWay} places heroes whom the computer plays find no way: --scene NAME says where" : "";
        return $"Content built in {watch.Elapsed.TotalSeconds:0.0} s, {changed} files changed{ways}\n";
    }

    static string BundlesIn(string edition) => Path.Combine(edition, "AssetBundles");

    static bool IsFresh(string edition, string input) =>
        Path.Combine(edition, Bundle.Stamp) is var stamp && File.Exists(stamp) && File.ReadAllText(stamp) == input + Stamps.OfFiles(BundlesIn(edition));

    /// Before anything is made.
    internal static void Prepare()
    {
        App.IsPlaying = false;
        GlobalParam.GlobalGameParam = GameTuning.Game;
        Font.Standard = Fonts.Standard;
    }

    /// One builder at a time writes into a folder. The system ends the turn of one that dies.
    public static IDisposable AwaitTurn(string folder)
    {
        var file = Path.Combine(folder, "turn");
        while (true)
        {
            try { return File.Open(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
            catch (IOException) when (File.Exists(file)) { Thread.Sleep(100); }
        }
    }
}
