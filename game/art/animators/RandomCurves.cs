namespace Tavik.Visual;

/// Helpers for the curves of things that keep moving.
static class RandomCurves
{
    /// Returns the curve or, if it is empty, one of the two curves that the whole game shares.
    public static Curve OrSharedCurve(this Curve curve, bool first)
    {
        if (curve is { Count: > 0 } || !GlobalEditorParam.instance.Is(out var shared)) return curve;
        return first ? shared.defaultRandomCurve1 : shared.defaultRandomCurve2;
    }

    /// Repeats the curve without end. An empty curve returns 0.
    public static float LoopedAt(this Curve curve, float time)
    {
        if (curve is not { Count: > 0 }) return 0;
        float start = curve.Keys[0].Time, length = curve.Keys[^1].Time - start;
        if (length <= 0) return curve.At(start);
        float into = (time - start) % length;
        return curve.At(start + (into < 0 ? into + length : into));
    }
}
