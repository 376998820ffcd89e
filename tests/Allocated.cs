/// What a stretch of play leaves to the collector.
public static class Allocated
{
    const int Rounds = 3;
    const long Trifle = 256;                        // bytes

    /// Bytes. The runtime makes some small things of its own once in a process, on whichever thread first needs them: a default
    /// comparer takes 88 bytes. So after a trifle the stretch is played again: garbage of ours comes back, the runtime's doesn't.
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
