namespace Brondelix.Content;

/// How the parts of a level's logic are connected.
internal static class LogicWires
{
    /// Returns everything that a switch sets off at once, without a delay.
    public static IEnumerable<(string field, Activable target)> ImmediateCalls(this Switch wired) =>
        WithFieldNames(nameof(wired.activations), wired.activations.TakeWhile(entry => entry.timeBeforeActivation <= 0).Select(entry => entry.activable))
            .Where(call => call.target != null);

    public static IEnumerable<(string field, T target)> WithFieldNames<T>(string list, IEnumerable<T> targets) =>
        targets.Select((target, place) => ($"{list}[{place}]", target));

    /// The component itself, and everything that it sets off in the same call.
    public static HashSet<Activable> AllSetOffImmediately(this Activable first)
    {
        var reached = new HashSet<Activable>();
        Visit(first);
        return reached;

        void Visit(Activable each)
        {
            if (each == null || !reached.Add(each)) return;
            if (each is LatchActivable staying) Visit(staying.activable);
            if (each is not Switch wired) return;
            foreach (var call in wired.ImmediateCalls()) Visit(call.target);
        }
    }

    /// The component's own object, then its parent, and so on up to the root.
    public static IEnumerable<SceneObject> ObjectAndParents(this Component component)
    {
        for (var at = component.Transform; at != null; at = at.Parent) yield return at.Object;
    }
}
