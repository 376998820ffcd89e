// The point that the camera goes for: the heroes' middle, and what a single hero is about to see.
public partial class PlayerCamera
{
    const float Push = 0.1f;                // a stick below this says nothing
    const int CrushAttackSet = 6;           // it goes down with the hero

    Vector3 cameraPosTarget, cameraPosTargetBeforeInfluence;
    Vector2 overrideCenterOffset, overrideLeftOffset, overrideRightOffset;
    OffsetDirection currentOffsetDirection = OffsetDirection.center;
    TavikTimer topOffsetTimer, bottomOffsetTimer;
    bool shouldKeepTopTimer, shouldKeepBottomTimer;

    public bool AlwaysCenterOffset { get; set; }
    public Vector3 CurrentOffset { get; set; }

    /// Added to where it looks, by what a hero does.
    public Vector3 RuntimeOffset { get; set; }

    public Vector2 CurrentCenterOffset => Same(overrideCenterOffset, Vector2.Zero) ? centerOffset : overrideCenterOffset;
    public Vector2 CurrentLeftOffset => Same(overrideLeftOffset, Vector2.Zero) ? leftOffset : overrideLeftOffset;
    public Vector2 CurrentRightOffset => Same(overrideRightOffset, Vector2.Zero) ? rightOffset : overrideRightOffset;

    /// A zero leaves the camera's own.
    public void OverrideCameraOffsets(Vector2 center, Vector2 left, Vector2 right) => (overrideCenterOffset, overrideLeftOffset, overrideRightOffset) = (center, left, right);
    public void RevertOverrideCameraOffsets() => OverrideCameraOffsets(default, default, default);

    public void ForceRecenterOffset()
    {
        currentOffsetDirection = OffsetDirection.center;
        CurrentOffset = centerOffset.At(0);
    }

    public Vector3 GetCamTarget() => cameraPosTarget;
    public Vector3 GetCamTargetBeforeInfluence() => cameraPosTargetBeforeInfluence;

    /// For whoever guides the camera while `GetCamTargetInUpdate` is off.
    public void SetCamTarget(Vector3 newTarget)
    {
        if (newTarget.IsValid()) cameraPosTarget = newTarget;
    }

    void UpdateNormalBehaviorCameraTarget(bool changeCamPosTarget)
    {
        var center = FindCenter(usePlayerPath: true, nobodyOnCamMeanTakeCameraPos: false, computeWeight: true);
        if (targetControllers.Count == 1) LookAhead(targetControllers[0]);
        else LookAtCenter();
        if (!changeCamPosTarget) return;
        var target = center + CurrentOffset + RuntimeOffset;
        if (!target.IsValid()) return;
        cameraPosTargetBeforeInfluence = target;
        cameraPosTarget = target with { Z = Transform.Position.Z };
    }

    void LookAhead(Custom2DController hero)
    {
        var (h, v) = PushOf(hero);
        if (AlwaysCenterOffset) CurrentOffset = CurrentCenterOffset.At(0);
        else if (MathF.Abs(v) > MathF.Abs(h) && hero.IsGrounded) LookUpOrDown(v);
        else if (IsFalling(hero)) Turn(OffsetDirection.falling, fallingOffset, switchOffsetSpeed);
        else if (h <= -Push) Turn(OffsetDirection.left, CurrentLeftOffset, switchOffsetSpeed);
        else if (h >= Push) Turn(OffsetDirection.right, CurrentRightOffset, switchOffsetSpeed);
        else LookAtCenter();
    }

    static (float H, float V) PushOf(Custom2DController hero)
    {
        if (hero.Slide) return (hero.SlideForceSign, 0);
        if (!hero.enableInputs || PauseManager.IsTimePaused || hero.inputHandler == null) return (0, 0);
        return (hero.inputHandler.data.horizontal, hero.inputHandler.data.vertical);
    }

    void LookUpOrDown(float v)
    {
        if (v >= Push) shouldKeepTopTimer = LookAfterHold(topOffsetTimer, timeInSecondsForTopCamera, OffsetDirection.top, topOffset);
        else if (v <= -Push) shouldKeepBottomTimer = LookAfterHold(bottomOffsetTimer, timeInSecondsForBottomCamera, OffsetDirection.bottom, bottomOffset);
        else BlendOffset(CurrentCenterOffset, centerswitchOffsetSpeed);
    }

    bool LookAfterHold(TavikTimer hold, float seconds, OffsetDirection way, Vector2 offset)
    {
        if (!hold.IsTimerStarted()) hold.ResetTimer(seconds, this);     // nobody counts it any more if the camera was off
        else if (hold.IsElapsed()) Turn(way, offset, topBottomSwitchOffsetSpeed);
        else BlendOffset(CurrentCenterOffset, centerswitchOffsetSpeed);
        return true;
    }

    bool IsFalling(Custom2DController hero)
    {
        if (hero.IsGrounded || hero.Slide || hero.RigidB2D == null || hero.RigidB2D.Velocity.Y >= 0 || lastNormalizedMovement.Y >= -Push) return false;
        return hero.stateMachine == null || !hero.stateMachine.IsStateActive("Attack") || hero.Fight != null && hero.Fight.CurrentAnimAttackSetIndex == CrushAttackSet;
    }

    void LookAtCenter() => Turn(OffsetDirection.center, CurrentCenterOffset, centerswitchOffsetSpeed);

    void Turn(OffsetDirection way, Vector2 offset, float speed)
    {
        currentOffsetDirection = way;
        BlendOffset(offset, speed);
    }

    void BlendOffset(Vector2 offset, float speed) => CurrentOffset = Blend(CurrentOffset, offset.At(0), speed * TimeManager.SpecialDeltaTime);
}
