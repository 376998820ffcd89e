/// The effects of a hit on its victim, and when they come.
public class BeingHit : FightTest
{
    static readonly PlayerAttack jab = new() { damageValue = 2, ForceApplied = new(60, 0), stunDuration = 0.1f, stunPhysicDuration = 0.1f };

    [Theory]
    [InlineData(true, 3, 0.07f)]
    [InlineData(false, 2, 0.14f)]                       // a foe is pushed later, because the blow first freezes it for a moment
    public void AHitIsHeardAtOnceThenHurtsAndThenPushes(bool ofHero, int frames, float later)
    {
        Ambush(new() { damageValue = 5, ForceApplied = new(300, 0) }, out var claw);
        Custom2DController victim = ofHero ? hero : Foe(8);
        Load(hero, jab);
        sounds.Clear();
        Open(ofHero ? claw : weapon);
        Assert.True(GameLoop.RunUntil(() => sounds.Contains(ofHero ? "Enemy_Hit_Player" : "HitBy_PC_RK"), 1));
        int contact = Clock.Frame;
        Assert.True(GameLoop.RunUntil(() => Lost(victim) > 0, 1));
        Assert.Equal(frames, Clock.Frame - contact);
        Assert.True(victim.IsAnimatorStateWithTagActive("Hit"));
        float hurt = Clock.Now;
        Assert.True(GameLoop.RunUntil(() => victim.RigidB2D.Velocity.X > 0.5f, 1));
        Assert.Equal(later, Clock.Now - hurt, 0.03f);
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void AHitHurtsEquallySoonAtAnyFrameRate(int rate)
    {
        var foe = Foe(8);
        Load(hero, jab);
        GameLoop.RunFrame(1.0 / rate);
        float open = Clock.Now;
        Open(weapon);
        Assert.True(GameLoop.RunUntil(() => Lost(foe) > 0, 1, 1.0 / rate));
        Assert.Equal(0.055f, Clock.Now - open, 0.015f);
    }

    [Fact]
    public void ArmourOfThreeBreaksOnTheFourthHitAndGrowsBack()
    {
        var foe = Foe(8, (_, fight) => fight.stunLimit = 3);
        var (pushes, stunned) = (new List<float>(), new List<bool>());
        for (int hit = 1; hit <= 4; hit++)
        {
            float fastest = 0;
            bool wasStunned = false;
            Strike(jab, 0.05f);
            for (int i = 0; i < 27; i++, Frame())
                (fastest, wasStunned) = (float.Max(fastest, foe.RigidB2D.Velocity.X), wasStunned || foe.stateMachine.IsStateActive(StateNames.Stun));
            pushes.Add(fastest);
            stunned.Add(wasStunned);
            Assert.Equal(2 * hit, Lost(foe));
        }
        Assert.Equal([false, false, false, true], stunned);
        Assert.Equal(0.5f, pushes[0] / pushes[3], 0.06f);
        Wait(2);
        Assert.Equal((false, 0), (foe.Fight.isStunnable, foe.Fight.stunDamageReceived));
    }

    [Fact]
    public void AStunningBlowStopsTheAttackerOnlyForAMoment()
    {
        Foe(8);
        Strike(jab);
        Assert.True(hero.Frozen);
        Wait(0.15f);
        Assert.Equal((false, 1), (hero.Frozen, hero.Animator.speed));
    }

    [Fact]
    public void AShotFreezesNobodyWhenItLands()
    {
        var foe = Foe(8);
        var shot = Weapon<FightCollider>(hero, Layers.PlayerFightCollider);
        Load(hero, jab);
        Swing(shot);
        Assert.Equal((2, false, false), (Lost(foe), hero.Frozen, foe.Frozen));
    }

    [Fact]
    public void AStunLastsLongerWithDistanceAndMayReachEverybody()
    {
        AI2DController near = Foe(2), far = Foe(90), immune = Foe(95, (c, _) => c.canBeStunned = false);
        (GlobalGameParam.singleton.stunDurationBonusPerUnitSize, GlobalGameParam.singleton.stunAll) = (1, true);
        static bool IsStunned(Custom2DController victim) => victim.stateMachine.IsStateActive(StateNames.Stun);
        Stunner.ApplyStun(near, new() { stunDuration = 0.3f }, hero.Transform);
        Wait(2.2f);
        Assert.Equal((true, false, false), (IsStunned(near), near.Frozen, IsStunned(far)));
        Wait(0.2f);
        Assert.False(IsStunned(near));
        Stunner.ApplyStun(near, new() { stunDuration = 0.3f, stunEveryBody = true }, hero.Transform);
        Assert.Equal([true, true, false], new[] { near, far, immune }.Select(IsStunned));
    }

    [Theory]
    [InlineData(100, "Hit")]
    [InlineData(700, "JumpHit")]
    public void OnlyAStrongLiftTakesAFoeOffItsFeet(float lift, string shown)
    {
        var foe = Foe(8);
        Strike(new() { damageValue = 1, ForceApplied = new(0, lift) }, 0.3f);
        Assert.True(foe.IsAnimatorStateWithNameActive(shown));
        Assert.Equal(shown == "JumpHit", foe.GetRigidPosition().Y > 2);
    }

    [Fact]
    public void AHeroIsSafeForHalfASecondAndEachWoundIsReportedOnce()
    {
        Ambush(new() { damageValue = 8 }, out var claw);
        var told = new List<(SceneObject, float)>();
        EventManager.AddListener(CustomMessage.PlayerHit, hit => told.Add((((FightComponent.HitInfo)hit).victim, ((FightComponent.HitInfo)hit).damageValue)));
        int wounds = 0;
        hero.OnReceiveHit += () => wounds++;
        for (int i = 0; i < 3; i++)
        {
            Swing(claw);
            Wait(0.2f);
        }
        Assert.Equal([(hero.Object, 8), (hero.Object, 8)], told);
        Assert.Equal((16, 2), (Lost(hero), wounds));
    }

    [Theory, InlineData(KeyCode.J), InlineData(KeyCode.K)]
    public void AHitEndsABlowAndForgetsTheNextPress(KeyCode next)
    {
        Ambush(new() { damageValue = 8, ForceApplied = new(300, 0) }, out var claw);
        int blows = 0;
        EventManager.AddListener(CustomMessage.PlayerAttack, _ => blows++);
        Tap(KeyCode.J, then: 0.05);
        Tap(next, then: 0.05);
        Swing(claw);
        Wait(1);
        Assert.Equal(1, blows);
    }

    [Theory]
    [InlineData(null, 3, 100, 10)]
    [InlineData(SpecialRules.RuleType.DeadSoulBreakSpecialRule, 1, 100, 10)]
    [InlineData(SpecialRules.RuleType.DeadSoulBreakSpecialRule, 3, 100, 5)]
    [InlineData(SpecialRules.RuleType.OneShotSpecialRule, 1, 14, 14)]
    [InlineData(SpecialRules.RuleType.OneShotSpecialRule, 1, 15, 10)]
    public void RulesChangeTheDamage(SpecialRules.RuleType? rule, int players, float life, float lost)
    {
        var foe = Foe(8, (c, _) => c.Get<HealthManager>().maxLife = life);
        if (rule is { } active) SpecialRules.singleton.EnableNewRule(active);
        Load(hero, new PlayerAttack { damageValue = 10 });
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.SetActive(slot.index < players);
        Swing(weapon);
        Assert.Equal(lost, Lost(foe));
    }

    [Fact]
    public void AnArmouredFoeThatIsBusyMayStrikeBackInsteadOfFlinching()
    {
        var foe = Foe(8, (c, fight) => (fight.stunLimit, fight.randomlyCounterAttackOnHit, c.Get<DummyMachine>().attack) = (3, 1, new()));
        Load(hero, jab);
        Open(weapon);
        foe.StartFreezeCoroutines(1, 1, 0, false);
        Wait(0.1f);
        Assert.True(foe.stateMachine.IsStateActive(StateNames.Attack));
    }

    [Fact]
    public void ATooStrongPushIsWeakenedAndLastsLonger()
    {
        GlobalGameParam.singleton.maxHitForceMagnitude = 10;
        var (force, duration) = (new Vector2(20, 0), 0.25f);
        hero.Fight2D.GetRealForceDuration(ref force, ref duration);
        Assert.Equal((new(10, 0), 1), (force, duration));
    }

    [Fact]
    public void AVictimMayVanishInTheMiddleOfAHit()
    {
        var foe = Foe(8);
        Load(hero, jab);
        Open(weapon);
        Frame();
        EngineObject.Destroy(foe.Object);
        Wait(0.5f);
        Assert.Equal(0, Lost(foe));
    }
}
