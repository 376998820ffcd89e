using static SpecialRules;

/// The souls of beaten heroes are sucked towards the rule's target, and vanish there.
public class AspireDeadSoulSpecialRule : SpecialRule
{
    public static SceneObject target;

    public override void OnApplyRule(SpecialRuleParameters parameters, SceneObject drain) => target = drain;
    public override void OnDisableRule(SpecialRuleParameters parameters) => target = null;
}
