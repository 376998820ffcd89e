using static SpecialRules;

/// Replaces moves with others. Takes one `OverideAbilityType` for each `AbilityType`, and as many flags, whose values don't matter.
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
