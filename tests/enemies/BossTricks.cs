using Brondelix.Content;
using static BearAttackState;

/// What bosses can do that other enemies can't.
public class BossTricks : GroundFoeTest
{
    const string Round = StateNames.BearAttack;

    static SceneObject Bear(Action<BearAttackState> set = null) => Kind((body, fight, _) => (fight.minAttackCooldown, fight.blockEveryThing, fight.canReceiveDamageCooldown) = (-1, true, 0))
        .Can<BearAttackStateHolder>(Round, h =>
        {
            (h.state.animStateStun, h.state.outOfStunAnim, h.state.stunDuration) = ("ChargeAttackStunLoop", "ChargeStunOut", 1);
            set?.Invoke(h.state);
        }, under: StateNames.FightGeneral);

    static BearAttackState RoundOf(AI2DController foe) => (BearAttackState)foe.stateMachine.GetState(Round);

    void Strike(AI2DController foe) => foe.Fight.ReceivedDamageFromTrigger(new() { colliderTransform = hero.Transform }, new(1, 0, default, 0, null, hero.Fight, false, "", ""), hero.Object, true, true);

    [Fact]
    public void ABearFollowsAtHalfSpeedStrikesAgainAndCanOnlyBeHurtWhileItIsDizzy()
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
    public void WhoKeepsAwayFromABearOnlyGainsTime()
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
    public void AnAttackEndsWithItsClipOrWhenThatFailsToCome(string clip, float least, float most)
    {
        var foe = Engaged(Kind(Peaceful).Can<SimpleAttackStateHolder>(StateNames.SpecialAttack, _ => { }, under: StateNames.FightGeneral));
        if (clip == "Missing") foe.Animator.graph.layers[0].states.RemoveAll(state => state.name == "Attack");
        Send(foe, StateNames.SpecialAttack, new AttackStateParam { attackIndex = 0 });
        Assert.InRange(Until(() => !foe.IsIn(StateNames.SpecialAttack)), least, most);
        Assert.True(foe.IsIn(StateNames.AfterAttack));
    }

    [Fact]
    public void OneThatGoesStraightToAHeroStopsShortOfHimAndAttacksFromThere()
    {
        var foe = Spawn(Kind().Can<SimpleGoToPlayerStateHolder>(StateNames.AfterAttack, h =>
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
    public void OneThatShowsOffStandsStillMeanwhileAndGoesOnAfterwards()
    {
        var foe = Engaged(Kind(Peaceful).Can<TauntStateHolder>(StateNames.Taunt, h => (h.state.animToGo, h.state.animOut, h.state.duration) = ("Taunt", "Landing", 1), under: StateNames.FightGeneral));
        hero.SetPosition(new(-60, 0, 0));
        Send(foe, StateNames.Taunt);
        float start = X(foe);
        Assert.InRange(Until(() => !foe.IsIn(StateNames.Taunt)), 1.1f, 1.9f);
        Assert.Equal(start, X(foe), 0.3f);
        Assert.True(foe.IsIn(StateNames.NormalMovement) || foe.IsIn(StateNames.FightGeneral));
    }
}
