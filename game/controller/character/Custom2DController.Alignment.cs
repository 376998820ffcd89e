// Turning to the slope underfoot, and walking upside down on ceilings.
public partial class Custom2DController
{
    /// How fast characters turn upright in the air.
    public static float alignToIdentitySpeed = 5;

    const float MinKinkAngle = 2;                               // degrees; two slopes that differ by more than this form a kink
    const float UprightCosine = 0.95f;                          // cosine of the angle up to which a character in the air counts as upright
    const float KinkLength = 0.3f;                              // units to move on from a kink before leaning to the new slope

    (float Angle, Vector2 At)? heldSlope;

    bool KnowsGroundAngle => !float.IsNaN(LastAverageAngle) && LastAverageAngle != -1;

    /// The character's rotation on level ground, in degrees.
    public float UprightAngle => (customGravity == 0 ? IsGravityReversed : CustomGravity < 0) ? 180 : 0;

    /// Whether the character is in the air and not yet upright. If gravity has just turned, it is even upside down.
    public bool LeansInAir => !GetIsGrounded() && Vector2.Dot(Transform.Up.Flat(), Footing.Up) < UprightCosine;

    // A character leans no farther than the steepest slope that it can walk on. For angles below 0, the limit is half of that.
    float ClampedGroundAngle
    {
        get
        {
            float angle = LastAverageAngle, most = maxSlopeAngle;
            return angle < 180 ? Math.Clamp(angle, -most / 2, most) : 360 - Math.Clamp(360 - angle, -most / 2, most);
        }
    }

    /// Turns the character smoothly, a little in each step. On the ground, it turns about its foot; in the air, about the middle of its body.
    public void AlignToGround(float alignToGroundRatio)
    {
        if (PerformUturn > 0) return;
        if (!GetIsGrounded())
        {
            heldSlope = null;
            AlignAround(visualCenterOffset, UprightAngle, Clock.Delta * alignToIdentitySpeed * AlignToIdentityRatio);
        }
        else if (KnowsGroundAngle)
            AlignAround(FootCenter, SlopeToLeanTo(ClampedGroundAngle + (IsGravityReversed ? 180 : 0)), Clock.Delta * alignToGroundSpeed * alignToGroundRatio);
    }

    // In a kink, a character touches two slopes by turns. It keeps leaning to the first one until it has moved a little farther.
    float SlopeToLeanTo(float slope)
    {
        var at = RigidB2D.Position + FootCenter.Rotate(RigidB2D.Angle);
        if (heldSlope is { } held && MathF.Abs(Angles.ShortestTurn(held.Angle, slope)) > MinKinkAngle && Vector2.Distance(held.At, at) < KinkLength) return held.Angle;
        heldSlope = (slope, at);
        return slope;
    }

    // The centre of the body's round lower end. Turned about this point, the body keeps touching the slope.
    Vector2 FootCenter
    {
        get
        {
            if (GetPhysCol() is CapsuleCollider body && body != null && body.size.Y >= body.size.X)
                return (body.Transform.LocalPosition.Flat() + body.offset - new Vector2(0, (body.size.Y - body.size.X) / 2)) * Transform.LocalScale.Flat();
            return GroundCheckCollider != null ? GroundCheckCollider.Transform.LocalPosition.Flat() + GroundCheckCollider.offset : Vector2.Zero;
        }
    }

    /// Turns at once, unless the head or the feet would then be in a wall.
    public void AlignAroundCenter(float angle)
    {
        Vector2 middle = RigidB2D.Position + visualCenterOffset.Rotate(RigidB2D.Angle), up = Vector2.UnitY.Rotate(angle);
        if (HasRoom(up) && HasRoom(-up)) AlignAround(visualCenterOffset, angle, 1);

        bool HasRoom(Vector2 way) => !Physics.RayCast(middle, way, visualCenterOffset.Y - StandingDistance, LayerMask.Of(groundLayer, Layers.OnlyPlayerGround), out _, triggers: false);
    }

    /// Turns about a point that is given relative to the feet.
    public void AlignAround(Vector2 point, float angle, float share)
    {
        float before = RigidB2D.Angle;
        TurnTo(Transform.Rotation, angle, share);
        if (RigidB2D.Angle != before) RigidB2D.Position += point.Rotate(before) - point.Rotate(RigidB2D.Angle);
    }

    void TurnTo(Quaternion from, float angle, float share) => SetRotation(Quaternion.Lerp(from, Angles.PlaneRotation(angle), Math.Clamp(share, 0, 1)));

    public void InstantAlignToGround()
    {
        if (CurrentStateInfo.IsTag("Uturn")) return;
        if (!GetIsGrounded()) SetRotation(UprightAngle);
        else if (KnowsGroundAngle) SetRotation(Angles.Wrap(ClampedGroundAngle));
    }

    /// Turns to the slope that a ray finds underfoot. If there is none, the character leaves the ground.
    public void AlignToGroundWithRaycast(bool notGroundedToo, float rotationspeed)
    {
        if (CurrentStateInfo.IsTag("Uturn")) return;
        if (!GetIsGrounded() && !notGroundedToo) TurnUpright(rotationspeed);
        else if (!FindSlope(new(0, 2), 5, out var normal)) LoseGround();
        else TurnToSlope(normal, rotationspeed);
    }

    /// Turns to the slope that two rays find, one on either side. If there is none, the character leaves the ground.
    public void AlignToGroundWithMultipleRaycast(bool notGroundedToo, float rotationspeed)
    {
        if (CurrentStateInfo.IsTag("Uturn")) return;
        if (!GetIsGrounded() && !notGroundedToo)
        {
            TurnUpright(rotationspeed);
            return;
        }
        bool found = FindSlope(new(3, 5), 13, out var right) | FindSlope(new(-3, 5), 13, out var left);
        if (found) TurnToSlope(right + left, rotationspeed);
        else LoseGround();
    }

    bool FindSlope(Vector2 above, float length, out Vector2 normal)
    {
        bool found = Physics.RayCast(GetRigidPosition() + above, -Vector2.UnitY, length, LayerMask.Of(groundLayer), out var hit);
        normal = hit.Normal;
        return found;
    }

    void TurnToSlope(Vector2 normal, float rotationspeed)
    {
        float angle = SlopeOf(normal);
        if (MathF.Abs(angle) < GlobalGameParam.singleton.maxSlopeAngle) TurnTo(GetRotation(), angle, Clock.Delta * rotationspeed);
        else LoseGround();
    }

    void TurnUpright(float rotationspeed) => TurnTo(GetRotation(), UprightAngle, Clock.Delta * rotationspeed * 2);

    void LoseGround()
    {
        IsGrounded = false;
        if (GroundCheckComp != null) GroundCheckComp.Clear();
    }

    // Degrees by which ground with that normal rises to the right.
    static float SlopeOf(Vector2 normal) => -MathF.Atan2(normal.X, normal.Y) * Angles.ToDegrees;

    // ---- roofs

    /// Whether the character is upside down.
    public bool WalkOnRoof() => RigidB2D.Angle is > 90 and < 270 or > -270 and < -90;

    public void FlipCharacterVertical()
    {
        Transform.Position += Transform.Up * (VisualCenterOffset.Y / 2);
        RigidB2D.Velocity = Vector2.Zero;
        customGravity = inversedGravity;
        LoseGround();
        bool wasSmooth = RigidB2D.Interpolated;
        RigidB2D.Interpolated = false;
        Transform.LocalAngle = Angles.Wrap(Transform.LocalAngle + 180);
        RigidB2D.Interpolated = wasSmooth;
    }

    public void StartVerticalUturnProcess()
    {
        customGravity = -CustomGravity;
        LoseGround();
        RigidB2D.Velocity = Vector2.Zero;
    }

    public void FallFromRoof()
    {
        if (WalkOnRoof()) GravityChange();
    }

    public void GravityChange()
    {
        if (GroundCheckComp != null) GroundCheckComp.FallFromRoof();
        IsGrounded = false;
        RigidB2D.Velocity = Vector2.Zero;
    }
}
