using System.Security.Cryptography;
using System.Text;

namespace Brondelix.Content;

// Keeps the results of slow work (drawings, bakes, sounds) between builds until their input changes.
public sealed partial class Pack
{
    static readonly TimeSpan keepFor = TimeSpan.FromDays(14);

    static string CacheFolder => Path.Combine(Project.Build, "cache");

    /// The kept result for this input, or a new one.
    public static byte[] Cached(string inputHash, Func<byte[]> produce)
    {
        var file = Path.Combine(CacheFolder, inputHash);
        if (File.Exists(file))
        {
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            return File.ReadAllBytes(file);
        }
        var result = produce();
        Directory.CreateDirectory(CacheFolder);
        var fresh = $"{file}.{Environment.CurrentManagedThreadId}";
        File.WriteAllBytes(fresh, result);
        File.Move(fresh, file, true);
        return result;
    }

    /// Of everything the result depends on: files by their whole path, bytes, and values by their text.
    /// Put a number among them and raise it when the code that produces the result changes.
    public static string HashOf(params object[] input)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var each in input)
        {
            if (each is string path && Path.IsPathRooted(path) && File.Exists(path))
            {
                Add(Encoding.UTF8.GetBytes(Path.GetFileName(path)));
                Add(File.ReadAllBytes(path));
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
