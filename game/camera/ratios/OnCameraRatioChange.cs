/// When the screen changes its shape, switches on a second camera that clears what the old picture left. On desktops, that camera stays on.
public class OnCameraRatioChange : Behaviour
{
    public Camera cameraToEnable;
    public float timeBeforeDisablingCamera = 1;     // seconds

    float lastAspectRatio = -1;

    static bool IsConsoleOrMobile => App.Platform is Platform.IPhone or Platform.Android or Platform.PS4 or Platform.XboxOne or Platform.Switch;

    public override void OnStart() => EnableThenDisableCam();

    public override void OnLateFrame()
    {
        if (lastAspectRatio != -1 && Screen.Aspect != lastAspectRatio) EnableThenDisableCam();
        lastAspectRatio = Screen.Aspect;
    }

    public void EnableThenDisableCam()
    {
        if (cameraToEnable == null) return;
        cameraToEnable.Enabled = true;
        if (IsConsoleOrMobile) TavikUtility.RunAfter(DisableCam, timeBeforeDisablingCamera);
    }

    public void DisableCam()
    {
        if (cameraToEnable != null) cameraToEnable.Enabled = false;
    }
}
