using Brondelix.Content;
using static Thumbs;

/// Plays from the title through every level to the credits, on one save.
/// For each level, it prints the time, the life lost, the things found and the hints shown.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` plays only the first level and these. `BRONDELIX_DIFFICULTY=Easy` or `Hard` sets the difficulty of all levels.
public static partial class WholeGame
{
    const float TimeLimit = 900, LoadTimeLimit = 60; // seconds for a level, and for a menu or a load
    const int MostPresses = 60, ListedCount = 4;

    static readonly string[] asked = Playthrough.ReadSetting();

    static bool areBeginners;

    /// What all players do at the start of each level, before they follow the way through it.
    internal static Steps FirstSteps { get; set; } = [];

    public static void Alone() => Play(players: 1);
    public static void TwoPlayers() => Play(players: 2);
    public static void FourPlayers() => Play(players: 4);

    public static void OneBeginner() => PlayAsBeginners(players: 1);
    public static void TwoBeginners() => PlayAsBeginners(players: 2);
    public static void FourBeginners() => PlayAsBeginners(players: 4);

    static void PlayAsBeginners(int players)
    {
        areBeginners = true;
        Play(players);
    }

    static void Play(int players) => Play(Playthrough.MakeTeam(players), []);

    // Adds the levels in which bots got stuck to `stuckIn`.
    static void Play(Bot[] team, List<string> stuckIn)
    {
        if (Playthrough.ReadSetting("DIFFICULTY")?[0] is { } difficulty) DifficultyMode.Save(Enum.Parse<DifficultyMode.Difficulty>(difficulty));
        Playthrough.Begin(team[0]);
        Console.WriteLine("  level       min:s   life lost  beaten  pips  keys  bills   purse  keys left");
        foreach (string level in Garden.Stages.Select(stage => stage.Scene).Where(scene => scene == Playthrough.Level || asked is null || asked.Contains(scene)))
        {
            if (!Playthrough.IsAt(level)) Travel(team[0], level);
            foreach (var friend in team)
                if (friend.Hero == null) Join(friend, team[0]);
            if (!Visit(team, level)) stuckIn.Add(level);
        }
        if (asked is null) Await(() => PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI, "the credits");
        LeaveLevel(team[0]);
        var save = Save.savedGameValues;
        Console.WriteLine($"  Done after {Clock.UnscaledNow / 60:0} minutes, with {save.coinsCount} pips, {save.keyCount} keys and {Save.collectibleSaveData.NumberOfscrollCollected()} playbills");
    }

    static SavedData Save => SaveManager.GetSavedData();

    // Returns whether the bots got through.
    static bool Visit(Bot[] team, string level)
    {
        var diary = new Diary(team);
        string stuck = null;
        try
        {
            Bot.Play(team, bot => [FirstSteps, .. areBeginners ? new Beginner(bot, seed: bot.Player + 1).AddHesitation(Routes.Through(level, bot, leader: team[0])) : Routes.Through(level, bot, leader: team[0])], TimeLimit, diary.Update);
        }
        catch (TimeoutException error)
        {
            stuck = $"{error.Message}; all are at {string.Join(" ", team.Select(bot => bot.Place))}";
            if (Scenes.FindFirst<TransitionPoint>(inactiveToo: true).Is(out var exit))
            {
                exit.Object.Active = true;
                exit.ForceTransition();
            }
        }
        float time = diary.Seconds;
        Await(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true } or CreditsMenuUI, stuck ?? $"the results of {level}");
        GameLoop.RunFor(4, Bot.Frame);              // until the results page has finished counting
        var (finds, values) = (Save.collectibleSaveData, Save.savedGameValues);
        Console.WriteLine($"  {level,-10} {(int)time / 60,3}:{(int)time % 60:00} {diary.LifeLost,10:0} {diary.HeroesBeaten,7} {finds.GetMapCoinCollectibleTotalValue(level),5} "
            + $"{finds.GetMapKeyCollectibleTotalValue(level, 0),5} {finds.NumberOfscrollCollected(),6} {values.GetAvalaibleCoinsCount(),7} {values.GetAvalaibleKeysCount(),10}");
        Console.WriteLine($"      hurts most: {string.Join(", ", diary.LifeLostByPlace.OrderByDescending(each => each.Value).Take(ListedCount).Select(each => $"{each.Value:0} at {each.Key}"))}");
        foreach (string line in diary.ShownHints) Console.WriteLine($"      {line}");
        if (stuck is not null) Console.WriteLine($"      {stuck}");
        return stuck is null;
    }

    /// Goes from the results of a level to the map, and from there into the next level.
    static void Travel(Bot leader, string level)
    {
        LeaveLevel(leader);
        if (asked is not null)
        {
            PlayerUI.Current.ExitCurrentAdditionalMenu();       // or the HUD would stay hidden after the level's first scene
            GameLoop.RunFrames(2);
            LevelLaunch.Start(CheckPoints.StartOf(level));
        }
        for (int press = 0; !Playthrough.IsAt(level); press++)
        {
            if (press == MostPresses) throw new TimeoutException($"The map doesn't lead to {level}");
            if (asked is null) Playthrough.Press(leader, frames: 4);
            GameLoop.RunFor(1, Bot.Frame);
        }
        Await(() => leader.Hero != null, $"a hero in {level}");
    }

    /// Goes to the map, or after the last level to the title.
    static void LeaveLevel(Bot leader)
    {
        for (int press = 0; PlayerUI.GetCurrentAdditionalMenu is not AdventureMapSelection { AcceptsInput: true } && !Playthrough.IsAt(Playthrough.Title); press++)
        {
            if (press == MostPresses) throw new TimeoutException($"No map comes after {PlayerUI.GetCurrentAdditionalMenu}");
            bool leaves = PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI || PlayerUI.GetCurrentAdditionalMenu is SkillTreeUI or SkinSelectorUI && press % 4 != 0;
            if (PlayerUI.GetCurrentAdditionalMenu is not AdventureMapSelection) Playthrough.Press(leader, frames: 4, leaves ? Buttons.Back : Buttons.Jump);
            GameLoop.RunFor(1, Bot.Frame);
        }
    }

    static void Await(Func<bool> holds, string what)
    {
        if (!GameLoop.RunUntil(holds, LoadTimeLimit, Bot.Frame)) throw new TimeoutException($"In {Scenes.Active.Name} the bots still wait for: {what}");
    }

    /// What the team went through in a level, and every hint that it was shown.
    sealed class Diary(Bot[] team)
    {
        readonly float begun = Clock.Now;
        readonly HintTextUI hints = Scenes.FindFirst<HintTextUI>(inactiveToo: true);
        readonly float[] life = new float[team.Length], places = new float[team.Length];
        readonly Custom2DController[] heroes = new Custom2DController[team.Length];
        Hint last;
        bool wasShowingHint;

        public float Seconds => Clock.Now - begun;
        public float LifeLost { get; private set; }
        public int HeroesBeaten { get; private set; }
        public List<string> ShownHints { get; } = new();

        /// Life lost in each stretch of forty units.
        public Dictionary<int, float> LifeLostByPlace { get; } = new();

        public void Update()
        {
            foreach (var (i, bot) in team.Index())
            {
                float now = bot.Hero.Is(out var hero) ? hero.HealthManager.CurrentLife : 0;
                bool isOut = now == 0 && Scenes.FindFirst<TransitionPoint>() is { ArrivalCount: > 0 };
                if (now < life[i] && !isOut && (hero == null || hero == heroes[i])) AddLifeLost(life[i] - now, hero == null ? places[i] : bot.Place.X);
                if (hero != null) (heroes[i], places[i]) = (hero, bot.Place.X);        // a ridden beast has a life of its own, so getting on or off doesn't count as a loss
                if (now == 0 && life[i] > 0 && !isOut) HeroesBeaten++;
                life[i] = now;
            }
            if (hints == null) return;
            if (hints.HintInProgress && (!wasShowingHint || hints.lastHint != last)) ShownHints.Add($"{Seconds,4:0} s at {team[0].Place:0}: {hints.lastHint.Name}");
            (wasShowingHint, last) = (hints.HintInProgress, hints.lastHint);
        }

        void AddLifeLost(float loss, float x)
        {
            const int reach = 40;
            int place = (int)MathF.Round(x / reach) * reach;
            LifeLost += loss;
            LifeLostByPlace[place] = LifeLostByPlace.GetValueOrDefault(place) + loss;
        }
    }
}
