/// Looks equally large wherever it stands and however far the camera is: a sign over a character.
public class AutoScaleSprite : Behaviour
{
    public float size = 0.05f;                  // units for each that the camera is away
    public bool fromUICam;                      // the HUD's camera counts, and not the game's
    public bool localOnly;                      // its parents' sizes count too

    public override void OnFrame() => ResizeNow();

    public void ResizeNow()
    {
        if (!PlayerCamera.singleton.Is(out var rig)) return;
        var eye = rig.GetCameraCompPosition();
        if (fromUICam)
        {
            if (PlayerUI.Current == null || PlayerUI.Current.uiCamera == null) return;
            eye = PlayerUI.Current.uiCamera.Transform.Position;
        }
        var scale = new Vector3(MathF.Abs(eye.Z - Transform.Position.Z) * size * rig.GetCameraCompEffectiveFieldOfView() / rig.NormalDesiredFieldOfView);
        if (localOnly) Transform.LocalScale = scale;
        else Transform.ChangeGlobalScaleTo(scale);
    }
}
