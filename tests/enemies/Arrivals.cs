using Brondelix.Content;

/// How enemies come into a level: carried there, in waves, or out of a broken pot. Also how shots and pieces of a boss fly to their targets.
public class Arrivals : GroundFoeTest
{
    readonly List<string> sounds = new();

    public Arrivals() => Audio.EventFired += (name, _, _) => sounds.Add(name);

    static List<SceneObject> Living => Manager.GetAllEnemies(true);

    static void BeatAll() => Manager.DestroyAllEnemies(EnemiesManager.DestroyType.Enemies);

    static AI2DController Carried(SceneObject kind, Vector3 from, Vector3 to, float speed) =>
        EnemiesManager.SpawnEnemy(kind, from, speed, to, spawnWithoutColliders: true).Get<AI2DController>();

    [Fact]
    public void AnEnemyIsCarriedToItsTargetAndLandsThereInEveryLife()
    {
        var kind = Kind();
        for (int life = 0; life < 2; life++)
        {
            var foe = Carried(kind, new(80, 6, 5), new(100, 6, 0), 30);
            Wait(0.4f);
            Assert.Equal(6, foe.GetRigidPosition().Y, 0.1f);
            Assert.InRange(foe.Transform.Position.Z, 1, 3);
            Assert.False(foe.colliders.Active);
            Until(() => foe.IsIn(StateNames.NormalMovement), 2);
            Assert.InRange(X(foe), 100, 107);
            Assert.True(foe.IsGrounded && foe.colliders.Active);
            Assert.Equal((Foe.Drag, 4.5f, -1f), (foe.RigidB2D.Drag, foe.CustomGravity, foe.GetSpriteDirection()));
            foe.EffectiveDestroySelf();
            Carried(kind, new(80, 60, 0), new(100, 60, 0), 5);
            Wait(0.1f);
            foe.EffectiveDestroySelf();                         // in the middle of its way
        }
    }

    [Theory]
    [InlineData(0, 0.5f)]                                       // stuck
    [InlineData(1, 5)]                                          // too slow
    public void AnEnemyThatDoesntArriveIsPutThere(float speed, float seconds)
    {
        var foe = Carried(Kind(), new(80, 30, 0), new(100, 30, 0), speed);
        Assert.Equal(seconds, Until(() => !foe.IsIn(StateNames.Spawning)), 0.1f);
        Assert.Equal(100, X(foe), 0.1f);
    }

    [Fact]
    public void WithoutATargetAnEnemyFallsLandsAndCanBeHit()
    {
        var kind = Kind();
        Spawn(kind, 100).EffectiveDestroySelf();                // an enemy that didn't have to arrive goes back to the pool; the next line uses it again, and now it must arrive
        var foe = Carried(kind, new(100, 12, 0), Vector3.Zero, 0);
        Wait(0.15f);
        Assert.True(foe.IsIn(StateNames.Spawning));
        Wait(1.5f);
        Assert.True(foe.IsIn(StateNames.NormalMovement) && foe.IsGrounded && foe.damageReceiverCollider.IsOnAndActive);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void AnArenaShutsSendsItsWavesOnTimeAndOpens(int framesASecond)
    {
        var wall = SceneBuilding.Place("Wall", 60, 0).With<BoxCollider>().Get<Collider>();
        var origin = SceneBuilding.Place("Origin", 100, 1).Transform;
        Wave Of(int number) => new() { spawnOrigin = origin, timeAfterFinishingWave = 1, enemiesToSpawn = [new() { number = 9 }, new() { number = number, enemyPrefab = Kind(), timeBetweenEachSpawn = 0.5f }] };
        var arena = SceneBuilding.Place("Arena", 20, 3).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4, 6), true))
            .With<EnemySpawnerTrigger>(a => (a.collidersToEnable, a.waves) = ([wall], [Of(2), new(), Of(1)])).Get<EnemySpawnerTrigger>();
        Pass(0.5f);
        Assert.False(wall.Enabled);

        hero.SetPosition(new(20, 0, 0));
        Pass(0.85f);
        Assert.True(wall.Enabled);
        Assert.Single(Living);
        Pass(3);
        Assert.Equal(2, Living.Count);

        EngineObject.Destroy(Living[0]);
        Living[1].Get<AI2DController>().Death();
        Pass(1.3f);
        Assert.Empty(Living);
        Pass(0.6f);
        Assert.Single(Living);
        BeatAll();
        Pass(1.2f);
        Assert.True(arena.isOver && !wall.Enabled && !arena.Enabled);
        Assert.Equal(["StartWave1", "StartWave2", "StartWave3", "EndWaves"], sounds.Where(name => name.Contains("Wave")));

        void Pass(float seconds)
        {
            for (int frame = 0; frame < seconds * framesASecond; frame++) GameLoop.RunFrame(1.0 / framesASecond);
        }
    }

    [Fact]
    public void EnemiesTumbleOutOfABrokenPot()
    {
        var pot = SceneBuilding.Place("Pot", 100, 1).Off().With<Destructible>(d => d.reallyDestroy = false)
            .With<SpawnEnemiesOnDestruction>(s => (s.enemyTemplate, s.enemiesSpawnedOnDestruction, s.minDistance, s.spawningSpeed) = (Kind(), 4, 3, 20));
        pot.Active = true;
        var told = new List<SceneObject>();
        pot.Get<SpawnEnemiesOnDestruction>().SpawnEvent += told.Add;
        pot.Get<Destructible>().Hit(1, null);
        Wait(3);
        Assert.Equal(4, told.Count);
        Assert.Equal(told, Living);
        Assert.All(told, each => Assert.True(each.Get<AI2DController>() is { IsGrounded: true, colliders.Active: true }));
    }

    [Fact]
    public void AShotMovesFromTargetToTargetAndGivesUpALostOne()
    {
        var mover = SceneBuilding.Place("Shot", 50, 50).With<RigidBody>(b => (b.GravityScale, b.Drag) = (0, 2)).With<PhysicObjectMoveTo>().Get<PhysicObjectMoveTo>();
        var (told, prey) = (new List<string>(), SceneBuilding.Place("Prey", 60, 150));
        mover.AddObjective(new() { targetAbsolute = new(60, 50), waitBeforeNextTarget = 1, toPerformOnReach = () => told.Add("there") });
        mover.AddObjective(new() { target = prey.Transform, toPerformOnReach = () => told.Add("caught"), toPerformOnTargetLost = () => told.Add("lost") });
        Until(() => told.Count == 1);
        Wait(0.9f);
        Assert.Equal(new(57, 50), mover.myRigid.Position, (a, b) => Vector2.Distance(a, b) < 0.4f);
        Until(() => mover.myRigid.Position.Y > 60);
        prey.Active = false;
        Wait(0.1f);
        Assert.Equal(["there", "lost"], told);
    }

    class Builder : EnemyState
    {
        public readonly List<object> arrived = new();

        public override void ReceiveMessage(Enum enumValue, object value)
        {
            if (enumValue is EnemyStateMachineMessage.ReconstructionObjectTargetReached) arrived.Add(value);
        }
    }

    [Fact]
    public void APieceSnapsToItsBoneAndCanFallOffAgain()
    {
        var (foe, builder) = (Spawn(Kind(), 100), new Builder());
        Wait(0.2f);
        foe.stateMachine.rootState.AddChild(builder, "Building");
        Send(foe, "Building");
        var bone = new SceneObject("Bone", foe.Transform).Transform;
        (bone.LocalPosition, bone.LocalRotation) = (new(0, 20, 0), Angles.PlaneRotation(40));
        var piece = SceneBuilding.Place("Piece", 110, 20).With<RigidBody>().With<GoToTargetObject>().With<ReconstructionItem>(p => p.speed = 10).Get<ReconstructionItem>();
        piece.SetTarget(bone);
        piece.Get<RigidBody>().Velocity = new(-10, 0);
        Wait(2);
        Assert.Equal([bone], builder.arrived);
        Assert.True(piece.Transform.Parent == bone && Vector3.Distance(piece.Transform.Position, bone.Position) < 0.01f);
        Assert.Equal(bone.Angle, piece.Transform.Angle, 1.1f);
        piece.Reset();
        Until(() => piece.Transform.Position.Y < 19, 2);
    }
}
