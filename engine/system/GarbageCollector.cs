using System.Runtime;

namespace Brondelix.Engine;

/// Keeps garbage collection out of play: it is held off during levels and runs while they load.
public static class GarbageCollector
{
    const long AllowedGarbage = 25 << 20; // bytes that a level may allocate before anything is collected

    static long allocatedBefore;

    public static bool IsHeldOff { get; private set; }

    /// Allows no collection until `AllowedGarbage` is used up, and after that as few as possible.
    public static void HoldOff()
    {
        Release();
        IsHeldOff = true;
        GCSettings.LatencyMode = GCLatencyMode.LowLatency;
        if (!GC.TryStartNoGCRegion(AllowedGarbage, disallowFullBlockingGC: true)) GC.TryStartNoGCRegion(AllowedGarbage); // asks first without a full collection; if there isn't enough room, allows one
        allocatedBefore = GC.GetTotalAllocatedBytes();
    }

    /// Lets collections run as usual again.
    public static void Release()
    {
        IsHeldOff = false;
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();
        GCSettings.LatencyMode = GCLatencyMode.Interactive;
    }

    /// Runs a full collection now, even while collections are held off.
    public static void Run() => Run(GCCollectionMode.Forced);

    /// For moments in which a freeze is hardly seen: runs a full collection, unless collections are held off and half of `AllowedGarbage` is still left.
    public static void RunIfRoomIsShort()
    {
        if (!IsHeldOff || GC.GetTotalAllocatedBytes() - allocatedBefore > AllowedGarbage / 2) Run();
    }

    /// Runs a full collection, and gives the system back all memory that loading has left empty.
    public static void RunAndTrim() => Run(GCCollectionMode.Aggressive);

    static void Run(GCCollectionMode mode)
    {
        bool wasHeldOff = IsHeldOff;
        Release();
        Audio.Output.PlayDuring(() => GC.Collect(GC.MaxGeneration, mode, blocking: true, compacting: mode == GCCollectionMode.Aggressive), Voices.All);
        if (wasHeldOff) HoldOff();
    }
}
