using System.Diagnostics;

namespace Brondelix.Engine;

/// Measures which parts of a frame take how long. Costs nothing while nobody watches.
public static class FrameTimes
{
    public enum Part { Input, Steps, Frames, Animation, LateFrames, Drawing, Rest }

    const float Smoothing = 0.1f;

    static readonly float[] milliseconds = new float[(int)Part.Rest + 1];
    static long last;

    public static bool IsMeasuring { get; set; }

    /// Milliseconds that a part takes, smoothed over several frames.
    public static float Of(Part part) => milliseconds[(int)part];

    internal static void Begin()
    {
        if (IsMeasuring) last = Stopwatch.GetTimestamp();
    }

    /// Counts the time since the last call toward this part.
    internal static void EndPart(Part part)
    {
        if (!IsMeasuring) return;
        long now = Stopwatch.GetTimestamp();
        milliseconds[(int)part] += ((float)Stopwatch.GetElapsedTime(last, now).TotalMilliseconds - milliseconds[(int)part]) * Smoothing;
        last = now;
    }
}
