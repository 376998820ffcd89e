namespace Tavik.Visual;

/// Lets a thing swell and shrink along two curves.
public class AnimateScale : UpdateOnVisible
{
    const float MaxTimeOffset = 10;             // seconds; the longest random head start that a thing's curves can get

    public Curve x, y;                          // added to the object's size; the curves run over seconds
    public float amplitude = 1, speed = 1;
    public bool homothetic;                     // scales the height like the width
    public Transform trans;                     // this object's own when left empty

    Vector3 origin;
    float randomizeStart;

    public virtual float Speed { get => speed; set => speed = value; }
    public virtual float Amplitude { get => amplitude; set => amplitude = value; }

    public override void OnWake()
    {
        (always, randomizeStart) = (false, Dice.Shared.Float(0, MaxTimeOffset));
        if (trans == null) trans = Transform;
    }

    public override void StartVisible()
    {
        origin = Transform.LocalScale;
        (x, y) = (x.OrSharedCurve(true), y.OrSharedCurve(false));
    }

    public override void UpdateVisible()
    {
        float time = (Clock.Now + randomizeStart) * speed;
        var more = new Vector2(x.LoopedAt(time), (homothetic ? x : y).LoopedAt(time)) * amplitude;
        trans.LocalScale = (origin.Flat() + more).WithZ(trans.LocalScale.Z);
    }
}
