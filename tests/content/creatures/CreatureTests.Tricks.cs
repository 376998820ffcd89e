using Brondelix.Content;

// Creatures with tricks of their own. Some pens of the showground have a creature that was made only to try out one trick.
public partial class CreatureTests
{
    static List<SceneObject> Foes => EnemiesManager.singleton.GetAllEnemies(true);

    static void StandBy(AI2DController creature, float offset)
    {
        Hero.SetPosition(creature.GetPosition() + new Vector3(offset, 0, 0));
        if (Hero.GetSpriteDirection() == Sign(offset)) Hero.FlipCharacter(true);
    }

    [Fact]
    public void TheWaspBowsStingsFromAboveAndCanThenBeHit()
    {
        var wasp = Meet("Wasp");
        Until(() => wasp.CurrentStateInfo.IsTag("Attack"));
        Assert.True(wasp.GetPosition().Y - Hero.GetPosition().Y > 4);
        Assert.Equal(0.7f, Until(() => wasp.Fight.attackColliders.attackCol.Enabled), 0.04f);
        Until(() => LifeLost == 6, 1);
        GameLoop.RunFor(0.4);
        for (int blow = 0; blow < 3; blow++)
        {
            Assert.False(wasp.IsDead);
            Hero.SetPosition(Hero.GetPosition() with { X = wasp.GetPosition().X - 4 });
            Tap(KeyCode.J);
            GameLoop.RunFor(0.35);
        }
        Assert.True(wasp.IsDead);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyAnUpwardBlowReachesTheHoveringWasp(bool upward)
    {
        var wasp = Meet("Wasp");
        wasp.FightE.minAttackCooldown = -1;
        Until(() => wasp.IsIn(StateNames.FightGoNearPlayer));
        GameLoop.RunFor(2);
        Until(() => wasp.GetPosition() - Hero.GetPosition() is { X: > 0 and < 4, Y: > 7.5f and < 9 }, 30);
        if (upward) Input.Keyboard.Press(KeyCode.W);
        GameLoop.RunFor(0.04);
        Tap(KeyCode.J);
        GameLoop.RunFor(0.4);
        Assert.Equal(upward, wasp.HealthManager.CurrentLifeRatio < 1);
    }

    [Theory]
    [InlineData("Defend", -5, false)]
    [InlineData("Defend", 5, true)]
    [InlineData("Peek", -5, true)]
    public void TheSnailCanBeHitFromBehindOrAsItPeeks(string pose, float from, bool hurts)
    {
        var snail = Meet("Snail");
        Until(() => snail.CurrentStateInfo.IsName(pose));
        StandBy(snail, from);
        Tap(KeyCode.J);
        Until(() => snail.CurrentStateInfo.IsName(hurts ? "Hit" : "HitDefend"), 0.5f);
        GameLoop.RunFor(0.2);
        Assert.Equal(hurts, snail.HealthManager.CurrentLifeRatio < 1);
    }

    [Theory]
    [InlineData("Run", 0.1f, false), InlineData("Run", 1, false), InlineData("Defend", 0.8f, false), InlineData("Defend", 0.1f, true), InlineData("Peek", 1, false)]
    public void HeroesBehindTheSnailHaveTimeToStrike(string pose, float hesitates, bool runs)
    {
        var snail = Meet("Snail");
        Until(() => snail.IsIn(StateNames.NormalMovement) && (pose == "Run" ? snail.GetHasTarget() : snail.CurrentStateInfo.IsName(pose)), 20);
        GameLoop.RunFor(0.5);
        StandBy(snail, runs ? 1.5f : 6);
        GameLoop.RunFor(hesitates);
        if (runs) Input.Keyboard.Press(KeyCode.A);
        GameLoop.RunFor(0.04);
        Tap(KeyCode.J);
        Until(() => snail.HealthManager.CurrentLifeRatio < 1, 0.4f);
    }

    [Fact]
    public void HammeringAtTheShellHitsTheSnailWhenItPeeks()
    {
        var snail = Meet("Snail");
        Until(() => snail.IsIn(StateNames.NormalMovement));
        GameLoop.RunFor(1);
        StandBy(snail, -10);
        for (int blow = 0; blow < 20 && snail.HealthManager.CurrentLifeRatio == 1; blow++)
        {
            Tap(KeyCode.J);
            GameLoop.RunFor(0.2);
        }
        Assert.True(snail.HealthManager.CurrentLifeRatio < 1);
    }

    [Theory]
    [InlineData("Beetle")]
    [InlineData("Wasp")]
    public void ACreatureWindsUpBesideAHeroAndNotInsideHim(string pen)
    {
        var creature = Meet(pen);
        Hero.canBeHit = false;
        for (int attack = 0; attack < 5; attack++)
        {
            Until(() => creature.IsIn(StateNames.FightGoNearPlayer) && creature.FightE.attackSets[0].attacks[0].canBeUsedIn < 0.1f);
            Hero.SetPosition(Hero.GetPosition() with { X = creature.GetPosition().X + creature.GetSpriteDirection() });
            Until(() => creature.IsIn(StateNames.Attack));
            Assert.InRange(float.Abs(creature.GetPosition().X - Hero.GetPosition().X), 4.5f, 20);
        }
    }

    [Fact]
    public void AHeroWhoIsRammedStillDealsTheSpecialBlowHeHolds()
    {
        var beetle = Meet("Beetle");
        Input.Keyboard.Press(KeyCode.K);
        Until(() => LifeLost > 0);
        GameLoop.RunFor(0.4);
        Input.Keyboard.Release(KeyCode.K);
        Until(() => beetle.HealthManager.CurrentLife == 2, 0.6f);
    }

    static void ComeDownOn(AI2DController creature)
    {
        Hero.SetPosition(creature.GetPosition() + new Vector3(-2, 14, 0));
        GameLoop.RunFor(0.1);
        Input.Keyboard.Press(KeyCode.S);
        GameLoop.RunFor(0.04);
        Tap(KeyCode.J);
    }

    [Theory]
    [InlineData("Defend"), InlineData("Peek"), InlineData("Idle")]
    public void ABlowFromAboveTipsTheSnailOver(string pose)
    {
        var snail = Meet("Snail");
        Until(() => snail.IsIn(StateNames.NormalMovement) && snail.CurrentStateInfo.IsName(pose));
        ComeDownOn(snail);
        Until(() => snail.CurrentStateInfo.IsName("GetUp"), 3);
    }

    [Fact]
    public void ABlowFromAboveGetsPastTheGuardsCap()
    {
        var guard = Meet("Guard");
        Until(() => guard.FightE.imAmInFightZone && guard.GetSpriteDirection() < 0);
        guard.stateMachine.TransitionTo(StateNames.Defend);
        ComeDownOn(guard);
        Until(() => guard.HealthManager.CurrentLifeRatio < 1, 1);
    }

    [Fact]
    public void ABeetleFliesUpAtAHeroWhoJumpsOverItAndFallsAgain()
    {
        var beetle = Meet("Leap");
        Until(() => beetle.IsIn(StateNames.NormalMovement));
        StandBy(beetle, -4);
        GameLoop.RunFor(1);
        Assert.True(beetle.IsIn(StateNames.NormalMovement));
        float ground = beetle.GetPosition().Y;
        Hero.SetPosition(beetle.GetPosition() + new Vector3(-2, 14, 0));
        Until(() => LifeLost > 0, 1);
        Assert.True(beetle.GetPosition().Y > ground + 2);
        Until(() => beetle.IsGrounded && beetle.IsIn(StateNames.NormalMovement), 3);
    }

    /// The guard's swinging cap misses a hero who stands very close. For a moment, the cap doesn't cover the guard either.
    [Fact]
    public void HammeringInsideAGuardBeatsIt()
    {
        var guard = Meet("Guard");
        Until(() => guard.IsIn(StateNames.Attack));
        for (float begun = Clock.Now; !guard.IsDead;)
        {
            Assert.True(Clock.Now < begun + 20, "Neither hurts the other");
            StandBy(guard, 0.8f * guard.GetSpriteDirection());
            Tap(KeyCode.J, 0.08, then: 0.16);
        }
    }

    /// If the guard hid for ever, the guard and the hero would both stand at the closed gate for ever.
    [Fact]
    public void AGuardDoesntHideForEverFromAHeroWhoHammersAtTheGate()
    {
        var guard = Meet("Guard");
        Until(() => guard.IsIn(StateNames.Attack));
        StandBy(guard, 9 * guard.GetSpriteDirection());
        Hero.FlipCharacter(true);
        var gate = Hero.GetPosition();
        for (float begun = Clock.Now; LifeLost == 0 && guard.HealthManager.CurrentLifeRatio == 1;)
        {
            Assert.True(Clock.Now < begun + 12, "Neither hurts the other");
            Hero.SetPosition(gate);
            Tap(KeyCode.J, 0.08, then: 0.16);
        }
    }

    [Fact]
    public void AGuardAtAGateStandsInTheWayAndThenStrikes()
    {
        var guard = Meet("GateGuard");
        Until(() => guard.IsIn(StateNames.blockEverything), 30);
        Assert.Equal(1.5f, Until(() => !guard.IsIn(StateNames.blockEverything)), 0.1f);
        Until(() => guard.IsIn(StateNames.Attack), 2);
    }

    [Fact]
    public void TheCallerNeverBlowsWithAGuestBesideHim()
    {
        var caller = Meet("Caller");
        Hero.canBeHit = false;
        for (int call = 0; call < 3; call++)
        {
            Until(() => Foes.Count == 1 + 3, 20);
            Assert.False(GameLoop.RunUntil(() => Foes.Count != 1 + 3, 9));
            foreach (var guest in Foes)
                if (guest != caller.Object) guest.Get<HealthManager>().SetLifeTo(0);
            Until(() => Foes.Count == 1);
        }
        Assert.False(GameLoop.RunUntil(() => caller.IsIn(StateNames.Spawn), 20));           // after three calls, the caller is out of breath and calls no more
        caller.Death();
        Until(() => caller.IsIn(StateNames.Spawn));
    }

    [Fact]
    public void ThornsThatMissMakeNoGarbage()
    {
        Meet("Thistle");
        Hero.DesactivateDamageReceiver(true);
        GameLoop.RunFor(30);                                    // until the pools of its effects are full
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFor(10)));
    }

    [Fact]
    public void EnemiesLeftFarBehindAreRemoved()
    {
        var near = Meet("Beetle");
        var far = EnemiesManager.SpawnEnemy(Creatures.Reference("Beetle").Prefab, near.GetPosition() + new Vector3(540, 0, 0)).Get<AI2DController>();
        Until(() => far.IsDead, 3.1f);
        Assert.False(near.IsDead);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void OnABankABeetleStaysAtTheEdge(int side)
    {
        var wall = Scenes.FindAll<CreaturePen>().OrderBy(pen => pen.Transform.Position.X).Take(2).Aggregate(Vector3.Zero, (sum, pen) => sum + pen.Transform.Position / 2);
        Hero.SetPosition(wall + new Vector3(side * 16, 0, 0));
        Hero.canBeHit = false;
        var above = EnemiesManager.SpawnEnemy(Creatures.Reference("Beetle").Prefab, wall + new Vector3(0, 7, 0)).Get<AI2DController>();
        GameLoop.RunFor(8);
        Assert.Equal((true, 7), (above.nearCliffCheck.AnyCliff, MathF.Round(above.GetPosition().Y - wall.Y)));
    }

    [Fact]
    public void TheThistleDashesAwayFromCloseHeroes()
    {
        var thistle = Meet("Thistle");
        Until(() => thistle.IsIn(StateNames.FightGoNearPlayer));
        StandBy(thistle, -6);
        Until(() => thistle.IsIn(StateNames.Dash), 0.2f);
        GameLoop.RunFor(0.5);
        Assert.InRange(thistle.GetPosition().X - Hero.GetPosition().X, 16, 28);
    }

    [Fact]
    public void TheCallersHornBringsTwoFryAndAFriend()
    {
        var caller = Meet("Caller");
        Until(() => caller.IsIn(StateNames.Spawn));
        Assert.Equal(1.2f, Until(() => Foes.Count > 1), 0.06f);
        Until(() => !caller.IsIn(StateNames.Spawn), 1.2f);
        Assert.Equal([2, 2, 4, 9], Foes.Select(each => each.Get<HealthManager>().maxLife).Order());
        Until(() => LifeLost > 0);
    }

    [Fact]
    public void TheCallerRunsFromCloseHeroes()
    {
        var caller = Meet("Caller");
        caller.FightE.minAttackCooldown = -1;
        Until(() => caller.IsIn(StateNames.FightGeneral));
        StandBy(caller, 8);
        Until(() => Hero.GetPosition().X - caller.GetPosition().X > 22, 2.5f);
    }

    [Fact]
    public void ACallerStruckInTimeCallsNobody()
    {
        var caller = Meet("Caller");
        Until(() => caller.IsIn(StateNames.Spawn));
        StandBy(caller, -5);
        Tap(KeyCode.J);
        GameLoop.RunFor(3);
        Assert.Single(Foes);
    }

    [Theory]
    [InlineData(SpawnEnemiesOnHit.SpawnOnHitType.Cooldown, 2, 2, 4)]
    [InlineData(SpawnEnemiesOnHit.SpawnOnHitType.AfterHitCount, 0, 2, 2)]
    [InlineData(SpawnEnemiesOnHit.SpawnOnHitType.LifePoint, 0, 0, 4)]
    public void FrySpringFromAFoeThatIsHit(SpawnEnemiesOnHit.SpawnOnHitType type, params int[] afterEachHit)
    {
        var host = Meet("Reflex");
        host.Object.With<SpawnEnemiesOnHit>(s =>
        {
            (s.type, s.toSpawn, s.minCountToSpawn, s.maxCountToSpawn) = (type, [Creatures.Reference("Fry")], 2, 2);
            (s.whereSpawnTab, s.spawnEnemiesAfter, s.minSpawnSpeed, s.maxSpawnSpeed) = ([host.Transform], [new() { count = 2 }, new() { count = 4 }], 100, 150);
        });
        foreach (var ((pause, life), young) in new[] { (1.5, 8f), (0.5, 7), (1.1, 1) }.Zip(afterEachHit))
        {
            GameLoop.RunFor(pause);
            host.HealthManager.ApplyDamage(host.HealthManager.CurrentLife - life, null);
            host.OnReceiveDamage(1);
            GameLoop.RunFrames(2);
            Assert.Equal(young, Foes.Count - 1);
        }
    }

    [Fact]
    public void TheArenaOpensAfterThreeWaves()
    {
        guide.GoTo(Array.IndexOf(guide.names, "Waves"));
        var arena = Scenes.FindFirst<EnemySpawnerTrigger>();
        Hero.SetPosition(Hero.GetPosition() with { X = arena.Transform.Position.X });
        foreach (int number in new[] { 3, 2, 2 })
        {
            Until(() => Foes.Count == number && Foes.TrueForAll(each => each.Get<AI2DController>().IsIn(StateNames.FightGeneral)));
            Assert.All(arena.collidersToEnable, gate => Assert.True(gate.Enabled));
            EnemiesManager.singleton.DestroyAllEnemies(EnemiesManager.DestroyType.Enemies);
        }
        Until(() => !arena.collidersToEnable[0].Enabled, 1.2f);
    }

    [Fact]
    public void AHeroBeatenAloneInTheArenaComesBackInsideIt()
    {
        guide.GoTo(Array.IndexOf(guide.names, "Waves"));
        var arena = Scenes.FindFirst<EnemySpawnerTrigger>();
        float left = arena.collidersToEnable[0].Transform.Position.X, right = arena.collidersToEnable[1].Transform.Position.X;
        arena.StartSpawning();
        Hero.SetPosition(Hero.GetPosition() with { X = left + 6 });
        GameLoop.RunFor(2);
        Hero.Death(null);
        GameLoop.RunFor(2.2);
        Tap(KeyCode.Space);
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count > 0);
        Assert.InRange(Hero.GetPosition().X, left, right);
    }

    [Fact]
    public void AFriendShutOutOfTheArenaIsBroughtIn()
    {
        guide.GoTo(Array.IndexOf(guide.names, "Waves"));
        var arena = Scenes.FindFirst<EnemySpawnerTrigger>();
        float left = arena.collidersToEnable[0].Transform.Position.X, right = arena.collidersToEnable[1].Transform.Position.X;
        Hero.SetPosition(Hero.GetPosition() with { X = arena.Transform.Position.X });
        var friend = PlayerNetSpawner.SpawnPlayer(1, new(left - 8, Hero.GetPosition().Y, 0));
        Until(() => arena.started);
        GameLoop.RunFor(0.5);
        Assert.InRange(friend.Transform.Position.X, left, right);
    }

    [Fact]
    public void AnArenaThatWasOffWhenItsLastFoeFellOpensOnceItIsOn()
    {
        guide.GoTo(Array.IndexOf(guide.names, "Waves"));
        var arena = Scenes.FindFirst<EnemySpawnerTrigger>();
        arena.waves = arena.waves[..1];
        arena.StartSpawning();
        Until(() => Foes.Count == 3);
        arena.Enabled = false;
        foreach (var foe in Foes.ToArray()) foe.Get<AI2DController>().Death();
        Until(() => Foes.Count == 0);
        arena.Enabled = true;
        Until(() => !arena.collidersToEnable[0].Enabled, 1.2f);
    }

    [Fact]
    public void TheSunbeamBurnsHeroesInItsWay()
    {
        var glass = Meet("Burning glass");
        Until(() => LifeLost > 0);
        Assert.Equal((4, true), (LifeLost, glass.IsIn(StateNames.LoopAttack)));
    }

    [Fact]
    public void AnEnemySeesOnlyTheLivingEnemiesNearIt()
    {
        Meet("Counting");
        Until(() => Scenes.FindFirst<EnemyVisibility>() != null);
        var eyes = Scenes.FindFirst<EnemyVisibility>();
        Hero.SetPosition(eyes.Transform.Position);
        GameLoop.RunFor(0.5);
        Assert.Equal(Foes.Except([eyes.attachedEnemy]).ToHashSet(), eyes.VisibleObjects.Select(each => each.enemy).ToHashSet());
        eyes.VisibleObjects[0].enemyFight.controller.Death();
        Until(() => eyes.VisibleObjects.Count == 1, 0.2f);
    }
}
