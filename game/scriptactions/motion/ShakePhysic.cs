using Tavik.Visual;

namespace ScriptActions;

/// Shakes a thing around its place, never twice in the same way, and puts it back.
public class ShakePhysic : ScriptAction
{
    public ScriptVariable<SceneObject> targetObject = new();
    public BrownianMotionPhysic.PositionMoveParams move = new();
    public float duration = 1;                                  // seconds of shaking. The thing rests in every other step, so the action takes twice as long
    public ScriptEvent eventOnFinish;

    SceneObject shaken;
    RigidBody body;
    Vector2 initialPosition;                                    // in the world for a body, otherwise within its parent
    bool isShaking;

    public override void OnEnter()
    {
        if (!move._enablePositionNoise)
        {
            EndShaking();
            return;
        }
        if (!ObjectOf(targetObject).Is(out shaken)) return;
        body = shaken.Get<RigidBody>();
        initialPosition = body != null ? body.Position : shaken.Transform.LocalPosition.Flat();
        isShaking = true;
        Run(Shake());
    }

    // If the script only changes its state, the thing stays as it is. If the script stops, the thing goes back, or it would start from another place each time.
    public override void OnExit()
    {
        if (isShaking && !Machine.IsRunning) PutBack();
        isShaking = false;
    }

    IEnumerator<Wait> Shake()
    {
        var wobble = Wobble.Random();
        for (float time = 0; time < duration; time += Clock.Step)
        {
            yield return Wait.NextStep;
            MoveTo(initialPosition + wobble.Next(move._positionFrequency, move._positionFractalLevel).Flat() * move._positionAmplitude);
            yield return Wait.NextStep;
        }
        PutBack();
        isShaking = false;
        EndShaking();
    }

    void MoveTo(Vector2 place)
    {
        if (body != null) body.MoveTo(place);
        else if (shaken != null) shaken.Transform.LocalPosition = place.WithZ(shaken.Transform.LocalPosition.Z);
    }

    void PutBack()
    {
        if (body != null) body.Velocity = Vector2.Zero;
        MoveTo(initialPosition);
    }

    void EndShaking()
    {
        if (string.IsNullOrEmpty(eventOnFinish.name)) Finish();
        else Send(eventOnFinish);
    }
}
