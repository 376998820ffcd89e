// The point that the camera goes for: the heroes' middle, and what a single hero is about to see.
public partial class PlayerCamera
{
    const float Push = 0.1f;                // a stick below this says nothing
    const float Moving = 3;                 // units a second
    const float SettleSpeed = 14;           // shares of the way a second by which the look ahead of a hero who stops comes to rest
    const float OneFloor = 9;               // units of height between heroes from which it stoops; fully at twice that
    const float Restless = 1.6f;            // seconds: who turns twice within them runs to and fro, until he goes one way for as long
    const float Pacing = 2.3f;              // and so does who turns three times within twice these

    const float AheadOfRider = 1.4f;        // times as far as ahead of a hero on foot

    const float TurnTime = 0.8f;            // seconds in which it looks to the other side when up and down change places

    readonly LandingScout scout = new();
    float upright = 1;                      // -1 while heroes hang from ceilings: then it looks as far below their feet as else above

    Vector3 cameraPosTarget, cameraPosTargetBeforeInfluence;
    Vector2 overrideCenterOffset, overrideLeftOffset, overrideRightOffset;
    OffsetDirection currentOffsetDirection = OffsetDirection.center;
    TavikTimer topOffsetTimer, bottomOffsetTimer;
    bool shouldKeepTopTimer, shouldKeepBottomTimer;
    float runTime;                          // seconds that he has been going one way; below 0 to the left
    float lastWay;                          // 1 is right, -1 left
    float sinceTurn = Pacing, betweenTurns = Pacing;    // seconds; between the last two
    float calmAfter;                        // seconds that he has to go one way until the picture looks ahead again

    bool FollowsOne => targetControllers.Count == 1;
    bool IsRunning => MathF.Abs(runTime) > timeBeforeLookAhead;

    public bool AlwaysCenterOffset { get; set; }
    public Vector3 CurrentOffset { get; set; }

    /// One that is seen whole: the picture stands at its height, whatever anybody does there.
    public RoomInView Room { get; set; }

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
        scout.Forget();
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
        upright = Approach(upright, Footing.Up.Y, 2 * TimeManager.SpecialDeltaTime / TurnTime);
        if (FollowsOne) center.Y += Footing.Up.Y * LookAhead(targetControllers[0]);
        else LookAtGroup();
        if (!changeCamPosTarget) return;
        var target = center + CurrentOffset * new Vector3(1, upright, 1) + RuntimeOffset;
        if (FollowsOne) target.X = ShyOfWalls(center.Flat(), target.X);
        else if (upright > 0) target.Y = MathF.Min(target.Y, HeightForLanding());
        if (Room != null) target.Y = Room.Height;
        if (!target.IsValid()) return;
        cameraPosTargetBeforeInfluence = target;
        cameraPosTarget = target with { Z = Transform.Position.Z };
    }

    /// Answers how far over his feet the picture stands; under them where he hangs.
    float LookAhead(Custom2DController hero)
    {
        var (h, v) = PushOf(hero);
        v *= Footing.Up.Y;
        TimeRun(hero, h);
        if (AlwaysCenterOffset) CurrentOffset = CurrentCenterOffset.At(0);
        else if (MathF.Abs(v) > MathF.Abs(h) && hero.IsGrounded) LookUpOrDown(AimsLight(hero) ? MathF.Min(v, 0) : v);
        else if (!IsRunning) StayPut(hero);
        else if (MathF.Abs(runTime) < calmAfter) LookAtCenter();
        else if (runTime < 0) Turn(OffsetDirection.left, Ahead(hero, CurrentLeftOffset), switchOffsetSpeed);
        else Turn(OffsetDirection.right, Ahead(hero, CurrentRightOffset), switchOffsetSpeed);

        float height = scout.HeightFor(hero, deepest: centerOffset.Y - fallingOffset.Y + RoomGained, IsRunning);
        if (scout.Drop > 0) currentOffsetDirection = OffsetDirection.falling;
        return AlwaysCenterOffset ? 0 : height - Footing.Up.Y * hero.GetTransformPosition().Y;
    }

    static Vector2 Ahead(Custom2DController hero, Vector2 offset) => hero.isControlled ? offset with { X = AheadOfRider * offset.X } : offset;

    // Steps and taps are no run. A glide is one from its beginning.
    void TimeRun(Custom2DController hero, float push)
    {
        float way = Sign(push);
        bool goes = MathF.Abs(push) >= Push && hero.RigidB2D != null && hero.RigidB2D.Velocity.X * way > Moving;
        runTime = goes ? way * (MathF.Max(runTime * way, hero.IsGliding ? timeBeforeLookAhead : 0) + TimeManager.SpecialDeltaTime) : 0;
        sinceTurn += TimeManager.SpecialDeltaTime;
        if (!goes || way == lastWay) return;
        calmAfter = sinceTurn < Restless ? Restless : sinceTurn + betweenTurns < 2 * Pacing ? Pacing : 0;
        (lastWay, betweenTurns, sinceTurn) = (way, sinceTurn, 0);
    }

    // The picture keeps as much of its look ahead as it has gained: it neither swings on nor slides back.
    void StayPut(Custom2DController hero)
    {
        Vector2 center = CurrentCenterOffset, offset = CurrentOffset.Flat();
        float gained = Math.Clamp(Transform.Position.X - hero.GetTransformPosition().X, MathF.Min(center.X, offset.X), MathF.Max(center.X, offset.X));
        LookAtCenter();
        CurrentOffset = CurrentOffset with { X = Blend(offset.X, gained, SettleSpeed * TimeManager.SpecialDeltaTime) };
    }

    void LookAtGroup()
    {
        runTime = 0;
        Turn(OffsetDirection.center, CurrentCenterOffset - Vector2.UnitY * Stoop(), centerswitchOffsetSpeed);
    }

    /// Goes down ahead of a leader who falls, as if he had landed; but never so low that he leaves the picture.
    float HeightForLanding()
    {
        if (!farthestTargetController.Is(out var leader) || !targetControllers.Contains(leader)) return float.PositiveInfinity;
        float drop = scout.DropOf(leader), feet = leader.GetTransformPosition().Y, view = ViewportSize.Y;
        return drop > 0 ? feet + MathF.Max(CurrentCenterOffset.Y - drop, OverFeet - view / 2) - view * minimumYFromCenter : float.PositiveInfinity;
    }

    // The room over their heads would push the lowest of heroes who are on different floors out of the picture.
    float Stoop()
    {
        float lowest = float.MaxValue, highest = float.MinValue;
        foreach (var hero in targetControllers)
            if (hero != null) (lowest, highest) = (MathF.Min(lowest, hero.GetTransformPosition().Y), MathF.Max(highest, hero.GetTransformPosition().Y));
        return groupStoop * Math.Clamp((highest - lowest) / OneFloor - 1, 0, 1);
    }

    // Who carries one on a thread aims up with it, and would drop out of the picture.
    static bool AimsLight(Custom2DController hero) => hero.PlayerController.Is(out var own) && own.underworldSoul != null;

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

    void LookAtCenter() => Turn(OffsetDirection.center, CurrentCenterOffset, centerswitchOffsetSpeed);

    void Turn(OffsetDirection way, Vector2 offset, float speed)
    {
        currentOffsetDirection = way;
        BlendOffset(offset, speed);
    }

    void BlendOffset(Vector2 offset, float speed) => CurrentOffset = Blend(CurrentOffset, offset.At(0), speed * TimeManager.SpecialDeltaTime);
}
