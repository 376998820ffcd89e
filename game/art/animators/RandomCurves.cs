namespace Tavik.Visual;

/// The curves of things that move without end.
static class RandomCurves
{
    /// One that was left empty is replaced by the game's own, of which there are two.
    public static Curve OrRandom(this Curve curve, bool first)
    {
        if (curve is { Count: > 0 } || !GlobalEditorParam.instance.Is(out var shared)) return curve;
        return first ? shared.defaultRandomCurve1 : shared.defaultRandomCurve2;
    }

    /// Begins anew where the curve ends. None counts as 0.
    public static float Looped(this Curve curve, float time)
    {
        if (curve is not { Count: > 0 }) return 0;
        float start = curve.Keys[0].Time, length = curve.Keys[^1].Time - start;
        if (length <= 0) return curve.At(start);
        float into = (time - start) % length;
        return curve.At(start + (into < 0 ? into + length : into));
    }
}
