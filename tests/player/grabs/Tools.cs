using Brondelix.Content;

/// Tools that are carried along, and things that are struck.
public class Tools : GrabTest
{
    const KeyCode Use = KeyCode.O;

    Holdable TakeFan()
    {
        var fan = Put(Props.Fan(), 1, 0).Get<Holdable>();
        Hammer(Grab, 1);
        return fan;
    }

    [Fact]
    public void AToolWorksASecondAfterItWasTakenAndUntilItsClipEnds()
    {
        Put(Props.Crate(), 4);
        var fan = TakeFan();
        Assert.True(fan.targetContr == hero && IsIn(hero, StateNames.NormalMovement) && !IsBlocked(hero, InputType.grab));
        Tap(Use);
        Assert.False(fan.isUsing);
        Wait(1);                                                // the press that came too early still counts
        Assert.True(fan.isUsing && fan.toEnableOnUse[0].Active);
        Wait(0.75f);
        Assert.False(fan.isUsing || fan.toEnableOnUse[0].Active);
    }

    [Fact]
    public void AToolUsedDuringATurnPointsTheNewWay()
    {
        var fan = TakeFan();
        Wait(1.2f);
        Tap(KeyCode.A, 0.05f);
        Tap(Use, 0.1f);
        Assert.True(GameLoop.RunUntil(() => fan.isUsing, 0.5) && hero.GetSpriteDirection() < 0);
    }

    [Theory]
    [InlineData("lies beaten"), InlineData("has another form")]
    public void AnEarlyPressIsForgottenIfTheHeroCouldNotUseTheTool(string fate)
    {
        void Befalls(bool now) => _ = fate == "lies beaten" ? hero.IsDead = now : hero.isTransformation = now;
        var fan = TakeFan();
        Tap(Use);
        Befalls(true);
        Wait(1.2f);
        Befalls(false);
        Wait(0.2f);
        Assert.True(!fan.isUsing && fan.targetContr == hero);
        Tap(Use);
        Assert.True(fan.isUsing);
    }

    [Theory]
    [InlineData("dies"), InlineData("is robbed"), InlineData("is left without it")]
    public void LosingAToolFreesItsButton(string fate)
    {
        var (friend, _) = Friend(-20);
        var fan = TakeFan();
        Wait(1.2f);
        Assert.True(IsBlocked(hero, InputType.controlledAction));
        if (fate == "dies") hero.IsDead = true;
        else if (fate == "is robbed") fan.OnInputDone(friend);
        else fan.Object.Active = false;
        Wait(0.1f);
        Assert.False(IsBlocked(hero, InputType.controlledAction));
        if (fan.Object.Active) Assert.Same(friend, fan.targetContr);
    }

    /// Otherwise, his first press of the lift button would only give him the tool that he already has.
    [Fact]
    public void ANewHolderCanLiftAtOnce()
    {
        var fan = TakeFan();
        fan.canBeStolen = true;
        fan.SetIsHoldable(false);
        var (friend, _) = Friend(2);
        Assert.True(IsBlocked(friend, InputType.grab));         // his press would take the tool
        hero.IsDead = true;
        Wait(0.1f);
        Assert.Same(friend, fan.targetContr);
        Assert.False(IsBlocked(friend, InputType.grab));
    }

    [Fact]
    public void FogClearsAndComesBackEvenWhenTheToolIsGone()
    {
        FogSettingGet.FogSettingParam = GameTuning.Fog();
        FogHoover.SetGlobalFloat(FogHoover.fogAlphaGlobalName, 1);
        var fan = Put(Props.Fan().With<FogHoover>(h => h.holdable = h.Get<Holdable>()), 30, 0);
        fan.Get<Holdable>().StartUse();
        Wait(2);
        Assert.Equal(0, ShaderGlobals.GetFloat("FogAlphaGlobal"), 0.02f);
        Assert.Equal(30, ShaderGlobals.GetVector("FogMask").X);
        EngineObject.Destroy(fan);
        Wait(2.2f);
        Assert.Equal((1, Vector4.Zero), (ShaderGlobals.GetFloat("FogAlphaGlobal"), ShaderGlobals.GetVector("FogMask")));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(-0.3f)]         // the hero has run a little past the apple
    public void ABlowSendsAnAppleTwentyUnitsFar(float ahead)
    {
        var apple = Put(Props.Apple(), ahead).Get<RigidBody>();
        Tap(KeyCode.J);
        Assert.True(GameLoop.RunUntil(() => apple.Position.Y > 3, 1) && GameLoop.RunUntil(() => apple.Position.Y < 2, 2));
        Assert.InRange(apple.Position.X - ahead, 17, 23);
    }

    [Fact]
    public void AnUpwardBlowSendsAnAppleEighteenUnitsHigh()
    {
        var apple = Put(Props.Apple(), 4).Get<RigidBody>();
        Press(KeyCode.W);
        Wait(0.2f);
        Tap(KeyCode.J);
        Assert.True(GameLoop.RunUntil(() => apple.Position.Y > 3, 1) && GameLoop.RunUntil(() => apple.Velocity.Y < 0, 2));
        Assert.InRange(apple.Position.Y, 17, 21);
    }

    [Fact]
    public void StrikingAPotStartsALimitedTimeForAiming()
    {
        var pot = Put(Props.AimedPot(), 4, 4).Get<SlowMotionHittableObject>();
        Assert.True(IsIn(hero, StateNames.NormalMovement));
        Tap(KeyCode.J);
        Wait(2.3f);
        Assert.True(IsIn(hero, StateNames.SlowMoHit) && pot.arrow.Object.Active);
        Wait(0.4f);
        Assert.True(IsIn(hero, StateNames.NormalMovement) && !pot.arrow.Object.Active && pot.rigid.Drag == 0);
    }

    [Fact]
    public void TheSecondBlowSendsThePotWhereTheHeroAims()
    {
        var pot = Put(Props.AimedPot(), 4, 4).Get<SlowMotionHittableObject>();
        Hammer(KeyCode.J, 1);
        Tap(KeyCode.W, 1);
        Hammer(KeyCode.J, 3);
        Assert.True(Vector2.Distance(new(0, 80), pot.rigid.Velocity) < 5, $"{pot.rigid.Velocity}");
        Assert.True(!IsIn(hero, StateNames.SlowMoHit) && pot.damage.targetType == DamageTrigger.TargetType.Enemies);
    }

    [Theory, InlineData(0.1f, 5, 11), InlineData(0.6f, 75, 90)]
    public void TheArrowTurnsFasterTheLongerAKeyIsHeld(float seconds, float least, float most)
    {
        var pot = Put(Props.AimedPot(), 4, 4).Get<SlowMotionHittableObject>();
        Hammer(KeyCode.J, 1);
        float level = pot.arrow.Angle;
        Tap(KeyCode.W, seconds);
        Assert.InRange(pot.arrow.Angle - level, least, most);
    }
}
