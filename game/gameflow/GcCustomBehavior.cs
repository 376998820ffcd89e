/// Keeps the collector out of play: off during levels, on for menus, pauses and loads.
public static class GcCustomBehavior
{
    static bool IsUsed => GlobalParam.GlobalGameParam.Is(out var param) && param.noGCCollect;

    public static void DisableGC()
    {
        try { if (IsUsed) Collector.HoldOff(); }
        catch (Exception error) { TavikDebug.DebugLogError("DisableGC error : " + error.Message); }
    }

    public static void EnableGC()
    {
        try { if (IsUsed) Collector.Release(); }
        catch (Exception error) { TavikDebug.DebugLogError("EnableGC error : " + error.Message); }
    }

    /// Whatever the parameters say.
    public static void GC_disable() => Collector.HoldOff();
    public static void GC_enable() => Collector.Release();
}
