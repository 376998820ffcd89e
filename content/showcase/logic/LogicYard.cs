namespace Brondelix.Content;

/// A walk past every kind of switch, condition, rule and activable, each to be worked by hand.
public sealed partial class LogicYard() : Yard("SC1-LogicYard")
{
    /// The groups of stations are listed in the other files of this class.
    protected override Action[] Stations =>
    [
        .. SwitchStations,
        .. ConditionStations,
        .. ActivatorStations,
        .. SpawnerStations,
        .. RuleStations,
        .. CharacterStations,
        .. ObjectStations,
        .. PictureStations,
        .. FeedbackStations,
        .. FlowStations,
    ];

    /// A lamp that flashes each time it is activated.
    SignalLamp Flash(float x, float y = 17) => Lamp(x, y, burnTime: 0.6f);
}
