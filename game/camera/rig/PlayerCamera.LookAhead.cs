// The point that the camera aims for: the heroes' middle or, for a single hero, what he is about to see.
public partial class PlayerCamera
{
    const float StickDeadZone = 0.1f;           // a smaller push of the stick is ignored
    const float Moving = 3;                     // units a second; slower isn't running
    const float SettleSpeed = 14;               // how quickly the look ahead comes to rest when a hero stops
    const float LoweringHeightGap = 9;          // units: if heroes are this far apart in height, the view starts to sink; at twice this distance, it is at its lowest
    const float QuickTurnInterval = 1.6f;       // seconds; a hero who turns twice in this time counts as running to and fro, until he has run one way for this long
    const float RepeatedTurnInterval = 2.3f;    // seconds; three turns within twice this time count as running to and fro too

    const float RiderLookAheadFactor = 1.4f; // factor for the look ahead of a hero who rides a foe

    const float GravityFlipTime = 0.8f;     // seconds in which the view swings over when up and down change places

    readonly LandingScout scout = new();
    float verticalSign = 1;                 // -1 while heroes hang from ceilings: the view then looks as far below their feet as it usually looks above

    Vector3 cameraPosTarget, cameraPosTargetBeforeInfluence;
    Vector2 overrideCenterOffset, overrideLeftOffset, overrideRightOffset;
    OffsetDirection currentOffsetDirection = OffsetDirection.center;
    TavikTimer topOffsetTimer, bottomOffsetTimer;
    bool shouldKeepTopTimer, shouldKeepBottomTimer;
    float signedRunTime;                    // seconds that the hero has been running one way; below 0 to the left
    float lastWay;                          // 1 is right, -1 left
    float sinceTurn = RepeatedTurnInterval, betweenTurns = RepeatedTurnInterval; // seconds since his last turn, and between the last two
    float lookAheadDelay;                   // seconds that he must run one way before the view looks ahead again

    bool FollowsOneHero => targetControllers.Count == 1;
    bool IsHeroRunning => MathF.Abs(signedRunTime) > timeBeforeLookAhead;

    public bool AlwaysCenterOffset { get; set; }
    public Vector3 CurrentOffset { get; set; }

    /// A room to be shown as a whole; null without one. The view stays at the room's height, whatever the heroes do there.
    public CameraHeightZone HeightZone { get; set; }

    /// An extra offset of the point at which the camera looks. A crush attack lowers this point, to show where the hero will land.
    public Vector3 RuntimeOffset { get; set; }

    public Vector2 CurrentCenterOffset => Same(overrideCenterOffset, Vector2.Zero) ? centerOffset : overrideCenterOffset;
    public Vector2 CurrentLeftOffset => Same(overrideLeftOffset, Vector2.Zero) ? leftOffset : overrideLeftOffset;
    public Vector2 CurrentRightOffset => Same(overrideRightOffset, Vector2.Zero) ? rightOffset : overrideRightOffset;

    /// An offset of zero keeps the camera's own.
    public void OverrideCameraOffsets(Vector2 center, Vector2 left, Vector2 right) => (overrideCenterOffset, overrideLeftOffset, overrideRightOffset) = (center, left, right);
    public void RevertOverrideCameraOffsets() => OverrideCameraOffsets(default, default, default);

    public void ForceRecenterOffset()
    {
        currentOffsetDirection = OffsetDirection.center;
        CurrentOffset = centerOffset.WithZ(0);
        scout.Reset();
    }

    public Vector3 GetCamTarget() => cameraPosTarget;
    public Vector3 GetCamTargetBeforeInfluence() => cameraPosTargetBeforeInfluence;

    /// For code that guides the camera while `GetCamTargetInUpdate` is off.
    public void SetCamTarget(Vector3 newTarget)
    {
        if (newTarget.IsValid()) cameraPosTarget = newTarget;
    }

    void UpdateNormalBehaviorCameraTarget(bool changeCamPosTarget)
    {
        var center = FindCenter(usePlayerPath: true, nobodyOnCamMeanTakeCameraPos: false, computeWeight: true);
        verticalSign = Approach(verticalSign, Footing.Up.Y, 2 * TimeManager.SpecialDeltaTime / GravityFlipTime);
        if (FollowsOneHero) center.Y += Footing.Up.Y * LookAhead(targetControllers[0]);
        else LookAtGroup();
        if (!changeCamPosTarget) return;
        var target = center + CurrentOffset * new Vector3(1, verticalSign, 1) + RuntimeOffset;
        if (FollowsOneHero) target.X = LimitByWalls(center.Flat(), target.X);
        else if (verticalSign > 0) target.Y = MathF.Min(target.Y, HeightForLanding());
        if (HeightZone != null) target.Y = HeightZone.Height;
        if (!target.IsValid()) return;
        cameraPosTargetBeforeInfluence = target;
        cameraPosTarget = target with { Z = Transform.Position.Z };
    }

    /// Looks ahead of a single hero. Returns the height of the ground that the view rests on, measured from his feet: 0 while he stands,
    /// below 0 while he is in the air. Where things fall up, heights count upside down.
    float LookAhead(Custom2DController hero)
    {
        var (h, v) = StickOf(hero);
        v *= Footing.Up.Y;
        MeasureRun(hero, h);
        if (AlwaysCenterOffset) CurrentOffset = CurrentCenterOffset.WithZ(0);
        else if (MathF.Abs(v) > MathF.Abs(h) && hero.IsGrounded) LookUpOrDown(CarriesSoul(hero) ? MathF.Min(v, 0) : v);
        else if (!IsHeroRunning) KeepLookAhead(hero);
        else if (MathF.Abs(signedRunTime) < lookAheadDelay) LookAtCenter();
        else if (signedRunTime < 0) LookTo(OffsetDirection.left, ScaleForRider(hero, CurrentLeftOffset), switchOffsetSpeed);
        else LookTo(OffsetDirection.right, ScaleForRider(hero, CurrentRightOffset), switchOffsetSpeed);

        float height = scout.GroundHeightFor(hero, deepest: centerOffset.Y - fallingOffset.Y + ExtraViewHeight, IsHeroRunning);
        if (scout.HeightAboveLanding > 0) currentOffsetDirection = OffsetDirection.falling;
        return AlwaysCenterOffset ? 0 : height - Footing.Up.Y * hero.GetTransformPosition().Y;
    }

    static Vector2 ScaleForRider(Custom2DController hero, Vector2 offset) => hero.isControlled ? offset with { X = RiderLookAheadFactor * offset.X } : offset;

    // Single steps and taps don't count as running. A glide counts from its beginning.
    void MeasureRun(Custom2DController hero, float push)
    {
        float way = Sign(push);
        bool goes = MathF.Abs(push) >= StickDeadZone && hero.RigidB2D != null && hero.RigidB2D.Velocity.X * way > Moving;
        signedRunTime = goes ? way * (MathF.Max(signedRunTime * way, hero.IsGliding ? timeBeforeLookAhead : 0) + TimeManager.SpecialDeltaTime) : 0;
        sinceTurn += TimeManager.SpecialDeltaTime;
        if (!goes || way == lastWay) return;
        lookAheadDelay = sinceTurn < QuickTurnInterval ? QuickTurnInterval : sinceTurn + betweenTurns < 2 * RepeatedTurnInterval ? RepeatedTurnInterval : 0;
        (lastWay, betweenTurns, sinceTurn) = (way, sinceTurn, 0);
    }

    // When he stops, the view keeps the lead that it has gained: it neither swings on nor slides back.
    void KeepLookAhead(Custom2DController hero)
    {
        Vector2 center = CurrentCenterOffset, offset = CurrentOffset.Flat();
        float gained = Math.Clamp(Transform.Position.X - hero.GetTransformPosition().X, MathF.Min(center.X, offset.X), MathF.Max(center.X, offset.X));
        LookAtCenter();
        CurrentOffset = CurrentOffset with { X = Blend(offset.X, gained, SettleSpeed * TimeManager.SpecialDeltaTime) };
    }

    void LookAtGroup()
    {
        signedRunTime = 0;
        LookTo(OffsetDirection.center, CurrentCenterOffset - Vector2.UnitY * GroupLowering(), centerswitchOffsetSpeed);
    }

    /// Lowers the view for a leader who falls, as if he had already landed, but never so low that he leaves the screen.
    float HeightForLanding()
    {
        if (!farthestTargetController.Is(out var leader) || !targetControllers.Contains(leader)) return float.PositiveInfinity;
        float drop = scout.HeightAboveLandingOf(leader), feet = leader.GetTransformPosition().Y, view = ViewportSize.Y;
        return drop > 0 ? feet + MathF.Max(CurrentCenterOffset.Y - drop, RoomAboveFeet - view / 2) - view * minimumYFromCenter : float.PositiveInfinity;
    }

    // Lowers the view when heroes are on different floors. Otherwise, the room above their heads would push the lowest of them off screen.
    float GroupLowering()
    {
        float lowest = float.MaxValue, highest = float.MinValue;
        foreach (var hero in targetControllers)
            if (hero != null) (lowest, highest) = (MathF.Min(lowest, hero.GetTransformPosition().Y), MathF.Max(highest, hero.GetTransformPosition().Y));
        return maxGroupLowering * Math.Clamp((highest - lowest) / LoweringHeightGap - 1, 0, 1);
    }

    // A hero who carries a light on a thread aims it upward with the stick. If the view looked up too, he would go off screen.
    static bool CarriesSoul(Custom2DController hero) => hero.PlayerController.Is(out var own) && own.underworldSoul != null;

    static (float H, float V) StickOf(Custom2DController hero)
    {
        if (hero.Slide) return (hero.SlideForceSign, 0);
        if (!hero.enableInputs || PauseManager.IsTimePaused || hero.inputHandler == null) return (0, 0);
        return (hero.inputHandler.data.horizontal, hero.inputHandler.data.vertical);
    }

    void LookUpOrDown(float v)
    {
        if (v >= StickDeadZone) shouldKeepTopTimer = LookOnceHeld(topOffsetTimer, timeInSecondsForTopCamera, OffsetDirection.top, topOffset);
        else if (v <= -StickDeadZone) shouldKeepBottomTimer = LookOnceHeld(bottomOffsetTimer, timeInSecondsForBottomCamera, OffsetDirection.bottom, bottomOffset);
        else BlendOffset(CurrentCenterOffset, centerswitchOffsetSpeed);
    }

    bool LookOnceHeld(TavikTimer hold, float seconds, OffsetDirection way, Vector2 offset)
    {
        if (!hold.IsTimerStarted()) hold.ResetTimer(seconds, this);     // with `this`, the timer counts down again even if the camera was off before
        else if (hold.IsElapsed()) LookTo(way, offset, topBottomSwitchOffsetSpeed);
        else BlendOffset(CurrentCenterOffset, centerswitchOffsetSpeed);
        return true;
    }

    void LookAtCenter() => LookTo(OffsetDirection.center, CurrentCenterOffset, centerswitchOffsetSpeed);

    void LookTo(OffsetDirection way, Vector2 offset, float speed)
    {
        currentOffsetDirection = way;
        BlendOffset(offset, speed);
    }

    void BlendOffset(Vector2 offset, float speed) => CurrentOffset = Blend(CurrentOffset, offset.WithZ(0), speed * TimeManager.SpecialDeltaTime);
}
