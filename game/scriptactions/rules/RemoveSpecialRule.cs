namespace ScriptActions;

/// A special rule of the level holds no longer.
public class RemoveSpecialRule : OneShotAction
{
    public SpecialRules.RuleType rule;
    public SpecialRules.SpecialRuleParameters parameters = new();

    protected override void Act()
    {
        if (SpecialRules.singleton != null) SpecialRules.singleton.DisableRule(rule, parameters);
    }
}
