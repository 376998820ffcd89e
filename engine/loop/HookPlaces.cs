namespace Brondelix.Engine;

/// Gives a type, and those derived from it, a fixed place in a phase.
public static class HookPlaces
{
    /// Below 0: before all types without a place, in rising order; above 0: after them.
    public static void Set<T>(Hooks hook, int place) where T : Component => ComponentKind.SetPlace(typeof(T), hook, place);
}
