/// Curves by which the fog of a level thins and comes back. Each curve runs from 0, the start of the change, to 1, its end.
public class FogSettings : Asset
{
    public Curve globalAlphaAnimateFromScriptCurve;
    public Curve globalAlphaAnimateFromHooverCurve, globalAlphaAnimateFromHooverCurve_BackToNormal;
    public Curve fogAnimateZFromHooverCurve, fogAnimateWFromHooverCurve;
}
