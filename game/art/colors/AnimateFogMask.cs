/// Hands the haze of the level what a clip or a script writes into it.
public class AnimateFogMask : Behaviour
{
    public Vector4 fogMask;                         // the clearing: its place, and two numbers for its shape
    public float fogAlphaGlobal;                    // 0: no haze at all

    public override void OnFrame()
    {
        FogHoover.SetGlobalVector(FogHoover.fogMaskGlobalName, fogMask);
        FogHoover.SetGlobalFloat(FogHoover.fogAlphaGlobalName, fogAlphaGlobal);
    }
}
