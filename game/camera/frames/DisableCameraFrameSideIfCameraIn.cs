/// Opens sides of a frame while the view is near a place, such as a floor that gives way over a shaft.
public class DisableCameraFrameSideIfCameraIn : Behaviour
{
    public enum ToDisable { up = 0, down = 1, left = 2, right = 3 }

    [Needed] public Transform triggerPosition;
    public float triggerSize = 70;                  // units: the sides open while the view's edge is nearer to the place than this
    public ToDisable[] toDisableIfInside = [ToDisable.down];
    [Needed] public CameraFrame targetCameraFrame;

    public override void OnFrame()
    {
        if (targetCameraFrame == null || !CameraFrame.GetLastFrameNoCompute().Contains(targetCameraFrame) || !PlayerCamera.singleton.Is(out var camera)) return;
        EnableAll(TavikGeometry.DistancePointToRectangle(triggerPosition.Position.Flat(), camera.ViewportBottomLeft, camera.ViewportSize) >= triggerSize);
    }

    public void EnableAll(bool enable)
    {
        foreach (var side in toDisableIfInside)
            switch (side)
            {
                case ToDisable.up: targetCameraFrame.BlockUpChange = enable; break;
                case ToDisable.down: targetCameraFrame.BlockDownChange = enable; break;
                case ToDisable.left: targetCameraFrame.BlockLeftChange = enable; break;
                case ToDisable.right: targetCameraFrame.BlockRightChange = enable; break;
            }
    }
}
