namespace Tavik.Helpers;

// Looking up and down the hierarchy, inactive objects included.
public static partial class TavikGameObject
{
    /// Searches the object itself, then its parents from the nearest up.
    public static T GetComponentInParents<T>(this Transform objectToAnalyse) where T : class => objectToAnalyse.GetAbove<T>();

    /// Looks only at the first child with the tag. Returns null if that child lacks the component.
    public static T FindComponentInChildWithTag<T>(this SceneObject parent, string tag) where T : class
    {
        foreach (var child in parent.Transform)
            if (child.Tag == tag) return child.Get<T>();
        return null;
    }

    /// Searches children, their children and so on. Among siblings, only the first one with the tag counts.
    public static T FindComponentInChildWithTagRecursive<T>(this SceneObject parent, string tag) where T : class
    {
        foreach (var child in parent.Transform)
        {
            if (child.Tag == tag) return child.Get<T>();
            var found = child.Object.FindComponentInChildWithTagRecursive<T>(tag);
            if (!EngineObject.IsMissing(found)) return found;
        }
        return null;
    }

    /// Searches only the parents, not the object itself.
    public static SceneObject FindParentWithTag(this SceneObject me, string tag)
    {
        for (var at = me.Transform.Parent; at != null; at = at.Parent)
            if (at.Tag == tag) return at.Object;
        return null;
    }

    /// Looks through the direct children before it searches deeper.
    public static Transform FindChildRecursive(this Transform me, string name)
    {
        if (me == null) return null;
        foreach (var child in me)
            if (child.Name == name) return child;
        foreach (var child in me)
            if (child.FindChildRecursive(name).Is(out var found)) return found;
        return null;
    }

    /// Searches the object itself too.
    public static Transform FindChildWithTagRecursive(this Transform me, string tag)
    {
        if (me == null || me.Tag == tag) return me;
        foreach (var child in me)
            if (child.FindChildWithTagRecursive(tag).Is(out var found)) return found;
        return null;
    }

    /// Lists each child, followed by its own children.
    public static List<Transform> FindAllChildren(this Transform me, List<Transform> list = null)
    {
        list ??= new();
        list.Clear();
        if (me != null) FindAllChildrenRecursive(me, list);
        return list;
    }

    static void FindAllChildrenRecursive(Transform me, List<Transform> allChildrenList)
    {
        foreach (var child in me)
        {
            allChildrenList.Add(child);
            FindAllChildrenRecursive(child, allChildrenList);
        }
    }

    public static Transform GetRootParent(this Transform objectToAnalyse) => objectToAnalyse.Root;

    /// Gives the object this size in the world, whatever the scales of its parents. Their rotations and mirroring are ignored.
    public static void ChangeGlobalScaleTo(this Transform toChange, Vector3 newScale)
    {
        for (var above = toChange.Parent; above != null; above = above.Parent) newScale /= Vector3.Abs(above.LocalScale);
        toChange.LocalScale = newScale;
    }

    /// The children keep their place and size in the world.
    public static void SetLocalscaleWithoutAffectingChildrens(this Transform transform, Vector3 scale)
    {
        var kept = new (Vector3 position, Quaternion rotation, Vector3 scale)[transform.ChildCount];
        for (int i = 0; i < kept.Length; i++)
        {
            var child = transform.Child(i);
            kept[i] = (child.Position, child.Rotation, child.WorldScale);
        }
        transform.LocalScale = scale;
        for (int i = 0; i < kept.Length; i++)
        {
            var child = transform.Child(i);
            child.SetWorld(kept[i].position, kept[i].rotation);
            child.LocalScale = kept[i].scale / transform.WorldScale;
        }
    }
}
