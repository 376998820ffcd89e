namespace Tavik.Visual;

/// Keeps the spheres that tell whether particles are on screen, and drops them all when another scene is loaded.
public class CullingGroupManager : SingletonNoEdit<CullingGroupManager>
{
    [NotStored] public readonly List<SphereVisibility> allCul = new();

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.BeforeSceneLoading, ClearAll);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, ClearAll);

    public static void RegisterCullingGroup(SphereVisibility group)
    {
        if (group is not null && singleton.Is(out var manager)) manager.allCul.Add(group);
    }

    /// Does nothing if the sphere was dropped before.
    public static void FreeCullingG(SphereVisibility group)
    {
        if (group is not null && (!singleton.Is(out var manager) || manager.allCul.Remove(group))) group.Dispose();
    }

    public static void ClearAll(object sender)
    {
        if (!singleton.Is(out var manager)) return;
        foreach (var group in manager.allCul) group.Dispose();
        manager.allCul.Clear();
    }
}
