namespace Brondelix.Content;

/// Finds designers' mistakes during the build. In the game, most of them would cause no error: something would just never happen.
/// Derive from it in this folder, and every component and asset that is built is checked. A mistake stops the build and names its object and field.
/// If a component can find a mistake without looking at others, it does so itself: see `IChecked`.
internal abstract class Check
{
    [KeepOnReset] static readonly Check[] all = [.. Subclasses.All<Check>()];

    /// Each mistake with the component or asset that has it.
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
