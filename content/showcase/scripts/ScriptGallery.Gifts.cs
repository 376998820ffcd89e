/*
 * Builds four stations where a plate sets off a script that makes new objects. Each method gets
 * its x and its plate from PlateStation, then chains states that wait for a hero, spawn, and
 * return to the start. State names are the links, so an event's text must match a state exactly.
 * Within a state the order of actions counts where one uses what another has stored, as in
 * TheEmbers.
 */
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Stations where a script shoots, drops apples, spills pips and lights, or puts ember slugs on a sleeper.
public sealed partial class ScriptGallery
{
    Action[] GiftStations => [TheSpitter, TheWindfall, ThePurse, TheEmbers];

    void TheSpitter()
    {
        float x = PlateStation("A spitter", "duck", out var plate, 50) + 14;
        // The mouth is 14 to the right of the station's x and shoots left over a distance of 24,
        // so the shot ends 10 beyond that x.
        var mouth = At("Mouth", x, 4, 0.3f).Child("Art", o => o.Scaled(0.8f, 0.8f).Drawn("finds/bluebell"));
        plate
            .State("It chews", HeroComes("It spits"))
            .State("It spits", new SpawnProjectile
            {
                projectile = Shots.Stray(),
                spawnPoint = mouth,
                targetDirection = -Vector3.UnitX,
                distance = 24f,
                flipDependingOnDirection = true,
            }).Then("It chews");
    }

    void TheWindfall()
    {
        float x = PlateStation("A windfall", "stay, it rains", out var plate, 56) + 6;
        // The state "The tree is bare" holds the script until the plate is empty, so a hero who
        // stays gets one rain and must leave for the next.
        plate
            .State("The tree is still", HeroComes("It rains apples"))
            .State("It rains apples", new SpawnObjects
            {
                spawnPosition = At("Crown", x, 26),
                timeBetweenSpawn = new(0.3f, 0.6f),
                toSpawn = [new() { prefab = Props.Apple(), quantity = 3 }, new() { prefab = Props.Crate() }],
            }).Then("The tree is bare")
            .State("The tree is bare", NobodyIsThere("The tree is still"));
    }

    // A purse that spills a pip, lights that fly to the nearest hero, and oil that flies to its gauge.
    void ThePurse()
    {
        float x = PlateStation("A full purse", "again and again", out var plate);
        // Changes the scene's one StandaloneStart and not just this station; the scene must
        // already contain it, as the result is used at once.
        Scenes.FindFirst<StandaloneStart>().pipsToSpawn = 99;
        var purse = At("Purse", x, 9, 0.3f).Drawn("finds/piggy-pot");
        // Lights are spawned twice: one to three at random, with a power-up ratio of a half, and
        // then exactly one of the Checkpoint type with value 1.
        plate
            .State("It is shut", HeroComes("It spills over"))
            .State("It spills over",
                new SpawnCoin { target = purse, toSpawn = Pickups.SpilledPip("Gift"), forceToAddAtStart = new Vector2(6, 10) },
                new SpawnLumes { spawnTarget = purse, randomCount = true, lumeMinCount = 1, lumeMaxCount = 3, powerUpLumeRatio = 0.5f },
                new SpawnLumes { spawnTarget = purse, lumeType = EnemyGroundDead.LumeSpawnType.Checkpoint, lumeCount = 1, checkpointLumeValue = 1 },
                new SpawnFX { target = purse, fxName = PickupEffects.PotBroken })
            .Then("It is empty")
            .State("It is empty", NobodyIsThere("It is shut"));
    }

    // Ember slugs keep a sleeper warm, and come again when all have been struck off him.
    void TheEmbers()
    {
        float x = PlateStation("Embers", "strike them off", out var plate, 40);
        // Two bones are named here and perBoneCount is 2, which makes four slugs. The spawner is
        // given the object with the BoneFollowersRoot below the sleeper, not the sleeper itself.
        var sleeper = At("Sleeper", x + 2, 0, 0.3f).Child("Graphics", o => o.Shows("Charger", "Asleep").WithAttachmentBones("head", "FXbone"));
        // Carries the slugs from one action to the next: they are spawned, then gathered into this
        // list, then waited for. Gathering takes only lava monsters, so beetles at other stations
        // don't hold up the return to "It is cold".
        var embers = plate.Variable<List<SceneObject>>("embers");
        plate
            .State("It is cold", HeroComes("It glows"))
            .State("It glows",
                new SpawnLavaMonsterOnSkeleton { targetObject = sleeper.GetBelow<BoneFollowersRoot>().Object, toSpawn = Creatures.Of("EmberSlug"), perBoneCount = 2 },
                new GetEnemies { onlyLavaMonster = true, storeEnemies = embers },
                new WaitForControllersDeath { enemies = embers, onDeath = "It is cold" });
    }
}
