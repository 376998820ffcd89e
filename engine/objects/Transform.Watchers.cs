namespace Brondelix.Engine;

/// Which parts of a transform have changed.
[Flags]
internal enum TransformChange { None = 0, Plane = 1, Depth = 2, Turn = 4, Scale = 8, Parent = 16 }

// Bodies and colliders must follow at once when any of their parents moves, so `OnPlaceChanged` is called on them. Everything else compares `Version`.
public sealed partial class Transform
{
    List<Component>? watchers;
    int watcherCount;           // number of watchers on this transform and on everything below it

    /// Calls the component's `OnPlaceChanged` whenever this transform or any of its parents changes, until `RemoveWatcher`.
    internal void AddWatcher(Component watcher)
    {
        (watchers ??= new()).Add(watcher);
        ChangeWatcherCount(1);
    }

    internal void RemoveWatcher(Component watcher)
    {
        if (watchers is not null && watchers.Remove(watcher)) ChangeWatcherCount(-1);
    }

    void ChangeWatcherCount(int change)
    {
        for (var at = this; at != null; at = at.parent) at.watcherCount += change;
    }

    void NotifyChange(Transform written, TransformChange parts)
    {
        if (isStale && watcherCount == 0) return;
        MarkStale();
        if (watcherCount > 0) NotifyWatchers(written, parts);
    }

    void MarkStale()
    {
        if (isStale) return;
        isStale = true;
        if (HasRestingRenderer) WakeRenderers();
        foreach (var child in children) child.MarkStale();
    }

    /// Whether a renderer of the object may be resting, see `RestingRenderers`. The next change wakes it.
    internal bool HasRestingRenderer;

    void WakeRenderers()
    {
        HasRestingRenderer = false;
        foreach (var component in Object.components)
            if (component is Renderer renderer) Visibility.Wake(renderer);
    }

    void NotifyWatchers(Transform written, TransformChange parts)
    {
        if (watchers is not null)
            for (int i = watchers.Count - 1; i >= 0; i--) watchers[i].OnPlaceChanged(written, parts);
        for (int i = 0; i < children.Count; i++)
            if (children[i].watcherCount > 0) children[i].NotifyWatchers(written, parts);
    }

    /// For physics: puts the object into its body's real pose, or into the one that is drawn between two steps. The body itself ignores this change.
    internal void Show(Component body, Vector2 position, float angle, bool turned)
    {
        Vector3 world = new(position, Position.Z);
        place = parent == null ? world : parent.PointToLocal(world);
        if (turned) turn = RotationToLocal(Angles.PlaneRotation(angle));
        MarkStale();
        if (watcherCount == 0) return;
        bodyBeingDrawn = body;
        NotifyWatchers(this, turned ? TransformChange.Plane | TransformChange.Turn : TransformChange.Plane);
        bodyBeingDrawn = null;
    }

    static Component? bodyBeingDrawn;

    /// The body whose object the method `Show` is moving right now; null at all other times.
    internal static Component? BodyBeingDrawn => bodyBeingDrawn;
}
