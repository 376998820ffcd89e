using System.Reflection;

namespace Brondelix.Content;

/// Finds what a designer got wrong in the switches of a scene or a template, and would otherwise only notice as something that doesn't happen.
internal sealed class WiringChecks(Unit unit)
{
    /// Each with the component that it stands in.
    public IEnumerable<(Component at, Mistake mistake)> Mistakes() =>
        unit.Objects.OfType<Component>().SelectMany(each => MistakesOf(each).Select(mistake => (each, mistake)));

    IEnumerable<Mistake> MistakesOf(Component component) =>
    [
        .. component is IChecked own ? own.Mistakes() : [],
        .. component is ITargeting aimed ? WrongTargets(aimed) : [],
        .. component is Switch wired ? Circles(wired) : [],
        .. component is EnableActivable enabler ? LockedOut(enabler) : [],
        .. component is PlaylistController music ? Unplayable(music) : [],
        .. component is Text written ? Unwritable(written) : [],
        .. component is ScriptMachine script ? new ScriptChecks(script).Mistakes() : [],
        .. DrivenTooEarly(component),
    ];

    static IEnumerable<Mistake> Unplayable(PlaylistController music)
    {
        if (music.playlist != "" && !Sounding.Music.Played.Any(each => each.Playlist == music.playlist))
            yield return new(nameof(music.playlist), $"is \"{music.playlist}\", which isn't built: a level's playlist has the name of its scene, and the others stand in Music.Played");
    }

    static IEnumerable<Mistake> Unwritable(Text written)
    {
        if (Fonts.MissingOf(written.text) is { Length: > 0 } missing) yield return new(nameof(written.text), $"has {missing}, which no font can write");
    }

    static IEnumerable<Mistake> WrongTargets(ITargeting aimed)
    {
        foreach (var (place, target) in aimed.Targets.Index())
        {
            if (target == null) yield return new($"references[{place}]", "is empty");
            else if (!aimed.CompatibleTypes.Any(kind => kind.IsInstanceOfType(target)))
                yield return new($"references[{place}]", $"is a {target.GetType().Name}, but only these are acted on: {string.Join(", ", aimed.CompatibleTypes.Select(kind => kind.Name))}");
        }
    }

    static IEnumerable<Mistake> Circles(Switch wired) =>
        from call in CallsAtOnce(wired)
        where Reached(call.target).Contains(wired)
        select new Mistake(call.field, $"leads back to this switch without a delay, through \"{call.target.Name}\": give an entry of the circle a timeBeforeActivation");

    static IEnumerable<Mistake> LockedOut(EnableActivable enabler)
    {
        if (enabler.useStartActiveOnInit && !enabler.startActive && enabler.References.Any(target => target == enabler || Above(enabler).Contains(target)))
            yield return new(nameof(enabler.references), "name its own object (so does an empty list), which it switches off again whenever it is switched on: put it on another object");
    }

    IEnumerable<Mistake> DrivenTooEarly(Component driver) =>
        from call in CallsOnComingToLife(driver)
        from driven in Reached(call.target)
        where IsNotReadyFor(driver, driven)
        select new Mistake(call.field, $"sets off the {driven.GetType().Name} of \"{driven.Name}\" before that is ready: place the driver after it, or give it a delay");

    // All that comes to life together wakes, and is then enabled, in the order of the hierarchy.
    bool IsNotReadyFor(Component driver, Activable driven)
    {
        if (driven is Switch || !driven.Enabled || WakesWith(driver) != WakesWith(driven)) return false;
        bool comesLater = unit.NumberOf(driven) > unit.NumberOf(driver);
        return driver is ActivateOnStart { onAwake: true }
            ? HasHook(driven, nameof(driven.OnEnabled)) || comesLater && HasHook(driven, nameof(driven.OnWake))
            : comesLater && HasHook(driven, nameof(driven.OnEnabled));
    }

    static bool HasHook(Component component, string hook) =>
        component.GetType().GetMethod(hook, BindingFlags.Instance | BindingFlags.Public).DeclaringType != typeof(Component);

    /// The object whose activation brings it to life; null: the scene's loading.
    static SceneObject WakesWith(Component component) => Above(component).FirstOrDefault(each => !each.Active);

    static IEnumerable<SceneObject> Above(Component component)
    {
        for (var at = component.Transform; at != null; at = at.Parent) yield return at.Object;
    }

    static IEnumerable<(string field, Activable target)> CallsOnComingToLife(Component driver) => driver switch
    {
        ActivateOnStart { delay: <= 0 } start when start.onAwake || start.onEnable && start.Enabled =>
            [.. Named(nameof(start.toActivate), start.toActivate), .. Named(nameof(start.toDeactivate), start.toDeactivate)],
        Switch { Enabled: true } wired when FiresUnasked(wired) => CallsAtOnce(wired),
        _ => [],
    };

    // Before any condition has reported, only the entries with `not` are respected.
    static bool FiresUnasked(Switch wired) => wired.conditions.Any(entry => entry.not)
        && (wired.logicalConnector != Switch.LogicalConnector.AND || wired.conditions.All(entry => entry.not));

    static IEnumerable<(string field, Activable target)> CallsAtOnce(Switch wired) =>
        Named(nameof(wired.activations), wired.activations.TakeWhile(entry => entry.timeBeforeActivation <= 0).Select(entry => entry.activable));

    static IEnumerable<(string field, Activable target)> Named(string list, IEnumerable<Activable> targets) =>
        targets.Select((target, place) => ($"{list}[{place}]", target)).Where(call => call.target != null);

    /// Itself, and all that it sets off in the same call.
    static HashSet<Activable> Reached(Activable first)
    {
        var reached = new HashSet<Activable>();
        Visit(first);
        return reached;

        void Visit(Activable each)
        {
            if (!reached.Add(each) || each is not Switch wired) return;
            foreach (var call in CallsAtOnce(wired)) Visit(call.target);
        }
    }
}
