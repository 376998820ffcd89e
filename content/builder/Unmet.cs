using System.Text.RegularExpressions;

namespace Brondelix.Content;

/// Lists what the game can do and nobody can meet: `content unmet` names the classes that stand in no built file, and that no other class makes.
static class Unmet
{
    public static bool Print(string[] arguments)
    {
        if (arguments is not ["unmet"]) return false;
        Folders.Content = Editions.Hold(Project.Content);
        var met = new HashSet<Type>();
        foreach (var file in Directory.GetFiles(Bundle.Root, "*", SearchOption.AllDirectories))
        {
            using var content = File.OpenRead(file);
            foreach (var type in BundleHeader.Read(content, file).Types)
                for (var each = type; each is not null; each = each.BaseType) met.Add(each);
        }
        string game = string.Concat(Directory.GetFiles(Path.Combine(Project.Root, "game"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));
        foreach (var type in typeof(GlobalParam).Assembly.GetTypes().Where(type => IsOfItsOwn(type) && !met.Contains(type)).OrderBy(type => type.Name))
            if (!Regex.IsMatch(game, $@"(?<!\b(Find|Get(?!OrAdd)|List|OfType)\w*)<{type.Name}>|new {type.Name}\b|typeof\({type.Name}\)"))
                Console.WriteLine(type.FullName);
        return true;
    }

    static bool IsOfItsOwn(Type type) => type is { IsAbstract: false, IsNested: false, IsGenericType: false } && type.IsSubclassOf(typeof(EngineObject));
}
