using static PlayerCamera;

// How the frames in view change the camera's movement. Both axes follow the same rules.
public partial class CameraFrame
{
    const float MIN_TIME_INSIDE_FASTSPEED = 0.5f;                   // seconds; once the view has been inside a frame for this long, the frame holds it firmly
    const float FASTSPEED_RATIO = 4, TooSmallSpeedFactor = 2.5f;    // factors on the pull of a frame: if it has `fastSpeed`; if the view doesn't fit into it
    const float ReleasedSpeedFactor = 0.1f;                         // share of its speed at which a freed camera starts
    const float Tolerance = 0.01f, NearTolerance = 0.05f;           // shares of the view: how far it may stick out of a frame and still count as inside; how close to a frame's side it counts as near
    const float ZoomAimDistance = 10;                               // units: in each step, the camera zooms in towards a point this far ahead of it

    /// The view on one axis, and the room it has there.
    readonly record struct ViewOnAxis(Limits Limits, float Low, float High, float Size)
    {
        public float DistanceToLow => Limits.Low - Low;
        public float DistanceToHigh => Limits.High - High;
        public bool IsRoomTooSmall => Limits.IsLowBlocked && Limits.IsHighBlocked && Size * (1 + Tolerance) >= Limits.High - Limits.Low;
        public bool IsPastLowLimit => Limits.IsLowBlocked && DistanceToLow >= 0;
        public bool IsPastHighLimit => Limits.IsHighBlocked && DistanceToHigh <= 0;
        public bool IsJammed => IsRoomTooSmall || IsPastLowLimit && IsPastHighLimit;
        public bool IsNearLimit => Limits.IsLowBlocked && MathF.Abs(DistanceToLow) < NearTolerance * Size || Limits.IsHighBlocked && MathF.Abs(DistanceToHigh) < NearTolerance * Size;
    }

    static float insideSince;
    static Vector2 lastMin, lastMax;
    static bool lastMoveWasBlocked;
    static AllMov lastNear;

    /// Returns the movement that the frames allow.
    public static Vector3 CheckViewportInFrame(Vector3 nextMove)
    {
        if (FilmMode) return nextMove;
        int count = activeFrames.Count;
        Limits across = LimitsOn(0), upright = LimitsOn(1);
        if (IsReleased(count, across, upright)) nextMove *= Release();
        activeFrameCount = count;
        if (count > 0 && PlayerState_GodMode.playersInGodMode < 1) return Hold(nextMove, across, upright);
        Rig.CanDezoom = true;
        Rig.BlockedLeft = Rig.BlockedRight = Rig.BlockedDown = Rig.BlockedUp = false;
        return nextMove;
    }

    static bool IsReleased(int count, Limits across, Limits upright) => lastMoveWasBlocked && count < activeFrameCount
        && (count == 0 || Rig.BlockedLeft && !across.IsLowBlocked || Rig.BlockedRight && !across.IsHighBlocked || Rig.BlockedDown && !upright.IsLowBlocked || Rig.BlockedUp && !upright.IsHighBlocked);

    /// Returns a factor for the camera's movement on each axis, so that a camera that is no longer held starts slowly.
    static Vector3 Release()
    {
        var axis = NoLastBlocked() ? lastNear : GetLastBlockedType(true);
        DisabledCameraFrameEvent(ReleasedSpeedFactor, axis, false);
        return axis switch
        {
            AllMov.x => new(ReleasedSpeedFactor, 1, 1),
            AllMov.y => new(1, ReleasedSpeedFactor, 1),
            AllMov.both => new(ReleasedSpeedFactor),
            _ => Vector3.One,
        };
    }

    static Vector3 Hold(Vector3 move, Limits across, Limits upright)
    {
        var tuning = GlobalGameParam.singleton;
        var view = Rig.CurrentView;
        ViewOnAxis x = new(across, view.Left, view.Right, Rig.ViewportSize.X), y = new(upright, view.Bottom, view.Top, Rig.ViewportSize.Y);
        bool isInside = IsInside(across, 0) && IsInside(upright, 1), isJammed = x.IsJammed || y.IsJammed;
        insideSince = isInside ? insideSince + Clock.Delta : 0;
        float speed = (lastFrames is [{ fastSpeed: true }] ? FASTSPEED_RATIO : 1) * (insideSince > MIN_TIME_INSIDE_FASTSPEED ? tuning.cameraFrameSpeedWhenInside : tuning.cameraFrameSpeed);

        move.X = SlowNearSide(x, Hold(x, AllMov.x, move.X, speed, Rig.BlockedLeft && Rig.BlockedRight));
        move.Y = SlowNearSide(y, Hold(y, AllMov.y, move.Y, speed, Rig.BlockedDown && Rig.BlockedUp));
        if (x.IsRoomTooSmall || y.IsRoomTooSmall) move.Z = 0;
        SetBlockedSides(x, y);
        Rig.CanDezoom = !isJammed;
        if (isJammed && !isInside && tuning.allowCameraFrameZoom && !CinematicManager.isInCinematic) ZoomIn();

        Vector2 min = new(across.Low, upright.Low), max = new(across.High, upright.High);
        if (!Same(min, lastMin) || !Same(max, lastMax)) DisabledCameraFrameEvent(ReleasedSpeedFactor, GetLastBlockedType(false), false);
        (lastMin, lastMax) = (min, max);
        return move;
    }

    static bool IsInside(Limits room, int axis)
    {
        float margin = Tolerance * Rig.ViewportSize[axis];
        return Rig.ViewportBottomLeft[axis] > room.Low - margin && Rig.ViewportUpRight[axis] < room.High + margin;
    }

    // If the camera already moves inward faster than the frame would pull it, it keeps its own movement.
    static float Hold(ViewOnAxis fit, AllMov axis, float move, float speed, bool wasJammed)
    {
        if (fit.IsRoomTooSmall) return EaseToward(fit.DistanceToHigh, TooSmallSpeedFactor * GlobalGameParam.singleton.cameraFrameSpeed);
        if (fit.IsJammed) return 0;
        if (wasJammed)
        {
            DisabledCameraFrameEvent(ReleasedSpeedFactor, axis, false);
            move *= ReleasedSpeedFactor;
        }
        return fit.IsPastHighLimit ? MathF.Min(move, EaseToward(fit.DistanceToHigh, speed)) : fit.IsPastLowLimit ? MathF.Max(move, EaseToward(fit.DistanceToLow, speed)) : move;
    }

    static float EaseToward(float way, float speed) => Rig.BrakeWithin(way * Ease(speed * TimeManager.SpecialDeltaTime), way);

    static float SlowNearSide(ViewOnAxis fit, float move)
    {
        if (fit.IsRoomTooSmall || !(move > 0 && fit.Limits.IsHighBlocked || move < 0 && fit.Limits.IsLowBlocked)) return move;
        float gap = MathF.Abs(move > 0 ? fit.DistanceToHigh : fit.DistanceToLow);
        return move * MathF.Min(CameraBlends.Progress(gap, fit.Size * GlobalGameParam.singleton.cameraFrameStartSmoothingRatio), 1);
    }

    static void SetBlockedSides(ViewOnAxis x, ViewOnAxis y)
    {
        (Rig.BlockedLeft, Rig.BlockedRight) = (x.IsJammed || x.IsPastLowLimit, x.IsJammed || x.IsPastHighLimit);
        (Rig.BlockedDown, Rig.BlockedUp) = (y.IsJammed || y.IsPastLowLimit, y.IsJammed || y.IsPastHighLimit);
        lastMoveWasBlocked = !NoLastBlocked();
        if (lastMoveWasBlocked || !x.IsNearLimit && !y.IsNearLimit) return;
        lastMoveWasBlocked = true;
        lastNear = !y.IsNearLimit ? AllMov.x : !x.IsNearLimit ? AllMov.y : AllMov.both;
    }

    static void ZoomIn()
    {
        if (Rig.cameraZoomHandler == null) return;
        var place = Rig.cameraZoomHandler.LocalPosition;
        place.Z += Rig.GetZNextMove(place.Z, place.Z + ZoomAimDistance, Rig.cameraFrameZoomSpeed * Clock.Step, MathF.Min(ZoomAimDistance / MathF.Abs(Rig.normalZValue), 1));
        Rig.SetCameraFrameZoomLocalPosition(place);
    }
}
