/// Runs scheduled calls after all frame updates. Its records are used again, so scheduling allocates nothing.
public class DelayableManager : SingletonTavik<DelayableManager>
{
    /// The caller's handle to a scheduled call. You can safely keep it: once the call has run or was cancelled, it does nothing.
    public readonly struct DelayableData
    {
        internal readonly Call call;
        readonly int generation;

        internal DelayableData(Call call) => (this.call, generation) = (call, call.generation);

        public bool IsPending => call is not null && call.generation == generation;

        /// Seconds left.
        public float currentTime => IsPending ? call.currentTime : 0;

        /// The delay in seconds, as it was requested.
        public float totalTime => IsPending ? call.totalTime : 0;
    }

    internal class Call
    {
        public int generation;          // rises whenever the call leaves the schedule, so that old handles no longer match
        public Action delayable;
        public float currentTime;       // seconds left
        public float totalTime;         // seconds
        public bool unscaled;
        public DelayableManager manager;
    }

    public const int BASE_POOL_SIZE = 20;

    readonly List<Call> dataPool = new(BASE_POOL_SIZE);
    readonly List<Call> activeDeleyable = new(BASE_POOL_SIZE);
    int checkedIndex;                   // index of the call that is being checked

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
            return default;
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
        return new(data);
    }

    public static void RemoveDelayable(DelayableData delayable)
    {
        if (!delayable.IsPending) return;
        delayable.call.manager.Unschedule(delayable.call);
        delayable.call.manager.Retire(delayable.call);
    }

    /// Runs a scheduled call at once.
    public static void EndThis(DelayableData data)
    {
        if (!data.IsPending) return;
        data.call.manager.Unschedule(data.call);
        data.call.manager.Run(data.call);
    }

    public override void OnLateFrame()
    {
        for (checkedIndex = 0; checkedIndex < activeDeleyable.Count; checkedIndex++) // calls scheduled meanwhile are reached too
        {
            var data = activeDeleyable[checkedIndex];
            if (data.currentTime > 0)
            {
                data.currentTime -= data.unscaled ? Clock.UnscaledDelta : Clock.Delta;
                continue;
            }
            Unschedule(data);
            Run(data);
        }
    }

    void Unschedule(Call data)
    {
        int place = activeDeleyable.IndexOf(data);
        activeDeleyable.RemoveAt(place);
        if (place <= checkedIndex) checkedIndex--;
        data.generation++;
    }

    // While the call runs, its record is neither scheduled nor free, so it can't end twice or serve another call.
    void Run(Call data)
    {
        try { data.delayable?.Invoke(); }
        catch (Exception error) { TavikDebug.DebugLogError("Error end of Deleyable : " + error.Message); }
        Retire(data);
    }

    void Retire(Call data)
    {
        data.delayable = null;
        dataPool.Add(data);
    }
}
