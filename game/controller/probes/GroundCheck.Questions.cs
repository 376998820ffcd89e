// Lets a character's states ask about the ground.
public partial class GroundCheck
{
    const float MaxPushSpeedSquared = 200;              // units a second, squared

    /// Drops grounds that the circle at the character's feet no longer touches. Does nothing right after a turn, when the contacts can't be trusted.
    public void CheckStillGrounded()
    {
        if (controller.PerformUturn > 0) return;
        if (justFlipped)
        {
            justFlipped = false;
            return;
        }
        int before = collList.Count;
        for (int i = collList.Count - 1; i >= 0; i--)
            if (collList[i].col == null || !controller.GroundCheckCollider.IsTouching(collList[i].col)) RemoveCollider(collList[i]);
        if (collList.Count != before) SendIsGrounded();
    }

    /// Whether the character can push that way in the air. If it pushed against something steep at its feet, it would hang there instead of falling.
    public bool CanMoveInAirAgainstWall(float direction)
    {
        if (controller.IsGrounded || collList.Count > 0) return true;
        foreach (var candidate in colliderToCheck)
        {
            if (candidate.lastCollidedAngle == 0 && candidate.lastCollidedNormal.Y != 1) continue;
            if (MaxSlopeAngle <= MathF.Abs(candidate.lastCollidedAngle) && Sign(candidate.lastCollidedNormal.X) != Sign(-direction)) return false;
        }
        return true;
    }

    /// Helps a character off an edge on which it neither stands nor falls.
    public bool TryToPushOnEdge(Collider col)
    {
        if (controller.RigidB2D.Velocity.LengthSquared() > MaxPushSpeedSquared || colliderPhys == null || IsIgnored(col)) return false;
        var circle = myCol.DistanceTo(col);
        if (!circle.IsValid || IsSliding && circle.Normal.Y > 0) return false;
        float tilt = circle.Normal.Y == 0 ? 0 : MathF.Atan2(MathF.Abs(circle.Normal.X), MathF.Abs(circle.Normal.Y)) * Angles.ToDegrees;
        bool isSoul = controller.PlayerController.Is(out var hero) && hero.underworldSoul != null;
        if (tilt < MaxSlopeAngle || isSoul || controller.WallBack || controller.WallFront) return false;

        float size = controller.physicCircleCol != null ? controller.physicCircleCol.GetRadius() : 1;
        controller.AddForceToRigidBody(-circle.Normal * GlobalParam.GlobalGameParam.pushFactor * size, false);
        return true;
    }
}
