// The walls in front of a character and behind it, as its two probes report them.
public partial class Custom2DController
{
    public WallCheck[] Wallchecks => wallchecks ??= Object.GetAllBelow<WallCheck>(true);

    bool FacesRight => GetSpriteDirection() > 0;

    public bool GetWallAtLeft() => FacesRight ? WallBack : WallFront;
    public bool GetWallAtRight() => FacesRight ? WallFront : WallBack;
    public bool IsGoingToWall() => Direction != 0 && (Direction == 1 ? GetWallAtRight() : GetWallAtLeft());

    /// Called when the front probe feels a wall. A hero who was thrown against it can move again.
    public void SetWallCurrentDirection()
    {
        if (!WallFront && isPlayer && Ejected)
        {
            ShowWallHit(1);
            Ejected = false;
        }
        WallFront = true;
        RefreshWallFrontAnim();
    }

    public void UnsetWallCurrentDirection()
    {
        WallFront = false;
        RefreshWallFrontAnim();
    }

    /// Called when the back probe feels a wall. A hero who was thrown against it stays thrown.
    public void SetWallBackDirection()
    {
        if (!WallBack && isPlayer && Ejected) ShowWallHit(-1);
        WallBack = true;
        RefreshWallBackAnim();
    }

    public void UnsetWallBackDirection()
    {
        WallBack = false;
        RefreshWallBackAnim();
    }

    void ShowWallHit(float direction)
    {
        if (Animator != null) Animator.SetFloat("HitDirection", direction);
        AnimatorPlay("WallHit");
    }

    void RefreshWallBackAnim()
    {
        if (Animator != null && GetIsPlayerOrControlled()) Animator.SetBool(AnimToHashCode.wallBack, WallBack);
    }

    public void RefreshWallFrontAnim()
    {
        if (Animator != null) Animator.SetBool(AnimToHashCode.wallFront, WallFrontNear());
    }

    /// Whether the wall in front is near enough to touch.
    public bool WallFrontNear()
    {
        if (!WallFront || WallFrontComp == null || wallFrontCollider == null) return false;
        float near = GlobalGameParam.singleton.distWallNearAnim;
        return Vector2.DistanceSquared(WallFrontComp.hitPosition, wallFrontCollider.Transform.Position.Flat()) < near * near;
    }

    public float GetWallFrontAngle() => WallFrontComp != null ? WallFrontComp.lastAngle : 0;

    /// Keeps characters from running on into a wall.
    public void UpdateWallForce()
    {
        float speed = RigidB2D.Velocity.X;
        if (GetWallAtLeft()) speed = float.Max(speed, 0);
        if (GetWallAtRight()) speed = float.Min(speed, 0);
        RigidB2D.Velocity = RigidB2D.Velocity with { X = speed };
    }

    public void RefreshWalls()
    {
        if (WallBackComp != null) WallBackComp.ForceCheck();
        if (WallFrontComp != null) WallFrontComp.ForceCheck();
    }

    // Forgets both walls and feels for them again.
    void RecheckWalls()
    {
        RecheckWall(WallFrontComp);
        RecheckWall(WallBackComp);
    }

    static void RecheckWall(WallCheck wall)
    {
        if (wall == null) return;
        wall.Clear();
        wall.ForceCheck();
        wall.Refresh();
    }

    public bool WallCheckContains(Collider col) =>
        WallFrontComp != null && WallFrontComp.Contains(col) || WallBackComp != null && WallBackComp.Contains(col);
}
