using System.Diagnostics;

namespace Brondelix.Engine;

/// All time of the game. Nothing else reads the system's.
public static class Clock
{
    public const float Step = 0.02f;             // seconds of a physics step
    internal const double ExactStep = 0.02;
    internal const double Tolerance = 1e-6;      // a time given as a float may lie just past the sum of steps
    internal const double LongestFrame = 0.1;
    const double ReadCost = 1e-5;                // how far real time runs on with each look at it in a stepped game
    const float LargestScale = 4;

    static readonly Stopwatch watch = Stopwatch.StartNew();
    static double frameTime, stepTime, unscaledTime, realTime, readTime;
    static float frameDelta, unscaledDelta, smoothDelta = 1 / 60f, scale = 1;
    static bool inStep;
    static DateTime? dateAtZero;

    /// Scaled seconds since the start; in physics steps, and in routines resumed after them, the physics clock.
    public static float Now => (float)Exact;

    /// Seconds since the last frame, or of the step.
    public static float Delta => inStep ? Step : frameDelta;

    internal static double Exact => inStep ? stepTime : frameTime;

    /// Real time as of the frame's start: waits of one frame all see the same.
    internal static double RealNow => realTime;

    public static float UnscaledNow => (float)unscaledTime;
    public static float UnscaledDelta => inStep ? Step : unscaledDelta;

    /// The frame's delta without its jitter.
    public static float SmoothDelta => smoothDelta;

    /// Physics time, also in frames.
    public static float StepNow => (float)stepTime;

    /// How much of the next physics step has passed, 0 to 1.
    internal static float StepShare => (float)Math.Clamp((frameTime - stepTime) / ExactStep, 0, 1);

    /// Whether a physics step runs.
    public static bool InStep => inStep;

    /// Seconds since the program started. It runs on within a frame, so that work can keep to a budget.
    public static double Real
    {
        get
        {
            if (!IsStepped) return watch.Elapsed.TotalSeconds;
            return readTime += ReadCost;
        }
    }

    /// Frames since the start, the running one included.
    public static int Frame { get; internal set; }

    /// 0 stands still, 1 is real speed.
    public static float Scale { get => scale; set => scale = float.IsNaN(value) ? 1 : Math.Clamp(value, 0, LargestScale); }

    /// Real time advances with the frames instead of the system's clock. On, until a window sets it off.
    public static bool IsStepped { get; set; } = true;

    /// The local date and time.
    public static DateTime Date
    {
        get => dateAtZero is { } zero ? zero.AddSeconds(realTime) : DateTime.Now;
        set => dateAtZero = value.AddSeconds(-realTime);
    }

    internal static void BeginFrame(double realSeconds)
    {
        Frame++;
        realTime += realSeconds;
        readTime = Math.Max(readTime, realTime);
        double passed = Math.Clamp(realSeconds, 0, LongestFrame);
        unscaledTime += passed;
        unscaledDelta = (float)passed;
        frameTime += passed * scale;
        frameDelta = (float)(passed * scale);
        smoothDelta += (frameDelta - smoothDelta) * 0.2f;
    }

    /// Keeps a hang of the computer out of game time; only real time moves on. Returns the skipped seconds.
    internal static double SkipStuck(double realSeconds)
    {
        double left = Math.Max(0, realSeconds - LongestFrame);
        realTime += left;
        return left;
    }

    internal static bool BeginStep()
    {
        if (stepTime + ExactStep > frameTime + Tolerance) return false;
        stepTime += ExactStep;
        return inStep = true;
    }

    internal static void EndSteps() => inStep = false;
}
