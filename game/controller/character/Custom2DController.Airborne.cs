// Special cases off the ground: jumps from moving platforms, and characters stuck between two slopes.
public partial class Custom2DController
{
    const float MinWedgedTime = 0.5f;                           // seconds without moving after which a character counts as stuck
    const float WedgedTolerance = 0.2f;                         // units that still count as not moving

    static readonly ContactPoint[] touches = new ContactPoint[6];

    ApplySimilarForces platformJumpedFrom;
    Vector2 wedgedAt;
    float timeWedged;

    /// Whether the character jumped from a moving platform and hasn't steered since.
    protected bool KeepsPlatformSpeed => platformJumpedFrom != null;

    void RememberPlatform() => platformJumpedFrom = IsGrounded && IsCarriedByGround && GroundCheckComp.GetBestCol(false) is { } ground ? ground.similarForceComp : null;

    // A character that jumps straight up lands where it stood, even if the platform speeds up or brakes meanwhile.
    void KeepPlatformSpeed()
    {
        if (!KeepsPlatformSpeed) return;
        bool steers = inputHandler != null && MathF.Abs(inputHandler.data.horizontal) > GlobalGameParam.singleton.minimumHorizontalStickValueToMove;
        bool isFree = !Ejected && !Frozen && (IsInState(StateNames.NormalMovement) || IsInState(StateNames.Attack));
        if (steers || !isFree || IsGrounded && !IsJumping || !platformJumpedFrom.IsOnAndActive) platformJumpedFrom = null;
        else if (!platformJumpedFrom.Contains(this)) AddForceToRigidBody(new(platformJumpedFrom.CarryingSpeedX * RigidB2D.Mass * RigidB2D.Drag, 0), true);
    }

    // Lets a character jump when it is stuck between slopes too steep to stand on, or it would hang there for good.
    void FreeWhenWedged()
    {
        if (IsGrounded || IsJumping || !IsWedgedIn())
        {
            timeWedged = 0;
            return;
        }
        if (Vector2.Distance(wedgedAt, RigidB2D.Position) > WedgedTolerance) (wedgedAt, timeWedged) = (RigidB2D.Position, 0);
        timeWedged += Clock.Step;
        if (timeWedged < MinWedgedTime) return;
        (AvailableJumps, timeSinceNotGrounded) = (maxPossibleJumps, 0);
        Ejected = false;
    }

    bool IsWedgedIn()
    {
        if (!GetPhysCol().Is(out var body)) return false;
        bool left = false, right = false;
        foreach (var touch in touches.AsSpan(0, body.GetContacts(touches)))
            if (touch.Other.Layer == groundLayer) (left, right) = (left || touch.Normal.X > 0, right || touch.Normal.X < 0);
        return left && right;
    }
}
