namespace Brondelix.Engine;

/// Sets how early the components of a type, and of types derived from it, run in a phase of the frame, such as the physics step.
public static class PhaseOrder
{
    /// Types run in the order of their places: those below 0 before all types without a place, those above 0 after them.
    public static void Set<T>(Hooks hook, int place) where T : Component => ComponentKind.SetPlaceInPhase(typeof(T), hook, place);
}
