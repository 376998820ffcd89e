namespace Tavik.Visual;

/// A part that sways with the `VisWindAnimator` of one of its parents.
public class VisWindAnimatorParam : Behaviour
{
    public float speed;                         // multiplies the time of the curve
    public Vector3 amplitude;                   // degrees about each axis

    public Vector3 origin { get; private set; }

    public void Initialize() => origin = Transform.LocalAngles;
}
