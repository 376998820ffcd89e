using static Thumbs;

/// A first visit, from the title through the Lantern Orchard to the map, just as the program plays it with `--steady --scene SceneLoader`.
public static partial class Playthrough
{
    public const string Title = "RaskoKing_KeyArt_Merged", Level = "Orchard";

    const float Patience = 20, Longest = 300;       // seconds for a menu or a load, and for the level

    public static bool IsAt(string scene) => Scenes.Active.Name == scene && !ScenesLoader.LoadingInProgress && !PlayerUI.IsLoadingScreenUp;

    /// Does what the program does before its first frame.
    public static void Open()
    {
        GlobalParam.GlobalGameParam = null;
        Resources.LoadRequired<SoundLibrary>("Sounds");
        Dice.Shared.Seed(1);
        Scenes.Load("SceneLoader");
    }

    /// Lets bots play the level, one with the keyboard or several with pads. Returns their presses in the form that `--press` reads.
    public static string Record(int players)
    {
        var team = MakeTeam(players);
        Begin(team[0]);
        foreach (var friend in team[1..]) Join(friend);
        Bot.Play(team, bot => [.. OrchardWay.Outward(bot), .. OrchardWay.Upward(bot)], Longest);
        Await(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true });
        GameLoop.RunFor(4, Bot.Frame);              // while the results screen counts the finds
        Confirm(team[0]);
        ReadLessons(team[0]);
        return string.Join(' ', team.Select(bot => bot.Thumbs.Recorded));
    }

    /// One player with the keyboard, or several with pads.
    public static Bot[] MakeTeam(int players) => [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(players == 1 ? null : new Pad($"Pad{i + 1}"))))];

    /// Goes from the program's first frame into the first level, where friends can join.
    public static void Begin(Bot leader)
    {
        Open();
        Await(() => IsAt(Title));
        Confirm(leader);                            // the title waits for any button
        Confirm(leader);
        Await(() => IsAt(NewGame.OpeningScene));
        Press(leader, frames: 50);                  // held down, to skip the opening
        Await(() => IsAt(NewGame.SupperTableScene));
        Confirm(leader);
        Await(() => IsAt(Level) && leader.Hero != null);
    }

    /// Joins with the first hero that is offered.
    public static void Join(Bot friend)
    {
        Confirm(friend);
        Confirm(friend);
        Await(() => friend.Hero != null);
    }

    /// Reads and closes the lessons on what keys and pips are for, which open once a player has enough of them. Then comes the map.
    public static void ReadLessons(Bot bot)
    {
        while (true)
        {
            Await(() => PlayerUI.GetCurrentAdditionalMenu is SkillTreeUI or SkinSelectorUI or AdventureMapSelection { AcceptsInput: true });
            if (PlayerUI.GetCurrentAdditionalMenu is AdventureMapSelection) return;
            GameLoop.RunFor(2, Bot.Frame);
            Confirm(bot);
            GameLoop.RunFor(2, Bot.Frame);
            Press(bot, frames: 4, Buttons.Back);
            GameLoop.RunFor(1, Bot.Frame);
        }
    }

    static void Confirm(Bot bot) => Press(bot, frames: 4);

    public static void Press(Bot bot, int frames, Buttons button = Buttons.Jump)
    {
        foreach (var held in Bot.Hold(Buttons.None, 15).Concat(Bot.Hold(button, frames)).Append(Buttons.None))
        {
            bot.Thumbs.Hold(held);
            GameLoop.RunFrame(Bot.Frame);
        }
    }

    static void Await(Func<bool> holds, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(holds))] string what = "")
    {
        if (!GameLoop.RunUntil(holds, Patience, Bot.Frame)) throw new TimeoutException($"In {Scenes.Active.Name} the bots still wait for: {what}");
    }
}
