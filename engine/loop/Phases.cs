namespace Brondelix.Engine;

/// The moments of a frame at which components are called, and which ones are called then.
internal static class Phases
{
    public const int Count = 7;

    static readonly HookList[] lists =
    {
        new(Hooks.PhysicsStep, 0), new(Hooks.Frame, 1), new(Hooks.Animated, 2),
        new(Hooks.LateFrame, 3), new(Hooks.Focus, 4), new(Hooks.Suspend, 5),
    };
    static readonly List<Component> waitingToStart = new(), starting = new();
    const int StartPhase = 6;
    const Hooks ListedHooks = Hooks.PhysicsStep | Hooks.Frame | Hooks.Animated | Hooks.LateFrame | Hooks.Focus | Hooks.Suspend;

    public static Hooks HookOf(int phase) => phase switch
    {
        0 => Hooks.PhysicsStep,
        1 => Hooks.Frame,
        2 => Hooks.Animated,
        3 => Hooks.LateFrame,
        4 => Hooks.Focus,
        5 => Hooks.Suspend,
        _ => Hooks.Start,
    };

    /// Adds a component to its phases. If it has a start hook, that runs first.
    public static void Join(Component component)
    {
        if (component.Object.IsResting) return;
        var has = component.TypeInfo.OverriddenHooks;
        if (!component.Started && (has & Hooks.Start) != 0)
        {
            if (component.IsStartPending) return;
            component.IsStartPending = true;
            waitingToStart.Add(component);
            return;
        }
        component.Started = true;
        if ((has & ListedHooks) == 0) return;
        for (int i = 0; i < lists.Length; i++)
            if ((has & HookOf(i)) != 0) lists[i].Add(component);
    }

    public static void Leave(Component component)
    {
        if (component.ActiveHooks == 0) return;
        for (int i = 0; i < lists.Length; i++)
            if ((component.ActiveHooks & HookOf(i)) != 0) lists[i].Remove(component);
    }

    /// Runs the start hooks that are due, and any that they cause. A component that is switched off waits until it is switched on.
    public static void Start()
    {
        while (waitingToStart.Count > 0)
        {
            starting.AddRange(waitingToStart);
            waitingToStart.Clear();
            starting.Sort(static (a, b) =>
            {
                int byPlace = a.TypeInfo.PlaceInPhase(StartPhase).CompareTo(b.TypeInfo.PlaceInPhase(StartPhase));
                return byPlace != 0 ? byPlace : a.CreationOrder.CompareTo(b.CreationOrder);
            });
            foreach (var component in starting)
            {
                component.IsStartPending = false;
                if (!component.IsOn || component.Started) continue;
                component.Started = true;
                Life.Call(component, Hooks.Start);
                if (component.IsOn) Join(component);
            }
            starting.Clear();
        }
    }

    public static void Step() => lists[0].Run<StepCall>();
    public static void Frame() => lists[1].Run<FrameCall>();
    public static void Animated() => lists[2].Run<AnimatedCall>();
    public static void LateFrame() => lists[3].Run<LateFrameCall>();

    /// Tidies the lists of the focus and suspension hooks in every frame, because the hooks themselves run only rarely.
    /// Without this, their lists could keep destroyed components in memory for hours.
    public static void EndFrame()
    {
        lists[4].AddAndRemoveMembers();
        lists[5].AddAndRemoveMembers();
    }

    public static void Focus(bool focused)
    {
        FocusCall.Focused = focused;
        lists[4].Run<FocusCall>();
    }

    public static void Suspend(bool suspended)
    {
        SuspendCall.Suspended = suspended;
        lists[5].Run<SuspendCall>();
    }

    struct StepCall : IHookCall { public static void Run(Component member) => member.OnPhysicsStep(); }
    struct FrameCall : IHookCall { public static void Run(Component member) => member.OnFrame(); }
    struct AnimatedCall : IHookCall { public static void Run(Component member) => member.OnAnimated(); }
    struct LateFrameCall : IHookCall { public static void Run(Component member) => member.OnLateFrame(); }

    struct FocusCall : IHookCall
    {
        public static bool Focused;
        public static void Run(Component member) => member.OnFocus(Focused);
    }

    struct SuspendCall : IHookCall
    {
        public static bool Suspended;
        public static void Run(Component member) => member.OnSuspend(Suspended);
    }
}
