/// Changes a value in the material of a picture on the HUD along a curve, even while the game is paused.
public class AnimateImageMaterialParamDuringTime : Behaviour
{
    public Image toAnimate;
    public Curve valueDuringTime = Curve.Line(0, 0, 1, 1);      // over one period, from 0 to 1
    public string paramName = "";
    public float periodTime = 5;                    // seconds
    public bool loop = true;

    float time;

    public override void OnEnabled()
    {
        time = 0;
        SetParameter(0);
    }

    public override void OnFrame()
    {
        if (!(periodTime > 0)) return;
        if (!loop && time > periodTime)
        {
            SetParameter(1);
            return;
        }
        SetParameter(time % periodTime / periodTime);
        time += Clock.UnscaledDelta;
    }

    void SetParameter(float share)
    {
        if (toAnimate != null && paramName != "" && toAnimate.Material is { } paint) paint.Set(paramName, valueDuringTime.At(share));
    }
}
