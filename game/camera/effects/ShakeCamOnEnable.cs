/// Shakes the camera when its object is switched on, even if the object is gone before the delay is over.
public class ShakeCamOnEnable : Behaviour
{
    public float delay;                             // seconds
    public ShakeCam.ShakeCamPreset preset = ShakeCam.ShakeCamPreset.normal;

    public override void OnEnabled()
    {
        if (GlobalGameplayManager.singleton.Is(out var manager)) manager.Run(spawn());
    }

    IEnumerator<Wait> spawn()
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        if (ShakeCam.ShakeCamInstance.Is(out var shake)) shake.StartCamShake(preset);
    }
}
