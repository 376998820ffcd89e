using Tavik.Visual;

namespace Brondelix.Content;

/// What lifts those who play off the scenery: a rim of light around them, a shadow under their feet, and for heroes a light behind.
public static class StandingOut
{
    const float ShadowWidth = 6;                    // units of the drawing
    const float Slim = 3;                           // units: who is no wider vanishes behind a hero
    const float Before = 0.2f;                      // units; spawners bring their foes a tenth behind the heroes
    const float Behind = 0.045f;                    // units; the shadow lies behind everybody and before the turf
    const float BehindTheGround = 0.75f;            // units; a hero's light falls on trees and sky, not on what he stands on

    [Lasting] static readonly Material heroLight = new("Rim") { Name = "Rim of heroes", Color = Color.Hex("#fff8dc") };
    [Lasting] static readonly Material foeLight = new("Rim") { Name = "Rim of foes", Color = Color.Hex("#ffe2c4") };
    [Lasting] static readonly Material lamplight = new("Lamplight") { Name = "Lamplight" };

    public static void AsHero(SceneObject hero, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outline, m.outlineWidth) = (heroLight, 0.17f));
        hero.Tuned<OnSpawnPlayer>(s => (s.shadow, s.otherGameObjects) = (Shadow(6), [.. s.otherGameObjects, Aura(isPale: hero.Name == "Yestin")]));
    }

    /// A small foe is seen before the hero whom it overlaps: he would hide it, and what it is about to do.
    public static void AsFoe(SceneObject foe, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outline, m.outlineWidth) = (foeLight, 0.13f));
        var controller = foe.Get<AI2DController>();
        var body = controller.physicCol.Get<CapsuleCollider>().size;
        if (body.X < Slim)
            foreach (var part in looks.GetAllBelow<Renderer>(true)) part.nearer = Before;
        foe.With<OnSpawnEnemy>(s => (s.controller, s.shadow) = (controller, Shadow(body.X + 2)));
    }

    // The light is greenish so that it comes out warm on plum and pink. Who is pale would be lost in it, and gets shade.
    static SceneObject Aura(bool isPale) => Template("Aura").With<HeroLight>(a => a.strength = isPale ? 0.55f : 0.58f).With<SpriteRenderer>(s =>
    {
        (s.sprite, s.nearer, s.Enabled) = (Drawings.Art("orchard/things/aura"), -BehindTheGround, false);
        (s.color, s.SharedMaterial) = isPale ? (Color.Hex("#3a2466"), null) : (Color.Hex("#b4d25a"), lamplight);
    });

    static SceneObject Shadow(float width) => Template("Shadow")
        .With<SpriteRenderer>(s => (s.sprite, s.nearer, s.Enabled) = (Drawings.Art("orchard/things/shadow"), -Behind, false))
        .With<FollowGroundNoRaycast>()
        .With<CastShadowModifier>(c => (c.sprite, c.shadowParams) = (c.Get<SpriteRenderer>(), new() { scaleFadeIn = width / ShadowWidth, color = Color.White }));
}
