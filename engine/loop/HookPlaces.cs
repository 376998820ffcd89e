namespace Brondelix.Engine;

/// Gives a type, and those derived from it, a fixed place in a phase.
public static class HookPlaces
{
    /// Types with a place below 0 come before all types without one, those above 0 after them; both in rising order.
    public static void Set<T>(Hooks hook, int place) where T : Component => ComponentKind.SetPlace(typeof(T), hook, place);
}
