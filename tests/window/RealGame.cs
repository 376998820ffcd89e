using System.Buffers.Binary;
using System.Diagnostics;
using System.Text;

/// The built program in a real window on a screen of its own, played by real key presses.
public sealed class RealGame : IDisposable
{
    const int Width = 320, Height = 180;         // small, as it is drawn without a graphics card

    readonly string folder = Directory.CreateTempSubdirectory("brondelix-window-").FullName;
    readonly StringBuilder log = new();
    readonly Process screen, game;
    readonly string display;

    public RealGame(string arguments = "")
    {
        screen = Start("Xvfb", $"-displayfd 1 -screen 0 {Width}x{Height}x24 -nolisten tcp -fbdir {folder}");
        display = ":" + screen.StandardOutput.ReadLine();
        game = Start(Path.Combine(AppContext.BaseDirectory, "brondelix"), $"--size {Width}x{Height} --log {arguments}");
        game.OutputDataReceived += Note;
        game.ErrorDataReceived += Note;
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
    }

    Process Start(string program, string arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["DISPLAY"] = display;
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        start.Environment["XDG_DATA_HOME"] = folder;
        return Process.Start(start)!;
    }

    void Note(object from, DataReceivedEventArgs line)
    {
        lock (log) log.AppendLine(line.Data);
    }

    string Log
    {
        get
        {
            lock (log) return log.ToString();
        }
    }

    /// Returns a check that turns true once the game has had that much computing time.
    /// On a busy machine it waits longer, up to a limit for games that are stuck.
    Func<bool> Patience(int seconds)
    {
        const int stuck = 10;                    // a game that takes this many times `seconds` counts as stuck
        var (watch, before) = (Stopwatch.StartNew(), game.TotalProcessorTime);
        return () => watch.Elapsed.TotalSeconds is var passed && passed > seconds
            && (passed > stuck * seconds || game.HasExited || (game.TotalProcessorTime - before).TotalSeconds > seconds);
    }

    /// Waits until the level is loaded and on screen. The test fails on an error line, if the game ends, or after too long a wait.
    public void Reach(string level, int time)
    {
        var isTooLate = Patience(time);
        while (true)
        {
            string said = Log;
            Assert.DoesNotContain("Error", said);
            Assert.False(game.HasExited, "The game ended:\n" + said);
            int loaded = said.LastIndexOf($">>> Level {level} Loaded !", StringComparison.Ordinal);
            if (loaded >= said.LastIndexOf(">>> Level", StringComparison.Ordinal) && said.IndexOf("LoadingScreen Hide", Math.Max(loaded, 0), StringComparison.Ordinal) >= 0 && ColorCount() > 500) return;
            Assert.False(isTooLate(), $"{level} isn't there after {time} s, with {ColorCount()} colours on the screen:\n{said}");
            Thread.Sleep(50);
        }
    }

    /// Waits for a run that ends by itself.
    public void AwaitEnd(int time)
    {
        var isTooLate = Patience(time);
        while (!game.WaitForExit(TimeSpan.FromSeconds(1))) Assert.False(isTooLate(), $"The game still runs after {time} s:\n{Log}");
        Assert.True(game.ExitCode == 0, Log);
        Assert.DoesNotContain("Error", Log);
    }

    /// Presses the keys until the level begins to load. Like a player, tries again if the game wasn't ready for them yet.
    public void Go(string level, int time, params string[] keys)
    {
        int before = Log.Length;
        var isTooLate = Patience(time);
        bool IsOnItsWay() => Log.IndexOf($"Start loading level {level}", before, StringComparison.Ordinal) >= 0;
        while (!IsOnItsWay() && !isTooLate())
        {
            Press(keys);
            for (int i = 0; i < 60 && !IsOnItsWay(); i++) Thread.Sleep(50);
        }
        Reach(level, time);
    }

    void Press(string[] keys)
    {
        foreach (string key in keys)
        {
            using var press = Start("xdotool", $"search --name Brondelix windowfocus --sync keydown {key} sleep 0.1 keyup {key} sleep 0.45");
            press.WaitForExit();
        }
    }

    /// How many different colours the screen shows now. Its image is in a file: a header, a palette, four bytes for each pixel.
    int ColorCount()
    {
        var file = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        int start = BinaryPrimitives.ReadInt32BigEndian(file) + 12 * BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(76));
        var colors = new HashSet<int>();
        for (int i = start; i + 4 <= file.Length; i += 4) colors.Add(BitConverter.ToInt32(file, i) & 0xffffff);
        return colors.Count;
    }

    public void Dispose()
    {
        foreach (var process in new[] { game, screen })
        {
            if (!process.HasExited) process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
        Directory.Delete(folder, true);
    }
}

/// Marks tests that need a virtual screen, which only Linux has.
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        if (!OperatingSystem.IsLinux()) Skip = "There is no virtual screen on this system";
    }
}

/// The same for tests with several cases.
public sealed class WindowTheoryAttribute : TheoryAttribute
{
    public WindowTheoryAttribute() => Skip = new WindowFactAttribute().Skip;
}
