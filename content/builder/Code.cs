using System.Reflection;
using System.Text.RegularExpressions;

namespace Brondelix.Content;

/// Our own assemblies as they were compiled, method by method.
sealed class Code
{
    static readonly Lazy<Code> ours = new(static () => new(typeof(Bundle).Assembly, typeof(Layers).Assembly, typeof(Code).Assembly));

    static readonly Regex compilerNumbers = new(@"(?<=[bd9]__|DisplayClass|\|)\d+");

    /// The code as it was on disk when it was first needed.
    public static Code Ours => ours.Value;

    readonly CodeFile[] files;

    Code(params Assembly[] assemblies) => files = [.. assemblies.Select(static each => new CodeFile(each))];

    /// The runtime names generic types together with their type arguments: these are left out.
    public static string NameOf(string type, string method) => StableName($"{(type.IndexOf('[') is > 0 and var end ? type[..end] : type)}::{method}");

    /// The compiler numbers lambdas and iterators by the place of their member in its class. Without these numbers, a new member doesn't change all names.
    public static string StableName(string name) => name.Contains('<') ? compilerNumbers.Replace(name, "") : name;

    public IEnumerable<MethodBase> FindMethods(string name) => files.SelectMany(file => file.FindMethods(name));

    /// For each assembly, a hash of what these methods do.
    public string HashesOf(IReadOnlyCollection<string> names) => string.Join(' ', files.AsParallel().AsOrdered().Select(file => $"{file.FileHash} {file.HashOf(names)}"));

    /// Whether these methods still do the same. An assembly with the same bytes needs no closer look.
    public bool AreUnchanged(string sums, IReadOnlyCollection<string> names) => sums.Split(' ').Chunk(2).Zip(files)
        .All(each => each.First[0] == each.Second.FileHash || names.Count > 0 && each.First[1] == each.Second.HashOf(names));

    /// Whether no assembly has changed at all.
    public bool IsUnchanged(string sums) => sums.Split(' ').Chunk(2).Select(static each => each[0]).SequenceEqual(files.Select(static file => file.FileHash));
}
