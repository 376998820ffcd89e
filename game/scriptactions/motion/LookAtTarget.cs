namespace ScriptActions;

/// Turns a body until its upper side faces a target, or by an angle.
public class LookAtTarget : ScriptAction, IChecked
{
    public ScriptVariable<SceneObject> platform = new();
    public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<float> angle = new();                 // degrees; used without a target
    public ScriptVariable<SceneObject> centerOfMass = new();    // the body turns around this place
    public ScriptVariable<Curve> animCurve = new();             // share of the turn that is done; the curve's input is the share of `duration` that has passed. Not set: an even turn
    public ScriptVariable<float> duration = 2f;                 // seconds; 0: at once
    public ScriptEvent reachTargetEvent;

    RigidBody body;
    Vector2 pivot, pivotToBody;                                 // the place around which the body turns; the way from there to the body

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(platform), platform);

    public override void OnEnter()
    {
        if (!ObjectOf(platform).Is(out var turned) || !turned.Get<RigidBody>().Is(out body))
        {
            Finish();
            return;
        }
        pivot = body.Position;
        if (centerOfMass.value.Is(out var middle))
        {
            pivot = middle.Transform.Position.Flat();
            pivotToBody = body.Position - pivot;
            body.CenterOfMass = body.Transform.PointToLocal(middle.Transform.Position).Flat();
        }
        Run(TurnGradually(target.value.Is(out var goal) ? TavikGeometry.AngleBetweenVector2(body.Transform.Up.Flat(), Unit(goal.Transform.Position.Flat() - pivot)) : angle.value));
    }

    IEnumerator<Wait> TurnGradually(float turn)
    {
        float from = body.Angle, last = from, time = 0;
        bool hasArrived = duration.value <= 0;
        while (true)
        {
            yield return Wait.NextStep;
            time += Clock.Step;
            float share = CameraBlends.Progress(time, duration.value), now = from + turn * Math.Clamp(CameraBlends.EaseBy(animCurve.value, MathF.Min(share, 1)), 0, 1);
            if (hasArrived) Arrive(now, now - from);
            else Turn((now - last) / Clock.Step, now - from);
            last = now;
            hasArrived |= share >= 1;
        }
    }

    // Physics turns a dynamic body around its centre of mass. A kinematic body turns around its own position, so this action must also move it.
    bool MovesAroundPivot => body.Kind == BodyKind.Kinematic && centerOfMass.value != null;

    void Turn(float spin, float turned)
    {
        body.AngularVelocity = spin;
        if (MovesAroundPivot) body.Velocity = (pivot + pivotToBody.Rotate(turned) - body.Position) / Clock.Step;
    }

    // The event comes last, because the script may then start the next turn.
    void Arrive(float end, float turned)
    {
        StopTurning();
        body.TurnTo(end);
        if (MovesAroundPivot) body.MoveTo(pivot + pivotToBody.Rotate(turned));
        Send(reachTargetEvent);
    }

    public override void OnExit()
    {
        if (body != null) StopTurning();
    }

    void StopTurning()
    {
        body.AngularVelocity = 0;
        if (MovesAroundPivot) body.Velocity = Vector2.Zero;
    }
}
