namespace Brondelix.Engine;

// Copies are deep: lists and plain objects in their fields are copied too, not shared.
// Where parts of the original refer to each other, the copied parts do the same.
// References to assets and to other templates stay shared.
public abstract partial class EngineObject
{
    /// Copies a template, an object in a scene, a component with its whole object, or an asset.
    /// The copy has "(Clone)" after its name and wakes inside the call. Below a new parent, it keeps the original's local placement.
    public static T Copy<T>(T original, Transform? parent = null) where T : EngineObject
    {
        if (original is Asset asset) return (T)(EngineObject)CopyAsset(asset);
        var from = TreeOf(original);
        return parent != null
            ? CopyTree(original, from.Transform.LocalPosition, from.Transform.LocalRotation, parent, inWorld: false)
            : CopyTree(original, from.Transform.Position, from.Transform.Rotation, parent, inWorld: true);
    }

    /// Places the copy in the world before it wakes.
    public static T Copy<T>(T original, Vector3 position, Quaternion rotation, Transform? parent = null) where T : EngineObject =>
        CopyTree(original, position, rotation, parent, inWorld: true);

    /// Places the copy in the world before it wakes, turned like the original.
    public static T Copy<T>(T original, Vector3 position, Transform? parent = null) where T : EngineObject =>
        CopyTree(original, position, TreeOf(original).Transform.Rotation, parent, inWorld: true);

    static Asset CopyAsset(Asset original)
    {
        var copy = Copying.CopyAsset(original);
        copy.Name = original.Name + "(Clone)";
        if (copy is Texture texture) texture.Source = ((Texture)original).Source;
        copy.OnLoaded();
        return copy;
    }

    static SceneObject TreeOf(EngineObject original)
    {
        if (original == null) throw new ArgumentException("The original to copy is missing or was destroyed");
        if (original is Asset) throw new ArgumentException($"{original} is an asset: copy it without a position");
        return original is Component component ? component.Object : (SceneObject)original;
    }

    static T CopyTree<T>(T original, Vector3 position, Quaternion rotation, Transform? parent, bool inWorld) where T : EngineObject
    {
        var from = TreeOf(original);
        if (IsMissing(parent)) parent = null;
        var scene = parent == null ? Scenes.ForNewObjects : parent.Object.Scene;
        var copy = Copying.CopyTree(from, scene, parent == null || parent.Object.ActiveInHierarchy);
        copy.Name = from.Name + "(Clone)";
        if (parent == null) scene.AddRoot(copy);
        else copy.Transform.JoinSilently(parent);
        if (inWorld) copy.Transform.SetWorld(position, rotation);
        copy.NotifyAdded();
        var result = original is Component component ? copy.components[from.components.IndexOf(component)] : (EngineObject)copy;
        Life.Refresh(copy);
        return (T)result;
    }
}
