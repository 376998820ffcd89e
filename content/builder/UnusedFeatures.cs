using System.Text.RegularExpressions;

namespace Brondelix.Content;

/// Lists features that no player can meet. `content unmet` names the classes that are in no built file and that no other class makes,
/// and, in a second list, those that appear only in showgrounds.
static class UnusedFeatures
{
    public static bool Print(string[] arguments)
    {
        if (arguments is not ["unmet"]) return false;
        Builder.Build(Project.Content);
        Folders.Content = ContentEditions.Hold(Project.Content);
        var files = Directory.GetFiles(Bundle.Root, "*", SearchOption.AllDirectories).Select(ReadHeader).ToList();
        var showgrounds = files.Where(file => file.SceneName != "" && !Pack.IsForPlayersToSee(file.SceneName)).ToHashSet();
        var others = files.Except(showgrounds).ToList();
        var onlyTheirs = LinkedFrom(showgrounds);               // shared files that only showgrounds need. Other files are loaded by name, so links don't tell who needs them
        onlyTheirs.RemoveWhere(file => !file.StartsWith(Pack.SharedFile, StringComparison.OrdinalIgnoreCase));
        onlyTheirs.ExceptWith(LinkedFrom(others));
        HashSet<Type> met = TypesIn(files), metByPlayers = TypesIn(others.Where(file => !onlyTheirs.Contains(file.Path)));

        string game = string.Concat(Directory.GetFiles(Path.Combine(Project.Root, "game"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));
        var unmet = typeof(GlobalParam).Assembly.GetTypes().Where(type => IsStandalone(type) && !metByPlayers.Contains(type) && !IsCreatedInCode(game, type))
            .OrderBy(type => type.Name).ToLookup(met.Contains);
        foreach (var type in unmet[false]) Console.WriteLine(type.FullName);
        if (unmet[true].Any()) Console.WriteLine("\nOnly in showgrounds, not in any level or menu that players see:");
        foreach (var type in unmet[true]) Console.WriteLine(type.FullName);
        return true;
    }

    static BundleHeader ReadHeader(string file)
    {
        using var content = File.OpenRead(file);
        return BundleHeader.Read(content, file);
    }

    static HashSet<string> LinkedFrom(IEnumerable<BundleHeader> files) =>
        [.. files.SelectMany(file => file.Entries.SelectMany(entry => entry.Links).Select(link => link.Bundle).Where(other => other != file.Path))];

    static HashSet<Type> TypesIn(IEnumerable<BundleHeader> files)
    {
        var types = new HashSet<Type>();
        foreach (var type in files.SelectMany(file => file.Types))
            for (var each = type; each is not null; each = each.BaseType) types.Add(each);
        return types;
    }

    static bool IsCreatedInCode(string game, Type type) =>
        Regex.IsMatch(game, $@"(?<!\b(Find|Get(?!OrAdd)|List|OfType)\w*)<{type.Name}>|new {type.Name}\b|typeof\({type.Name}\)");

    static bool IsStandalone(Type type) => type is { IsAbstract: false, IsNested: false, IsGenericType: false } && type.IsSubclassOf(typeof(EngineObject));
}
