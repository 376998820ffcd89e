namespace Tavik.Helpers;

/// Small helpers for scene objects.
public static partial class TavikGameObject
{
    /// At the end of the frame; in the content builder at once.
    public static void Destroy(EngineObject go) => EngineObject.Destroy(go);

    public static void Destroy(SceneObject go, bool allowDestroyingAsset = false) => EngineObject.Destroy(go);
}
