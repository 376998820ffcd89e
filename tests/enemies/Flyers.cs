using Brondelix.Content;
using Brondelix.Content.Puppets;
using static EnemyAttackSetType;

/// Enemies that float: how they come, hover, dive, swoop and fence.
public class Flyers : GroundFoeTest
{
    static SceneObject Flyer(FlyingBehaviorType style, Action<EnemyFight, EnemyFlyingStateMachine> set = null)
    {
        var kind = Kind<EnemyFlyingStateMachine>(EnemySizeType.flying).Attacks(Specific, new EnemyAttack { damageValue = 6 }).AttacksAfter(-1, -1);
        kind.GetBelow<Animator>().graph = FoeAnimator.For("Wasp");
        (kind.Get<EnemyFlyingStateMachine>().behaviorType, kind.Get<EnemyFight>().canAttackInTheAir, kind.Get<AI2DController>().maxSpeedY) = (style, true, 15);
        set?.Invoke(kind.Get<EnemyFight>(), kind.Get<EnemyFlyingStateMachine>());
        return kind;
    }

    static AI2DController Aloft(SceneObject kind, float x, float y = 10)
    {
        var flyer = EnemiesManager.SpawnEnemy(kind, new(x, y, 0)).Get<AI2DController>();
        Wait(0.1f);
        return flyer;
    }

    static void Order(AI2DController flyer, EnemyAttackSetType set) => Send(flyer, StateNames.Attack, new AttackStateParam { attackIndex = -1, attackSetIndex = (int)set });

    [Fact]
    public void EachLifeGlidesToItsTargetWithinHalfASecond()
    {
        var kind = Flyer(FlyingBehaviorType.bug);
        foreach (var (x, speed, seconds) in new[] { (120f, 100f, 0.2f), (70, 1, 0.5f), (110, 0, 0.5f) })
        {
            var flyer = EnemiesManager.SpawnEnemy(kind, new(100, 30, 0), speed, new(x, 30, 0), spawnWithoutColliders: true).Get<AI2DController>();
            Assert.Equal(seconds, Until(() => flyer.IsIn(StateNames.NormalMovement)), 0.05f);
            Wait(0.5f);
            Assert.Equal(new(x, 30), flyer.GetRigidPosition());
            Assert.True(flyer.colliders.Active);
            flyer.EffectiveDestroySelf();
        }
    }

    [Theory]
    [InlineData(FlyingBehaviorType.bug)]
    [InlineData(FlyingBehaviorType.humanoid)]
    public void AFlyerHoversAboveTheHeroAndGivesUpWhenHeIsGone(FlyingBehaviorType style)
    {
        var flyer = Aloft(Flyer(style), 30);
        Until(() => flyer.IsIn(StateNames.FightGoNearPlayer));
        Wait(2);
        var sides = new HashSet<bool>();
        Watch(15, () =>
        {
            Assert.InRange(X(flyer), -13, 13);
            Assert.InRange(flyer.GetRigidPosition().Y, 2.5f, 13);
            if (MathF.Abs(X(flyer)) > 3) sides.Add(X(flyer) > 0);
        });
        Assert.Equal(2, sides.Count);
        hero.SetPosition(new(140, 0, 0));
        Until(() => flyer.IsIn(StateNames.NormalMovement), 2.2f);
        Assert.False(flyer.GetHasTarget() || flyer.FightE.IsInFight());
    }

    [Theory]
    [InlineData(8, 45)]
    [InlineData(-8, -45)]
    public void ABugTiltsForItsDiveAndRightsItself(float x, float tilt)
    {
        var flyer = Aloft(Flyer(FlyingBehaviorType.bug), x);
        flyer.SetPosition(new(x, 10, 0));
        flyer.RigidB2D.Velocity = Vector2.Zero;
        Order(flyer, Specific);
        Until(() => flyer.IsIn(StateNames.AfterAttack), 2);
        Assert.Equal(tilt, Tilt(), 4f);
        Wait(0.6f);
        Assert.Equal(0, Tilt(), 0.5f);
        Assert.Equal(Foe.Drag, flyer.RigidB2D.Drag);

        float Tilt() => MathF.IEEERemainder(flyer.RigidB2D.Angle, 360);
    }

    [Fact]
    public void AHumanoidSwoopsPastTheHeroAndUpAgain()
    {
        var flyer = Aloft(Flyer(FlyingBehaviorType.humanoid, (_, m) =>
            (m.specialAttack.maxTimePerTarget, m.specialAttack.xCurve, m.specialAttack.yCurve) = (2, Curve.Constant(0.3f), Curve.Line(0, -0.2f, 1, 0.3f))), 12, 14);
        Order(flyer, Specific);
        float lowest = 14;
        Assert.Equal(2, Until(() => (lowest = float.Min(lowest, flyer.GetRigidPosition().Y)) < 99 && !flyer.IsIn(StateNames.Attack)), 0.1f);
        Assert.True(X(flyer) < -5 && lowest < 10 && flyer.GetRigidPosition().Y > lowest + 3, $"{flyer.GetRigidPosition()}, {lowest}");
        Until(() => flyer.GetSpriteDirection() > 0, 2);
    }

    [Fact]
    public void NormalAttacksWorkInTheAirAndCountAsATurn()
    {
        var kind = Flyer(FlyingBehaviorType.bug);
        AI2DController flyer = Aloft(kind, 8), other = Aloft(kind, -8);
        Order(flyer, Normal);
        Assert.Equal((StateNames.NormalAttack, false), (StateOf(flyer), flyer.IsIn(StateNames.Attack)));
        Assert.False(EnemiesManager.CanStrikeNow(other));
        Until(() => flyer.IsIn(StateNames.AfterAttack), 3);
    }

    [Fact]
    public void AFencingFlyerStaysOnTheSpotEvenWhenStunned()
    {
        var flyer = Aloft(Flyer(FlyingBehaviorType.humanoid, (fight, m) =>
            (m.loopAttack.minDuration, m.loopAttack.maxDuration, m.loopAttack.goToActivateDuringLoop) = (3, 3, new SceneObject("Foil", fight.Transform).Tagged(Custom2DController.SwitchedByStatesTag))), 12);
        var foil = flyer.Transform.Find("Foil").Object;
        Send(flyer, StateNames.LoopAttack);
        Assert.InRange(Until(() => foil.Active), 1, 1.3f);
        Send(flyer, StateNames.Stun);
        Assert.InRange(Until(() => !foil.Active), 1.6f, 2);
        Until(() => flyer.IsIn(StateNames.AfterAttack), 1);
        Assert.InRange(X(flyer), 10, 12);
        Assert.Equal(Foe.Drag, flyer.RigidB2D.Drag);
    }

    [Theory]
    [InlineData(FlyingBehaviorType.bug, StateNames.Attack)]
    [InlineData(FlyingBehaviorType.humanoid, StateNames.Attack)]
    [InlineData(FlyingBehaviorType.humanoid, StateNames.LoopAttack)]
    [InlineData(FlyingBehaviorType.bug, StateNames.Thrown)]
    public void AFlyerTakenAwayInMidActionComesBackAsNew(FlyingBehaviorType style, string state)
    {
        GlobalGameParam.singleton.changeRigidbody2DValuesInThrownState = new() { changeGravityScale = true, gravityScale = 9 };
        var kind = Flyer(style);
        var flyer = Aloft(kind, 8);
        Send(flyer, state, new AttackStateParam { attackSetIndex = (int)Specific });
        Wait(0.3f);
        flyer.EffectiveDestroySelf();
        Assert.Same(flyer, Aloft(kind, 100));
        Assert.Equal((Foe.Drag, 0, 0, 4.5f), (flyer.RigidB2D.Drag, flyer.RigidB2D.GravityScale, flyer.RigidB2D.Angle % 360, flyer.CustomGravity));
        Assert.True(flyer.CanFlipCharacter && flyer.CanPerformUturn && flyer.CanChooseToMove && flyer.IsIn(StateNames.NormalMovement));
    }

    [Fact]
    public void HoveringDivingAndSwoopingMakeNoGarbage()
    {
        foreach (var style in Enum.GetValues<FlyingBehaviorType>()) Aloft(Flyer(style).AttacksAfter(0.5f, 1), 20);
        hero.DesactivateDamageReceiver(true);
        Wait(30);
        Assert.Equal(0, Allocated.By(() => Wait(10)));
    }

    [Fact]
    public void FlyersKeepApart()
    {
        var kind = Flyer(FlyingBehaviorType.bug);
        AI2DController[] flyers = [Aloft(kind, 12), Aloft(kind, 13), Aloft(kind, 14)];
        Wait(2);
        Watch(15, () => Assert.All(flyers.Zip([.. flyers[1..], flyers[0]]), two => Assert.InRange(Vector2.Distance(two.First.GetRigidPosition(), two.Second.GetRigidPosition()), 4, 40)));
    }

    /// Calls a helper in each physics step, before the other foes move.
    class Summoner : StateMachine
    {
        public SceneObject helper;
        SceneObject last;

        public override void OnPhysicsStep()
        {
            if (last != null) Destroy(last);
            last = Copy(helper, new(60, 10, 0), Quaternion.Identity);
        }
    }

    [Fact]
    public void AFlyerFliesOnWhileOthersAppear()
    {
        var kind = Flyer(FlyingBehaviorType.bug);
        new SceneObject("Summoner").Add<Summoner>().helper = kind;
        var flyer = Aloft(kind, 30);
        Until(() => X(flyer) < 15);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void FlyersGetPastBoughsAndLowWalls(bool bough)
    {
        var obstacle = new SceneObject("Obstacle").OnLayer(Layers.Ground).At(bough ? 0 : 25, bough ? 20 : 2).With<BoxCollider>(c => c.size = bough ? new(200, 1) : new(4, 4));
        if (bough) obstacle.With<PlatformEffector>();
        var flyer = Aloft(Flyer(FlyingBehaviorType.bug), 29, bough ? 25 : 0.2f);
        Until(() => flyer.GetRigidPosition() is { X: < 12, Y: < 12 }, 5);
    }

    [Theory]
    [InlineData(StateNames.WaitForTrigger), InlineData(StateNames.Hide), InlineData(StateNames.Frozen), InlineData(StateNames.Puppet)]
    public void AStoppedFlyerStaysInTheAirAndThenFightsOn(string state)
    {
        var flyer = Aloft(Flyer(FlyingBehaviorType.bug), 14);
        Until(() => flyer.IsIn(StateNames.FightGoNearPlayer));
        Send(flyer, state);
        Wait(0.5f);
        var place = flyer.GetRigidPosition();
        Wait(1);
        Assert.True(flyer.IsIn(state));
        Assert.InRange(Vector2.Distance(place, flyer.GetRigidPosition()), 0, 0.1f);
        Send(flyer, StateNames.NormalMovement);
        Until(() => flyer.IsIn(StateNames.FightGoNearPlayer));
    }

    [Fact]
    public void AScriptCanLeadAFlyer()
    {
        var flyer = Aloft(Flyer(FlyingBehaviorType.bug), 60, 10);
        Send(flyer, StateNames.FastRunTransition, new FastRunTransitionParam { target = new(90, 32), tolerance = 3, speedRatio = 1, exitWhenReachingTarget = true });
        Until(() => !flyer.IsIn(StateNames.FastRunTransition), 5);
        Assert.InRange(Vector2.Distance(flyer.GetRigidPosition(), new(90, 32)), 0, 4);
    }

    [Fact]
    public void AHitFlyerSinksAndThenFliesOn()
    {
        var flyer = Aloft(Flyer(FlyingBehaviorType.bug), 100, 30);
        flyer.AnimatorPlay("AirHit");
        Wait(1.5f);
        float height = flyer.GetRigidPosition().Y;
        Assert.InRange(height, 15, 28);
        Wait(1);
        Assert.Equal(height, flyer.GetRigidPosition().Y, 0.1f);
    }
}
