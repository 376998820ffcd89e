namespace Tavik.Visual;

/// Belongs on a camera that sees only things in front of the heroes. Its picture is blurred, and the last pass lays it over the level's picture.
public class DepthOfFieldForegroundPass : OffscreenCamera
{
    const float ReferenceHeight = 1080;

    public float softness = 3;              // pixels of a picture 1080 high
    public Camera copyResultToCamera;       // another camera whose picture gets a copy

    /// The blurred picture of this frame, or null if there is none.
    public Picture Picture => CurrentPicture;

    protected override int Downscale => 2;

    public void Switch(bool on)
    {
        if (thisCam != null) thisCam.Enabled = on;
    }

    /// Copies the field of view of the camera `behind`, and shows only what is too near for that camera.
    public void MatchCamera(Camera behind)
    {
        if (thisCam != null) (thisCam.fieldOfView, thisCam.far) = (behind.fieldOfView, behind.near);
    }

    public override void OnAfterDraw()
    {
        if (!thisCam.SawNothing) Blur.Apply(thisCam.target, softness * thisCam.target.Height / ReferenceHeight);
        if (copyResultToCamera != null && copyResultToCamera.target != null) Picture.RunPass(thisCam.target, copyResultToCamera.target);
    }
}
