using System.Runtime.InteropServices;

namespace Brondelix.Engine;

// Searches over everything loaded, the persistent objects last.
public static partial class Scenes
{
    public static T? FindFirst<T>(bool inactiveToo = false) where T : class
    {
        for (int i = 0; i <= all.Count; i++)
            foreach (var root in RootsOf(i))
                if (root.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// Adds what it finds to the list, without clearing it first.
    public static void FindAll<T>(List<T> into, bool inactiveToo = false) where T : class
    {
        for (int i = 0; i <= all.Count; i++)
            foreach (var root in RootsOf(i)) root.GetAllBelow(into, inactiveToo);
    }

    public static T[] FindAll<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        FindAll(found, inactiveToo);
        return found.ToArray();
    }

    /// Returns an active object by its name, or by its path from any object above it.
    public static SceneObject? FindObject(string name)
    {
        for (int i = 0; i <= all.Count; i++)
            foreach (var root in RootsOf(i))
                if (FindBelow(root, name) is { } found) return found;
        return null;
    }

    static SceneObject? FindBelow(SceneObject at, string name)
    {
        if (!at.ActiveInHierarchy) return null;
        if (at.Name == name) return at;
        if (name.Length > at.Name.Length && name[at.Name.Length] == '/' && name.StartsWith(at.Name)
            && at.Transform.Find(name[(at.Name.Length + 1)..]) is { } byPath && byPath.Object.ActiveInHierarchy) return byPath.Object;
        foreach (var child in at.Transform.children)
            if (FindBelow(child.Object, name) is { } found) return found;
        return null;
    }

    /// Active objects with the tag, oldest first.
    public static void FindTagged(string tag, List<SceneObject> into)
    {
        int first = into.Count;
        for (int i = 0; i <= all.Count; i++)
            foreach (var root in RootsOf(i)) AddTagged(root, tag, into);
        CollectionsMarshal.AsSpan(into)[first..].Sort(OldestFirst);
    }

    public static SceneObject? FindTagged(string tag)
    {
        var found = new List<SceneObject>();
        FindTagged(tag, found);
        return found.Count > 0 ? found[0] : null;
    }

    static readonly Comparison<SceneObject> OldestFirst = static (a, b) => a.Id.CompareTo(b.Id);

    static void AddTagged(SceneObject at, string tag, List<SceneObject> into)
    {
        if (!at.ActiveInHierarchy) return;
        if (at.Tag == tag) into.Add(at);
        foreach (var child in at.Transform.children) AddTagged(child.Object, tag, into);
    }

    static List<SceneObject> RootsOf(int index) => index < all.Count ? all[index].roots : persistent.roots;
}
