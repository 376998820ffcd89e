/// Drives its activables when it comes to life, or when it is switched off.
public class ActivateOnStart : ActivationDriver
{
    public float delay;                             // seconds
    public bool unscaledDelay;                      // not after being disabled
    public bool onStart, onAwake, onEnable = true, onDisable;

    public override void OnWake() => DriveIf(onAwake);
    public override void OnEnabled() => DriveIf(onEnable);
    public override void OnStart() => DriveIf(onStart);

    public override void OnDisabled()
    {
        if (onDisable && !Object.Scene.IsLeaving) TavikUtility.RunAfter(ActivateAll, delay);        // also when it is destroyed
    }

    void DriveIf(bool isAsked)
    {
        if (isAsked) Run(WaitAndDrive());
    }

    IEnumerator<Wait> WaitAndDrive()
    {
        if (delay > 0) yield return unscaledDelay ? Wait.RealSeconds(delay) : Wait.Seconds(delay);
        ActivateAll();
    }
}
