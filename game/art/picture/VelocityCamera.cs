namespace Tavik.Visual;

/// On a camera of its own: gathers how fast things move across the picture, for the last pass to smear them. It draws only while there is something fast.
public class VelocityCamera : Behaviour
{
    public const int SpeedLayer = Layers.IgnoreRaycast;  // nothing that is seen lies there
    const int Share = 4;                            // its picture is smaller by this

    static readonly Color still = new(0.5f, 0.5f, 0, 1);

    public Camera behind;                           // whose view it shares

    Camera thisCam;

    static VelocityCamera current;

    /// The speeds of this frame: red to the right and green upward, half of each standing still. Null while nothing moves fast.
    public static Picture Picture => current != null && current.thisCam.Enabled && current.thisCam.target != null ? current.thisCam.target : null;

    public override void OnWake()
    {
        thisCam = Get<Camera>();
        (thisCam.mask, thisCam.background) = (LayerMask.Of(SpeedLayer), still);
    }

    public override void OnLateFrame()
    {
        thisCam.Enabled = behind.Enabled && MotionBlur.Count > 0 && PictureSteps.HasMotionBlur;
        if (!thisCam.Enabled) return;
        (thisCam.fieldOfView, thisCam.near, thisCam.far) = (behind.fieldOfView, 1, behind.far);
        current = this;
    }

    public override void OnBeforeDraw()
    {
        var screen = Screen.Picture;
        int width = Math.Max(1, screen.Width / Share), height = Math.Max(1, screen.Height / Share);
        if (thisCam.target != null && thisCam.target.Width == width && thisCam.target.Height == height) return;
        DestroyNow(thisCam.target);
        thisCam.target = new Picture(width, height) { Name = "Speeds" };
    }

    public override void OnDestroyed()
    {
        if (thisCam != null) DestroyNow(thisCam.target);
    }
}
