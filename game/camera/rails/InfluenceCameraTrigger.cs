// later: zones that draw the camera to a place.
public class InfluenceCameraTrigger : Behaviour
{
    public static void StopInfluenceAll() { }
}
