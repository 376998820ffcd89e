using System.Reflection;

namespace Brondelix.Content;

/// Finds components that are set off before they are ready, while their scene or object comes to life.
internal sealed class EarlyActivationChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component driver, Unit unit) =>
        from call in CallsOnComingToLife(driver)
        from driven in call.target.AllSetOffImmediately()
        where IsNotReadyFor(driver, driven, unit)
        select new Mistake(call.field,
            $"sets off the {driven.GetType().Name} of \"{driven.Name}\" before it is ready: place this component after it, or add a delay");

    // Objects that come to life together all wake first, and are then all enabled, in the order of the hierarchy.
    static bool IsNotReadyFor(Component driver, Activable driven, Unit unit)
    {
        if (driven is Switch || !driven.Enabled || ObjectThatWakes(driver) != ObjectThatWakes(driven)) return false;
        bool comesLater = unit.IndexOf(driven) > unit.IndexOf(driver);
        return driver is ActivateOnStart { onAwake: true }
            ? HasHook(driven, nameof(driven.OnEnabled)) || comesLater && HasHook(driven, nameof(driven.OnWake))
            : comesLater && HasHook(driven, nameof(driven.OnEnabled));
    }

    static bool HasHook(Component component, string hook) =>
        component.GetType().GetMethod(hook, BindingFlags.Instance | BindingFlags.Public).DeclaringType != typeof(Component);

    /// The object whose activation brings the component to life, or null if it comes to life with the scene.
    static SceneObject ObjectThatWakes(Component component) => component.ObjectAndParents().FirstOrDefault(each => !each.Active);

    static IEnumerable<(string field, Activable target)> CallsOnComingToLife(Component driver) => driver switch
    {
        ActivateOnStart { delay: <= 0 } start when start.onAwake || start.onEnable && start.Enabled =>
            [.. LogicWires.WithFieldNames(nameof(start.toActivate), start.toActivate), .. LogicWires.WithFieldNames(nameof(start.toDeactivate), start.toDeactivate)],
        Switch { Enabled: true } wired when FiresUnasked(wired) => wired.ImmediateCalls(),
        _ => [],
    };

    // Before any condition has reported, only entries with `not` count as met.
    static bool FiresUnasked(Switch wired) => wired.conditions.Any(entry => entry.not)
        && (wired.logicalConnector != Switch.LogicalConnector.AND || wired.conditions.All(entry => entry.not));
}
