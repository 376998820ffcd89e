namespace Tavik.Visual;

/// Keeps the spheres that are watched for particles, and lets go of them all when another scene is loaded.
public class CullingGroupManager : SingletonNoEdit<CullingGroupManager>
{
    [Runtime] public readonly List<SphereWatch> allCul = new();

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.BeforeSceneLoading, ClearAll);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, ClearAll);

    public static void RegisterCullingGroup(SphereWatch group)
    {
        if (group is not null && singleton.Is(out var manager)) manager.allCul.Add(group);
    }

    /// One that was let go of before is left alone.
    public static void FreeCullingG(SphereWatch group)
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
