using static PlayerCamera;

// Which frames are in view, how much room they leave the camera, and how they let go of it.
public partial class CameraFrame
{
    /// The room on one axis, and which of its two ends stop the view.
    readonly record struct Limits(float Low, float High, bool IsLowBlocked, bool IsHighBlocked);

    public static int activeFrameCount;

    static readonly List<CameraFrame> enabledFrames = new(), lastFrames = new();

    static PlayerCamera Rig => PlayerCamera.singleton;
    static bool IsHeldOnX => Rig != null && (Rig.BlockedLeft || Rig.BlockedRight);
    static bool IsHeldOnY => Rig != null && (Rig.BlockedUp || Rig.BlockedDown);

    /// The frames in view, in the order in which they appeared.
    public static List<CameraFrame> activeFrames
    {
        get
        {
            lastFrames.RemoveAll(static frame => !enabledFrames.Contains(frame) || !frame.IsInView);
            foreach (var frame in enabledFrames)
                if (frame.IsInView) lastFrames.AddUniqueList(frame);
            return lastFrames;
        }
    }

    /// False while a frame in view holds the camera from above, or from both left and right.
    public static bool IsCameraFree => activeFrameCount < 1 || lastFrames.TrueForAll(static frame => !frame.blockUp && !(frame.blockLeft && frame.blockRight));

    bool IsInView => Rig != null && Collide(Rig.ViewportBottomLeft, Rig.ViewportUpRight);

    public static List<CameraFrame> GetLastFrameNoCompute() => lastFrames;

    public static bool NoLastBlocked() => !IsHeldOnX && !IsHeldOnY;
    public static bool AllBlocked() => Rig != null && Rig.BlockedLeft && Rig.BlockedRight && Rig.BlockedUp && Rig.BlockedDown;

    public static AllMov GetLastBlockedType(bool noBlockMeaBoth) =>
        noBlockMeaBoth && IsHeldOnX == IsHeldOnY ? AllMov.both : IsHeldOnX ? AllMov.x : IsHeldOnY ? AllMov.y : AllMov.None;

    /// Call it when a frame lets the camera go: the camera then starts slowly on the axes in `type`, unless it is slower already.
    public static void DisabledCameraFrameEvent(float startSpeed, AllMov type, bool highPrio)
    {
        if (type != AllMov.None && Rig != null && Rig.GetAllMovementMultiplier(type) >= startSpeed)
            ChangeAllMovementMultiplier(startSpeed, 1, GlobalGameParam.singleton.cameraFrameFadeOutTime, type, highPrio);
    }

    /// Returns how far the view may go at both ends of an axis: to the outermost of the frames that stop it there.
    /// If no frame stops the view at one end, the outermost of all frames counts.
    static Limits LimitsOn(int axis)
    {
        if (lastFrames.Count == 0) return new(float.MinValue, float.MaxValue, false, false);
        bool holdsLow = false, holdsHigh = false;
        foreach (var frame in lastFrames)
        {
            holdsLow |= frame.BlocksLow(axis);
            holdsHigh |= frame.BlocksHigh(axis);
        }
        float low = float.MaxValue, high = float.MinValue;
        foreach (var frame in lastFrames)
        {
            if (frame.BlocksLow(axis) == holdsLow) low = MathF.Min(low, frame.Min[axis]);
            if (frame.BlocksHigh(axis) == holdsHigh) high = MathF.Max(high, frame.Max[axis]);
        }
        return new(low, high, holdsLow, holdsHigh);
    }

    bool BlocksLow(int axis) => axis == 0 ? blockLeft : blockDown;
    bool BlocksHigh(int axis) => axis == 0 ? blockRight : blockUp;
}
