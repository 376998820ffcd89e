// later: shaking the camera.
public class ShakeCam : SingletonTavik<ShakeCam>
{
    public static void StopCamShake() { }
    public static void ReinitCamShakePos() { }
}
