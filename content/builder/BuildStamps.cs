using System.Text;

namespace Brondelix.Content;

/// Short texts that change when something must be built again. They are kept in files beside what was built.
static class BuildStamps
{
    /// Returns a text that changes when any file in the folder changes. Code files don't count: the compiled code is checked instead.
    public static string StampOfFiles(string folder, string besides = null)
    {
        var all = new StringBuilder();
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).OrderBy(file => file.FullName, StringComparer.Ordinal))
            if (file.Extension != ".cs" && (besides is null || !file.FullName.StartsWith(besides, StringComparison.Ordinal)))
                all.Append(file.FullName).Append(file.Length).Append(file.LastWriteTimeUtc.Ticks);
        return Pack.HashOf(all);
    }

    /// Notes what the bundles in this folder were made from.
    public static void Save(string folder, string input)
    {
        var made = Footprint.EndRecording() ?? new([]);
        File.WriteAllLines(Path.Combine(folder, Footprint.FileName), made.Lines);
        Write(folder, input, made);
    }

    /// Whether a new build would make the same bundles.
    public static bool Hold(string folder, string input)
    {
        var stamp = Path.Combine(folder, Bundle.BuildStampFile);
        if (!File.Exists(stamp) || File.ReadAllLines(stamp) is not [var begun, var read, var code] || begun != InputAndFiles(folder, input)) return false;
        var made = new Footprint.BuildNotes(File.ReadAllLines(Path.Combine(folder, Footprint.FileName)));
        if (read != made.SourceHash) return false;
        if (Code.Ours.IsUnchanged(code)) return true;
        Footprint.BeginRecording(folder);                   // records from now on which methods and files a build uses, because the bundles will probably be built again
        if (!Code.Ours.AreUnchanged(code, made.Methods)) return false;
        Write(folder, input, made);                         // makes the next check quick
        return true;
    }

    static void Write(string folder, string input, Footprint.BuildNotes made) =>
        File.WriteAllLines(Path.Combine(folder, Bundle.BuildStampFile), [InputAndFiles(folder, input), made.SourceHash, Code.Ours.HashesOf(made.Methods)]);

    static string InputAndFiles(string folder, string input) => input + StampOfFiles(Builder.BundleFolderOf(folder));
}
