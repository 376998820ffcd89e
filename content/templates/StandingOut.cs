using Tavik.Visual;

namespace Brondelix.Content;

/// What lifts those who play off the scenery: a rim of light around them and a shadow under their feet.
public static class StandingOut
{
    const float ShadowWidth = 6;                    // units of the drawing
    const float Behind = 0.045f;                    // units; the shadow lies behind everybody and before the turf

    [Lasting] static readonly Material heroLight = new("Rim") { Name = "Rim of heroes", Color = Color.Hex("#fff8dc") };
    [Lasting] static readonly Material foeLight = new("Rim") { Name = "Rim of foes", Color = Color.Hex("#ffc9a8") };

    public static void AsHero(SceneObject hero, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outline, m.outlineWidth) = (heroLight, 0.15f));
        hero.Get<OnSpawnPlayer>().shadow = Shadow(5.4f);
    }

    /// A foe is seen before the hero whom it overlaps: he would hide it, and what it is about to do.
    public static void AsFoe(SceneObject foe, SceneObject looks)
    {
        looks.Tuned<MeshRenderer>(m => (m.outline, m.outlineWidth) = (foeLight, 0.11f));
        foreach (var part in looks.GetAllBelow<Renderer>(true)) part.nearer = 2 * Plane.Among;
        var controller = foe.Get<AI2DController>();
        float width = controller.physicCol.Get<CapsuleCollider>().size.X;
        foe.With<OnSpawnEnemy>(s => (s.controller, s.shadow) = (controller, Shadow(width + 2)));
    }

    static SceneObject Shadow(float width) => Template("Shadow")
        .With<SpriteRenderer>(s => (s.sprite, s.nearer, s.Enabled) = (Drawings.Art("orchard/things/shadow"), -Behind, false))
        .With<FollowGroundNoRaycast>()
        .With<CastShadowModifier>(c => (c.sprite, c.shadowParams) = (c.Get<SpriteRenderer>(), new() { scaleFadeIn = width / ShadowWidth, color = Color.White }));
}
