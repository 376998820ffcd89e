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

    /// A lamp that shows pulses.
    SignalLamp Flash(float x, float y = 17) => Lamp(x, y, burnTime: 0.6f);

    /// Switches its targets, which begin off.
    static EnableActivable Enabler(params EngineObject[] targets) => Place("Enabler").Put<EnableActivable>(e => e.references = targets);

    /// A word that hangs in the air.
    static void Caption(float x, float y, string words) =>
        At("Caption", x, y, 0.5f).With<Text>(t => (t.text, t.size, t.color) = (words, 1.5f, Color.Hex("#fff3cf")));

    /// Lit while it is activated. With `burnTime` it goes out by itself, which shows pulses.
    SignalLamp Lamp(float x, float y = 17, string name = "Lamp", float burnTime = 0)
    {
        back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y)}", 0.25f);
        var lamp = At(name, x, y, 0.8f);
        var glow = new SceneObject("Glow", lamp.Transform).At(0, -2.6f).Scaled(0, 0)
            .Child("Light", o => o.Scaled(1.9f, 1.9f).With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art("orchard/things/glow"), Evening.Shine(1))));
        var skin = new SceneObject("Skin", lamp.Transform).At(0, 0, -0.01f).Scaled(0.72f, 0.72f).Drawn("orchard/things/lantern", Heroes.Unlit);
        return lamp.Put<SignalLamp>(l => (l.skin, l.glow, l.dark, l.burnTime, l.sound) = (skin.Get<SpriteRenderer>(), glow.Transform, Heroes.Unlit, burnTime, "Lever_Switch"));
    }
}
