/// Keeps the picture of the camera on its object fitted to the screen.
public class CameraRatioChange : Behaviour
{
    public float targetaspect = 16 / 9f;

    float lastAspectRatio = -1;

    public float currentAspectRatio => Screen.Aspect;

    public override void OnStart() => Fit();

    public override void OnLateFrame()
    {
        if (currentAspectRatio != lastAspectRatio) Fit();
    }

    void Fit()
    {
        targetaspect = lastAspectRatio = currentAspectRatio;
        ApplyDesiredRectOnCurrentCam();
    }

    /// Bars fill what a picture of the target's shape leaves of the screen.
    public void ApplyDesiredRectOnCurrentCam()
    {
        float wider = Screen.Aspect / targetaspect;
        Get<Camera>().view = Rect.Around(new(0.5f), wider < 1 ? new(1, wider) : new(1 / wider, 1));
    }
}
