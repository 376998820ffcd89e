namespace Brondelix.Content;

/// Bellflowers from which warm air rises. Each hero has a light above him, on a thread. In warm air, the light swells like a balloon and lifts him.
/// Places are given as in `LevelPart`.
public static class WarmBells
{
    const float Width = 16, AirBottom = 12;         // units: the width of the warm air, and its lower end above the ground

    /// Stands on the ground; its warm air reaches `high` units up.
    public static SceneObject At(float x, float ground, float high = 64)
    {
        float tall = high - AirBottom;
        return LevelPart.Put(Template("WarmBell")
            .Child("Flower", o => o.At(0, 0, 1).Drawn("lights/warm-bell").With<Sway>(s => (s.degrees, s.seconds) = (2.5f, 2.4f)))
            .Child("Air", air => air.At(0, AirBottom + tall / 2).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Width, tall), true))
                .With<SoulGlider>(g => g.moveToTargetSpeed = 6)
                .Child("Glow", o => o.At(0, 0, 1).Scaled(2.6f, tall / 7.4f).Drawn("souls/halo", Color.Hex("#ffcf6b").WithAlpha(0.5f)))
                .Sparkles(Width, tall)), x, ground);
    }

    /// Shows warm air by sparks.
    public static SceneObject Sparkles(this SceneObject air, float width, float height) => air.With<ParticleSystem>(p =>
    {
        (p.shape, p.shapeSize) = (ParticleShape.Box, new(width, height, 0));
        (p.rate, p.prewarmed, p.duration) = (45, true, 2);
        p.lifetime = new(1, 1.6f);
        (p.startSpeed, p.startSize, p.sizeOverLife) = (new(5, 11), new(0.8f, 2.2f), PowerEffects.ComesAndGoes);
        (p.sprites, p.startColor, p.otherColor) = ([Drawings.Art("souls/spark")], Color.Hex("#ffcf6b"), Color.Hex("#fff4c0"));
    });
}
