/// Interpolation for camera moves. Shares are clamped to 0 to 1.
public static class CameraBlends
{
    /// Starts and ends slowly.
    public static float BlendSmoothly(float from, float to, float share) => Blend(from, to, TavikGeometry.Ease(share));

    public static Quaternion BlendRotation(Quaternion from, Quaternion to, float share) => Quaternion.Lerp(from, to, Math.Clamp(share, 0, 1));

    /// A missing or empty curve counts as a straight line.
    public static float EaseBy(Curve curve, float share) => curve is { Count: > 0 } ? curve.At(share) : share;

    /// Returns the share of the duration that has passed. It can exceed 1, and is 1 when the duration is 0.
    public static float Progress(float elapsed, float duration) => duration > 0 ? elapsed / duration : 1;
}
