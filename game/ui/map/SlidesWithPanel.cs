/// A layer of the map's picture. It slides as the camera moves along: the nearer the layer, the farther it slides.
public class SlidesWithPanel : Behaviour
{
    public float distance = 16;             // canvas units for each unit that the camera moves

    public override void OnLateFrame()
    {
        if (PlayerCamera.singleton.Is(out var camera) && camera.toolAndCineOffsetHandler != null)
            Get<CanvasRect>().AnchoredPosition = new(-camera.toolAndCineOffsetHandler.LocalPosition.X * distance, 0);
    }
}
