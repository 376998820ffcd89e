// How other code holds the camera at a place, or moves it there.
public partial class PlayerCamera
{
    const float ArrivalDistance = 1, SlowdownDistance = 10; // units left when a scripted move ends; units left when it stops slowing down, so that it still arrives

    Routine blockCameraTo;
    bool blockCameraRunning;

    public void BlockCameraPositionTo(Vector3 position, bool finalPos)
    {
        StopBlockPosition();
        blockCameraTo = Run(HoldAt(position, finalPos));
    }

    public void BlockCameraPositionTo(Vector3 position, float duration)
    {
        BlockCameraPositionTo(position, false);
        CallLater(nameof(StopBlockPosition), duration);
    }

    public void StopBlockPosition()
    {
        CancelCalls(nameof(StopBlockPosition));     // a call meant for an earlier block must not end the next one
        blockCameraTo.Stop();
        blockCameraRunning = false;
    }

    public bool IsCameraBlocked() => blockCameraTo.IsSet && blockCameraRunning;

    IEnumerator<Wait> HoldAt(Vector3 position, bool finalPos)
    {
        blockCameraRunning = true;
        while (true)
        {
            SetPosition(position);
            if (finalPos) SetCameraCompLocalPosition(Vector3.Zero);
            yield return Wait.NextFrame;
        }
    }

    /// Returns a routine that moves the camera to a place; the caller must run it. Unless its speed is constant, the camera slows down as it gets closer.
    public static IEnumerator<Wait> MoveCameraToTargetPhysic(Vector3 end, float speed, bool constantMvmt, bool disablePlayerCollidersDuringTransition, float maxDuration)
    {
        var camera = singleton;
        if (camera == null) yield break;
        for (float elapsed = 0; elapsed < maxDuration && camera != null; elapsed += Clock.Step)
        {
            var way = camera.WayTo(end);
            if (way.Length() <= ArrivalDistance) break;
            camera.ReduceCameraOffset(speed);
            camera.StepAlong(way, StepLength(way, constantMvmt) * speed);
            yield return Wait.NextStep;
        }
    }

    /// Returns the way that is left after the movement already planned for this frame.
    public Vector2 WayTo(Vector3 place) => (place - Transform.Position).Flat() - movementToAddNextFrame;

    /// Returns the length of one step of a scripted move, in units, before it is multiplied by the speed of the move.
    public static float StepLength(Vector2 way, bool isConstant) => isConstant ? 1 : MathF.Max(way.Length(), SlowdownDistance);

    /// Moves the camera along, but never past the end of the way, nor faster than it may go.
    public void StepAlong(Vector2 way, float units) =>
        movementToAddNextFrame = Approach(Vector2.Zero, movementToAddNextFrame + Approach(Vector2.Zero, way, units), cameraMaxSpeed);

    /// Removes a share of the offset between camera and rig.
    public void ReduceCameraOffset(float share)
    {
        if (HasCamera) cameraComp.Transform.LocalPosition = Blend(cameraComp.Transform.LocalPosition, Vector3.Zero, share);
    }
}
