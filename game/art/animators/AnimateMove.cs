namespace Tavik.Visual;

/// Moves a thing to and fro near its place, along two curves.
public class AnimateMove : UpdateOnVisible
{
    const float MaxTimeOffset = 10;             // seconds; each thing starts at a random point of its curves, at most this far in

    public Curve x, y;                          // units from its place; the curves run over seconds
    public float amplitude = 1, speed = 1;

    Vector3 origin;
    float animationTime;

    public virtual float Amplitude { get => amplitude; set => amplitude = value; }
    public virtual float Speed { get => speed; set => speed = value; }

    public override void OnWake()
    {
        (always, origin) = (false, Transform.LocalPosition);
        animationTime += Dice.Shared.Float(0, MaxTimeOffset);
    }

    public override void StartVisible() => (x, y) = (x.OrSharedCurve(true), y.OrSharedCurve(false));

    public override void UpdateVisible()
    {
        animationTime += Clock.Delta * speed;
        var way = new Vector2(x.LoopedAt(animationTime), y.LoopedAt(animationTime)) * amplitude;
        Transform.LocalPosition = (origin.Flat() + way).WithZ(Transform.LocalPosition.Z);
    }

    public void SetActivate(bool isActivated) => Enabled = isActivated;
}
