/// A part of the map's picture. It slides against the camera's panel: what lies near does so most.
public class SlidesWithPanel : Behaviour
{
    public float distance = 16;             // of the canvas, for each unit of the panel

    public override void OnLateFrame()
    {
        if (PlayerCamera.singleton.Is(out var camera) && camera.toolAndCineOffsetHandler != null)
            Get<CanvasRect>().AnchoredPlace = new(-camera.toolAndCineOffsetHandler.LocalPosition.X * distance, 0);
    }
}
