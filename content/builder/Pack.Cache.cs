using System.Security.Cryptography;
using System.Text;

namespace Brondelix.Content;

// Keeps the results of slow work (drawings, bakes, sounds) between builds until their input changes.
public sealed partial class Pack
{
    static readonly TimeSpan keepFor = TimeSpan.FromDays(14);

    static string CacheFolder => Path.Combine(Project.Build, "cache");

    /// Returns the kept result for this input, or produces a new one if there is none or it is damaged.
    public static byte[] Cached(string inputHash, Func<byte[]> produce)
    {
        var file = Path.Combine(CacheFolder, inputHash);
        if (ReadCached(file) is { } kept) return kept;
        Directory.CreateDirectory(CacheFolder);
        using var turn = Builder.AwaitTurn(CacheFolder, inputHash + ".turn");
        if (ReadCached(file) is { } others) return others;      // another builder has just made the same
        var result = produce();
        File.WriteAllBytes(file + ".new", [.. BitConverter.GetBytes(Checksum.Of(result)), .. result]);
        File.Move(file + ".new", file, true);
        return result;
    }

    static byte[] ReadCached(string file)
    {
        if (!File.Exists(file) || ReadChecked(file) is not { } kept) return null;
        File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
        return kept;
    }

    static byte[] ReadChecked(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        if (reader.BaseStream.Length < sizeof(ulong)) return null;
        ulong seal = reader.ReadUInt64();
        var result = reader.ReadBytes((int)reader.BaseStream.Length - sizeof(ulong));
        return Checksum.Of(result) == seal ? result : null;
    }

    /// Returns a hash of everything that the result depends on: the content of files, which are given by their full path, and the text of values.
    /// Also pass a version number, and raise it when the code that produces the result changes.
    public static string HashOf(params object[] input)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var each in input)
        {
            if (each is string path && Path.IsPathRooted(path) && File.Exists(path))
            {
                Add(Encoding.UTF8.GetBytes(Path.GetFileName(path)));
                Add(File.ReadAllBytes(path));
                if (path.EndsWith(".cs", StringComparison.Ordinal)) Footprint.AddSource(path);
            }
            else Add(each as byte[] ?? Encoding.UTF8.GetBytes(FormattableString.Invariant($"{each}")));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());

        void Add(byte[] data)
        {
            hash.AppendData(BitConverter.GetBytes(data.Length));
            hash.AppendData(data);
        }
    }

    internal static void DropOldResults()
    {
        if (!Directory.Exists(CacheFolder)) return;
        foreach (var file in Directory.GetFiles(CacheFolder))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > keepFor) File.Delete(file);
    }
}
