/*
 * Copies a scene tree in two passes: `CopyShell` makes the objects and components and notes each
 * copy in its original's `NewCopy`, then `FillCopies` copies the members. By then the copies all
 * exist, so members that refer to objects within the tree can find them, even in circles. The
 * marks sit on the originals themselves, so they are cleared afterwards, even on failure.
 */
using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// One copy operation. While it runs, every copied object knows its copy as its `NewCopy`.
internal sealed class Copying
{
    /// <summary>
    /// A copy started while another runs takes a different instance, so their records don't mix.
    /// </summary>
    static readonly Stack<Copying> spare = new();
    /// <summary>
    /// Compares by identity, since two equal records must still get separate copies.
    /// </summary>
    readonly Dictionary<object, object> records = new(ReferenceEqualityComparer.Instance);

    /// Copies a whole tree of objects. The copy has no parent yet, isn't a root of its scene, and nothing in it has woken.
    public static SceneObject CopyTree(SceneObject original, Scene scene, bool activeAbove)
    {
        var copying = spare.Count > 0 ? spare.Pop() : new Copying();
        try
        {
            var copy = CopyShell(original, scene, activeAbove);
            copying.FillCopies(original);
            return copy;
        }
        finally
        {
            ClearNewCopies(original);
            copying.records.Clear();
            spare.Push(copying);
        }
    }

    public static Asset CopyAsset(Asset original)
    {
        var table = TypeTable.Of(original.GetType());
        var copy = (Asset)table.New();
        original.NewCopy = copy;
        try { table.CopyMembers(original, copy, new Copying()); }
        finally { original.NewCopy = null; }
        return copy;
    }

    static SceneObject CopyShell(SceneObject original, Scene scene, bool activeAbove)
    {
        var copy = new SceneObject(original.Name, scene, original.Active, activeAbove) { Tag = original.Tag, Layer = original.Layer };
        original.NewCopy = copy;
        original.Transform.NewCopy = copy.Transform;
        // Starts at 1 because the new object already has a Transform, which was linked to its
        // original above.
        for (int i = 1; i < original.components.Count; i++)
        {
            var component = (Component)original.components[i].TypeInfo.Table.New();
            copy.AddSilently(component);
            original.components[i].NewCopy = component;
        }
        foreach (var child in original.Transform.children)
            CopyShell(child.Object, scene, copy.ActiveInHierarchy).Transform.JoinSilently(copy.Transform);
        return copy;
    }

    void FillCopies(SceneObject original)
    {
        foreach (var component in original.components) component.TypeInfo.Table.CopyMembers(component, component.NewCopy!, this);
        foreach (var child in original.Transform.children) FillCopies(child.Object);
    }

    static void ClearNewCopies(SceneObject original)
    {
        original.NewCopy = null;
        foreach (var component in original.components) component.NewCopy = null;
        foreach (var child in original.Transform.children) ClearNewCopies(child.Object);
    }

    /// If several members share a record, their copies share one too.
    public object CopyRecord(object from, object? own, TypeTable table)
    {
        ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(records, from, out bool exists);
        if (exists) return known!;
        var to = own is not null && own.GetType() == table.Type ? own : table.New();
        // Noted before the members are copied, so that a record that leads back to itself gets
        // this copy instead of recursing forever. Nested records may also grow the dictionary,
        // after which `known` no longer points into it.
        known = to;
        table.CopyMembers(from, to, this);
        return to;
    }
}
