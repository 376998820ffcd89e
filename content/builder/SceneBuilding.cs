namespace Brondelix.Content;

/// The methods with which templates and scenes are built, for example:
/// `Template("LooseStone").With<BoxCollider>(c => c.size = new(3, 1)).Child("Art", o => o.With<SpriteRenderer>())`.
public static class SceneBuilding
{
    /// The root of a new template.
    public static SceneObject Template(string name) => SceneObject.Template(name);

    /// A root of the scene that is being built.
    public static SceneObject Place(string name, float x = 0, float y = 0, float z = 0) => new SceneObject(name).At(x, y, z);

    /// Adds a component and sets it up. The `Transform` is there already.
    public static SceneObject With<T>(this SceneObject o, Action<T> set = null) where T : Component, new()
    {
        var component = typeof(T) == typeof(Transform) ? (T)(Component)o.Transform : o.Add<T>();
        set?.Invoke(component);
        return o;
    }

    /// Sets up a component that the object already has.
    public static SceneObject Tuned<T>(this SceneObject o, Action<T> set) where T : Component
    {
        set(o.Get<T>());
        return o;
    }

    /// Adds a child and sets it up.
    public static SceneObject Child(this SceneObject o, string name, Action<SceneObject> set = null)
    {
        var child = new SceneObject(name, o.Transform);
        set?.Invoke(child);
        return o;
    }

    /// Adds a copy of a template as a child.
    public static SceneObject Child(this SceneObject o, SceneObject template, Action<SceneObject> set = null)
    {
        var child = EngineObject.Copy(template, o.Transform);
        child.Name = template.Name;
        set?.Invoke(child);
        return o;
    }

    /// Sets its position within its parent.
    public static SceneObject At(this SceneObject o, float x, float y, float z = 0)
    {
        o.Transform.LocalPosition = new(x, y, z);
        return o;
    }

    public static SceneObject Scaled(this SceneObject o, float x, float y, float z = 1)
    {
        o.Transform.LocalScale = new(x, y, z);
        return o;
    }

    public static SceneObject Turned(this SceneObject o, float degrees)
    {
        o.Transform.LocalAngle = degrees;
        return o;
    }

    /// Shows a drawing.
    public static SceneObject Drawn(this SceneObject o, string art, Color? tint = null) =>
        o.With<SpriteRenderer>(s => (s.sprite, s.color) = (Drawings.Art(art), tint ?? Color.White));

    /// Lets scripts move the object. Physics can't push it.
    public static SceneObject Movable(this SceneObject o) => o.With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true));

    public static SceneObject OnLayer(this SceneObject o, int layer)
    {
        o.Layer = layer;
        return o;
    }

    public static SceneObject Tagged(this SceneObject o, string tag)
    {
        o.Tag = tag;
        return o;
    }

    public static SceneObject Off(this SceneObject o)
    {
        o.Active = false;
        return o;
    }
}
