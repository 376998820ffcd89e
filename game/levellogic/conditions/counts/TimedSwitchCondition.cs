/// Pulses again and again while it is enabled, the first time after a whole interval.
public class TimedSwitchCondition : SwitchCondition, IChecked
{
    public MinMaxRange timer = new();               // seconds between two pulses
    public bool continuesCounting;                  // when switched on again, it continues the countdown

    public float timeToNextActivation { get; private set; }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (MathF.Max(timer.rangeStart, timer.rangeEnd) <= 0) yield return new(nameof(timer), "has no length, so it would pulse in every frame: say how many seconds");
    }

    public override void OnEnabled()
    {
        if (!continuesCounting || timeToNextActivation <= 0) timeToNextActivation = timer.GetRandomValue();
    }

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
