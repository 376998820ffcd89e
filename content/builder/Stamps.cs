using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text;

namespace Brondelix.Content;

/// Short texts that change when something must be built again.
public static class Stamps
{
    /// Changes with every file in the folder, except code: that counts as it is compiled.
    public static string OfFiles(string folder, string besides = null)
    {
        var all = new StringBuilder();
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).OrderBy(file => file.FullName, StringComparer.Ordinal))
            if (file.Extension != ".cs" && (besides is null || !file.FullName.StartsWith(besides, StringComparison.Ordinal)))
                all.Append(file.FullName).Append(file.Length).Append(file.LastWriteTimeUtc.Ticks);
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

    /// Changes with the sources of `content/` as they were compiled, but for files that hold nothing except classes of that kind which others can't look into.
    public static string OfSources(Type besides)
    {
        var assembly = besides.Assembly;
        using var image = new PEReader(File.OpenRead(assembly.Location));
        using var symbols = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(assembly.Location, "pdb")));
        var (code, sources) = (image.GetMetadataReader(), symbols.GetMetadataReader());
        HashSet<EntityHandle> left = [.. Kinds.Of(besides).Where(IsClosed).Select(type => (EntityHandle)MetadataTokens.EntityHandle(type.MetadataToken))];
        HashSet<DocumentHandle> own = [], shared = [];
        foreach (var method in code.MethodDefinitions)
        {
            var written = sources.GetMethodDebugInformation(method);
            var into = left.Contains(Outermost(code.GetMethodDefinition(method).GetDeclaringType())) ? own : shared;
            if (!written.Document.IsNil) into.Add(written.Document);
            else if (!written.SequencePointsBlob.IsNil) into.UnionWith(written.GetSequencePoints().Select(point => point.Document));
        }
        foreach (var mark in sources.CustomDebugInformation.Select(sources.GetCustomDebugInformation))       // where types without such a method stand
        {
            if (mark.Parent.Kind != HandleKind.TypeDefinition || left.Contains(Outermost((TypeDefinitionHandle)mark.Parent))) continue;
            for (var blob = sources.GetBlobReader(mark.Value); blob.RemainingBytes > 0;)
                shared.Add(MetadataTokens.DocumentHandle(blob.ReadCompressedInteger()));
        }
        own.ExceptWith(shared);
        return Pack.HashOf([Project.File("Usings.cs"),.. Directory.GetFiles(Project.Root, "*.props"),
            .. sources.Documents.Where(each => !own.Contains(each)).Select(sources.GetDocument)
            .Select(each => sources.GetString(each.Name) + Convert.ToHexString(sources.GetBlobBytes(each.Hash))).Order(StringComparer.Ordinal)]);

        TypeDefinitionHandle Outermost(TypeDefinitionHandle type) => code.GetTypeDefinition(type)
            .GetDeclaringType() is { IsNil: false } outer ? Outermost(outer) : type;
    }

    static bool IsClosed(Type type) =>
        type.GetMembers(BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        .All(static member => member.Name[0] == '<' || member switch
        {
            MethodInfo method => method.IsPrivate || method.GetBaseDefinition() != method,
            FieldInfo field => field.IsPrivate,
            Type inner => inner.IsNestedPrivate && !IsFound(inner),
            _ => true,
        });

    // By `Kinds`, wherever it stands.
    static bool IsFound(Type type) => type.BaseType?.Assembly == type.Assembly || type.GetNestedTypes(BindingFlags.Public | BindingFlags.NonPublic)
        .Any(IsFound);
}
