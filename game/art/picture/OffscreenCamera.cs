namespace Tavik.Visual;

/// Belongs on a camera that draws into a picture of its own instead of on the screen. The picture always has the screen's shape.
public abstract class OffscreenCamera : Behaviour
{
    protected Camera thisCam;

    /// How many times smaller the picture is than the screen.
    protected abstract int Downscale { get; }

    /// This frame's picture, or null if there is none.
    protected Picture CurrentPicture => thisCam != null && thisCam.Enabled && thisCam.target != null ? thisCam.target : null;

    public override void OnWake() => thisCam = Get<Camera>();

    public override void OnBeforeDraw()
    {
        var screen = Screen.Picture;
        int width = Math.Max(1, screen.Width / Downscale), height = Math.Max(1, screen.Height / Downscale);
        if (thisCam.target != null && thisCam.target.Width == width && thisCam.target.Height == height) return;
        DestroyNow(thisCam.target);
        thisCam.target = new Picture(width, height) { Name = Name };
    }

    public override void OnDestroyed()
    {
        if (thisCam != null) DestroyNow(thisCam.target);
    }
}
