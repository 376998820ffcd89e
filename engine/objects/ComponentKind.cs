using System.Collections.Concurrent;
using System.Reflection;

namespace Brondelix.Engine;

/// What the engine needs to know about a component type, worked out once: its hooks, and their place in each phase.
internal sealed class ComponentKind
{
    [KeepOnReset] static readonly ConcurrentDictionary<Type, ComponentKind> all = new();
    [KeepOnReset] static readonly Dictionary<(Type, Hooks), int> fixedPhasePlaces = new();
    static long lastCreationOrder;

    static readonly (string method, Hooks hook)[] hookMethods =
    {
        (nameof(Component.OnStart), Hooks.Start),
        (nameof(Component.OnPhysicsStep), Hooks.PhysicsStep),
        (nameof(Component.OnFrame), Hooks.Frame),
        (nameof(Component.OnAnimated), Hooks.Animated),
        (nameof(Component.OnLateFrame), Hooks.LateFrame),
        (nameof(Component.OnFocus), Hooks.Focus),
        (nameof(Component.OnSuspend), Hooks.Suspend),
        (nameof(Component.OnSeen), Hooks.Seen),
        (nameof(Component.OnUnseen), Hooks.Seen),
        (nameof(Component.OnBeforeDraw), Hooks.Draw),
        (nameof(Component.OnAfterDraw), Hooks.Draw),
        (nameof(Component.OnPicture), Hooks.Picture),
        (nameof(Component.OnTriggerEnter), Hooks.Contacts),
        (nameof(Component.OnTriggerStay), Hooks.ContactStays),
        (nameof(Component.OnTriggerExit), Hooks.Contacts),
        (nameof(Component.OnCollisionEnter), Hooks.Contacts),
        (nameof(Component.OnCollisionStay), Hooks.ContactStays),
        (nameof(Component.OnCollisionExit), Hooks.Contacts),
        (nameof(Component.OnWake), Hooks.Wake),
        (nameof(Component.OnEnabled), Hooks.Enabled),
        (nameof(Component.OnDisabled), Hooks.Disabled),
        (nameof(Component.OnDestroyed), Hooks.Destroyed),
    };

    public readonly Type Type;
    public readonly Hooks OverriddenHooks;
    public readonly TypeTable Table;
    readonly int[] phasePlaces = new int[Phases.Count];

    ComponentKind(Type type)
    {
        Type = type;
        Table = TypeTable.Of(type);
        foreach (var (method, hook) in hookMethods)
        {
            var found = type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public);
            if (found!.DeclaringType != typeof(Component)) OverriddenHooks |= hook;
        }
        for (int i = 0; i < Phases.Count; i++) phasePlaces[i] = FindPlaceInPhase(type, Phases.HookOf(i));
    }

    public static ComponentKind Of(Type type) => all.TryGetValue(type, out var kind) ? kind : all.GetOrAdd(type, static t => new ComponentKind(t));

    public static long NextCreationOrder() => Interlocked.Increment(ref lastCreationOrder);

    /// Types run in the order of their places: those below 0 before all types without a place, those above 0 after them.
    public int PlaceInPhase(int phase) => phasePlaces[phase];

    /// Gives a type, and the types derived from it, a fixed place in a phase.
    public static void SetPlaceInPhase(Type type, Hooks hook, int at)
    {
        fixedPhasePlaces[(type, hook)] = at;
        foreach (var kind in all.Values)
            for (int i = 0; i < Phases.Count; i++)
                kind.phasePlaces[i] = FindPlaceInPhase(kind.Type, Phases.HookOf(i));
    }

    static int FindPlaceInPhase(Type type, Hooks hook)
    {
        for (var t = type; t != null; t = t.BaseType)
            if (fixedPhasePlaces.TryGetValue((t, hook), out int at)) return at;
        return 0;
    }
}
