using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// A roof of the kilns, with a shelf on either side. The Centipede sits behind it, and has no boots on.
public sealed class KilnArena() : BossArena("Barefoot")
{
    public override string Music => "Hedge";
    protected override GroundKit Kit => GroundKit.Embers;

    protected override void Furnish()
    {
        foreach (int side in new[] { -1, 1 }) Bough(GroundKit.Embers, 35 * side, 12, 14);        // each bough reaches as far as heroes can go, or they would get stuck in a gap beyond it
        var he = Put(Creatures.Of("BarefootCentipede"), 0).Tuned<EnemyGroundStateMachine_Boss_Centipede_TailV2>(m =>
        {
            m.fightTail.attackZones =
                [.. Enumerable.Range(0, 3)
                    .Select(third =>
                        new TailAttackStateV2.AttackTypeAndZone { type = (TailAttackStateV2.AttackType)third, zone = Zone("Third", 32 * (third - 1), 24, 32, 60).Get<Collider>() })];
            (m.spawnLavaMonstersTail.leftSpawningTarget, m.spawnLavaMonstersTail.rightSpawningTarget) =
                (At("Left end", -40, 1).Transform, At("Right end", 40, 1).Transform);
            m.waitingForDeath.toActivateOnDeath = Fight.Object.Add<WinBossFightActivable>(w => w.fight = Fight);
        });
        var tiles = Place("Tiles").Add<SpawnGameObjectRandomActivable>(s => (s.triggerOnlyOnce, s.toSpawn, s.whereToSpawn) =
            (true, [RoofTile()], [.. new[] { -40, -28, -16, -4, 8, 20, 32, 42 }.Select(x => At("Tile", x, 36).Transform)]));
        he.Get<EnemyGroundStateMachine_Boss_Centipede_TailV2>().tailAttack.rockToSpawnActivable = tiles;
        Place("Steps").Add<BarefootFightSteps>(s => (s.fight, s.machine) = (Fight, he.Get<EnemyGroundStateMachine_Boss_Centipede_TailV2>()));
        (actor, var goes) = HedgeArena.Actor("BarefootCentipede", 0);
        AddStep(he, comes: goes);
        AddStep(layers: 1, kept: true, comes: Hearts());
        AddStep(layers: 2, kept: true, comes: Hearts());
        (Fight.endsWhenBeaten, Fight.isBarNotched, Fight.weakSpotShare) = (false, true, 1 / 3f);
        Fight.opening = CentipedeSitsDown();
        Won.Then(CentipedeDancesOff(he), after: 1);
    }

    // A falling roof tile that heroes can strike back. A mark on the ground shows where the tile will land.
    static SceneObject RoofTile() => Template("RoofTile").OnLayer(Layers.Projectile).Tagged(Projectile.ProjectileTag).Scaled(0.5f, 0.5f)
        .Drawn("embers/bricks/course-short")
        .With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (7, true)).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (3, true))
        .With<Projectile>(p =>
            (p.projectileType, p.timeToBeDestroyedOnHit, p.freezeOnHit, p.disableCollidersOnHit, p.fxToSpawnOnCollision,
                p.fxToSpawnOnGroundCollision) =
                (Projectile.ProjectileMovementType.NoMove, 0.5f, true, true, FightEffects.ShotBurst, FightEffects.Burrow))
        .With<DamageTrigger>(t =>
            (t.layers, t.damage, t.forceApplied, t.forceDependsOnDir) =
                (LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver), 8, new(160, 0), true))
        .With<ReturnableShot>().With<ShakenLoose>(l => l.mark = HedgeArena.LandingMark());

    SceneObject actor;                                  // plays the Centipede in both cutscenes

    // Before the fight, a tile falls on his bare toes: that is where he can be hurt. Then he notices what the heroes have on their feet.
    Activable CentipedeSitsDown()
    {
        const float foot = -14, hit = 2.1f;             // units from the middle to his bare foot; second at which the tile hits it
        var story = new Storyboard("He sits down", seconds: 6.4f);
        var (thought, tile) = (HedgeArena.Thought(-6, 18), HedgeArena.Piece("Tile", "embers/bricks/course-short", foot - 4, 40, 0.7f, z: -0.6f).Off());
        story.At(0).Show(actor).MoveCamera(World(0, 13), width: 74).Play(actor, "Idle").Sound(Creature.SoundOf("centipede", Cry.Arrival));
        story.At(0, 0.6f).Move(actor, World(0, 0), Ease.Out);
        story.At(0.9f).Play(actor, "Tired");
        story.At(1, 1.6f).MoveCamera(World(foot + 4, 9), width: 46);
        story.At(hit - 0.4f).Show(tile);
        story.At(hit - 0.4f, hit).Move(tile, World(foot - 4, 8), Ease.In);
        story.At(hit).Play(actor, "WeaknessBroken").Sound("Centipede_Stamp");
        story.At(hit, hit + 0.5f).Move(tile, World(foot - 16, -6), Ease.In);
        story.At(hit + 0.5f).Hide(tile);
        story.At(3.2f, 3.8f).MoveCamera(World(0, 13), width: 74);
        story.At(3.8f).Play(actor, "Joke");
        story.At(4.4f).Show(thought).Sound("Bluebell_Ring");
        story.At(6.2f).Hide(thought);
        return story.Trigger(there: 1.5f, back: 1.5f);
    }

    // After the fight, he puts on small shoes, one after the other. They fit.
    Activable CentipedeDancesOff(SceneObject he)
    {
        var story = new Storyboard("He dances off", seconds: 5.2f);
        story.At(0).Hide(he).Show(actor).Move(actor, World(0, 0)).MoveCamera(World(4, 13), width: 74).Play(actor, "Joke");
        foreach (var (i, shoe) in new[] { "slipper", "boot", "clog", "skate", "sock", "boot", "slipper" }.Index())
        {
            float at = 0.2f + 0.25f * i;
            var given = HedgeArena.Piece("Shoe", "creatures/centipede/shoe-" + shoe, 3 * i - 9, 40, 0.5f, z: -0.1f).Off();
            story.At(at).Show(given);
            story.At(at, at + 0.4f).Move(given, World(3 * i - 9, 0.8f), Ease.In).Sound("Centipede_March");
            story.At(2.6f).Hide(given);
        }
        story.At(2.6f).Play(actor, "Run").Sound(Creature.SoundOf("centipede", Cry.Jeer));
        foreach (float at in new[] { 2.8f, 3.4f, 4, 4.6f }) story.At(at).Sound("Centipede_March");
        story.At(2.6f, 5.2f).Move(actor, World(-64, 0), Ease.In);
        return story.Trigger(there: 1.5f, back: 1.5f);
    }

    protected override void Distance()
    {
        foreach (var (name, z, art, y) in new[]
        {
            ("Night", 3500f, "sky/1-night", 0f), ("Stars", 3400f, "sky/stars", 0f), ("Great kiln", 900f, "sky/2-great-kiln", 560f),
            ("Heaps", 300f, "sky/3-heaps", 760f),
        })
        {
            var plane = new Plane(name, z, world: "embers");
            for (int side = -1; side < 2; side++)
                if (side == 0 || name != "Great kiln") plane.Put(art, 1920 * side + (name == "Great kiln" ? 960 : 0), y, 1);
        }
    }
}
