namespace Tavik.Visual;

/// Points an object's top at a target while the object is on screen.
public class RotateTarget : UpdateOnVisible
{
    public Transform target;

    public override void UpdateVisible()
    {
        if (target != null) Transform.Angle = Angles.OfDirection((target.Position - Transform.Position).Flat()) - 90;
    }
}
