using Brondelix.Content;
using Brondelix.Desktop;

/// The Lantern Orchard, played by a bot with friends played by the computer: how well they keep up, and what becomes of them.
public static class ComputerFriends
{
    const float TimeLimit = 500;                    // seconds for a level
    const float MaxRunPerFrame = 12;                // units in a frame: nobody runs so fast, so a friend who gets farther was fetched

    public static void OneFriend() => Play(1);

    public static void TwoFriends() => Play(2);

    public static void ThreeFriends() => Play(3);

    /// How often three friends fall behind and must be brought to the player, in each of the other levels.
    /// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels.
    public static void ThreeFriendsInOtherLevels() => PlayOtherLevels(3);

    public static void OneFriendInOtherLevels() => PlayOtherLevels(1);

    static void PlayOtherLevels(int friends)
    {
        string[] asked = Playthrough.ReadSetting();
        foreach (string level in Garden.Stages.Select(stage => stage.Scene).Where(scene => asked is null ? scene != Playthrough.Level : asked.Contains(scene)))
            Play(friends, level, bot => Routes.Through(level, bot, leader: bot));
    }

    /// Prints the presses that repeat this run on screen: `./play --steady --scene Orchard --press "..."`. Three friends are called from the pause menu.
    public static void Presses()
    {
        const string calls = "P:1-1.1 D:1.5-1.6 Enter:1.8-1.9 P:3-3.1 D:3.5-3.6 D:3.8-3.9 Enter:4.1-4.2 P:5-5.1 D:5.5-5.6 D:5.8-5.9 D:6.1-6.2 Enter:6.5-6.6";
        Dice.Shared.Seed(1);
        GlobalParam.GlobalGameParam = null;
        Scenes.Load(Playthrough.Level);
        var pressed = new Presses(calls);
        while (Clock.UnscaledNow < 8)
        {
            pressed.Play(Clock.UnscaledNow);
            GameLoop.RunFrame(Bot.Frame);
        }
        var player = new Bot(0, new(null));
        Console.WriteLine($"  {PlayerNetSpawner.AiPlayersControllers.Count} have come");
        try { Bot.Play([player], bot => [.. OrchardWay.Outward(bot), .. OrchardWay.Upward(bot)], TimeLimit); }
        catch (TimeoutException stuck) { Console.WriteLine("  " + stuck.Message); }
        Console.WriteLine(calls + " " + player.Thumbs.Recorded);
    }

    /// How long three friends take to think in a physics step, on the way and in the middle of a fight.
    public static void Thinking()
    {
        var player = StartLevel(3);
        Bot.Play([player], bot => [bot.Run(30)], 9);
        Print("on the way");
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers) hero.SetPosition(LevelPart.World(372 - 3 * hero.playerIdInputs, 14).WithZ(0));
        Bot.Play([player], bot => [bot.Run(374), Bot.Hold(Thumbs.Buttons.None, 240)], 20);
        Print($"in a fight with {EnemiesManager.MyInstance.GetAllEnemies(false).Count} foes");

        static void Print(string when)
        {
            var friends = PlayerNetSpawner.AiPlayersControllers.Select(each => each.playerAI).ToArray();
            var time = Measure.TimeRounds(() =>
            {
                foreach (var friend in friends)
                {
                    friend.InitAI(friend.Get<Custom2DController>());        // resets him in each round: he doesn't move here, so the game would soon take him for stuck
                    friend.NormalAIBehavior(true);
                }
            });
            Console.WriteLine($"  {when,-26} {time.Median:0.0} us, worst percent {time.Percentile99:0.0} us, {time.Bytes} bytes");
        }
    }

    static Bot StartLevel(int friends, string level = Playthrough.Level)
    {
        Playthrough.StartFresh();                       // or the level would begin at the lantern that was reached in the level before
        Scenes.Load(level);
        GameLoop.RunFor(0.5, Bot.Frame);
        for (int slot = 1; slot <= friends; slot++) PlayerNetSpawner.BringInHeroFor(slot);
        GameLoop.RunFor(0.5, Bot.Frame);
        return new(0, new(null));
    }

    static void Play(int friends, string level = Playthrough.Level, Func<Bot, Steps[]> way = null)
    {
        way ??= static bot => [.. OrchardWay.Outward(bot), .. OrchardWay.Upward(bot)];
        var player = StartLevel(friends, level);
        float began = Clock.Now;

        var (away, longest, last) = (new float[4], new float[4], new Vector2[4]);
        var (fetches, beaten, blows) = (new int[4], new int[4], new int[4]);
        int at = 0;
        void Watch()
        {
            if ((int)(Clock.Now / 10) > at)
            {
                at = (int)(Clock.Now / 10);
                Console.WriteLine($"  {Clock.Now,4:0} s: player at {FormatPlace(player.Place)}, friends at {string.Join(", ", PlayerNetSpawner.AiPlayersControllers.Select(each => FormatPlace(Bot.PlaceOf(each))))}");
            }
            for (int slot = 1; slot <= friends; slot++)
            {
                if (!PlayerNetSpawner.hardwareController[slot].spawnedPlayer.Is(out var hero) || hero.IsDead)
                {
                    if (last[slot] != default) beaten[slot]++;
                    (last[slot], away[slot]) = (default, 0);
                    continue;
                }
                var place = Bot.PlaceOf(hero);
                if (last[slot] != default && Vector2.Distance(place, last[slot]) > MaxRunPerFrame)
                {
                    fetches[slot]++;
                    Console.WriteLine($"  {Clock.Now,4:0} s: friend {slot} is fetched from {FormatPlace(last[slot])} to {FormatPlace(place)}, player at {FormatPlace(player.Place)}; the friend was heading for {FormatPlace(hero.playerAI.lastTarget - LevelPart.World(0, 0))}");
                }
                last[slot] = place;
                away[slot] = PlayerCamera.IsInCamera(hero.GetPosition()) ? 0 : away[slot] + Clock.Delta;
                longest[slot] = MathF.Max(longest[slot], away[slot]);
            }
        }
        try { Bot.Play([player], way, TimeLimit, Watch); }
        catch (TimeoutException stuck) { Console.WriteLine("  " + stuck.Message); }
        Console.WriteLine($"  {level}: {Clock.Now - began:0} s with {friends}; off screen for at most {string.Join(", ", longest[1..(friends + 1)].Select(each => $"{each:0.0}"))} s, "
            + $"fetched {string.Join(", ", fetches[1..(friends + 1)])} times, beaten {string.Join(", ", beaten[1..(friends + 1)])} times; "
            + $"foes beaten by the player {KillsOf(0)}, by friends {string.Join(", ", Enumerable.Range(1, friends).Select(KillsOf))}");
    }

    static int KillsOf(int slot) => PlayerNetSpawner.hardwareController[slot].perMapStatistics.TotalEnemiesKilled;

    static string FormatPlace(Vector2 place) => $"({place.X:0}, {place.Y:0})";
}
