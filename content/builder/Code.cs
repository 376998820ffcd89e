using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Brondelix.Content;

/// Our own assemblies as they were compiled, method by method.
sealed class Code
{
    static readonly Lazy<Code> ours = new(static () => new(typeof(Bundle).Assembly, typeof(Layers).Assembly, typeof(Code).Assembly));

    /// As it lay on the disk when it was first asked for.
    public static Code Ours => ours.Value;

    readonly byte[][] assemblies;

    public Code(params Assembly[] assemblies)
    {
        this.assemblies = [.. assemblies.Select(each => File.ReadAllBytes(each.Location))];
        Exactly = Pack.HashOf([.. this.assemblies, Path.ChangeExtension(typeof(Code).Assembly.Location, "deps.json")]);
    }

    /// Changes with every byte of them, and with the libraries.
    public string Exactly { get; }

    /// As the runtime tells it: generic types come with what they are made for.
    public static string NameOf(string type, string method) => $"{(type.IndexOf('[') is > 0 and var end ? type[..end] : type)}::{method}";

    /// Changes with what these methods do, and with all that can be seen of types without running them.
    public string SumOf(IEnumerable<string> names)
    {
        CodeFile[] files = [.. assemblies.Select(static each => new CodeFile(each))];
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in files) sum.AppendData(Encoding.UTF8.GetBytes(file.Outside));
        var methods = files.SelectMany(file => file.Methods.Select(each => (each.name, file, each.method))).ToLookup(each => each.name);
        foreach (var (_, file, method) in names.SelectMany(name => methods[name])) sum.AppendData(Encoding.UTF8.GetBytes(file.TextOf(method)));
        return Convert.ToHexStringLower(sum.GetHashAndReset());
    }
}
