/// Gives access to the settings for how an editor draws lines and their points. They are loaded when they are first needed.
public static class Polyline2DParamAccess
{
    public const string POLYLINE2DPARAM_NAME = "Polyline2DParam";

    static Polyline2DParam polyline2Dparam;

    public static Polyline2DParam Polyline2DParam
    {
        get
        {
            if (polyline2Dparam == null) polyline2Dparam = Resources.Load<Polyline2DParam>(POLYLINE2DPARAM_NAME);
            if (polyline2Dparam == null) TavikDebug.DebugLog("Cannot find Polyline2DParam, check path");
            return polyline2Dparam;
        }
        set => polyline2Dparam = value;
    }
}
