using System.Diagnostics;

namespace Brondelix.Engine;

/// What a frame's time goes to. Costs nothing while nobody wants to know.
public static class FrameTimes
{
    public enum Part { Input, Steps, Frames, Animation, LateFrames, Drawing, Rest }

    const float Smoothing = 0.1f;

    static readonly float[] milliseconds = new float[(int)Part.Rest + 1];
    static long last;

    public static bool IsWatched { get; set; }

    /// Smoothed over some frames.
    public static float Of(Part part) => milliseconds[(int)part];

    internal static void Begin()
    {
        if (IsWatched) last = Stopwatch.GetTimestamp();
    }

    /// What passed since the last mark went to that part.
    internal static void Mark(Part part)
    {
        if (!IsWatched) return;
        long now = Stopwatch.GetTimestamp();
        milliseconds[(int)part] += ((float)Stopwatch.GetElapsedTime(last, now).TotalMilliseconds - milliseconds[(int)part]) * Smoothing;
        last = now;
    }
}
