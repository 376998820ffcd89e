/// Switches the first hero's automatic attack on and off.
public class AutoAtkButton : Behaviour
{
    const SpecialRules.RuleType Rule = SpecialRules.RuleType.AutoAtkSpecialRule;

    public void SetAutoAtk()
    {
        if (SpecialRules.IsRuleActive(Rule)) SpecialRules.singleton.DisableRule(Rule);
        else SpecialRules.singleton.EnableNewRule(Rule);
    }
}
