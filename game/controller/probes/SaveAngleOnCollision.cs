/// On a character's body: tells its ground probe in each step what the body really rests on, and at which angle.
public class SaveAngleOnCollision : Behaviour
{
    const float Untouched = 5;                          // units; grounds touched in this step come before it

    public Custom2DController controller;

    public override void OnStart()
    {
        if (controller == null) controller = GetAbove<Custom2DController>();
    }

    public override void OnPhysicsStep()
    {
        if (controller == null || controller.GroundCheckComp == null) return;
        foreach (var ground in controller.GroundCheckComp.collList)
            if (ground.lastCollidedTime <= 0) ground.distanceToController = Untouched;
    }

    public override void OnCollisionStay(Contact contact)
    {
        if (controller == null || controller.GroundCheckComp == null || contact.Other.Layer != controller.groundLayer || contact.PointCount == 0) return;
        var probe = controller.GroundCheckComp;
        var normal = contact.Normal;
        if (Vector2.Dot(normal, controller.Transform.Up.Flat()) <= 0) return;

        float angle = GroundCheck.SlopeAngle(normal);
        if (MathF.Abs(angle) >= controller.maxSlopeAngle)
        {
            probe.RemoveColliderFromAllLists(contact.Other);
            probe.SendIsGrounded();
        }
        else if (probe.GetCol(contact.Other) is { } ground)
        {
            (ground.normal, ground.angle, ground.distanceToController) = (normal, angle, 0);
            ground.colDist = ground.colDist with { PointB = contact.Point };
            ground.lastCollidedTime = GroundCheck.ContactLife;
        }
    }
}
