using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// Players come and go in the middle of a level.
public class Joining : RosterTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(RosterYard.FireX - 5)]
    [InlineData(RosterYard.GapFrom - 0.5f)]
    [InlineData(RosterYard.BrawlX - 6)]
    public void FourStandBesideEachOtherOnFirmGround(float x)
    {
        Put(0, x);
        Wait(0.2f);
        for (int player = 1; player < 4; player++)
        {
            Join(player);                       // checks each player's place right after he joins, because heroes are soon pushed about in the brawl
            Assert.All(Living.Take(player), other => Assert.InRange(MathF.Abs(other.GetPosition().X - HeroOf(player).GetPosition().X), 2.4f, 20));
        }
        Assert.Equal([Rasko, Yestin, Borrak, Pellwin], Living.Select(hero => hero.UniquePlayerPrefabID));
        Wait(1);
        Assert.All(Living, hero => Assert.InRange(hero.GetPosition().Y, Floor - 0.5f, Floor + 10));
    }

    [Fact]
    public void APlayerWhoJoinsDuringAJumpWaitsForTheLanding()
    {
        pads[0].Press(South);
        Wait(0.1f);
        Join(1);
        Assert.Single(Living);
        Until(() => Lives(1));
        Assert.True(HeroOf(0).IsGrounded);
    }

    /// If he has put his pad down by then, he leaves as usual: friends played by the computer would wait for him for ever.
    [Theory, InlineData(true), InlineData(false)]
    public void AFilmOnlyInterruptsTheChoiceOfAHero(bool isStillThere)
    {
        Tap(1, South);
        CinematicManager.StartFastCinematic(true, false);
        Wait(1);
        CinematicManager.StopCurrentFastCine();
        Wait(0.1f);
        if (isStillThere) Tap(1, South);
        Until(() => isStillThere ? Lives(1) : !Slot(1).activated, isStillThere ? 1 : 16);
    }

    [Fact]
    public void TheHeroWhomANewPlayerLooksAtShowsTheButtonToTakeHim()
    {
        Tap(1, South);
        for (int hero = Yestin; hero <= Pellwin; hero++)
        {
            Wait(0.3f);
            Assert.Equal(hero, Assert.Single(Scenes.FindAll<HeroLabel>(), static label => label.words is { Term: "Heroes/Take", Object.Active: true }).hero);
            Tap(1, RightShoulder);
        }
    }

    [Fact]
    public void NobodyWaitsLongForAFriendToLand()
    {
        Join(1);
        Beat(1);
        Wait(2.1f);
        HeroOf(0).stateMachine.Enabled = false;
        HeroOf(0).RigidB2D.Kind = BodyKind.Kinematic;           // as if the hero were flying
        Put(0, 0, 14);
        Tap(1, South);
        Join(2);
        Wait(1);
        Assert.False(Lives(1) || Lives(2));
        Until(() => Lives(1) && Lives(2), 1.5f);
        Until(() => HeroOf(1).IsGrounded && HeroOf(2).IsGrounded, 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyWhoJoinsAHangingFriendFallsIntoTheGap(bool ledge)
    {
        Catch(0, ledge ? Handholds.Ledge(-1) : Handholds.Root(), RosterYard.GapFrom + (ledge ? 0 : 12));
        Join(1);
        Wait(2);
        Assert.True(Hangs(1) || HeroOf(1).IsGrounded);
        GoOnWithNext(1);
        Wait(2);
        Assert.True(Hangs(1) || HeroOf(1).IsGrounded);
    }

    [Theory]
    [InlineData(-5.5f)]
    [InlineData(0)]
    [InlineData(5.5f)]
    public void AMovingFerryTakesAllFourAcross(float fromItsMiddle)
    {
        var ferry = Scenes.FindFirst<Shuttle>().Transform;
        Put(0, ferry.Position.X + fromItsMiddle, 0.7f);
        Until(() => ferry.Position.X > RosterYard.GapFrom + 13);
        Join(1, 2, 3);
        Assert.Equal(4, Living.Count);
        AssertApart(1.5f);
        Wait(4);
        Assert.Equal([true, true, true, true], Living.Select(hero => hero.GetPosition().Y > Floor - 0.5f));
    }

    [Fact]
    public void ANewPlayerCanBrowseTheFreeHeroesAndCancel()
    {
        Tap(1, Start);
        Wait(0.25f);
        Tap(1, LeftShoulder);
        Assert.Equal([false, false, false, true], Enumerable.Range(0, 4).Select(PlayerUI.GetPlayerPreChoosed));
        Tap(1, East);
        Assert.False(Slot(1).activated || PlayerUI.GetPlayerPreChoosed(Pellwin));

        Tap(1, South);
        Wait(0.25f);
        Tap(1, DpadRight);
        Tap(1, South);
        Assert.Equal(Borrak, HeroOf(1).UniquePlayerPrefabID);
    }

    [Fact]
    public void TheSlowerOfTwoPlayersWhoWantOneHeroGetsTheNext()
    {
        Tap(1, South);
        Tap(2, South);
        Tap(2, South);
        Tap(1, South);
        Assert.Equal((Borrak, Yestin), (HeroOf(1).UniquePlayerPrefabID, HeroOf(2).UniquePlayerPrefabID));
    }

    [Fact]
    public void HoldingTheButtonLeavesTheGameUnlessNobodyElseIsLeft()
    {
        Join(1);
        pads[1].Press(RightShoulder);
        PauseManager.PauseGame();
        Wait(3);
        PauseManager.ResumeGame(true);
        Wait(1.9f);
        Assert.True(Lives(1));
        Wait(0.2f);
        Assert.False(Slot(1).activated);
        Assert.True(PlayerNetSpawner.isPlayerAvailable(Yestin));

        int told = 0;
        EventManager.AddListener(CustomMessage.ControllerDisconnected, _ => told++);
        pads[0].Press(RightShoulder);
        Wait(4);
        Assert.Equal((Rasko, 1), (Assert.Single(Living).UniquePlayerPrefabID, told));
    }

    [Fact]
    public void ATapDuringAFrozenFrameIsNoHold()
    {
        Join(1);
        pads[1].Press(RightShoulder);
        Wait(0.05f);
        GameLoop.Play(3);
        pads[1].Release(RightShoulder);
        Wait(0.1f);
        Assert.True(Slot(1).activated);
    }

    [Fact]
    public void LeavingFreesOnlyTheCurrentHero()
    {
        Join(1);
        Wait(1);
        Tap(1, RightShoulder);
        Join(2);
        PlayerNetSpawner.DesactivateHardware(1, false, true);
        Assert.Equal(Yestin, HeroOf(2).UniquePlayerPrefabID);
        Assert.False(PlayerNetSpawner.isPlayerAvailable(Yestin));
    }

    [Fact]
    public void BrowsingWithOnlyAHiddenHeroFreeDoesNotPreventJoining()
    {
        Join(1, 2);
        PlayerUI.Current.playerHiddenPortrait.Add(Pellwin);
        Tap(3, South);
        Wait(0.25f);
        Tap(3, RightShoulder);
        Tap(3, South);
        Assert.True(Lives(3));
    }

    [Fact]
    public void WhenAllHeroesAreLockedANewPlayerGetsAStandIn()
    {
        var locks = PlayerNetSpawner.MyInstance.runtimePlayerBlocked;
        locks.yestin = locks.borrak = locks.pellwin = true;
        PlayerNetSpawner.ResetLockedAndAvailablePlayers(false);
        Tap(1, South);
        Wait(1);
        Assert.Equal((true, Yestin, Rasko), (Slot(1).additiveLockedPlayer, HeroOf(1).UniquePlayerPrefabID, HeroOf(1).uniquePlayerPrefabID));

        Beat(1);
        Wait(2.5f);
        Assert.False(Lives(1));
        PlayerNetSpawner.ResurectEveryOne(Vector2.Zero);
        Until(() => Lives(1));
        Assert.Equal((Yestin, 1), (HeroOf(1).UniquePlayerPrefabID, HeroOf(1).HealthManager.CurrentLifeRatio));

        locks.borrak = false;
        PlayerNetSpawner.ResetLockedAndAvailablePlayers(false);
        Wait(1.2f);
        Assert.Equal((false, Borrak), (Slot(1).additiveLockedPlayer, HeroOf(1).uniquePlayerPrefabID));
    }

    [Fact]
    public void AHeroMissingFromTheSaveIsHiddenAndSkipped()
    {
        SaveManager.GetSavedData().savedGameValues.playerIndexUnlock.Remove(Yestin);
        PlayerUI.Current.LockPlayer();
        Tap(0, RightShoulder);
        Assert.Equal(Borrak, HeroOf(0).UniquePlayerPrefabID);
        Assert.Equal([true, false, true, true], PlayerUI.Current.playerUIData.Select(panel => panel.gameObjectHandler.Active));
        Wait(1);
        Tap(0, LeftShoulder);
        Assert.Equal(Rasko, HeroOf(0).UniquePlayerPrefabID);
    }

    [Fact]
    public void AHeroComesWithHiddenFormsAndWithHisCompanions()
    {
        var template = Hero.Body("Yestin");
        var setUp = template.Get<OnSpawnPlayer>();
        (setUp.transformationGameObject, setUp.allTransformationGameObjects) = (SceneBuilding.Template("Forms").With<TransformationManager>(), [Hero.Body("Borrak")]);
        setUp.otherGameObjects = [SceneBuilding.Template("Firefly")];
        var hero = PlayerNetSpawner.SpawnPlayer(template, new(20, Floor + 1, 0), 1, -1, false, true).Get<PlayerControllerCustom>();
        Wait(2.5f);
        var form = hero.transformationManager.Controllers[1];
        Assert.Equal((hero, hero, hero.HealthManager, true), (HeroOf(1), hero.transformationManager.Controllers[0], form.HealthManager, form.Invisible));
        Assert.Equal((2, 1), (Living.Count, hero.relatedGameObject.Transform.ChildCount));
    }

    [Fact]
    public void AGameThatNobodyTouchesForFiveMinutesPauses()
    {
        for (float time = 0; time < 298; time += Clock.Delta) PlayerNetSpawner.MyInstance.GoBackToMainMenuUpdate();
        Assert.False(PauseManager.IsPaused);
        Until(() => PauseManager.IsPaused, 3);
    }
}
