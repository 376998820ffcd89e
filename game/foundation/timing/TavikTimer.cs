namespace Tavik.Helpers;

/// Counts down a cooldown or a duration in scaled time, as long as its component is on and its object active.
public class TavikTimer
{
    const string NotInitialisedMessage = "Timer not initialised. Use TavikTimer.Init(...) for timer definition.";

    bool initTimer, started;
    float totalTimeInSeconds, remainningTime, elapsedTime;
    Component behavior;
    internal TavikTimerManager manager;         // the manager that counts it down

    /// Sets up this timer, or a new one if none is given.
    public static TavikTimer Init(Component behavior, float timeInSeconds, bool immediateStart = false, TavikTimer timer = null)
    {
        AssertTime(timeInSeconds);
        if (timer is null) timer = new();
        else timer.StopTimer();
        timer.SetTotaltime(timeInSeconds);
        timer.TimerIsNowInit();
        timer.behavior = behavior;
        if (immediateStart) timer.StartTimer();
        TavikTimerManager.AddTimer(timer);
        return timer;
    }

    void TimerIsNowInit() => initTimer = true;

    static void AssertTime(float seconds) => TavikDebug.Assert(seconds < 0, "Try to set a negative Totaltime on TavikTimer. That's bad.");

    public void StartTimer()
    {
        TavikDebug.Assert(!initTimer, NotInitialisedMessage);
        started = true;
        remainningTime = totalTimeInSeconds;
        elapsedTime = 0;
    }

    public void StopTimer()
    {
        started = false;
        remainningTime = elapsedTime = 0;
    }

    public void ResetTimer()
    {
        TavikDebug.Assert(!initTimer, NotInitialisedMessage);
        StopTimer();
        StartTimer();
    }

    /// Sets a new time. A timer whose component was off is no longer counted down: pass any component to have it counted again.
    /// It doesn't matter which one, because the timer keeps the component given to `Init`.
    public void ResetTimer(float newTotalTime, Component behavior = null, bool startTimer = true)
    {
        TavikDebug.Assert(!initTimer, NotInitialisedMessage);
        AssertTime(newTotalTime);
        StopTimer();
        SetTotaltime(newTotalTime);
        if (startTimer) StartTimer();
        if (behavior == null) return;
        TavikTimerManager.RemoveTimer(this);
        TavikTimerManager.AddTimer(this);
    }

    public void SetTotaltime(float time)
    {
        AssertTime(time);
        totalTimeInSeconds = time;
    }

    public float GetTotaltime() => totalTimeInSeconds;
    public float GetRemainingTime() => remainningTime;
    public float GetElapsedTime() => elapsedTime;
    public void ResetElapsedTime() => elapsedTime = 0;

    public bool IsTimerStarted()
    {
        if (!TavikTimerManager.InPool(this)) StopTimer();
        return started;
    }

    public bool IsElapsed() => started && remainningTime <= 0;

    internal bool IsAlive => behavior != null && behavior.IsOnAndActive;

    internal void Count(float seconds)
    {
        if (!initTimer || !started) return;
        elapsedTime += seconds;
        remainningTime = float.Max(remainningTime - seconds, 0);
    }
}
