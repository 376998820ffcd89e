using Brondelix.Content;

/// Which attack a walking enemy makes, and how it defends and charges.
public class FoeAttacks : GroundFoeTest
{
    static SceneObject With(params EnemyAttack[] attacks) => Kind((_, fight, _) => fight.attackSets[0].attacks = attacks);

    static List<int> Chosen(EnemyFight fight, int count, bool random) =>
        [.. Enumerable.Range(0, count).Select(_ => { fight.ChooseAttack(-1, -1, random); return Array.IndexOf(fight.attackSets[0].attacks, fight.CurrentAttack); })];

    [Fact]
    public void AttacksComeInTurnAndStartOverAfterAPause()
    {
        var fight = Spawn(With(new(), new(), new()), 100).FightE;
        Assert.Equal([0, 1, 2, 0], Chosen(fight, 4, random: false));
        Wait(1.1f);
        Assert.Equal([0, 1], Chosen(fight, 2, random: false));
    }

    [Fact]
    public void ARandomAttackIsNeverTheLastOneNorOneWithoutAChance()
    {
        var fight = Spawn(With(new(), new() { chanceToHappenRatio = 0 }, new()), 100).FightE;
        Assert.Equal([2, 0, 2, 0], Chosen(fight, 4, random: true));
    }

    [Fact]
    public void TheShortestAttackThatReachesAndHasRestedIsChosen()
    {
        var foe = Spawn(With(new() { Name = "long", rangeBonus = 2 }, new() { Name = "too short", rangeBonus = -6 },
            new() { Name = "short", attackCoolDown = 60 }, new() { Name = "never", chanceToHappenRatio = 0 }), 9);
        hero.SetPosition(new(2, 0, 0));
        Assert.Equal(["short", "long", "long"], Enumerable.Range(0, 3).Select(_ =>
        {
            Until(() => !foe.IsIn(StateNames.Attack));
            Until(() => foe.IsIn(StateNames.Attack));
            return foe.FightE.CurrentAttack.Name;
        }));
    }

    [Fact]
    public void AnAttackIsSeenComingAndThenHurts()
    {
        Wait(1.5f);
        var foe = Spawn(Kind(), 9);
        Until(() => foe.IsIn(StateNames.Attack));
        hero.canBeHit = true;
        hero.SetPosition(new(X(foe) - 3, 0, 0));
        Assert.InRange(Until(() => hero.HealthManager.CurrentLife < 100), 0.85f, 1.05f);
        Until(() => foe.IsIn(StateNames.AfterAttack), 1.5f);
        Assert.Equal((92, false), (hero.HealthManager.CurrentLife, foe.Fight.attackColliders.attackCol.Enabled));
    }

    /// By the time the shot lands, its shooter may have chosen another attack.
    [Fact]
    public void AShotDealsTheDamageOfTheAttackThatSentIt()
    {
        Wait(1.5f);
        var foe = Spawn(With(new EnemyAttack { damageValue = 6, projectile = Shots.Of(Shots.Thorn) }, new EnemyAttack { damageValue = 50 }), 20);
        Peaceful(foe, foe.FightE, null);
        Wait(0.1f);
        hero.canBeHit = true;
        foe.FightE.projectileSpawnOffset = new(0, 4, 0);
        foe.SetFaceTarget(hero.GetRigidPosition());
        foe.FightE.ChooseAttack(0, -1, false);
        Assert.NotNull(foe.FightE.SpawnProjectile(0, Vector2.Zero));
        foe.FightE.ChooseAttack(1, -1, false);
        Until(() => hero.HealthManager.CurrentLife < 100, 3);
        Assert.Equal(94, hero.HealthManager.CurrentLife);
    }

    [Fact]
    public void AFoeAskedToAttackUsesAnyAttackItHas()
    {
        var foe = Engaged(Kind((_, fight, _) => (fight.minAttackCooldown, fight.attackSets) = (-1, [new() { type = EnemyAttackSetType.Distance, attacks = [new() { Name = "Spit" }] }])));
        Send(foe, StateNames.Attack);
        Assert.Equal("Spit", foe.FightE.CurrentAttack.Name);
    }

    [Fact]
    public void AnAttackWithoutItsClipStillEnds()
    {
        var foe = Engaged(Kind(Peaceful));
        foe.Animator.Enabled = false;
        Send(foe, StateNames.Attack);
        Assert.InRange(Until(() => foe.IsIn(StateNames.AfterAttack)), 0.38f, 0.46f);
    }

    [Fact]
    public void NoBlowStopsAnArmouredLeapBeforeItLands()
    {
        var foe = Engaged(Kind((_, fight, _) => (fight.minAttackCooldown, fight.stunLimit) = (-1, 3)));
        FightTest.Load(hero, new PlayerAttack { damageValue = 1, ForceApplied = new(60, 0), stunDuration = 0.1f });
        Send(foe, StateNames.Attack);
        Wait(0.1f);
        foe.SetPosition(new(X(foe), 4, 0));
        FightTest.Swing(FightTest.Weapon<FightCollider>(hero, Layers.PlayerFightCollider));
        Until(() => foe.HealthManager.CurrentLife < 9, 0.2f);
        Assert.Equal((false, true), (foe.IsGrounded, foe.IsIn(StateNames.Attack)));
        Until(() => foe.IsGrounded, 1);
        Until(() => foe.IsIn(StateNames.AfterAttack), 0.1f);
    }

    AI2DController Guard() => Engaged(Kind((_, fight, machine) =>
    {
        (fight.randomlyDefend, fight.minAttackCooldown) = (1, -1);
        (machine.defend.defendBreakIsPermanent, machine.defend.permanentBreakAfter) = (true, 2);
    }));

    static bool DefendsAgainst(AI2DController guard, float x)
    {
        EventManager.SendMessage(new Vector3(x, 0, 0), CustomMessage.PlayerAttack);
        return guard.IsIn(StateNames.Defend);
    }

    [Fact]
    public void AFoeDefendsAgainstNearBlowsFromTheFront()
    {
        var guard = Guard();
        Assert.Equal([false, false, true], new[] { 12f, -20, 0 }.Select(x => DefendsAgainst(guard, x)));
        Wait(1.8f);
        guard.SendMessageToStateMachine(EnemyStateMachineMessage.HitReceived, hero.Transform);
        Assert.Equal(1, Until(() => !guard.IsIn(StateNames.Defend)), 0.05f);

        Assert.False(DefendsAgainst(guard, 0), "The guard defends again at once, and so would never strike back");
        Wait(1);
        Assert.True(DefendsAgainst(guard, 0));
        hero.SetPosition(new(12, 0, 0));
        guard.SendMessageToStateMachine(EnemyStateMachineMessage.HitReceived, hero.Transform);
        Assert.False(guard.IsIn(StateNames.Defend));
    }

    [Fact]
    public void ABrokenDefenceRecoversOnlyOnce()
    {
        var guard = Guard();
        foreach (bool recovers in new[] { true, false })
        {
            Assert.True(DefendsAgainst(guard, 0));
            guard.SendMessageToStateMachine(EnemyStateMachineMessage.BreakDefend, null);
            Assert.False(DefendsAgainst(guard, 0));
            Wait(3);
            Assert.Equal(recovers, guard.FightE.CanDefend);
        }
    }

    [Fact]
    public void AChargeIntoAWallLeavesAFoeDizzyButNoFaster()
    {
        var foe = Engaged(Kind(Peaceful));
        Floor(-14, -12, top: 20, thick: 20);
        float speed = foe.runSpeed;
        Send(foe, StateNames.charge);
        Until(() => foe.IsIn(StateNames.chargeStun));
        Stunner.Stun(foe, 1, 1);
        Assert.InRange(Until(() => !foe.IsIn(StateNames.chargeStun)), 3, 4);
        Assert.Equal(speed, foe.runSpeed, 0.01f);
        Assert.True(foe.FightE.isInterruptible);
    }

    [Fact]
    public void ACarryingAttackEndsWhereItsTargetStands()
    {
        var kind = Kind(Peaceful).With<EnemyGroundGoToTargetAttackState_Holder>(holder =>
        {
            (holder.parentTag, holder.myTag) = (StateNames.Base, "Rush");
            (holder.state.movementType, holder.state.offsetTargetPosition, holder.state.speedRatio) = (EnemyGroundGoToTargetAttackState.MovementType.OnlyX, new(3, 0), 2);
        });
        var foe = Engaged(kind.With<AdditionalStates>(more => more.allNewStates = [kind.Get<StateHolder>()]));
        Send(foe, "Rush", hero);
        Until(() => !foe.IsIn("Rush"));
        Assert.InRange(X(foe), 2, 3);
    }

    class Script : ScriptMachine
    {
        public override void OnFrame() => Get<EnemyFSMStateMachine>().controlledByFSM.CurrentAction = EnemyControlledByFSM.Actions.AttackClosestPlayer;
    }

    [Fact]
    public void AScriptedEnemyWalksUpAndAttacksWhileItsScriptRests()
    {
        var foe = Spawn(Kind<EnemyFSMStateMachine>().With<Script>(), 30);
        Until(() => foe.IsIn(StateNames.Attack));
        Assert.False(foe.Get<Script>().Enabled);
        Assert.InRange(X(foe), -10, 10);
        Until(() => foe.Get<Script>().Enabled, 2);
        Assert.InRange(Until(() => foe.IsIn(StateNames.Attack)), 0.9f, 4);
    }

    /// The hero hammers at the air, with his back to the beetle. Such blows mustn't keep it from attacking.
    [Fact]
    public void ABeetleStrikesAHammeringHeroFromBehind()
    {
        var foe = Engaged(Kind((body, _, _) => body.Object.With<Helmet>(h => h.waryTime = 2)));
        Tap(KeyCode.A, 0.05f);
        for (float begin = Clock.Now; Clock.Now < begin + 3 || !foe.IsIn(StateNames.Attack);)
        {
            Assert.True(Clock.Now < begin + 12, "It waits for ever");
            Tap(KeyCode.J, 0.05f);
            Wait(0.2f);
        }
    }
}
