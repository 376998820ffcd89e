using System.Security.Cryptography;
using System.Text;

namespace Brondelix.Content;

/// Keeps the results of slow work (drawings, bakes, sounds) between builds until their input changes.
public static class Cache
{
    static readonly TimeSpan keepFor = TimeSpan.FromDays(14);

    static string Folder => Path.Combine(Project.Build, "cache");

    /// The kept result for this input, or a new one.
    public static byte[] Cached(string inputHash, Func<byte[]> produce)
    {
        var file = Path.Combine(Folder, inputHash);
        if (File.Exists(file))
        {
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            return File.ReadAllBytes(file);
        }
        var result = produce();
        Directory.CreateDirectory(Folder);
        var fresh = $"{file}.{Environment.CurrentManagedThreadId}";
        File.WriteAllBytes(fresh, result);
        File.Move(fresh, file, true);
        return result;
    }

    /// Of everything the result depends on: files as `FileInfo`, bytes, and values by their text.
    /// Put a number among them and raise it when the code that produces the result changes.
    public static string HashOf(params object[] input)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var each in input)
        {
            var data = each switch
            {
                FileInfo file => File.ReadAllBytes(file.FullName),
                byte[] bytes => bytes,
                _ => Encoding.UTF8.GetBytes(FormattableString.Invariant($"{each}")),
            };
            hash.AppendData(BitConverter.GetBytes(data.Length));
            hash.AppendData(data);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    internal static void DropOld()
    {
        if (!Directory.Exists(Folder)) return;
        foreach (var file in Directory.GetFiles(Folder))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > keepFor) File.Delete(file);
    }
}
