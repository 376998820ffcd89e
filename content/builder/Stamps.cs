using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using System.Text;

namespace Brondelix.Content;

/// Short texts that change when something must be built again.
public static class Stamps
{
    /// Changes with every file in the folder, except code: that counts as it is compiled.
    public static string OfFiles(string folder)
    {
        var all = new StringBuilder();
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).OrderBy(file => file.FullName, StringComparer.Ordinal))
            if (file.Extension != ".cs") all.Append(file.FullName).Append(file.Length).Append(file.LastWriteTimeUtc.Ticks);
        return Pack.HashOf(all);
    }

    /// Changes with what the assemblies of these types do, and not with their comments.
    public static string OfCode(params Type[] types) => Pack.HashOf([.. types.Select(type => WithoutSourceMarks(File.ReadAllBytes(type.Assembly.Location)))]);

    // The compiler derives three things from the very letters of the sources: a time, the module's id, and what leads a debugger to them.
    static byte[] WithoutSourceMarks(byte[] assembly)
    {
        const int timeAt = 4, debugEntryLength = 28;        // bytes
        using var image = new PEReader([.. assembly]);
        var headers = image.PEHeaders;
        Array.Clear(assembly, headers.CoffHeaderStartOffset + timeAt, sizeof(int));

        var metadata = image.GetMetadataReader();
        var id = metadata.GetGuid(metadata.GetModuleDefinition().Mvid).ToByteArray();
        Array.Clear(assembly, assembly.AsSpan().IndexOf(id), id.Length);

        var entries = image.ReadDebugDirectory();
        if (headers.TryGetDirectoryOffset(headers.PEHeader.DebugTableDirectory, out int table)) Array.Clear(assembly, table, entries.Length * debugEntryLength);
        foreach (var entry in entries) Array.Clear(assembly, entry.DataPointer, entry.DataSize);
        return assembly;
    }
}
