namespace Brondelix.Content;

/// What holds in every level of the first world.
public static class FirstWorld
{
    /// Nobody has learned the great dash through the air yet: that leaves the small one. Further moves may open one by one, each at its x.
    public static void Rules(params (float x, AbilityType move)[] opening)
    {
        // All hold the same rule, so each waits until the one before has gone.
        foreach (var (index, (x, _)) in opening.Index())
        {
            var closed = Without([.. opening[index..].Select(each => each.move)]);
            Place("Open for who comes back").Put<ThereOnceLevelIsDone>(o => (o.thing, o.level, o.untilThen) = (closed, "Orchard", true));
            When(Past(x)).ThenOff(Place("Opens a move").Put<EnableActivable>(e => (e.references, e.useStartActiveOnInit) = ([closed], false)));
        }
        Without();
    }

    static SceneObject Without(params AbilityType[] moves) => Place("Rules")
        .With<SpecialRuleHolder>(h => (h.rule, h.parameters) = (SpecialRules.RuleType.AbilitySet, RuleValues.Without([AbilityType.AirDash, .. moves])));
}
