namespace Brondelix.Content;

/// Finds all classes in `content/` that derive from a given one, so that nobody keeps a list of them.
static class Subclasses
{
    public static IEnumerable<Type> Of<T>() => Of(typeof(T));

    public static IEnumerable<Type> Of(Type kind) => typeof(Subclasses).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(kind) && !type.IsAbstract).OrderBy(type => type.FullName, StringComparer.Ordinal);

    /// Makes one object of each class.
    public static IEnumerable<T> All<T>() => Of<T>().Select(type => (T)Activator.CreateInstance(type));
}
