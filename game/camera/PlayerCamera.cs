/// The camera that follows the heroes.
// later: following them.
public class PlayerCamera : SingletonTavik<PlayerCamera>
{
    public Behaviour cameraRandomMove;
    public string onTeleportPlayer = "";            // the effect

    public void UpdatePlayerTarget(Custom2DController from, Custom2DController to) { }
    public static bool IsInCamera(Vector3 position) => true;
    public void InitializeCamera(object obj = null) { }
    public void SetPosition(Vector3 newPosition) { }
    public void BlockCameraPositionTo(Vector3 position, float duration) { }
    public void StopFadeInCamera() { }
    public void SpecialFadeInCamera() { }
    public void SpecialFadeOutCamera() { }
}
