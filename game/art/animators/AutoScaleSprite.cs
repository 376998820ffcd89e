/// Keeps a sign, such as one over a character, equally large on screen, however far away the camera is.
public class AutoScaleSprite : Behaviour
{
    public float size = 0.05f;                  // scale for each unit between camera and sign
    public bool fromUICam;                      // measures from the HUD's camera, not the game's
    public bool localOnly;                      // the sizes of its parents change it too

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
