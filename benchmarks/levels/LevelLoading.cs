using System.Diagnostics;
using Brondelix.Desktop;

public static class LevelLoading
{
    /// The whole game without a window: how long the longest frame is during play,
    /// and how much memory is still in use after the same two levels have been loaded ten times.
    public static void FramesAndMemory()
    {
        Clock.IsStepped = false;
        Scenes.Load("SceneLoader");
        double longest = MeasureLongestFrame("RaskoKing_KeyArt_Merged", out _);
        for (int round = 1; round <= 10; round++)
        {
            double loading = 0;
            foreach (string level in new[] { "Orchard", "Clearing" })
            {
                CustomSceneManager.StartLoadingScene(level, true);
                longest = Math.Max(longest, MeasureLongestFrame(level, out double seconds));
                loading += seconds;
            }
            if (round is 1 or 10) Console.WriteLine($"  round {round}: {App.MemoryInUse >> 20} MB, {loading / 2:0.0} s for a level to load");
        }
        Console.WriteLine($"  the longest frame outside of loading: {longest:0.0} ms");
    }

    /// Starts the game, goes to the title and then into a level. Nothing is warmed up, just as when a player starts the game.
    /// Prints the longest frames, because long frames make the loading screen stutter.
    public static void LongestFramesOfAFirstLoad()
    {
        EarlyCompiler.Start(typeof(Layers).Assembly);
        Task.Run(TypeWarmup.ReadAllBundleHeaders);
        Clock.IsStepped = false;
        Font.Standard = Resources.LoadRequired<Font>(Font.ResourceName);
        Scenes.Load("Boot");
        Enter(Playthrough.Title);
        CustomSceneManager.StartLoadingScene(Playthrough.Level, true);
        Enter(Playthrough.Level);
    }

    static void Enter(string scene)
    {
        const int listed = 12, pause = 16;      // the pause in milliseconds
        using var diary = new FrameDiary();
        while (!Playthrough.IsAt(scene))
        {
            diary.Play(0.02, () => $"frame {diary.Frames.Count}, {Scenes.Active.Name}");
            Thread.Sleep(pause);
        }
        Console.WriteLine($"  on the way to {scene}, the longest of {diary.Frames.Count} frames by the thread's own time:");
        diary.PrintLongest(listed);
    }

    // Waits for a scene, plays it for a second, and returns its longest frame in milliseconds.
    static double MeasureLongestFrame(string scene, out double loading)
    {
        double begun = Clock.WallTime, last = begun, longest = 0, arrived = 0;
        while (arrived == 0 || Clock.WallTime < arrived + 1)
        {
            if (Clock.WallTime > begun + 60) throw new TimeoutException($"{scene} isn't there after a minute");
            bool isThere = Scenes.Active.Name == scene && !ScenesLoader.LoadingInProgress && !PlayerUI.IsLoadingScreenUp;
            if (isThere && arrived == 0) arrived = Clock.WallTime;
            double now = Clock.WallTime;
            GameLoop.RunFrame(now - last);
            last = now;
            double took = (Clock.WallTime - now) * 1000;
            if (isThere) longest = Math.Max(longest, took);
            Thread.Sleep(Math.Max(0, 16 - (int)took));
        }
        loading = arrived - begun;
        return longest;
    }
}
