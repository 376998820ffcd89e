namespace Brondelix.Engine;

/// A set of root objects that were loaded together and go together.
public sealed class Scene
{
    /// Where templates belong: without name and roots, and no hook runs there.
    public static readonly Scene None = new("", false);

    internal readonly List<SceneObject> roots = new();

    internal Scene(string name, bool plays) => (Name, Plays) = (name, plays);

    /// As written by its author.
    public string Name { get; }

    /// Whether hooks run on its objects. Off while it is being loaded or unloaded.
    internal bool Plays { get; set; }

    /// Its end has begun: a hook that asks for it again changes nothing.
    public bool IsLeaving { get; internal set; }

    public bool IsLoaded => Scenes.All.Contains(this);

    public IReadOnlyList<SceneObject> Roots => roots;

    internal void AddRoot(SceneObject root)
    {
        if (this != None) roots.Add(root);
    }

    public override string ToString() => Name;
}
