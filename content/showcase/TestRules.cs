using Tavik.Visual;

namespace Brondelix.Content;

/// A meadow with four lanterns. One slows time while a hero is near, one slows it for a moment, one begins and ends a race,
/// and every touch of the last one counts as a blow that hits a foe.
public sealed class TestRules : ContentPart
{
    const float FloorY = -16;                       // units; the screen shows 96 by 54

    public override void Add(Pack pack) => pack.Scene("Test_Rules", Make);

    static void Make()
    {
        Managers.Make();
        FarScenery.Sky();
        var earth = new Plane("Earth", 0.7f);
        earth.Fill("ground/fill", earth.Area($"M-400 {Y(FloorY)}H2320V1400H-400Z"));
        new Plane("Turf", 0.5f).Band("ground/top", $"M-400 {Y(FloorY)}H2320");
        Solid(0, FloorY - 10, 136, 20);
        Solid(-48, 0, 4, 80);
        Solid(48, 0, 4, 80);
        Lantern(-28, RuleLantern.Rule.SlowWhileNear, "#8fc7ff");
        Lantern(-8, RuleLantern.Rule.SlowMotion, "#d8a0ff");
        Lantern(12, RuleLantern.Rule.Race, "#ff9a70");
        Lantern(32, RuleLantern.Rule.TouchCountsAsHit, "#ffe080");
        Heroes.Start((-40, 0.5f));
        Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera").With<Camera>(c => (c.fieldOfView, c.near, c.far) = (Plane.FieldOfView, 1, 5000))
            .With<RenderFinalComposition>();
        Place("HUD").With<Canvas>().With<CanvasScaler>()
            .Child("Rules", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 1, new(0, -150)).Size = new(1200, 60)).With<Text>(t => t.size = 34).With<RulesPanel>());
    }

    static void Solid(float x, float y, float width, float height) =>
        Place("Ground", x, y).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(width, height));

    static void Lantern(float x, RuleLantern.Rule rule, string color) => Place(rule.ToString(), x, FloorY + 6).OnLayer(Layers.LevelDesign)
        .With<SpriteRenderer>(s => (s.sprite, s.color) = (Drawings.Art("orchard/things/lantern"), Color.Hex(color)))
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(6, 12), true)).With<RuleLantern>(l => l.rule = rule);

    static float Y(float y) => 540 - y * 20;
}
