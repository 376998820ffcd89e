using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// One hero makes way for another.
public class Swapping : RosterTest
{
    [Fact]
    public void TheShouldersGoRoundTheFreeHeroesAndEachKeepsHisLifeAndPower()
    {
        Join(1);
        HeroOf(0).HealthManager.SetLifeRatioTo(0.5f);
        HeroOf(0).FightP.CurrentPowerUpRessource = 30;
        var met = new List<(int, float, float)>();
        foreach (var button in new[] { RightShoulder, RightShoulder, RightShoulder, LeftShoulder })
        {
            Tap(0, button);
            met.Add((HeroOf(0).UniquePlayerPrefabID, HeroOf(0).HealthManager.CurrentLifeRatio, MathF.Round(HeroOf(0).FightP.CurrentPowerUpRessource)));
        }
        Assert.Equal([(Borrak, 1, 0), (Pellwin, 1, 0), (Rasko, 0.5f, 30), (Pellwin, 1, 0)], met);
    }

    /// Gravity has just turned over, and the old hero is still turning in mid-air, on the floor or below the ceiling.
    [Theory, InlineData(8, 90), InlineData(1.5f, 90), InlineData(18.5f, 90), InlineData(14, 45)]
    public void TheNextHeroOfOneWhoTurnsOverIsNeverInTheGround(float height, float angle)
    {
        const float Ceiling = 20;
        var roof = new SceneObject("Roof") { Layer = Layers.Ground };
        roof.Transform.Position = new(0, Floor + Ceiling + 5, 0);
        roof.Add<BoxCollider>().size = new(40, 10);
        Put(0, 0, height);
        HeroOf(0).SetRotation(angle);
        HeroOf(0).IsGrounded = false;
        Assert.True(PlayerNetSpawner.ChangePlayerTo(HeroOf(0), Pellwin, forceEvenSameIndex: false, checkControlledControl: false));
        var body = HeroOf(0).GetPhysCol().Bounds;
        Assert.InRange(body.Min.Y - Floor, -0.1f, height);
        Assert.InRange(body.Max.Y - Floor, height, Ceiling + 0.1f);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void TheNextHeroCanRunEvenIfHeWasNotPooled(bool isOnlyForHeroes)
    {
        if (isOnlyForHeroes) GlobalGameParam.singleton.poolPlayers = false;
        else GlobalParam.GlobalEditorParam.desactivateAllPooling = true;
        Tap(0, RightShoulder);
        Wait(0.5f);
        pads[0].Press(DpadRight);
        Wait(0.5f);
        Assert.True(HeroOf(0).RigidB2D.Velocity.X > 5);
    }

    [Fact]
    public void ABonusSignDisappearsWithItsHero()
    {
        static int Signs() => Scenes.FindAll<ScriptMachine>().Count(sign => sign.IsOnAndActive);
        int before = Signs();
        var treat = EngineObject.Copy(Treats.Of("chilli"), HeroOf(0).GetCenterPosition(), Quaternion.Identity);
        Wait(0.5f);
        EngineObject.Destroy(treat);
        Wait(0.1f);
        Assert.Equal(before + 1, Signs());
        Tap(0, RightShoulder);
        Wait(0.5f);
        Assert.Equal(before, Signs());
    }

    /// When a player changes heroes or forms, he has no body for a moment. The tool must not pass to the other player then.
    [Theory, InlineData(false), InlineData(true)]
    public void ACarriedToolStaysWithItsPlayer(bool takesAnotherForm)
    {
        Join(1);
        var tool = EngineObject.Copy(Props.Fan(), new Vector3(0, Floor, 0), Quaternion.Identity).Get<Holdable>();
        tool.OnInputDone(HeroOf(0));
        Tap(0, RightShoulder);
        Wait(0.5f);
        if (takesAnotherForm)
        {
            HeroOf(0).GoInTransformation();
            Until(() => HeroOf(0).isTransformation);
            Wait(0.1f);
        }
        Assert.Same(HeroOf(0), tool.targetContr);
    }

    [Fact]
    public void InTheMiddleOfAJumpSpeedFacingAndJumpsCarryOn()
    {
        pads[0].Press(DpadLeft);
        Wait(0.5f);
        pads[0].Press(South);
        Wait(0.1f);
        pads[0].Press(RightShoulder);
        Wait(0.05f);
        pads[0].Release(RightShoulder);
        var rasko = HeroOf(0);
        Vector2 speed = default;
        Until(() =>
        {
            if (HeroOf(0) == rasko) speed = rasko.RigidB2D.Velocity;
            return HeroOf(0) != rasko;
        });
        var yestin = HeroOf(0);
        Assert.InRange(Vector2.Distance(speed, yestin.RigidB2D.Velocity), 0, 0.15f * speed.Length());
        Wait(0.15f);
        Assert.Equal((-1, 1, false), (yestin.GetSpriteDirection(), yestin.AvailableJumps, yestin.IsGrounded));
        Assert.Equal(speed.X, yestin.RigidB2D.Velocity.X, 4f);

        pads[0].Release(South);
        Wait(0.05f);
        Tap(0, South);
        Assert.True(yestin.RigidB2D.Velocity.Y > 10);
        Tap(0, RightShoulder);
        Wait(0.05f);
        Assert.Equal((Borrak, 0), (HeroOf(0).UniquePlayerPrefabID, HeroOf(0).AvailableJumps));
    }

    [Fact]
    public void APlayerLeftBehindIsFetchedEvenWhileChangingHeroes()
    {
        Join(1);
        Put(1, HeroOf(0).GetPosition().X - 150);
        for (int i = 0; i < 5; i++)
        {
            Wait(0.8f);
            Tap(1, RightShoulder);
        }
        Assert.InRange(HeroOf(1).GetPosition().X, HeroOf(0).GetPosition().X - 10, HeroOf(0).GetPosition().X + 10);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(4)]
    [InlineData(Yestin)]
    public void AMissingOrPlayedHeroCannotBeChosen(int wanted)
    {
        Join(1);
        var rasko = HeroOf(0);
        Assert.False(PlayerNetSpawner.ChangePlayerTo(rasko, wanted, false, false));
        Wait(0.5f);
        Assert.Equal((rasko, Rasko, true), (HeroOf(0), Slot(0).playerprefabIndex, rasko.IsGrounded));
    }

    [Fact]
    public void WithBrowsingOnTheStickChoosesAndJumpConfirms()
    {
        var choice = HeroOf(0).Get<PlayerStateMachine>().choosePlayer;
        (choice.skipPlayerInput, choice.waitEndOfChangePlayerAnim) = (false, true);
        Tap(0, RightShoulder);
        Tap(0, East);
        Assert.True(HeroOf(0).EnableInputs);

        Tap(0, RightShoulder);
        Wait(0.25f);
        Tap(0, DpadRight);
        Tap(0, South);
        Assert.Equal(Rasko, HeroOf(0).UniquePlayerPrefabID);
        Until(() => HeroOf(0).UniquePlayerPrefabID == Borrak, 1.5f);
    }

    [Fact]
    public void ThePortraitOnATouchScreenSwapsHeroesAndBringsBeatenPlayersBack()
    {
        TouchPortrait(Yestin);
        Assert.Equal(Rasko, HeroOf(0).UniquePlayerPrefabID);
        new SceneObject("Jump", PlayerUI.Current.Transform).Add<TouchButton>();
        Wait(0.1f);
        TouchPortrait(Yestin);
        Assert.Equal(Yestin, HeroOf(0).UniquePlayerPrefabID);
        Wait(0.2f);
        Beat(0);
        TouchPortrait(Rasko);
        Until(() => Lives(0));
        Assert.Equal(Rasko, HeroOf(0).UniquePlayerPrefabID);

        static void TouchPortrait(int hero)
        {
            var place = PlayerUI.Current.playerUIData[hero].portrait.Transform.Position.Flat();
            foreach (bool touches in new[] { true, false })
            {
                Input.SetFinger(0, place, touches);
                Wait(0.1f);
            }
        }
    }

    [Fact]
    public void ATapBringsBackOnlyThePlayerWithTheTouchScreen()
    {
        Join(1);
        Input.SetFinger(0, default, true);
        Wait(0.1f);
        Input.SetFinger(0, default, false);
        Beat(1);
        Wait(3);
        Beat(0);
        Wait(0.5f);
        Assert.False(Lives(0));
        PlayerUI.Current.GetBelow<SwitchCharacterButton>(true).SwitchCharacter(Pellwin);
        Until(() => Lives(0), 6);
        Assert.Equal((Pellwin, false), (HeroOf(0).UniquePlayerPrefabID, Lives(1)));
    }

    [Fact]
    public void AUselessTouchIsForgottenWhenTheLevelRestarts()
    {
        foreach (var hero in PlayerNetSpawner.availablePlayers) hero.spawningInfo.lastLifeRatio = 0;
        Beat(0);
        PlayerUI.Current.GetBelow<SwitchCharacterButton>(true).SwitchCharacter(Yestin);
        Until(() => Lives(0), 6);
        Beat(0);
        Wait(4);
        Assert.False(Lives(0));
    }

    [Fact]
    public void RespawningInPlaceKeepsHeroLifeAndGrip()
    {
        Join(1);
        Put(1, RosterYard.GapFrom - 6);
        HeroOf(1).HealthManager.SetLifeRatioTo(0.5f);
        Catch(0, Handholds.Root(), RosterYard.GapFrom + 12);
        Wait(0.5f);
        PlayerNetSpawner.RespawnAllAlivePlayers();
        Wait(1);
        Assert.Equal([(Rasko, 1), (Yestin, 0.5f)], Living.Select(hero => (hero.UniquePlayerPrefabID, hero.HealthManager.CurrentLifeRatio)));
        Assert.True(Hangs(0) && HeroOf(1).IsGrounded && HeroOf(1).EnableInputs);
    }

    [Fact]
    public void ChangingToAnyHeroBringsTheFirstFreeOne()
    {
        float x = HeroOf(0).GetPosition().X;
        PlayerNetSpawner.ChangePlayerAny(HeroOf(0));
        Assert.Empty(Living);
        Wait(1.5f);
        Assert.Equal((Yestin, true), (HeroOf(0).UniquePlayerPrefabID, HeroOf(0).IsGrounded));
        Assert.Equal(x, HeroOf(0).GetPosition().X, 0.5f);
    }
}
