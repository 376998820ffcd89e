/// Makes pads rumble: those of the players who control its targets.
public class VibrationActivable : ReferenceActivable
{
    public float duration = 1;                      // seconds
    public float vibrationValue = 1;                // 0 to 1

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(ActivateVibration);
        base.OnEnabled();
    }

    public void ActivateVibration(bool activated, Custom2DController reference)
    {
        // The pad is found through the target's PlayerInput, the same one for starting and
        // stopping. A rumble started with a duration of 5 ends after 2 seconds if the deactivation
        // comes then.
        if (activated) Vibration.StartVibration(vibrationValue, duration, reference.PlayerInput, checkRealPlayer: false);
        else Vibration.StopVibration(reference.PlayerInput);
    }
}
