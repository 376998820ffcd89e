namespace Brondelix.Engine;

/// Destroys marked objects at the end of the frame. Until then, they carry on as usual.
internal static class Destruction
{
    static readonly List<EngineObject> marked = new();
    static readonly List<(EngineObject target, double due)> delayedTargets = new();

    public static void Mark(EngineObject? target, float delay)
    {
        if (EngineObject.IsMissing(target)) return;
        if (!App.IsPlaying) Run(target);
        else if (delay > 0) delayedTargets.Add((target!, Clock.ExactNow + delay));
        else if (!target!.IsDestructionPending)
        {
            target.IsDestructionPending = true;
            marked.Add(target);
        }
    }

    public static void EndFrame()
    {
        for (int i = delayedTargets.Count - 1; i >= 0; i--)
        {
            if (delayedTargets[i].due > Clock.ExactNow + Clock.Tolerance) continue;
            Mark(delayedTargets[i].target, 0);
            delayedTargets.RemoveAt(i);
        }
        for (int i = 0; i < marked.Count; i++) Run(marked[i]);   // their hooks may mark more
        marked.Clear();
    }

    public static void Run(EngineObject? target)
    {
        if (EngineObject.IsMissing(target)) return;
        switch (target)
        {
            case Transform transform:
                Log.Error("{0} can't lose its Transform: destroy the whole object instead", transform.Name);
                transform.IsDestructionPending = false;
                break;
            case Component component:
                if (component.IsDying) return;
                component.IsDying = true;
                Systems.BeforeDestroy(component);
                Life.End(component);
                component.Object.components.Remove(component);
                component.IsGone = true;
                break;
            case SceneObject each: Run(each); break;
            default:
                target!.IsGone = true;
                GC.SuppressFinalize(target);
                ((Asset)target).OnFreed();
                break;
        }
    }

    static void Run(SceneObject root)
    {
        if (root.IsDying) return;
        Systems.BeforeDestroy(root);
        root.IsDying = true;
        Life.Refresh(root);                          // switches all components off while their hooks can still read everything
        RunLastHooks(root);
        root.Transform.LeaveParent();
        MarkGone(root);
    }

    // `OnDestroyed` may still create objects below the root. These objects never wake, so their own `OnDestroyed` doesn't run.
    static void RunLastHooks(SceneObject at)
    {
        for (int i = 0; i < at.components.Count; i++)
            if (!at.components[i].IsDying) Life.RunLastHooks(at.components[i]);
        for (int i = 0; i < at.Transform.children.Count; i++) RunLastHooks(at.Transform.children[i].Object);
    }

    // Cuts the links between all objects. If code forgets to drop a reference, it keeps only one object in memory, not the whole tree.
    static void MarkGone(SceneObject at)
    {
        at.IsDying = at.IsGone = true;
        foreach (var component in at.components) component.IsGone = true;
        foreach (var child in at.Transform.children) MarkGone(child.Object);
        at.Transform.ClearParentAndChildren();
    }
}
