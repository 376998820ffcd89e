using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// The stations of those who fly, float and hum.
public sealed partial class FightYard
{
    const float RoofHeight = 27;                    // units

    // Whoever is here flies: through the roof, between the winds.
    void Clocks()
    {
        const float Width = 150;
        float x = Station(Width, "Clocks", "fly! J, and hold K");
        var sky = Place("All fly").Put<SpecialRuleHolder>(h => (h.rule, h.parameters, h.Enabled) = (SpecialRules.RuleType.AlwaysFlyMode, new(), false));
        When(AnybodyIn(Zone("Sky", x + Width / 2, 40, Width - 4, 120))).Then(Enabler(sky));
        foreach (float away in new[] { 48, 74, 100 })
        {
            Spinning(x + away, RoofHeight);
            Blow(x + away, RoofHeight - 13, 12, 24, new(0, -1), 230);
        }
        foreach (float away in new[] { 61, 87 }) Shown(Shelf("Shelf", x + away, RoofHeight + 14, 10), "things/swing", x + away, RoofHeight + 14);
        Put(Dummy.Make(EnemySizeType.little), x + 61, RoofHeight + 14);
        Put(Dummy.Make(), x + 87, RoofHeight + 14);
        things.Put("things/star-slice", X(x + 74), Y(RoofHeight + 20), 0.36f).With<Sway>();
        foreach (float away in new[] { 122, 132 }) Put(Dummy.Make(), x + away);
    }

    static void Spinning(float x, float y) => At("Fan", x, y, 0.4f).Child("Blades", o => o.Scaled(1.2f, 0.7f).Child("Wheel", wheel => wheel.Drawn("clock/fan")
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Spin", 0.5f, true).Turn("", (0, 0, Ease.Linear), (0.5f, 360, Ease.Linear)))));
}
