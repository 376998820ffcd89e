/// Keeps a part of a canvas at the feet of a character in the scene, wherever the camera goes.
public class StaysAtFeet : Behaviour
{
    public Transform character;

    public override void OnLateFrame()
    {
        if (!Camera.Main.Is(out var camera)) return;
        var box = Get<CanvasRect>();
        box.LocalPosition = box.ParentRect.PointFromScreen(camera.WorldToScreen(character.Position).Flat());
    }
}
