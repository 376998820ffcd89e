namespace ScriptActions;

/// Turns off a special rule of the level.
public class RemoveSpecialRule : OneShotAction
{
    public SpecialRules.RuleType rule;
    public SpecialRules.SpecialRuleParameters parameters = new();

    protected override void Act()
    {
        if (SpecialRules.singleton != null) SpecialRules.singleton.DisableRule(rule, parameters);
    }
}
