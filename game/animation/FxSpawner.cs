/// Shows effects by their name.
// later: showing them.
public static class FxSpawner
{
    public static void ClearFX() { }
    public static void ClearFxfromController(Custom2DController controller) { }

    /// The callback hears of the effect once it is there.
    public static void SpawnFx(string fxName, CustomBehavior character, Action<SceneObject> callback) { }
    public static void SpawnFx(string fxName, Vector3 position, Action<SceneObject> callback) { }
    public static void SpawnFx(string fxName, Vector3 position, bool pooled, Action<SceneObject> callback) { }
    public static void SpawnFx(string fxName, Vector3 position, Quaternion rotation, Action<SceneObject> callback) { }
}
