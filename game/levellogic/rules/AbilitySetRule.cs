using static SpecialRules;

/// Takes moves away from everybody. Needs one flag for each `AbilityType`: false forbids that move.
public class AbilitySetRule : SpecialRule
{
    public static int Values => GlobalAbilitySet.allAbilityValues.Length;

    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        if (parameters.boolValues.Length < Values) return;
        for (int i = 0; i < parameters.boolValues.Length; i++) GlobalAbilitySet.EnableAbility((AbilityType)i, parameters.boolValues[i]);
    }

    public override void OnDisableRule(SpecialRuleParameters parameters) => GlobalAbilitySet.InitAbilitySet();
}
