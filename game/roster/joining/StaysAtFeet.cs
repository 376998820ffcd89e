/// Keeps a part of a canvas at the feet of a character in the scene, wherever the camera goes.
public class StaysAtFeet : Behaviour
{
    public Transform guest;

    public override void OnLateFrame()
    {
        if (!Camera.Main.Is(out var camera)) return;
        var box = Get<CanvasRect>();
        box.LocalPosition = box.ParentRect.PointFromScreen(camera.WorldToScreen(guest.Position).Flat());
    }
}
