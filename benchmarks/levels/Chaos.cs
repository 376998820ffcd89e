using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// Players who press whatever they get hold of, transform into everything they can, ride beaten beasts, unplug their pads and get beaten,
/// at lantern after lantern of all levels, alone and with up to three friends, through whole levels behind a bot who knows the way, and in the menus.
/// Nobody may get stuck, nothing may be left in memory, and no pips or keys may be lost.
/// Whenever a hero had to be freed from solid ground, it says where, and what all players did before. Find out how he got in.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels, `BRONDELIX_PLAYERS="2"` the number of players, and `BRONDELIX_SEED=3` makes them press something else.
public static partial class Chaos
{
    const float Tick = 0.1f, LevelTime = 65, LoadTimeLimit = 60; // seconds
    const float MeddlingDistance = 30, LongestPause = 2;         // units; seconds
    const int Changes = 100, ChangesInARow = 20;

    static readonly string[] levels = Playthrough.ReadSetting() ?? [.. Garden.Stages.Select(stage => stage.Scene)];
    static readonly int[] teamSizes = [.. (Playthrough.ReadSetting("PLAYERS") ?? ["1", "2", "3", "4"]).Select(int.Parse)];
    static readonly int seed = int.Parse(Playthrough.ReadSetting("SEED")?[0] ?? "7");
    static readonly PadElement[] moves = [South, South, South, East, West, West, North, DpadLeft, DpadRight, DpadRight, DpadUp, DpadDown, LeftShoulder, RightShoulder, LeftTrigger, RightTrigger];
    static readonly PadElement[] buttons =
        [.. moves, Start, Back];

    public static void AnHourOfRandomPlayers()
    {
        var (dice, errors) = StartGame();
        BuriedHeroes.Freed += ListFreed;
        int forms = 0, rides = 0, visits = 0;
        new UnlockAllSkill().UnlockSkill();
        var pads = new List<Pad>();
        foreach (int players in teamSizes)
        {
            while (pads.Count < players)
            {
                pads.Add(new($"Pad {pads.Count + 1}"));
                Input.Plug(pads[^1]);
            }
            foreach (string level in levels)
            {
                Visit(level, pads, dice, ref forms, ref rides);
                visits++;
            }
            Report($"after {visits * LevelTime / 60:0} minutes, {playTime / 60:0} of them outside menus, {forms * Tick / 60:0} transformed and {rides * Tick / 60:0} on beasts, {freedCount} times in the ground", errors);
        }
    }

    static void Visit(string level, List<Pad> pads, Dice dice, ref int forms, ref int rides)
    {
        GoTo(level, dice.Int(0, GlobalParam.CheckPointsList.GetCheckPointsPerScene(level).Count));
        var owned = Owned;
        float paused = cutsceneTime = 0;
        for (float time = 0; time < LevelTime; time += Tick)
        {
            if (Scenes.Active.Name == level && (Owned.pips < owned.pips || Owned.keys < owned.keys)) throw new InvalidOperationException($"{owned} became {Owned} in {level}");
            owned = Owned;
            if (PlayerUI.GetCurrentAdditionalMenu != null) break;       // a page fills the screen, such as the results at the end of a level
            foreach (var pad in pads) PressRandomButtons(pad, dice, dice.Chance(0.01f) ? buttons : moves); // menu buttons are pressed rarely, so that most of the time is spent in play
            Input.Keyboard.Set((int)KeyCode.Space, dice.Chance(0.2f) ? 1 : 0);          // presses jump on the keyboard, so that a player without a pad joins in
            if ((paused = PauseManager.IsPaused ? paused + Tick : 0) > LongestPause) PlayerUI.Current.PauseUnPause();      // ends the pause: the pause menu has a test of its own
            if (PlayerNetSpawner.SpawnedPlayers is [_, ..] heroes) MeddleWith(heroes[dice.Int(0, heroes.Count)], dice);
            RememberHeroes();
            GameLoop.RunFor(Tick);
            CheckNobodyIsStuck();
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            {
                if (hero.isTransformation) forms++;
                if (hero is AI2DController) rides++;
            }
        }
    }

    // Now and then beats a hero, fills a hero's power, or nearly beats the foes nearby: some then offer their back for a ride.
    static void MeddleWith(Custom2DController hero, Dice dice)
    {
        if (dice.Chance(0.002f)) hero.HealthManager.SetLifeTo(0);     // rarely, or heroes who are stuck would be freed before the test notices them
        if (dice.Chance(0.05f) && hero.FightP != null) hero.FightP.AddPowerUpPoint(100);
        if (!dice.Chance(0.05f)) return;
        foreach (var foe in Scenes.FindAll<ControllableEnemy>())
            if (Vector3.Distance(foe.Transform.Position, hero.Transform.Position) < MeddlingDistance && foe.Get<HealthManager>().Is(out var health) && health.CurrentLife > 1) health.SetLifeTo(1);
    }

    public static void AHundredChangesOfLevel()
    {
        var (_, errors) = StartGame();
        for (int change = 1; change <= Changes; change++)
        {
            GoTo(levels[change % levels.Length]);
            GameLoop.RunFor(3);                                 // until the heroes have come in
            if (change % ChangesInARow == 0) Report($"after {change} changes", errors);
        }
    }

    static (int pips, int keys) Owned => (SaveManager.GetSavedData().savedGameValues.coinsCount, SaveManager.GetSavedData().savedGameValues.keyCount);

    static (Dice, List<string>) StartGame()
    {
        var errors = new List<string>();
        var tell = Log.Handler;
        Log.Handler = (level, format, arguments, context) =>
        {
            if (level == LogLevel.Error) errors.Add(format);
            tell(level, format, arguments, context);
        };
        Playthrough.Open();
        AwaitLevel(Playthrough.Title);
        return (new Dice(seed), errors);
    }

    static void PressRandomButtons(Pad pad, Dice dice, PadElement[] among)
    {
        if (dice.Chance(pad.IsConnected ? 0.002f : 0.02f))
        {
            if (pad.IsConnected) Input.Unplug(pad);
            else Input.Plug(pad);
        }
        if (!pad.IsConnected || dice.Chance(0.4f)) return;      // buttons that are pressed stay pressed
        foreach (var button in buttons) pad.Release(button);
        for (int fingers = dice.Int(0, 3); fingers > 0; fingers--) pad.Press(among[dice.Int(0, among.Length)]);
    }

    static void GoTo(string level, int lantern = 0)
    {
        LeaveMenus();
        if (!GameLoop.RunUntil(() => !ScenesLoader.LoadingInProgress && !PlayerUI.IsLoadingScreenUp, LoadTimeLimit)) throw new TimeoutException($"{Scenes.Active.Name} loads for ever");
        if (level == Playthrough.Title) CustomSceneManager.ReturnToMainMenu();
        else LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(level)[lantern]);
        AwaitLevel(level);
    }

    static void LeaveMenus()
    {
        if (PlayerUI.IsInAdditionalMenu) GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu != null, 5);        // a menu may just be opening
        PlayerUI.Current.ExitCurrentAdditionalMenu();
        GameLoop.RunFrames(2);
        if (PauseManager.IsPaused) PlayerUI.Current.PauseUnPause();
    }

    static void AwaitLevel(string level)
    {
        if (!GameLoop.RunUntil(() => Playthrough.IsAt(level), LoadTimeLimit)) throw new TimeoutException($"{level} isn't there after a minute, but {Scenes.Active.Name}");
    }

    /// Prints memory, components and errors, always at the title, so that the lines can be compared.
    static void Report(string when, List<string> errors)
    {
        GoTo(Playthrough.Title);
        GameLoop.RunFor(2);
        Resources.FreeUnused();
        Console.WriteLine($"  {when}: {GC.GetTotalMemory(true) / 1024.0 / 1024:0.0} MB, {Scenes.FindAll<Component>(inactiveToo: true).Length} components, {errors.Count} error lines");
    }
}
