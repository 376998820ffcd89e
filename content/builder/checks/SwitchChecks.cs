namespace Brondelix.Content;

/// Finds switches that would set themselves off for ever, and switches that list the same condition twice.
internal sealed class SwitchChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit) => component is Switch wired
        ? [.. EndlessLoops(wired), .. RepeatedConditions(wired)] : [];

    static IEnumerable<Mistake> EndlessLoops(Switch wired) =>
        from call in wired.ImmediateCalls()
        where call.target.AllSetOffImmediately().Contains(wired)
        select new Mistake(call.field,
            $"leads back to this switch without a delay, through \"{call.target.Name}\": give an entry of the circle a timeBeforeActivation");

    /// Finds conditions that are listed twice: a switch counts each of them only once.
    static IEnumerable<Mistake> RepeatedConditions(Switch wired)
    {
        foreach (var (place, entry) in wired.conditions.Index())
        {
            if (entry.trigger == null || Array.Find(wired.conditions[..place], other => other.trigger == entry.trigger) is not { } earlier) continue;
            yield return new($"{nameof(wired.conditions)}[{place}]", earlier.not == entry.not
                ? $"names \"{entry.trigger.Name}\" a second time, but the switch counts it once: name it once"
                : $"needs \"{entry.trigger.Name}\" to be on and off at once: remove one of the two");
        }
    }
}
