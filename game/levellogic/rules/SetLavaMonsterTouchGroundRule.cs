using static SpecialRules;

/// Lava monsters pass through the ground.
public class SetLavaMonsterTouchGroundRule : SpecialRule
{
    public override void OnApplyRule(SpecialRuleParameters parameters) => Physics.IgnoreLayers(Layers.Water, Layers.Ground);
    public override void OnDisableRule(SpecialRuleParameters parameters) => Physics.IgnoreLayers(Layers.Water, Layers.Ground, false);
}
