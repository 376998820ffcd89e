/// On a character's body: tells its ground probe in each step what the body really rests on, and at which angle.
public class SaveAngleOnCollision : Behaviour
{
    const float UntouchedDistance = 5;                  // units: the distance assumed for ground that wasn't touched in this step, so that touched ground comes first

    public Custom2DController controller;

    public override void OnStart()
    {
        if (controller == null) controller = GetAbove<Custom2DController>();
    }

    public override void OnPhysicsStep()
    {
        if (controller == null || controller.GroundCheckComp == null || controller.IsMovedByAnimation) return;     // an animation may lift the body off its ground, which must still count as near
        foreach (var ground in controller.GroundCheckComp.collList)
            if (ground.lastCollidedTime <= 0) ground.distanceToController = UntouchedDistance;
    }

    public override void OnCollisionStay(Contact contact)
    {
        if (controller == null || controller.GroundCheckComp == null || contact.Other.Layer != controller.groundLayer || contact.PointCount == 0) return;
        var probe = controller.GroundCheckComp;
        var at = Flattest(contact);
        var normal = at.Normal;
        if (Vector2.Dot(normal, controller.Transform.Up.Flat()) <= 0) return;

        float angle = GroundCheck.SlopeAngle(normal), limit = controller.maxSlopeAngle;
        if (GroundCheck.IsTooSteep(angle, limit) && !probe.FindFloor(contact.Other, ref normal, ref angle))
        {
            probe.RemoveColliderFromAllLists(contact.Other);
            probe.AddColliderToCheck(contact.Other);                // the same collider may be flat farther along
            probe.SendIsGrounded();
        }
        else if (probe.GetCol(contact.Other) is { } ground)
        {
            (ground.normal, ground.angle, ground.distanceToController) = (normal, angle, 0);
            ground.colDist = ground.colDist with { PointB = at.Position };
            ground.lastCollidedTime = GroundCheck.ContactLifetime;
        }
    }

    /// In a corner the floor counts, not the wall.
    ContactPoint Flattest(in Contact contact)
    {
        var up = controller.Transform.Up.Flat();
        var best = contact[0];
        for (int i = 1; i < contact.PointCount; i++)
            if (Vector2.Dot(contact[i].Normal, up) > Vector2.Dot(best.Normal, up)) best = contact[i];
        return best;
    }
}
