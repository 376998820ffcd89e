namespace Brondelix.Engine;

/// Makes the colliders of its object solid from above only: heroes jump up through them and land on them.
public sealed class PlatformEffector : Behaviour
{
    public bool oneWay = true;
    public float arc = 180;                     // degrees that are solid, half of them on each side of straight up
    public float rotationalOffset;              // degrees by which the solid side is turned
    public LayerMask mask = LayerMask.All;      // only these layers touch the colliders at all

    /// The direction that the solid side faces.
    public Vector2 Up => Vector2.Transform(Transform.Up.Flat(), Matrix3x2.CreateRotation(Numbers.Sign(Transform.WorldScale.X) * rotationalOffset * Angles.ToRadians));

    internal override void JoinPlay() => AssignToColliders(this);
    internal override void LeavePlay() => AssignToColliders(null);

    void AssignToColliders(PlatformEffector? platform)
    {
        foreach (var component in Object.components)
            if (component is Collider collider) collider.platform = platform;
    }
}
