/// Watches something in a level and tells the switches that listen whether it holds.
public abstract class SwitchCondition : Behaviour
{
    public delegate void ConditionChangedEventHandler(SwitchCondition condition, bool newStatus, bool reset);

    public string alias = "";
    public SimpleReference triggerReference;        // collects those who set it off

    bool wasPulse;

    public event ConditionChangedEventHandler ConditionChangedEvent;

    public virtual string Alias => alias;

    /// What a switch finds that begins to listen now; a pulse leaves nothing behind.
    public bool LastStatus { get; private set; }

    /// With `reset` it is a pulse, which a switch acts on and forgets; without, it holds until the next report.
    protected void OnConditionChanged(bool newStatus, bool reset, SceneObject trigger = null)
    {
        if (!Enabled) return;
        if (trigger != null && triggerReference != null) triggerReference.AddReference(trigger);
        if (newStatus == LastStatus && !reset && !wasPulse) return;       // the switches know
        (LastStatus, wasPulse) = (newStatus && !reset, reset);
        ConditionChangedEvent?.Invoke(this, newStatus, reset);
    }
}
