namespace Tavik.Visual;

/// Turns its upper end to a target while it is seen.
public class RotateTarget : UpdateOnVisible
{
    public Transform target;

    public override void UpdateVisible()
    {
        if (target != null) Transform.Angle = Angles.OfDirection((target.Position - Transform.Position).Flat()) - 90;
    }
}
