namespace Tavik.Helpers;

/// Advances all timers, and drops those whose component is gone or switched off.
public class TavikTimerManager : SingletonTavik<TavikTimerManager>
{
    readonly List<TavikTimer> dataPool = new();

    public static void AddTimer(TavikTimer timer)
    {
        if (timer is null || singleton == null || InPool(timer)) return;
        RemoveTimer(timer);
        timer.manager = singleton;
        singleton.dataPool.Add(timer);
    }

    public static void RemoveTimer(TavikTimer timer)
    {
        if (timer is null || timer.manager is not TavikTimerManager from) return;
        from.dataPool.Remove(timer);
        timer.manager = null;
    }

    public static bool InPool(TavikTimer toTest) => toTest is not null && singleton != null && toTest.manager == singleton;

    public override void OnFrame()
    {
        int kept = 0;
        for (int i = 0; i < dataPool.Count; i++)
        {
            var timer = dataPool[i];
            if (timer.IsAlive)
            {
                timer.Count(Clock.Delta);
                dataPool[kept++] = timer;
                continue;
            }
            timer.StopTimer();
            timer.manager = null;
        }
        dataPool.RemoveRange(kept, dataPool.Count - kept);
    }
}
