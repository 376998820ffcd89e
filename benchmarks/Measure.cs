using System.Diagnostics;

/// The best of many rounds, which the machine's other work disturbs least, and the bytes that a round allocates.
static class Measure
{
    public static (double microseconds, long bytes) Best(Action round, int rounds = 300)
    {
        for (int i = 0; i < 50; i++) round();
        Thread.Sleep(200);                                  // lets the compiler finish its second pass
        for (int i = 0; i < 50; i++) round();
        double best = double.MaxValue;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < rounds; i++)
        {
            long start = Stopwatch.GetTimestamp();
            round();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds);
        }
        return (best, (GC.GetAllocatedBytesForCurrentThread() - before) / rounds);
    }

    public static void Print(string what, (double microseconds, long bytes) figure) =>
        Console.WriteLine($"  {what,-52} {figure.microseconds,10:0.0} us {figure.bytes,8} bytes");
}
