using System.Diagnostics;

namespace Brondelix.Content;

/// All of the game but its scenes, built once for every level or showground that is opened alone.
/// It is made anew when something has changed that can reach it: not when only a scene has, or a drawing that only scenes show.
public static class Stock
{
    static readonly string folder = Path.Combine(Project.Build, "stock"), bundles = Builder.BundlesIn(folder), pagesFile = Path.Combine(folder, "pages");

    public static bool Serves(string scene) => Kinds.All<LevelPart>().Any(part => part.Scene.Equals(scene, StringComparison.OrdinalIgnoreCase));

    /// The others are what scenes bring themselves.
    public static bool Holds(ContentPart part) => part is not (LevelPart or Levels);

    public static bool IsFresh => Directory.Exists(bundles) && Stamps.Hold(folder, Builder.Input);

    /// Changes with every file of it.
    public static string Sum => Directory.Exists(bundles) ? Stamps.OfFiles(bundles) : "";

    /// Has it made anew in a process of its own, if it must be. Answers how to wait for that.
    public static Action Begin()
    {
        if (IsFresh) return () => { };
        var builder = Process.Start(Environment.ProcessPath, "--stock");
        return () =>
        {
            builder.WaitForExit();
            if (builder.ExitCode != 0) throw new ContentException("What the scene stands on couldn't be built");
        };
    }

    public static string Build()
    {
        Directory.CreateDirectory(bundles);
        using var turn = Builder.AwaitTurn(folder);
        if (IsFresh) return "";
        Footprint.Begin(folder);
        Builder.Prepare();
        string input = Builder.Input;                       // of what is read from now on
        var pack = new Pack(bundles) { OnlyScene = "" };
        foreach (var part in Kinds.All<ContentPart>().Where(Holds)) part.Add(pack);
        pack.Write();
        File.WriteAllLines(pagesFile, pack.Pages);
        Stamps.Put(folder, input);
        return "";
    }

    /// Brings its files into the folder of a scene, and gives back how many were others there.
    public static int CopyTo(string scene, HashSet<string> written)
    {
        using var turn = Builder.AwaitTurn(folder);
        bool isTrusted = File.Exists(Path.Combine(Path.GetDirectoryName(scene), Bundle.Stamp));       // else files may be damaged
        int changed = 0;
        foreach (var file in new DirectoryInfo(bundles).GetFiles("*", SearchOption.AllDirectories))
        {
            var copy = new FileInfo(Path.Combine(scene, Path.GetRelativePath(bundles, file.FullName)));
            written.Add(copy.FullName);
            if (isTrusted && copy.Exists && copy.Length == file.Length && copy.LastWriteTimeUtc == file.LastWriteTimeUtc) continue;
            copy.Directory.Create();
            file.CopyTo(copy.FullName + ".new", true).MoveTo(copy.FullName, true);
            changed++;
        }
        return changed;
    }

    /// Where each of its pictures with drawings lies.
    public static Dictionary<string, (string file, int number)> Pages =>
        File.ReadLines(pagesFile).Select(line => line.Split('|')).ToDictionary(page => page[0], page => (page[1], int.Parse(page[2])));
}
