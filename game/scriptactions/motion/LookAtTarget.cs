namespace ScriptActions;

/// Turns a body until its upper side faces a target, or by an angle.
public class LookAtTarget : ScriptAction, IChecked
{
    public ScriptVariable<SceneObject> platform = new();
    public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<float> angle = new();                 // degrees, without a target
    public ScriptVariable<SceneObject> centerOfMass = new();    // a dynamic body turns around this place
    public ScriptVariable<Curve> animCurve = new();             // the share of the way over that of the time; none: evenly
    public ScriptVariable<float> duration = 2f;                 // seconds; 0: at once
    public ScriptEvent reachTargetEvent;

    RigidBody body;

    public IEnumerable<Mistake> Mistakes() => this.Needs<RigidBody>(nameof(platform), platform);

    public override void OnEnter()
    {
        Looks = false;
        if (!ObjectOf(platform).Is(out var turned) || !turned.Get<RigidBody>().Is(out body))
        {
            Finish();
            return;
        }
        var pivot = body.Position;
        if (centerOfMass.value.Is(out var middle))
        {
            pivot = middle.Transform.Position.Flat();
            body.CenterOfMass = body.Transform.PointToLocal(middle.Transform.Position).Flat();
        }
        Run(Drive(target.value.Is(out var goal) ? TavikGeometry.AngleBetweenVector2(body.Transform.Up.Flat(), Unit(goal.Transform.Position.Flat() - pivot)) : angle.value));
    }

    IEnumerator<Wait> Drive(float turn)
    {
        float from = body.Angle, last = from, time = 0;
        bool hasArrived = duration.value <= 0;
        while (true)
        {
            yield return Wait.NextStep;
            time += Clock.Step;
            float share = CameraBlends.ShareOf(time, duration.value), now = from + turn * Math.Clamp(CameraBlends.Along(animCurve.value, MathF.Min(share, 1)), 0, 1);
            if (hasArrived) Arrive(now);
            else body.Spin = (now - last) / Clock.Step;
            last = now;
            hasArrived |= share >= 1;
        }
    }

    // Whoever hears of it may turn it on.
    void Arrive(float end)
    {
        body.Spin = 0;
        body.TurnTo(end);
        Send(reachTargetEvent);
    }

    public override void OnExit()
    {
        if (body != null) body.Spin = 0;
    }
}
