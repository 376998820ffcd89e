using Brondelix.Content;

/// One player, and beaten hounds to ride.
public class BorrowedLegs : TakeOverTest
{
    const PadElement Jump = PadElement.South, Strike = PadElement.West, Heavy = PadElement.North;

    static EnemyGroundControlledBaseState HomeOf(AI2DController beast) => beast.Get<EnemyGroundControlledStateMachine>().baseStateC;

    void Lean(float x) => pads[0].Set(PadElement.LeftStickX, x);

    [Fact]
    public void GettingOnTakesASecond()
    {
        var body = Beaten(10);
        Put(0, 13);
        Wait(0.3f);
        var hero = HeroOf(0);
        float pressed = Clock.Now;
        PressGrab(0);
        Lean(1);
        Until(() => BeastOf(0) != null && BeastOf(0).RigidB2D.Velocity.X > 1, 3);
        Assert.InRange(Clock.Now - pressed, 0.3f, 1);
        Assert.True(hero.Invisible && !body.Object.Active);
        Assert.Equal([BeastOf(0)], Living);
    }

    /// A waiting beast must lie behind the fighters, or it would hide them. So its depth is above zero, but that of a ridden beast isn't.
    [Fact]
    public void OnlyAWaitingBeastLiesBehindEverybody()
    {
        var body = Beaten(10);
        Assert.True(body.Transform.Position.Z > 0);
        var beast = Mount(0, body);
        Wait(0.6f);
        Assert.False(beast.Transform.Position.Z > 0);
        PressGrab(0);
        Until(() => HeroOf(0) != null && HeroOf(0).EnableInputs, 1);
        Assert.True(beast.Transform.Position.Z > 0);
        Wait(1.5f);
        Mount(0, beast);
        Wait(0.6f);
        Assert.False(beast.Transform.Position.Z > 0);
    }

    [Fact]
    public void PressingDuringABlowGetsOnAfterIt()
    {
        Beaten(10);
        Put(0, 13);
        Wait(0.3f);
        Tap(0, Strike);
        Until(() => HeroOf(0).stateMachine.IsStateActive(StateNames.Attack), 0.3f);
        Wait(0.1f);
        PressGrab(0);
        Until(() => BeastOf(0) != null, 2);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void ABlowPressedTogetherWithAJumpDoesNotEndIt(int framesLater)
    {
        var beast = Mount(0, Beaten(10));
        Wait(1);
        pads[0].Press(Jump);
        if (framesLater > 0) Wait(framesLater / 60f);
        pads[0].Press(Strike);
        Until(() => beast.GetPosition().Y > Floor + 10, 1);
    }

    [Fact]
    public void ABeastMovesWithinTwoFramesAndStopsWithoutASlide()
    {
        var beast = Mount(0, Beaten(-40));
        Wait(0.5f);
        Lean(1);
        GameLoop.RunFrames(2, 1 / 60.0);
        Assert.True(beast.RigidB2D.Velocity.X > 1);
        Wait(1);
        Assert.InRange(beast.RigidB2D.Velocity.X, 38, 43);
        Lean(0);
        float at = beast.GetPosition().X;
        Wait(1);
        Assert.InRange(beast.GetPosition().X - at, 0, 3.5f);
    }

    [Fact]
    public void ABeastLeapsHigherAndFartherThanAHero()
    {
        var beast = Mount(0, Beaten(-60));
        Lean(1);
        Wait(0.6f);
        var from = beast.GetPosition();
        pads[0].Press(Jump);
        Wait(0.1f);
        float top = 0;
        Until(() =>
        {
            top = MathF.Max(top, beast.GetPosition().Y - from.Y);
            return beast.IsGrounded;
        }, 3);
        Assert.InRange(top, 14, 18);
        Assert.InRange(beast.GetPosition().X - from.X, 44, 56);
        pads[0].Release(Jump);
        Lean(0);
        Wait(0.3f);
        Tap(0, Jump);
        Until(() => beast.GetPosition().Y - from.Y < 3 && beast.RigidB2D.Velocity.Y < 0, 3);
        pads[0].Press(Jump);
        Wait(0.3f);
        Assert.True(beast.GetPosition().Y - from.Y > 3);
    }

    [Fact]
    public void ABeastStaysWhereItsRiderGetsOff()
    {
        var beast = Mount(0, Beaten(10));
        Wait(0.6f);
        PressGrab(0);
        Until(() => HeroOf(0) != null && HeroOf(0).EnableInputs, 1);
        var hero = HeroOf(0);
        Assert.False(hero.Invisible || hero.IsDead || hero.Hidden);
        Assert.Equal(beast.GetPosition().X, hero.GetPosition().X, 1.5f);
        Wait(1.5f);
        Assert.Same(beast, Mount(0, beast));
    }

    [Theory, InlineData(1), InlineData(-1)]
    public void ABeastTurnsWithItsRiderEveryTime(float side)
    {
        var beast = Mount(0, Beaten(0));
        Lean(side);
        Wait(0.6f);
        Lean(0);
        Wait(0.2f);
        PressGrab(0);
        Wait(1.2f);
        PressGrab(0);
        Wait(0.8f);
        Lean(-side);
        Wait(0.6f);
        Assert.Equal(-side, Sign(beast.RigidB2D.Velocity.X));
        Assert.Equal(-side, beast.GetSpriteDirection());
    }

    /// A rider who is thrown off in mid-leap could fall into a pit.
    [Fact]
    public void NobodyIsThrownOffInMidLeap()
    {
        var beast = Mount(0, Beaten(10));
        Wait(0.6f);
        pads[0].Press(Jump);
        Until(() => !beast.IsGrounded, 1);
        HomeOf(beast).controlDuration += 0.3f - HomeOf(beast).TimeLeft;
        Until(() =>
        {
            Assert.True(beast.IsGrounded || !HomeOf(beast).IsWornOut);
            return beast.IsGrounded;
        }, 3);
        Until(() => HomeOf(beast).IsWornOut, 0.2f);
    }

    [Fact]
    public void ABeastHoldsOutOverThornsAndLeavesTimeToGetOff()
    {
        var thorns = EngineObject.Copy(Brondelix.Content.Riding.Brambles(30, hedge: 0), new Vector3(-40, Floor, 0), Quaternion.Identity);
        var beast = Mount(0, Beaten(-10));
        beast.SetPosition(thorns.Transform.Position + new Vector3(0, 0.2f, 0));
        HomeOf(beast).controlDuration = 6;
        Wait(8);
        Assert.False(HomeOf(beast).IsWornOut || PlayerUI.Current.IsShowingHint(Hints.Saddle));
        beast.SetPosition(new(0, Floor + 0.2f, 0));
        new SceneObject("Beam").At(0, Floor).Stings(new(4, 4), new(0, 2), damage: 0, force: default);       // beasts don't tire over thorns, but a beam must not count as thorns
        Wait(1);
        Assert.True(PlayerUI.Current.IsShowingHint(Hints.Saddle));
        Wait(3.5f);
        Assert.False(HomeOf(beast).IsWornOut);
        Until(() => HomeOf(beast).IsWornOut, 1);
    }

    [Fact]
    public void AFriendWhoGetsOnLeavesAnothersHintAlone()
    {
        Join(1);
        Until(() => HeroOf(1) != null && HeroOf(1).EnableInputs, 2);
        var other = Beaten(-30);
        HomeOf(Mount(0, Beaten(10))).controlDuration = 5.5f;
        Until(() => PlayerUI.Current.IsShowingHint(Hints.Saddle), 1);
        Mount(1, other);
        Wait(0.2f);
        Assert.True(PlayerUI.Current.IsShowingHint(Hints.Saddle));
    }

    [Fact]
    public void AComputersHeroWhoGetsOffWithFullPowerIsNotShownItsButton()
    {
        PlayerNetSpawner.BringInHeroFor(1);
        Until(() => Lives(1));
        var friend = HeroOf(1);
        Beaten(-32);
        Mount(0, Beaten(-20));
        Until(() => BeastOf(1) != null, 10);
        friend.FightP.CurrentPowerUpRessource = friend.FightP.maxPowerUpRessource;
        PressGrab(0);
        Until(() => HeroOf(1) == friend, 10);
        Assert.Equal((false, false), (PlayerUI.Current.playerUIData[friend.GetIdPlayerUI_ID()].fullManaInput.Active, PlayerUI.Current.HintActive));
    }

    [Fact]
    public void TheLifeBarSwitchesAtOnceBetweenHeroAndBeast()
    {
        var panel = PlayerUI.Current.playerUIData[Rasko];
        var beast = Beaten(10);
        HeroOf(0).HealthManager.SetLifeRatioTo(0.6f);
        Wait(2);
        beast = Mount(0, beast);
        Wait(0.6f);
        Assert.Equal((1, 1), LifeAndLost());
        PressGrab(0);
        Until(() => panel.lastLifeRatio < 1, 1);
        Assert.Equal((0.6f, 0.6f), LifeAndLost());
        beast.HealthManager.SetLifeRatioTo(0.3f);
        Wait(1.5f);
        Mount(0, beast);
        Assert.Equal((0.3f, 0.3f), LifeAndLost());

        (float, float) LifeAndLost() => (ShareOf(panel.lifeBarImg), ShareOf(panel.hitBarImg));
        static float ShareOf(Image juice) => MathF.Round(2 * juice.fillAmount - 1, 2);
    }

    [Fact]
    public void AWornOutBeastThrowsItsRiderOffAndIsAsGoodAsNew()
    {
        var beast = Mount(0, Beaten(10));
        HomeOf(beast).controlDuration = 3;
        Until(() => beast.IsIn(StateNames.WaitForControl), 6);
        Until(() => HeroOf(0) != null && HeroOf(0).EnableInputs, 3);
        Assert.Equal(75, HeroOf(0).HealthManager.CurrentLife);
        Assert.False(beast.IsDead);
        Wait(2);
        beast = Mount(0, beast);
        Assert.Equal((1, true), (beast.HealthManager.CurrentLifeRatio, HomeOf(beast).TimeLeft > 2.5f));
    }

    /// To mount the beast, the hero would have to leap right through the gate.
    [Fact]
    public void ABeastBehindAGateIsOfferedToNobody()
    {
        var beast = Beaten(10);
        Put(0, 4);
        var gate = new SceneObject("Gate") { Layer = Layers.Ground };
        gate.Add<BoxCollider>().size = new(2, 60);
        gate.Transform.Position = new(7, 0, 0);
        Wait(0.3f);
        PressGrab(0);
        Wait(0.5f);
        Assert.False(HeroOf(0).stateMachine.IsStateActive(StateNames.Control));
        gate.Active = false;
        Mount(0, beast);
    }

    [Fact]
    public void AHowlWinsFoesOverUntilTheRiderGetsOff()
    {
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.OverideAbility, RuleValues.HowlInsteadOf(AbilityType.HeavyAttack));
        var beast = Mount(0, Beaten(10));
        AI2DController near = Spawn(-20, Kind("beetle")), far = Spawn(-86, Kind("beetle"));
        Wait(0.5f);
        Tap(0, Heavy);
        Until(() => near.GetIsAlly(), 2);
        Assert.False(far.GetIsAlly());
        Until(() => near.IsIn(StateNames.FollowAlly) && beast.IsIn(StateNames.NormalMovement), 3);
        Wait(0.6f);
        PressGrab(0);
        Until(() => !near.GetIsAlly() && near.IsIn(StateNames.NormalMoveState), 3);
    }

    [Fact]
    public void OnlyTheFirstPlayerHasTheTouchButton()
    {
        Join(1);
        Beaten(10);
        Put(1, 13);
        Wait(0.3f);
        Put(0, 7, 20);          // in the air, a hero can't get on
        ControlEnemyButton.controlButtonDown = true;
        Wait(0.1f);
        Assert.False(HeroOf(1).stateMachine.IsStateActive(StateNames.Control));
        Until(() => HeroOf(0).IsGrounded);
        Wait(0.1f);
        ControlEnemyButton.controlButtonDown = true;
        Until(() => BeastOf(0) != null, 2);
    }

    [Fact]
    public void HeroesCantChangeBeastsAtOnce()
    {
        float rest = HeroOf(0).Get<PlayerStateMachine>().controlNPC.cooldownAfterLeaving;
        var hero = HeroOf(0);
        var beast = Mount(0, Beaten(-40));
        Beaten(-38);
        Wait(0.5f);
        beast.SetPosition(new(-40, Floor + 0.2f, 0));
        PressGrab(0);
        Until(() => Living.Contains(hero) && hero.stateMachine.IsStateActive(StateNames.NormalMovement));
        Assert.False(hero.CanControlEnemy);
        Wait(rest);
        Assert.True(hero.CanControlEnemy);
    }

    [Fact]
    public void ABeastStillWalksAfterItsRiderGotOffAndOn()
    {
        var beast = Mount(0, Beaten(10));
        Wait(0.6f);
        PressGrab(0);
        Until(() => BeastOf(0) == null, 2);
        Wait(0.5f);                                             // the hero must still rest before he can ride again
        PressGrab(0);
        Until(() => BeastOf(0) == beast && beast.IsIn(StateNames.NormalMovement), 3);
        float side = beast.GetSpriteDirection();
        pads[0].Set(PadElement.LeftStickX, -side);
        Wait(1);
        pads[0].Set(PadElement.LeftStickX, 0);
        Assert.Equal(-side, beast.GetSpriteDirection());
    }

    [Fact]
    public void GettingOnAgainDoesntGrabTheFriendNearby()
    {
        Join(1);
        var beast = Mount(0, Beaten(10));
        Wait(0.6f);
        PressGrab(0);
        Until(() => BeastOf(0) == null, 2);
        Put(1, HeroOf(0).GetPosition().X + 2);
        Wait(0.5f);
        PressGrab(0);
        Until(() => BeastOf(0) == beast, 3);
    }

    /// Just as the beast touches the pips, its rider gets off or the beast vanishes.
    [Theory, InlineData(false), InlineData(true)]
    public void PipsThatABeastTouchesCountForItsRider(bool vanishes)
    {
        var beast = Mount(0, Beaten(10));
        Wait(0.6f);
        CoinCollectible[] pips = [.. Enumerable.Range(0, 4).Select(number => EngineObject.Copy(Pickups.Pip(number), new Vector3(-40, 300, 0), Quaternion.Identity).Get<CoinCollectible>())];
        Wait(0.2f);
        for (int frame = 0; frame < pips.Length; frame++)
        {
            pips[frame].Transform.Position = beast.GetCenterPosition();
            if (frame == 2 && !vanishes) pads[0].Press(PadElement.East);
            GameLoop.RunFrame(1 / 60.0);
        }
        if (vanishes) PrefabPool.Release(beast.Object);
        pads[0].Release(PadElement.East);
        Wait(0.5f);
        Assert.Equal((true, pips.Length), (BeastOf(0) == null, Slot(0).perMapStatistics.CollectedCoinsCount));
    }
}
