namespace ScriptActions;

/// What the actions of a script bring into the level. It is loaded with the level, not in the middle of a fight.
public static class ScriptBundles
{
    public static IEnumerable<BundleReference> Of(ScriptMachine script) =>
        script.states.SelectMany(static state => state.actions).OfType<IBundleReferences>().SelectMany(static action => action.BundleReferences).Where(static bundle => bundle is { IsValid: true });
}
