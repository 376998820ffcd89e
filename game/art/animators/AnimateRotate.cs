namespace Tavik.Visual;

/// Turns an object to and fro along a curve while it is on screen. A hit gives it a jolt.
public class AnimateRotate : UpdateOnVisible
{
    const float MostSpeedBias = 5, MostAmplitudeBias = 30;

    public bool customPivotEnable;
    public Vector3 pivot;                       // in the object's own space
    public Curve z;                             // one swing, over a time from 0 to 1
    public float amplitude = 1;                 // degrees where the curve is at 1
    public float speed = 1;                     // swings a second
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

    // The new parent isn't made in `OnWake`, because code that has just made the object may still move it.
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

    /// Jolts the object for the next frame only.
    public virtual void AddForce(Vector2 force)
    {
        speedBias += force.Length() * biasSpeedMul;
        amplitudeBias += Vector2.Dot(-Transform.Right.Flat(), force) * biasAmpliMul;
    }

    public virtual void SetActivate(bool isActivated) => Enabled = isActivated;
}
