using System.Text;

namespace Brondelix.Content;

/// Short texts that change when something must be built again, and the files that keep them beside what was built.
static class Stamps
{
    const string FootprintFile = "footprint";

    /// Changes with every file in the folder, except code: that counts as it is compiled.
    public static string OfFiles(string folder, string besides = null)
    {
        var all = new StringBuilder();
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).OrderBy(file => file.FullName, StringComparer.Ordinal))
            if (file.Extension != ".cs" && (besides is null || !file.FullName.StartsWith(besides, StringComparison.Ordinal)))
                all.Append(file.FullName).Append(file.Length).Append(file.LastWriteTimeUtc.Ticks);
        return Pack.HashOf(all);
    }

    /// Says of the bundles in this folder what they were made from.
    public static void Put(string folder, string input)
    {
        var made = Footprint.End();
        File.WriteAllLines(Path.Combine(folder, FootprintFile), made?.Lines ?? []);
        Write(folder, input, made?.Read, made?.Code);
    }

    /// Whether the same bundles would be made again.
    public static bool Hold(string folder, string input)
    {
        var stamp = Path.Combine(folder, Bundle.Stamp);
        if (!File.Exists(stamp) || File.ReadAllLines(stamp) is not [var begun, var read, var assemblies, var code] || begun != InputAndFiles(folder, input)) return false;
        var made = new Footprint.Made(File.ReadAllLines(Path.Combine(folder, FootprintFile)));
        if (read != made.Read) return false;
        if (assemblies == Content.Code.Ours.Exactly) return true;
        if (made.Lines.Length == 0 || code != made.Code) return false;
        Write(folder, input, read, code);               // next time it is seen sooner
        return true;
    }

    static void Write(string folder, string input, string read, string code) =>
        File.WriteAllLines(Path.Combine(folder, Bundle.Stamp), [InputAndFiles(folder, input), read ?? "", Content.Code.Ours.Exactly, code ?? ""]);

    static string InputAndFiles(string folder, string input) => input + OfFiles(Builder.BundlesIn(folder));
}
