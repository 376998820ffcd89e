namespace ScriptActions;

/// Drives a platform to a target, or along a direction for as long as the state lasts. The platform carries its riders itself.
public class MovePlatform : ScriptAction, IChecked
{
    const float PartingPush = -6;                               // push on the riders at a stop, as a multiple of the speed; below 0: backwards
    const float LeastDrag = 0.01f;                              // assumed for a body that has none

    public ScriptVariable<SceneObject> platform = new();
    public ScriptVariable<float> speed = 5f;                    // units a second
    public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<Vector2> direction = new();           // used without a target; its length multiplies the speed
    public bool stopWhenReachTarget = true;                     // the platform also stops when the state is left
    public ScriptVariable<float> reachTargetDistance = 0.5f;    // units
    public ScriptEvent reachTargetEvent;

    RigidBody body;
    IRegisterControllers riders;
    bool isBraked;

    Vector2 Way => target.value.Is(out var goal) ? goal.Transform.Position.Flat() - body.Position : direction.value;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(platform), platform);

    public override void OnEnter()
    {
        if (!ObjectOf(platform).Is(out var driven) || !driven.Get<RigidBody>().Is(out body))
        {
            Finish();
            return;
        }
        riders = driven.Get<IRegisterControllers>();
        body.Frozen &= Freeze.Rotation;
        isBraked = false;
        Run(Drive());
    }

    IEnumerator<Wait> Drive()
    {
        while (true)
        {
            var way = Way;
            if (target.value == null) AddForceToPlatform(way * speed.value);
            else if (way.Length() >= reachTargetDistance.value) AddForceToPlatform(Unit(way) * speed.value);
            else
            {
                Brake();
                if (!Send(reachTargetEvent)) Finish();
            }
            yield return Wait.NextStep;
        }
    }

    /// Brings the body to the speed `force`, in spite of its drag.
    public virtual void AddForceToPlatform(Vector2 force)
    {
        if (body.Kind == BodyKind.Kinematic) body.Velocity = force;
        else if (body.Kind == BodyKind.Dynamic) body.AddForce(force * (body.Drag > 0 ? body.Drag : LeastDrag) * body.Mass);
    }

    public override void OnExit()
    {
        if (body != null) Brake();
    }

    // Stops a kinematic platform when the script stops: otherwise it would move on for ever.
    public override void OnStop()
    {
        if (body != null && body.Kind == BodyKind.Kinematic) body.Velocity = Vector2.Zero;
    }

    // Brakes the riders too, or they would slide on. A platform that grips its riders needn't do so.
    void Brake()
    {
        if (isBraked || !stopWhenReachTarget) return;
        isBraked = true;
        bool hasGoal = target.value != null;
        var push = PartingPush * speed.value * (hasGoal ? Unit(Way) : direction.value);
        if (!EngineObject.IsMissing(riders) && riders is not ApplySimilarForces { preventsSlipping: true }) riders.AddForceToAll(push);
        if (body.Kind == BodyKind.Kinematic || hasGoal) body.Velocity = Vector2.Zero;
        if (hasGoal) body.Frozen |= Freeze.X | Freeze.Y;
        else if (body.Kind == BodyKind.Dynamic) AddForceToPlatform(push);
    }
}
