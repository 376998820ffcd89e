namespace Brondelix.Content;

// What makes one foe differ from the next.
public sealed partial class Toolshed
{
    Action[] FoeStations => [Brood, DrainingLife, Tougher, Hatching];

    /// Blows shake fries out of a big dummy.
    void Brood()
    {
        float x = Station(64, "A brood", "strike the big one") + 26;
        var young = Creatures.Reference("Fry");
        Put(Dummy.Make(EnemySizeType.big), x).With<BundleRef>(b => b.bundleReferences = [young])
            .Child("Brood", o => o.At(0, 6).With<SpawnEnemiesOnHit>(s =>
            {
                (s.toSpawn, s.whereSpawnTab, s.SpawnOnHitCooldown) = ([young], [o.Transform], 0.6f);
                (s.minCountToSpawn, s.maxCountToSpawn, s.minSpawnSpeed, s.maxSpawnSpeed) = (1, 1, 1000, 1500);
                (s.xRandom, s.yRandom, s.minDistance, s.fxToSpawn) = (20, 6, 6, FightEffects.Knock);
            }));
    }

    /// A dummy whose life runs out, whether anybody strikes it or not. It faces the other way from the start.
    void DrainingLife()
    {
        float x = Station(44, "Fading", "it has ten seconds") + 20;
        Put(Dummy.Make(), x).With<FlipAtStart>().With<LooseLifeDuringTime>(l => l.lifePerSecond = 1.6f);
    }

    /// Two plates call a fry from the same burrow. The right plate's fry survives more blows and hardly budges.
    void Tougher()
    {
        float x = Station(80, "Tougher", "left plain, right tough") + 14;
        var burrow = At("Burrow", x + 44).Drawn("fight/mound");
        var tough = new EnemiesPropertiesPreset { Name = "Tough" };
        tough.enemyModifiers.HealthModifier.Set(nameof(HealthManager.maxLife), 60f);
        tough.enemyModifiers.AI2DControllerModifier.Set(nameof(AI2DController.receiveForceFromHitsRatio), 0.15f);
        foreach (var (at, preset) in new[] { (x, null), (x + 12, tough) })
        {
            var wave = Wave(burrow, At("Goal", x + 24), "Fry");
            wave.preset = preset;
            AddScript(PlateZone("Plate", at, height: 6))
                .State("It waits", HeroComes("A fry comes"))
                .State("A fry comes", wave, NobodyIsThere("It waits"));
        }
    }

    /// An apple falls, and a fry hatches where it lands.
    void Hatching()
    {
        float x = Station(52, "Hatches", "ring for an apple") + 26;
        var apple = Template("Ripe apple").OnLayer(Layers.Projectile).Drawn("grabs/apple").Turned(-90)
            .With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (6, true)).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (Props.Radius, true))
            .With<SpecialSpawnOnCollide>(s =>
            {
                (s.options.layers, s.toDestroy, s.fxToSpawn) = (LayerMask.Of(Layers.Ground), s.Object, FightEffects.CrateBreak);
                s.objectToSpawnRef = Creatures.Reference("Fry");
            });
        When(Bell(x - 14)).Then(DropAt(apple, x, 30));
    }
}
