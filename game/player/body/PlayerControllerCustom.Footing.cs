// Keeps a walking hero's feet on the ground. Otherwise the push along a slope would carry him off its top, or up the wall at its end.
public partial class PlayerControllerCustom
{
    const float HeightAboveFeet = 1, DepthBelowFeet = 1;        // units above and below his feet where he looks for ground
    const float FootLift = 0.08f;                               // units by which his feet rise when he leans into a slope
    const float SettlingShare = 0.5f, MaxSettlingSpeed = 4;     // share of the gap below his feet that closes in a physics step; greatest speed at which it closes, in units a second
    const float MinThrownSpeed = 6;                             // units a second: a hero who leaves the ground faster than this was thrown, and isn't held down
    const float PressDownSpeed = 1.5f;                          // units a second that press him to the ground: if he lost touch with it, he would be pulled back with a jolt
    const float TopSpeedShare = 0.999f;                         // largest share of his top speed that he may reach: at full top speed he isn't pushed, and drag would slow him by a fifth

    /// Call it in each physics step, before the hero is pushed.
    public void KeepFooting(float horizontal, LayerMask layerGround)
    {
        if (horizontal == 0 || !IsGrounded || IsJumping || Pushed || Ejected || AirMove is not null || CustomGravity <= 0 || !Same(GroundVelocity, Vector2.Zero)) return;
        if (!Physics.RayCast(GetRigidPosition() + HeightAboveFeet * Vector2.UnitY, -Vector2.UnitY, HeightAboveFeet + DepthBelowFeet, layerGround, out var ground)) return;
        if (ground.Distance <= 0 || ground.Collider.IsTrigger || ground.Normal.Y < MathF.Cos(maxSlopeAngle * Angles.ToRadians)) return;

        float gap = float.Max((ground.Distance - HeightAboveFeet) * ground.Normal.Y - FootLift, 0);
        float settling = float.Min(gap * SettlingShare / Clock.Step, MaxSettlingSpeed);
        var velocity = RigidB2D.Velocity;
        float away = Vector2.Dot(velocity, ground.Normal);
        if (IsGoingToWall()) velocity.Y = float.Min(velocity.Y, -settling);
        else if (away < MinThrownSpeed) velocity -= ground.Normal * float.Max(away + settling + PressDownSpeed, 0);
        float fastest = MaxRunSpeedX * TopSpeedShare;
        RigidB2D.Velocity = velocity with { X = Math.Clamp(velocity.X, -fastest, fastest) };
    }
}
