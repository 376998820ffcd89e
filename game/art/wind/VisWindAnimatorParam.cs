namespace Tavik.Visual;

/// A part that a `VisWindAnimator` above it lets sway.
public class VisWindAnimatorParam : Behaviour
{
    public float speed;                         // multiplies the time of the curve
    public Vector3 amplitude;                   // degrees about each axis

    public Vector3 origin { get; private set; }

    public void Initialize() => origin = Transform.LocalAngles;
}
