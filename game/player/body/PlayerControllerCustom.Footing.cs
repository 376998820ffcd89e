// Who walks keeps his feet on the ground: the push along a slope would carry him off its top, and up a wall at its end.
public partial class PlayerControllerCustom
{
    const float FeelsFrom = 1, FeelsBelow = 1;                  // units over and under his feet
    const float Sole = 0.08f;                                   // units: leaning lifts his feet that much
    const float Settling = 0.5f, FastestSettling = 4;           // share of the gap in a step; units a second
    const float Thrown = 6;                                     // units a second off the ground that no bend of it explains
    const float Tread = 1.5f;                                   // units a second into the ground: who loses touch is pulled down with a jolt
    const float BelowTopSpeed = 0.999f;                         // at his top speed he gets no push, and drag takes a fifth of it

    /// Before the push of a step.
    public void KeepFooting(float horizontal, LayerMask layerGround)
    {
        if (horizontal == 0 || !IsGrounded || IsJumping || Pushed || Ejected || AirMove is not null || CustomGravity <= 0 || !Same(GroundVelocity, Vector2.Zero)) return;
        if (!Physics.RayCast(GetRigidPosition() + FeelsFrom * Vector2.UnitY, -Vector2.UnitY, FeelsFrom + FeelsBelow, layerGround, out var ground)) return;
        if (ground.Distance <= 0 || ground.Collider.IsTrigger || ground.Normal.Y < MathF.Cos(maxSlopeAngle * Angles.ToRadians)) return;

        float gap = float.Max((ground.Distance - FeelsFrom) * ground.Normal.Y - Sole, 0);
        float settling = float.Min(gap * Settling / Clock.Step, FastestSettling);
        var velocity = RigidB2D.Velocity;
        float away = Vector2.Dot(velocity, ground.Normal);
        if (IsGoingToWall()) velocity.Y = float.Min(velocity.Y, -settling);
        else if (away < Thrown) velocity -= ground.Normal * float.Max(away + settling + Tread, 0);
        float fastest = MaxRunSpeedX * BelowTopSpeed;
        RigidB2D.Velocity = velocity with { X = Math.Clamp(velocity.X, -fastest, fastest) };
    }
}
