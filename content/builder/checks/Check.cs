namespace Brondelix.Content;

/// Finds what a designer got wrong, and would otherwise only notice as something that doesn't happen.
/// Derive from it in this folder, and every component and asset that is built goes through it. What it finds stops the build, with object and field.
/// A slip that one component can find alone is found by itself: see `IChecked`.
internal abstract class Check
{
    [Lasting] static readonly Check[] all = [.. Kinds.All<Check>()];

    /// Each with what it stands in.
    public static IEnumerable<(EngineObject at, Mistake mistake)> Mistakes(Unit unit) =>
        from each in unit.Objects
        from mistake in all.SelectMany(check => each switch
        {
            Component component => check.MistakesOf(component, unit),
            Asset asset => check.MistakesOf(asset),
            _ => [],
        })
        select (each, mistake);

    protected abstract IEnumerable<Mistake> MistakesOf(Component component, Unit unit);

    protected virtual IEnumerable<Mistake> MistakesOf(Asset asset) => [];
}
