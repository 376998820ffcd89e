namespace Brondelix.Engine;

/// The loaded scenes. One of them is the `Active` one. Persistent objects live apart and stay.
public static partial class Scenes
{
    static readonly List<Scene> all = new();
    static Scene persistent = new("Persistent", true);
    static Scene? active, reportedActive;

    /// Called with the old and the new active scene; at the start, the old one is null.
    public static event Action<Scene?, Scene>? ActiveChanged;

    /// In the order of loading, without the persistent one.
    public static IReadOnlyList<Scene> All => all;

    public static Scene Persistent => persistent;

    /// The scene that new objects join, unless a hook in another loaded scene makes them. If there is no scene, an empty one is made.
    public static Scene Active
    {
        get => active ?? Make("Empty");
        set
        {
            if (value == active) return;
            if (!all.Contains(value)) throw new ArgumentException($"The scene {value} isn't loaded and can't become the active one");
            ChangeActive(value);
        }
    }

    static void ChangeActive(Scene? scene)
    {
        active = scene;
        if (scene is null || scene == reportedActive) return; // without a scene, nothing is reported until another one becomes active
        var before = reportedActive;
        reportedActive = scene;
        ActiveChanged?.Invoke(before, scene);
    }

    /// Adds a new, empty scene. The scenes that are already loaded stay.
    public static Scene Make(string name)
    {
        var scene = new Scene(name, true);
        AddScene(scene);
        return scene;
    }

    internal static void AddScene(Scene scene)
    {
        all.Add(scene);
        if (active is null) ChangeActive(scene);
    }

    /// Finds a loaded scene by name, ignoring case.
    public static Scene? Find(string name) => all.Find(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// A new object joins the scene of the component whose hook makes it. Outside hooks, and in hooks of persistent objects, it joins the active scene.
    internal static Scene ForNewObjects => HookContext.Scene is { } scene && scene != persistent && scene != Scene.None ? scene : Active;

    /// Keeps the object, and everything else under its root, when scenes are unloaded.
    public static void KeepForever(SceneObject target) => Move(target.Transform.Root.Object, persistent);

    /// Only roots move, with everything below them.
    public static void Move(SceneObject root, Scene to)
    {
        if (root.Transform.parent != null) throw new ArgumentException($"{root.Name} has a parent, and only objects without one can move to another scene");
        if (root.Scene == to) return;
        root.Scene.roots.Remove(root);
        root.MoveTo(to);
        to.AddRoot(root);
        Life.Refresh(root);
    }

    /// Destroys everything in the scene at once. If it was the active scene, the oldest remaining one becomes active.
    public static void Unload(Scene scene)
    {
        if (!all.Contains(scene) || scene.IsLeaving) return;
        scene.IsLeaving = true;
        while (scene.roots.Find(static root => !root.IsDying) is { } root) EngineObject.DestroyNow(root);   // includes objects that the hooks create meanwhile
        scene.RunsHooks = false;
        RemoveScene(scene);
    }

    internal static void RemoveScene(Scene scene)
    {
        all.Remove(scene);
        if (active == scene) ChangeActive(all.Count > 0 ? all[0] : null);
    }
}
