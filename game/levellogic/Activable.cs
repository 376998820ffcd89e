/// Something in a level that can be activated and often deactivated again: a gate, a fade, a wave of enemies.
public abstract class Activable : Savable
{
    const int MaxNestedCalls = 8;       // how often it may be activated from within its own activation before that counts as an endless circle

    public string alias = "";           // clip events call it by this name

    int nestedCalls;
    bool isInLoop, hasReportedLoop;

    public virtual string Alias => alias;

    public abstract void Activate();
    public virtual void Deactivate() { }
    public virtual void Stop() { }

    /// Lets one part of a level's wiring activate or deactivate another. It ignores missing parts and stops endless circles.
    public static void Set(Activable activable, bool activate)
    {
        if (activable != null) activable.SetActivated(activate);
    }

    public static void SetAll(Activable[] activables, bool activate)
    {
        foreach (var each in activables ?? []) Set(each, activate);
    }

    void SetActivated(bool activate)
    {
        if (nestedCalls > MaxNestedCalls) BreakLoop();
        if (isInLoop) return;
        nestedCalls++;
        try
        {
            if (activate) Activate();
            else Deactivate();
        }
        finally
        {
            if (--nestedCalls == 0) isInLoop = false;
        }
    }

    void BreakLoop()
    {
        if (!hasReportedLoop) TavikDebug.DebugLogError($"{this} sets itself off again and again without a delay, and was stopped: add a delay");
        isInLoop = hasReportedLoop = true;
    }
}
