namespace Tavik.Visual;

/// Turns to and fro along a curve while it is seen. A hit gives it a jolt.
public class AnimateRotate : UpdateOnVisible
{
    const float MostSpeedBias = 5, MostAmplitudeBias = 30;

    public bool customPivotEnable;
    public Vector3 pivot;                       // local
    public Curve z;                             // one round, from 0 to 1
    public float amplitude = 1;                 // degrees for 1 of the curve
    public float speed = 1;                     // rounds a second
    public float biasSpeedMul = 0.2f, biasAmpliMul = 0.2f;
    public bool isRandomizeStart = true;
    public bool useUnscalledTime;

    float amplitudeBias, speedBias, animationTime, originZ;
    Transform parentRotator;

    public AnimateRotate() => mode = eMode.LateUpdate;

    public virtual float Amplitude { get => amplitude; set => amplitude = value; }
    public virtual float Speed { get => speed; set => speed = value; }

    public override void OnWake()
    {
        (always, mode) = (false, eMode.LateUpdate);
        if (isRandomizeStart) animationTime += Dice.Shared.Float();
        if (z is not { Count: > 0 }) z = Curve.Constant(0);
        (parentRotator, originZ) = (Transform, Transform.LocalAngle);
    }

    // Not while it wakes: its parent is still going through its children then.
    public override void StartVisible()
    {
        if (!customPivotEnable) return;
        (parentRotator, originZ) = (new SceneObject("Rotation", Transform.Parent).Transform, 0);
        parentRotator.Position = Transform.PointToWorld(pivot);
        Transform.SetParent(parentRotator);
    }

    public override void UpdateVisible()
    {
        animationTime += (useUnscalledTime ? Clock.UnscaledDelta : Clock.Delta) * (speed + float.Clamp(speedBias, -MostSpeedBias, MostSpeedBias));
        animationTime -= MathF.Floor(animationTime);
        parentRotator.LocalAngle = z.At(animationTime) * amplitude + float.Clamp(amplitudeBias, -MostAmplitudeBias, MostAmplitudeBias) + originZ;
        amplitudeBias = speedBias = 0;
    }

    /// Counts for the next frame alone.
    public virtual void AddForce(Vector2 force)
    {
        speedBias += force.Length() * biasSpeedMul;
        amplitudeBias += Vector2.Dot(-Transform.Right.Flat(), force) * biasAmpliMul;
    }

    public virtual void SetActivate(bool isActivated) => Enabled = isActivated;
}
