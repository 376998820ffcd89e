/// Watches something in a level, and tells its switches whether the condition is met.
public abstract class SwitchCondition : Behaviour
{
    public delegate void ConditionChangedEventHandler(SwitchCondition condition, bool newStatus, bool reset);

    public string alias = "";
    public SimpleReference triggerReference;        // collects the objects that trigger the condition

    bool wasPulse;

    public event ConditionChangedEventHandler ConditionChangedEvent;

    public virtual string Alias => alias;

    /// Whether the condition was met at its last report. A switch that starts to listen later begins with this value.
    /// Off after a pulse, which is a report that counts only for a moment.
    public bool LastStatus { get; private set; }

    /// With `reset`, the status is a pulse: a switch acts on it and forgets it. Without `reset`, the status stays until the next report.
    protected void OnConditionChanged(bool newStatus, bool reset, SceneObject trigger = null)
    {
        if (!Enabled) return;
        if (trigger != null && triggerReference != null) triggerReference.AddReference(trigger);
        if (newStatus == LastStatus && !reset && !wasPulse) return;       // the switches know already
        (LastStatus, wasPulse) = (newStatus && !reset, reset);
        ConditionChangedEvent?.Invoke(this, newStatus, reset);
    }
}
