namespace Brondelix.Content;

/// Checks that targets exist and are of a kind that their component can handle.
internal sealed class ReferenceChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit) =>
    [
        .. component is ITargeting aimed ? WrongTargets(aimed, unit) : [],
        .. component is EnableActivable enabler ? SelfReferences(enabler) : [],
    ];

    static IEnumerable<Mistake> WrongTargets(ITargeting aimed, Unit unit)
    {
        foreach (var (place, target) in aimed.Targets.Index())
        {
            if (target == null) yield return new($"references[{place}]", "is empty");
            else if (!aimed.CompatibleTypes.Any(kind => kind.IsInstanceOfType(target)))
                yield return new($"references[{place}]",
                    $"is a {target.GetType().Name}, but must be one of these: {string.Join(", ", aimed.CompatibleTypes.Select(kind => kind.Name))}");
            else if (unit.IsUnplaced(target)) yield return new($"references[{place}]", $"is \"{target.Name}\", {Unit.NeverPlaced}");
        }
    }

    static IEnumerable<Mistake> SelfReferences(EnableActivable enabler)
    {
        if (enabler.useStartActiveOnInit && !enabler.startActive && enabler.References.Any(target => target == enabler || enabler.ObjectAndParents().Contains(target)))
            yield return new(nameof(enabler.references),
                "name its own object (so does an empty list), so it would switch itself off whenever it is switched on: put it on another object");
    }
}
