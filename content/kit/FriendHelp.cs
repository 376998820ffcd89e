namespace Brondelix.Content;

/// Places where friends played by the computer lend a hand. Places are level coordinates, as in `LevelPart`.
public static class FriendHelp
{
    const float HelpDelay = 2;                      // seconds before friends help: players who can manage alone are done by then
    const float Width = 9, Height = 8;              // units

    /// Once one of these lanterns or bells is done, friends help with the rest: they strike each one that they stand below.
    public static void StrikeRemainingTargets(params (float x, float ground, SwitchCondition isDone)[] places)
    {
        foreach (var place in places)
        {
            var zone = LevelPart.Zone("Friends strike", place.x, place.ground + Height / 2, Width, Height).With<AttackAIZone>().Off();
            var isBegun = Place("Friends may strike").Add<ToggleActivable>();
            WhenAny([.. places.Where(each => each != place).Select(each => each.isDone)]).Then(isBegun);
            When(isBegun.IsOn()).Unless(place.isDone).Then(zone.SwitchedOn(), after: HelpDelay);
        }
    }
}
