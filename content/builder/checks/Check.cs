namespace Brondelix.Content;

/// Finds what a designer got wrong, and would otherwise only notice as something that doesn't happen.
/// Derive from it in this folder, and every component that is built goes through it. What it finds stops the build, with object and field.
/// A slip that one component can find alone is found by itself: see `IChecked`.
internal abstract class Check
{
    [Lasting] static readonly Check[] all = [.. Kinds.All<Check>()];

    /// Each with the component that it stands in.
    public static IEnumerable<(Component at, Mistake mistake)> Mistakes(Unit unit) =>
        from component in unit.Objects.OfType<Component>()
        from mistake in all.SelectMany(check => check.MistakesOf(component, unit))
        select (component, mistake);

    protected abstract IEnumerable<Mistake> MistakesOf(Component component, Unit unit);
}
