/// Changes the haze of the level. A clip or a script sets the values here, and the haze takes them in each frame.
public class AnimateFogMask : Behaviour
{
    public Vector4 fogMask;                         // a clearing in the haze: its place, and two numbers for its shape
    public float fogAlphaGlobal;                    // 0: no haze at all

    public override void OnFrame()
    {
        FogHoover.SetGlobalVector(FogHoover.fogMaskGlobalName, fogMask);
        FogHoover.SetGlobalFloat(FogHoover.fogAlphaGlobalName, fogAlphaGlobal);
    }
}
