namespace Tavik.Helpers;

/// Small helpers for scene objects.
public static partial class TavikGameObject
{
    /// Destroys the object at the end of the frame, or at once in the content builder.
    public static void Destroy(EngineObject go) => EngineObject.Destroy(go);
    public static void Destroy(SceneObject go, bool allowDestroyingAsset = false) => EngineObject.Destroy(go);
    public static void DestroySelf(EngineObject go) => Destroy(go);

    /// Hides the object and takes it out of the layout at once. It is destroyed at the end of the frame.
    public static void DestroyUIObject(SceneObject go)
    {
        if (go == null) return;
        go.Transform.SetParent(null);
        foreach (var component in go.GetAll<Component>())
        {
            if (component is Behaviour behaviour) behaviour.Enabled = false;
            else if (component is Renderer renderer) renderer.Enabled = false;
        }
        go.Active = false;
        Destroy(go);
    }

    public static void DestroySelfUIObject(SceneObject go) => DestroyUIObject(go);

    public static void DestroyAllChildren(SceneObject go)
    {
        while (go.Transform.ChildCount > 0)
        {
            var child = go.Transform.Child(0);
            child.SetParent(null);
            Destroy(child.Object);
        }
    }

    /// Whether it is a template and not an object in a scene.
    public static bool IsGameObjectPrefab(this SceneObject go) => go != null && go.IsTemplate;
    public static bool IsPrefab(this SceneObject go) => go.IsGameObjectPrefab();
    public static bool IsPrefabV2(this SceneObject go) => go.IsGameObjectPrefab();

    /// Adds the object unless the list already has it.
    public static void AddUniqueList<T>(this List<T> list, T objectToAdd)
    {
        if (!list.ContainsCustom(objectToAdd)) list.Add(objectToAdd);
    }

    public static void AddUniqueHash<T>(this HashSet<T> hash, T objectToAdd) => hash.Add(objectToAdd);
    public static void AddUniqueHashSet<T>(this HashSet<T> hashSet, T objectToAdd) => hashSet.Add(objectToAdd);

    public static T GetOrAddComponent<T>(this SceneObject go) where T : Component, new() => go.GetOrAdd<T>();
    public static T GetAddComponent<T>(this SceneObject go) where T : Component, new() => go.GetOrAdd<T>();
    public static Component GetOrAddComponent(this SceneObject go, Type type) => go.GetOrAdd(type);

    public static Vector3 SetZ(Vector3 toChange, float newZ) => toChange with { Z = newZ };
    public static void SetZ(ref Vector3 toChange, float newZ) => toChange.Z = newZ;

    public static Routine WaitOneFrameAndExecute(this Component self, Action action) => self.Run(WaitOneFrameRoutine(action));

    static IEnumerator<Wait> WaitOneFrameRoutine(Action action)
    {
        yield return Wait.NextFrame;
        action();
    }
}
