/// The yard of fights, with all its drawings, effects and shots.
public class FightYardTests : PlayTest
{
    readonly YardGuide guide;

    /// <summary>
    /// Reads the list at each use, so it needs a spawned player; the constructor waits for one
    /// before any test runs.
    /// </summary>
    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];

    public FightYardTests()
    {
        GlobalParam.GlobalGameParam = null;                     // null, so that the scene loads the game's real settings and effects
        Scenes.Load("FightYard");
        guide = Scenes.FindFirst<YardGuide>();
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 5));
        GameLoop.RunFor(1.5);
    }

    /// Goes to a station, and returns the first dummy ahead.
    HealthManager GoTo(string station, float ahead = 0)
    {
        guide.GoTo(Array.IndexOf(guide.names, station));
        // Taken before the step ahead, so the search starts from the station itself. A dummy that
        // the hero was moved past still counts, as with the 39 units of the allocation test.
        float x = Hero.GetPosition().X;
        Hero.SetPosition(Hero.GetPosition() + new Vector3(ahead, 0, 0));
        GameLoop.RunFor(0.2);
        return Scenes.FindAll<DummyMachine>().Where(dummy => dummy.Transform.Position.X > x).MinBy(dummy => dummy.Transform.Position.X).Get<HealthManager>();
    }

    static bool IsHurt(HealthManager life) => life.CurrentLifeRatio < 1;

    [Fact]
    public void EverythingThatShouldHurtTheHeroDoes()
    {
        foreach (var (station, ahead) in new[] { ("Brawl", 12), ("Berries", 0), ("Thorns", 0), ("Apples", 0), ("Burrs", 19), ("Traps", 15) })
        {
            // Life is filled before each station, so that IsHurt can only be true through a loss
            // at this one. The message of the check names the station that failed.
            Hero.HealthManager.SetFullLife();
            GoTo(station, ahead);
            Assert.True(GameLoop.RunUntil(() => IsHurt(Hero.HealthManager), 7), station);     // a foe that was far away takes a while to wake
            GoTo("Dummies");
            GameLoop.RunFor(1);
        }
        // Kept in a variable, so that the check looks at this hero whatever the list of players
        // holds after his death.
        var hero = Hero;
        GoTo("Traps", 38);
        Assert.True(hero.IsDead);
    }

    [Theory]
    [InlineData("SpawnExplosion", null), InlineData("SpawnPlayerAttackFx", "up360")]
    public void AnEffectFromAClipDealsTheHerosBlowOnce(string call, string shape)
    {
        var dummy = GoTo("Dummies");
        Hero.SetPosition(Hero.GetPosition() with { X = dummy.Transform.Position.X - 5 });
        FightTest.Load(Hero, new PlayerAttack { damageValue = 1 });
        int hits = 0;
        EventManager.AddListener(CustomMessage.PlayerHitEnemy, _ => hits++);
        for (int round = 1; round <= 3; round++)                // the last explosion comes from the pool: it was used before
        {
            Members.TryCall(Hero.AnimationEventHandler, call, shape);
            GameLoop.RunFor(1.2);
            // After round 2, for example, exactly two hits must have been counted: a blow that
            // strikes twice fails as surely as one that misses. The hero's own life must stay
            // full.
            Assert.Equal((round, true, false), (hits, IsHurt(dummy), IsHurt(Hero.HealthManager)));
        }
        // Once the effects are over, no FightCollider outside the hero's own transforms may still
        // name him as its attachedGameObject.
        Assert.DoesNotContain(Scenes.FindAll<FightCollider>(), blow => blow.attachedGameObject == Hero.Object && !blow.Transform.IsWithin(Hero.Transform));
    }

    [Fact]
    public void AppleBeamAndSeekersHurtTheDummies()
    {
        var dummy = GoTo("Apple", 5);
        Tap(KeyCode.J);
        Assert.True(GameLoop.RunUntil(() => IsHurt(dummy), 2));

        dummy = GoTo("Sunbeam");
        Tap(KeyCode.L, 1);
        GameLoop.RunFor(0.1);
        Assert.True(IsHurt(dummy));
        // The key was let go 0.1 s ago, and by now no beam may still be on.
        Assert.DoesNotContain(Scenes.FindAll<LaserWithInput>(), laser => laser.IsOnAndActive);

        dummy = GoTo("Seekers");
        // No key is pressed here: the seekers have to find the dummy by themselves.
        Assert.True(GameLoop.RunUntil(() => IsHurt(dummy), 3));
    }

    [Fact]
    public void AHitEndsADummysRam()
    {
        var dummy = GoTo("Dummies").Get<DummyMachine>();
        // An attack that the dummy already has is kept; a plain one is made only if there is none.
        dummy.attack ??= new();
        dummy.TransitionTo(StateNames.Attack);
        GameLoop.RunFor(0.1);
        // Only the animation is changed, not the state, so the Attack state has to notice the hit
        // and end by itself.
        dummy.Get<AI2DController>().AnimatorPlay("Hit");
        double took = 0;
        // Counts game time in steps of 0.02 s until the state ends: 15 passes make about 0.3. The
        // cap of 2 lies outside the accepted range, so a ram that never ends fails, and so does
        // one that stops at once.
        for (; dummy.IsStateActive(StateNames.Attack) && took < 2; took += 0.02) GameLoop.RunFor(0.02);
        Assert.InRange(took, 0.1, 0.8);
    }

    [Fact]
    public void ABeatenDummyComesBackAndSparksKeepTheirSize()
    {
        var dummy = GoTo("Dummies", 8);
        var home = dummy.Transform.Position;
        // The second life shows that a dummy which has come back can be beaten and come back once
        // more.
        for (int life = 0; life < 2; life++)
        {
            for (int i = 0; i < 6 && !dummy.controller.IsDead; i++)
            {
                // The hero is set 4 units to the left before each blow, so that a dummy which has
                // moved is still in reach. Six blows are the limit, and the loop stops as soon as
                // the dummy is dead.
                Hero.SetPosition(dummy.Transform.Position with { Z = 0 } - new Vector3(4, 0, 0));
                Tap(KeyCode.J);
                GameLoop.RunFor(0.45);
            }
            Assert.True(dummy.controller.IsDead);
            Assert.True(GameLoop.RunUntil(() => !dummy.controller.IsDead, 4));
            GameLoop.RunFor(0.3);
            Assert.Equal(1, dummy.CurrentLifeRatio);
            Assert.Equal(home.X, dummy.Transform.Position.X, 0.1f);
        }
        Controller2DFightComponent.SpawnDamageFx("HitByPlayer", Hero.Transform, 4, ((Custom2DController)dummy.controller).damageReceiverCollider, dummy.Transform);
        GameLoop.RunFor(0.05);
        // Single also demands that exactly one spark is active, so sparks left over from the blows
        // above would fail the test.
        Assert.Equal(1, Scenes.FindAll<ChangeParticleSystem>().Single(spark => spark.IsOnAndActive).Transform.LocalScale.Y);
    }

    /// <summary>
    /// The dummy's middle is set half its length plus `away` from the hero. With 2 it lies 32 ahead
    /// and the near end 2 ahead; with -1 the hero stands 1 unit inside the body.
    /// </summary>
    [Theory, InlineData(2), InlineData(-1)]
    public void ALongBodySparksWhereItIsStruck(float away)
    {
        const float length = 60, near = 4;
        var dummy = GoTo("Dummies", 8);
        var body = ((Custom2DController)dummy.controller).damageReceiverCollider;
        ((BoxCollider)body).size = new(length, 8);
        dummy.Transform.Position = Hero.Transform.Position + new Vector3(length / 2 + away, 0, 0);
        Controller2DFightComponent.SpawnDamageFx("HitByPlayer", Hero.Transform, 4, body, dummy.Transform);
        GameLoop.RunFor(0.05);
        float spark = Scenes.FindAll<ChangeParticleSystem>().Single(s => s.IsOnAndActive).Transform.Position.X;
        // The spark must lie between -4 and 6 for the first case, and between -4 and 3 for the
        // second. One placed at the body's middle, 32 or 29 units off, would fail.
        Assert.InRange(spark - Hero.Transform.Position.X, -near, away + near);
    }

    [Fact]
    public void AHitWithAllItsEffectsAllocatesUnderTwoKilobytes()
    {
        GoTo("Dummies", 39);
        foreach (var dummy in Scenes.FindAll<DummyMachine>())
            if (dummy.Transform.Position.X > Hero.GetPosition().X + 20) dummy.Object.Active = false;       // these still fill the pools of their shots, which takes memory that the test would count
        var weapon = FightTest.Weapon<FightCollider>(Hero, Layers.PlayerFightCollider);
        weapon.Transform.Position = Hero.GetPosition() + new Vector3(0, 3, 0);
        weapon.Get<BoxCollider>().size = new(4, 4);
        FightTest.Load(Hero, new PlayerAttack { damageValue = 1, stunValue = 9, stunDuration = 0.05f, stunPhysicDuration = 0.05f });
        int hits = 0;
        EventManager.AddListener(CustomMessage.PlayerHitEnemy, _ => hits++);
        // Measures what the current thread allocates while the game runs, with or without a blow.
        // The counter only grows, so a garbage collection in between doesn't disturb the
        // difference.
        long BytesOfASecond(bool strikes)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            if (strikes) FightTest.Swing(weapon);
            GameLoop.RunFrames(strikes ? 54 : 60, 1 / 60.0);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // Three blows go first, so that pools and other things made on first use are there before
        // the measured one.
        for (int i = 0; i < 3; i++) BytesOfASecond(strikes: true);
        // The quiet run is subtracted to leave the cost of the blow alone: 5000 bytes with it and
        // 3500 without make 1500, which passes.
        Assert.InRange(BytesOfASecond(strikes: true) - BytesOfASecond(strikes: false), 0, 2047);
        // Three blows to warm up and one measured. Without this count, a weapon that missed would
        // look cheap and pass.
        Assert.Equal(4, hits);
    }

    [Fact]
    public void TheCameraLeadsALongCrushAndIsGivenBack()
    {
        var (camera, ground) = (PlayerCamera.singleton, Hero.GetPosition());
        var offset = camera.RuntimeOffset;
        Hero.SetPosition(ground + new Vector3(0, 30, 0));
        GameLoop.RunFor(0.1);
        Hero.PlayerController.FightP.ForceAttack(0, (int)PlayerAttackSetType.Crush);
        // The offset has to drop by more than 1 during the fall from 30 units up, and must be back
        // within 0.001 of its old value two seconds later.
        Assert.True(GameLoop.RunUntil(() => camera.RuntimeOffset.Y < offset.Y - 1, 1));
        GameLoop.RunFor(2);
        Assert.Equal(0, Vector3.Distance(offset, camera.RuntimeOffset), 0.001f);
    }
}
