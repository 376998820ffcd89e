using Brondelix.Content;

/// Where first-time players get stuck for a while, and which hints they see there. Then they are set down behind the obstacle.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels, `BRONDELIX_SEED=3` another player.
public static class Newcomers
{
    const float MinStuckTime = 15, GiveUpTime = 45, TimeLimit = 900;    // seconds without progress until it is reported; seconds without progress until the player gets help; seconds for a level
    const float SamePlaceDistance = 30;                                 // units: a player who gets stuck again within this distance counts as stuck at the same place
    const float FightTimeLimit = 90;                                    // seconds that a player may take to beat foes that block the way out

    public static void WhereTheyStand()
    {
        foreach (string level in Garden.Stages.Select(stage => stage.Scene).Where(scene => Playthrough.ReadSetting() is not { } asked || asked.Contains(scene))) Visit(level);
    }

    static void Visit(string level)
    {
        int seed = int.Parse(Playthrough.ReadSetting("SEED")?[0] ?? "1");
        Playthrough.StartFresh(seed);
        Scenes.Load(level);
        GameLoop.RunFor(1, Bot.Frame);

        var bot = new Bot(0, new());
        var (somebody, progress) = (new Newcomer(bot, seed), new Advance(bot));
        var told = new List<string>();
        float began = Clock.Now, since = Clock.Now;
        Vector2 place = default, stuckAt = new(float.PositiveInfinity);
        int helped = 0;                                             // times in a row that the player got stuck again at the same place
        bool isOut = false;
        string last = null;
        Console.WriteLine($"  {level}");
        while (!isOut && Clock.Now - began < TimeLimit)
        {
            foreach (var held in somebody.Next())
            {
                bot.Thumbs.Hold(held);
                GameLoop.RunFrame(Bot.Frame);
                if (isOut = bot.Hero == null && Scenes.FindFirst<TransitionPoint>() is { ArrivalCount: > 0 }) break;
                if (bot.Hero is { HealthManager: { } health }) health.SetLifeRatioTo(1);          // this tests the way, not the fights
                if (progress.HasMadeProgress()) Begin();
                Listen();
                if (bot.Hero == null || Clock.Now - since < (AreHeroesShutIn ? FightTimeLimit : GiveUpTime)) continue;
                bool isFight = AreHeroesShutIn;
                Report(isFight ? "is helped" : "is set down behind it");
                if (isFight)
                {
                    foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false).ToArray()) foe.Get<AI2DController>().HealthManager.SetLifeTo(0);
                    break;
                }
                (helped, stuckAt) = (Vector2.Distance(place, stuckAt) < SamePlaceDistance ? helped + 1 : 0, place);
                if (progress.Beyond(helped) is not { } beyond)
                {
                    isOut = true;
                    break;
                }
                Bot.SetDown(beyond - LevelPart.World(0, 0));
                progress.HasMadeProgress();
                Begin();
                break;
            }
        }
        Begin();
        Console.WriteLine($"    {(isOut ? "out" : $"still at {bot.Place:0}")} after {Clock.Now - began:0} s");

        void Begin()
        {
            if (Clock.Now - since > MinStuckTime) Report("goes on");
            (since, place, last) = (Clock.Now, bot.Place, null);
            told.Clear();
        }

        void Report(string then)
        {
            Console.WriteLine($"    {place.X,5:0},{place.Y,4:0} {Clock.Now - since,4:0} s {(AreHeroesShutIn ? "fights" : "      ")} {(told.Count == 0 ? "IS TOLD NOTHING" : string.Join(", ", told))}; {then}");
            since = Clock.Now;
        }

        void Listen()
        {
            var hud = PlayerUI.Current;
            string now = hud.HintActive ? hud.hintText.NewestHint.Name : hud.DialogActive ? "a dialog" : null;
            if (now != null && now != last) told.Add($"{Clock.Now - since:0}: {now}");
            last = now;
        }
    }

    static bool AreHeroesShutIn => Scenes.FindFirst<KeepHeroesInside>() != null;
}
