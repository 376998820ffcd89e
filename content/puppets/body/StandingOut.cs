using Tavik.Visual;

namespace Brondelix.Content;

/// What lifts those who play off the scenery: a rim of light around them, a shadow under their feet, and for heroes a light or a shade behind.
public static class StandingOut
{
    const float ShadowWidth = 6;                    // units of the drawing
    const float Small = 3;                          // units: who is no taller vanishes behind a hero, and hides no more than his legs
    const float BeforeFoes = 0.08f;                 // units; of a hero, who is seen before them and their dust
    const float Before = 0.2f;                      // units; spawners bring their foes a tenth behind the heroes
    const float Behind = 0.045f;                    // units; the shadow lies behind everybody and before the turf
    const float BehindTheGround = 0.75f;            // units; a hero's light falls on trees and sky, not on what he stands on
    const float Wide = 3.4f;                        // times its drawing, of a shade at night

    [Lasting] static readonly Material heroLight = new("Rim") { Name = "Rim of heroes", Color = Color.Hex("#fff8dc") };
    [Lasting] static readonly Material foeLight = new("Rim") { Name = "Rim of foes", Color = Color.Hex("#ffe2c4") };

    public static void AsHero(SceneObject hero, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outline, m.outlineWidth, m.nearer) = (heroLight, 0.17f, BeforeFoes));
        hero.Tuned<OnSpawnPlayer>(s => (s.shadow, s.otherGameObjects) = (Shadow(6), [.. s.otherGameObjects, Aura(hero.Name)]));
    }

    /// A small foe is seen before the hero whom it overlaps: he would hide it, and what it is about to do. All others are seen behind him, flyers too.
    public static void AsFoe(SceneObject foe, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outline, m.outlineWidth) = (foeLight, 0.13f));
        var controller = foe.Get<AI2DController>();
        var body = controller.physicCol.Get<CapsuleCollider>().size;
        bool flies = foe.Get<EnemyFight>().enemySizeType == EnemySizeType.flying;
        foreach (var part in looks.GetAllBelow<Renderer>(true)) part.nearer = flies ? -AI2DController.FlyersNearer : body.Y < Small ? Before : 0;
        foe.With<OnSpawnEnemy>(s => (s.controller, s.shadow) = (controller, Shadow(body.X + 2)));
    }

    // At dusk a hero is darker than what is behind him, and at night lighter; pale Yestin is always lighter.
    static (HeroLight.Mix atDusk, HeroLight.Mix inTheDark) Mixes(string hero) => hero switch
    {
        "Yestin" => (Shaded(0.42f, brightness: 1.16f, spread: 2.6f), Shaded(0.12f, brightness: 1.12f)),
        "Borrak" => (Lit(0.92f, brightness: 0.94f), Shaded(0.27f, brightness: 1.24f)),
        "Pellwin" => (Lit(0.78f), Shaded(0.3f, brightness: 1.55f)),
        _ => (Lit(0.86f, brightness: 0.97f), Shaded(0.33f, brightness: 1.36f)),
    };

    static HeroLight.Mix Lit(float light, float brightness = 1) => new() { light = light, spread = Wide, brightness = brightness };

    // So faint and wide that it has no edge to be seen: a close shade is a smudge. The scenery must be dark by itself.
    static HeroLight.Mix Shaded(float shade, float brightness, float spread = Wide) => new() { shade = shade, spread = spread, brightness = brightness };

    static SceneObject Aura(string hero)
    {
        var aura = Template("Aura");
        SpriteRenderer Patch(string name, float size, string color) => new SceneObject(name, aura.Transform).Scaled(size, size)
            .Put<SpriteRenderer>(s => (s.sprite, s.color, s.nearer, s.Enabled) = (Drawings.Art("orchard/things/aura"), Color.Hex(color), -BehindTheGround, false));
        return aura.With<HeroLight>(a => (a.light, a.shade, (a.atDusk, a.inTheDark)) = (Patch("Light", 1.2f, "#ffe7b0"), Patch("Shade", 1, hero == "Yestin" ? "#3a1874" : "#160e40"), Mixes(hero)));
    }

    static SceneObject Shadow(float width) => Template("Shadow")
        .With<SpriteRenderer>(s => (s.sprite, s.nearer, s.Enabled) = (Drawings.Art("orchard/things/shadow"), -Behind, false))
        .With<FollowGroundNoRaycast>()
        .With<CastShadowModifier>(c => (c.sprite, c.shadowParams) = (c.Get<SpriteRenderer>(), new() { scaleFadeIn = width / ShadowWidth, color = Color.White }));
}
