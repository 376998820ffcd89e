namespace Brondelix.Engine;

/// All components that one phase of a frame calls, sorted by their place in the phase and then by age.
internal sealed class HookList(Hooks hook, int phase)
{
    Component[] members = new Component[64];
    readonly List<Component> joining = new();
    readonly Comparison<Component> order = (a, b) => CompareMembers(a, b, phase);
    Predicate<Component>? hasLeft;
    int count, at;
    bool hasGaps;

    public Component? Current => at < count ? members[at] : null;

    public void Add(Component component)
    {
        component.ActiveHooks |= hook;
        if ((component.ListedHooks & hook) != 0) return;
        component.ListedHooks |= hook;
        joining.Add(component);
    }

    public void Remove(Component component)
    {
        component.ActiveHooks &= ~hook;
        hasGaps = true;
    }

    /// Calls the hook on every member. A component that appears meanwhile joins next time.
    public void Run<TCall>() where TCall : struct, IHookCall
    {
        AddAndRemoveMembers();
        var before = HookContext.EnterPhase(this);
        at = 0;
        while (at < count)
        {
            try
            {
                for (; at < count; at++)
                {
                    var member = members[at];
                    if ((member.ActiveHooks & hook) != 0) TCall.Run(member);
                }
            }
            catch (Exception error)
            {
                Log.Exception(error, members[at]);
                at++;
            }
        }
        HookContext.EnterPhase(before);
    }

    /// Adds new members and removes those that have left.
    public void AddAndRemoveMembers()
    {
        if (hasGaps) CloseGaps();
        if (joining.Count == 0) return;
        joining.RemoveAll(hasLeft ??= component => (component.ActiveHooks & hook) == 0 && Unlist(component));
        joining.Sort(order);
        MergeNewMembers();
        joining.Clear();
    }

    void CloseGaps()
    {
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            var member = members[i];
            if ((member.ActiveHooks & hook) != 0) members[kept++] = member;
            else member.ListedHooks &= ~hook;
        }
        Array.Clear(members, kept, count - kept);
        count = kept;
        hasGaps = false;
    }

    bool Unlist(Component component)
    {
        component.ListedHooks &= ~hook;
        return true;
    }

    void MergeNewMembers()
    {
        int old = count - 1, fresh = joining.Count - 1;
        count += joining.Count;
        if (count > members.Length) Array.Resize(ref members, Math.Max(count, members.Length * 2));
        for (int to = count - 1; fresh >= 0; to--)
            members[to] = old >= 0 && CompareMembers(members[old], joining[fresh], phase) > 0 ? members[old--] : joining[fresh--];
    }

    static int CompareMembers(Component a, Component b, int phase)
    {
        int byPlace = a.TypeInfo.PlaceInPhase(phase).CompareTo(b.TypeInfo.PlaceInPhase(phase));
        return byPlace != 0 ? byPlace : a.CreationOrder.CompareTo(b.CreationOrder);
    }
}

internal interface IHookCall
{
    static abstract void Run(Component member);
}
