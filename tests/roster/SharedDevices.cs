using static Brondelix.Engine.PadElement;

public class OnePadAndKeys() : RosterTest(padCount: 1)
{
    [Fact]
    public void AFriendJoinsWithAPadWhileKeysSteer()
    {
        Input.Keyboard.Press(KeyCode.D);
        Wait(1);
        var rasko = HeroOf(0);
        pads[0].Press(South); Wait(0.2f); pads[0].Release(South); Wait(0.1f);
        Assert.True(Slot(1).activated, "offered");
        Assert.Single(Living);
        Tap(0, South);
        Until(() => Lives(1));
        Input.Keyboard.Release(KeyCode.D);
        Wait(0.5f);
        Assert.True(HeroOf(0) == rasko && Living.Count == 2);
        pads[0].Press(DpadLeft); Wait(0.1f);
        Assert.True(HeroOf(1).RigidB2D.Velocity.X < -1 && HeroOf(0).RigidB2D.Velocity.X > -1);
    }

    [Fact]
    public void AFriendJoinsByKeysWhileThePadSteers()
    {
        pads[0].Press(DpadRight);
        Wait(1);
        Input.Keyboard.Press(KeyCode.Space); Wait(0.1f); Input.Keyboard.Release(KeyCode.Space); Wait(0.1f);
        Assert.True(Slot(1).activated, "offered");
    }

    /// The sign shows the first player's button for jumping, because the device is still his.
    [Theory, InlineData(DeviceKind.Joystick, (int)North), InlineData(DeviceKind.Keyboard, (int)KeyCode.W), InlineData(DeviceKind.Mouse, (int)MouseElement.RightButton)]
    public void AFriendJoinsWithTheJumpButtonThatTheFirstPlayerHasChosen(DeviceKind kind, int jump)
    {
        foreach (var each in new[] { DeviceKind.Joystick, DeviceKind.Keyboard, DeviceKind.Mouse }) Input.Players[0].Map(each).Bindings.RemoveAll(static button => button.Action == ActionId.Jump);
        Input.Players[0].Map(kind).Bindings.Add(new(ActionId.Jump, jump));
        bool isPad = kind == DeviceKind.Joystick;
        if (isPad) Input.Keyboard.Press(KeyCode.D);
        else pads[0].Press(DpadRight);
        Wait(0.3f);
        InputDevice device = kind switch { DeviceKind.Joystick => pads[0], DeviceKind.Keyboard => Input.Keyboard, _ => Input.Mouse };
        device.Press(jump); Wait(0.1f); device.Release(jump); Wait(0.1f);
        Assert.True(Slot(1).IsJoining);
        TapJump(onPad: isPad);
        Until(() => Lives(1));
    }

    [Fact]
    public void ALonePlayerCanChangeDevicesAtAnyMoment()
    {
        for (int i = 0; i < 10; i++)           // twenty changes
        {
            Input.Keyboard.Press(KeyCode.D); Wait(0.3f); Input.Keyboard.Release(KeyCode.D); Wait(0.7f);
            Tap(0, South); Wait(0.8f);
            Assert.True(Living.Count == 1 && !Slot(1).activated);
            pads[0].Press(DpadLeft); Wait(0.3f);
            Assert.True(HeroOf(0).RigidB2D.Velocity.X < -1);
            pads[0].Release(DpadLeft); Wait(0.7f);
            Input.Keyboard.Press(KeyCode.Space); Wait(0.1f); Input.Keyboard.Release(KeyCode.Space);
            Assert.False(Slot(1).activated);
        }
    }

    void TapJump(bool onPad)
    {
        if (onPad) Tap(0, South);
        else Tap(KeyCode.Space);
    }

    static void AssertInvites(string term)
    {
        var news = UIMessagesManager.singleton;
        Assert.Equal((true, UIMessagesManager.Translate(term)), (UIMessagesManager.IsAnyShown, news.text.text));
    }

    [Theory, InlineData(false, "JoinByPad"), InlineData(true, "JoinByKeyboard")]
    public void ASecondDeviceIsInvitedToJoinOnce(bool padFirst, string invitation)
    {
        TapJump(onPad: padFirst); Wait(1);
        Assert.False(UIMessagesManager.IsAnyShown);
        TapJump(onPad: !padFirst);
        AssertInvites(invitation);
        UIMessagesManager.HideMessageInstant();
        TapJump(onPad: padFirst); Wait(1);
        TapJump(onPad: !padFirst);
        Assert.False(UIMessagesManager.IsAnyShown);
    }

    [Fact]
    public void AnInvitationChangesWithThePlayersDevice()
    {
        TapJump(onPad: true); Wait(1);
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.NoRespawnSpecialRule);       // nobody may join yet
        Tap(KeyCode.A, 5);
        SpecialRules.singleton.DisableRule(SpecialRules.RuleType.NoRespawnSpecialRule);
        Tap(KeyCode.A, 1);
        AssertInvites("JoinByKeyboard");
        Tap(KeyCode.A, 4.5, then: 1);
        Assert.False(UIMessagesManager.IsAnyShown);
        TapJump(onPad: true);
        AssertInvites("JoinByPad");
    }

    [Fact]
    public void TheInvitationEndsOnceAFriendHasJoined()
    {
        var news = UIMessagesManager.singleton.uiMessageHandler;
        Input.Keyboard.Press(KeyCode.D); Wait(0.3f); Input.Keyboard.Release(KeyCode.D); Wait(1);
        Tap(0, South); Wait(1);
        Assert.Equal((true, 1), (news.Active, news.Get<CanvasGroup>().alpha));
        Input.Keyboard.Press(KeyCode.D); Wait(0.3f);
        Tap(0, South); Tap(0, South);
        Until(() => Lives(1));
        Wait(0.6f);
        Assert.Equal(0, news.Get<CanvasGroup>().alpha);
    }

    [Fact]
    public void AFriendWhoSteeredTheSameHeroCanStillJoin()
    {
        Input.Keyboard.Press(KeyCode.D); Wait(0.5f);
        pads[0].Press(DpadLeft); Wait(0.3f); pads[0].Release(DpadLeft);
        Input.Keyboard.Release(KeyCode.D); Wait(2.5f);
        var rasko = HeroOf(0);
        Tap(0, South); Tap(0, South);
        Until(() => Lives(1));
        Assert.True(HeroOf(0) == rasko && Input.Keyboard.Owner.Id == 0);
    }

    /// A pad that is now connected by cable may look like another one.
    [Theory, InlineData("pad 0"), InlineData("another pad")]
    public void AFriendGoesOnAsSoonAsHeHasAPadAgain(string name)
    {
        Input.Keyboard.Press(KeyCode.D); Wait(0.3f); Tap(0, South); Tap(0, South); Input.Keyboard.Release(KeyCode.D);
        Until(() => Lives(1));
        var yestin = HeroOf(1);
        Input.Unplug(pads[0]); Wait(1);
        Input.Plug(pads[0] = new(name)); Wait(10);
        pads[0].Press(DpadLeft); Wait(0.3f);
        Assert.Same(yestin, HeroOf(1));
        Assert.True(yestin.RigidB2D.Velocity.X < -1 && HeroOf(0).RigidB2D.Velocity.X > -1);
    }

    [Fact]
    public void APlayerWhoLeftSteersNobodyUntilHeJoinsAgain()
    {
        Input.Keyboard.Press(KeyCode.D); Wait(0.3f); Tap(0, South); Tap(0, South); Input.Keyboard.Release(KeyCode.D);
        Until(() => Lives(1));
        var rasko = HeroOf(0);
        pads[0].Press(RightShoulder); Wait(2.3f);
        pads[0].Release(RightShoulder); Wait(0.3f);
        Assert.False(Slot(1).activated);
        pads[0].Press(DpadLeft); Wait(0.3f); pads[0].Release(DpadLeft);
        Assert.Same(rasko, Assert.Single(Living));
        Assert.True(rasko.RigidB2D.Velocity.X > -1);
        Assert.Same(Slot(1), PlayerNetSpawner.NextPlayerToJoin(out _));
        Wait(16);
        Assert.Null(PlayerNetSpawner.NextPlayerToJoin(out _));
        Tap(0, South);
        Assert.True(rasko.IsGrounded);
        Tap(0, South);
        Until(() => Lives(1));
    }

    [Fact]
    public void OnePressCancelsJoiningByMistake()
    {
        Input.Keyboard.Press(KeyCode.D);
        Wait(1);
        Tap(0, South);
        Assert.True(Slot(1).activated);
        Tap(0, East);
        Assert.False(Slot(1).activated);
        Input.Keyboard.Release(KeyCode.D); Wait(1);
        pads[0].Press(DpadLeft); Wait(0.3f);
        Assert.True(HeroOf(0).RigidB2D.Velocity.X < -1);
    }
}

public class TwoPadsAndKeys() : RosterTest(padCount: 2)
{
    /// The sign on a free hero's lantern shows the button for jumping, so it must work.
    [Theory, InlineData(LeftStickButton), InlineData(East)]         // East also cancels
    public void AFriendJoinsWithTheJumpButtonThatHeHasChosen(PadElement jump)
    {
        var buttons = Input.Players[1].Map(DeviceKind.Joystick).Bindings;
        buttons[buttons.FindIndex(static each => each.Action == ActionId.Jump)] = new(ActionId.Jump, (int)jump);
        Tap(0, Back);
        Tap(1, jump);
        Tap(1, jump);
        Until(() => Lives(1), 2);
    }

    /// The keyboard, which nobody uses, waits in the third slot.
    [Theory, InlineData(false), InlineData(true)]
    public void AFriendCalledFromThePausePlaysByHimself(bool isCalledWithKeyboard)
    {
        Tap(0, Back);
        Join(1);
        Wait(1);
        Assert.True(Slot(2).HasDevice);
        PlayerUI.Current.PauseUnPause();
        Wait(1);
        Selection.Reselect(Scenes.FindAll<PlayerSeat>().First(static seat => seat.slot == 2).button.Object);
        Wait(0.1f);
        if (isCalledWithKeyboard) Tap(KeyCode.Enter);
        else Tap(0, South);
        Wait(1);
        Assert.True(Slot(2) is { activated: true, isAI: true } && HeroOf(2).GetIsPlayerIA());
        Tap(KeyCode.Space);
        Assert.False(Slot(2).isAI || HeroOf(2).GetIsPlayerIA());
    }

    [Fact]
    public void ThreeFriendsOneOfThemAtTheKeys()
    {
        Input.Keyboard.Press(KeyCode.D); Wait(0.5f);
        var rasko = HeroOf(0);
        Tap(0, Back); Tap(1, Back);
        Tap(1, South); Tap(1, South);
        Wait(0.2f);
        Tap(0, South); Tap(0, South);
        Input.Keyboard.Release(KeyCode.D);
        Wait(1.3f);
        Assert.Equal(3, Living.Count);
        Assert.True(HeroOf(0) == rasko && Input.Keyboard.Owner.Id == 0);

        var late = new Pad("late");
        Input.Plug(late);
        foreach (bool down in new[] { true, false, true, false }) { late.Set(South, down ? 1 : 0); Wait(0.1f); }
        Until(() => Living.Count == 4);
        Assert.True(HeroOf(0) == rasko && Input.Keyboard.Owner.Id == 0);
    }
}

public class TheTable : FlowTest
{
    readonly Pad first = new("first"), second = new("second");

    static void Tap(Pad pad, PadElement button) => PlayTest.Tap(pad, button, then: 0.3);

    void Enter(string scene)
    {
        PlayerNetSpawner.LoadCheckPoint(new() { scene = scene });
        Arrive(scene);
        GameLoop.RunFor(1.2);
    }

    [Fact]
    public void TheKeyboardAloneBeginsDespiteTwoUnusedPads()
    {
        Boot(); Input.Plug(first); Input.Plug(second); Enter("SupperTable");
        Press(KeyCode.Enter);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Equal(0, Assert.Single(PlayerNetSpawner.SpawnedPlayers).playerIdInputs);
        Input.Keyboard.Press(KeyCode.D); GameLoop.RunFor(0.3);
        Assert.True(PlayerNetSpawner.SpawnedPlayers[0].RigidB2D.Velocity.X > 1);
    }

    [Fact]
    public void TheSecondPadAloneBegins()
    {
        Boot(); Input.Plug(first); Input.Plug(second); Enter("SupperTable");
        Tap(second, South); Tap(second, South);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Single(PlayerNetSpawner.SpawnedPlayers);
        second.Press(DpadRight); GameLoop.RunFor(0.3);
        Assert.True(PlayerNetSpawner.SpawnedPlayers[0].RigidB2D.Velocity.X > 1);
    }

    [Fact]
    public void AFriendWhoJoinsTheTableDoesNotStartTheGame()
    {
        Boot(); Input.Plug(first); Enter("SupperTable");        // the game was opened with the keyboard
        Tap(first, South);
        GameLoop.RunFor(2);
        Assert.False(ScenesLoader.LoadingInProgress);
        Press(KeyCode.Enter); Press(KeyCode.Enter); Tap(first, South);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Equal(2, PlayerNetSpawner.SpawnedPlayers.Count);
    }

    [Fact]
    public void AFriendWhoChoosesFirstWaitsForTheFirstPlayer()
    {
        Boot(); Input.Plug(first); Enter("SupperTable");        // the game was opened with the keyboard
        Tap(first, South); Tap(first, South);
        GameLoop.RunFor(2);
        Press(KeyCode.Enter); Press(KeyCode.Enter);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Equal(2, PlayerNetSpawner.SpawnedPlayers.Count);
    }

    [Fact]
    public void TwoPlayersWhoPlayedBeforeWaitForNobodyElse()
    {
        Boot(); Input.Plug(first); Input.Plug(second); Enter("SupperTable");        // the keyboard opened the game, so the table could also wait for a player at the keyboard
        Tap(first, South); Tap(first, South); Tap(second, South); Tap(second, South);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Enter("SupperTable");
        Tap(first, South); Tap(second, South);
        GameLoop.RunFor(2);
        Assert.True(ScenesLoader.LoadingInProgress || IsAt("Orchard"));
    }

    [Fact]
    public void AFriendWhoPutsHisPadDownAtTheTableKeepsNobodyWaiting()
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        Tap(first, South); GameLoop.RunFor(0.5); Tap(first, DpadRight); GameLoop.RunFor(0.5);
        Press(KeyCode.D); Press(KeyCode.Enter);
        GameLoop.RunFor(10);
        Assert.False(ScenesLoader.LoadingInProgress);                   // he may still be thinking
        GameLoop.RunFor(14);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Single(PlayerNetSpawner.SpawnedPlayers);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AFriendWhoHasLeftTheTableComesBackWithOnePress(bool isSentAway)
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        Press(KeyCode.D); Tap(first, South);
        if (isSentAway) Press(KeyCode.Enter);
        else Tap(first, East);
        for (int i = 0; i < 60 && PlayerNetSpawner.ActiveHardwareCount > 1; i++) GameLoop.RunFor(0.1);
        Assert.Equal(1, PlayerNetSpawner.ActiveHardwareCount);
        GameLoop.RunFor(0.2);
        Tap(first, South);
        Assert.Equal(2, Scenes.FindAll<HeroChoiceMarker>().Length);
    }

    [Fact]
    public void ALonePlayerWhoComesBackWithAnotherDeviceIsStillAlone()
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        Press(KeyCode.D);
        Visit("Orchard");
        Enter("SupperTable");
        Tap(first, North);
        Assert.Single(Scenes.FindAll<HeroChoiceMarker>());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AMerelyTouchedPadKeepsNobodyWaiting(bool padFirst)
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        if (padFirst) Tap(first, South);
        Press(KeyCode.D);
        if (!padFirst) Tap(first, South);
        GameLoop.RunFor(12);
        Assert.Equal(2, Scenes.FindAll<HeroChoiceMarker>().Length);     // both players are still there: one who presses nothing is only removed once the others have chosen a hero
        Press(KeyCode.Enter);
        GameLoop.RunFor(4);
        Assert.False(ScenesLoader.LoadingInProgress);
        Arrive("Orchard"); GameLoop.RunFor(1);
        var hero = Assert.Single(PlayerNetSpawner.SpawnedPlayers);
        Input.Keyboard.Press(KeyCode.D); GameLoop.RunFor(0.3);
        Assert.True(hero.RigidB2D.Velocity.X > 1);
        Input.Keyboard.Release(KeyCode.D);
        Tap(first, South); GameLoop.RunFor(1); Tap(first, South); GameLoop.RunFor(1);
        Assert.Equal(2, PlayerNetSpawner.SpawnedPlayers.Count);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AClickOrTapMovesTheKeyboardsMark(bool byFinger)
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        Tap(first, North);
        Press(KeyCode.D);
        Point("Pellwin");
        GameLoop.RunFor(0.3);
        Assert.Equal(2, Scenes.FindAll<HeroChoiceMarker>().Length);
        Tap(first, South);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Equal([0, 3], PlayerNetSpawner.SpawnedPlayers.Select(hero => hero.UniquePlayerPrefabID));

        void Point(string hero) => Hands.Stroke(byFinger, Hands.On(Array.Find(Scenes.FindAll<StaysAtFeet>(), board => board.Name == hero).Transform.Find("Touch")));
    }

    [Fact]
    public void APlayerWhoseHeroIsTakenSeesTheHeroHeGets()
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        Press(KeyCode.W);
        Tap(first, North);
        Tap(first, South);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.3);
        Assert.Equal(["Yestin", "Rasko"], Scenes.FindAll<HeroChoiceMarker>().OrderBy(mark => mark.Name).Select(Below));
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Equal([1, 0], PlayerNetSpawner.hardwareController[..2].Select(slot => slot.spawnedPlayer.UniquePlayerPrefabID));

        static string Below(HeroChoiceMarker mark) => Scenes.FindAll<SkinChanger>().MinBy(hero => Vector3.Distance(hero.Transform.Position, mark.Transform.Position)).Name;
    }

    [Fact]
    public void TheKeyboardAndOnePadAreTwoPlayers()
    {
        Boot(); Input.Plug(first); Enter("SupperTable");
        Press(KeyCode.D);
        Tap(first, North);
        Tap(first, South);
        Press(KeyCode.Enter);
        Arrive("Orchard"); GameLoop.RunFor(1);
        Assert.Equal(2, PlayerNetSpawner.SpawnedPlayers.Count);
        Input.Keyboard.Press(KeyCode.D); GameLoop.RunFor(0.3);
        Assert.Single(PlayerNetSpawner.SpawnedPlayers, hero => hero.RigidB2D.Velocity.X > 1);
    }
}

public class OpenedByTheSecondPad : FlowTest
{
    readonly Pad first = new("first"), second = new("second");

    [Fact]
    public void TheDeviceThatOpensTheGameGetsTheFirstHero()
    {
        BootToFirstPress(); Input.Plug(first); Input.Plug(second);
        GameLoop.RunFor(0.5);
        second.Press(South); GameLoop.RunFrames(4); second.Release(South); GameLoop.RunFor(1);
        Visit("Orchard"); GameLoop.RunFor(2.5);
        second.Press(DpadRight); GameLoop.RunFor(0.4);
        Assert.True(Assert.Single(PlayerNetSpawner.SpawnedPlayers).RigidB2D.Velocity.X > 1);
    }
}

public class ThreePads() : RosterTest(padCount: 3)
{
    [Fact]
    public void AFreePadReplacesALostOne()
    {
        Tap(0, Back); Join(1);
        var yestin = HeroOf(1);
        Input.Unplug(pads[1]); Wait(1);
        Tap(2, South); Wait(0.5f);
        pads[2].Press(DpadRight); Wait(0.3f);
        Assert.True(HeroOf(1) == yestin && yestin.RigidB2D.Velocity.X > 1 && Living.Count == 2);
        pads[2].Release(DpadRight); Wait(11);
        Assert.Equal(2, Living.Count);
    }

    [Fact]
    public void NobodyIsInvitedWhereNobodyMayJoin()
    {
        Tap(0, Back);
        Assert.NotNull(PlayerNetSpawner.NextPlayerToJoin(out _));
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.NoRespawnSpecialRule);
        Assert.Null(PlayerNetSpawner.NextPlayerToJoin(out _));
        SpecialRules.singleton.DisableRule(SpecialRules.RuleType.NoRespawnSpecialRule);
        Assert.NotNull(PlayerNetSpawner.NextPlayerToJoin(out _));
        PlayerNetSpawner.canSpawnPlayer = false;                // the level is over
        Assert.Null(PlayerNetSpawner.NextPlayerToJoin(out _));
    }

    [Fact]
    public void UnpluggingAnUnusedPadDoesNotPause()
    {
        Input.Keyboard.Press(KeyCode.D); Wait(0.2f); Input.Keyboard.Release(KeyCode.D); Wait(0.2f);
        Input.Unplug(pads[0]); Wait(0.5f);
        Assert.False(PauseManager.IsPaused);
    }

    [Fact]
    public void UnpluggingAnotherPadDoesNotDisturbChoosing()
    {
        Tap(0, Back); Tap(1, South);
        Input.Unplug(pads[2]); Wait(0.3f);
        Tap(1, South);
        Until(() => Lives(1));
    }

    [Fact]
    public void APlayerWhoJustChangedDevicesKeepsHisHeroWhenAFriendJoins()
    {
        Input.Keyboard.Press(KeyCode.D); Wait(0.5f); Input.Keyboard.Release(KeyCode.D); Wait(0.8f);
        pads[0].Press(DpadLeft); Wait(0.3f); pads[0].Release(DpadLeft); Wait(0.2f);
        var rasko = HeroOf(0);
        Join(1); Wait(0.3f);
        pads[0].Press(DpadLeft); Wait(0.3f);
        Assert.True(HeroOf(0) == rasko && rasko.RigidB2D.Velocity.X < -1 && Living.Count == 2);
    }
}
