namespace Tavik.Visual;

/// Belongs on a camera of its own. It records how fast things move across the screen, so that the last pass can smear them.
/// It draws only while a `MotionBlur` is switched on.
public class MotionBlurCamera : OffscreenCamera
{
    public const int SpeedLayer = Layers.IgnoreRaycast;  // nothing visible lies there

    static readonly Color stillColor = new(0.5f, 0.5f, 0, 1);

    public Camera sourceCamera;                     // the camera whose view it shares

    static MotionBlurCamera current;

    /// The speeds of this frame: red is the speed to the right, green upward, and 0.5 means standing still. Null while no `MotionBlur` is switched on.
    public static Picture Picture => current != null ? current.CurrentPicture : null;

    protected override int Downscale => 4;

    public override void OnWake()
    {
        base.OnWake();
        (thisCam.mask, thisCam.background) = (LayerMask.Of(SpeedLayer), stillColor);
    }

    public override void OnLateFrame()
    {
        thisCam.Enabled = sourceCamera.Enabled && MotionBlur.Count > 0 && GraphicsQuality.HasMotionBlur;
        if (!thisCam.Enabled) return;
        (thisCam.fieldOfView, thisCam.near, thisCam.far) = (sourceCamera.fieldOfView, 1, sourceCamera.far);
        current = this;
    }
}
