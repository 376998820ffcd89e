using System.Diagnostics;

namespace Brondelix.Content;

/// Content that is built together, by a process of its own. Batches don't need each other: each has copies of what they share.
public enum Batch { Game, Creatures, Frames }

/// The whole game except its scenes. It is built once, and shared by all levels and showgrounds that are opened alone.
/// A change rebuilds only the batches that depend on it. A change to a scene, or to a drawing that only scenes show, rebuilds none.
public static class SharedContent
{
    static readonly Batch[] batches = Enum.GetValues<Batch>();

    static string FolderOf(Batch batch) => Path.Combine(Project.Build, "stock", batch.ToString().ToLowerInvariant());

    static string BundleFolderOf(Batch batch) => Builder.BundleFolderOf(FolderOf(batch));

    public static bool IsUsedBy(string scene) => Subclasses.All<LevelPart>().Any(part => part.Scene.Equals(scene, StringComparison.OrdinalIgnoreCase));

    /// Whether the stock contains this part. The others are built with their scene.
    public static bool Contains(ContentPart part) => part is not (LevelPart or Levels);

    public static bool IsFresh => Array.TrueForAll(batches, IsFreshIn);

    static bool IsFreshIn(Batch batch) => Directory.Exists(BundleFolderOf(batch)) && BuildStamps.Hold(FolderOf(batch), Builder.InputStamp);

    /// A text that changes when any file of the shared content changes.
    public static string Sum => string.Concat(batches.Select(BundleFolderOf).Where(Directory.Exists).Select(static bundles => BuildStamps.StampOfFiles(bundles)));

    /// Starts building the batches that are out of date. Returns an action that waits for them.
    public static Action StartBuilding()
    {
        var builders = Task.Run(static () => batches.Where(static batch => !IsFreshIn(batch))
            .Select(static batch => Process.Start(Environment.ProcessPath, ["--stock", batch.ToString()])).ToArray());
        return () =>
        {
            foreach (var builder in builders.Result) builder.WaitForExit();
            if (Array.Exists(builders.Result, static builder => builder.ExitCode != 0)) throw new ContentException("The templates and assets that the scene needs couldn't be built: see the errors above");
        };
    }

    public static string Build(Batch batch)
    {
        string folder = FolderOf(batch), bundles = Directory.CreateDirectory(BundleFolderOf(batch)).FullName;
        using var turn = Builder.AwaitTurn(folder);
        if (IsFreshIn(batch)) return "";
        Footprint.BeginRecording(folder);
        App.IsPlaying = false;
        Builder.SetTuningAndFont();
        string input = Builder.InputStamp;                  // the stamp is taken first: if a file changes during the build, the next build must notice it
        if (batch == Batch.Game) Sounding.Music.StartMakingTunes();
        var pack = new Pack(bundles) { OnlyScene = "", BatchName = batch.ToString() };
        foreach (var part in Subclasses.All<ContentPart>().Where(part => Contains(part) && part.Batch == batch)) part.Add(pack);
        pack.Write();
        BuildStamps.Save(folder, input);
        return "";
    }

    /// Copies the files of the shared content into the folder of a scene, and adds their paths to `written`. Returns how many were new or had changed.
    public static int CopyTo(string scene, HashSet<string> written)
    {
        bool isTrusted = File.Exists(Path.Combine(Path.GetDirectoryName(scene), Bundle.BuildStampFile)); // without a stamp, files may be damaged
        int changed = 0;
        foreach (var batch in batches)
        {
            using var turn = Builder.AwaitTurn(FolderOf(batch));
            foreach (var file in new DirectoryInfo(BundleFolderOf(batch)).GetFiles("*", SearchOption.AllDirectories))
            {
                string path = Path.GetRelativePath(BundleFolderOf(batch), file.FullName);
                var copy = new FileInfo(Path.Combine(scene, path));
                if (!written.Add(copy.FullName))
                {
                    if (path.StartsWith(Pack.PagesFolder, StringComparison.Ordinal)) continue;
                    throw new ContentException($"\"{path}\" is made in two batches: give every part that adds to it the same `Batch`");
                }
                if (isTrusted && copy.Exists && copy.Length == file.Length && copy.LastWriteTimeUtc == file.LastWriteTimeUtc) continue;
                copy.Directory.Create();
                file.CopyTo(copy.FullName + ".new", true).MoveTo(copy.FullName, true);
                changed++;
            }
        }
        return changed;
    }
}
