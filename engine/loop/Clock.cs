using System.Diagnostics;

namespace Brondelix.Engine;

/// All time in the game comes from here. Game code never reads the system's clock itself.
public static class Clock
{
    public const float Step = 0.02f;             // seconds of a physics step
    internal const double ExactStep = 0.02;
    internal const double Tolerance = 1e-6;      // a time counts as reached this many seconds early, to allow for rounding errors
    internal const double LongestFrame = 0.1;
    const double TimePerReading = 1e-5;          // seconds by which `WallTime` advances each time it is read in a stepped game
    const float LargestScale = 4;

    static readonly Stopwatch watch = Stopwatch.StartNew();
    static double timeAtFrame, timeAtStep, unscaledTime, realTime, lastReadTime;
    static float frameDelta, unscaledDelta, smoothDelta = 1 / 60f, scale = 1;
    static bool isInPhysicsStep;
    static DateTime? dateAtZero;

    /// Scaled seconds since the start. In physics steps, and in routines that continue after them, this is physics time.
    public static float Now => (float)ExactNow;

    /// Seconds into the current round of something that repeats every `length` seconds and began at the time `start`; negative before that.
    /// Motion that repeats needs it: after weeks, `Now` moves on in visible jumps.
    public static float TimeInRound(float length, float start) => (float)((ExactNow - start) % length);

    /// Scaled seconds since the last frame; during a physics step, the length of the step.
    public static float Delta => isInPhysicsStep ? Step : frameDelta;

    internal static double ExactNow => isInPhysicsStep ? timeAtStep : timeAtFrame;

    /// Real time at the start of the frame, so that all waits in one frame see the same time.
    internal static double RealNow => realTime;

    internal static double ExactUnscaledNow => unscaledTime;
    public static float UnscaledNow => (float)unscaledTime;
    public static float UnscaledDelta => isInPhysicsStep ? Step : unscaledDelta;

    /// The time since the last frame, smoothed.
    public static float SmoothDelta => smoothDelta;

    /// Physics time, even when read outside of a physics step.
    public static float PhysicsNow => (float)timeAtStep;

    /// Share of the next physics step that has already passed, 0 to 1.
    internal static float StepShare => (float)Math.Clamp((timeAtFrame - timeAtStep) / ExactStep, 0, 1);

    /// Whether a physics step is running.
    public static bool IsInPhysicsStep => isInPhysicsStep;

    /// Seconds since the program started. Unlike other times, it moves on within a frame, so that work can keep to a time limit.
    public static double WallTime
    {
        get
        {
            if (!IsStepped) return watch.Elapsed.TotalSeconds;
            return lastReadTime += TimePerReading;
        }
    }

    /// Frames since the start, including the current one.
    public static int Frame { get; internal set; }

    /// Speed of game time: 0 stands still, 1 is normal.
    public static float Scale { get => scale; set => scale = float.IsNaN(value) ? 1 : Math.Clamp(value, 0, LargestScale); }

    /// Whether real time advances with the frames instead of the system's clock. On until a window switches it off.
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
        lastReadTime = Math.Max(lastReadTime, realTime);
        double passed = Math.Clamp(realSeconds, 0, LongestFrame);
        unscaledTime += passed;
        unscaledDelta = (float)passed;
        timeAtFrame += passed * scale;
        frameDelta = (float)(passed * scale);
        smoothDelta += (frameDelta - smoothDelta) * 0.2f;
    }

    /// Leaves a hang of the computer out of game time; only real time moves on. Returns the seconds that were left out.
    internal static double SkipHang(double realSeconds)
    {
        double left = Math.Max(0, realSeconds - LongestFrame);
        realTime += left;
        return left;
    }

    internal static bool BeginStep()
    {
        if (timeAtStep + ExactStep > timeAtFrame + Tolerance) return false;
        timeAtStep += ExactStep;
        return isInPhysicsStep = true;
    }

    internal static void EndSteps() => isInPhysicsStep = false;
}
