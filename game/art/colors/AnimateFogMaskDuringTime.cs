/// When switched on, thins or thickens the level's haze. The change goes on even if this object is destroyed,
/// but it ends when another object of this kind is switched on.
public class AnimateFogMaskDuringTime : Behaviour
{
    public const string fogMaskGlobalName = FogHoover.fogMaskGlobalName, fogAlphaGlobalName = FogHoover.fogAlphaGlobalName;

    public float duration = 3;                      // seconds
    public float fogAlphaGlobal = 1;                // strength of the haze at the end

    static Routine animateFog;

    public override void OnEnabled()
    {
        if (GlobalGameplayManager.singleton is not { } game || game == null) return;
        animateFog.Stop();
        animateFog = game.Run(FogHoover.EndWithLevel(FadeFog(duration, fogAlphaGlobal)));
    }

    static IEnumerator<Wait> FadeFog(float duration, float goal)
    {
        FogHoover.SetGlobalVector(fogMaskGlobalName, Vector4.Zero);
        float from = ShaderGlobals.GetFloat(fogAlphaGlobalName);
        var curve = FogSettingGet.FogSettingParam.Is(out var settings) ? settings.globalAlphaAnimateFromScriptCurve : null;
        for (float time = 0; time < duration;)
        {
            time += Clock.Delta;
            float share = time / duration;
            FogHoover.SetGlobalFloat(fogAlphaGlobalName, Blend(from, goal, curve is null ? share : curve.At(share)));
            yield return Wait.NextFrame;
        }
        FogHoover.SetGlobalFloat(fogAlphaGlobalName, goal);
    }
}
