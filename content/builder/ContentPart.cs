namespace Brondelix.Content;

/// Derive from it anywhere in `content/`, and what `Add` puts into the pack is built into the game. There is no list to keep.
public abstract class ContentPart
{
    public abstract void Add(Pack pack);

    internal static IEnumerable<ContentPart> All() => typeof(ContentPart).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(ContentPart)) && !type.IsAbstract)
        .OrderBy(type => type.FullName, StringComparer.Ordinal)
        .Select(type => (ContentPart)Activator.CreateInstance(type));
}
