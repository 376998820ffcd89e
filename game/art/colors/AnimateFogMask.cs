/// Passes the values that a clip or a script sets here on to the level's haze.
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
