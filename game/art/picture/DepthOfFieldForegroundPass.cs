namespace Tavik.Visual;

/// On a camera that sees only what lies in front of the play: its picture becomes soft, and the last pass lays it over the level's.
public class DepthOfFieldForegroundPass : Behaviour
{
    const int Share = 2;                    // its picture is smaller by this
    const float Lines = 1080;

    public float softness = 3;              // pixels of a picture 1080 high
    public Camera copyResultToCamera;       // one that shows it too, in the picture that it draws into

    Camera thisCam;

    /// The soft picture of this frame; null while there is none.
    public Picture Picture => thisCam != null && thisCam.Enabled && thisCam.target != null ? thisCam.target : null;

    public override void OnWake() => thisCam = Get<Camera>();

    public void Switch(bool on)
    {
        if (thisCam != null) thisCam.Enabled = on;
    }

    /// It sees what that camera sees, as far as where that one begins.
    public void Match(Camera behind)
    {
        if (thisCam != null) (thisCam.fieldOfView, thisCam.far) = (behind.fieldOfView, behind.near);
    }

    public override void OnBeforeDraw()
    {
        var screen = Screen.Picture;
        int width = Math.Max(1, screen.Width / Share), height = Math.Max(1, screen.Height / Share);
        if (thisCam.target != null && thisCam.target.Width == width && thisCam.target.Height == height) return;
        DestroyNow(thisCam.target);
        thisCam.target = new Picture(width, height) { Name = "Foreground" };
    }

    public override void OnAfterDraw()
    {
        Blur.Apply(thisCam.target, softness * thisCam.target.Height / Lines);
        if (copyResultToCamera != null && copyResultToCamera.target != null) Picture.Pass(thisCam.target, copyResultToCamera.target);
    }

    public override void OnDestroyed()
    {
        if (thisCam != null) DestroyNow(thisCam.target);
    }
}
