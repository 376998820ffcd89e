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
            var way = (end - camera.Transform.Position).Flat();
            float distance = way.Length();
            if (distance <= Arrived) break;
            if (camera.cameraComp != null) camera.cameraComp.Transform.LocalPosition = Blend(camera.cameraComp.Transform.LocalPosition, Vector3.Zero, speed);
            var step = constantMvmt ? Unit(way) : distance < SlowFrom ? Unit(way) * SlowFrom : way;
            camera.AddCameraMovement(step * speed);
            yield return Wait.NextStep;
        }
    }
}
