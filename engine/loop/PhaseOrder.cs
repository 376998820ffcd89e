namespace Brondelix.Engine;

/// Gives a type, and those derived from it, a fixed place in a phase.
public static class PhaseOrder
{
    /// Types run in the order of their places: those below 0 before all types without a place, those above 0 after them.
    public static void Set<T>(Hooks hook, int place) where T : Component => ComponentKind.SetPlaceInPhase(typeof(T), hook, place);
}
