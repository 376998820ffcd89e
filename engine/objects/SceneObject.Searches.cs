namespace Brondelix.Engine;

// Searches work for classes and interfaces alike, and find disabled components too.
// Downward, they begin with the object itself and go depth first. Upward, they include inactive objects.
public sealed partial class SceneObject
{
    /// The first component of this type on the object.
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// Skips components that are about to be destroyed.
    public T GetOrAdd<T>() where T : Component, new()
    {
        foreach (var component in components)
            if (component is T { IsDestructionPending: false } found) return found;
        return Add<T>();
    }

    public Component GetOrAdd(Type type)
    {
        foreach (var component in components)
            if (!component.IsDestructionPending && type.IsInstanceOfType(component)) return component;
        return Add(type);
    }

    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInHierarchy) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform.children)
            if (child.Object.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    public T? GetAbove<T>() where T : class
    {
        for (Transform? at = Transform; at != null; at = at.parent)
            if (at.Object.Get<T>() is { } found) return found;
        return null;
    }

    /// Adds to the list without clearing it first.
    public void GetAll<T>(List<T> into) where T : class
    {
        foreach (var component in components)
            if (component is T found) into.Add(found);
    }

    public void GetAllBelow<T>(List<T> into, bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInHierarchy) return;
        GetAll(into);
        foreach (var child in Transform.children) child.Object.GetAllBelow(into, inactiveToo);
    }

    public T[] GetAll<T>() where T : class { var found = new List<T>(); GetAll(found); return found.ToArray(); }

    public T[] GetAllBelow<T>(bool inactiveToo = false) where T : class { var found = new List<T>(); GetAllBelow(found, inactiveToo); return found.ToArray(); }
}
