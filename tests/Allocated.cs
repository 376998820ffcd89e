/// Measures the garbage that a stretch of play leaves to the collector.
public static class Allocated
{
    const int Rounds = 3;
    const long Trifle = 256;                        // bytes that may be the runtime's own

    /// Runs `play`, and returns how many bytes it allocated. If there were only a few, `play` runs again, because they may be the runtime's own:
    /// the runtime allocates some small objects only once in a process, such as a default comparer of 88 bytes.
    public static long By(Action play)
    {
        for (int round = 1; ; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            play();
            long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            if (bytes is 0 or > Trifle || round == Rounds) return bytes;
        }
    }
}
