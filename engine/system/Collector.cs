using System.Runtime;

namespace Brondelix.Engine;

/// Keeps garbage collection out of play: held off during levels, let in at loads.
public static class Collector
{
    const long Room = 25 << 20;        // bytes that a level may allocate before anything is collected

    static long allocatedBefore;

    public static bool IsHeldOff { get; private set; }

    /// No collection from now on until the room is used up, then as few as can be.
    public static void HoldOff()
    {
        Release();
        IsHeldOff = true;
        GCSettings.LatencyMode = GCLatencyMode.LowLatency;
        if (!GC.TryStartNoGCRegion(Room, disallowFullBlockingGC: true)) GC.TryStartNoGCRegion(Room);        // mostly there is room, and nothing has to be collected first
        allocatedBefore = GC.GetTotalAllocatedBytes();
    }

    /// Lets it work again.
    public static void Release()
    {
        IsHeldOff = false;
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();
        GCSettings.LatencyMode = GCLatencyMode.Interactive;
    }

    /// A full collection now, held off or not.
    public static void Run() => Run(GCCollectionMode.Forced);

    /// For a moment in which a freeze is hardly seen: a full collection, unless it is held off and the room will do for long.
    public static void RunIfRoomIsShort()
    {
        if (!IsHeldOff || GC.GetTotalAllocatedBytes() - allocatedBefore > Room / 2) Run();
    }

    /// A full collection, and the system gets back all the memory that loading has left empty.
    public static void GiveBack() => Run(GCCollectionMode.Aggressive);

    static void Run(GCCollectionMode mode)
    {
        bool wasHeldOff = IsHeldOff;
        Release();
        GC.Collect(GC.MaxGeneration, mode, blocking: true, compacting: mode == GCCollectionMode.Aggressive);
        if (wasHeldOff) HoldOff();
    }
}
