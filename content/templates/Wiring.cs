namespace Brondelix.Content;

/// The words in which a level's switches are written: `When(plate).Then(gate).Then(lamp, after: 1).ThenOff(trap)`.
public static class Wiring
{
    /// A switch on an object of its own, which waits for all of the conditions; without any, for others to set it off.
    public static Switch When(params SwitchCondition[] conditions)
    {
        var wired = Place(conditions is [var first, ..] ? "When " + first.Name : "Switch").Add<Switch>();
        wired.conditions = [.. conditions.Select(each => new Switch.Condition { trigger = each })];
        return wired;
    }

    public static Switch WhenAny(params SwitchCondition[] conditions) => When(conditions).Tuned(s => s.logicalConnector = Switch.LogicalConnector.OR);

    public static Switch Unless(this Switch wired, SwitchCondition condition) =>
        wired.Tuned(s => s.conditions = [.. s.conditions, new() { trigger = condition, not = true }]);

    /// `after` counts seconds from the entry before. When the switch goes off, it is taken back, unless it `stays`.
    public static Switch Then(this Switch wired, Activable activable, float after = 0, bool stays = false) => wired.Tell(activable, true, after, stays);

    public static Switch ThenOff(this Switch wired, Activable activable, float after = 0, bool stays = false) => wired.Tell(activable, false, after, stays);

    static Switch Tell(this Switch wired, Activable activable, bool activate, float after, bool stays) => wired.Tuned(s =>
        s.activations = [.. s.activations, new() { activable = activable, activate = activate, timeBeforeActivation = after, reverseOnSwitchDeactivate = !stays }]);

    /// Like `With`, but it answers the component, to be wired.
    public static T Put<T>(this SceneObject o, Action<T> set = null) where T : Component, new() => o.Add<T>().Tuned(set);

    public static T Tuned<T>(this T component, Action<T> set) where T : Component
    {
        set?.Invoke(component);
        return component;
    }
}
