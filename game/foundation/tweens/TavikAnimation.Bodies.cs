namespace Tavik.Helpers;

// Pushes a body for a while, once in every physics step.
public static partial class TavikAnimation
{
    /// If the curve has keys, it scales the force over the duration. The routine ends quietly if the body is destroyed.
    public static IEnumerator<Wait> ApplyForce(RigidBody toMove, Vector2 force, float duration, Curve forceCurve = null)
    {
        if (!(duration > 0)) yield break;
        bool usesCurve = forceCurve is { Count: > 0 };
        for (var time = new StepTweenProgress(duration); !time.IsOver;)
        {
            float t = time.Next();
            var push = usesCurve ? force * forceCurve.At(t) : force;
            if (toMove == null || !push.IsValid()) yield break;
            toMove.AddForce(push);
            yield return wait;
        }
    }

    public static IEnumerator<Wait> ApplyTorque(RigidBody toRotate, float torqueValue, float duration)
    {
        for (var time = new StepTweenProgress(duration); toRotate != null && !time.IsOver;)
        {
            time.Next();
            toRotate.AddTorque(torqueValue);
            yield return wait;
        }
    }
}
