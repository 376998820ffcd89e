// later: what differs on wide and narrow screens.
public static class CameraRatioHandler
{
    public static void Init(Camera camera) { }
}
