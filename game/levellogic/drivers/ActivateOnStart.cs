/// Switches its activables when it starts, wakes or is enabled, or when it is disabled.
public class ActivateOnStart : ActivationDriver
{
    public float delay;                             // seconds
    public bool unscaledDelay;                      // `delay` counts real time; but with `onDisable` it always counts game time
    public bool onStart, onAwake, onEnable = true, onDisable;

    public override void OnWake() => ActivateIf(onAwake);
    public override void OnEnabled() => ActivateIf(onEnable);
    public override void OnStart() => ActivateIf(onStart);

    public override void OnDisabled()
    {
        if (onDisable && !Object.Scene.IsLeaving) TavikUtility.RunAfter(ActivateAll, delay);        // even if this is being destroyed
    }

    void ActivateIf(bool isAsked)
    {
        if (isAsked) Run(WaitAndActivate());
    }

    IEnumerator<Wait> WaitAndActivate()
    {
        if (delay > 0) yield return unscaledDelay ? Wait.RealSeconds(delay) : Wait.Seconds(delay);
        ActivateAll();
    }
}
