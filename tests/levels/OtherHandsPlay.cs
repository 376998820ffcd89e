using static Thumbs;

/// The first level can be played on a touch screen, with one hand on the keyboard, and with changed keys.
public class OtherHandsPlay : FlowTest
{
    static readonly (Buttons button, int action, AxisPole pole)[] moves =
    [
        (Buttons.Left, ActionId.Move_Horizontal, AxisPole.Negative), (Buttons.Right, ActionId.Move_Horizontal, AxisPole.Positive),
        (Buttons.Up, ActionId.Move_Vertical, AxisPole.Positive), (Buttons.Down, ActionId.Move_Vertical, AxisPole.Negative),
        (Buttons.Jump, ActionId.Jump, AxisPole.Positive), (Buttons.Strike, ActionId.Attack, AxisPole.Positive), (Buttons.Dash, ActionId.DashButton, AxisPole.Positive), (Buttons.Grab, ActionId.Grab, AxisPole.Positive),
    ];

    static readonly KeyCode[] leftHalf = [KeyCode.A, KeyCode.D, KeyCode.W, KeyCode.S, KeyCode.Space, KeyCode.F, KeyCode.LeftShift, KeyCode.R];
    static readonly KeyCode[] allOther = [KeyCode.Keypad1, KeyCode.Keypad3, KeyCode.Keypad5, KeyCode.Keypad2, KeyCode.Home, KeyCode.None, KeyCode.F5, KeyCode.Comma];

    static Thumbs Bound(KeyCode[] keys)
    {
        var player = Input.Players[0];
        var bound = new List<(Buttons, InputDevice, int)>();
        foreach (var kind in new[] { DeviceKind.Keyboard, DeviceKind.Mouse }) player.Map(kind).Bindings.RemoveAll(binding => Array.Exists(moves, move => move.action == binding.Action));
        foreach (var (i, (button, action, pole)) in moves.Index())
        {
            bool isOnMouse = keys[i] == KeyCode.None;
            int element = isOnMouse ? (int)MouseElement.RightButton : (int)keys[i];
            player.Map(isOnMouse ? DeviceKind.Mouse : DeviceKind.Keyboard).Bindings.Add(new(action, element, pole));
            bound.Add((button, isOnMouse ? Input.Mouse : Input.Keyboard, element));
        }
        return new OtherKeys([.. bound]);
    }

    [Theory]
    [InlineData("fingers"), InlineData("one hand"), InlineData("other keys")]
    public void FromTheFirstLanternToTheExit(string how)
    {
        Dice.Shared.Seed(1);
        Boot();
        if (how == "fingers") EnterByTouch();
        else EnterOrchard();
        AwaitHeroes();
        SaveManager.GetSavedData().optionsGameValues.autoCombo = how == "one hand";
        var fingers = new Fingers();
        var bot = new Bot(0, how switch { "fingers" => fingers, "one hand" => Bound(leftHalf), _ => Bound(allOther) });
        Bot.Play([bot], bot => [.. OrchardWay.Outward(bot), .. OrchardWay.Upward(bot)], 300);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.Empty(fingers.Faults);
        if (how != "fingers") return;
        GameLoop.RunFor(4);
        SaveManager.GetSavedData().savedGameValues.needToDisplaySkillTutorial = false;
        Tap(Scenes.FindAll<Button>().First(button => button.onClick.Exists(call => call.method == nameof(AdventureEndOfLevel.ContinueButtonDown))));
        AwaitMap();
    }

    void EnterByTouch()
    {
        GameOption.TouchControls = true;
        Input.Players[0].RemoveDevice(Input.Keyboard);
        Tap(Selection.Current.Get<Button>());
        Arrive(NewGame.OpeningScene);
        Input.SetFinger(1, new(900, 500), true);                // held down, to skip the opening
        GameLoop.RunFor(0.8);
        Input.SetFinger(1, new(900, 500), false);
        Arrive(NewGame.SupperTableScene);
        GameLoop.RunFor(2);
        Tap(Array.Find(Scenes.FindAll<StaysAtFeet>(), board => board.Name == "Rasko").Transform.Find("Touch"));
        Arrive(NewGame.FirstLevel);
    }

    static void Tap(Component shown) => Hands.Stroke(byFinger: true, Hands.On(shown));
}
