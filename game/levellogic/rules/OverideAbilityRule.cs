using static SpecialRules;

/// Turns moves into others: one `OverideAbilityType` for each `AbilityType`, and as many flags, of which only the number counts.
public class OverideAbilityRule : SpecialRule
{
    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        if (parameters.boolValues.Length < AbilitySetRule.Values) return;
        for (int i = 0; i < int.Min(parameters.boolValues.Length, parameters.floatValues.Length); i++)
            GlobalAbilitySet.SetOveride((AbilityType)i, (OverideAbilityType)parameters.floatValues[i]);
    }

    public override void OnDisableRule(SpecialRuleParameters parameters) => GlobalAbilitySet.InitOverideSet();
}
