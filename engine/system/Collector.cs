using System.Runtime;

namespace Brondelix.Engine;

/// Keeps garbage collection out of play: held off during levels, let in at loads.
public static class Collector
{
    const long Room = 256 << 20;       // bytes that a level may allocate before anything is collected

    public static bool IsHeldOff { get; private set; }

    /// No collection from now on until the room is used up, then as few as can be.
    public static void HoldOff()
    {
        Audio.Output.Settle();
        Release();
        IsHeldOff = true;
        GCSettings.LatencyMode = GCLatencyMode.LowLatency;
        GC.TryStartNoGCRegion(Room);
    }

    /// Lets it work again.
    public static void Release()
    {
        IsHeldOff = false;
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();
        GCSettings.LatencyMode = GCLatencyMode.Interactive;
    }

    /// A full collection now, held off or not.
    public static void Run()
    {
        bool wasHeldOff = IsHeldOff;
        Release();
        GC.Collect();
        if (wasHeldOff) HoldOff();
    }
}
