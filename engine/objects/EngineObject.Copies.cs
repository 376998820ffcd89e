namespace Brondelix.Engine;

// Copies are deep: plain records belong to each copy, references inside the original point to the copy,
// and references to assets and to other templates stay shared.
public abstract partial class EngineObject
{
    /// A copy of a template, an object in a scene, a component with its whole object, or an asset.
    /// It is named "... (Clone)", stands where the original stands in its parent, and wakes inside the call.
    public static T Copy<T>(T original, Transform? parent = null) where T : EngineObject =>
        throw new NotImplementedException();

    /// Placed in the world before it wakes.
    public static T Copy<T>(T original, Vector3 position, Quaternion rotation, Transform? parent = null) where T : EngineObject =>
        throw new NotImplementedException();

    public static T Copy<T>(T original, Vector3 position, Transform? parent = null) where T : EngineObject =>
        throw new NotImplementedException();
}
