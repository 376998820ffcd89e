/// Activates its activables one after another when its conditions are met, and deactivates them when they no longer are.
public sealed class Switch : Activable
{
    public enum LogicalConnector { AND = 0, OR = 1, XOR = 2 }

    public delegate void ActivatedEventHandler(bool activated);

    public class Activation
    {
        public bool activate;
        public bool reverseOnSwitchDeactivate = true;       // if off, the activable gets the same call when the switch is deactivated
        public float timeBeforeActivation;                  // seconds to wait after the previous activation in the list
        [Needed] public Activable activable;
    }

    public class Condition
    {
        public bool not;
        [Needed] public SwitchCondition trigger;

        public Switch sw => listener;
        [NotStored] internal Switch listener;

        public void OnConditionChanged(SwitchCondition condition, bool newStatus, bool reset)
        {
            if (sw != null) sw.UpdateCondition(condition, newStatus != not, reset);
        }
    }

    public bool toggle;                                     // each activation flips the switch, and deactivations are ignored
    public Activation[] activations = [];
    public LogicalConnector logicalConnector;
    public Condition[] conditions = [];
    public string comment = "";

    readonly HashSet<SwitchCondition> respectedConditions = new();
    bool lastStatus, lastToggleActivation;
    int sequence;                                           // number of the latest run through `activations`; older runs stop

    public event ActivatedEventHandler Activated;

    public override void OnEnabled()
    {
        foreach (var entry in conditions)
        {
            if (!IsOnAndActive) return;                     // the condition before this one may have switched this switch off
            if (entry.trigger == null || entry.listener != null) continue;
            entry.listener = this;
            entry.trigger.ConditionChangedEvent += entry.OnConditionChanged;
            entry.OnConditionChanged(entry.trigger, entry.trigger.LastStatus, false);
        }
    }

    public override void OnDisabled()
    {
        respectedConditions.Clear();
        foreach (var entry in conditions)
        {
            entry.listener = null;
            if (entry.trigger != null) entry.trigger.ConditionChangedEvent -= entry.OnConditionChanged;
        }
    }

    // Stores the result before acting on it, because an activable may make a condition report again at once.
    void UpdateCondition(SwitchCondition condition, bool isRespected, bool isPulse)
    {
        if (isRespected) respectedConditions.Add(condition);
        else respectedConditions.Remove(condition);
        if (AreConditionsRespected() != lastStatus)
        {
            lastStatus = !lastStatus;
            Set(this, lastStatus);
        }
        if (!isPulse) return;
        respectedConditions.Remove(condition);
        lastStatus = AreConditionsRespected();
    }

    public bool AreConditionsRespected() => logicalConnector switch
    {
        LogicalConnector.AND => respectedConditions.Count == conditions.Length,
        LogicalConnector.OR => respectedConditions.Count >= 1,
        LogicalConnector.XOR => respectedConditions.Count == 1,
        _ => false,
    };

    public override void Activate()
    {
        if (!Object.ActiveInHierarchy) return;
        lastToggleActivation = !lastToggleActivation;
        StartActivations(!toggle || lastToggleActivation);
    }

    public override void Deactivate()
    {
        if (Object.ActiveInHierarchy && !toggle) StartActivations(false);
    }

    void StartActivations(bool activate)
    {
        Run(WaitAndActivate(activate));
        Activated?.Invoke(activate);
    }

    public IEnumerator<Wait> WaitAndActivate(bool activate)
    {
        int own = ++sequence;
        foreach (var entry in activations)
        {
            if (entry.activable == null) continue;
            if (entry.timeBeforeActivation > 0) yield return Wait.Seconds(entry.timeBeforeActivation);
            if (own != sequence) yield break;
            SetActive(entry, activate || !entry.reverseOnSwitchDeactivate ? entry.activate : !entry.activate);
        }
    }

    public void SetActive(Activation activation, bool activate) => Set(activation.activable, activate);
}
