namespace Brondelix.Content;

/// Effects for characters who turn into something else: a flash that hides the moment, and scraps of what they were wrapped in.
public static class TransformationEffects
{
    const int BackOrder = 0, FrontOrder = 6;

    public static SceneObject AroundCharacter(string name, float up, string sound = "") => FightEffects.Effect(name, sound)
        .With<CharacterFX>(fx => (fx.offset, fx.follow, fx.applyControllerRotation) = (new(0, up, 0), true, false));

    /// A flash behind the character, who stands dark in front of it. A part of it also covers him for a moment.
    public static SceneObject Flash(this SceneObject effect, string art, float size, float seconds = 0.3f) => effect
        .Burst("Flash", "forms/change/" + art, 1, p =>
        {
            (p.lifetime, p.startSize, p.startAngle, p.angularVelocity, p.order) = (seconds, size, new(0, 60), 60, BackOrder);
            p.sizeOverLife = new(new CurveKey(0, 0.8f), new(0.15f, 1), new(0.5f, 0.95f), new(1, 0.3f));
            p.colorOverLife = new(new(0.5f, Color.White), new(1, Color.White.WithAlpha(0)));
        })
        .Burst("Glare", "forms/change/" + art, 1, p =>
        {
            (p.lifetime, p.startSize, p.startAngle, p.order) = (0.09f, 0.62f * size, new(0, 60), FrontOrder);
            p.colorOverLife = new(new(0.4f, Color.White), new(1, Color.White.WithAlpha(0)));
        });

    /// Scraps fly off in all directions and come down.
    public static SceneObject Scraps(this SceneObject effect, string art, int number, ValueRange size, ValueRange speed, float falls = 50) =>
        effect.Burst("Scraps of " + art, "forms/change/" + art, number, p =>
    {
        (p.shape, p.radius, p.startSpeed, p.gravity, p.drag) = (ParticleShape.Circle, 2.5f, speed, new(0, -falls, 0), 1.6f);
        (p.lifetime, p.startSize, p.startAngle, p.angularVelocity) = (new(0.55f, 0.85f), size, new(0, 360), new(-420, 420));
        p.sizeOverLife = new(new CurveKey(0, 0.6f), new(0.1f, 1), new(0.75f, 1), new(1, 0));
    });

    /// A light that rises from the character by `rises` units.
    public static SceneObject Light(this SceneObject effect, string art, float size, float rises, float seconds, int order = FrontOrder) =>
        effect.Burst("Light", "forms/change/" + art, 1, p =>
    {
        (p.radius, p.lifetime, p.startSize, p.order) = (0, seconds, size, order);
        p.gravity = new(0, 2 * rises / (seconds * seconds), 0);
        p.sizeOverLife = new(new CurveKey(0, 0.2f), new(0.3f, 1), new(0.9f, 1), new(1, 0.6f));
    });
}
