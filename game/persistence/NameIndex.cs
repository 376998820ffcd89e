/// Lets the game find hints, dialogue lines and rewards by their names.
public static class NameIndex
{
    public const string CopySuffix = "_copy";

    public delegate ref string NameOf<T>(T entry);

    /// If entries share a name, the second is renamed, and a third is left out.
    public static Dictionary<string, T> ByName<T>(IEnumerable<T> entries, NameOf<T> nameOf) where T : class
    {
        var byName = new Dictionary<string, T>();
        foreach (var entry in (entries ?? []).OfType<T>())
        {
            ref string name = ref nameOf(entry);
            if (byName.ContainsKey(name)) name += CopySuffix;
            byName.TryAdd(name, entry);
        }
        return byName;
    }
}
