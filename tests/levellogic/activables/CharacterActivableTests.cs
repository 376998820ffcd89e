using Brondelix.Content;
using static ActionActivable;
using static LifeActivable;

/// Activables that act on heroes and enemies.
public class CharacterActivableTests : GroundFoeTest
{
    const float Skid = 2.5f;                    // units that a runner slides past the goal

    public CharacterActivableTests() => Wait(0.3f);

    static PlayersReference AllHeroes => new SceneObject().Add<PlayersReference>();
    static Transform Mark(float x) => SceneBuilding.Place("Mark", x).Transform;

    [Theory]
    [InlineData(LifeActivableType.ApplyDamage, true, false, 30)]
    [InlineData(LifeActivableType.ApplyDamage, false, false, 50)]
    [InlineData(LifeActivableType.ApplyDamage, false, true, 30)]
    [InlineData(LifeActivableType.ApplyHeal, false, false, 70)]
    [InlineData(LifeActivableType.SetLifeTo, false, false, 10)]
    public void LifeChangesAtActivationAndDeactivationAlike(LifeActivableType type, bool takesDamage, bool forced, float expected)
    {
        hero.HealthManager.SetLifeTo(50);
        hero.Fight.CanReceiveDamages = takesDamage;
        var life = Wired.To<LifeActivable>(hero.Object, a => (a.type, a.forceEvenIfCannotReceiveDamage, a.value) = (type, forced, 10));
        life.Activate();
        life.Deactivate();
        Assert.Equal(expected, hero.HealthManager.CurrentLife);
    }

    [Fact]
    public void OnlyAnInvisibleHeroIsReportedNotAnInvisibleEnemy()
    {
        var (foe, told) = (Engaged(Kind(Peaceful)), new List<object>());
        EventManager.AddListener(CustomMessage.RefreshPlayerList, told.Add);
        Wired.To<ChangeCustom2DControllerTargetActivable>(hero, a => (a.references, a.changeInvisible, a.newInvisible) = ([hero, foe], true, true)).Deactivate();
        Assert.True(hero.Invisible && foe.Invisible);
        Assert.Equal([hero], told);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void InputsComeBackUnlessTheHeroMayNeverMove(bool neverMoves)
    {
        Wired.To<ChangeCustom2DControllerTargetActivable>(hero, a => (a.changeEnableInputs, a.changeWillNeverMove, a.newWillNeverMove) = (true, neverMoves, true)).Activate();
        Tap(KeyCode.D, 0.3f);
        Assert.True(At.X < 0.1f);
        Wired.To<ChangeCustom2DControllerTargetActivable>(hero, a => (a.changeEnableInputs, a.newEnableInput) = (true, true)).Activate();
        Tap(KeyCode.D, 0.3f);
        Assert.Equal(neverMoves, At.X < 0.1f);
    }

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 0)]
    public void FlyingTimeLastsOnlyAsLongAsItsRule(bool rule, float seconds)
    {
        if (rule) SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.AlwaysFlyMode);
        hero.stateMachine.TransitionTo(StateNames.NormalMovement);         // lands the hero: the rule makes heroes fly at once
        var flight = Wired.To<FlyModeActivable>(hero.Object, a => a.setStateMachineToFlyMode = !rule);
        flight.Activate();
        Assert.Equal((rule, seconds, seconds), (hero.CanEnterFlyMode, hero.MaxFlyModeTime, hero.FlyModeRemainingTime));
        Wait(0.1f);
        Assert.False(hero.stateMachine.IsStateActive(StateNames.FlyMode));
        flight.Deactivate();
        Assert.Equal((false, 0, 0), (hero.CanEnterFlyMode, hero.MaxFlyModeTime, hero.FlyModeRemainingTime));
    }

    [Theory]
    [InlineData(UnspawnActivable.UnspawnAction.Kill, true, true)]
    [InlineData(UnspawnActivable.UnspawnAction.Kill, false, false)]
    [InlineData(UnspawnActivable.UnspawnAction.Destroy, false, true)]
    public void OnlyAnActivationRemovesACharacter(UnspawnActivable.UnspawnAction action, bool canDie, bool isGone)
    {
        var foe = Engaged(Kind(Peaceful));
        foe.canDie = canDie;
        var unspawn = Wired.To<UnspawnActivable>(foe.Object, a => a.unspawnAction = action);
        unspawn.Deactivate();
        Wait(0.1f);
        Assert.False(foe == null || foe.IsDead);
        unspawn.Activate();
        Wait(0.1f);
        Assert.Equal(isGone, foe == null || foe.IsDead);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EnemiesFallAsleepAsTheyArriveAndWakeWhenCalled(bool atOnce)
    {
        var arrivals = new SceneObject().Add<SimpleReference>();
        var alarm = Wired.To<EnemyActivable>(arrivals, a => a.skipTransition = atOnce);
        var foe = Spawn(Kind(Peaceful), 20);
        foe.Animator.SetTrigger("Alive");       // a trigger left over from the last time that this pooled foe was used
        arrivals.AddReference(foe.Object);
        Wait(1);
        alarm.Deactivate();
        Wait(1);
        Assert.True(foe.IsAnimatorStateWithNameActive("WaitToAlive"));
        Assert.Equal(20, X(foe), 0.5f);

        alarm.Activate();
        Assert.Equal(atOnce, Until(() => StateOf(foe) != StateNames.WaitForTrigger, within: 3) < 0.1f);
        Until(() => X(foe) < 12);
    }

    [Fact]
    public void HeroesLineUpBeforeTheirObjective()
    {
        PlayerControllerCustom[] all = [hero, Friend(-8), Friend(-16)];
        Wait(0.2f);
        Wired.To<FastRunObjectiveActivable>(AllHeroes, a => (a.objective, a.offset, a.targetOffsetPerReference) = (Mark(30), new(2, 0), new(-6, 0))).Activate();
        Wait(3);
        Assert.All(all.Index(), each => Assert.Equal(32 - 6 * each.Index, X(each.Item) - Skid, 1f));
    }

    [Fact]
    public void AHeroFollowsAMemberOfAReferenceUntilHeIsLetGo()
    {
        var (mark, marks) = (Mark(15), new SceneObject().Add<SimpleReference>());
        marks.AddReference(mark.Object);
        var run = Wired.To<FastRunObjectiveActivable>(hero, a =>
            (a.objectiveType, a.objectiveRef, a.exitWhenReachingTarget) = (FastRunObjectiveActivable.FastRunObjectiveTargetType.reference, marks, false));
        run.Activate();
        Wait(1.5f);
        mark.Position = new(-10, 0, 0);
        Until(() => At.X < -8);
        run.Deactivate();
        Until(() => hero.stateMachine.IsStateActive(StateNames.NormalMovement), within: 0.1f);
    }

    [Fact]
    public void APassageEnteredFromTheRightLeadsOutOnTheLeft()
    {
        SceneBuilding.Place("Passage", -10, 3).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(10, 6), true))
            .With<FastRunTransition>(p => (p.leftTarget, p.rightTarget) = (Mark(-25), Mark(5)));
        Tap(KeyCode.A, 0.35f);
        Wait(2);
        Assert.Equal(-25, At.X + Skid, 1.5f);
        Assert.Equal(1, hero.GetSpriteDirection());
    }

    [Theory]
    [InlineData(ActionType.Attack, StateNames.Attack)]
    [InlineData(ActionType.Dash, StateNames.Dash)]
    [InlineData(ActionType.Death, StateNames.Dead)]
    public void AHeroActsOnADeactivationToo(ActionType action, string state)
    {
        Wired.To<ActionActivable>(hero.Object, a => (a.actionType, a.dashSide) = (action, Vector2.UnitX)).Deactivate();
        Until(() => hero.stateMachine.IsStateActive(state), within: 0.2f);
    }

    [Fact]
    public void AJumpIsTheHigherTheLongerItIsHeld()
    {
        float Height(float held)
        {
            float top = 0;
            Wired.To<ActionActivable>(hero, a => a.holdButtonTimeRatio = held).Activate();
            Watch(1.5f, () => top = Math.Max(top, At.Y));
            return top;
        }
        Assert.InRange(Height(0), 1, Height(1) - 1);
    }

    [Theory]
    [InlineData(-3, "First")]
    [InlineData(9, "Last")]
    public void AnEnemyTakesTheNearestAttackThatItHas(int index, string name)
    {
        var foe = Engaged(Kind(Peaceful));
        var (order, usual) = (Wired.To<ActionActivable>(foe, a => (a.actionType, a.attackSetIndex, a.attackIndex) = (ActionType.Attack, index, index)), foe.enemyFight.attackSets);
        foe.enemyFight.attackSets = [];
        order.Activate();                       // ignored: the foe has no attacks yet
        foe.enemyFight.attackSets = usual;
        usual[0].attacks = [new() { Name = "First" }, new() { Name = "Last" }];
        order.Activate();
        Until(() => foe.enemyFight.CurrentAttack is EnemyAttack attack && attack.Name == name, within: 0.5f);
    }

    [Fact]
    public void TwoHeroesTurnToFaceEachOther()
    {
        var (friend, others) = (Friend(-10), new SceneObject().Add<SimpleReference>());
        friend.FlipCharacter(true);
        others.AddReference(friend.Object);
        var turn = Wired.To<ActionActivable>(hero, a => (a.actionType, a.flipType, a.flipTo, a.mutualFlip) = (ActionType.Flip, FlipType.FlipToObject, others, true));
        turn.Activate();
        turn.Activate();
        Assert.Equal((-1, 1), (hero.GetSpriteDirection(), friend.GetSpriteDirection()));
    }

    [Theory]
    [InlineData(true, 0.75f)]
    [InlineData(false, 0.5f)]
    public void TheBossBarFollowsItsTargetsAndGoesWithThem(bool cumulates, float shown)
    {
        var hud = EngineObject.Copy(Resources.Load<SceneObject>(StandaloneStart.HudName)).Get<PlayerUI>();
        AI2DController first = Spawn(Kind(Peaceful), 40), last = Spawn(Kind(Peaceful), 60);
        Wait(0.1f);
        Wired.To<BossLifeBarTargetActivable>(first, a => (a.references, a.cumulateEnemiesLife) = ([first.Object, last], cumulates)).Activate();
        last.HealthManager.SetLifeTo(last.HealthManager.maxLife / 2);
        Wait(0.1f);
        Assert.Equal((true, shown), (hud.bossLifeBarActivated, hud.bossLifeBarInfo.LastLifeRatio));
        EngineObject.Destroy(last.Object);
        Wait(0.1f);
        Assert.Equal(cumulates, hud.bossLifeBarActivated);
    }
}
