using static SpecialRules;

/// Enemies line up below a hero who is high above the ground.
public class HighFightZonesSpecialRule : SpecialRule
{
    const float DepthFactor = 10;

    EnemiesManager changed;                 // the manager that this rule has changed; null if there was none

    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        if (EnemiesManager.singleton.Is(out changed)) changed.maxDistanceIsHole *= DepthFactor;
    }

    public override void OnDisableRule(SpecialRuleParameters parameters)
    {
        if (changed != null) changed.maxDistanceIsHole /= DepthFactor;
    }
}
