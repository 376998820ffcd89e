using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Effects of a hero's blows and dodges: Rasko's leaves, Yestin's petals, Borrak's seeds, Pellwin's light.
public static partial class HeroEffects
{
    /// Effects that clips and states ask for by these names; each hero has his own.
    public const string Blow = "Blow", GreatBlow = "GreatBlow", Trail = "Trail";

    /// For the special blow: he winds it up, it is ready, he holds it back, he lets it go.
    public const string Gather = "Gather", Ready = "Ready", Held = "Held", Unleashed = "Unleashed";

    /// Effects that are the same for all heroes.
    public const string Thud = "Thud", Beaten = "Beaten";

    public static readonly string[] Events = [Blow, GreatBlow, Trail, Gather, Ready, Held, Unleashed];

    public static IEnumerable<SceneObject> All => Cast.Heroes.SelectMany(Of).Append(BeatenBits()).Append(ThudDust());

    static IEnumerable<SceneObject> Of(string hero) =>
    [
        Bits(hero, Blow, number: new(3, 5), radius: 1.5f, speed: new(5, 13)),
        Bits(hero, GreatBlow, number: new(14, 18), radius: 2.5f, speed: new(10, 30)),
        Bits(hero, Trail, number: new(8, 10), radius: 1.8f, speed: new(2, 9)),
        Gathering(hero), Flash(hero), Crown(hero), Shock(hero),
    ];

    static SceneObject Bits(string hero, string what, ValueRange number, float radius, ValueRange speed) => Template(hero + what)
        .With<CharacterFX>(fx =>
            (fx.startPosition, fx.boneNames[hero], fx.offset, fx.applyControllerRotation) =
                (CharacterFX.StartPosition.OnBone, Smearing.BlowBone, new(0, 0, -0.3f), false))
        .With<ParticleSystem>(p =>
        {
            (p.loops, p.duration) = (false, 0.1f);
            (p.rate, p.inWorldSpace) = (0, true);
            p.bursts = [new(0, number)];
            (p.shape, p.radius, p.startSpeed) = (ParticleShape.Circle, radius, speed);
            (p.lifetime, p.startSize, p.startAngle) = (new(0.4f, 0.8f), new(0.7f, 1.25f), new(0, 360));
            p.sprites = [Drawings.Art(FlyingBitArt(hero))];
            p.sizeOverLife = new(new CurveKey(0, 0.5f), new(0.1f, 1), new(0.7f, 0.9f), new(1, 0));
            // leaves whirl, petals linger, seeds drop, light rises
            (float falls, p.drag, float spin) =
                hero switch { "Rasko" => (14, 4, 600), "Yestin" => (5, 5.5f, 200), "Borrak" => (70, 1.5f, 400), _ => (-9, 5f, 60f) };
            (p.gravity, p.angularVelocity) = (new(0, -falls, 0), new(-spin, spin));
        });

    static string FlyingBitArt(string hero) => "effects/bit-" + hero.ToLowerInvariant();

    // when a hero is beaten, leaves, petals, seeds and light of all four heroes fly out of him
    static SceneObject BeatenBits() => FightEffects.Effect(Beaten).Child("Chest", chest =>
    {
        chest.At(0, 3.5f, -0.3f).Ring(22);
        foreach (string hero in Cast.Heroes) chest.Pieces(FlyingBitArt(hero), 6, size: 1.5f);
    });

    // dust after a deep fall
    static SceneObject ThudDust() => Effects.Puffs(Thud, new(12, 14), angle: 90, speed: new(12, 26), size: new(1.4f, 3), life: new(0.4f, 0.8f), width: 1.6f)
        .With<CharacterFX>(fx => fx.startPosition = CharacterFX.StartPosition.OnGround);
}
