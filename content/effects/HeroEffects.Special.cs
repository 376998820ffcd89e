namespace Brondelix.Content;

// The special blow, in the hero's colour: a ring closes in on him, flashes, stands around him as a crown of rays, and bursts.
public static partial class HeroEffects
{
    const float WindUpTime = Puppets.Blow.WindUpTime;
    const float CrownSize = 15, AngleBetweenRays = 30;

    static Color ColorOf(string hero) => Color.Hex(hero switch { "Rasko" => "#ff9a2e", "Yestin" => "#ffd6ee", "Borrak" => "#ffd23c", _ => "#5cf2dc" });

    static SceneObject AroundChest(string name) => FightEffects.Effect(name)
        .With<CharacterFX>(fx => (fx.offset, fx.follow, fx.applyControllerRotation) = (new(0, 3.6f, 0), true, false));

    // Behind the hero, so that his pose can be seen.
    static SceneObject Halo(this SceneObject effect, string hero, string art, float size, float seconds, Action<ParticleSystem> set) =>
        effect.Burst(art, "fight/" + art, 1, p =>
    {
        (p.lifetime, p.startSize, p.startColor, p.order) = (seconds, size, ColorOf(hero), 0);
        set(p);
    });

    static SceneObject FlyingBits(this SceneObject effect, string hero, int number, float from, ValueRange speed, float seconds, float drag = 0) =>
        effect.Burst("Bits", FlyingBitArt(hero), number, p =>
    {
        (p.radius, p.startSpeed, p.drag, p.lifetime, p.order) = (from, speed, drag, seconds, 0);
        (p.startSize, p.startAngle, p.angularVelocity) = (new(1.2f, 1.9f), new(0, 360), new(-400, 400));
        p.sizeOverLife = new(new CurveKey(0, 0.4f), new(0.15f, 1), new(0.75f, 1), new(1, 0));
    });

    static Gradient FadingFrom(float share) => new(new(share, Color.White), new(1, Color.White.WithAlpha(0)));

    static SceneObject Gathering(string hero) => AroundChest(hero + Gather).FlyingBits(hero, 18, from: 12, speed: new(-26, -18), WindUpTime)
        .Halo(hero, "hoop", 26, WindUpTime, p =>
    {
        p.sizeOverLife = Curve.Line(0, 1, 1, 0.36f);
        p.colorOverLife = new(new(0, Color.White.WithAlpha(0)), new(0.35f, Color.White));
    });

    static SceneObject Flash(string hero) => AroundChest(hero + Ready).Halo(hero, "rays", 1.6f * CrownSize, 0.2f, p =>
        (p.startColor, p.sizeOverLife, p.colorOverLife) = (Color.White, Curve.Line(0, 0.7f, 1, 1), FadingFrom(0.5f)));

    // The crown of rays, shown again and again while he holds the blow back.
    // Each crown turns by whole rays, so that players don't see the next one take its place.
    static SceneObject Crown(string hero) => AroundChest(hero + Held).FlyingBits(hero, 5, from: 6, speed: new(3, 6), WindUpTime)
        .Halo(hero, "rays", CrownSize, WindUpTime + 0.03f, p =>
        (p.angularVelocity, p.sizeOverLife) = (-2 * AngleBetweenRays / WindUpTime, new(new CurveKey(0, 1), new(0.25f, 1.14f), new(1, 1))));

    static SceneObject Shock(string hero) => AroundChest(hero + Unleashed).FlyingBits(hero, 26, from: 3, speed: new(30, 60), 0.75f, drag: 4)
        .Halo(hero, "hoop", 30, 0.35f, p =>
        (p.sizeOverLife, p.colorOverLife) = (new(new CurveKey(0, 0.4f), new(0.4f, 0.85f), new(1, 1)), FadingFrom(0.3f)));
}
