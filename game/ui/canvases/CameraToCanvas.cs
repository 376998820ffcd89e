/// Gives a canvas its camera. On the layer "UI", that is the HUD's camera; on all other layers, it is the camera for the level's foreground.
public class CameraToCanvas : Behaviour
{
    public bool forceCanvasScaleRatio = true;       // the canvas scales by width and height alike

    public override void OnStart()
    {
        if (!Get<Canvas>().Is(out var canvas)) return;
        if (Layer == Layers.UI) canvas.camera = PlayerUI.Current.Is(out var hud) ? hud.uiCamera : null;
        else canvas.camera = PlayerCamera.singleton.Is(out var rig) ? rig.foregroundCam : null;
        if (forceCanvasScaleRatio && Get<CanvasScaler>().Is(out var scaler)) scaler.heightWeight = 0.5f;
    }
}
