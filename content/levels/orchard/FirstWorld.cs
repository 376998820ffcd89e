namespace Brondelix.Content;

/// Rules for the levels of the first world, except its last one.
public static class FirstWorld
{
    /// Heroes haven't learned the full air dash yet, only the small one. Each move in `opening` stays locked until heroes pass its x.
    public static void SetHeroRules(params (float x, AbilityType move)[] opening)
    {
        // Only one rule of a kind can be active, so each of these rules waits until the one before it is gone.
        foreach (var (index, (x, _)) in opening.Index())
        {
            var closed = RulesWithout([.. opening[index..].Select(each => each.move)]);
            Place("Open for who comes back").Add<AppearsWhenLevelDone>(o => (o.thing, o.level, o.untilDone) = (closed, "Orchard", true));
            When(HeroPassed(x)).ThenOff(Place("Opens a move").Add<EnableActivable>(e => (e.references, e.useStartActiveOnInit) = ([closed], false)));
        }
        RulesWithout();
    }

    static SceneObject RulesWithout(params AbilityType[] moves) => Place("Rules")
        .With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.AbilitySet, RuleValues.Without([AbilityType.AirDash, .. moves])));
}
