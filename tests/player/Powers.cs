using Brondelix.Content;

/// The heroes' powers, at their stations in the yard.
public class PowerTests : YardTest
{
    static PlayerControllerCustom Hero => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];
    static PlayerState_PowerUp Power => Hero.Get<PlayerStateMachine>().powerUp;
    static bool IsAtIt => Hero.stateMachine.IsStateActive(StateNames.PowerUp);
    static int Avatars => Scenes.FindAll<TumblingAvatar>().Count(avatar => avatar.IsOnAndActive);

    /// Puts the hero into a station, `ahead` units from its start, with a full gauge.
    static void Begin(int hero, string station = "Powers", float ahead = 9)
    {
        Enter(hero, station, ahead);
        Assert.Equal(100, Hero.FightP.CurrentPowerUpRessource);
        if (hero == Borrak) Hum.Learn(Hero);
        GameLoop.RunFor(0.1);
    }

    static Custom2DController[] Ahead => [.. Scenes.FindAll<DummyMachine>().Select(dummy => dummy.Get<Custom2DController>())
        .Where(dummy => dummy.GetPosition().X > Hero.GetPosition().X).OrderBy(dummy => dummy.GetPosition().X)];

    static int Showing(string effect) => Scenes.FindAll<PrefabPool.PooledObject>().Count(each => each.IsOnAndActive && each.model.Name == effect);

    static float Lost(Custom2DController who) => who.HealthManager.maxLife - who.HealthManager.CurrentLife;

    static object Bearing => (Hero.EnableInputs, Hero.GetDamageReceiverActivated(), Hero.CanFlipCharacter, Hero.FightP.canBeGrabbed, Hero.DisabledGravity,
        Hero.customGravity, Hero.maxSpeedRatio_GravityInertia, Hero.stateMachine.GetLowestActiveStateTag(), Hero.Animator.State().Name);

    [Theory]
    [InlineData(0, 10), InlineData(1, 14), InlineData(2, 20)]
    public void RaskosUpgradesGiveHimMoreCopies(int level, int copies)
    {
        Begin(Rasko);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpRasko, level);
        var (foes, before) = (Ahead[..4], Bearing);
        Tap(KeyCode.I, 0.3);
        Assert.Equal(50, Hero.FightP.CurrentPowerUpRessource, 1f);
        Assert.Equal(0, Avatars);
        Until(() => !IsAtIt);
        Assert.Equal(copies, Avatars);
        Until(() => Avatars == 0);
        Assert.InRange(foes.Sum(Lost), 18, 110);
        Assert.Equal(before, Bearing);
    }

    [Theory, InlineData(0.1f, true), InlineData(0.3f, false)]
    public void AJumpPressedJustBeforeAPowerEndsFollowsIt(float early, bool jumps)
    {
        Begin(Rasko);
        Tap(KeyCode.I, 0.1);
        float lasts = Until(() => !IsAtIt);
        GameLoop.RunFor(2);
        Tap(KeyCode.I, 0.1);
        GameLoop.RunFor(lasts - early);
        Assert.True(IsAtIt);
        Tap(KeyCode.Space, 0.05);
        Assert.Equal(jumps, GameLoop.RunUntil(() => Hero.IsJumping, 0.5));
    }

    [Fact]
    public void ACopysDamageDoesNotDependOnRaskosBlows()
    {
        Begin(Rasko);
        Tap(KeyCode.I, 0.1);
        Until(() => Avatars > 0);
        var blow = Scenes.FindAll<TumblingAvatar>().First(avatar => avatar.IsOnAndActive).GetBelow<FightCollider>();
        float worth = blow.GetDamageValue();
        Hero.FightP.CurrentAttackValue = 40;
        Assert.Equal((3, 3), (worth, blow.GetDamageValue()));
    }

    [Fact]
    public void HoldingTheButtonBringsCopiesOneByOneAndCostsPowerEachSecond()
    {
        Begin(Rasko);
        (Power.holdButton, Power.toSpawn, Power.avatarPowerUpRessourceConsumption) = (true, GlobalParam.FxList[PowerEffects.Avatar].template, 11);
        Tap(KeyCode.I, 1.3);
        Assert.InRange(Avatars, 4, 5);
        Assert.Equal(90, Hero.FightP.CurrentPowerUpRessource, 1.5f);
        Until(() => !IsAtIt, 0.5f);
    }

    [Theory]
    [InlineData(0, false), InlineData(1, true), InlineData(2, true)]
    public void YestinsWhirlStrikesFourTimesAndUpgradesReachFarther(int level, bool reachesFar)
    {
        Begin(Yestin, ahead: 44 - 6);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpYestin, level);
        var (big, far) = (Ahead[0], Scenes.FindAll<DummyMachine>().MinBy(each => MathF.Abs(each.Transform.Position.X - Hero.GetPosition().X + 15)).Get<Custom2DController>());
        Tap(KeyCode.I);
        Until(() => !IsAtIt);
        Assert.Equal(32, Lost(big), 0.1f);
        Assert.Equal(reachesFar, Lost(far) > 0);
        Assert.Equal(52, Hero.FightP.CurrentPowerUpRessource, 1f);
    }

    [Fact]
    public void YestinWhirlsInMidAirButHasNoJumpLeft()
    {
        Begin(Yestin, ahead: 0);
        Tap(KeyCode.Space, 0.3);
        Tap(KeyCode.I);
        float height = Hero.GetRigidPosition().Y;
        GameLoop.RunFor(1.3);
        Assert.Equal(height, Hero.GetRigidPosition().Y, 0.3f);
        Until(() => !IsAtIt);
        Assert.Equal((0, 0), (Hero.AvailableJumps, Hero.AvailableAirDash));
    }

    [Theory]
    [InlineData(Rasko), InlineData(Yestin), InlineData(Borrak)]
    public void APowerCannotBeStunnedAndLeavesNothingBehindWhenCutShort(int hero)
    {
        Begin(hero);
        var before = Bearing;
        Input.Keyboard.Press(KeyCode.I);
        GameLoop.RunFor(0.8);
        Stunner.Stun(Hero, 1, 1);
        Assert.True(IsAtIt && !Hero.GetDamageReceiverActivated() && !Hero.FightP.canBeGrabbed);
        if (hero == Borrak) Hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        else Hero.SendMessageToStateMachine(PlayerStateMachineMessage.StartCinematic, null);
        Assert.True(!IsAtIt && Avatars == 0);
        GameLoop.RunFor(1.2);
        Assert.Equal(before, Bearing);
        Assert.DoesNotContain(Hero.FightP.powerUps, storm => storm.Active);
        Assert.DoesNotContain(Scenes.FindAll<HealZonePowerUp>(), zone => zone.IsOnAndActive);
    }

    [Fact]
    public void HummingHealsFreezesAndStopsShotsUntilThePowerIsSpent()
    {
        Begin(Borrak, "Humming");
        var (foe, shot) = (EngineObject.Copy(Creatures.Of("Beetle"), Hero.GetPosition() + new Vector3(-8, 0, 0), Quaternion.Identity).Get<Custom2DController>(), Shots.Burr());
        Hero.HealthManager.SetLifeTo(50);
        Input.Keyboard.Press(KeyCode.I);
        GameLoop.RunFor(1);
        float life = Hero.HealthManager.CurrentLife;
        var burr = EngineObject.Copy(shot, Hero.GetPosition() + new Vector3(0, 9, 0), Quaternion.Identity).Get<Projectile>();
        GameLoop.RunFor(0.1);
        Assert.True(burr.Destroyed);
        GameLoop.RunFor(1.9);
        Assert.Equal(life + 4, Hero.HealthManager.CurrentLife, 0.1f);
        Assert.True(foe.stateMachine.IsStateActive(StateNames.Stun) && Lost(foe) == 0);
        Assert.Equal((1, 1), (Showing(PowerEffects.Healing), Showing(PowerEffects.Frost)));

        Hero.FightP.CurrentPowerUpRessource = 2;
        Until(() => !IsAtIt, 1);
        Until(() => Showing(PowerEffects.Healing) + Showing(PowerEffects.Frost) == 0, 6);
    }

    [Fact]
    public void AZoneThatHurtsStrikesOnceASecond()
    {
        Begin(Borrak, ahead: 44 - 6);
        (Power.damages, Power.healZone.applyDamage, Power.healZone.applyFreeze, Power.healZone.forceToApplyToEnemies) = (5, true, false, 0);
        Tap(KeyCode.I, 1.8);
        Assert.Equal(10, Lost(Ahead[0]), 0.1f);
    }

    [Theory]
    [InlineData(30), InlineData(144)]
    public void HummingLiftsBorrakForThreeSecondsAtAnyFrameRate(int framesASecond)
    {
        Begin(Borrak, ahead: 0);
        float ground = Hero.GetRigidPosition().Y, top = ground;
        Input.Keyboard.Press(KeyCode.I);
        Input.Keyboard.Press(KeyCode.W);
        for (int frame = 0; frame < 4.5f * framesASecond; frame++)
        {
            GameLoop.RunFrame(1.0 / framesASecond);
            top = float.Max(top, Hero.GetRigidPosition().Y);
        }
        Assert.Equal(42, top - ground, 3f);
        Assert.True(Hero.GetRigidPosition().Y < top - 5);
    }

    [Fact]
    public void ACircleOfFrostGrowsWithItsClipAndFreezesFoes()
    {
        Begin(Borrak, "Frost", ahead: 0);
        var (foe, circle) = (Ahead[0].stateMachine, Scenes.FindFirst<ColdSpring>().frost.freezeCollider);
        Until(() => !foe.controller.IsDead);                    // the foe must come back first: it was removed while the heroes were far away
        Input.Keyboard.Press(KeyCode.I);
        Until(() => IsAtIt);
        GameLoop.RunFor(0.1);
        Assert.False(foe.IsStateActive(StateNames.Frozen));
        Until(() => foe.IsStateActive(StateNames.Frozen), 0.5f);
        Input.Keyboard.Release(KeyCode.I);
        Until(() => !foe.IsStateActive(StateNames.Frozen), 6);
        Assert.Equal((1, 0), (circle.radius, Lost(foe.Get<Custom2DController>())));
    }

    [Fact]
    public void AClassicPowerHasTheEffectThatItShows()
    {
        Begin(Rasko, ahead: -30);
        var spring = Scenes.FindFirst<ColdSpring>();
        (spring.Enabled, spring.frost.controller) = (false, Hero);
        (Power.powerUp_Type, Hero.FightP.powerUps) = (PlayerState_PowerUp.PowerUp_Type.Classic, [spring.frost.Object]);
        Tap(KeyCode.I, 0.4);
        Assert.InRange(spring.frost.freezeCollider.radius, 5, 18);
    }

    [Fact]
    public void ASlugWearsOneFrostUntilItThaws()
    {
        Begin(Borrak, ahead: -30);
        var slug = EngineObject.Copy(Creatures.Of("EmberSlug"), Hero.GetPosition() + new Vector3(-4, 0, 0), Quaternion.Identity);
        Input.Keyboard.Press(KeyCode.I);
        Until(() => Showing(PowerEffects.Frost) > 0);
        GameLoop.RunFor(0.6);
        int frosts = Showing(PowerEffects.Frost);               // a beetle nearby may be frosted too
        Assert.InRange(frosts, 1, 2);
        EngineObject.Destroy(slug);
        Until(() => Showing(PowerEffects.Frost) == frosts - 1, 1.5f);
    }

    [Fact]
    public void IceIsRemovedTogetherWithItsFoe()
    {
        Begin(Borrak, ahead: -30);
        var foe = EngineObject.Copy(Creatures.Of("Beetle"), Hero.GetPosition() + new Vector3(-8, 0, 0), Quaternion.Identity);
        Input.Keyboard.Press(KeyCode.I);
        Until(() => Showing(PowerEffects.Frost) > 0);
        Input.Keyboard.Release(KeyCode.I);
        Until(() => !IsAtIt);
        int others = Showing(PowerEffects.Frost) - 1;
        foe.Active = false;
        Until(() => Showing(PowerEffects.Frost) == others, 1);
    }

    [Theory]
    [InlineData(1, 15), InlineData(3, 4.5f)]
    public void TheTeamsGaugeFillsMoreSlowlyWithMorePlayers(int players, float gained)
    {
        var gauge = new SceneObject("Team").Add<MultiplayerSpecialBehaviors>();
        for (int i = 0; i < 4; i++) PlayerNetSpawner.hardwareController[i].SetActive(i < players);
        MultiplayerSpecialBehaviors.PlayerDealDamages(10);
        MultiplayerSpecialBehaviors.PlayerReceivedDamages(10);
        Assert.Equal(gained, gauge.currentTeamAttackResource, 0.001f);
        MultiplayerSpecialBehaviors.PlayerReceivedDamages(1000);
        Assert.Equal(100, gauge.currentTeamAttackResource);
    }
}
