namespace Brondelix.Content;

/// Light effects for heroes who arrive, are beaten or come back. The white parts of an effect take the player's colour.
public static class HeroSpawnLights
{
    public const string Arrival = "Arrival", Twinkle = "Twinkle";

    static readonly GlobalFxReferences effectNames = new();

    public static IEnumerable<SceneObject> All =>
    [
        Burst(Arrival, up: 3.2f, number: new(16, 20), speed: new(10, 26), flash: 15),
        Burst(Twinkle, up: 0, number: new(7, 9), speed: new(7, 16), flash: 8),
        Comet<MoveToGame>(effectNames.uiRespawnPlayerFx, speed: 220),
        Comet<MoveToUI>(effectNames.uiDeathPlayerFx, speed: 70),
        Comet<MoveToUI>(effectNames.uiResurectPlayerFx, speed: 130),
    ];

    static SceneObject Burst(string name, float up, ValueRange number, ValueRange speed, float flash) => Template(name)
        .With<StopAndDestroyParticuleEmit>()
        .Child("Light", light => light.Tagged("ColorChange").At(0, up, -0.5f)
            .Child("Flash", o => o.With<ParticleSystem>(p =>
            {
                EmitOnce(p, 1, "souls/halo");
                (p.startSpeed, p.lifetime, p.startSize) = (0, 0.35f, flash);
                p.sizeOverLife = new(new CurveKey(0, 0.6f), new(0.2f, 1), new(1, 0));
            }))
            .Child("Sparks", o => o.With<ParticleSystem>(p =>
            {
                EmitOnce(p, number, "souls/spark");
                (p.shape, p.radius) = (ParticleShape.Circle, 1);
                (p.startSpeed, p.drag, p.gravity) = (speed, 5, new(0, 6, 0));
                Sparkle(p);
            })));

    static void EmitOnce(ParticleSystem p, ValueRange number, string art)
    {
        (p.loops, p.duration, p.rate) = (false, 0.1f, 0);
        (p.bursts, p.sprites) = ([new(0, number)], [Drawings.Art(art)]);
    }

    static void Sparkle(ParticleSystem p)
    {
        (p.lifetime, p.startSize, p.angularVelocity) = (new(0.35f, 0.75f), new(0.9f, 1.8f), new(-200, 200));
        p.sizeOverLife = new(new CurveKey(0, 0.6f), new(0.15f, 1), new(1, 0));
    }

    /// Makes sparks that trail behind a moving thing.
    public static void MakeTrail(ParticleSystem p, float perSecond, float perUnit)
    {
        (p.inWorldSpace, p.sprites) = (true, [Drawings.Art("souls/spark")]);
        (p.rate, p.ratePerUnit) = (perSecond, perUnit);
        (p.shape, p.radius, p.startSpeed) = (ParticleShape.Circle, 0.8f, new(0.5f, 3));
        Sparkle(p);
    }

    static SceneObject Comet<T>(string name, float speed) where T : HomingEffect, new()
    {
        var comet = Template(name).Child("Tail", o => o.At(0, 0, -1).With<ParticleSystem>(p => MakeTrail(p, 20, 0.9f)));
        var tail = comet.GetBelow<ParticleSystem>();
        return comet.With<T>(flight =>
        {
            (flight.speed, flight.rotationSpeed) = (speed, 40);
            (flight.normalTime, flight.minDistToImpact) = (0.6f, 1.5f);
            (flight.speedDependingOnTime, flight.rotationSpeedDependingOnTime) = (Curve.Line(0, 0.3f, 1, 1), Curve.Line(0, 0.2f, 1, 1));
            (flight.toChangeColor, flight.toEnableDisable) = (tail.Object, [tail]);
            (flight.fxOnImpact, flight.timeAfterImpactToDestroy) = (Twinkle, 0.8f);
        });
    }
}
