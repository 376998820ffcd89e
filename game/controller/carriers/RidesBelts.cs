/// A loose thing that conveyor belts carry along at their own speed. It stands still on everything else.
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

    // An object may have two belts, one for each direction. Only one of them runs.
    static float SpeedOf(Collider belt)
    {
        foreach (var each in belt.Object.GetAll<ConveyorBelt>())
            if (each.Enabled) return Sign(each.side) * MathF.Abs(each.noMoveVel);
        return 0;
    }
}
