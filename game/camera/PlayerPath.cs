// later: measuring along the path.
public static class PlayerPath
{
    public static Custom2DController WhoIsFarthest(CameraPath path, List<Custom2DController> players) => players[0];
    public static Custom2DController WhoIsFarthestAndClosest(CameraPath path, List<Custom2DController> players) => players[0];
}
