namespace ScriptActions;

/// Carries a platform to a target in a certain time, with a curve for its pace. The target may move meanwhile.
public class MovePlatformCurve : ScriptAction, IChecked
{
    public ScriptVariable<SceneObject> platform = new();
    [Needed] public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<Curve> animCurve = new();             // share of the way that is covered; the curve's input is the share of `duration` that has passed. Not set: an even speed
    public ScriptVariable<float> duration = 2f;                 // seconds
    public ScriptEvent reachTargetEvent;
    public bool stopMovementWhenReachTarget = true;
    public bool stopWithTime = true;                            // off: stops only when the target is reached
    public ScriptVariable<float> reachTargetDistance = 0.5f;    // units

    RigidBody body;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(platform), platform);

    public override void OnEnter()
    {
        if (ObjectOf(platform).Is(out var carried) && carried.Get<RigidBody>().Is(out body)) Run(Drive());
        else Finish();
    }

    IEnumerator<Wait> Drive()
    {
        var from = body.Position;
        float time = 0;
        bool hasArrived = false;
        while (duration.value > 0 && target.value.Is(out var goal))
        {
            time += Clock.Step;
            hasArrived |= stopWithTime && time > duration.value;
            var end = goal.Transform.Position.Flat();
            hasArrived |= Vector2.Distance(end, body.Position) < reachTargetDistance.value;
            var place = Blend(from, end, CameraBlends.EaseBy(animCurve.value, MathF.Min(time / duration.value, 1)));
            if (!hasArrived) body.Velocity = (place - body.Position) / Clock.Step;
            else Arrive(place);
            yield return Wait.NextStep;
        }
        body.Velocity = Vector2.Zero;           // the target is gone
    }

    // The event comes last, because the script may then start the platform again.
    void Arrive(Vector2 place)
    {
        if (stopMovementWhenReachTarget)
        {
            body.Velocity = Vector2.Zero;
            body.MoveTo(place);
        }
        Send(reachTargetEvent);
    }

    public override void OnExit()
    {
        if (body != null) body.Velocity = Vector2.Zero;
    }
}
