using System.Reflection;
using System.Text.RegularExpressions;

namespace Brondelix.Content;

/// Our own assemblies as they were compiled, method by method.
sealed class Code
{
    static readonly Lazy<Code> ours = new(static () => new(typeof(Bundle).Assembly, typeof(Layers).Assembly, typeof(Code).Assembly));

    static readonly Regex places = new(@"(?<=[bd9]__|DisplayClass|\|)\d+");

    /// As it lay on the disk when it was first asked for.
    public static Code Ours => ours.Value;

    readonly CodeFile[] files;

    Code(params Assembly[] assemblies) => files = [.. assemblies.Select(static each => new CodeFile(each))];

    /// As the runtime tells it: generic types come with what they are made for.
    public static string NameOf(string type, string method) => Lasting($"{(type.IndexOf('[') is > 0 and var end ? type[..end] : type)}::{method}");

    /// The compiler puts a member's place in its class into the names of lambdas and iterators: one more before it would change them all.
    public static string Lasting(string name) => name.Contains('<') ? places.Replace(name, "") : name;

    /// All methods of this name.
    public IEnumerable<MethodBase> Find(string name) => files.SelectMany(file => file.Find(name));

    /// What these methods do.
    public string SumsOf(IReadOnlyCollection<string> names) => string.Join(' ', files.AsParallel().AsOrdered().Select(file => $"{file.Bytes} {file.SumOf(names)}"));

    /// Whether they still do that. Nobody has to look into an assembly that is the same to the byte.
    public bool Agrees(string sums, IReadOnlyCollection<string> names) => sums.Split(' ').Chunk(2).Zip(files)
        .All(each => each.First[0] == each.Second.Bytes || names.Count > 0 && each.First[1] == each.Second.SumOf(names));

    /// Whether nothing at all has changed.
    public bool Is(string sums) => sums.Split(' ').Chunk(2).Select(static each => each[0]).SequenceEqual(files.Select(static file => file.Bytes));
}
