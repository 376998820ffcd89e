/// Fits the picture of its object's camera to the screen.
public class CameraRatioChange : Behaviour
{
    public float targetaspect = 16 / 9f;

    float lastAspectRatio = -1;

    public float currentAspectRatio => Screen.Aspect;

    public override void OnStart() => FitToScreen();

    public override void OnLateFrame()
    {
        if (currentAspectRatio != lastAspectRatio) FitToScreen();
    }

    void FitToScreen()
    {
        targetaspect = lastAspectRatio = currentAspectRatio;
        ApplyDesiredRectOnCurrentCam();
    }

    /// If the screen has another shape than the picture, bars fill the rest.
    public void ApplyDesiredRectOnCurrentCam()
    {
        float wider = Screen.Aspect / targetaspect;
        Get<Camera>().view = Rect.Around(new(0.5f), wider < 1 ? new(1, wider) : new(1 / wider, 1));
    }
}
