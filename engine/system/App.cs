namespace Brondelix.Engine;

/// The running program: how it was launched, what it runs on, whether it has the player's attention.
public static class App
{
    static bool hasFocus = true, isSuspended;

    public static string[] Arguments { get; set; } = [];

    /// Off only in the content builder: there no hook runs, and `Destroy` acts at once.
    public static bool IsPlaying { get; set; } = true;

    /// Whether to show what only developers want to see.
    public static bool IsDevelopment { get; set; }

    public static string Version { get; } = typeof(App).Assembly.GetName().Version!.ToString(2);

    /// Every computer counts as `WindowsDesktop`, even one that runs Linux.
    public static Platform Platform => Platform.WindowsDesktop;

    /// Set by the game or the window; the program ends after the current frame.
    public static bool IsQuitting { get; internal set; }

    /// Runs once when the game is about to end.
    public static event Action? Quitting;

    /// A message for players at the end, when the game didn't end by their own choice.
    public static string? ExitMessage { get; private set; }

    public static void Quit(string? lastWords = null)
    {
        if (IsQuitting) return;
        (IsQuitting, ExitMessage) = (true, lastWords);
        Quitting?.Invoke();
    }

    public static bool HasFocus
    {
        get => hasFocus;
        set
        {
            if (hasFocus == value) return;
            hasFocus = value;
            Phases.Focus(value);
        }
    }

    /// Whether the system has paused the game, for instance because the lid was closed.
    public static bool IsSuspended
    {
        get => isSuspended;
        set
        {
            if (isSuspended == value) return;
            isSuspended = value;
            Phases.Suspend(value);
        }
    }

    /// Bytes in use by the whole process, and by the managed heap alone.
    public static long MemoryInUse => Environment.WorkingSet;
    public static long ManagedMemoryInUse => GC.GetTotalMemory(false);

    /// Brings all static fields back to the values that they had at the first call of `Reset`. Each test begins with this.
    public static void Reset()
    {
        GarbageCollector.Release();
        StaticState.Reset();
    }
}

/// Platforms that game code can ask for; this game always runs on the first.
public enum Platform { WindowsDesktop, IPhone, Android, WindowsAppX86, WindowsAppX64, WindowsAppArm, PS4, XboxOne, Switch }
