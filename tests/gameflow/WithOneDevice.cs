using static Hands;

/// Players with only one device can get from the first start into the garden, back to the title and out of the game.
public class WithOneDevice : FlowTest
{
    readonly Pad pad = new("pad");
    string way;

    [Theory]
    [InlineData("pad"), InlineData("keys"), InlineData("mouse"), InlineData("finger")]
    public void PlayersGetInAndOut(string device)
    {
        way = device;
        BootToFirstPress();
        if (way == "pad") Input.Plug(pad);
        GameLoop.RunFor(1);
        Act(PadElement.South, KeyCode.Enter, new(400, 300));
        GameLoop.RunFor(1);
        Choose("Title/Adventure");
        Arrive(NewGame.OpeningScene);
        Arrive(NewGame.SupperTableScene);
        GameLoop.RunFor(2);
        Act(PadElement.South, KeyCode.Enter, On(Array.Find(Scenes.FindAll<StaysAtFeet>(), board => board.Name == "Rasko").Transform.Find("Touch")));
        Arrive(NewGame.FirstLevel);
        AwaitHeroes();
        GameLoop.RunFor(1);
        if (way is "mouse" or "finger") Stroke(way == "finger", new Vector2(700, 300));        // a press on nothing in particular
        Assert.Equal(way == "finger", PlayerUI.Current.mobilePlayableCharacterControlUI.Active);
        Act(PadElement.Start, KeyCode.P, On(PlayerUI.Current.mobilePauseButton.Transform));
        GameLoop.RunFor(1);
        if (way is "mouse" or "finger")
            foreach (string tag in new[] { "Pause/Extras", "Bonuses/Title", "Back" }) Choose(tag);          // with only a mouse or a finger, the "Back" button is the way out of a page
        Choose("UI_MENU/Leave");
        Choose("UI_MENU/ControlRemapper/Yes");
        Arrive(Title);
        GameLoop.RunFor(2);
        Choose("UI_MENU/Quit");
        Choose("UI_MENU/ControlRemapper/Yes");
        Assert.True(App.IsQuitting);
    }

    void Act(PadElement button, KeyCode key, Vector2 place)
    {
        if (way == "pad") Tap(pad, button);
        else if (way == "keys") Tap(key);
        else Stroke(way == "finger", place);
    }

    void Choose(string tag)
    {
        var button = Array.Find(Scenes.FindAll<Button>(), each => each.Name == tag && each.IsUsable);
        Assert.True(button != null, "No tag says " + tag);
        for (int step = 0; step < 12 && way is "pad" or "keys" && Selection.Current != button.Object; step++)
        {
            bool isBeside = step >= 8;
            Act(isBeside ? PadElement.DpadLeft : PadElement.DpadDown, isBeside ? KeyCode.Left : KeyCode.Down, default);
        }
        Act(PadElement.South, KeyCode.Enter, On(button));
        GameLoop.RunFor(0.7);
    }
}
