/*
 * Builds the content, loads it back and lists what a named field holds in the result, so the
 * values shown are the ones that were really stored. `Print` prepares the build and the global
 * folders, then `All` walks the bundles and yields one `TunedValue` for each match. `Print` groups
 * these by class and value, and adds the class's default, whether game code reads the field, and
 * the source lines that mention it.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Brondelix.Content;

/// Lists where a value is set, and to what. Run `content figure dashDuration`, or name the class too: `content figure PlayerState_Dash.dashDuration`.
/// The value in the class itself only counts where nothing in `content/` overrides it.
public static class TunedValues
{
    const int MaxListedOwners = 12;                 // owners that are named for one value

    /// <summary>
    /// Lazy, because only `IsRead` needs the game's code, and only for fields that the game's own
    /// assembly declares.
    /// </summary>
    static readonly Lazy<CodeFile> gameCode = new(static () => new(typeof(Layers).Assembly));

    /// <summary>
    /// `Class` is the type of the object that holds the value. For an inherited field this can be a
    /// subclass of the type that declares it.
    /// </summary>
    public readonly record struct TunedValue(Type Class, string Name, string Value, string Owner);

    /// Returns false if the words aren't a `figure` command.
    public static bool Print(string[] words)
    {
        if (words is not ["figure", var wanted]) return false;
        // The build comes first, so that the edition held next contains the current content. All
        // three steps must precede `All`, which loads from the result.
        Builder.Build(Project.Content);
        Folders.Content = ContentEditions.Hold(Project.Content);
        App.IsPlaying = false;
        // Splits at the last dot: `PlayerState_Dash.dashDuration` gives the name `dashDuration`
        // and the kind `PlayerState_Dash`. Without a dot, `LastIndexOf` returns -1, so the name
        // starts at 0 and the kind is empty, which matches every class.
        string name = wanted[(wanted.LastIndexOf('.') + 1)..], kind = wanted[..^name.Length].TrimEnd('.');
        // `ToArray` runs the whole search here, so a name that isn't found throws before anything
        // is printed.
        var found = All(name).Where(figure => kind == "" || figure.Class.Name.Equals(kind, StringComparison.OrdinalIgnoreCase))
            .GroupBy(figure => figure.Class).OrderBy(group => group.Key.Name).ToArray();
        if (found is []) throw new ContentException($"Nothing in the built content has a value named \"{wanted}\"");
        foreach (var figures in found)
        {
            Console.WriteLine($"{figures.Key.Name}.{figures.First().Name}{(DefaultOf(figures.Key, name) is { } own ? $", by default {own}" : "")}{(IsRead(figures.Key, name) ? "" : "; nothing reads it")}");
            // The value with the most different owners comes first. An owner that holds the same
            // value several times counts once.
            foreach (var value in figures.GroupBy(figure => figure.Value, figure => figure.Owner).OrderByDescending(value => value.Distinct().Count()))
                Console.WriteLine($"  {value.Key,-12} {Listed([.. value.Distinct().Order()])}");
        }
        Console.WriteLine($"Set in {string.Join(", ", PlacesOf(name).DefaultIfEmpty("no file of content/"))}");
        return true;
    }

    /// <summary>
    /// With 15 owners, 12 are named, followed by "and 3 more".
    /// </summary>
    static string Listed(string[] owners) => string.Join(", ", owners.Take(MaxListedOwners)) + (owners.Length > MaxListedOwners ? $" and {owners.Length - MaxListedOwners} more" : "");

    /// Searches everything that is built. Without a name, it returns all values.
    public static IEnumerable<TunedValue> All(string name = null)
    {
        foreach (var file in Directory.GetFiles(Bundle.Root, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var bundle = Bundle.GetWithoutOpening(Path.GetRelativePath(Bundle.Root, file).Replace('\\', '/'));
            // The header alone shows whether a bundle can hold the name, which spares loading the
            // others. Without a name, every bundle is loaded.
            if (name is not null && !bundle.Header.Types.Any(type => HasMember(type, name))) continue;
            foreach (var (owner, each) in ContentOf(bundle))
                foreach (var (_, holder, member) in StoredMembers.Of(each))
                    if (name is null || member.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
                        yield return new(holder.GetType(), member.Name, TextOf(member.Field.GetValue(holder)), owner);
        }
    }

    static bool HasMember(Type type, string name) => Array.Exists(TypeTable.Of(type).Members, member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Yields the contents of the ordinary entries first, then the components of the bundle's
    /// scene, if it has one. Scene objects themselves are left out.
    /// </summary>
    static IEnumerable<(string owner, EngineObject each)> ContentOf(Bundle bundle)
    {
        var things = bundle.Header.Entries.FindAll(entry => entry.Kind != EntryKind.Scene);
        ContentLoad.Start(bundle, things).Finish();
        foreach (var entry in things)
            foreach (var each in entry.Content.Where(each => each is not SceneObject)) yield return (entry.Name, each);
        if (bundle.SceneName == "") yield break;
        var scene = new Scene(bundle.SceneName, false);
        ContentLoad.Start(bundle, bundle.Header.Entries.Find(entry => entry.Kind == EntryKind.Scene), scene).Finish();
        // All components of a scene share one owner, so a value that is repeated within a scene is
        // listed once for it.
        foreach (var each in scene.Roots.SelectMany(root => root.GetAllBelow<Component>(true))) yield return ("in " + scene.Name, each);
    }

    /// <summary>
    /// Reads the field from a newly made object. Returns null, and `Print` then names no default,
    /// if the class is abstract, lacks a public constructor without parameters or has no such
    /// member. A default that is itself null comes back as "nothing".
    /// </summary>
    static string DefaultOf(Type type, string name) =>
        !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) is not null && FieldOf(type, name) is { } own ? TextOf(own.GetValue(TypeTable.Of(type).New())) : null;

    static FieldInfo FieldOf(Type type, string name) => Array.Find(TypeTable.Of(type).Members, member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase))?.Field;

    /// Whether anything reads the value. Only the game's code is searched: the renderer may read values of the engine, so those always count as read.
    public static bool IsRead(Type type, string name) => FieldOf(type, name) is not { } field || field.DeclaringType.Assembly != typeof(Layers).Assembly || gameCode.Value.Reads(field);

    /// <summary>
    /// The order of the cases matters: an engine object shows its name even if it is also a
    /// collection. The invariant culture keeps the decimal point the same on every computer.
    /// </summary>
    public static string TextOf(object value) => value switch
    {
        null => "nothing",
        string text => $"\"{text}\"",
        EngineObject thing => thing.Name,
        ICollection list => $"{list.Count} entries",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture),
    };

    static IEnumerable<string> PlacesOf(string name)
    {
        // Matches whole words only: `dashDuration` doesn't find `dashDurationBonus`.
        var written = new Regex($@"\b{Regex.Escape(name)}\b", RegexOptions.IgnoreCase);
        // Skips lines that begin as comments. `Index` counts from 0, hence the added 1.
        foreach (var file in Directory.GetFiles(Project.PathOf(""), "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            foreach (var (number, line) in File.ReadLines(file).Index())
                if (written.IsMatch(line) && !line.TrimStart().StartsWith("//")) yield return $"{Path.GetRelativePath(Project.Root, file)}:{number + 1}";
    }
}
