using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// Players with two pads and the keyboard.
public class LosingPads() : RosterTest(padCount: 2)
{
    static void TapKey(KeyCode key)
    {
        Input.Keyboard.Press(key);
        Wait(0.05f);
        Input.Keyboard.Release(key);
        Wait(0.05f);
    }

    // Places the heroes apart first, because heroes who stand close together step apart by themselves.
    static void AssertKeysSteer(int player)
    {
        foreach (var (place, hero) in Living.Index()) hero.SetPosition(hero.GetPosition() with { X = 12 * place });
        Wait(1);
        Input.Keyboard.Press(KeyCode.A);
        Wait(0.05f);
        Assert.Equal(player, Assert.Single(Living, hero => hero.RigidB2D.Velocity.X < -1).playerIdInputs);      // checked early: later, friends in his way step aside and move too
        Input.Keyboard.Release(KeyCode.A);
    }

    [Fact]
    public void TheKeyboardHasAPlayerOfItsOwn()
    {
        Tap(0, Back);
        Join(1);
        TapKey(KeyCode.Space);
        TapKey(KeyCode.Space);
        AssertKeysSteer(2);
    }

    [Fact]
    public void WithOnePadLeftTheKeyboardPlaysTheFirstHeroAgain()
    {
        Input.Unplug(pads[1]);
        AssertKeysSteer(0);
    }

    [Theory]
    [InlineData("pad 1")]
    [InlineData("another pad")]
    public void APadPluggedInAgainInTimeChangesNothing(string name)
    {
        Tap(0, Back);
        Join(1);
        var yestin = HeroOf(1);
        Input.Unplug(pads[1]);
        Wait(9.5f);
        Assert.Equal((false, 2), (PauseManager.IsPaused, Input.Keyboard.Owner.Id));
        Input.Plug(pads[1] = new(name));
        Wait(2);
        Tap(1, DpadRight);
        Assert.True(HeroOf(1) == yestin && yestin.RigidB2D.Velocity.X > 1);
    }

    [Fact]
    public void ANewPadGoesToThePlayerWhoHasLostHisAndNotToAFreePlace()
    {
        Tap(0, Back);
        Join(1);
        var third = new Pad("third");
        Input.Plug(third);
        for (int i = 0; i < 2; i++) Tap(third, South, then: 0.1);
        Until(() => Lives(2));
        PlayerNetSpawner.DesactivateHardware(1, false, false);
        Input.Unplug(pads[1]);
        Input.Unplug(third); Wait(1);
        Input.Plug(third = new("another")); Wait(0.1f);
        Assert.Equal(2, third.Owner.Id);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void AMissingPadIsReportedUntilItIsBackEvenBesideAHint(int lost)
    {
        Tap(0, Back);
        if (lost == 1) Join(1);
        PlayerUI.Current.ApplyHint(Hints.Run, 0);
        Input.Unplug(pads[lost]);
        Wait(1);
        Assert.Equal((1, true), (PadNotice.alpha, PlayerUI.Current.HintActive));
        Input.Plug(pads[lost]);
        Wait(4);
        Assert.Equal((0, true), (PadNotice.alpha, PlayerUI.Current.HintActive));
    }

    /// Any key closes the message, even a key that also works in the pause menu.
    [Theory, InlineData(KeyCode.Escape), InlineData(KeyCode.P)]
    public void TheOnlyPadIsReportedMissingUntilAKeyIsPressed(KeyCode key)
    {
        Tap(0, Back);
        Input.Unplug(pads[0]);
        Wait(2);
        Assert.Equal((1, true), (PadNotice.alpha, PauseManager.IsPaused));
        TapKey(key);
        Wait(1);
        Assert.Equal(0, PadNotice.alpha);
    }

    [Fact]
    public void AMissingPadIsReportedAgainAfterAFriendsIsBack()
    {
        Tap(0, Back);
        Join(1);
        Input.Unplug(pads[0]);
        Input.Unplug(pads[1]);
        Wait(1);
        Input.Plug(pads[1]);
        Wait(5);
        Assert.Equal((1, true), (PadNotice.alpha, UIMessagesManager.singleton.text.text.Contains("Player 1")));
        Input.Plug(pads[0]);
        Wait(4);
        Assert.Equal(0, PadNotice.alpha);
    }

    [Fact]
    public void AComputerFriendInThePlaceOfAMissingPadStays()
    {
        Tap(0, Back);
        Join(1);
        Input.Unplug(pads[1]);
        Wait(2);
        PlayerNetSpawner.DesactivateHardware(1, false, false);
        PlayerNetSpawner.BringInHeroFor(1);
        Wait(1);
        Assert.Equal(0, PadNotice.alpha);
        Wait(9);
        Assert.True(Slot(1) is { activated: true, isAI: true });
    }

    static CanvasGroup PadNotice => UIMessagesManager.singleton.uiMessageHandler.Get<CanvasGroup>();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AfterTenSecondsOnlyThePlayerOfTheMissingPadLeaves(int lost)
    {
        Tap(0, Back);
        Join(1);
        Input.Unplug(pads[lost]);
        Wait(10.2f);
        Assert.Equal(1 - lost, Assert.Single(Living).playerIdInputs);
        Assert.Equal(1, PlayerNetSpawner.ActiveHardwareCount);
    }

    [Fact]
    public void APlayerWhoGoesOnWithTheKeyboardStays()
    {
        Tap(0, Back);
        Join(1);
        var rasko = HeroOf(0);
        Input.Unplug(pads[0]);
        Wait(3);
        TapKey(KeyCode.Space);
        AssertKeysSteer(0);
        Wait(10);
        Assert.True(HeroOf(0) == rasko && Living.Count == 2);
        AssertKeysSteer(0);
    }

    [Fact]
    public void TheLastPlayerWithoutAPadGetsTheKeyboard()
    {
        Tap(0, Back);
        Join(1);
        Input.Unplug(pads[0]);
        Wait(1);
        Input.Unplug(pads[1]);
        Wait(10.2f);
        Assert.Single(Living);
        AssertKeysSteer(1);
    }

    [Fact]
    public void APlayerWhoLosesHisPadWhileChoosingLeaves()
    {
        Tap(1, South);
        Input.Unplug(pads[1]);
        Assert.False(Slot(1).activated || PlayerUI.GetPlayerPreChoosed(Yestin));
    }
}
