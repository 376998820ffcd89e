using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Spawners, and the conditions that watch the creatures they bring.
public sealed partial class LogicYard
{
    Action[] SpawnerStations => [Windfalls, TwoWaves, EndlessWave, Arena, Blanket, FriendlySlugs, TakeOvers];

    /// A burrow from which `count` creatures run to `toward`. Each player beyond the first adds one creature.
    static EnemySpawnerActivable Burrow(float x, float toward, string creature, int count) => At("Burrow", x)
        .Child("Mound", o => o.At(0, 0, 0.4f).Drawn("fight/mound"))
        .Add<EnemySpawnerActivable>(s =>
        {
            List<ObjectSpawnerActivable.ToSpawn> Of(int quantity) =>
                [new() { assetBundleName = Creatures.Reference(creature).bundleName, quantity = quantity }];
            (s.target, s.minDistance) = (At("Goal", toward).Transform, 3);
            (s.spawningSpeed, s.timeBetweenSpawn, s.differentWithMultiplayer) = (new(14, 18), new(0.5f, 0.8f), true);
            (s.toSpawn, s.toSpawnTwoPlayers, s.toSpawnThreePlayers, s.toSpawnFourPlayers) = (Of(count), Of(count + 1), Of(count + 2), Of(count + 3));
            (s.quantityToSpawn, s.quantityToSpawnTwoPlayers, s.quantityToSpawnThreePlayers, s.quantityToSpawnFourPlayers) =
                (count, count + 1, count + 2, count + 3);
        });

    static SpawnerReference ReferenceTo(ObjectSpawnerActivable spawner) => spawner.Object.Add<SpawnerReference>();

    void Windfalls()
    {
        float x = Station(44, "Spawner", "they don't last");
        var tree = At("Tree", x + 22, 20)
            .Add<ObjectSpawnerActivable>(s =>
                (s.toSpawn, s.quantityToSpawn, s.timeBetweenSpawn) =
                    ([new() { prefab = Fleeting(Props.Apple()), quantity = 3 }], 3, new(0.4f, 0.7f)));
        When(Bell(x + 12)).Then(tree);
        When(tree.Object.Add<SpawnSwitchCondition>(c => c.spawners = [ReferenceTo(tree)])).Then(Lamp(x + 17, burnTime: 0.25f));
    }

    void TwoWaves()
    {
        float x = Station(60, "Fight", "two waves");
        EnemySpawnerActivable first = Burrow(x + 36, x + 24, "Fry", 2), second = Burrow(x + 44, x + 28, "Beetle", 1);
        FightEndSwitchCondition EndOf(params EnemySpawnerActivable[] waves) => At("End", x).Add<FightEndSwitchCondition>(c => c.spawners = waves);
        When(Bell(x + 12).Tuned(c => c.onlyActivateFirstTime = true)).Then(first);
        When(EndOf(first)).Then(second, after: 0.5f);
        When(EndOf(first, second)).Then(Lamp(x + 24));
    }

    void EndlessWave()
    {
        float x = Station(56, "Repeat", "while you stand");
        var burrow = Burrow(x + 36, x + 24, "Fry", 1).Tuned(s => s.repeat = true);
        When(Plate(x + 16, width: 16)).Then(burrow);
        When(burrow.Object.Add<SpawnSwitchCondition>(c => c.spawners = [ReferenceTo(burrow)])).Then(Flash(x + 24));
    }

    void Arena()
    {
        float x = Station(56, "After a fight", "walk in and win");
        var origin = At("Mound", x + 34, 0, 0.1f).Drawn("fight/mound");
        var fight = Zone("Arena", x + 14, 3, 4, 6).Add<EnemySpawnerTrigger>(t =>
            t.waves =
                [new() { spawnOrigin = origin.Transform, spawnTarget = At("Goal", x + 26).Transform, speed = 16, enemiesToSpawn = [new() { enemyPrefab = Creatures.Of("Fry"), number = 1 }] }]);
        Lamp(x + 22).Object.With<ActivateAfterFight>(a => a.fight = fight);
    }

    void Blanket()
    {
        float x = Station(56, "A blanket", "ring: he is cold");
        var sleeper = At("Sleeper", x + 36, 0, 0.3f).Child("Graphics", o => o.Shows("Charger", "Asleep").WithAttachmentBones("head", "FXbone"));
        When(Bell(x + 12))
            .Then(Place("Blanket")
                .Add<SpawnLavaMonsterOnTargetActivable>(a => (a.references, a.toSpawn, a.perBoneCount) = ([sleeper], Creatures.Of("EmberSlug"), 2)));
    }

    // The first bell brings ember slugs. The second makes them friends, who hug the foes that heroes strike.
    void FriendlySlugs()
    {
        float x = Station(84, "Warm friends", "slugs, friends, fry");
        EnemySpawnerActivable slugs = Burrow(x + 40, x + 30, "EmberSlug", 3), fry = Burrow(x + 70, x + 60, "Fry", 3);
        var brought = ReferenceTo(slugs);
        When(Bell(x + 12)).Then(slugs);
        When(Bell(x + 22))
            .Then(Place("Friends")
                .Add<ChangeLavaMonsterTargetActivable>(a =>
                    (a.references, a.targetType) = ([brought], ChangeLavaMonsterTargetActivable.TargetType.FollowPlayersAsAlly)))
            .Then(Place("Spared")
                .Add<LavaMonsterFightTargetActivable>(a =>
                    (a.references, a.paramOnActivate) = ([brought], new() { overrideCanBeHitByPlayers = true, canBeHitByPlayers = false })));
        When(Bell(x + 52)).Then(fry);
    }

    void TakeOvers()
    {
        float x = Station(56, "Take-overs", "beat it, get on");
        var burrow = Burrow(x + 40, x + 28, "Hound", 1);
        SpawnerReference[] brought = [ReferenceTo(burrow)];
        When(Bell(x + 12)).Then(burrow);
        Watch("Start", x + 18, burrow.Object.Add<ControlStartSwitchCondition>(c => (c.references, c.triggerOnlyOnce) = (brought, false)));
        Watch("End", x + 26, burrow.Object.Add<ControlEndSwitchCondition>(c => (c.references, c.triggerOnlyOnce) = (brought, false)));
        Watch("Death", x + 34, burrow.Object.Add<ControlledDeathSwitchCondition>(c => c.references = brought));

        void Watch(string what, float at, SwitchCondition condition)
        {
            When(condition).Then(Flash(at));
            Caption(at, 10, what);
        }
    }
}
