/// Keeps garbage collection out of play: it is off during levels, and on in menus, pauses and loading screens.
public static class GcCustomBehavior
{
    static bool HoldsOffCollector => GlobalParam.GlobalGameParam.Is(out var param) && param.noGCCollect;

    public static void DisableGC()
    {
        try { if (HoldsOffCollector) GarbageCollector.HoldOff(); }
        catch (Exception error) { TavikDebug.DebugLogError("DisableGC error : " + error.Message); }
    }

    public static void EnableGC()
    {
        try { if (HoldsOffCollector) GarbageCollector.Release(); }
        catch (Exception error) { TavikDebug.DebugLogError("EnableGC error : " + error.Message); }
    }

    /// These two work even if the parameters leave garbage collection on.
    public static void GC_disable() => GarbageCollector.HoldOff();
    public static void GC_enable() => GarbageCollector.Release();
}
