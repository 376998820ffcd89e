using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The effects when a rider releases a dandelion clock's charge: sparks all around, or, with a great charge, all its seeds.
public static class DandelionClockEffects
{
    const float DamageTime = 0.12f;                 // seconds for which the blast hurts

    public static string Small(string hero) => hero + "ClockSparks";
    public static string BurstName(string hero) => hero + "ClockBurst";

    /// The effect when a clock vanishes, because its hero is beaten or gone, or may no longer fly.
    public const string Vanishing = "ClockGone";

    public static IEnumerable<(SceneObject Effect, int Ready)> All =>
        Cast.Heroes.SelectMany(hero => new[] { (Crackle(hero), 2), (Burst(hero), 1) })
            .Append((FightEffects.Effect(Vanishing, "GPE_Cloud_Exit").Cloud(6, size: 2).Down(14, new(8, 24)), 4));

    static SceneObject Crackle(string hero) => FightEffects.Effect(Small(hero), "Clock_Crackle").Ring(13).WithBlast(radius: 6, damage: 4, push: 260)
        .Lightning(hero, 8, 0.16f)
        .Burst("Sparks", "fight/spark", 9, p =>
        {
            (p.radius, p.startSpeed, p.drag, p.lifetime) = (3, new(14, 26), 5, new(0.2f, 0.36f));
            (p.startSize, p.startAngle) = (new(0.8f, 1.5f), new(0, 360));
            p.sizeOverLife = Curve.Line(0, 1, 1, 0);
        });

    static SceneObject Burst(string hero) => FightEffects.Effect(BurstName(hero), "Clock_Burst").Ring(26).WithBlast(radius: 12, damage: 10, push: 620)
        .Lightning(hero, 15, 0.22f)
        .Burst("Seeds", "clock/seeds", 1, p =>
        {
            (p.lifetime, p.startSize) = (0.3f, 23);
            p.sizeOverLife = Curve.Line(0, 0.44f, 1, 1);
            p.colorOverLife = new(new(0.6f, Color.White), new(1, Color.White.WithAlpha(0)));
        })
        .Down(18, new(30, 60));

    static SceneObject Down(this SceneObject effect, int number, ValueRange speed) => effect.Burst("Down", "clock/seed", number, p =>
    {
        (p.radius, p.startSpeed, p.drag, p.lifetime) = (3, speed, 4, new(0.9f, 1.6f));
        (p.startSize, p.startAngle, p.angularVelocity, p.gravity) = (new(0.9f, 1.5f), new(0, 360), new(-90, 90), new(0, -3, 0));
        p.sizeOverLife = new(new CurveKey(0, 0.6f), new(0.1f, 1), new(0.7f, 1), new(1, 0));
    });

    static SceneObject Lightning(this SceneObject effect, string hero, float size, float seconds) =>
        effect.Burst("Lightning", "clock/static-" + hero.ToLowerInvariant(), 2, p =>
    {
        (p.lifetime, p.startSize, p.startAngle) = (seconds, size, new(0, 360));
        p.sizeOverLife = Curve.Line(0, 0.7f, 1, 1.1f);
        p.colorOverLife = new(new(0.5f, Color.White), new(1, Color.White.WithAlpha(0)));
    });

    static SceneObject WithBlast(this SceneObject effect, float radius, float damage, float push)
    {
        effect.Child("Blast", o => o.OnLayer(Layers.PlayerFightCollider).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius, true))
            .With<FightCollider>(f => (f.overrideDamageValue, f.overrideForceValue, f.overrideStunValue) = (damage, new(push, push / 2), damage / 2)));
        return effect.With<ClipPlayer>(p => p.clip = new ObjectClip("Blast", 2 * DamageTime).Switch("Blast", (0, true), (DamageTime, false)));
    }
}
