using static Thumbs;

/// Two players with one keyboard and one pad, on their first evening. The first knows the way; the other joins a little later, and plays badly.
/// Prints what they could read, and how long each of them was off screen. `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels.
public static class TwoLocalPlayers
{
    const float TimeLimit = 600, JoinDelay = 4;         // seconds for a level; seconds until the second player joins
    const float MinReportedAbsence = 0.5f;              // seconds; shorter times off screen aren't printed

    public static void OneKeyboardAndOnePad() => Play(friends: 0);

    /// A friend played by the computer comes along.
    public static void WithAComputerFriend() => Play(friends: 1);

    static void Play(int friends)
    {
        foreach (string level in Playthrough.ReadSetting() ?? ["Orchard", "Bough"]) Visit(level, friends);
    }

    static void Visit(string level, int friends)
    {
        Playthrough.StartFresh();
        var pad = new Pad("Pad");
        Input.Plug(pad);
        Scenes.Load(level);
        GameLoop.RunFor(1, Bot.Frame);
        Bot[] team = [new(0, new()), new(1, new(pad))];
        Console.WriteLine($"  {level}");

        float began = Clock.Now;
        var (outFor, longest, away, waits) = (new float[2], new float[2], new float[2], new float[2]);
        string told = null;
        var ways = new[] { Routes.Through(level, team[0], leader: team[0]).SelectMany(step => step), UnequalFriends.PlaySlowly(team[1], team[0], level) }.Select(way => way.GetEnumerator()).ToArray();
        bool isOut = false;
        for (int friend = 0; friend < friends; friend++) PlayerNetSpawner.BringInHeroFor(2 + friend);
        for (int frame = 0; !isOut && Clock.Now - began < TimeLimit; frame++)
        {
            foreach (var (i, bot) in team.Index())
            {
                isOut |= i == 0 && bot.Hero == null && Scenes.FindFirst<TransitionPoint>() is { ArrivalCount: > 0 };
                if (bot.Hero == null) bot.Thumbs.Hold(Clock.Now - began > i * JoinDelay && frame % 60 < 4 ? Buttons.Jump : Buttons.None);
                else bot.Thumbs.Hold(ways[i].MoveNext() ? ways[i].Current : Buttons.None);
            }
            GameLoop.RunFrame(Bot.Frame);
            foreach (var (i, bot) in team.Index())
            {
                if (bot.Hero == null) waits[i] += (float)Bot.Frame;
                if (bot.Hero.Is(out var hero) && !PlayerCamera.IsInCamera(hero.GetPosition())) away[i] += (float)Bot.Frame;
                else
                {
                    if (away[i] > MinReportedAbsence) Say($"player {i + 1} was off screen for {away[i]:0.0} s, until {bot.Place:0}");
                    (outFor[i], longest[i], away[i]) = (outFor[i] + away[i], MathF.Max(longest[i], away[i]), 0);
                }
            }
            if (CurrentMessage() is var now && now != told && (told = now) != null) Say(now);
        }
        Console.WriteLine($"    {(isOut ? "through" : "stuck")} after {Clock.Now - began:0} s; off screen {string.Join(" and ", outFor.Zip(longest, (all, most) => $"{all:0.0} s (at most {most:0.0})"))}; without a hero {waits[0]:0} and {waits[1]:0} s");

        void Say(string what) => Console.WriteLine($"    {Clock.Now - began,5:0.0} s  {string.Join(" ", team.Select(bot => $"{bot.Place.X,4:0}"))}  {what}");
    }

    static string CurrentMessage()
    {
        var (hud, news) = (PlayerUI.Current, UIMessagesManager.singleton);
        if (news.uiMessageHandler.Active && CanvasGroup.AlphaOf(news.uiMessageHandler) > 0.5f) return $"\"{news.text.text}\"";
        return hud.HintActive ? "hint " + hud.hintText.NewestHint.Name : hud.DialogActive ? "a dialog" : null;
    }
}
