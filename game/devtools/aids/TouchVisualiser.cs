/// A mark that follows the finger, for recorded videos.
public class TouchVisualiser : Behaviour
{
    const float Visible = 255, FadePerFrame = 30;               // alpha while a finger touches; alpha lost per frame afterwards. It starts far above 1, so that the mark lingers for some frames

    Image image;
    Touch touch;
    bool show;

    public override void OnWake()
    {
        image = Get<Image>();
        image.color.A = 0;
    }

    public override void OnFrame()
    {
        show = Input.Touches.Count > 0;
        if (!show)
        {
            if (image.color.A > 0) image.color.A -= FadePerFrame;
            return;
        }
        touch = Input.Touches[0];
        if (Get<CanvasRect>().ParentRect.Is(out var above)) Get<CanvasRect>().LocalPosition = above.PointFromScreen(touch.Position);
        image.color.A = Visible;
    }
}
