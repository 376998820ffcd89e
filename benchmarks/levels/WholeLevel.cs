using System.Diagnostics;
using Brondelix.Content;
using Brondelix.Desktop;

/// The Lantern Orchard, from the title to the level's exit, at the game's own pace and with everything but drawing. As at a first start, nothing is warmed up.
/// Bots play it in another process, and here only their presses are repeated.
public static class WholeLevel
{
    /// With this argument and a number of players, the program prints the presses of the bots.
    /// To repeat them on screen, put them behind `brondelix --steady --scene SceneLoader --press`.
    public const string RecordingArgument = "--presses";

    const int ListedCount = 8, MostFrames = 30_000, WarmUpFrames = 1200, TimeLimit = 900;
    const int Pause = 4;                            // milliseconds between the frames of a whole level: four times as fast as players
    const long GarbageLimit = 8 << 20;              // bytes of garbage after which it is collected

    /// `ThreadTime` leaves out the time in which other programs had the core.
    readonly record struct PlayedFrame(double WallTime, double ThreadTime, long GarbageBytes, float GameTime, Vector2 Place);

    public static void Alone() => Play(players: 1);

    public static void FourPlayers() => Play(players: 4);

    /// Each level by itself, as players meet it when they continue from the title, played by a bot who knows the way. Prints its longest frames and what they did.
    /// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels.
    public static void EachLevel()
    {
        string[] levels = Playthrough.ReadSetting() ?? [.. Garden.Stages.Select(stage => stage.Scene)];
        if (levels is [var one]) Visit(one);
        else
            foreach (string level in levels)
            {
                var start = new ProcessStartInfo(Measure.ProgramPath, ["--alone", $"{nameof(WholeLevel)}.{nameof(EachLevel)}"]);
                start.Environment["BRONDELIX_LEVELS"] = level;
                using var process = Process.Start(start);
                process.WaitForExit();
            }
    }

    static void Visit(string level)
    {
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        EarlyCompiler.Start(typeof(Layers).Assembly);
        Task.Run(TypeWarmup.ReadAllBundleHeaders);
        using var card = (SoundCard)(Audio.Output = SoundCard.Open());
        Clock.IsStepped = false;
        Playthrough.Open();
        Bot[] team = [new(0, new())];
        float begun = 0;
        long swept = 0;
        GoTo(Playthrough.Title);
        team[0].Thumbs.Hold(Thumbs.Buttons.Jump);
        for (int i = 0; i < 60; i++) Pass(null);
        team[0].Thumbs.Hold(Thumbs.Buttons.None);
        LevelLaunch.Start(CheckPoints.StartOf(level));
        GoTo(level);

        using var diary = new FrameDiary();
        begun = Clock.Now;
        string end = "";
        while (team[0].Hero == null) Pass(diary);
        try { Bot.Play(team, bot => Routes.Through(level, bot, leader: team[0]), TimeLimit, frame: () => Pass(diary)); }
        catch (TimeoutException error) { end = $"; {error.Message}"; }
        Console.WriteLine($"  {level}: {Clock.Now - begun:0} s, {diary.Frames.Count(each => each.ThreadTime > 16)} frames over 16 ms, {diary.Frames.Count(each => each.ThreadTime > 8)} over 8, {diary.Frames.Sum(each => each.Bytes) >> 10} KB of garbage{end}");
        diary.PrintLongest(ListedCount);

        void GoTo(string scene)
        {
            while (!Playthrough.IsAt(scene)) Pass(null);
        }

        void Pass(FrameDiary into)
        {
            if (GC.GetTotalAllocatedBytes() - swept > GarbageLimit)         // the bot makes far more garbage than the game, and no frame should pay for that
            {
                GarbageCollector.Run();
                swept = GC.GetTotalAllocatedBytes();
            }
            if (into is null) GameLoop.RunFrame(Bot.Frame);
            else into.Play(Bot.Frame, () => $"after {Clock.Now - begun:0.0} s at {team[0].Place:0}");
            Thread.Sleep(Pause);
        }
    }

    static void Play(int players)
    {
        var presses = new Presses(RecordPresses(players));
        var frames = new List<PlayedFrame>(MostFrames);
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);       // the dummy driver asks for sound as a card does
        EarlyCompiler.Start(typeof(Layers).Assembly);
        Task.Run(TypeWarmup.ReadAllBundleHeaders);
        Playthrough.Open();
        using var card = (SoundCard)(Audio.Output = SoundCard.Open());
        while (!Playthrough.IsAt(Playthrough.Level)) PlayFrame(presses);

        Clock.IsStepped = false;                    // from here on, the clock runs by itself as in the real game, so saves are written in the background
        var door = OrchardWay.Door;
        var (collections, garbage, wasHeldOff) = (GC.CollectionCount(0), GC.GetTotalAllocatedBytes(true), GarbageCollector.IsHeldOff);
        while (door.ArrivalCount == 0)
        {
            if (door == null || frames.Count == MostFrames) throw new InvalidOperationException("The presses have not led to the door");
            frames.Add(PlayFrame(presses));
        }
        (collections, garbage) = (GC.CollectionCount(0) - collections, GC.GetTotalAllocatedBytes(true) - garbage);

        Console.WriteLine($"  {frames.Count * Bot.Frame:0} s of play: {garbage >> 10} KB of garbage, {frames.Sum(each => each.GarbageBytes) >> 10} KB of it in frames; "
            + $"{collections} collections, the garbage collector {(wasHeldOff ? "is" : "is NOT")} held off");
        Console.WriteLine($"  {frames.Skip(WarmUpFrames).Average(each => each.GarbageBytes):0} bytes a frame, once most things have come for the first time");
        Print("by the wall clock", frames, each => each.WallTime);
        Print("by the thread's own time", frames, each => each.ThreadTime);
        List("the longest", frames.OrderByDescending(each => each.ThreadTime));
        List("most garbage", frames.OrderByDescending(each => each.GarbageBytes));
    }

    static string RecordPresses(int players)
    {
        using var bots = Process.Start(new ProcessStartInfo(Measure.ProgramPath, [RecordingArgument, $"{players}"]) { RedirectStandardOutput = true });
        string presses = bots.StandardOutput.ReadToEnd().Trim();
        bots.WaitForExit();
        return bots.ExitCode == 0 ? presses : throw new InvalidOperationException("The bots did not get through");
    }

    static PlayedFrame PlayFrame(Presses presses)
    {
        presses.Play(Clock.UnscaledNow);
        var (bytes, own, start) = (GC.GetAllocatedBytesForCurrentThread(), Measure.ThreadMilliseconds(), Stopwatch.GetTimestamp());
        GameLoop.RunFrame(Bot.Frame);
        var played = new PlayedFrame(Stopwatch.GetElapsedTime(start).TotalMilliseconds, Measure.ThreadMilliseconds() - own, GC.GetAllocatedBytesForCurrentThread() - bytes,
            Clock.UnscaledNow, PlayerNetSpawner.SpawnedPlayers is [var hero, ..] && hero != null ? Bot.PlaceOf(hero) : default);
        Thread.Sleep(Math.Max(0, 16 - (int)played.WallTime));
        return played;
    }

    static void Print(string what, List<PlayedFrame> frames, Func<PlayedFrame, double> time)
    {
        double[] times = [.. frames.Select(time).Order()];
        Console.WriteLine($"  {what,-26} median {times[times.Length / 2]:0.00} ms, 99th percentile {times[times.Length * 99 / 100]:0.00} ms, "
            + $"longest {times[^1]:0.0} ms, {times.Count(each => each > 16)} over 16 ms");
    }

    static void List(string what, IEnumerable<PlayedFrame> frames)
    {
        Console.WriteLine($"  {what}:");
        foreach (var each in frames.Take(ListedCount)) Console.WriteLine($"    {each.ThreadTime,5:0.0} ms {each.GarbageBytes >> 10,5} KB   after {each.GameTime,6:0.00} s, at {each.Place.X:0}, {each.Place.Y:0}");
    }
}
