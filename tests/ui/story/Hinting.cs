using Brondelix.Content;

public class Hinting : StoryTest
{
    static HintTextUI Box => Hud.hintText;
    static string Shown => Box.CanvasGroup.alpha == 1 ? Box.lastHint.Name : null;

    [Fact]
    public void AZoneShowsItsHintOnceAndItsTimeStopsInAPause()
    {
        Assert.Equal((Hints.Run, "A", "D"), (Shown, Box.hintImg.text.text, Box.hintImg2.text.text));
        PauseFor(6, () => Assert.Equal(0, Box.CanvasGroup.alpha));
        Assert.Equal(Hints.Run, Shown);
        Wait(5);
        GoTo(15);
        GoTo(0);
        Assert.Equal((0, false), (Box.CanvasGroup.alpha, Hud.HintActive));
    }

    /// All levels keep the hints in memory.
    [Fact]
    public void PicturesOfHintsDontKeepWholeSheetsInMemory()
    {
        var pictures = GlobalParam.HintList.allHintData.SelectMany(group => group.hintGroup).Where(hint => hint.imageSprite != null).Select(hint => hint.imageSprite);
        Assert.NotEmpty(pictures);
        Assert.All(pictures, picture => Assert.InRange(picture.texture.Width * picture.texture.Height, 1, 1 << 19));
    }

    [Fact]
    public void AZoneShowsTheFirstVisitorsButtonUntilHeLeaves()
    {
        var friend = JoinByKeys();
        var zone = Hints.At(Hints.Strike, 12, 0, 10).Get<HintTrigger>();
        (zone.hideWhenLeavingTrigger, zone.triggerOnlyOnce) = (true, false);

        friend.SetPosition(LevelPart.World(16, 0.2f).WithZ(0));
        Wait(0.4f);
        GoTo(18);
        GoTo(0);
        Assert.Equal((Hints.Strike, "J"), (Shown, Box.hintImg.text.text));
        friend.SetPosition(LevelPart.World(4, 0.2f).WithZ(0));
        Wait(0.4f);
        Assert.Null(Shown);
        GoTo(18);
        Assert.Equal((Hints.Strike, "glyphs/pad-x"), (Shown, Box.hintImg.image.sprite.Name));
    }

    [Fact]
    public void AHintStaysWhileAFriendIsStillInItsZone()
    {
        var friend = JoinByKeys();
        GoTo(4);
        Hints.At(Hints.Strike, 12, 0, 10).Get<HintTrigger>().hideWhenLeavingTrigger = true;
        GoTo(16);
        friend.SetPosition(LevelPart.World(15, 0.2f).WithZ(0));
        Wait(0.5f);
        GoTo(4);
        Wait(0.5f);
        Assert.Equal(Hints.Strike, Shown);
        friend.SetPosition(LevelPart.World(4, 0.2f).WithZ(0));
        Wait(0.5f);
        Assert.Null(Shown);
    }

    // The first player takes a pad, and leaves the keyboard to the second.
    static Custom2DController JoinByKeys()
    {
        Wait(3);                                        // until the first hint has been read
        Hands.Tap(Hands.PlugPad("one"), PadElement.DpadDown);
        Hands.PlugPad("two");
        Hands.Tap(KeyCode.Space, KeyCode.Space);
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count == 2);
        return PlayerNetSpawner.SpawnedPlayers.Single(hero => hero != Hero);
    }

    [Theory, InlineData(true, false, 2), InlineData(true, true, 2), InlineData(false, false, 1)]
    public void OnlyHintsForEverybodyShowAllButtonsInTurn(bool isForAll, bool isFriendLate, int buttons)
    {
        if (!isFriendLate) JoinByKeys();
        else GoTo(20);                                  // away from the zone with the first hint
        Hud.ApplyHint(Hints.Jump, 0, Hero.PlayerInput, isForAll: isForAll);
        if (isFriendLate) JoinByKeys();
        Wait(isFriendLate ? 1.5f : 0.5f);               // the hint widens once, for the late friend's first button
        var (seen, places) = (new HashSet<string>(), new HashSet<(float, float)>());
        for (int frame = 0; frame < 200; frame++)
        {
            GameLoop.RunFrames(1);
            seen.Add(Box.hintImg.image.sprite.Name);
            places.Add((MathF.Round(Box.backgroundTransform.Width), MathF.Round(Hands.On(Box.hintText, x: 0).X)));
        }
        Assert.Equal((buttons, 1), (seen.Count, places.Count));
    }

    [Fact]
    public void AFriendWhoJoinsDuringAHintSeesHisButtonToo()
    {
        GoTo(20);                                       // away from the zone with the first hint
        Hands.Tap(Hands.PlugPad("one"), PadElement.DpadDown);
        Hud.ApplyHint(Hints.Jump, 0, isForAll: true);
        Wait(1);
        Assert.Equal("glyphs/pad-a", Box.hintImg.image.sprite.Name);
        Hands.Tap(Hands.PlugPad("two", PadLabels.PlayStation), PadElement.South, PadElement.South);
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count == 2);
        Until(() => Box.hintImg.image.sprite.Name == "glyphs/pad-cross", 3);
        Until(() => Box.hintImg.image.sprite.Name == "glyphs/pad-a", 3);
    }

    [Fact]
    public void ALaterFriendWithOtherButtonsGetsHisOwnHint()
    {
        var friend = JoinByKeys();
        GoTo(6);
        Hints.At(Hints.Strike, 12, 0, 10);
        GoTo(16);
        Wait(7);
        Assert.Null(Shown);
        friend.SetPosition(LevelPart.World(18, 0.2f).WithZ(0));
        Wait(0.5f);
        Assert.Equal((Hints.Strike, "J"), (Shown, Box.hintImg.text.text));
        Wait(2);
        Assert.Equal("J", Box.hintImg.text.text);
        Wait(4);
        GoTo(0);
        GoTo(16);
        Assert.Null(Shown);
    }

    [Fact]
    public void TheSecondBlockedBlowShowsTheHintForThatFoe()
    {
        Wait(5);
        foreach (string hint in new[] { null, Hints.Helmet })
        {
            var foe = new SceneObject().With<HintOnBlockedHits>(each => each.hintID = Hints.Helmet);
            EventManager.SendMessage(new FightComponent.HitInfo(Hero.Object, foe), CustomMessage.EnemyDefendFromPlayer);
            Wait(0.5f);
            Assert.Equal(hint, Shown);
        }
    }

    [Fact]
    public void ThePowerIsExplainedUntilTheHintHasBeenRead()
    {
        Wait(5);
        var save = SaveManager.GetSavedData().savedGameValues;
        foreach (float stays in new[] { 1, 3.5f })      // seconds
        {
            Hero.FightP.CurrentPowerUpRessource = 100;
            Hud.PowerUpTutorialCheck(Hero.PlayerInput);
            Wait(stays);
            Hero.FightP.CurrentPowerUpRessource = 0;
            Wait(0.5f);
            Assert.Equal((stays > 3, false), (save.alreadyDisplayedPowerUpTutorial, Hud.HintActive));
        }
    }

    [Fact]
    public void NewsOfAPadCoversNoHint()
    {
        Hud.ApplyHint(Hints.Glide, 0);
        Wait(0.5f);
        UIMessagesManager.StartShowingMessage("ControllerReconnected", 3, true, UIMessagesManager.InfoIconType.PadGood);
        Wait(1);
        Assert.True(Hands.On(UIMessagesManager.singleton.background, y: 0).Y > Screen.Size.Y / 2 && Hands.On(Box.backgroundTransform, y: 1).Y < Screen.Size.Y / 4);
    }

    [Fact]
    public void APauseShowsTheButtonsOfThePlayerWhoOpenedIt()
    {
        JoinByKeys();
        foreach (bool byKeys in new[] { true, false })
        {
            if (byKeys) Hands.Tap(KeyCode.Escape);
            else Hands.Tap(Hero.PlayerInput.Pads[0], PadElement.Start);
            Wait(0.5f);
            var back = Hud.inputInfoMenu.GetAllBelow<ChangeImgDependingOnDevice>().First(glyph => glyph.actionNeeded == ActionId.MenuCancel);
            Assert.Equal((true, !byKeys), (PauseManager.IsPaused, back.image.sprite.Name.Contains("pad-")));
            Hands.Tap(KeyCode.Escape);
            Wait(1);
        }
    }

    [Fact]
    public void AKnownHintIsShownAgainOnlyToPlayersWhoHesitate()
    {
        HintActivable[] walls = [.. Enumerable.Range(0, 2).Select(_ => Hints.Show(Hints.Horns).Tuned(wall => wall.hesitationTime = 3))];
        foreach (float stays in new[] { 1, 3 })         // seconds; the first is too short to read a hint
        {
            walls[0].Activate();
            Wait(0.5f);
            Assert.Equal(Hints.Horns, Shown);
            Wait(stays - 0.5f);
            walls[0].Deactivate();
            Wait(0.5f);
        }
        walls[1].Activate();
        Wait(1.5f);
        walls[1].Deactivate();                          // the player runs to and fro
        Wait(2);
        walls[1].Activate();
        Wait(1);
        Assert.Null(Shown);
        Wait(1);
        Assert.Equal(Hints.Horns, Shown);
    }

    [Fact]
    public void ALaterFriendWithOtherButtonsSeesARiddlesHintAtOnce()
    {
        HintActivable[] walls = [.. Enumerable.Range(0, 2).Select(_ => Hints.Show(Hints.Crate).Tuned(wall => wall.hesitationTime = 3))];
        Wait(5);
        walls[0].Activate();
        Wait(4);
        walls[0].Deactivate();
        JoinByKeys();
        walls[1].Activate();
        Wait(0.5f);
        Assert.Equal(Hints.Crate, Shown);
    }

    [Fact]
    public void AHintForHeroesInOneStateNeverShowsTheOthersButtons()
    {
        JoinByKeys().stateMachine.TransitionTo(StateNames.Trapped, 9f);
        Hints.Show(Hints.Crate).Tuned(hint => hint.readerState = StateNames.Trapped).Activate();
        Wait(1);
        Assert.Equal(Hints.Crate, Shown);
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal("L", Box.hintImg.text.text);
            Wait(HintTextUI.SecondsPerReader);
        }
    }

    [Fact]
    public void HeroesInThatStateSeeTheirOwnButtonsOneAfterTheOther()
    {
        Custom2DController[] readers = [JoinByKeys(), Hero];
        Hands.Tap(Hands.PlugPad("three"), PadElement.South, PadElement.South);
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count == 3);
        foreach (var reader in readers) reader.stateMachine.TransitionTo(StateNames.Trapped, 20f);
        Hints.Show(Hints.Crate).Tuned(hint => (hint.readerState, hint.repeatAfter) = (StateNames.Trapped, 10)).Activate();
        Wait(3.5f);
        Assert.Equal((Hints.Crate, "glyphs/pad-b"), (Shown, Box.hintImg.image.sprite.Name));
        Wait(3.5f);
        Assert.Equal((Hints.Crate, "L"), (Shown, Box.hintImg.text.text));
    }

    [Fact]
    public void AHintRequestedTwiceCanBeWithdrawn()
    {
        var told = Hints.Show(Hints.Horns).Tuned(hint => hint.repeatAfter = 2);
        told.Activate();
        told.Activate();
        Wait(1);
        told.Deactivate();
        Wait(8);
        Assert.False(Hud.HintActive);
    }

    /// Neither leaving one zone nor entering another takes the warning away from players who must read it now.
    [Fact]
    public void AWarningStaysUntilItHasBeenRead()
    {
        var (left, entered) = (Hints.Show(Hints.Race), Hints.Show(Hints.Howl));
        left.Activate();
        Wait(0.5f);
        for (int times = 0; times < 2; times++)
        {
            PlayerUI.Warn(Hints.Saddle, Hero, 3);
            Wait(0.5f);
            left.Deactivate();
            entered.Activate();
            Wait(2);
            Assert.Equal(Hints.Saddle, Shown);
            Wait(2);
            Assert.Equal(Hints.Howl, Shown);
        }
    }

    [Theory]
    [InlineData(Hints.Jump, 7)]
    [InlineData(Hints.Coins, 8)]
    public void AHintCountsFromItsRequestAndCanBeWithdrawnOnItsWay(string hint, int frames)
    {
        Hud.ApplyHint(hint, 0);
        GameLoop.RunFrames(frames - 1);
        Assert.True(Hud.HintActive && Box.lastHint.Name != hint);
        GameLoop.RunFrames(2);
        Hud.RemoveHint(Hints.Run);
        Wait(0.3f);
        Assert.Equal(hint, Shown);

        Hud.ApplyHint(Hints.Dash, 0);
        Hud.RemoveHint(Hints.Dash);
        Wait(0.5f);
        Assert.Equal((0, false), (Box.CanvasGroup.alpha, Hud.HintActive));
    }

    [Fact]
    public void EveryHintFitsItsBannerInEveryLanguage() => InEachLanguage(() =>
    {
        foreach (var hint in GlobalParam.HintList.HintDictionary.Values)
        {
            Hud.ApplyHint(hint.Name, 0);
            GameLoop.RunFrames(10);
            Assert.True(Languages.TryTranslate(hint.localizedMessageToShow, out _) && Box.hintText.Layout is { FitsRoom: true, Size: >= 24 }, Box.hintText.text);
            Assert.InRange(Box.backgroundTransform.Width - Box.layoutGroup.Measure().X, 20, 60);
        }
    });

    [Fact]
    public void TheFirstLightIsExplainedOnceAndNoHintStartsInACutscene()
    {
        Wait(5);
        CinematicManager.isInCinematic = true;
        Hud.PowerUpTutorialCheck();
        Assert.False(PlayerUI.TryFirstDeathHint() || SaveManager.GetSavedData().savedGameValues.alreadyDisplayedPowerUpTutorial);
        CinematicManager.isInCinematic = false;
        Hero.HealthManager.SetLifeTo(0);
        Wait(2.1f);
        Hands.Tap(KeyCode.Space);
        Until(() => Shown == Hints.Death, 10);
        Assert.True(SaveManager.GetSavedData().savedGameValues.alreadyDisplayedDeathTutorial);
    }

    [Fact]
    public void AHintWaitsForTheEndOfASpeechAndThenTakesThePlaceOfABosssName()
    {
        Hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        Hud.ApplyHint(Hints.Glide, 0);
        Wait(1);
        Assert.Equal(Hints.Glide, Shown);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        Wait(1);
        Assert.Equal((0, true), (Box.CanvasGroup.alpha, Hud.HintActive));
        Hud.EndOfDialog();
        Wait(1);
        Assert.Equal(Hints.Glide, Shown);
        var boss = Hud.bossLifeBarInfo;
        Assert.Equal(0, boss.portrait.title.color.A);
        Assert.True(Hands.On(Box.backgroundTransform, y: 0).Y > Hands.On(boss.colorChange, y: 1).Y);
        Assert.True(Hands.On(Box.backgroundTransform, x: 0).X > Hands.On(boss.portrait.face, x: 0.9f).X);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AHintHangsBelowTheCardWithTheNameOfALevelOrABoss(bool isBoss)
    {
        Hud.ApplyHint(Hints.Run, 0);
        Wait(0.5f);
        if (isBoss) Hud.SetBossName("Bosses/Centipede", "Bosses/CentipedeText", 5);
        else Hud.SetLevelName("Here");
        Wait(2);
        var lowest = Hud.panelNameInstance.GetAllBelow<Text>()[^1].Get<CanvasRect>();
        Assert.True(Hands.On(Box.backgroundTransform, y: 1).Y < Hands.On(lowest, y: 0).Y);
    }

    [Theory, InlineData(2, true), InlineData(6, false)]
    public void TheNextHintAppearsWherePlayersAreStillLooking(float seconds, bool isHigh)
    {
        var below = SomethingAtTheLowerEdge();
        Hud.ApplyHint(Hints.Crate, 0, about: below.Transform);
        Wait(1);
        Assert.True(IsHigh());
        Hud.RemoveHint(Hints.Crate);
        Wait(seconds);
        Hud.ApplyHint(Hints.Glide, 0);
        Wait(0.5f);
        Assert.Equal(isHigh, IsHigh());
    }

    // Puts something at the lower edge of the screen, where a hint has just been read.
    SceneObject SomethingAtTheLowerEdge()
    {
        Wait(6);
        Hud.ApplyHint(Hints.Glide, 0);
        Wait(0.5f);
        Assert.False(IsHigh());
        Hud.RemoveHint(Hints.Glide);
        Wait(0.5f);
        return new() { Transform = { Position = Camera.Main.ScreenToWorld(Hands.On(Box.backgroundTransform).WithZ(Camera.Main.WorldToScreen(Hero.GetPosition()).Z)) } };
    }

    static bool IsHigh() => Hands.On(Box.backgroundTransform).Y > Screen.Size.Y / 2;

    [Theory, InlineData(true), InlineData(false)]
    public void AHintMovesUpForThingsAtTheLowerEdge(bool rises)
    {
        var below = SomethingAtTheLowerEdge();
        if (rises) below.With<RigidBody>(b => b.Kind = BodyKind.Kinematic).With<RisingClay>(r => (r.wakeHeight, r.end, r.halfWidth, r.growlTime) = (-1000, 1000, 100, 100));
        else below.With<WatchfulEyes>();
        Wait(0.5f);
        Hud.ApplyHint(Hints.Crate, 0);
        Wait(1);
        Assert.True(IsHigh());
    }

    [Fact]
    public void AHintStandsBesideNewsInTheCornerAndNoHigher()
    {
        Wait(6);
        var heights = new List<float>();
        foreach (bool hasNews in new[] { false, true })
        {
            if (hasNews) Hud.DisplayKeyUnlock();
            Wait(0.3f);
            Hud.ApplyHint(Hints.Bellows, 0);
            Wait(0.7f);
            heights.Add(MathF.Round(Hands.On(Box.backgroundTransform).Y));
            Hud.RemoveHint(Hints.Bellows);
            Wait(0.5f);
        }
        Assert.Equal(heights[0], heights[1]);
    }

    [Fact]
    public void AHintAndALineOfDialogAllocateNothing()
    {
        Hud.ApplyHint(Hints.Glide, 0);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        Wait(3);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(60)));
    }
}
