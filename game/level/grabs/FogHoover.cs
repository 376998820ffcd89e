using Tavik.Visual;

/// A tool that clears the haze of the whole level, and the steam near the tool. After a while, both creep back.
public class FogHoover : Behaviour
{
    public const string fogMaskGlobalName = "FogMask";          // the clearing in the fog: its position and two shape values
    public const string fogAlphaGlobalName = "FogAlphaGlobal";  // 0: no fog at all, 1: normal fog

    public Holdable holdable;
    public Wind wind;                                           // wind that never stops
    public float durationIn = 2, durationOut = 2;               // seconds until the fog is gone, and until it is back
    [AudioEvent] public string toPlayWhenFogBack;

    Routine triggerR;

    public static void SetGlobalFloat(string name, float value) => ShaderGlobals.Set(name, value);
    public static void SetGlobalVector(string name, Vector4 value) => ShaderGlobals.Set(name, value);

    public override void OnEnabled() => holdable.OnUseHoldable += Trigger;
    public override void OnDisabled() => holdable.OnUseHoldable -= Trigger;

    public override void OnFrame()
    {
        if (wind == null) return;
        wind.Enabled = true;
        if (wind.Get<Collider>().Is(out var zone)) zone.Enabled = true;
    }

    /// Clears the haze in the whole level, and the steam near the tool. Later both come back, even if the tool is gone by then.
    public void Trigger()
    {
        triggerR.Stop();
        if (FogSettingGet.FogSettingParam.Is(out var fog)) triggerR = GlobalGameplayManager.singleton.Run(EndWithLevel(Clear(fog)));
    }

    /// Stops the change of the fog when the level ends, because the next level has its own fog.
    public static IEnumerator<Wait> EndWithLevel(IEnumerator<Wait> change)
    {
        var look = ArtSettingManager.singleton;
        while (ReferenceEquals(look, ArtSettingManager.singleton) && change.MoveNext()) yield return change.Current;
    }

    IEnumerator<Wait> Clear(FogSettings fog)
    {
        float alpha = ShaderGlobals.GetFloat(fogAlphaGlobalName), alphaBefore = alpha;
        float sizeBefore = ShaderGlobals.GetVector(fogMaskGlobalName).Z;
        Vector2 place = default, shape = default;
        for (float time = 0; time < durationIn;)
        {
            float share = (time += Clock.Delta) / durationIn;
            alpha = Blend(alphaBefore, 0, fog.globalAlphaAnimateFromHooverCurve.At(share));
            shape = new(Blend(sizeBefore, 1, fog.fogAnimateZFromHooverCurve.At(share)), fog.fogAnimateWFromHooverCurve.At(share));
            Show(alpha, shape);
            yield return Wait.NextFrame;
        }
        if (this != null) Audio.Fire(toPlayWhenFogBack, Object, "Fog Hoover Fog Get Back");
        for (float time = 0; time < durationOut;)
        {
            float share = (time += Clock.Delta) / durationOut;
            Show(Blend(alpha, 1, fog.globalAlphaAnimateFromHooverCurve_BackToNormal.At(share)), Blend(shape, Vector2.Zero, share));
            yield return Wait.NextFrame;
        }
        SetGlobalFloat(fogAlphaGlobalName, 1);
        SetGlobalVector(fogMaskGlobalName, Vector4.Zero);

        void Show(float thickness, Vector2 clearing)
        {
            if (this != null) place = Transform.Position.Flat();
            SetGlobalFloat(fogAlphaGlobalName, thickness);
            SetGlobalVector(fogMaskGlobalName, new(place, clearing.X, clearing.Y));
        }
    }
}
