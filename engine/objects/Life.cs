namespace Brondelix.Engine;

/// Wakes, enables and disables components as their objects and switches change.
/// Any hook may switch, destroy or create anything, so every step checks the current state again.
internal static class Life
{
    static readonly Stack<List<SceneObject>> spareLists = new();

    /// Runs the hooks that are due in a subtree after its root was switched on or off, or got another parent or scene.
    public static void Refresh(SceneObject root)
    {
        var changed = SpareList();
        var above = root.Transform.parent;
        CollectChanges(root, above == null || above.Object.ActiveInHierarchy, above == null || !above.Object.IsDying, changed);
        Refresh(changed);
    }

    /// Starts a loaded scene: everything in it wakes before anything is enabled.
    public static void Begin(Scene scene)
    {
        var changed = SpareList();
        foreach (var root in scene.roots) CollectChanges(root, true, true, changed);
        Refresh(changed);
    }

    static List<SceneObject> SpareList() => spareLists.Count > 0 ? spareLists.Pop() : new List<SceneObject>();

    static void Refresh(List<SceneObject> changed)
    {
        if (changed.Count > 0)
        {
            if (changed[0].InPlay) Begin(changed);
            else End(changed);
        }
        changed.Clear();
        spareLists.Push(changed);
    }

    static void CollectChanges(SceneObject at, bool activeAbove, bool mayPlay, List<SceneObject> changed)
    {
        bool active = activeAbove && at.Active;
        mayPlay &= !at.IsDying;
        bool plays = active && mayPlay && at.Scene.RunsHooks;
        if (at.ActiveInHierarchy == active && at.InPlay == plays) return;
        at.ActiveInHierarchy = active;
        if (at.InPlay != plays)
        {
            at.InPlay = plays;
            changed.Add(at);
        }
        foreach (var child in at.Transform.children) CollectChanges(child.Object, active, mayPlay, changed);
    }

    static void Begin(List<SceneObject> objects)
    {
        foreach (var each in objects) each.IsWaking = true;
        foreach (var each in objects)
            for (int i = 0; i < each.components.Count && each.InPlay; i++) Wake(each.components[i]);
        foreach (var each in objects) each.IsWaking = false;
        foreach (var each in objects)
            for (int i = 0; i < each.components.Count && each.InPlay; i++) JoinPlay(each.components[i]);
        foreach (var each in objects)
            for (int i = 0; i < each.components.Count && each.InPlay; i++) SwitchOn(each.components[i]);
    }

    static void End(List<SceneObject> objects)
    {
        foreach (var each in objects)
        {
            for (int i = 0; i < each.components.Count && !each.InPlay; i++) SwitchOff(each.components[i]);
            if (!each.InPlay) Routines.StopAll(each);
        }
    }

    /// Called when a component has been added to an object.
    public static void Begin(Component component)
    {
        if (!component.Object.InPlay) return;
        Wake(component);
        if (component.Object.InPlay) SwitchOn(component);
    }

    /// Called when the component's own switch has changed.
    public static void SwitchOnOrOff(Component component)
    {
        if (!component.SwitchedOn) SwitchOff(component);
        else if (component.Object is { } owner && owner.InPlay && !owner.IsWaking) SwitchOn(component);
    }

    static void Wake(Component component)
    {
        if (component.HasWoken || component.IsGone) return;
        component.HasWoken = true;
        if ((component.TypeInfo.OverriddenHooks & Hooks.Seen) != 0) Visibility.AddNewcomer(component);
        if ((component.TypeInfo.OverriddenHooks & Hooks.Wake) != 0) Call(component, Hooks.Wake);
    }

    // In a hierarchy, all components join the running game before the first one is enabled, so that its hook finds every body and collider in place.
    static void JoinPlay(Component component)
    {
        if (component.HasJoinedPlay || !component.HasWoken || !component.SwitchedOn || component.IsGone) return;
        component.HasJoinedPlay = true;
        component.JoinPlay();
    }

    static void LeavePlay(Component component)
    {
        if (!component.HasJoinedPlay) return;
        component.HasJoinedPlay = false;
        component.LeavePlay();
    }

    static void SwitchOn(Component component)
    {
        if (component.IsOn || !component.HasWoken || !component.SwitchedOn || component.IsDying || component.IsGone) return;
        component.IsOn = true;
        JoinPlay(component);
        Phases.Join(component);
        if ((component.TypeInfo.OverriddenHooks & Hooks.Enabled) != 0) Call(component, Hooks.Enabled);
    }

    static void SwitchOff(Component component)
    {
        if (!component.IsOn)
        {
            LeavePlay(component);
            return;
        }
        component.IsOn = false;
        Phases.Leave(component);
        if ((component.TypeInfo.OverriddenHooks & Hooks.Disabled) != 0) Call(component, Hooks.Disabled);
        if (!component.IsOn) LeavePlay(component);
    }

    /// Runs the last hooks of a component. The caller removes it afterwards.
    public static void RunLastHooks(Component component)
    {
        if (component.HasWoken && (component.TypeInfo.OverriddenHooks & Hooks.Destroyed) != 0) Call(component, Hooks.Destroyed);
        Routines.StopAll(component);
        DelayedCalls.Cancel(component, null);
        component.OnRemoved();
    }

    public static void End(Component component)
    {
        SwitchOff(component);
        RunLastHooks(component);
    }

    /// Runs a hook that is passed in as code. An exception ends that hook, is logged, and play goes on.
    public static void Call(Component component, Action<Component> hook)
    {
        var before = HookContext.Enter(component);
        try { hook(component); }
        catch (Exception error) { Log.Exception(error, component); }
        finally { HookContext.Leave(before); }
    }

    /// Runs one hook. An exception ends that hook, is logged, and play goes on.
    public static void Call(Component component, Hooks hook)
    {
        var before = HookContext.Enter(component);
        try
        {
            switch (hook)
            {
                case Hooks.Wake: component.OnWake(); break;
                case Hooks.Enabled: component.OnEnabled(); break;
                case Hooks.Start: component.OnStart(); break;
                case Hooks.Disabled: component.OnDisabled(); break;
                case Hooks.Destroyed: component.OnDestroyed(); break;
            }
        }
        catch (Exception error) { Log.Exception(error, component); }
        finally { HookContext.Leave(before); }
    }
}
