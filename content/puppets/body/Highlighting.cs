using Tavik.Visual;

namespace Brondelix.Content;

/// Makes characters stand out from the scenery: a rim of light around them, a shadow under their feet, and for heroes a light behind them.
public static class Highlighting
{
    const float ShadowWidth = 6;                    // units: width of the shadow as drawn
    const float Small = 3;                          // units; foes less tall than this are drawn in front of heroes, who would hide them
    const float HeroDepthOffset = 0.08f;            // units by which heroes are drawn in front of foes and their dust
    const float SmallFoeDepthOffset = 0.2f;         // units by which small foes are drawn farther forward: enough to get in front of heroes, although spawners place foes 0.1 behind them
    const float ShadowDepthOffset = 0.045f;         // units; the shadow lies behind its character and in front of the turf
    const float LightDepthOffset = 0.75f;           // units by which a hero's light is drawn behind him: it falls on trees and sky, not on the ground he stands on
    const float LightSize = 1.2f;                   // size of a hero's light; at 1, it would be as large as the drawing of the light

    [KeepOnReset] static readonly Material heroLight = new("Rim") { Name = "Rim of heroes", Color = Color.Hex("#fff8dc") };
    [KeepOnReset] static readonly Material auraLight = new("Lighten") { Name = "Light behind heroes" };
    [KeepOnReset] static readonly Material foeLight = new("Rim") { Name = "Rim of foes", Color = Color.Hex("#ffe2c4") };

    public static void HighlightHero(SceneObject hero, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outlineMaterial, m.outlineWidth, m.sortingOffset) = (heroLight, 0.17f, HeroDepthOffset));
        hero.Tuned<OnSpawnPlayer>(s => (s.shadow, s.otherGameObjects) = (Shadow(6), [.. s.otherGameObjects, Aura(hero.Name)]));
    }

    public static void OutlineFoe(SceneObject foesLooks) => foesLooks.Tuned<MeshRenderer>(m => (m.outlineMaterial, m.outlineWidth) = (foeLight, 0.13f));

    /// The form that a hero turns into gets a rim as bright as his own.
    public static void HighlightTransformedHero(SceneObject looks) => looks.Tuned<MeshRenderer>(m => (m.outlineMaterial, m.outlineWidth, m.sortingOffset) = (heroLight, 0.17f, HeroDepthOffset));

    /// Small foes are drawn in front of heroes, or heroes would hide them and their attacks. All other foes are drawn behind heroes, flyers too.
    public static void HighlightFoe(SceneObject foe, SceneObject looks)
    {
        OutlineFoe(looks);
        var controller = foe.Get<AI2DController>();
        var body = controller.physicCol.Get<CapsuleCollider>().size;
        bool flies = foe.Get<EnemyFight>().enemySizeType == EnemySizeType.flying;
        foreach (var part in looks.GetAllBelow<Renderer>(true)) part.sortingOffset = flies ? -AI2DController.FlyerDepthOffset : body.Y < Small ? SmallFoeDepthOffset : 0;
        foe.With<OnSpawnEnemy>(s => (s.controller, s.shadow) = (controller, Shadow(body.X + 2)));
    }

    // At dusk a hero is darker than what is behind him, and at night lighter; pale Yestin is always lighter.
    static (HeroLight.LightLevels atDusk, HeroLight.LightLevels inTheDark) LightLevelsOf(string hero) => hero switch
    {
        "Yestin" => (MakeLightLevels(0, 1.16f), MakeLightLevels(0, 1.12f)),
        "Borrak" => (MakeLightLevels(0.92f, 0.94f), MakeLightLevels(0, 1.24f)),
        "Pellwin" => (MakeLightLevels(0.78f, 1), MakeLightLevels(0, 1.55f)),
        _ => (MakeLightLevels(0.86f, 0.97f), MakeLightLevels(0, 1.36f)),
    };

    static HeroLight.LightLevels MakeLightLevels(float light, float brightness) => new() { light = light, brightness = brightness };

    // The light behind a hero. It only lightens what is darker, so sun and sky keep their colours.
    static SceneObject Aura(string hero)
    {
        var aura = Template("Aura");
        var light = new SceneObject("Light", aura.Transform).Scaled(LightSize, LightSize).Add<SpriteRenderer>(s =>
        {
            (s.sprite, s.SharedMaterial, s.color) = (Drawings.Art("orchard/things/aura"), auraLight, Color.Hex("#ffe7b0"));
            (s.sortingOffset, s.Enabled) = (-LightDepthOffset, false);
        });
        return aura.With<HeroLight>(a => (a.light, (a.atDusk, a.inTheDark)) = (light, LightLevelsOf(hero)));
    }

    static SceneObject Shadow(float width) => Template("Shadow")
        .With<SpriteRenderer>(s => (s.sprite, s.sortingOffset, s.Enabled) = (Drawings.Art("orchard/things/shadow"), -ShadowDepthOffset, false))
        .With<FollowGroundNoRaycast>()
        .With<CastShadowModifier>(c =>
            (c.sprite, c.shadowParams) = (c.Get<SpriteRenderer>(), new() { scaleFadeIn = width / ShadowWidth, color = Color.White }));
}
