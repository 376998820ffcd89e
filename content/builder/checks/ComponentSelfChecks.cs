namespace Brondelix.Content;

/// Reports the mistakes that a component finds in itself.
internal sealed class ComponentSelfChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit) =>
        [.. component is IChecked able ? able.SetupMistakes() : [], .. component is ScriptMachine script ? new ScriptChecks(script).Mistakes() : []];
}
