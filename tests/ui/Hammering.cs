using static AdditionalMenuData;
using static Brondelix.Engine.PadElement;

/// A page opens while a player is still fighting and presses each of his buttons four times a second.
/// These presses mustn't spend anything or close the page.
public class Hammering : FlowTest
{
    const int BlowInterval = 15, HoldFrames = 5, Before = 60; // frames from one blow to the next; frames for which a button is held; frames of hammering before a page opens

    static GameSaveValues Purse => SaveManager.GetSavedData().savedGameValues;
    static InGameConfirmWindow Question => Scenes.FindFirst<InGameConfirmWindow>();

    readonly Pad pad, friend;

    public Hammering()
    {
        (pad, friend) = (Hands.PlugPad(), Hands.PlugPad("Friend"));
        Boot();
        Visit("Orchard");
        AwaitHeroes();
        GameLoop.RunFor(1);
        Purse.AddCollectedKeys(5);
        Purse.AddCollectedCoins(400);
        PlayerNetSpawner.hardwareController[1].SetActive(true);
    }

    (InputDevice device, int[] buttons) InHands(string device) => device switch
    {
        "keys" => (Input.Keyboard, [(int)KeyCode.J, (int)KeyCode.K, (int)KeyCode.Space]),
        "keys while turning" => (Input.Keyboard, [(int)KeyCode.D, (int)KeyCode.K, (int)KeyCode.A, (int)KeyCode.Space, (int)KeyCode.S]),
        "pad" => (pad, [(int)West, (int)North, (int)South]),
        "pad while turning" => (pad, [(int)DpadLeft, (int)North, (int)DpadRight, (int)South, (int)DpadDown]),
        _ => (Input.Mouse, [(int)MouseElement.LeftButton, (int)MouseElement.RightButton]),
    };

    /// Runs a single frame, and presses the buttons whose turn it is. The mouse points at "yes" whenever a question is open.
    static void Hammer((InputDevice device, int[] buttons) hands, int frame)
    {
        foreach (var (i, button) in hands.buttons.Index())
        {
            int at = (frame + Before + BlowInterval - i * BlowInterval / hands.buttons.Length) % BlowInterval;
            if (at == 0) hands.device.Press(button);
            else if (at == HoldFrames) hands.device.Release(button);
        }
        if (hands.device is Mouse mouse) mouse.Position = Question != null ? Hands.On(Question.confirmButton) : new(Screen.Width / 2f, Screen.Height / 2f);
        GameLoop.RunFrames(1);
    }

    static void Open(string page)
    {
        switch (page)
        {
            case "the third defeat":
                PlayerNetSpawner.hardwareController[0].perMapStatistics.SetLivesLost(2);
                foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray()) hero.HealthManager.SetLifeTo(0);
                break;
            case "another window":
                App.HasFocus = false;
                GameLoop.RunFrames(1);
                App.HasFocus = true;
                break;
            case "results and skills":
                Purse.needToDisplaySkillTutorial = true;
                GlobalGameplayManager.singleton.adventureBehavior.DisplayEndOfLevelMenu(Scenes.FindAll<TransitionPoint>(inactiveToo: true)[0].destination, true, false, true);
                break;
            case "a first hat":
                Scenes.FindAll<CoinCollectible>(inactiveToo: true)[0].OpenSkinSelector();
                break;
        }
    }

    public static IEnumerable<object[]> Pages =>
        from page in new[] { "the third defeat", "another window", "results and skills", "a first hat" }
        from device in new[] { "keys", "keys while turning", "pad", "pad while turning", "mouse" }
        select new object[] { page, device };

    [Theory, MemberData(nameof(Pages))]
    public void BlowsSpendNothingAndLeaveNoPage(string page, string device)
    {
        int photos = 0;
        for (int frame = -Before; frame < 9 * 60; frame++)
        {
            if (frame == 0) Open(page);
            Hammer(InHands(device), frame);
            if (Screen.PictureFile is not null) photos++;
            Screen.PictureFile = null;
        }
        Assert.Equal((0, 0, false, 0, 2, "Orchard"),
            (Purse.keySpendCount, Purse.coinsSpendCount, AdventureBehavior.lastLevelWasSkipped, photos, PlayerNetSpawner.ActiveHardwareCount, Scenes.Active.Name));
    }

    [Fact]
    public void AHeldDirectionMovesNothingOnANewPage()
    {
        friend.Press(DpadRight);
        GameLoop.RunFor(0.5);
        Open("another window");
        GameLoop.RunFor(1);
        Assert.True(PlayerUI.Current.pauseMenuFirstSelectedButton.IsSelected);
        PlayerUI.Current.ResumeButtonDown();
        GameLoop.RunFor(0.5);
        Open("a first hat");
        GameLoop.RunFor(3);
        var hats = (SkinSelectorUI)PlayerUI.GetCurrentAdditionalMenu;
        Assert.Equal(0, hats.selectedCharacter);
        friend.Release(DpadRight);
        GameLoop.RunFrames(2);
        Hands.Tap(friend, DpadRight);
        Assert.Equal(1, hats.selectedCharacter);
    }

    [Theory, InlineData("keys while turning"), InlineData("mouse")]
    public void APauseStaysOpenWhileAFriendFightsOn(string device)
    {
        for (int frame = -Before; frame < 2 * 60; frame++)
        {
            if (frame == 0) friend.Press(Start);
            Hammer(InHands(device), frame);
        }
        Assert.True(PauseManager.IsPaused);
        friend.Release(Start);
        Hands.Tap(friend, South);
        GameLoop.RunFor(0.5);
        Assert.False(PauseManager.IsPaused);
    }

    /// In one case, the player begins to hammer the buttons only once the game is paused for the results.
    [Theory, InlineData(3, true, false), InlineData(6, false, false), InlineData(3, true, true)]
    public void ResultsCanBeReadWhileSomebodyFightsOn(int seconds, bool stand, bool beginsLate)
    {
        for (int frame = -Before; frame <= 0 && !beginsLate; frame++) Hammer(InHands("keys"), frame);
        Open("results and skills");
        if (beginsLate) Assert.True(GameLoop.RunUntil(static () => PauseManager.IsPaused, 5));
        int at = 1;
        while (PlayerUI.GetCurrentAdditionalMenu is not AdventureEndOfLevel { canContinue: true }) Hammer(InHands("keys"), at++);
        for (int until = at + seconds * 60; at < until; at++) Hammer(InHands("keys"), at);
        Assert.Equal(stand, PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true });
    }

    /// The friend can choose "no" at once, although the other player goes on hammering buttons.
    [Theory, InlineData("keys while turning"), InlineData("mouse")]
    public void AFriendCanSayNoMeanwhile(string device)
    {
        ShowSkipLevelWindow.Show();
        for (int frame = -Before; frame < 2 * BlowInterval; frame++)
        {
            if (frame == 0) friend.Press(DpadRight);
            if (frame == BlowInterval + 2) friend.Press(South);
            Hammer(InHands(device), frame);
        }
        Assert.Equal((true, false), (Question == null, GlobalGameplayManager.singleton.adventureBehavior.LevelFinished));
    }

    [Theory, InlineData(0.3f, false), InlineData(0.45f, true)]
    public void AnswersArePaleUntilTheyCanBeGiven(float rest, bool isHeard)
    {
        PlayerNetSpawner.hardwareController[1].SetActive(false);
        pad.Set(LeftStickX, -1);
        Hands.Tap(pad, West);
        ShowSkipLevelWindow.Show();
        GameLoop.RunFor(rest);
        Assert.Equal(isHeard, Question.answers.alpha > 0.5f);
        Hands.Tap(pad, South);
        Assert.Equal(isHeard, Question == null);
    }
}
