/// A loose thing that belts take along at their own pace, and that stands still on all else.
public class RidesBelts : Behaviour
{
    readonly List<Collider> under = new();
    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();
    public override void OnDisabled() => under.Clear();

    public override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.Get<ConveyorBelt>() != null) under.AddUniqueList(contact.Other);
    }

    public override void OnCollisionExit(Contact contact) => under.Remove(contact.Other);

    public override void OnPhysicsStep()
    {
        foreach (var belt in under)
            if (belt != null && SpeedOf(belt) is not 0 and var speed) body.Velocity = body.Velocity with { X = speed };
    }

    // Of two on one object, one a direction, only one runs.
    static float SpeedOf(Collider belt)
    {
        foreach (var each in belt.Object.GetAll<ConveyorBelt>())
            if (each.Enabled) return Sign(each.side) * MathF.Abs(each.noMoveVel);
        return 0;
    }
}
