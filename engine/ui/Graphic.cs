namespace Brondelix.Engine;

/// An image or a text on the canvas that contains it. Without a canvas, it stands in the world by itself.
public abstract class Graphic : Renderer
{
    public Color color = Color.White;
    public bool takesPointer = true;        // if on, clicks and touches here don't reach what lies behind

    CanvasRect? box;

    /// The graphic's place and size. If the graphic has no box yet, it gets one now.
    public CanvasRect Box => box != null ? box : box = Object.GetOrAdd<CanvasRect>();

    /// Its rectangle in its own space; empty if it has none.
    private protected Rect Area
    {
        get
        {
            if (box == null) box = Get<CanvasRect>();
            return box != null ? box.Area : default;
        }
    }

    /// The size that its content would like to have.
    public abstract Vector2 PreferredSize { get; }

    private protected Material PaintMaterial => ShownMaterial is { } shown ? shown : Engine.Material.Default;

    internal override void JoinPlay()
    {
        if (Object.GetAbove<Canvas>() == null) base.JoinPlay();
        else Box.UpdateLayout();            // the canvas draws it and needn't know whether it is in view
    }

    internal override void OnParentChanged(bool keptWorld)
    {
        if (IsOn) base.JoinPlay();          // if it has left its canvas, its visibility must now be tested like that of any other renderer
    }

    internal override void Draw(Painter painter)
    {
        painter.Opacity = CanvasGroup.AlphaOf(Object);
        Paint(painter, Canvas.PixelsPerUnitAt(Transform));
        painter.Opacity = 1;
    }

    /// Draws the image or text in its own space, where a unit covers about `pixelsPerUnit` pixels.
    internal abstract void Paint(Painter painter, float pixelsPerUnit);
}
