/// Pulses again and again while it is enabled, the first time after a whole interval.
public class TimedSwitchCondition : SwitchCondition
{
    public MinMaxRange timer = new();               // seconds

    public float timeToNextActivation { get; private set; }

    public override void OnEnabled() => timeToNextActivation = timer.GetRandomValue();

    public override void OnFrame()
    {
        if (timeToNextActivation > 0)
        {
            timeToNextActivation -= Clock.Delta;
            return;
        }
        timeToNextActivation = timer.GetRandomValue();
        OnConditionChanged(true, true);
    }
}
