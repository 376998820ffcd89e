// Fingers, pads, keys and the mouse move the camera. It never shows more than the view with which the pause began, and never passes through the heroes.
public partial class PhotoMode
{
    const float TunedFrameRate = 60;        // the speeds below are per frame at this rate; at other rates, the camera moves just as fast
    const float DeadZone = 0.05f, MinDistance = 12;
    const float ZoomPerNotch = 6;           // units that the camera moves for each notch of the mouse wheel
    const float ShortestFarPlane = 3;
    const float BoundaryTolerance = 0.01f;  // units

    public float moveSpeed = 1, moveInertia = 5;                            // units a frame; how fast the camera catches up (a higher value means less inertia)
    public float mobileMoveMaxSpeed = 50, mobileMoveMinSpeed = 15;          // units for a drag over the whole screen
    public float zoomSpeed = 1, mobileZoomSpeed = 150, maxZoom = 55, minZoom;
    public float mobileMinZoomDeltaLimit = 0.1f;                                            // share of the screen's width: smaller pinches don't zoom
    public float rollSpeed = 1, minRollAngle = -90, maxRollAngle = 90, rollInertia = 10;    // degrees; `rollInertia`: how fast the camera catches up (a higher value means less inertia)
    public float mobileMinRollDeltaLimit = 1, mobileMaxRollDeltaLimit = 90;
    public bool enablePitch;
    public float pitchSpeed = 1, pitchMaxAngle = 4, pitchInertia = 5;

    Vector3 initialPosition, moveOffset;
    Quaternion initialRotation;
    Vector2 minPhotoModeBoundary, maxPhotoModeBoundary, defaultBoundarySize;
    float initialCameraDepth, rollOffset, pitchOffset, currentMobileMoveSpeed;
    int inZoom = -1;

    static float FramesPassed => Clock.UnscaledDelta * TunedFrameRate;

    float ClosestZoom => MathF.Max(0, MathF.Min(maxZoom - initialPosition.Z, -initialCameraDepth - MinDistance));

    void SaveCurrentCameraParameters() => (initialPosition, initialRotation) = (CameraTransform.LocalPosition, CameraTransform.LocalRotation);

    void ReinitPreviousCameraParameters() => (CameraTransform.LocalPosition, CameraTransform.LocalRotation) = (initialPosition, initialRotation);

    void FindBoundaries()
    {
        minZoom = 0;
        initialCameraDepth = CameraTransform.Position.Z;
        (minPhotoModeBoundary, maxPhotoModeBoundary) = FindVisibleBox();
        defaultBoundarySize = maxPhotoModeBoundary - minPhotoModeBoundary;
        ResetOffsets();
    }

    void ResetOffsets()
    {
        moveOffset = default;
        var angles = Angles.Of(initialRotation);
        (rollOffset, pitchOffset) = (Angles.ShortestTurn(0, angles.Z), Angles.ShortestTurn(0, angles.Y));
    }

    // Returns what the camera sees at the heroes' depth, as an upright box.
    static (Vector2 min, Vector2 max) FindVisibleBox()
    {
        float distance = -CameraTransform.Position.Z;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int corner = 0; corner < 4; corner++)
        {
            var at = Rig.cameraComp.ViewToWorld(new(corner & 1, corner >> 1, distance)).Flat();
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        return (min, max);
    }

    void FollowTarget()
    {
        float passed = Clock.UnscaledDelta;
        var angles = CameraTransform.LocalAngles;
        CameraTransform.LocalPosition = Blend(CameraTransform.LocalPosition, initialPosition + moveOffset, moveInertia * passed);
        CameraTransform.LocalAngles = new(angles.X, BlendAngle(angles.Y, pitchOffset, pitchInertia * passed), BlendAngle(angles.Z, rollOffset, rollInertia * passed));
    }

    void UpdateMove()
    {
        var offset = moveOffset;
        MoveByFingers(ref offset);
        MoveByMouse(ref offset);
        foreach (var player in Input.Players) MoveByButtons(player, ref offset);
        KeepInPicture(ref offset);
        moveOffset = offset;
    }

    void MoveByFingers(ref Vector3 offset)
    {
        var touches = Input.Touches;
        if (touches.Count == 1 && touches[0].Phase == TouchPhase.Moved) Drag(touches[0].Movement, ref offset);
        else if (touches.Count == 2)
        {
            var (pinch, twist) = GetTwoTouchInfos(touches[0], touches[1]);
            Zoom(ref offset, pinch * mobileZoomSpeed);
            Roll(twist);
        }
    }

    // Moves the scene with the finger, more slowly the nearer the camera is.
    void Drag(Vector2 pixels, ref Vector3 offset)
    {
        float share = ClosestZoom > 0 ? Math.Clamp(offset.Z / ClosestZoom, 0, 1) : 0;
        currentMobileMoveSpeed = Blend(mobileMoveMaxSpeed, mobileMoveMinSpeed, share);
        var turned = Vector3.Transform(pixels.WithZ(0), CameraTransform.LocalRotation).Flat() / Screen.Size;
        offset -= (turned * currentMobileMoveSpeed).WithZ(0);
    }

    (float pinch, float twist) GetTwoTouchInfos(Touch one, Touch other)
    {
        Vector2 now = (other.Position - one.Position) / Screen.Width, before = (other.Position - other.Movement - one.Position + one.Movement) / Screen.Width;
        float pinch = now.Length() - before.Length(), twist = Lean(now) - Lean(before);
        if (MathF.Abs(pinch) < mobileMinZoomDeltaLimit) pinch = 0;
        if (MathF.Abs(twist) < mobileMinRollDeltaLimit || MathF.Abs(twist) > mobileMaxRollDeltaLimit) twist = 0;
        return (pinch, twist);

        // Degrees between upright and the line from the left finger to the right one.
        static float Lean(Vector2 way) => MathF.Atan2(MathF.Abs(way.X), way.X < 0 ? -way.Y : way.Y) * Angles.ToDegrees;
    }

    void MoveByMouse(ref Vector3 offset)
    {
        if (Input.MouseActsAsFinger) return;
        var mouse = Input.Mouse;
        if (mouse.Held(MouseElement.LeftButton) && !mouse.Pressed(MouseElement.LeftButton)) Drag(new(mouse.Level((int)MouseElement.Horizontal), mouse.Level((int)MouseElement.Vertical)), ref offset);
        if (mouse.Wheel != 0) Zoom(ref offset, mouse.Wheel * ZoomPerNotch);
    }

    void MoveByButtons(InputPlayer player, ref Vector3 offset)
    {
        float x = AxisValue(player, ActionId.Move_Horizontal), y = AxisValue(player, ActionId.Move_Vertical);
        offset += Vector3.Transform(new Vector3(x, y, 0) * (moveSpeed * FramesPassed), CameraTransform.LocalRotation);

        float back = AxisValue(player, ActionId.PowerUp_Double_Input_1), near = AxisValue(player, ActionId.PowerUp_Double_Input_2);
        if (back != 0 || near != 0)
        {
            Zoom(ref offset, (near - back) * zoomSpeed * FramesPassed);
            if (inZoom == -1)
            {
                inZoom = player.Id;
                Audio.Fire(UI_PhotoMode_ZoomIn);
            }
        }
        else if (inZoom == player.Id)
        {
            inZoom = -1;
            Audio.Fire(UI_PhotoMode_ZoomOut);
        }

        if (player.Held(ActionId.MenuTriggerRight)) Roll(-rollSpeed * FramesPassed);
        else if (player.Held(ActionId.MenuTriggerLeft)) Roll(rollSpeed * FramesPassed);
        if (enablePitch) pitchOffset = Math.Clamp(pitchOffset + AxisValue(player, ActionId.Dash) * pitchSpeed * FramesPassed, -pitchMaxAngle, pitchMaxAngle);
    }

    static float AxisValue(InputPlayer player, int axis) => player.Axis(axis) is var push && MathF.Abs(push) > DeadZone ? push : 0;

    void Zoom(ref Vector3 offset, float by) => offset.Z = Math.Clamp(offset.Z + by, minZoom, MathF.Max(minZoom, ClosestZoom));

    void Roll(float degrees) => rollOffset = Math.Clamp(rollOffset + degrees, minRollAngle, maxRollAngle);

    void KeepInPicture(ref Vector3 offset)
    {
        var (min, max) = FindVisibleBox();
        var spare = (defaultBoundarySize - (max - min)) / 2;
        float push = zoomSpeed / 2 * FramesPassed;
        if (MathF.Min(spare.X, spare.Y) < -BoundaryTolerance && CameraTransform.Position.Z <= initialCameraDepth) ZoomFrom(moveOffset.Z, push, ref offset); // a rolled view can reach beyond the allowed box: zoom in
        if (Rig.cameraCompPlayground.far < ShortestFarPlane) ZoomFrom(moveOffset.Z, -push, ref offset);
        spare = Vector2.Max(spare, Vector2.Zero);
        (offset.X, offset.Y) = (Math.Clamp(offset.X, -spare.X, spare.X), Math.Clamp(offset.Y, -spare.Y, spare.Y));
    }

    void ZoomFrom(float depth, float by, ref Vector3 offset)
    {
        offset.Z = depth;
        Zoom(ref offset, by);
    }
}
