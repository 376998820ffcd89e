using Brondelix.Content;
using static BearAttackState;

/// Tricks of bosses that other enemies can't do.
public class BossTricks : GroundFoeTest
{
    const string Round = StateNames.BearAttack;

    static SceneObject Bear(Action<BearAttackState> set = null) => Kind((body, fight, _) => (fight.minAttackCooldown, fight.blockEveryThing, fight.canReceiveDamageCooldown) = (-1, true, 0))
        .WithState<BearAttackStateHolder>(Round, h =>
        {
            (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("ChargeAttackStunLoop", "ChargeStunOut", 1);
            set?.Invoke(h.state);
        }, under: StateNames.FightGeneral);

    static BearAttackState RoundOf(AI2DController foe) => (BearAttackState)foe.stateMachine.GetState(Round);

    void Strike(AI2DController foe) => foe.Fight.ReceivedDamageFromTrigger(new() { colliderTransform = hero.Transform }, new(1, 0, default, 0, null, hero.Fight, false, "", ""), hero.Object, true, true);

    [Fact]
    public void ABearFollowsSlowlyStrikesAgainAndCanBeHurtOnlyWhileDizzy()
    {
        var foe = Engaged(Bear());
        float speed = foe.maxRunSpeedX;
        hero.SetPosition(new(-30, 0, 0));
        Send(foe, Round);
        Until(() => RoundOf(foe).subState == SubState.MoveToPlayer);
        Send(foe, StateNames.Stun);
        Strike(foe);
        Assert.True(foe.IsIn(Round));
        Assert.Equal(9, foe.HealthManager.CurrentLife);
        Wait(1);
        Assert.InRange(-foe.RigidB2D.Velocity.X, speed * 0.4f, speed * 0.55f);

        Until(() => RoundOf(foe).subState == SubState.BeforeSecondAttack);
        Assert.InRange(X(foe) - X(hero), 19, 20.1f);
        Until(() => RoundOf(foe).subState == SubState.Stun);
        Strike(foe);
        Assert.Equal(8, foe.HealthManager.CurrentLife);
        Assert.InRange(Until(() => RoundOf(foe).subState == SubState.AfterStun), 0.9f, 1.2f);
        Strike(foe);
        Assert.Equal(8, foe.HealthManager.CurrentLife);
        Until(() => !foe.IsIn(Round));
        Assert.Equal((speed, true, true), (foe.maxRunSpeedX, foe.FightE.blockEveryThing, foe.CanChooseToMove));
    }

    [Fact]
    public void KeepingAwayFromABearOnlyDelaysItsBlow()
    {
        var foe = Engaged(Bear(round => (round.maxTimeWalkingTowardsPlayer, round.minDistToPlayerToAttackOut) = (1, 2)));
        hero.SetPosition(new(-100, 0, 0));
        Send(foe, Round);
        Until(() => RoundOf(foe).subState == SubState.MoveToPlayer);
        Assert.Equal(1, Until(() => RoundOf(foe).subState == SubState.BeforeSecondAttack), 0.1f);
    }

    [Theory]
    [InlineData("Attack", 1, 2)]
    [InlineData("Missing", 2.3f, 2.5f)]                         // its clip never comes
    public void AnAttackEndsWithItsClipOrAfterAWhileWithoutOne(string clip, float least, float most)
    {
        var foe = Engaged(Kind(Peaceful).WithState<SimpleAttackStateHolder>(StateNames.SpecialAttack, _ => { }, under: StateNames.FightGeneral));
        if (clip == "Missing") foe.Animator.graph.layers[0].states.RemoveAll(state => state.name == "Attack");
        Send(foe, StateNames.SpecialAttack, new AttackStateParam { attackIndex = 0 });
        Assert.InRange(Until(() => !foe.IsIn(StateNames.SpecialAttack)), least, most);
        Assert.True(foe.IsIn(StateNames.AfterAttack));
    }

    [Fact]
    public void AStraightRunStopsJustBeforeTheHeroAndEndsInAnAttack()
    {
        var foe = Spawn(Kind().WithState<SimpleGoToPlayerStateHolder>(StateNames.AfterAttack, h =>
            (h.additionnalTags, h.state.xOffset, h.state.checkForAttacks) = ([StateNames.FightGoNearPlayer], 12, false), under: StateNames.FightGeneral), 40);
        Until(() => foe.IsIn(StateNames.AfterAttack));
        Wait(4);
        Assert.InRange(X(foe), 11, 15);
        Assert.True(MathF.Abs(foe.RigidB2D.Velocity.X) < 0.5f);
        ((SimpleGoToPlayerState)foe.stateMachine.GetState(StateNames.AfterAttack)).checkForAttacks = true;
        hero.SetPosition(new(20, 0, 0));
        Until(() => foe.IsIn(StateNames.Attack));
        Assert.True(foe.GetSpriteDirection() > 0);
    }

    [Fact]
    public void ATauntingBossStandsStillAndThenFightsOn()
    {
        var foe = Engaged(Kind(Peaceful).WithState<TauntStateHolder>(StateNames.Taunt, h => (h.state.animToGo, h.state.animOut, h.state.duration) = ("Taunt", "Landing", 1), under: StateNames.FightGeneral));
        hero.SetPosition(new(-60, 0, 0));
        Send(foe, StateNames.Taunt);
        float start = X(foe);
        Assert.InRange(Until(() => !foe.IsIn(StateNames.Taunt)), 1.1f, 1.9f);
        Assert.Equal(start, X(foe), 0.3f);
        Assert.True(foe.IsIn(StateNames.NormalMovement) || foe.IsIn(StateNames.FightGeneral));
    }

    static TargetObjectsManager Marks(params float[] places)
    {
        var marks = new SceneObject("Marks").With<TargetObjectsManager>().Get<TargetObjectsManager>();
        foreach (float x in places) marks.AddTarget(new SceneObject("Mark").At(x, 0).Transform);
        return marks;
    }

    static void IsBack(AI2DController foe)
    {
        Wait(1);                                                // it may still be falling
        Assert.Equal((false, true, true, true, true), (foe.Hidden, foe.canBeHit, foe.graphics.Active, foe.colliders.Active, foe.PhysicColComp[0].Enabled));
        Assert.Equal(0, foe.GetRigidPosition().Y, 0.1f);
        Assert.True(foe.FightE.CanChooseToAttack);
    }

    static SceneObject Conjurer(Action<ShootThenTeleportState> set = null) => Kind((body, fight, _) => fight.minAttackCooldown = -1)
        .Attacks(EnemyAttackSetType.Distance, new EnemyAttack { damageValue = 8, projectile = Shots.Of(Shots.Hat), waitEventForSpawnProjectile = false })
        .WithState<ShootThenTeleportStateHolder>(StateNames.Attack, h =>
        {
            (h.state.playOnTeleport, h.state.playOnTeleportBack, h.state.goBackOffset) = ("Taunt", "Taunt", new(0, 5));
            set?.Invoke(h.state);
        }, under: StateNames.FightGeneral);

    [Theory]
    [InlineData(1, -28, -12)]                                   // the hero looks to the right: the marks on his left are behind him
    [InlineData(-1, 12, 28)]
    public void AConjurerReturnsBehindTheHeroAndCatchesItsHat(int looks, float least, float most)
    {
        var foe = Engaged(Conjurer());
        Marks(-60, -40, -26, -14, 14, 26, 40, 60);
        if (hero.GetSpriteDirection() != looks) hero.FlipCharacter(true);
        Send(foe, StateNames.Attack);
        Until(() => foe.Hidden);
        Send(foe, StateNames.NormalMovement);
        Assert.True(foe.IsIn(StateNames.Attack));
        Assert.False(foe.FightE.CanChooseToAttack);
        Until(() => !foe.Hidden, 3);
        Assert.InRange(X(foe), least, most);
        Until(() => foe.IsIn(StateNames.AfterAttack), 4);
        IsBack(foe);
    }

    [Fact]
    public void AConjurerBeatenWhileAwayReappearsAndItsHatIsGone()
    {
        var foe = Engaged(Conjurer());
        Send(foe, StateNames.Attack);
        Until(() => foe.Hidden);
        foe.Death();
        Assert.Equal((true, false), (foe.IsIn(StateNames.Dead), foe.Hidden));
        Wait(0.1f);
        Assert.DoesNotContain(Scenes.FindAll<PhysicObjectMoveTo>(), each => each.IsOnAndActive);
    }

    [Fact]
    public void ABossThatDropsThroughTheFloorComesUpUnderTheHero()
    {
        var foe = Engaged(Kind(Peaceful).WithState<TeleportToPlayerStateHolder>(StateNames.TeleportToPlayer, h => h.state.yOffsetFromGroundRepop = 0, under: StateNames.FightGeneral));
        hero.SetPosition(new(-40, 0, 0));
        Send(foe, StateNames.TeleportToPlayer);
        Until(() => foe.Hidden, 3);
        Assert.Equal(1.5f, Until(() => !foe.Hidden), 0.1f);
        Assert.Equal(-40, X(foe), 1f);
        Until(() => foe.IsIn(StateNames.AfterAttack), 3);
        IsBack(foe);
    }

    [Fact]
    public void ABossThatVanishesAppearsNearTheHeroButNeverInTheGround()
    {
        var foe = Engaged(Kind(Peaceful).WithState<TeleportRandomStateHolder>(StateNames.TeleportRandom, h =>
            (h.state.waitBeforeTeleport, h.state.timeHidden, h.state.teleportInAnim, h.state.teleportOutAnim) = (0.1f, 0.1f, "Landing", "Landing"), under: StateNames.FightGeneral));
        for (int i = 0; i < 10; i++)
        {
            Send(foe, StateNames.TeleportRandom);
            Until(() => foe.Hidden, 3);
            Until(() => !foe.Hidden, 3);
            var way = foe.GetRigidPosition() - hero.GetRigidPosition();
            Assert.InRange(way.Length(), 24.5f, 35.5f);
            Assert.True(way.Y > -0.5f);
            Until(() => !foe.IsIn(StateNames.TeleportRandom), 3);
        }
        IsBack(foe);
    }
}
