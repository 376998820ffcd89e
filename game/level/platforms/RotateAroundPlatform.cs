/// Travels on a circle around a pivot while it is activated.
public class RotateAroundPlatform : Behaviour, IChecked, PrefabPool.IPooled
{
    public RigidBody rigid;                         // if not set, the one on this object
    public bool activated;
    public Transform pivot;                         // if not set, the child tagged "CenterOfMass"; only its position at the start counts
    public float rotationSpeed = 1;                 // radians a second
    public bool clockwise = true;                   // misnamed. On: it moves counterclockwise on screen; off: clockwise

    Vector2 centerPosition;
    float currentAngle, distance;                   // radians; units from the pivot

    Transform Pivot => pivot != null ? pivot : Object.FindComponentInChildWithTag<Transform>(UnstablePlatform.CenterTag);

    public override void OnWake()
    {
        if (rigid == null) rigid = Get<RigidBody>();
        pivot = Pivot;
        FindCircle();
    }

    public void OnInstantiate() => FindCircle();
    public void OnRelease() { }

    void FindCircle()
    {
        centerPosition = pivot.Position.Flat();
        var arm = Transform.Position.Flat() - centerPosition;
        (distance, currentAngle) = (arm.Length(), MathF.Atan2(arm.Y, arm.X));
    }

    public override void OnPhysicsStep()
    {
        if (!activated) return;
        currentAngle = (currentAngle + rotationSpeed * Clock.Step * (clockwise ? 1 : -1)) % MathF.Tau;
        var target = centerPosition + distance * Angles.ToDirection(currentAngle * Angles.ToDegrees);
        rigid.Velocity = Unit(target - rigid.Position) * MathF.Abs(rotationSpeed) * distance;
    }

    public void ActivatePlatform() => (activated, rigid.Frozen) = (true, Freeze.Rotation);

    public void DeactivatePlatform() => (activated, rigid.Velocity, rigid.Frozen) = (false, Vector2.Zero, Freeze.All);

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (Pivot == null) yield return new(nameof(pivot), $"is empty: set it, or add a child tagged \"{UnstablePlatform.CenterTag}\"");
    }
}
