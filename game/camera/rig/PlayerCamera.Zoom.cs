// How the camera draws back while the heroes are far apart, or while the camera must move far up or down.
// Each reason to zoom has its own layer: an object in the rig that moves the camera back and forth.
public partial class PlayerCamera
{
    public static readonly float normalAspect = 16 / 9f;

    const float DeepFall = 30;                          // units; a deeper fall ends the close-up of a single hero

    float desiredFieldOfView, normalDesiredFieldOfView, multiPlayerZOffset, shouldDezoomIn, timeSinceNoFrames;
    float apartZoomSpeed, farZoomSpeed, levelFramesZoomSpeed; // units a second at which the camera zooms when heroes are far apart; when its aim is far up or down; in the level's frames

    /// Whether the camera may draw back. The level's frames forbid it where they leave the view no more room.
    public bool CanDezoom { get; set; } = true;

    // Sides of the view that something in the level holds: they stay in place while the view gets smaller.
    public bool BlockedLeft { get; set; }
    public bool BlockedUp { get; set; }
    public bool BlockedDown { get; set; }
    public bool BlockedRight { get; set; }

    // Values that zones of the level ask for. With the default values below, no zone asks for anything.
    public float MultiPlayerZOffsetOverrideFromTrigger { get; set; } = -1;
    public float MultiPlayerZMinimumOffsetOverrideFromTrigger { get; set; }
    public float MultiPlayerDezoomSpeedOverrideFromTrigger { get; set; } = -1;
    public float MultiPlayerZoomSpeedOverrideFromTrigger { get; set; } = -1;

    public float NormalDesiredFieldOfView { get => normalDesiredFieldOfView; set => normalDesiredFieldOfView = value; }

    /// Degrees from the lower to the upper edge of a 16:9 screen; other screens show the same width. 0 or less sets the normal value.
    public float DesiredFieldOfView
    {
        get => desiredFieldOfView;
        set
        {
            desiredFieldOfView = value > 0 ? value : normalDesiredFieldOfView;
            if (cameraCompPlayground != null) cameraCompPlayground.fieldOfView = FromDesiredFovToEffectiveFov(desiredFieldOfView, cameraCompPlayground);
        }
    }

    public static float FromDesiredFovToEffectiveFov(float fov, Camera camera)
    {
        var size = camera.SizeInPixels;
        float half = MathF.Tan(fov * Angles.ToRadians / 2) * normalAspect / (size.X / size.Y);
        return Math.Clamp(2 * MathF.Atan(half) * Angles.ToDegrees, 1, 360);
    }

    public void ForgetZoomOverrides()
    {
        (MultiPlayerZOffsetOverrideFromTrigger, MultiPlayerZMinimumOffsetOverrideFromTrigger) = (-1, 0);
        MultiPlayerDezoomSpeedOverrideFromTrigger = MultiPlayerZoomSpeedOverrideFromTrigger = -1;
    }

    void ResetZoomRules()
    {
        ForgetZoomOverrides();
        timeSinceNoFrames = apartZoomSpeed = farZoomSpeed = levelFramesZoomSpeed = 0;
    }

    void UpdateZoom()
    {
        ZoomOutWhenApart();
        ResetFarZoom();
        ResetFrameZoom();
    }

    /// Returns how far the camera moves now on its way from `current` to `target`.
    /// `strength` is the speed times the seconds since the last move. `ratio` says how much of the way is left, 0 to 1.
    public float GetZNextMove(float current, float target, float strength, float ratio) =>
        (target - current) * Ease(ValueAt(speedDependingOnDistZ, ratio) * strength);

    // ---- heroes far apart

    // Whether somebody plays alone and nothing here guides the camera. Places that do guide it are designed for the usual view.
    bool IsSoloAndUnguided => PlayerNetSpawner.GetHardWarePlayerCount() < 2 && enabledMovementBehavior && GetCamTargetInUpdate && CameraFrame.IsCameraFree;

    // How far to draw back for a single hero: a deep fall needs the whole view until it ends, a high glide even more.
    float SinglePlayerZOffset()
    {
        if (scout.HeightAboveLanding <= (multiPlayerZOffset < 0 ? DeepFall : 0)) return -singlePlayerCloseUp;
        return targetControllers is [{ IsGliding: true }] ? Math.Clamp(scout.HeightAboveLanding - DeepFall, 0, glideZOffset) : 0;
    }

    /// Extra units that show above the middle because the camera has drawn back.
    float ExtraViewHeight => multiPlayerEffectsHandler == null ? 0 : MathF.Max(-multiPlayerEffectsHandler.LocalPosition.Z, 0) * MathF.Tan(desiredFieldOfView / 2 * Angles.ToRadians);

    void UpdateMultiPlayerZOffset()
    {
        if (targetControllers.Count < 2)
        {
            multiPlayerZOffset = IsSoloAndUnguided ? SinglePlayerZOffset() : 0;
            return;
        }
        Vector2 min = new(float.PositiveInfinity), max = new(float.NegativeInfinity);
        foreach (var target in targetControllers)
        {
            var place = target.GetTransformPosition().Flat();
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }
        var share = (max - min) / ViewportSize;
        float widest = MathF.Max(share.X, share.Y);
        if (widest >= screenRatioMultiPlayerDezoom)
            multiPlayerZOffset = MultiPlayerZOffsetOverrideFromTrigger >= 0 ? MultiPlayerZOffsetOverrideFromTrigger : GlobalParam.GlobalGameParam.zOffsetWhenPlayersFarFromEachOther;
        else if (widest < screenRatioMultiplayerZoom) multiPlayerZOffset = MultiPlayerZMinimumOffsetOverrideFromTrigger;
    }

    void ZoomOutWhenApart()
    {
        if (!CanDezoom || multiPlayerEffectsHandler == null) return;
        float at = multiPlayerEffectsHandler.LocalPosition.Z, distanceWithout = at - GetCameraCompPosition().Z;
        float goal = -MathF.Min(multiPlayerZOffset, MathF.Abs(GlobalParam.GlobalGameParam.maxZCamera) - distanceWithout);
        float speed = goal < at ? BaseSpeed(MultiPlayerDezoomSpeedOverrideFromTrigger, multiplayerDezoomBaseSpeed) : BaseSpeed(MultiPlayerZoomSpeedOverrideFromTrigger, multiplayerZoomBaseSpeed);
        if (FollowsOneHero && PlayerNetSpawner.GetHardWarePlayerCount() < 2) speed = singlePlayerZoomSpeed;
        SetMultiplayerLocalPosition(StepLayerTo(multiPlayerEffectsHandler, ref apartZoomSpeed, goal, speed, MathF.Abs(goal - at) / MathF.Abs(goal)));
    }

    static float BaseSpeed(float asked, float own) => asked >= 0 ? asked : own;

    // ---- zoom while the camera's aim is far up or down

    void ZoomOutWhenFar()
    {
        if (zoomDezoomHandler == null) return;
        shouldDezoomIn = waitBeforeZoomIfYFar;
        SetZoomDezoomLocalPosition(StepLayerTo(zoomDezoomHandler, ref farZoomSpeed, maxDezoomIfYFar, speedDezoomIfYFar, MathF.Abs((maxDezoomIfYFar - zoomDezoomHandler.LocalPosition.Z) / normalZValue)));
    }

    void ResetFarZoom()
    {
        if (shouldDezoomIn > 0) shouldDezoomIn -= TimeManager.SpecialDeltaTime;
        else if (CanDezoom && zoomDezoomHandler != null)
            SetZoomDezoomLocalPosition(StepLayerTo(zoomDezoomHandler, ref farZoomSpeed, 0, speedZoomIfYFar, MathF.Abs(zoomDezoomHandler.LocalPosition.Z / normalZValue)));
    }

    // ---- the level's frames

    void ResetFrameZoom()
    {
        timeSinceNoFrames = CameraFrame.activeFrameCount <= 0 ? timeSinceNoFrames + TimeManager.SpecialDeltaTime : 0;
        if (cameraZoomHandler == null || timeSinceNoFrames <= cameraFrameZoomMinTimeBeforeDezoom || !CanDezoom) return;
        SetCameraFrameZoomLocalPosition(StepLayerTo(cameraZoomHandler, ref levelFramesZoomSpeed, 0, cameraFrameDezoomSpeed, MathF.Abs(cameraZoomHandler.LocalPosition.Z / normalZValue)));
    }

    /// Moves a layer towards its goal, gaining speed gradually.
    Vector3 StepLayerTo(Transform layer, ref float layerSpeed, float goal, float speed, float ratio)
    {
        float time = TimeManager.SpecialDeltaTime;
        var place = layer.LocalPosition;
        float step = GetZNextMove(place.Z, goal, speed * time, MathF.Min(ratio, 1));
        if (maxZoomAcceleration > 0 && time > 0)
        {
            layerSpeed = Approach(layerSpeed, step / time, maxZoomAcceleration * time);
            step = layerSpeed * time;
        }
        place.Z += step;
        return place;
    }

    public void SetCameraFrameZoomLocalPosition(Vector3 position)
    {
        if (cameraZoomHandler != null && position.IsValid()) cameraZoomHandler.LocalPosition = position;
    }

    public void SetZoomDezoomLocalPosition(Vector3 position) => SetHandlerPosition(zoomDezoomHandler, position);
    public void SetMultiplayerLocalPosition(Vector3 position) => SetHandlerPosition(multiPlayerEffectsHandler, position);

    void SetHandlerPosition(Transform layer, Vector3 position)
    {
        if (layer == null || !position.IsValid()) return;
        bool narrows = position.Z > layer.LocalPosition.Z;
        SetLocal(layer, position);
        if (narrows) StayAtBlockedEdges();
    }

    void StayAtBlockedEdges()
    {
        if (cameraCompPlayground == null || !(BlockedLeft || BlockedRight || BlockedUp || BlockedDown)) return;
        var lost = ViewportSize - CurrentView.Size;
        var way = (cameraPosTarget - Transform.Position).Flat();
        float x = way.X > 0 && BlockedRight ? 1 : way.X < 0 && BlockedLeft ? -1 : 0, y = way.Y > 0 && BlockedUp ? 1 : way.Y < 0 && BlockedDown ? -1 : 0;
        SetPosition(Transform.Position + (lost / 2 * new Vector2(x, y)).WithZ(0));
    }
}
