namespace Tavik.Helpers;

/// Routines that change one thing over a span of time. The caller runs them on a component and may stop them there.
/// The first value is set during the call and the last one exactly at the end. Anything to be done afterwards is done one frame later.
/// A tween whose target is destroyed ends quietly.
public static partial class TavikAnimation
{
    /// Waits until the next physics step is over.
    public static readonly Wait wait = Wait.NextStep;

    /// Waits for the next frame, even in a pause.
    public static readonly Wait waitRealTime = Wait.RealSeconds(0);

    /// The progress of a change: 0 when it starts, 1 when it ends. With a duration of 0, it ends at once.
    internal struct TweenProgress(float duration, bool realTime = false)
    {
        readonly float start = realTime ? Clock.UnscaledNow : Clock.Now;

        public float Share { get; private set; }

        public float Next()
        {
            float now = realTime ? Clock.UnscaledNow : Clock.Now;
            return Share = duration > 0 ? (now - start) / duration : float.BitIncrement(1);
        }

        public readonly bool IsOver => Share > 1;
    }

    /// The progress of a change that happens in physics steps. It counts steps, so that a short push is equally strong whenever it starts.
    internal struct StepTweenProgress(float duration)
    {
        const float Rounding = 1e-3f;           // share of a step

        int steps;

        public bool IsOver { get; private set; }

        public float Next()
        {
            float length = duration / Clock.Step;
            IsOver = !(length > 0) || steps > length + Rounding;
            return length > 0 ? steps++ / length : 1;
        }
    }

    /// Follows the curve, if there is one. After its last key, the curve keeps that key's value.
    internal static float At(Curve curveToFollow, float t) => curveToFollow is null ? Math.Clamp(t, 0, 1) : curveToFollow.At(t);

    public static IEnumerator<Wait> MoveToTarget(Transform toMove, Vector3 endPos, float timeToMove, bool destroyAtEnd = false)
    {
        var startPos = toMove.Position;
        for (var time = new TweenProgress(timeToMove); toMove != null && !time.IsOver;)
        {
            toMove.Position = Blend(startPos, endPos, time.Next());
            yield return Wait.NextFrame;
        }
        if (destroyAtEnd && toMove != null) TavikGameObject.Destroy(toMove.Object);
    }

    /// Changes one axis only; other code may move the other two.
    public static IEnumerator<Wait> ChangeCoordinateTo(Transform toMove, float endPos, float timeToMove, TavikMath.Coordinate coordinate)
    {
        bool isAxis = coordinate is >= TavikMath.Coordinate.x and <= TavikMath.Coordinate.z;
        int axis = isAxis ? (int)coordinate : 0;
        float startPos = toMove.Position[axis];
        for (var time = new TweenProgress(timeToMove); toMove != null && !time.IsOver;)
        {
            var position = toMove.Position;
            position[axis] = Blend(startPos, endPos, time.Next());
            if (isAxis) toMove.Position = position;
            yield return Wait.NextFrame;
        }
    }

    public static IEnumerator<Wait> ChangeRotationTo(Transform toRot, Quaternion endRot, float timeToRot)
    {
        yield return Wait.For(ChangeRotationTo(toRot, endRot, timeToRot, toRot.Rotation));
    }

    /// Turns the short way round.
    public static IEnumerator<Wait> ChangeRotationTo(Transform toRot, Quaternion endRot, float timeToRot, Quaternion startRot)
    {
        for (var time = new TweenProgress(timeToRot); toRot != null && !time.IsOver;)
        {
            toRot.Rotation = Quaternion.Lerp(startRot, endRot, Math.Clamp(time.Next(), 0, 1));
            yield return Wait.NextFrame;
        }
    }

    public static IEnumerator<Wait> ChangeScaleTo(Transform toScale, Vector3 endScale, float timeToChange, Curve curveToFollow = null)
    {
        yield return Wait.For(ChangeScaleTo(toScale, endScale, timeToChange, toScale.LocalScale, curveToFollow));
    }

    public static IEnumerator<Wait> ChangeScaleTo(Transform toScale, Vector3 endScale, float timeToChange, Vector3 startScale, Curve curveToFollow = null)
    {
        for (var time = new TweenProgress(timeToChange); toScale != null && !time.IsOver;)
        {
            toScale.LocalScale = startScale + (endScale - startScale) * At(curveToFollow, time.Next());
            yield return Wait.NextFrame;
        }
    }

    /// Pauses while the condition is false.
    public static IEnumerator<Wait> ChangeScaleToWithCondition(Transform toScale, Vector3 endScale, float timeToChange, Curve curveToFollow = null, Func<bool> condition = null)
    {
        var startScale = toScale.LocalScale;
        float elapsed = 0, t = 0;
        while (toScale != null && t <= 1)
        {
            if (condition is null || condition())
            {
                t = timeToChange > 0 ? elapsed / timeToChange : float.BitIncrement(1);
                toScale.LocalScale = startScale + (endScale - startScale) * At(curveToFollow, t);
                elapsed += Clock.Delta;
            }
            yield return Wait.NextFrame;
        }
    }

    public static IEnumerator<Wait> ChangeValueTo(TavikUtility.Handle<float> toChange, float endValue, float timeToChange, Curve curveToFollow = null)
    {
        float start = toChange.value;
        for (var time = new TweenProgress(timeToChange); !time.IsOver;)
        {
            toChange.value = start + (endValue - start) * At(curveToFollow, time.Next());
            yield return Wait.NextFrame;
        }
    }

    /// Blends with a slow start and a slow end.
    public static Vector3 SmoothStep(Vector3 origin, Vector3 target, float ratio) => TavikGeometry.SmoothStep(origin, target, ratio);
    public static Vector2 SmoothStep(Vector2 origin, Vector2 target, float ratio) => TavikGeometry.SmoothStep(origin, target, ratio);
}
