using Brondelix.Content;

/// Players press random buttons in the title menu, the pause menu and everything that these open, in each language and in windows of many shapes.
public static partial class Chaos
{
    const int Rounds = 3;
    const float MenuTime = 45;                                  // seconds of random presses after each menu is opened

    static readonly (int width, int height)[] windowSizes = [(1920, 1080), (640, 360), (1280, 720), (1024, 768), (2560, 1080), (900, 1400)];
    static readonly KeyCode[] keys =
        [KeyCode.Enter, KeyCode.Enter, KeyCode.Space, KeyCode.Backspace, KeyCode.Escape, KeyCode.P, KeyCode.A, KeyCode.D, KeyCode.W, KeyCode.S, KeyCode.E, KeyCode.Q, KeyCode.J, KeyCode.K, KeyCode.Tab];

    static GameModeMenu TitleMenu => PlayerUI.Current.MainMenuReference;
    static PlayerUI Hud => PlayerUI.Current;

    static readonly (string name, Action open)[] menus =
    [
        ("the title", Enter),
        ("its extras", () => { Enter(); TitleMenu.GoToExtraMenu(); }),
        ("its options", () => { Enter(); TitleMenu.OpenOptionMenu(); }),
        ("the map", () => { Enter(); TitleMenu.LoadMapSelector(); }),
        ("the skins", () => { Enter(); TitleMenu.LoadSkinSelector(); }),
        ("the skills", () => { Enter(); TitleMenu.LoadSkillTree(); }),
        ("the playbills", () => { Enter(); TitleMenu.LoadScrollViewer(); }),
        ("the credits", () => { Enter(); TitleMenu.LoadCredits(); }),
        ("the supper table", () => { Enter(); NewGame.Begin(); }),
        ("a pause", Pause),
        ("a pause's options", () => { Pause(); Hud.OptionsButtonDone(); }),
        ("a pause's extras", () => { Pause(); Hud.ExtrasButtonDone(); }),
        ("a pause's map", () => { Pause(); Hud.LevelSelectorButtonDone(); }),
        ("a pause's skins", () => { Pause(); Hud.SkinSelectorDone(); }),
        ("a pause's list of moves", () => { Pause(); Hud.MoveListButtonDone(); }),
        ("a pause's tunes", () => { Pause(); Hud.MusicModeListButtonDone(); }),
        ("a pause's photos", () => { Pause(); Hud.PhotoModeDone(); }),
        ("the results", () => { EnterLevel(); Scenes.FindFirst<TransitionPoint>(inactiveToo: true).ForceTransition(); }),
    ];

    public static void RandomPlayersInTheMenus()
    {
        var (dice, errors) = StartGame();
        Pad[] pads = [.. Enumerable.Range(1, 4).Select(number => new Pad($"Pad {number}"))];
        foreach (var pad in pads) Input.Plug(pad);
        int visits = 0, told = 0;
        for (int round = 1; round <= Rounds; round++)
        {
            foreach (var (name, open) in menus)
            {
                (Screen.Width, Screen.Height) = windowSizes[visits % windowSizes.Length];
                Languages.Current = Languages.All[visits++ % Languages.All.Count];
                open();
                GiveRiches();
                for (float time = 0; time < MenuTime; time += Tick)
                {
                    foreach (var pad in pads) PressRandomButtons(pad, dice, buttons);
                    PressRandomKeys(dice);
                    GameLoop.RunFor(Tick);
                    App.IsQuitting = false;                     // the benchmark goes on even if a random press has chosen "quit"
                }
                foreach (var pad in pads) ReleaseButtons(pad);
                for (; told < errors.Count; told++) Console.WriteLine($"  from {name} in {Languages.Current}, {Screen.Width}x{Screen.Height}: {errors[told]}");
            }
            Report($"after {visits * MenuTime / 60:0} minutes", errors);
        }
    }

    static void Enter()
    {
        GoTo(Playthrough.Title);
        GameLoop.RunFor(1);
        Scenes.FindFirst<MainMenu>().DismissPrompt();
        if (!GameLoop.RunUntil(() => TitleMenu != null && TitleMenu.gameModeMenuObject.ActiveInHierarchy, LoadTimeLimit)) throw new TimeoutException("The title has no menu");
    }

    static void EnterLevel()
    {
        GoTo(levels[1]);
        if (!GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, LoadTimeLimit)) throw new TimeoutException("Nobody comes");
    }

    static void Pause()
    {
        EnterLevel();
        GameLoop.RunFor(1);
        Hud.PauseUnPause();
        GameLoop.RunFor(1);
    }

    // Gives players something to buy and to look at.
    static void GiveRiches()
    {
        SaveManager.GetSavedData().savedGameValues.AddCollectedCoins(200);
        SaveManager.GetSavedData().savedGameValues.AddCollectedKeys(5);
    }

    static void PressRandomKeys(Dice dice)
    {
        foreach (var key in keys) Input.Keyboard.Set((int)key, 0);
        Input.Mouse.Set((int)MouseElement.LeftButton, 0);
        if (dice.Chance(0.3f)) Input.Keyboard.Set((int)keys[dice.Int(0, keys.Length)], 1);
        if (dice.Chance(0.5f)) Input.Mouse.Position = new Vector2(dice.Float(0, Screen.Width), dice.Float(0, Screen.Height));
        else if (dice.Chance(0.5f)) Input.Mouse.Set((int)MouseElement.LeftButton, 1);
    }

    static void ReleaseButtons(Pad pad)
    {
        foreach (var button in buttons) pad.Release(button);
    }
}
