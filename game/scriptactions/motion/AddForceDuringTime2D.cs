namespace ScriptActions;

/// Pushes a body for a while, even if the script goes on to other things.
public class AddForceDuringTime2D : OneShotAction, IChecked
{
    public ScriptVariable<SceneObject> gameObject = new();
    public ScriptVariable<Vector2> vector = new();              // the full force
    public ScriptVariable<Curve> forceCurve = new();            // share of the force; the curve's input is the share of `duration` that has passed
    public float duration = 1;                                  // seconds

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>(nameof(gameObject), gameObject);

    protected override void Act()
    {
        if (ObjectOf(gameObject).Is(out var pushed) && pushed.Get<RigidBody>().Is(out var body) && !vector.IsNone && forceCurve.value is { } curve && GlobalGameplayManager.singleton.Is(out var host))
            host.Run(Push(body, vector.value, curve));
    }

    IEnumerator<Wait> Push(RigidBody body, Vector2 force, Curve curve)
    {
        for (float time = 0; time < duration && body != null; time += Clock.Step)
        {
            body.AddForce(force * curve.At(time / duration));
            yield return Wait.NextStep;
        }
    }
}
