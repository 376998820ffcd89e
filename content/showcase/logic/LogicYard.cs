namespace Brondelix.Content;

/// A walk past every kind of switch, condition, rule and activable, each to be worked by hand.
public sealed partial class LogicYard() : Yard("SC1-LogicYard")
{
    /// A family of stations lists itself in its own file.
    protected override Action[] Stations =>
    [
        .. SwitchStations,
        .. ConditionStations,
        .. DriverStations,
        .. SpawnerStations,
        .. RuleStations,
        .. CharacterStations,
        .. ObjectStations,
        .. PictureStations,
        .. FeedbackStations,
        .. FlowStations,
    ];

    /// Pulses when a hero who stands at it presses the button that it shows.
    static InputSwitchCondition Button(float x, string name = "Button") => Zone(name, x, 3, 8, 6)
        .Child("Bell", o => o.At(0, -3, 0.3f).Drawn("switches/bell")).Child("Glyph", o => o.At(0, 7.5f, -1)).Put<InputSwitchCondition>(c =>
        {
            (c.actionNeeded, c.collisionOptions, c.onlyActivateFirstTime) = (ActionId.Grab, CollisionOptions.Heroes, false);
            (c.UIButtonHolder, c.glyphSize) = (c.Transform.Find("Glyph"), 2.6f);
        });

    /// A lamp that shows pulses.
    SignalLamp Flash(float x, float y = 17) => Lamp(x, y, burnTime: 0.6f);

    /// Switches its targets, which begin off.
    static EnableActivable Enabler(params EngineObject[] targets) => Place("Enabler").Put<EnableActivable>(e => e.references = targets);

    /// A word that hangs in the air.
    static void Caption(float x, float y, string words) =>
        At("Caption", x, y, 0.5f).With<Text>(t => (t.text, t.size, t.color) = (words, 1.5f, Color.Hex("#fff3cf")));
}
