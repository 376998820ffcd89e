// Others hold the camera at a place, or take it there.
public partial class PlayerCamera
{
    const float Arrived = 1, SlowFrom = 10;         // units before a scripted move's end

    Routine blockCameraTo;
    bool blockCameraRunning;

    public void BlockCameraPositionTo(Vector3 position, bool finalPos)
    {
        StopBlockPosition();
        blockCameraTo = Run(Block(position, finalPos));
    }

    public void BlockCameraPositionTo(Vector3 position, float duration)
    {
        BlockCameraPositionTo(position, false);
        CallLater(nameof(StopBlockPosition), duration);
    }

    public void StopBlockPosition()
    {
        CancelCalls(nameof(StopBlockPosition));     // one that was meant for an earlier block must not end the next
        blockCameraTo.Stop();
        blockCameraRunning = false;
    }

    public bool IsCameraBlocked() => blockCameraTo.IsSet && blockCameraRunning;

    IEnumerator<Wait> Block(Vector3 position, bool finalPos)
    {
        blockCameraRunning = true;
        while (true)
        {
            SetPosition(position);
            if (finalPos) SetCameraCompLocalPosition(Vector3.Zero);
            yield return Wait.NextFrame;
        }
    }

    /// Takes the camera somewhere; whoever calls runs it. It slows down at the end unless its speed is to be constant.
    public static IEnumerator<Wait> MoveCameraToTargetPhysic(Vector3 end, float speed, bool constantMvmt, bool disablePlayerCollidersDuringTransition, float maxDuration)
    {
        var camera = singleton;
        if (camera == null) yield break;
        for (float elapsed = 0; elapsed < maxDuration && camera != null; elapsed += Clock.Step)
        {
            var way = camera.WayTo(end);
            if (way.Length() <= Arrived) break;
            camera.CenterCameraComp(speed);
            camera.StepAlong(way, Stride(way, constantMvmt) * speed);
            yield return Wait.NextStep;
        }
    }

    /// What is left to go after the movement that waits for this frame.
    public Vector2 WayTo(Vector3 place) => (place - Transform.Position).Flat() - movementToAddNextFrame;

    /// Units of a scripted move's step, at a speed of 1.
    public static float Stride(Vector2 way, bool isConstant) => isConstant ? 1 : MathF.Max(way.Length(), SlowFrom);

    /// Never past the way's end, nor more than this frame can take.
    public void StepAlong(Vector2 way, float units) =>
        movementToAddNextFrame = Approach(Vector2.Zero, movementToAddNextFrame + Approach(Vector2.Zero, way, units), cameraMaxSpeed);

    /// Takes a share of the eye's own offset away.
    public void CenterCameraComp(float share)
    {
        if (HasComp) cameraComp.Transform.LocalPosition = Blend(cameraComp.Transform.LocalPosition, Vector3.Zero, share);
    }
}
