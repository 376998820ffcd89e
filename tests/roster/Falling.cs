using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// Heroes are beaten, and their players come back.
public class Falling : RosterTest
{
    static DeadSoul Soul => Assert.Single(PlayerNetSpawner.DeadSouls);

    static void StayBy(DeadSoul soul, int player, float seconds, float away = 0)
    {
        for (float time = 0; time < seconds && soul.Object.Active; time += 0.1f)
        {
            soul.rigid.Position = HeroOf(player).GetRigidPosition() + new Vector2(away, 3);
            Wait(0.1f);
        }
    }

    [Fact]
    public void InvincibilityTakenJustAfterAReturnLastsItsFullTime()
    {
        GoOnWithNext(0);
        HeroOf(0).ReceiveBonus(BonusType.Invincibility, 0, 5, null, false);
        Wait(4.8f);
        Assert.True(HeroOf(0).IsSheltered);
        Wait(0.4f);
        Assert.False(HeroOf(0).IsSheltered);
    }

    /// A hero who could be lifted at once could be thrown to his death again and again.
    [Fact]
    public void AHeroWhoHasJustComeBackCantBeLifted()
    {
        Join(1);
        GoOnWithNext(0);
        foreach (bool isLifted in new[] { false, true })
        {
            Put(1, 0);
            Put(0, 2.5f * HeroOf(1).Facing);
            Tap(1, East);
            Wait(0.6f);
            Assert.Equal(isLifted, HeroOf(0).stateMachine.IsStateActive(StateNames.Grabbed));
            Wait(3);
        }
    }

    [Fact]
    public void ALonePlayerReturnsToThePathWithTheNextHero()
    {
        Put(0, RosterYard.GapFrom - 4);
        Wait(2);
        Put(0, RosterYard.GapFrom + 3, -8);
        Until(() => !Lives(0));
        Wait(1.5f);
        Tap(0, South);
        Wait(2);
        Assert.False(Lives(0));

        Tap(0, South);
        Until(() => Lives(0));
        var yestin = HeroOf(0);
        Assert.Equal((Yestin, 58), (yestin.UniquePlayerPrefabID, MathF.Round(yestin.GetPosition().X)));
        Wait(2.5f);
        Assert.True(PlayerCamera.IsInCamera(yestin.GetPosition()) && yestin.EnableInputs);
        Assert.Equal((1, true), (PlayerUI.Current.InfoAlpha, PlayerUI.Current.playerUIData[Rasko].dead));
        Assert.False(yestin.GetDamageReceiverActivated());
        Wait(1);
        Assert.True(yestin.GetDamageReceiverActivated());
    }

    [Fact]
    public void AHeroBeatenAsHeLandsDoesNotSinkIntoTheGround()
    {
        var hero = HeroOf(0);
        Wait(1);
        var ground = hero.GetPosition();
        hero.SetPosition(ground + new Vector3(0, 20, 0));
        Until(() => hero.GetPosition().Y < ground.Y + 3);
        hero.Death(null);
        Wait(1);
        Assert.InRange(hero.GetPosition().Y - ground.Y, -0.2f, 3);
    }

    [Fact]
    public void FallingOutOfTheWorldBeatsEvenAnInvincibleHero()
    {
        HeroOf(0).InvincibleBonus();
        Put(0, RosterYard.GapFrom + 20, -50);
        Until(() => !Lives(0), 2);
    }

    [Fact]
    public void TwoBeatenTogetherReturnBesideEachOther()
    {
        Join(1);
        Beat(0);
        Beat(1);
        Wait(2.1f);
        pads[0].Press(South);
        pads[1].Press(South);
        Until(() => Living.Count == 2);
        Assert.Equal([Borrak, Pellwin], Living.Select(hero => hero.UniquePlayerPrefabID));
        AssertApart(2.4f);
    }

    [Fact]
    public void AHeroWhoReturnsToAFriendOnAFerryRidesAlong()
    {
        Join(1);
        var ferry = Scenes.FindFirst<Shuttle>().Transform;
        Until(() => ferry.Position.X < RosterYard.GapFrom + 8.1f, 10);
        Put(0, ferry.Position.X - 3, 0.7f);
        Beat(1);                                                // beaten only now, or the friend beside the light would revive this hero before the ferry leaves
        Until(() => ferry.Position.X > RosterYard.GapFrom + 18);
        Tap(1, South);
        Wait(2);
        Assert.True(Lives(1) && HeroOf(1).GetPosition().Y > Floor);
    }

    [Fact]
    public void AFallenHerosLightShowsTheNextHeroOnOffer()
    {
        Put(0, 20);
        Wait(1);
        Beat(0);
        Until(() => PlayerNetSpawner.DeadSouls.Count == 1);
        var sign = Soul.Get<NextHeroSign>();
        Wait(1.5f);
        Assert.False(sign.sign.Active);
        Wait(1);
        Assert.Equal((true, sign.faces[Yestin]), (sign.sign.Active, sign.face.sprite));
        Assert.Equal(20, Soul.Transform.Position.X, 1.5f);
        Tap(0, South);
        Until(() => Lives(0));
        Assert.False(sign.sign.Active);
    }

    [Fact]
    public void TheButtonOverALightFitsThePlayersDevice()
    {
        Beat(0);
        Wait(3);
        var button = Soul.Get<NextHeroSign>().button;
        Assert.Contains("pad-", button.GetAllBelow<SpriteRenderer>()[0].sprite.Name);
        Input.Keyboard.Press(KeyCode.D);
        Wait(0.3f);
        Input.Keyboard.Release(KeyCode.D);
        Assert.DoesNotContain("pad-", button.GetAllBelow<SpriteRenderer>()[0].sprite.Name);
    }

    [Theory]
    [InlineData(20, -6)]                                        // inside the earth
    [InlineData(20, 18)]                                        // out of reach
    [InlineData(RosterYard.GapFrom + 12, 4)]                    // over the gap
    public void ALightComesToWhereAFriendCanStand(float x, float y)
    {
        Join(1);
        Put(0, 0);
        Put(1, 40);
        Wait(1);
        Beat(1);
        Until(() => PlayerNetSpawner.DeadSouls.Count == 1);
        Soul.rigid.Position = LevelPart.World(x, y);
        Wait(2.5f);
        var place = Bot.PlaceOf(Soul);
        Assert.InRange(place.Y, 3, 6);
        Assert.InRange(place.X, -40, RosterYard.GapFrom);
    }

    [Fact]
    public void AFriendWhoStaysRevivesAHeroAndLeavingRestartsTheCount()
    {
        Join(1, 2, 3);
        Beat(3);
        Put(1, -6);
        Put(2, -8);
        Wait(0.1f);
        StayBy(Soul, 0, 2.5f, away: 25);
        Assert.Equal(3, Soul.hardwareId);

        StayBy(Soul, 0, 2.6f, away: 6);
        StayBy(Soul, 0, 0.2f, away: 25);
        StayBy(Soul, 0, 2.6f, away: 6);
        Assert.False(Lives(3));
        StayBy(Soul, 0, 0.6f, away: 6);
        Assert.Equal((Pellwin, 0.25f), (HeroOf(3).UniquePlayerPrefabID, HeroOf(3).HealthManager.CurrentLifeRatio));
        Wait(0.5f);
        Assert.Empty(PlayerNetSpawner.DeadSouls);
        Assert.True(Lives(3) && PlayerUI.GetPlayerChoosed(Pellwin));
    }

    [Fact]
    public void ARevivedPlayerComesBackWithHisOwnHero()
    {
        Join(1);
        Beat(1);
        Wait(0.1f);
        StayBy(Soul, 0, 8);
        Until(() => Lives(1), 1);
        Assert.Equal((Yestin, 0.25f), (HeroOf(1).UniquePlayerPrefabID, HeroOf(1).HealthManager.CurrentLifeRatio));
        Wait(1);
        Assert.Empty(PlayerNetSpawner.DeadSouls);
        Assert.Equal([true, true, false, false], Enumerable.Range(0, 4).Select(PlayerUI.GetPlayerChoosed));
        Assert.DoesNotContain(true, Enumerable.Range(0, 4).Select(PlayerUI.GetPlayerPreChoosed));
    }

    [Fact]
    public void TheCountRunsOnlyBesideAFriendAndNotInAPause()
    {
        Join(1);
        Put(0, -40);
        Put(1, 20);
        Wait(0.5f);
        Beat(1);
        for (int frame = 0; frame < 180; frame++)
        {
            GameLoop.RunFrames(1);
            Assert.False(PlayerNetSpawner.DeadSouls.Exists(static soul => soul.IsBeingRevived), $"after {frame} frames");
        }
        StayBy(Soul, 0, 0.4f);
        Assert.False(Soul.IsBeingRevived);                      // the friend may only be running past
        StayBy(Soul, 0, 1.6f);
        PauseManager.PauseGame();
        Wait(4);
        Assert.True(Soul.IsBeingRevived && !Lives(1));
        PauseManager.ResumeGame(true);
        StayBy(Soul, 0, 3);
        Until(() => Lives(1), 1);
    }

    [Fact]
    public void AFreeSoulComesToAHeroWhoStandsStill()
    {
        GoOnWithNext(0);
        Assert.Equal(0, LifeOf(Rasko));
        Until(() => LifeOf(Rasko) > 0, 12);
        Tap(0, LeftShoulder);
        Assert.Equal((Rasko, 0.25f), (HeroOf(0).UniquePlayerPrefabID, HeroOf(0).HealthManager.CurrentLifeRatio));
    }

    [Fact]
    public void APlayerWithoutAHeroSteersHisSoul()
    {
        Join(1, 2, 3);
        Beat(3);
        Wait(2.1f);
        float before = Soul.Transform.Position.Y;
        pads[3].Press(DpadUp);
        Wait(1);
        Assert.InRange(Soul.Transform.Position.Y - before, 6, 20);
    }

    [Fact]
    public void ARuleDrawsSoulsAwayUntilItEnds()
    {
        var lamp = new SceneObject("Lamp");
        lamp.Transform.Position = new(20, Floor + 20, 0);
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.AspireDeadSoulSpecialRule, target: lamp);
        GoOnWithNext(0);
        Until(() => Vector2.Distance(Soul.rigid.Position, lamp.Transform.Position.Flat()) < 2);
        Wait(0.1f);
        Assert.False(Soul.myCol.Enabled);
        SpecialRules.singleton.DisableRule(SpecialRules.RuleType.AspireDeadSoulSpecialRule);
        Wait(0.1f);
        Assert.True(Soul.myCol.Enabled);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void SoulsFlyToYestinOnceSheHasTheSkill(bool learned)
    {
        if (learned) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.soulMagnet, 0);
        Tap(0, RightShoulder);
        Join(1);
        Put(1, 22);
        Beat(1);
        Wait(1.3f);
        Assert.Equal((learned, learned), (Soul.myCol.Enabled, Vector2.Distance(Soul.rigid.Position, HeroOf(0).GetRigidPosition()) < 6));
    }

    [Fact]
    public void ABeatenYestinDrawsNoSouls()
    {
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.soulMagnet, 0);
        Join(1, 2, 3);
        Beat(1);
        Wait(2.1f);
        float before = Soul.Transform.Position.Y;
        pads[1].Press(DpadUp);
        Wait(1.5f);
        Assert.InRange(Soul.Transform.Position.Y - before, 12, 30);
    }

    [Fact]
    public void FarFromThePathTheCameraJumpsWhileTheScreenIsDark()
    {
        Put(0, -80);
        Wait(4);
        Beat(0);
        Wait(2.1f);
        var veil = PlayerCamera.singleton.GetBelow<CameraFade>(true).veil;
        float seen = PlayerNetSpawner.CameraMiddle.X, lightAtJump = -1;
        pads[0].Press(South);
        Until(() =>
        {
            if (MathF.Abs(PlayerNetSpawner.CameraMiddle.X - seen) > 5) lightAtJump = float.Max(lightAtJump, 1 - veil.alpha);
            seen = PlayerNetSpawner.CameraMiddle.X;
            return Lives(0) && veil.alpha == 0;
        });
        Assert.Equal(0, lightAtJump);
        Assert.True(PlayerCamera.IsInCamera(HeroOf(0).GetPosition()));
    }

    [Fact]
    public void WaitingWithASoulAllocatesNothing()
    {
        Join(1, 2, 3);
        DifficultyMode.ChangeDifficulty(DifficultyMode.Difficulty.Hard);
        Beat(3);
        Wait(8);
        Assert.Equal(0, Enumerable.Range(0, 3).Min(_ => BytesOf(2.5f)));        // measures three times, because a hero's first yawn takes memory and may come during one measurement
    }

    [Fact]
    public void OnHardOnlyALanternBringsHimBack()
    {
        DifficultyMode.ChangeDifficulty(DifficultyMode.Difficulty.Hard);
        Join(1, 2, 3);
        Beat(3);
        Wait(0.1f);
        StayBy(Soul, 0, 6);
        Assert.False(Lives(3));
        Put(0, RosterYard.Checkpoint);
        Until(() => Lives(3), 1);
        Assert.Equal(1, HeroOf(3).HealthManager.CurrentLifeRatio);
    }

    [Theory]
    [InlineData(3, 4, 4)]
    [InlineData(2, 4, 1)]
    [InlineData(1, 1, 0)]
    public void WhenAllHeroesAreBeatenEverybodyRestartsAtTheLastLantern(int helpEvery, int livesLost, int livesCounted)
    {
        SaveManager.GetSavedData().savedGameValues.overrideMaxDeathBeforeSkipWindow = helpEvery;
        Put(0, RosterYard.Checkpoint);
        Wait(0.3f);
        Join(1, 2, 3);
        Slot(0).perMapStatistics.SetLivesLost((ushort)(livesLost - 1));
        var level = Scenes.Active;
        for (int player = 0; player < 4; player++) Beat(player);
        Wait(3.9f);
        Assert.Same(level, Scenes.Active);
        Wait(0.4f);
        Assert.NotSame(level, Scenes.Active);
        Assert.Equal([1, 1, 1, 1], Living.Select(hero => hero.HealthManager.CurrentLifeRatio));
        Assert.Equal(RosterYard.Checkpoint, HeroOf(0).GetPosition().X, 0.5f);
        Assert.Empty(PlayerNetSpawner.DeadSouls);
        Assert.Equal(livesCounted, Slot(0).perMapStatistics.LivesLost);
    }

    [Fact]
    public void AGhostHauntsTheLivingUntilItsThirdHit()
    {
        Join(1);
        var ghost = HeroOf(1);
        Put(1, 50, 20);
        ghost.stateMachine.TransitionTo(StateNames.GhostMode);
        Wait(1);
        Assert.True(ghost.IsDead && ghost.RigidB2D.Velocity.X < -5);
        foreach (int left in new[] { 2, 1, 0 })
        {
            object answer = null;
            ghost.stateMachine.SendMessageToStateMachineRef(PlayerStateMachineMessage.GhostHit, ref answer);
            Assert.Equal((left, left > 0), (answer, ghost.stateMachine.IsStateActive(StateNames.GhostMode)));
        }
    }

    [Fact]
    public void AGhostReplacesTheHeroUntilHeIsRevived()
    {
        Join(1);
        Put(1, 20);
        var (hero, post) = (HeroOf(1), new SceneObject("Post").At(20, Floor).Add<HauntedPost>());
        Wait(1);
        Assert.True(hero.ghostGameObject.Active && !hero.graphics.Active);
        post.reach = 0;
        Wait(3);
        Assert.Equal((true, true, true, true, false), (Lives(1), hero.IsGrounded, hero.EnableInputs, hero.graphics.Active, hero.ghostGameObject.Active));
        Assert.Equal(2, Living.Count);
    }

    class Steering : State
    {
        public bool holds = true;

        public override bool CanExitState(string nextStateTag) => !holds;
    }

    [Fact]
    public void AHeroKilledWhileSteeringAnEnemyFallsWhenHeLetsGo()
    {
        var (machine, steering) = (HeroOf(0).stateMachine, new Steering());
        machine.rootState.AddChild(steering, StateNames.Control);
        machine.TransitionTo(StateNames.Control);
        Beat(0);
        Wait(0.5f);
        Assert.Equal(1, LifeOf(Rasko));
        steering.holds = false;
        machine.TransitionTo(StateNames.NormalMovement);
        Wait(0.1f);
        Assert.True(machine.IsStateActive(StateNames.Dead));
        Assert.Equal(0, LifeOf(Rasko));
    }

    [Fact]
    public void AHummingFriendHealsHeroesInHisRing()
    {
        Join(1, 2);
        Put(1, 25);
        Put(0, HeroOf(2).GetPosition().X + 4);
        foreach (var hero in Living) hero.HealthManager.SetLifeTo(50);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpBorrak, 0);
        HeroOf(2).FightP.CurrentPowerUpRessource = 100;
        Hum.Learn(HeroOf(2));
        pads[2].Press(RightTrigger);
        Wait(3);
        Assert.Equal([true, false, true], Living.Select(hero => hero.HealthManager.CurrentLife > 53));
    }
}
