namespace ScriptActions;

/// Keeps a body at a target, wherever that goes. It gets there in a single physics step.
public class StickToTarget : ScriptAction, IChecked
{
    public ScriptVariable<SceneObject> myObject = new();
    [Needed] public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<float> reachTargetDistance = 0.5f;    // units from the target within which the body rests
    public ScriptEvent reachTargetEvent;

    RigidBody body;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(myObject), myObject);

    public override void OnEnter()
    {
        if (ObjectOf(myObject).Is(out var follower) && follower.Get<RigidBody>().Is(out body)) Run(Follow());
    }

    IEnumerator<Wait> Follow()
    {
        yield return Wait.NextStep;
        while (body != null && target.value.Is(out var goal))
        {
            var way = goal.Transform.Position - body.Transform.Position;
            bool isThere = way.Length() < reachTargetDistance.value;
            body.Velocity = isThere ? Vector2.Zero : way.Flat() / Clock.Step;
            if (isThere) Send(reachTargetEvent);
            yield return Wait.NextStep;
        }
    }

    // A dynamic body swings on, but a kinematic one would fly off for ever.
    public override void OnExit()
    {
        if (body != null && body.Kind == BodyKind.Kinematic) body.Velocity = Vector2.Zero;
    }
}
