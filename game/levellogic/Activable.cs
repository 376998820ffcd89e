/// Something in a level that can be set off, and often taken back: a gate, a fade, a wave of enemies.
public abstract class Activable : Savable
{
    const int MostEchoes = 8;           // how often it may be set off anew from within itself before that counts as a circle

    public string alias = "";           // clip events call it by this name

    int echoes;
    bool isInCircle, hasToldOfCircle;

    public virtual string Alias => alias;

    public abstract void Activate();
    public virtual void Deactivate() { }
    public virtual void Stop() { }

    /// How one piece of a level's wiring calls another. What is missing is passed over, and a circle ends here.
    public static void Set(Activable activable, bool activate)
    {
        if (activable != null) activable.Hear(activate);
    }

    public static void SetAll(Activable[] activables, bool activate)
    {
        foreach (var each in activables ?? []) Set(each, activate);
    }

    void Hear(bool activate)
    {
        if (echoes > MostEchoes) BreakCircle();
        if (isInCircle) return;
        echoes++;
        try
        {
            if (activate) Activate();
            else Deactivate();
        }
        finally
        {
            if (--echoes == 0) isInCircle = false;
        }
    }

    void BreakCircle()
    {
        if (!hasToldOfCircle) TavikDebug.DebugLogError($"{this} sets itself off in a circle without a delay: the circle was stopped");
        isInCircle = hasToldOfCircle = true;
    }
}
