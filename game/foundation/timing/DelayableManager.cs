/// Runs scheduled calls after all frame updates. Its records are used again, so scheduling allocates nothing.
public class DelayableManager : SingletonTavik<DelayableManager>
{
    /// A scheduled call, and its caller's handle to it until it has run or was cancelled.
    public class DelayableData
    {
        public Action delayable;
        public float currentTime;       // seconds left
        public float totalTime;         // seconds
        public bool unscaled;
        internal DelayableManager manager;
    }

    public const int BASE_POOL_SIZE = 20;

    readonly List<DelayableData> dataPool = new(BASE_POOL_SIZE);
    readonly List<DelayableData> activeDeleyable = new(BASE_POOL_SIZE);
    int at;                             // in the running pass

    public override void OnWake()
    {
        base.OnWake();
        for (int i = 0; i < BASE_POOL_SIZE; i++) dataPool.Add(new() { manager = this });
    }

    public static DelayableData AddDelayable(Action delayable, float time, bool unscaled = false)
    {
        var manager = singleton;
        if (manager == null)
        {
            TavikDebug.DebugLogError("DelayableManager is not alrealdy initialize. (delayable = " + (delayable?.Method.Name ?? "No Method)"));
            return null;
        }
        return manager.Schedule(delayable, time, unscaled);
    }

    DelayableData Schedule(Action delayable, float time, bool unscaled)
    {
        if (dataPool.Count == 0) dataPool.Add(new() { manager = this });
        var data = dataPool[0];
        dataPool.RemoveAt(0);
        data.delayable = delayable;
        data.currentTime = data.totalTime = time;
        data.unscaled = unscaled;
        activeDeleyable.Add(data);
        return data;
    }

    public static void RemoveDelayable(DelayableData delayable)
    {
        if (delayable is not null && delayable.manager.Take(delayable)) delayable.manager.Retire(delayable);
    }

    /// Runs a scheduled call at once.
    public static void EndThis(DelayableData data)
    {
        if (data is not null && data.manager.Take(data)) data.manager.Run(data);
    }

    public override void OnLateFrame()
    {
        for (at = 0; at < activeDeleyable.Count; at++)      // those that a call schedules are reached too
        {
            var data = activeDeleyable[at];
            if (data.currentTime > 0)
            {
                data.currentTime -= data.unscaled ? Clock.UnscaledDelta : Clock.Delta;
                continue;
            }
            Take(data);
            Run(data);
        }
    }

    bool Take(DelayableData data)
    {
        int place = activeDeleyable.IndexOf(data);
        if (place < 0) return false;
        activeDeleyable.RemoveAt(place);
        if (place <= at) at--;
        return true;
    }

    // While it runs the record is neither scheduled nor free, so it can't end twice or serve another call.
    void Run(DelayableData data)
    {
        try { data.delayable?.Invoke(); }
        catch (Exception error) { TavikDebug.DebugLogError("Error end of Deleyable : " + error.Message); }
        Retire(data);
    }

    void Retire(DelayableData data)
    {
        data.delayable = null;
        dataPool.Add(data);
    }
}
