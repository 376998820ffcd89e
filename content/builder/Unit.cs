namespace Brondelix.Content;

/// A template, an asset or a scene, with all objects and components that belong to it.
internal sealed class Unit
{
    readonly Dictionary<EngineObject, int> numbers = new();
    IReadOnlyList<EngineObject> roots;

    public string Name { get; private init; }
    public EntryKind Kind { get; private init; }
    public Type Type { get; private init; }
    public Scene Scene { get; private init; }

    /// The file it is put into; null until it is known which files need it.
    public Draft TargetFile { get; set; }

    /// Its index in that file.
    public int IndexInFile { get; set; }

    /// Whether the game can find this template or asset by its name. Always false for a scene: the game finds a scene by the name of its file.
    public bool IsFindableByName { get; private init; }

    /// Each scene object stands before its components and its children.
    public List<EngineObject> Objects { get; } = new();

    public HashSet<Unit> ReferredUnits { get; } = new();

    public static Unit Of(EngineObject root, Draft home = null, string name = null) => new()
    {
        roots = [root],
        Name = name ?? root.Name,
        Kind = root is Asset ? EntryKind.Asset : EntryKind.Template,
        Type = root.GetType(),
        TargetFile = home,
        IsFindableByName = home is not null,
    };

    public static Unit Of(Scene scene, Draft home) =>
        new() { roots = scene.Roots, Name = scene.Name, Kind = EntryKind.Scene, Type = typeof(SceneObject), Scene = scene, TargetFile = home };

    /// Lists again what belongs to the unit: the objects' own hooks may have changed it.
    public void GatherObjects()
    {
        numbers.Clear();
        Objects.Clear();
        foreach (var root in roots) Add(root);
    }

    void Add(EngineObject each)
    {
        numbers.Add(each, Objects.Count);
        Objects.Add(each);
        if (each is not SceneObject o) return;
        foreach (var component in o.components)
        {
            numbers.Add(component, Objects.Count);
            Objects.Add(component);
        }
        foreach (var child in o.Transform) Add(child.Object);
    }

    public int IndexOf(EngineObject each) => numbers.TryGetValue(each, out int number) ? number : -1;

    /// Whether this unit is a scene and the target belongs to a template. A scene may spawn copies of a template,
    /// but its switches and conditions must refer to a copy that was placed in the scene.
    public bool IsUnplaced(EngineObject target) => Scene is not null && Pack.RootOf(target) is SceneObject { IsTemplate: true };

    public const string NeverPlaced = "a template that was never placed: use the copy that Put returns";
}
