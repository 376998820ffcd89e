using static Brondelix.Engine.PadElement;

/// Friends with a pad or the keyboard join a player who touches the screen.
public class FriendsOfFingers : FlowTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static HardwareControllerAndInfo Slot(int player) => PlayerNetSpawner.hardwareController[player];
    static bool Lives(int player) => Slot(player).HasLivingCharacter;

    readonly Pad pad = new("a friend's");

    void Enter()
    {
        Boot();
        EnterOrchard();
        AwaitHeroes();
        Hands.Stroke(true, new Vector2(700, 300));
        Input.Plug(pad);
        GameLoop.RunFor(0.5);
    }

    static void HoldStick(bool held)
    {
        Input.SetFinger(9, Hands.On(Scenes.FindFirst<TouchStick>()) + new Vector2(held ? 5 : 0, 0), held);
        GameLoop.RunFor(0.2);
    }

    static void Jump(Pad pad) => PlayTest.Tap(pad, South, then: 0.2);

    [Fact]
    public void AFriendJoinsWhileTheyHoldTheStickAndIsToldSoIfTheyDont()
    {
        Enter();
        HoldStick(true);
        HoldStick(false);
        GameLoop.RunFor(6);
        Jump(pad);
        Assert.Equal((false, UIMessagesManager.Translate("JoinByPad")), (Slot(1).activated, UIMessagesManager.singleton.text.text));
        Assert.False(Hud.AreTouchControlsShown);            // it may as well be the same player, who now prefers a pad
        Hands.Stroke(true, new Vector2(700, 300));
        HoldStick(true);
        Jump(pad);
        HoldStick(false);
        Jump(pad);
        GameLoop.RunFor(2);
        Assert.Equal((true, true, true), (Lives(0), Lives(1), Hud.AreTouchControlsShown));

        Hands.Tap(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Hands.Tap(KeyCode.Space);
        GameLoop.RunFor(2);
        Assert.Equal((true, 2, 1), (Lives(2), Input.Keyboard.Owner.Id, pad.Owner.Id));
        Visit("Orchard");
        AwaitHeroes();
        GameLoop.RunFor(1);
        Assert.Equal((true, 2, 1), (Lives(2), Input.Keyboard.Owner.Id, pad.Owner.Id));
    }

    [Fact]
    public void VolumeKeysAndANudgedMouseLeaveTheButtonsOnTheScreen()
    {
        Enter();
        Hands.Tap((KeyCode)128);
        Input.Mouse.Position += new Vector2(40, 0);
        GameLoop.RunFor(0.3);
        Assert.True(Hud.AreTouchControlsShown);
        Hands.Tap(KeyCode.D);
        GameLoop.RunFor(0.3);
        Assert.False(Hud.AreTouchControlsShown);
    }
}
