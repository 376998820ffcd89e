namespace ScriptActions;

/// Swings a body to and fro between two angles.
public class OscillatingRotation : EasedAction, IChecked
{
    [Needed] public ScriptVariable<SceneObject> objectToRotate = new();
    public float LowerAngle = -45, UpperAngle = 45;             // degrees from the angle at which the state is entered
    public bool usePhysics;                                     // pushes things in its way

    RigidBody body;
    float initialAngle;                                         // degrees

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(objectToRotate), objectToRotate);

    public override void OnEnter()
    {
        if (!objectToRotate.value.Is(out var swung) || !swung.Get<RigidBody>().Is(out body))
        {
            RunsEachFrame = false;
            return;
        }
        initialAngle = Angles.ShortestTurn(0, swung.Transform.Angle);
        BeginEasing(LowerAngle, UpperAngle);
        if (!usePhysics) return;
        body.CenterOfMass = Vector2.Zero;
        Run(Drive());
    }

    public override void OnFrame()
    {
        if (Advance()) BeginReturn();
        if (!usePhysics) body.TurnTo(initialAngle + EasedValue);
    }

    IEnumerator<Wait> Drive()
    {
        while (true)
        {
            yield return Wait.NextStep;
            body.AngularVelocity = Angles.ShortestTurn(body.Angle, initialAngle + EasedValue) / Clock.Step;
        }
    }

    // Nothing else would stop a kinematic body. A dynamic one swings on.
    public override void OnExit()
    {
        if (usePhysics && body != null && body.Kind == BodyKind.Kinematic) body.AngularVelocity = 0;
    }
}
