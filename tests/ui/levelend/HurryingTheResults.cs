/// What presses do while the results are counted, and after that.
public class HurryingTheResults : LevelEndTest
{
    readonly Pad friend;

    public HurryingTheResults()
    {
        friend = Hands.PlugPad();
        Boot();
        Visit("Clearing");
    }

    /// Collects everything, and stops as soon as the results take a press.
    static AdventureEndOfLevel BeginCounting(int players)
    {
        foreach (var find in Scenes.FindAll<CoinCollectible>())
        {
            Hero.SetPosition(find.Transform.Position with { Z = 0 });
            GameLoop.RunFor(0.3);
        }
        if (players > 1) SetStatistics(1);
        Adventure.DisplayEndOfLevelMenu(Scenes.FindAll<TransitionPoint>(inactiveToo: true)[0].destination, true, false, true);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 15));
        return (AdventureEndOfLevel)PlayerUI.GetCurrentAdditionalMenu;
    }

    static bool IsOpen => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true };

    void Tap(string device)
    {
        var prompt = Scenes.FindFirst<AdventureEndOfLevel>().continuePanel;
        if (device == "keys") Hands.Tap(KeyCode.Space);
        else if (device == "pad") Hands.Tap(friend, PadElement.South);
        else Hands.Stroke(device == "finger", Hands.On(prompt));
    }

    [Theory, InlineData("keys"), InlineData("pad"), InlineData("mouse"), InlineData("finger")]
    public void APressShowsAllNumbersAndTheNextOneGoesOn(string device)
    {
        var screen = BeginCounting(players: 1);
        Assert.Equal(("00 / 13", "0"), (screen.mobileCoinTextV2.text, screen.purseText.text));
        Tap(device);
        GameLoop.RunFor(0.1);
        Assert.Equal(("13 / 13", "13", false), (screen.mobileCoinTextV2.text, screen.purseText.text, screen.IsCounting));
        Assert.Equal((true, true, true), (screen.mobileCoinAnimator.Enabled, screen.mobileTimeAnimator.Enabled, screen.mobileKeyAnimator.Enabled));
        Assert.Equal(0, screen.globalDeathText.Get<CanvasRect>().AnchoredPosition.Y);           // its drum has turned
        GameLoop.RunFor(0.5);
        Tap(device);
        Assert.False(IsOpen);
        AwaitMap();
        Assert.Equal(13, Save.savedGameValues.GetAvalaibleCoinsCount());
    }

    [Theory, InlineData(0.1, true), InlineData(0.4, true), InlineData(0.6, false)]
    public void APressThatComesJustTooLateToHurryDoesNotCloseThem(double secondsAfterLastNumber, bool staysOpen)
    {
        var screen = BeginCounting(players: 1);
        Assert.True(GameLoop.RunUntil(() => screen.purseText.text == "13", 15));
        GameLoop.RunFor(secondsAfterLastNumber);
        Tap("keys");
        Assert.Equal(staysOpen, IsOpen);
        GameLoop.RunFor(0.5);
        if (staysOpen) Tap("keys");
        Assert.False(IsOpen);
    }

    [Fact]
    public void FriendsCanReadTheNumbersThoughSomebodyTapsOn()
    {
        BeginCounting(players: 2);
        Hands.Together((Input.Keyboard, (int)KeyCode.Space), (friend, (int)PadElement.South));
        Hands.Tap(KeyCode.Space);
        float begun = Clock.UnscaledNow;
        while (IsOpen)
        {
            GameLoop.RunFor(0.4);
            Hands.Tap(friend, PadElement.South);
        }
        Assert.InRange(Clock.UnscaledNow - begun, 1.4f, 2.1f);
    }
}
