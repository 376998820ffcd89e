/*
 * Links transforms into a tree and moves subtrees between parents and scenes. `SetParent` is the
 * full path: it cuts the old link, makes the new one, rewrites the local placement, then tells
 * watchers, components and `Life`. `JoinSilently` and `LeaveParent` change only links and watcher
 * counts, so their callers must do the rest.
 */
namespace Brondelix.Engine;

public sealed partial class Transform
{
    internal Transform? parent;
    internal readonly List<Transform> children = new(0);

    /// Setting a parent keeps the placement in the world; `SetParent` can keep the local one instead.
    public Transform? Parent { get => parent; set => SetParent(value); }

    public Transform Root
    {
        get
        {
            var at = this;
            while (at.parent != null) at = at.parent;
            return at;
        }
    }

    public int ChildCount => children.Count;

    public Transform Child(int index) => children[index];

    /// Loops over the children in order. None may be added or removed meanwhile.
    public List<Transform>.Enumerator GetEnumerator() => children.GetEnumerator();

    /// The position among the parent's children, or among the roots of the scene.
    public int SiblingIndex
    {
        get => parent == null ? Object.Scene.roots.IndexOf(Object) : parent.children.IndexOf(this);
        set
        {
            if (parent == null) Reorder(Object.Scene.roots, Object, value);
            else Reorder(parent.children, this, value);
        }
    }

    static void Reorder<T>(List<T> siblings, T member, int index)
    {
        if (!siblings.Remove(member)) return;
        // The limit is taken after the removal: among four siblings, index 9 becomes 3, the last
        // place.
        siblings.Insert(Math.Clamp(index, 0, siblings.Count), member);
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public bool IsWithin(Transform other)
    {
        // Starts at the transform itself, so `SetParent` also refuses to make an object its own
        // parent.
        for (var at = this; at != null; at = at.parent)
            if (ReferenceEquals(at, other)) return true;
        return false;
    }

    public void SetParent(Transform? newParent, bool keepWorld = true)
    {
        if (IsMissing(newParent)) newParent = null;
        if (ReferenceEquals(newParent, parent)) return;
        if (newParent != null && newParent.IsWithin(this))
            throw new InvalidOperationException($"{Name} cannot become a child of {newParent.Name}, which is below it");

        // Read before the links change, because world values depend on the current parent.
        var (position, rotation, size) = keepWorld ? (Position, Rotation, WorldScale) : default;
        var oldScene = Object.Scene;
        LeaveParent();
        if (newParent != null)
        {
            JoinSilently(newParent);
            // Must follow `LeaveParent`, which finds the roots to leave through `Object.Scene`.
            if (oldScene != newParent.Object.Scene) Object.MoveTo(newParent.Object.Scene);
        }
        else oldScene.AddRoot(Object);

        if (keepWorld)
        {
            // Without `keepWorld`, the local values stay untouched and now count relative to the
            // new parent.
            place = parent == null ? position : parent.PointToLocal(position);
            turn = RotationToLocal(rotation);
            scale = parent == null ? size : Divide(size, parent.WorldScale);
        }
        MarkStale();
        if (watcherCount > 0) NotifyWatchers(this, TransformChange.Parent);
        foreach (var component in Object.components) component.OnParentChanged(keepWorld);
        // Comes last because it may run hooks, which should find links, scene and placement
        // complete.
        Life.Refresh(Object);
    }

    /// <summary>
    /// An axis with zero scale above gives 0 instead of infinity or NaN: 6 by 2 gives 3, 6 by 0
    /// gives 0.
    /// </summary>
    static Vector3 Divide(Vector3 size, Vector3 by) =>
        new(by.X == 0 ? 0 : size.X / by.X, by.Y == 0 ? 0 : size.Y / by.Y, by.Z == 0 ? 0 : size.Z / by.Z);

    internal void JoinSilently(Transform newParent)
    {
        parent = newParent;
        newParent.children.Add(this);
        // `LeaveParent` subtracts the same count from the parent again, so the two must stay
        // paired.
        if (watcherCount > 0) newParent.ChangeWatcherCount(watcherCount);
    }

    internal void LeaveParent()
    {
        if (parent == null) Object.Scene.roots.Remove(Object);
        else
        {
            parent.children.Remove(this);
            if (watcherCount > 0) parent.ChangeWatcherCount(-watcherCount);
        }
        parent = null;
    }

    /// Cuts all links once the object is destroyed.
    internal void ClearParentAndChildren()
    {
        parent = null;
        // The children's own `parent` fields aren't touched here; `Destruction.MarkGone` has
        // already cleared them by going depth first.
        children.Clear();
    }

    /// Makes all children roots of the scene. They keep their placement in the world.
    public void DetachChildren()
    {
        while (children.Count > 0) children[0].SetParent(null);
    }

    /// Finds a child by name, or one deeper down by path: "Colliders/PhysicCollider". ".." goes up.
    public Transform? Find(string path)
    {
        Transform? at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var step = path.AsSpan(part);
            // Skips empty steps, so "A//B" finds the same as "A/B", and a leading slash doesn't
            // lead to the root.
            if (step.Length == 0) continue;
            at = step is ".." ? at.parent : at.ChildNamed(step);
            if (at == null) return null;
        }
        return at;
    }

    Transform? ChildNamed(ReadOnlySpan<char> name)
    {
        // The first match in sibling order wins, and `Find` never backtracks: with two children
        // "A", "A/B" searches only the first.
        foreach (var child in children)
            if (name.SequenceEqual(child.Object.Name)) return child;
        return null;
    }
}
