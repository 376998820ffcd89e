using Brondelix.Content;

/// Tells how a six-year-old gets through each level on "Easy": minutes, heroes lost, and long fights. A fight that she can't win is won for her.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels, `BRONDELIX_DRAWS=3` sends three children one after the other, and `BRONDELIX_DIFFICULTY=Normal` changes the difficulty.
public static class Children
{
    const float TimeLimit = 2400, HelpDelay = 420, LongFightTime = 60; // seconds for a level; seconds until a fight is won for the child; seconds after which the report lists a fight as a long one

    public static void FinishLevels()
    {
        int draws = int.Parse(Playthrough.ReadSetting("DRAWS")?[0] ?? "1");
        foreach (string level in Garden.Stages.Select(stage => stage.Scene).Where(scene => Playthrough.ReadSetting() is not { } asked || asked.Contains(scene)))
            for (int seed = 1; seed <= draws; seed++) Visit(level, seed);
    }

    static void Visit(string level, int seed)
    {
        Playthrough.StartFresh(seed);
        if (Playthrough.ReadSetting("DIFFICULTY") is null) DifficultyMode.Save(DifficultyMode.Difficulty.Easy);
        Scenes.Load(level);
        GameLoop.RunFor(1, Bot.Frame);

        var bot = new Bot(0, new());
        var child = new Child(bot, seed);
        float began = Clock.Now, fightBegan = 0, helpedAt = 0;
        int beaten = 0, beatenBefore = 0, helped = 0;
        bool lived = true, fought = false;
        Vector2 place = default;
        var notes = new List<string>();
        try
        {
            Bot.Play([bot], _ => [child.Through(() => Routes.Through(level, bot, leader: bot))], TimeLimit, Look);
        }
        catch (TimeoutException error)
        {
            notes.Add(error.Message);
        }
        Console.WriteLine($"  {level,-10} {(Clock.Now - began) / 60,4:0.0} min, {beaten,2} lost, helped {helped}   {string.Join(", ", notes)}");

        void Look()
        {
            bool isOut = Scenes.FindFirst<TransitionPoint>() is { ArrivalCount: > 0 };
            if (lived && bot.Hero == null && !isOut) beaten++;
            lived = bot.Hero != null;
            if (lived) place = bot.Place;
            if (child.IsShutIn == fought)
            {
                if (!fought || Clock.Now - float.Max(fightBegan, helpedAt) < HelpDelay) return;
                (helped, helpedAt) = (helped + 1, Clock.Now);
                foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false).ToArray()) foe.Get<AI2DController>().HealthManager.SetLifeTo(0);
                return;
            }
            if (fought && Clock.Now - fightBegan > LongFightTime) notes.Add($"{Clock.Now - fightBegan:0} s and {beaten - beatenBefore} lost in the fight at {place:0}{(helpedAt > fightBegan ? " HELPED" : "")}");
            if (!fought) (fightBegan, beatenBefore) = (Clock.Now, beaten);
            fought = !fought;
        }
    }
}
