namespace Brondelix.Content;

/// What holds in every level of the first world.
public static class FirstWorld
{
    /// Nobody has learned the great dash through the air yet: that leaves the small one.
    public static SceneObject Rules() => Place("Rules")
        .With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.AbilitySet, RuleValues.Without(AbilityType.AirDash)));
}
