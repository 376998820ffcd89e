namespace Brondelix.Content.Puppets;

public sealed partial class GiantPumpkin
{
    public const string Burst = "PumpkinBurst", Cracked = "PumpkinCracked", LightOut = "PumpkinLight", FlyingSeed = "PumpkinSeed";

    const float SeedTime = 0.6f, SeedReach = 17;                // seconds and units of a seed's flight

    public override (SceneObject Effect, int Ready)[] Effects =>
    [
        (TransformationEffects.AroundCharacter(LightOut, up: 6).Light("light", 3.4f, rises: 5, seconds: 0.34f), 2),
        (TransformationEffects.AroundCharacter(Burst, up: 4).Flash("flash", 19).Scraps("scrap", 7, new(2.4f, 3.6f), new(22, 40))
            .Scraps("seed", 8, new(0.8f, 1.1f), new(24, 50)).Ring(16), 2),
        (TransformationEffects.AroundCharacter(Cracked, up: 4).Flash("flash", 17).Scraps("shell", 2, new(5.4f, 6), new(16, 24), falls: 80)
            .Scraps("seed", 10, new(0.8f, 1.1f), new(20, 44)), 2),
        (Seed(), 10),
    ];

    // A flying seed. The game turns each one in a random direction as it starts.
    static SceneObject Seed() => FightEffects.Effect(FlyingSeed)
        .Burst("Trail", "effects/bit-borrak", 1, p => (p.lifetime, p.startSize, p.radius) = (SeedTime, 0.1f, 0))
        .Child("Seed", seed => seed.OnLayer(Layers.PlayerFightCollider).Scaled(1, 1).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (0.9f, true))
            .With<FightCollider>(f => (f.powerUpDamage, f.generatePowerup, f.overrideDamageValue, f.overrideForceValue) = (true, false, 1, new(120, 160)))
            .Child("Art", art => art.At(0, 0, -0.2f).Scaled(1.6f, 1.6f).Turned(-90).Drawn("effects/bit-borrak")))
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Fly", SeedTime).Place("Seed", (0, 4, 0, Ease.Linear), (SeedTime, SeedReach, 0, Ease.Linear)));
}
