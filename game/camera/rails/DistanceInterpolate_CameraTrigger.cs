// later: zones that change the view little by little.
public class DistanceInterpolate_CameraTrigger : Behaviour
{
    public static readonly List<DistanceInterpolate_CameraTrigger> activeCameraInterpolates = new();
}
