/// One blow beats every foe with less than 15 life, and every hero except the first.
public class OneShotRuleDebugButton : Behaviour
{
    public Text oneShotRuleText;

    public void ToggleOneShotRule()
    {
        bool isOn = Toggle();
        if (oneShotRuleText != null) oneShotRuleText.text = isOn ? "One Shot ON" : "One Shot OFF";
        if (DebugActivatorHandler.FirstHero is { } hero) hero.HealthManager.ChangeInvincible();
    }

    /// Returns whether the rule is on now.
    public static bool Toggle()
    {
        const SpecialRules.RuleType Rule = SpecialRules.RuleType.OneShotSpecialRule;
        bool wasOn = SpecialRules.IsRuleActive(Rule);
        if (wasOn) SpecialRules.singleton.DisableRule(Rule);
        else SpecialRules.singleton.EnableNewRule(Rule, null, null);
        return !wasOn;
    }
}
