using Brondelix.Content;

/// Tests which characters a blow hits, and how often.
public class Hitting : FightTest
{
    [Theory]
    [InlineData(10)]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(240)]
    public void OnePressMakesOneSoundAndOneWoundPerVictimAtAnyFrameRate(int rate)
    {
        AI2DController[] foes = [Foe(3.5f), Foe(5)];
        Press(KeyCode.J);
        GameLoop.RunFrames(1, 1.0 / rate);
        Release(KeyCode.J);
        GameLoop.RunFrames(2 * rate, 1.0 / rate);
        Assert.Equal([2, 2], foes.Select(Lost));
        Assert.Equal(2, sounds.Count(name => name == "HitBy_PC_RK"));
    }

    [Theory, InlineData(10), InlineData(30), InlineData(144)]
    public void EachOfTwoHeroesHitsAFoeOnce(int rate)
    {
        var friend = Make("Borrak", new(-2, 0, 0));
        Wait(1);
        var other = Weapon<FightCollider>(friend, Layers.PlayerFightCollider);
        var foe = Foe(8);
        Load(hero, new PlayerAttack { damageValue = 3 });
        Load(friend, new PlayerAttack { damageValue = 5 });
        Open(weapon);
        Open(other);
        GameLoop.RunFrames(rate, 1.0 / rate);
        Assert.Equal(8, Lost(foe));
    }

    [Fact]
    public void AFoeBeatenByTwoHeroesAtOnceCountsOnce()
    {
        var friend = Make("Borrak", new(-2, 0, 0));
        Wait(1);
        var other = Weapon<FightCollider>(friend, Layers.PlayerFightCollider);
        var slots = PlayerNetSpawner.hardwareController;
        (slots[0].spawnedPlayer, slots[1].spawnedPlayer) = (hero, friend);
        var foe = Foe(8);
        foreach (var one in new CustomBehavior[] { hero, friend }) Load(one, new PlayerAttack { damageValue = 100 });
        Open(weapon);
        Open(other);
        Wait(1);
        Assert.Equal((true, 1), (foe.IsDead, slots.Sum(slot => slot.perMapStatistics.TotalEnemiesKilled)));
    }

    [Fact]
    public void ABossWhoSitsDownInsteadOfDyingCountsOnce()
    {
        var slot = PlayerNetSpawner.hardwareController[0];
        slot.spawnedPlayer = hero;
        var boss = Foe(8, (body, fight) => (body.canDie, fight.canReceiveDamageCooldown) = (false, 0.1f));
        void Beat()
        {
            for (int i = 0; i < 3; i++) Strike(new() { damageValue = 100 }, 0.3f);
        }

        Beat();
        SceneBuilding.Place("Shot", 8, 1).OnLayer(Layers.PlayerFightCollider).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(60, 2), true))
            .With<DamageTrigger>(t => (t.layers, t.damage, t.Owner) = (LayerMask.Of(Layers.EnemyDamageReceiver), 5, hero));
        Wait(1.2f);
        boss.HealthManager.SetFullLife();                       // he gets up again
        Beat();
        Assert.Equal((0f, 1), (boss.HealthManager.CurrentLife, slot.perMapStatistics.TotalEnemiesKilled));
        boss.Object.Active = false;
        boss.Object.Active = true;                              // another foe comes out of the pool
        Wait(0.2f);
        Beat();
        Assert.Equal(2, slot.perMapStatistics.TotalEnemiesKilled);
    }

    [Fact]
    public void HeroesAndTheFoesTheyRideDontHurtEachOther()
    {
        var steered = Ambush(new() { damageValue = 5 }, out var claw);
        steered.isControlled = true;
        Load(hero, new PlayerAttack { damageValue = 3 });
        steered.SetPosition(new(8, 0, 0));
        Swing(weapon);
        Swing(claw);
        Wait(0.5f);
        Assert.Equal((0, 0), (Lost(hero), Lost(steered)));
    }

    [Fact]
    public void SlowFramesDontHitAVictimTwice()
    {
        var foe = Foe(8, (_, fight) => fight.canReceiveDamageCooldown = 0.05f);
        weapon.stayCooldown = 0.02f;
        Load(hero, new PlayerAttack { damageValue = 2 });
        Open(weapon);
        GameLoop.RunFrames(15, 0.1);
        Assert.Equal(2, Lost(foe));
    }

    [Fact]
    public void LaterVictimsTakeLessDamageUnlessHitInTheSameStep()
    {
        weapon.damageDilution = true;
        AI2DController[] row = [Foe(40), Foe(50), Foe(60)];
        Load(hero, new PlayerAttack { damageValue = 10 });
        Open(weapon);
        foreach (var foe in row)
        {
            foe.SetPosition(new(X(foe) / 5, 0, 0));
            Wait(0.3f);
        }
        Assert.Equal([10, 7.5, 6.7], row.Select(foe => Math.Round(Lost(foe), 1)));

        weapon.Get<Collider>().Enabled = false;
        foreach (var foe in row) foe.HealthManager.SetFullLife();
        Wait(0.3f);
        Swing(weapon);
        Assert.Equal([10, 10, 10], row.Select(Lost));
    }

    [Fact]
    public void VictimsHitTogetherEachFlyTheirOwnWay()
    {
        AI2DController left = Foe(-8), right = Foe(8);
        Strike(new() { damageValue = 1, ForceApplied = new(200, 0) }, 0.8f);
        Assert.True(X(left) < -11, $"{X(left)}");
        Assert.Equal(-X(left), X(right), 0.1f);
    }

    [Theory]
    [InlineData(Layers.LevelDesign, 0, 0)]
    [InlineData(Layers.SlideZone, 0, 3)]
    [InlineData(Layers.EnemyDamageReceiver, 4.99f, 3)]
    [InlineData(Layers.EnemyDamageReceiver, 5, 0)]
    public void ZonesAndFoesFarBehindAreNotHit(int layer, float depth, float lost)
    {
        var foe = Foe(8, (c, _) => c.damageReceiverCollider.Object.At(0, 0, depth).OnLayer(layer));
        weapon.zCondition.active = true;
        Strike(new() { damageValue = 3 });
        Assert.Equal(lost, Lost(foe));
    }

    [Fact]
    public void AShieldCoversThoseBehindItAndAHeavyBlowBreaksIt()
    {
        AI2DController guard = Foe(8, (c, _) => c.Get<DummyMachine>().defends = true), behind = Foe(40), opposite = Foe(-40);
        Load(hero, new PlayerAttack { damageValue = 3 });
        Open(weapon);
        Wait(0.2f);
        behind.SetPosition(new(14, 0, 0));
        opposite.SetPosition(new(-14, 0, 0));
        Wait(0.6f);
        Assert.Equal((0, 0, 3), (Lost(guard), Lost(behind), Lost(opposite)));
        Assert.Single(sounds, "Enemy_Hit_Defend_IA");
        Assert.True(guard.stateMachine.IsStateActive(StateNames.Defend));

        weapon.Get<Collider>().Enabled = false;
        Wait(0.3f);
        hero.Fight.CurrentAnimAttackSetIndex = (int)PlayerAttackSetType.StandHeavy;
        Swing(weapon);
        Assert.Equal((0, false), (Lost(guard), guard.stateMachine.IsStateActive(StateNames.Defend)));
    }

    [Fact]
    public void AHeroReboundsFromAShield()
    {
        Foe(5, (c, _) => c.Get<DummyMachine>().defends = true);
        Tap(KeyCode.J);
        Assert.True(GameLoop.RunUntil(() => hero.IsAnimatorStateWithNameActive("BreakAttack"), 1));
        float from = At.X;
        Wait(0.5f);
        Assert.True(At.X < from - 1, $"{from} to {At.X}");
    }

    [Fact]
    public void AWeaponCanHitAgainAndAgainButNotACheapOne()
    {
        var foe = Foe(8);
        var cheap = Weapon<CheapFightCollider>(hero, Layers.PlayerFightCollider);
        weapon.onlyHitOneTimePerTarget = cheap.onlyHitOneTimePerTarget = false;
        Load(hero, new PlayerAttack { damageValue = 1 });
        Swing(cheap, 1.5f);
        Assert.Equal(1, Lost(foe));
        Swing(weapon, 1.5f);
        Assert.InRange(Lost(foe), 5, 6);
    }

    [Fact]
    public void AWeakSpotPassesHitsOnFromItsLayersOnly()
    {
        var foe = Foe(60);
        var spot = SceneBuilding.Place("Spot", 8, 3).With<RigidBody>(b => b.IsKinematic = true).With<CircleCollider>(c => c.IsTrigger = true)
            .With<DamageReceiver>(r => r.fightComp = foe.Fight).Get<DamageReceiver>();
        Strike(new() { damageValue = 3 });
        Wait(0.1f);
        spot.shouldBeHitBy = LayerMask.Of(Layers.PlayerFightCollider);
        Swing(weapon);
        Assert.Equal(3, Lost(foe));
    }

    [Fact]
    public void AFriendIsShovedAndNotHurt()
    {
        var friend = Foe(8, (c, _) => c.damageReceiverCollider.Tag = HitCollider.PushedByAlliesTag);
        Strike(new() { damageValue = 5, ForceApplied = new(100, 0) }, 0.2f);
        Assert.True(friend.GetRigidPosition() is { X: > 8.5f, Y: > 1 }, $"{friend.GetRigidPosition()}");
        Assert.Equal(0, Lost(friend));
    }

    [Fact]
    public void BlowsThatAreStillLockedAreSkipped()
    {
        new SceneObject("Hud").Add<PlayerUI>();
        GlobalGameplayManager.singleton.InitComboInfos();
        GlobalGameplayManager.singleton.GetComboInfo()[hero.GetIdPlayerUI_ID()].unlockedComboThresholdCount = 1;
        var row = new PlayerAttacksSet { attacks = [new(), new() { comboMeterThresholdCountNeeded = 2 }, new() { comboMeterThresholdCountNeeded = 1 }] };
        Assert.Equal((2, row.attacks[2], row.attacks[2], row.attacks[0]),
            (row.GetAttacksLenght(hero), row.GetAttackAtIndex(hero, 1), row.GetLastAttack(hero), row.GetAttackAtIndex(hero, 2)));
    }

    [Fact]
    public void AnAttackRestsForItsWholeCooldownEveryTime()
    {
        var attack = new EnemyAttack { attackCoolDown = 1.5f };
        attack.AttackUsed();
        Wait(0.5f);
        attack.AttackUsed();
        Wait(1.4f);
        Assert.False(attack.CanBeUsed());
        Wait(0.15f);
        Assert.True(attack.CanBeUsed());
    }

    [Fact]
    public void OnlyOneOfSeveralFoesCountsAsABlowsFirstHit()
    {
        Foe(8);
        Foe(15);
        var firsts = new List<bool>();
        EventManager.AddListener(CustomMessage.PlayerHitEnemy, _ => firsts.Add(!hero.Fight.HitSomethingThisAttack));
        Strike(new() { damageValue = 1 });
        Assert.Equal([true, false], firsts);
    }
}
