/// Shakes the camera. Deactivating it afterwards ends any shake, even one that something else has started.
public class ShakeCamActivable : Activable
{
    public ShakeCam.ShakeCamType shakeCamType;
    public ShakeCam.ShakeCamPreset shakeCamPreset = ShakeCam.ShakeCamPreset.normal;
    public bool overrideMovementCurves;
    public ShakeCam.OverridePreset animationCurveChanges = new();
    public bool shakeOnlyIfVisible;                 // shakes only if this object is on screen

    bool isActivatedPreviously;

    public override void Activate()
    {
        if (shakeOnlyIfVisible && !PlayerCamera.IsInCamera(Transform.Position) || !ShakeCam.ShakeCamInstance.Is(out var shake)) return;
        shake.StartCamShakeType(shakeCamType, shakeCamPreset, null, overrideMovementCurves ? animationCurveChanges : null);
        isActivatedPreviously = true;
    }

    public override void Deactivate()
    {
        if (isActivatedPreviously) ShakeCam.StopCamShake();
        isActivatedPreviously = false;
    }
}
