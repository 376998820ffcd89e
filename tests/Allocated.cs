/// Measures the garbage that a stretch of play leaves to the collector.
public static class Allocated
{
    const int Rounds = 3;
    const long Trifle = 256;                        // bytes that may be the runtime's own

    /// Returns bytes. The runtime itself allocates some small things once in a process, on whichever thread first needs them: a default
    /// comparer takes 88 bytes. So a stretch with only a little garbage is played again: the game makes its garbage again, the runtime doesn't.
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
