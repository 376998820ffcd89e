namespace ScriptActions;

/// Keeps a body turning at an even speed. It goes on turning when the state is left.
public class LinearRotatePlatform : ScriptAction, IChecked
{
    public ScriptVariable<SceneObject> platform = new();
    public ScriptVariable<float> speed = new();                 // degrees a second
    public bool disableAngularDrag;
    public bool fixedUpdate;                                    // sets the speed in each physics step instead of in each frame

    RigidBody body;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(platform), platform);

    public override void OnEnter()
    {
        RunsEachFrame = !fixedUpdate;
        if (!ObjectOf(platform).Is(out var turned) || !turned.Get<RigidBody>().Is(out body))
        {
            Finish();
            return;
        }
        if (disableAngularDrag) body.AngularDrag = 0;
        if (fixedUpdate) Run(Drive());
    }

    public override void OnFrame() => body.AngularVelocity = speed.value;

    IEnumerator<Wait> Drive()
    {
        while (true)
        {
            yield return Wait.NextStep;
            body.AngularVelocity = speed.value;
        }
    }

    // Nothing else would stop a kinematic body.
    public override void OnStop()
    {
        if (body != null && body.Kind == BodyKind.Kinematic) body.AngularVelocity = 0;
    }
}
