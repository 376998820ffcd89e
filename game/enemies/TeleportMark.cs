/// A mark to which a boss may teleport, as long as it is there.
public class TeleportMark : Behaviour
{
    public override void OnEnabled()
    {
        if (TargetObjectsManager.singleton.Is(out var marks)) marks.AddTarget(Transform);
    }

    public override void OnDisabled()
    {
        if (TargetObjectsManager.singleton.Is(out var marks)) marks.RemoveTarget(Transform);
    }
}
