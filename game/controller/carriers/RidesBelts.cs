/// A loose thing that conveyor belts carry along at their own speed. It stands still on everything else.
public class RidesBelts : Behaviour
{
    readonly List<Collider> belts = new();
    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();
    public override void OnDisabled() => belts.Clear();

    public override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.Get<ConveyorBelt>() != null) belts.AddUniqueList(contact.Other);
    }

    public override void OnCollisionExit(Contact contact) => belts.Remove(contact.Other);

    public override void OnPhysicsStep()
    {
        foreach (var belt in belts)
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
