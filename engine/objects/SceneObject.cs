namespace Brondelix.Engine;

/// A thing in a scene or a template: a name, a place in the hierarchy, and the components that make it what it is.
public sealed partial class SceneObject : EngineObject
{
    internal readonly List<Component> components = new(4);
    bool active = true;
    int layer;

    /// With a parent, the object joins the parent's scene. Without one, it joins the scene of the hook that is running, or else the active scene.
    public SceneObject(string name = "Object", Transform? parent = null) : this(name, parent != null ? parent.Object.Scene : Scenes.ForNewObjects, parent) { }

    internal SceneObject(string name, Scene home, Transform? parent = null)
    {
        Name = name;
        Transform = new Transform();
        Transform.Attach(this);
        components.Add(Transform);
        if (parent != null)
        {
            Scene = parent.Object.Scene;
            Transform.JoinSilently(parent);
        }
        else
        {
            Scene = home;
            home.AddRoot(this);
        }
        ActiveInHierarchy = parent == null || parent.Object.ActiveInHierarchy;
        InPlay = ActiveInHierarchy && Scene.RunsHooks && (parent == null || parent.Object.InPlay);
    }

    /// For copies and loaded objects. The new object has no parent, and isn't yet among the roots of its scene. Until it is put there, nothing in it wakes.
    internal SceneObject(string name, Scene scene, bool active, bool activeAbove)
    {
        Name = name;
        Transform = new Transform();
        Transform.Attach(this);
        components.Add(Transform);
        Scene = scene;
        this.active = active;
        ActiveInHierarchy = active && activeAbove;
    }

    /// Makes the root of a new template: a tree that belongs to no scene and runs no hooks.
    public static SceneObject Template(string name) => new(name, Scene.None);

    public Transform Transform { get; }

    /// All templates belong to a special scene without a name or roots.
    public Scene Scene { get; internal set; }

    public bool IsTemplate => Scene == Scene.None;

    public string Tag { get; set; } = Untagged;
    public const string Untagged = "Untagged";

    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value) return;
            layer = value;
            foreach (var component in components) component.OnLayerChanged();
        }
    }

    /// Whether the object itself is switched on. One of its parents may still be off: see `ActiveInHierarchy`.
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Life.Refresh(this);
        }
    }

    /// Whether this object and all its parents are switched on.
    public bool ActiveInHierarchy { get; internal set; }

    /// All hooks that its components have or had. Other hooks needn't be called.
    internal Hooks ComponentHooks { get; private set; }

    /// Rises when any object may need other hooks than before. Code that remembers what an object needs then looks again.
    internal static int ComponentHooksVersion;

    internal void AddComponentHooks(Hooks hooks)
    {
        if ((ComponentHooks | hooks) == ComponentHooks) return;
        ComponentHooks |= hooks;
        ComponentHooksVersion++;
    }

    /// Whether hooks run on this object now.
    internal bool InPlay { get; set; }

    /// Set while the object's components wake. They are enabled only once all of them are awake.
    internal bool IsWaking { get; set; }

    internal void MoveTo(Scene scene)
    {
        Scene = scene;
        foreach (var child in Transform.children) child.Object.MoveTo(scene);
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    Component Add(Component component)
    {
        if (IsGone) throw new InvalidOperationException($"{Name} is destroyed: nothing can be added to it");
        component.Attach(this);
        components.Add(component);
        component.OnAdded();
        Life.Begin(component);
        return component;
    }

    /// Adds a component to a copied or loaded tree. It doesn't wake yet, and isn't told that it was added.
    internal void AddSilently(Component component)
    {
        component.Attach(this);
        components.Add(component);
    }

    /// Called when a copied or loaded tree is complete: tells the engine's components that they were added.
    internal void NotifyAdded()
    {
        foreach (var component in components) component.OnAdded();
        foreach (var child in Transform.children) child.Object.NotifyAdded();
    }

    /// Calls a public method by name on every component that has it.
    public void CallAll(string method, object? argument = null)
    {
        for (int i = 0; i < components.Count; i++)
            if (!components[i].IsGone) Members.TryCall(components[i], method, argument);
    }
}
