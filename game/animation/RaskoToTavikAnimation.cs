using static Tavik.Helpers.TavikAnimation;

namespace RaskoToTavikLib;

/// Tweens that push, turn and spin characters.
public static partial class RaskoToTavikAnimation
{
    /// Settings and progress of one turn that runs with the physics steps.
    public class ChangeRotationRoutineParameters
    {
        public CustomBehavior toRot;
        public float startTime;
        public Quaternion startRot, endRot;
        public float timeToRot;                         // seconds
    }

    /// Waits until after the next physics step.
    public static readonly Wait wait = Wait.NextStep;

    /// If the curve has keys, it scales the force over the duration. With `checkIfGrounded`, a character on the ground isn't pushed into the ground.
    public static IEnumerator<Wait> ApplyForce(CustomBehavior toMove, Vector2 force, float duration, Curve forceCurve = null, bool checkIfGrounded = false)
    {
        var initialForce = force;
        bool goodCurve = forceCurve is { Count: > 0 } && duration > 0;
        for (var time = new StepTweenProgress(duration); !time.IsOver;)
        {
            float t = time.Next();
            if (goodCurve) force = initialForce * forceCurve.At(t);
            if (toMove == null || !force.IsValid()) yield break;
            if (checkIfGrounded && force.Y * Footing.Up.Y < 0 && toMove.GetIsGrounded()) force.Y = 0;
            toMove.AddForceToRigidBody(force, false);
            yield return wait;
        }
    }

    /// Turns by `rotateValue` degrees in each physics step.
    public static IEnumerator<Wait> ApplyRotation(CustomBehavior toRotate, float rotateValue, float duration, bool returnToIdentyAfterEnd = false)
    {
        for (var time = new StepTweenProgress(duration); toRotate != null && !time.IsOver;)
        {
            time.Next();
            toRotate.Transform.LocalRotation *= Angles.PlaneRotation(rotateValue);
            yield return wait;
        }
        if (returnToIdentyAfterEnd && toRotate != null) toRotate.Run(TavikAnimation.ChangeRotationTo(toRotate.Transform, Angles.PlaneRotation(Footing.Up.Y > 0 ? 0 : 180), duration));
    }

    public static IEnumerator<Wait> ChangeRotationTo(CustomBehavior toRot, Quaternion endRot, float timeToRot)
    {
        var startRot = toRot.GetRotation();
        for (var time = new TweenProgress(timeToRot); toRot != null && !time.IsOver;)
        {
            toRot.SetRotation(Quaternion.Lerp(startRot, endRot, Math.Clamp(time.Next(), 0, 1)));
            yield return wait;
        }
    }

    /// Runs one physics step of a turn described by `ChangeRotationRoutineParameters`.
    /// The caller repeats it until `ratio` is 1. That takes one second, so a longer turn is cut short.
    public static void ChangeRotationRoutine(TavikUtility.Handle<float> ratio, object parameters)
    {
        if (parameters is not ChangeRotationRoutineParameters { toRot: var toRot } turn || toRot == null)
        {
            ratio.value = 1;
            return;
        }
        if (ratio.value == 0) (turn.startRot, turn.startTime) = (toRot.GetRotation(), Clock.Now);
        float t = turn.timeToRot > 0 ? (Clock.Now - turn.startTime) / turn.timeToRot : 1;
        toRot.SetRotation(Quaternion.Lerp(turn.startRot, turn.endRot, Math.Clamp(t, 0, 1)));
        ratio.value += Clock.Step;
    }

    public static IEnumerator<Wait> AddTorque(Custom2DController toRotate, float rotateValue, float duration)
    {
        for (var time = new StepTweenProgress(duration); toRotate != null && !time.IsOver;)
        {
            time.Next();
            toRotate.AddTorqueToRigidBody(rotateValue);
            yield return wait;
        }
    }

    public static IEnumerator<Wait> UnFreezeAnim(Custom2DController controller2D, float time)
    {
        yield return Wait.Seconds(time);
        if (controller2D != null) controller2D.UnFreezeAnimation();
    }

    public static IEnumerator<Wait> UnFreezePhysic(Custom2DController controller2D, float time)
    {
        yield return Wait.Seconds(time);
        if (controller2D != null) controller2D.Frozen = false;
    }
}
