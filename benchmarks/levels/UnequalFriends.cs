using Brondelix.Content;
using static Thumbs;

/// Whether a player who knows the way gets through each level while three friends do as they like: one is slow, one stands still, and one always runs ahead.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels.
public static class UnequalFriends
{
    const float TimeLimit = 900, CarriedDistance = 5;   // seconds for a level; units in a frame: a player who gets farther was carried off
    const float SeekingTime = 25;                       // seconds that a player who was carried off keeps trying the current part of his way; then he goes on with the next part
    const float MinReportedAbsence = 5;                 // a player who is off screen for more than this many seconds is listed in the output
    const int ListedCount = 6;

    public static void BesideOneWhoKnowsTheWay()
    {
        string[] asked = Playthrough.ReadSetting();
        foreach (string level in Garden.Stages.Select(stage => stage.Scene).Where(scene => asked is null || asked.Contains(scene))) Visit(level);
    }

    static void Visit(string level)
    {
        Playthrough.StartFresh();
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        foreach (var bot in team)
        {
            Input.Plug(bot.Thumbs.Pad);
            PlayerNetSpawner.hardwareController[bot.Player].SetActive(true);
            PlayerNetSpawner.hardwareController[bot.Player].playerprefabIndex = bot.Player;
        }
        Scenes.Load(level);
        GameLoop.RunFor(1, Bot.Frame);

        var guide = team[0];
        var carriedOff = new List<string>();
        var outOfPicture = new List<string>();
        var (away, told) = (new float[team.Length], new float[team.Length]);            // seconds since each was last on screen, and how many of these seconds were cutscenes
        float began = Clock.Now;
        var place = Vector2.Zero;
        int step = 0;
        float lostAt = float.MaxValue;              // when the game first moved the guide elsewhere during the current part of his way
        string end = null;
        var ways = new[] { Routes.Through(level, guide, leader: guide).SelectMany((way, index) =>
        {
            (step, lostAt) = (index, float.MaxValue);
            return way.TakeWhile(_ => Clock.Now - lostAt < SeekingTime || Scenes.FindFirst<BossFight>() is { CurrentStep: >= 0 });
        }), PlaySlowly(team[1], guide, level), Bot.Until(() => false), RunAhead(team[3]) }.Select(way => way.GetEnumerator()).ToArray();
        for (int frame = 0; end == null; frame++)
        {
            foreach (var (i, bot) in team.Index())
            {
                if (i == 0 && bot.Hero == null && Scenes.FindFirst<TransitionPoint>() is { ArrivalCount: > 0 }) end = "gets through";
                else if (bot.Hero == null) bot.Thumbs.Hold(frame % 30 < 4 ? Buttons.Jump : SteerSoul(bot));
                else if (ways[i].MoveNext()) bot.Thumbs.Hold(ways[i].Current);
                else bot.Thumbs.Hold(Buttons.None);
            }
            GameLoop.RunFrame(Bot.Frame);
            if (guide.Hero != null && place != default && MathF.Abs(place.X - guide.Place.X) > CarriedDistance)
            {
                carriedOff.Add($"{place:0} to {guide.Place:0}");
                lostAt = MathF.Min(lostAt, Clock.Now);
            }
            place = guide.Place;
            foreach (var (i, bot) in team.Index())
            {
                if (bot.Hero.Is(out var hero) && !PlayerCamera.IsInCamera(hero.GetPosition()))
                {
                    away[i] += (float)Bot.Frame;
                    if (CinematicManager.isInCinematic) told[i] += (float)Bot.Frame;
                    continue;
                }
                if (away[i] > MinReportedAbsence) outOfPicture.Add($"{i + 1} for {away[i]:0.0} s ({told[i]:0.0} in cutscenes) until {bot.Place:0}");
                away[i] = told[i] = 0;
            }
            if (Clock.Now - began > TimeLimit) end = $"is stuck in step {step}{(Scenes.FindFirst<BossFight>() is { CurrentStep: var boss } ? $", a boss in his {boss}." : "")}; all are at {string.Join(" ", team.Select(bot => $"{bot.Place:0}"))}";
        }
        Console.WriteLine($"  {level,-10} {TimeSpan.FromSeconds(Clock.Now - began):m\\:ss}  {end}; carried off {carriedOff.Count} times {string.Join(", ", carriedOff.Take(ListedCount))}");
        foreach (string line in outOfPicture) Console.WriteLine($"             off screen: player {line}");
    }

    /// Steers the light of a beaten player to a friend.
    static Buttons SteerSoul(Bot bot)
    {
        var soul = Scenes.FindAll<DeadSoul>().FirstOrDefault(each => each.deadController != null && each.deadController.playerIdInputs == bot.Player);
        var friend = PlayerNetSpawner.SpawnedPlayers.Where(hero => hero != null && !hero.IsDead).MinBy(hero => soul == null ? 0 : Vector3.Distance(hero.GetPosition(), soul.Transform.Position));
        if (soul == null || friend == null) return Buttons.None;
        var way = friend.GetPosition() - soul.Transform.Position;
        return (way.X > 0 ? Buttons.Right : Buttons.Left) | (way.Y > 0 ? Buttons.Up : Buttons.Down);
    }

    /// Plays the level like a slow player, who rests longer than he moves.
    internal static Steps PlaySlowly(Bot bot, Bot guide, string level)
    {
        int frame = 0;
        foreach (var held in new Beginner(bot, seed: 2).AddHesitation(Routes.Through(level, bot, leader: guide)).SelectMany(step => step))
        {
            yield return held;
            if (++frame % 200 != 0 || bot.Hero is not { IsGrounded: true }) continue;
            for (int rest = 0; rest < 240; rest++) yield return Buttons.None;
        }
    }

    static Steps RunAhead(Bot bot)
    {
        var progress = new Advance(bot);
        while (true)
        {
            progress.HasMadeProgress();
            var side = progress.WayOn.X < 0 ? Buttons.Left : Buttons.Right;
            bool climbs = bot.Hero is { WallFront: true } || progress.WayOn.Y > 10;
            foreach (var held in climbs ? Bot.Hold(side | Buttons.Jump, 22).Concat(Bot.Hold(side, 2)) : [side]) yield return held;
        }
    }
}
