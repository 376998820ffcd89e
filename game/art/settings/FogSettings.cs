/// How the fog of a level thins and comes back. Each curve runs over the time of its change.
public class FogSettings : Asset
{
    public Curve globalAlphaAnimateFromScriptCurve;
    public Curve globalAlphaAnimateFromHooverCurve, globalAlphaAnimateFromHooverCurve_BackToNormal;
    public Curve fogAnimateZFromHooverCurve, fogAnimateWFromHooverCurve;
}
