using static SpecialRules;

/// Keeps its rule active while it is enabled, once the level has loaded.
/// If something else has already activated the same rule, this holder waits for the rule to end, and then activates it again.
public class SpecialRuleHolder : Behaviour, IChecked
{
    public RuleType rule;
    public SpecialRuleParameters parameters = new(), removalParameters = new();
    public SceneObject target;

    SpecialRule activeRule;

    static SpecialRules Registry => SpecialRules.singleton;

    /// Whether loading has ended. Its end clears all rules, so rules that are set earlier are lost.
    public static bool HasLoaded => Registry != null && (!PlayerNetSpawner.MyInstance.Is(out var roster) || roster.loadingFinished);

    public override void OnEnabled() => OnFrame();

    public override void OnFrame()
    {
        if (activeRule is not null || !HasLoaded || IsRuleActive(rule)) return;
        Registry.EnableNewRule(rule, parameters, target);
        activeRule = Registry.GetRuleObject(rule);
    }

    public override void OnDisabled()
    {
        if (Registry != null && activeRule is not null && Registry.GetRuleObject(rule) == activeRule) Registry.DisableRule(rule, removalParameters);
        activeRule = null;
    }

    public IEnumerable<Mistake> SetupMistakes() => MistakesOf(rule, parameters, target);

    public static IEnumerable<Mistake> MistakesOf(RuleType rule, SpecialRuleParameters parameters, SceneObject target)
    {
        var needs = GetParameterEditingPerRuleType(rule);
        if (parameters.boolValues.Length < needs?.boolCount || parameters.floatValues.Length < needs?.floatCount)
            yield return new(nameof(parameters), $"are too few: {rule} reads {needs.boolCount} flags and {needs.floatCount} numbers");
        if (needs is { target: true } != (target != null))
            yield return new(nameof(target), target == null ? $"is empty, but {rule} needs one" : $"is set, but with a target {rule} is not applied: leave it empty");
    }
}
