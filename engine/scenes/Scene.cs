namespace Brondelix.Engine;

/// A set of root objects that are loaded together and unloaded together.
public sealed class Scene
{
    /// The scene of all templates: it has no name and no roots, and no hooks run in it.
    public static readonly Scene None = new("", false);

    internal readonly List<SceneObject> roots = new();

    internal Scene(string name, bool plays) => (Name, RunsHooks) = (name, plays);

    /// The name in its original upper and lower case. `Scenes.Find` ignores case.
    public string Name { get; }

    /// Whether hooks run on its objects. Off while the scene is being loaded, and again once all its objects are destroyed.
    internal bool RunsHooks { get; set; }

    /// Whether unloading has begun. Unloading the scene again from one of its hooks does nothing.
    public bool IsLeaving { get; internal set; }

    public bool IsLoaded => Scenes.All.Contains(this);

    public IReadOnlyList<SceneObject> Roots => roots;

    internal void AddRoot(SceneObject root)
    {
        if (this != None) roots.Add(root);
    }

    public override string ToString() => Name;
}
