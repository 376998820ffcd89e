namespace Brondelix.Content;

/// Fireflies, falling leaves, and the puffs of dust and air at heroes' feet.
public static class Effects
{
    /// Lights that wander about in an area, come up and go out.
    public static SceneObject Fireflies(float width, float height, float depth = 0, float number = 30) => Template("Fireflies")
        .With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(width, height, depth));
            (p.lifetime, p.rate) = (new(4, 8), number / 6);
            (p.prewarmed, p.duration) = (true, 8);
            (p.startSpeed, p.startSize) = (0, new(0.5f, 1.5f));
            (p.wander, p.wanderPeriod) = (new(2.2f, 1.6f, 0), 5);
            (p.startColor, p.otherColor) = (Color.Hex("#fff6b0"), Color.Hex("#ffcf4e"));
            p.SharedMaterial = new Material("Shine") { Name = "Fireflies" };
            p.colorOverLife = new(new(0, Transparent), new(0.2f, Color.White), new(0.4f, Color.White.WithAlpha(0.5f)), new(0.65f, Color.White), new(1, Transparent));
        });

    static readonly Color Transparent = Color.White.WithAlpha(0);

    /// Leaves that let go of the crown above and sail down.
    public static SceneObject Leaves(float width, float perSecond = 1.5f) => Template("Leaves")
        .With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(width, 2, 0));
            (p.lifetime, p.rate) = (new(9, 12), perSecond);
            (p.prewarmed, p.duration) = (true, 12);
            (p.startSpeed, p.startSize) = (new(-4, -2.5f), new(0.9f, 1.5f));
            (p.startAngle, p.angularVelocity) = (new(0, 360), new(-70, 70));
            (p.wander, p.wanderPeriod) = (new(5, 1.5f, 0), 3.5f);
            p.sprites = [Drawings.Art("effects/leaf-1"), Drawings.Art("effects/leaf-2"), Drawings.Art("effects/leaf-3")];
            p.sizeOverLife = new(new CurveKey(0, 0), new(0.06f, 1), new(0.92f, 1), new(1, 0));
        });

    /// Dust from landing feet: a puff to both sides.
    public static SceneObject Dust() => Puffs("Dust", new(7, 9), angle: 85, speed: new(4, 12), size: new(1, 2.4f), life: new(0.35f, 0.7f), width: 1.2f);

    /// Dust behind a running foot.
    public static SceneObject StepDust() =>
        Puffs("StepDust", new(1, 3), angle: 60, speed: new(1, 4), size: new(0.6f, 1.3f), life: new(0.25f, 0.45f), width: 0.5f);

    /// Dust from a foot that has just pushed off.
    public static SceneObject JumpDust() =>
        Puffs("JumpDust", new(5, 7), angle: 60, speed: new(3, 8), size: new(0.8f, 1.8f), life: new(0.3f, 0.55f), width: 0.8f);

    /// A puff of air to jump off from in mid-air.
    public static SceneObject AirPuff() => Puffs("AirPuff", new(8, 10), angle: 180, speed: new(5, 9), size: new(0.5f, 1.2f), life: new(0.2f, 0.4f), width: 0.8f)
        .Tuned<ParticleSystem>(p => (p.shape, p.gravity, p.startColor) = (ParticleShape.Circle, default, Color.White.WithAlpha(0.75f)));

    public static SceneObject Puffs(string name, ValueRange number, float angle, ValueRange speed, ValueRange size, ValueRange life, float width) => Template(name)
        .With<ParticleSystem>(p =>
        {
            (p.loops, p.duration) = (false, 0.1f);
            (p.rate, p.inWorldSpace) = (0, true);
            p.bursts = [new(0, number)];
            (p.radius, p.angle, p.startSpeed, p.drag) = (width, angle, speed, 5);
            p.lifetime = life;
            (p.startSize, p.startAngle, p.angularVelocity) = (size, new(0, 360), new(-120, 120));
            p.gravity = new(0, 3, 0);
            p.sprites = [Drawings.Art("effects/dust-1")];
            p.sizeOverLife = new(new CurveKey(0, 0.4f), new(0.25f, 1), new(1, 0));
        });
}
