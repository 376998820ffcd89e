using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Tricks of walking enemies besides their blows: being thrown, dashing, keeping an attack up, sweeping a beam and striking by reflex.
public class FoeTricks : GroundFoeTest
{
    public FoeTricks() => GlobalGameParam.singleton.changeRigidbody2DValuesInThrownState = new() { changeLlinearDrag = true, linearDrag = 0.2f, changeGravityScale = true, gravityScale = 9 };

    /// A foe that can't see the hero.
    AI2DController Standing(SceneObject kind, float x = 80)
    {
        var foe = Spawn(kind, x);
        Wait(1.5f);
        return foe;
    }

    [Theory]
    [InlineData(15, 0.5f)]
    [InlineData(30, 0)]
    public void AFoeThrownSteeplyHangsAtTheTopAndLandsUnharmed(float fromUp, float hangs)
    {
        var foe = Standing(Kind((_, _, m) => m.thrown.impulseForceRatio = 0.4f));
        Send(foe, StateNames.Thrown, Vector2.Transform(Vector2.UnitY, Angles.PlaneRotation(-fromUp)));
        float still = 0;
        Until(() => (still += foe.RigidB2D.IsKinematic ? Clock.Delta : 0) < 9 && foe.IsIn(StateNames.NormalMovement), 4);
        Assert.Equal(hangs, still, 0.05f);
        Assert.True(X(foe) > 82);
        Assert.Equal((Foe.Drag, 0, 4.5f, false, true), (foe.RigidB2D.Drag, foe.RigidB2D.GravityScale, foe.CustomGravity, foe.thrownCollider.Active, foe.FightE.canBeGrabbed));
    }

    [Fact]
    public void AThrownFoeHurtsOthersAndFliesOnAfterAnEarlyBump()
    {
        AI2DController victim = Standing(Kind(), 92), foe = Standing(Kind());
        Assert.False(foe.thrownCollider.Active);
        Send(foe, StateNames.Thrown, Vector2.UnitX);
        Assert.InRange(Until(() => !foe.IsIn(StateNames.Thrown)), 0.5f, 0.6f);
        Assert.Equal((4, 9), (victim.HealthManager.CurrentLife, foe.HealthManager.CurrentLife));
    }

    [Theory]
    [InlineData(-3, -1)]
    [InlineData(0.2f, 1)]
    [InlineData(null, -1)]                                      // the way it faces
    [InlineData("hero", 1)]                                     // away from the hero
    public void ADashGoesWhereItShouldAndNothingStopsIt(object told, float side)
    {
        var foe = Standing(Kind((body, _, m) => (m.dash.dashForceXDuringTime, body.GetBelow<Animator>().graph) = (Curve.Constant(10), FoeAnimator.For("Thistle"))));
        Send(foe, StateNames.Dash, told switch { float x => new Vector2(x, 5), string => hero, _ => told });
        Wait(0.1f);
        Send(foe, StateNames.Stun);
        Assert.False(foe.GetDamageReceiverActivated());
        Assert.Equal(0.4f, Until(() => foe.IsIn(StateNames.NormalMovement)), 0.05f);
        Assert.InRange((X(foe) - 80) * side, 6, 15);
        Wait(0.1f);
        Assert.Equal((side, true, true), (foe.GetSpriteDirection(), foe.GetDamageReceiverActivated(), foe.CanFlipCharacter));
    }

    static SceneObject Flamer => Kind((body, fight, m) => (fight.minAttackCooldown, m.loopAttack.minDuration, m.loopAttack.maxDuration, m.loopAttack.goToActivateDuringLoop)
        = (-1, 3, 3, new SceneObject("Flame", body.Transform).Tagged(Custom2DController.SwitchedByStatesTag)));

    [Fact]
    public void ALongAttackShowsItsFlameSurvivesAStunAndEndsInTime()
    {
        var foe = Engaged(Flamer);
        var flame = foe.Transform.Find("Flame").Object;
        Send(foe, StateNames.LoopAttack);
        Assert.InRange(Until(() => flame.Active), 1, 1.3f);
        Send(foe, StateNames.Stun);
        Assert.InRange(Until(() => !flame.Active), 1.6f, 2);
        Until(() => foe.IsIn(StateNames.AfterAttack), 1);
        Assert.True(foe.FightE.isInterruptible && foe.CanChooseToMove);
    }

    [Fact]
    public void AHitEndsALongAttackAndPutsItsFlameOut()
    {
        var foe = Engaged(Flamer);
        Send(foe, StateNames.LoopAttack);
        Wait(1.5f);
        foe.AnimatorPlay("Hit");
        Until(() => foe.IsIn(StateNames.AfterAttack), 0.1f);
        Assert.False(foe.Transform.Find("Flame").Object.Active);
    }

    [Fact]
    public void ABeamSweepsFromRightToLeftAndEndsOnARoof()
    {
        Floor(0, 20, top: 32);
        var foe = Engaged(Kind((body, fight, m) =>
        {
            var beam = new SceneObject("Beam", body.Transform).Tagged(Custom2DController.SwitchedByStatesTag).At(0, 3);
            var laser = beam.With<AdaptLaser>(a => (a.startTransform, a.target) = ([new SceneObject("Start", beam.Transform).Transform], new SceneObject("End", beam.Transform).Transform));
            (fight.minAttackCooldown, m.loopAttackType) = (-1, EnemyGroundStateMachine.LoopAttackType.laser);
            m.laserAttack = new() { toEnable = beam, adaptLaser = laser.Get<AdaptLaser>(), angleDuringTime = Curve.Line(0, 0, 1, 0.5f), duration = 2, maxLaserDistance = 50, raycastMask = LayerMask.Of(Layers.Ground) };
        }));
        var beam = foe.Transform.Find("Beam");
        var end = beam.Find("End");
        Send(foe, StateNames.LoopAttack);
        Until(() => beam.Object.Active);
        Assert.Equal(X(foe) + 50, end.Position.X, 0.1f);
        Wait(1);
        Assert.Equal(30, end.Position.Y, 0.1f);
        Assert.Equal(1, Until(() => !beam.Object.Active), 0.05f);
        Assert.Equal(X(foe) - 50, end.Position.X, 0.1f);
        Assert.False(foe.IsIn(StateNames.LoopAttack));
    }

    static SceneObject Touchy(Action<AttackWhenPlayerNear> set)
    {
        var kind = Kind((body, _, _) => body.maxDistanceVisibility = 0);
        return kind.With<AttackWhenPlayerNear>(reflex =>
        {
            (reflex.controller, reflex.backwardRange, reflex.cooldown, reflex.stateTestType) = (kind.Get<AI2DController>(), 2, 3, AttackWhenPlayerNear.StateTestType.OnlyNotInState);
            set(reflex);
        });
    }

    [Theory]
    [InlineData(-4.5f, "", true)]
    [InlineData(-5.5f, "", false)]
    [InlineData(1.5f, "", true)]
    [InlineData(2.5f, "", false)]
    [InlineData(-3, "no state allowed", false)]
    [InlineData(-3, "its state forbidden", false)]
    [InlineData(-3, "his state forbidden", false)]
    [InlineData(-3, "only in the air", false)]
    public void AReflexStrikesAtHeroesInItsBox(float offset, string rule, bool strikes)
    {
        var foe = Standing(Touchy(reflex =>
        {
            if (rule == "no state allowed") reflex.stateTestType = AttackWhenPlayerNear.StateTestType.OnlyInState;
            reflex.stateDoNotTrigger = ["NoSuchState", rule == "its state forbidden" ? StateNames.Base : StateNames.Attack];
            reflex.playerTargetStateDoNotTrigger = rule == "his state forbidden" ? [StateNames.NormalMovement] : [];
            reflex.onlyPlayerNotGrounded = rule == "only in the air";
        }));
        hero.SetPosition(new(X(foe) + offset, 0, 0));
        Wait(0.1f);
        Assert.Equal(strikes, foe.IsIn(StateNames.Attack));
        if (!strikes) return;
        Wait(2.7f);
        Assert.False(foe.IsIn(StateNames.Attack));
        Until(() => foe.IsIn(StateNames.Attack), 0.4f);
    }
}
