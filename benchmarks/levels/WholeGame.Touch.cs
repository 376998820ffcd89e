using static Thumbs;

// The same on a touch screen. It fails if the player got stuck, missed something that the game asked for, or didn't get to the credits.
public static partial class WholeGame
{
    public static void ByTouch() => PlayByTouch();
    public static void ByTouchWithFriend() => PlayByTouch(new Bot(1, new(new Pad("Pad2"))));

    static void PlayByTouch(params Bot[] friends)
    {
        var fingers = new Fingers();
        List<string> faults = [], stuckIn = [];
        try { Play([new(0, fingers), .. friends], stuckIn); }
        catch (TimeoutException error) { faults.Add(error.Message); }
        foreach (string level in stuckIn) faults.AddRange([$"{level}: the bots got stuck", .. fingers.MissedIn(level)]);
        faults.AddRange(fingers.Faults);
        if (faults.Count == 0) return;
        foreach (string fault in faults) Console.Error.WriteLine($"  {fault}");
        Environment.ExitCode = 1;
    }

    // Friends join while a finger holds the stick, and must not take it away.
    static void Join(Bot friend, Bot leader)
    {
        if (leader.Thumbs is Fingers) leader.Thumbs.Hold(Buttons.Up);
        Playthrough.Join(friend);
    }
}
