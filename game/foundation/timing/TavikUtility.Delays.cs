namespace Tavik.Helpers;

// Delayed calls. `RunAfter`, and the methods that call it, use the pool of `DelayableManager`.
// Methods that take a component run as routines on that component, and end with it.
public static partial class TavikUtility
{
    /// Nothing is scheduled for a missing action.
    public static DelayableManager.DelayableData RunAfter(Action action, float time, bool unscaled = false) =>
        action is null ? default : DelayableManager.AddDelayable(action, time, unscaled);

    public static void CancelRunAfter(DelayableManager.DelayableData delayable) => DelayableManager.RemoveDelayable(delayable);

    /// Runs after this frame's updates, or after those of the next frame if this frame's are already over.
    public static void RunAfterOneFrame(Action action) => RunAfter(action, 0);

    public static void RunNextFrame(Action action) => RunAfter(action, 0.001f);

    public static void RunAfterOneFixedFrame(Action action) => RunAfter(action, Clock.Step);

    public static Routine RunAfterWithCoroutine(Component me, Action action, float time, bool unscaled = false) =>
        action is null || me == null ? default : me.Run(action, time, unscaled);

    public static IEnumerator<Wait> AfterCoroutine(Action action, float time, bool unscaled = false)
    {
        yield return unscaled ? Wait.RealSeconds(time) : Wait.Seconds(time);
        action();
    }

    public static Routine RunWhenTrue(Component me, Action action, Func<bool> predicate, float after = 0) =>
        action is null ? default : me.Run(RunWhenTrue(action, predicate, after, 0));

    /// Checks once a frame, after the first wait. Without a predicate, the action never runs.
    public static IEnumerator<Wait> RunWhenTrue(Action action, Func<bool> predicate, float after, float waitAfter)
    {
        if (after > 0) yield return Wait.Seconds(after);
        if (predicate is not null)
        {
            while (!predicate()) yield return Wait.NextFrame;
            action?.Invoke();
        }
        if (waitAfter > 0) yield return Wait.Seconds(waitAfter);
    }

    public static Routine RunAfterCoroutine(Component me, Action action, Routine wait) =>
        action is null ? default : me.Run(AfterRoutine(action, wait));

    static IEnumerator<Wait> AfterRoutine(Action action, Routine wait)
    {
        yield return Wait.For(wait);
        action();
    }
}
