using System.Diagnostics;
using System.Runtime.InteropServices;

/// How long a round takes, usually and in the worst of a hundred, in microseconds, and how many bytes it allocates.
readonly record struct Timing(double Median, double Percentile99, long Bytes)
{
    public static Timing Of(List<long> ticks, long bytes = 0)
    {
        ticks.Sort();
        return new(At(0.5), At(0.99), bytes);

        double At(double share) => ticks[(int)(ticks.Count * share)] * 1e6 / Stopwatch.Frequency;
    }

    /// Subtracts what an empty round takes anyway.
    public Timing Minus(Timing empty) => new(Median - empty.Median, Percentile99 - empty.Median, Bytes);
}

/// Times code as it runs in the middle of a game: fully compiled.
static class Measure
{
    public const int WarmUpRounds = 2000;                   // rounds
    const int WarmUpParts = 4, WarmUpPause = 150;           // parts of the warm-up; milliseconds of pause after each, because the compiler counts calls only after a quiet tenth of a second

    /// The path of this program, with which it can start itself again.
    public static string ProgramPath => Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "benchmarks.exe" : "benchmarks");

    /// Times `round` after a warm-up of `warmUp` rounds. Choose a shorter warm-up only for something much slower than a frame, such as loading a level.
    public static Timing TimeRounds(Action round, int rounds = 1000, int warmUp = WarmUpRounds)
    {
        Warm(round, warmUp);
        var ticks = new List<long>(rounds);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < rounds; i++)
        {
            long start = Stopwatch.GetTimestamp();
            round();
            ticks.Add(Stopwatch.GetTimestamp() - start);
        }
        return Timing.Of(ticks, (GC.GetAllocatedBytesForCurrentThread() - before) / rounds);
    }

    static void Warm(Action round, int rounds)
    {
        for (int pass = 0; pass < WarmUpParts; pass++)
        {
            for (int i = 0; i < rounds / WarmUpParts; i++) round();
            Thread.Sleep(WarmUpPause);
        }
    }

    /// Time for which this thread has had a core, whatever else the machine was doing. Only Linux can tell; elsewhere this is the wall clock.
    public static double ThreadMilliseconds()
    {
        const int threadClock = 3;
        return OperatingSystem.IsLinux() && clock_gettime(threadClock, out var time) == 0 ? time.Seconds * 1e3 + time.Nanoseconds / 1e6 : Stopwatch.GetElapsedTime(0).TotalMilliseconds;
    }

    record struct SystemTime(long Seconds, long Nanoseconds);

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out SystemTime time);

    public static void Print(string what, Timing timing) =>
        Console.WriteLine($"  {what,-56} median {timing.Median,9:0.0} us   worst percent {timing.Percentile99,9:0.0} us {timing.Bytes,9} bytes");
}
