namespace Brondelix.Engine;

/// A picture or a text. On a canvas it is drawn there; without one above it, it stands in the world by itself.
public abstract class Graphic : Renderer
{
    public Color color = Color.White;
    public bool takesPointer = true;        // the pointer stops at it

    CanvasRect? box;

    /// Its place and size. On a canvas everything has one; in the world it is made when asked for.
    public CanvasRect Box => box != null ? box : box = Object.GetOrAdd<CanvasRect>();

    /// In its own space; empty for what has no rectangle.
    private protected Rect Area
    {
        get
        {
            if (box == null) box = Get<CanvasRect>();
            return box != null ? box.Area : default;
        }
    }

    /// What its content would like to have.
    public abstract Vector2 PreferredSize { get; }

    private protected Material PaintMaterial => ShownMaterial is { } shown ? shown : Engine.Material.Default;

    bool IsOnCanvas => Object.GetAbove<Canvas>() != null;

    internal override void JoinPlay()
    {
        if (IsOnCanvas) Box.Settle();
        else base.JoinPlay();
    }

    internal override bool IsShowing => !IsOnCanvas;        // it may have moved there since

    internal override void Draw(Painter painter) =>
        Paint(painter, Color.White.WithAlpha(CanvasGroup.AlphaOf(Object)), Canvas.PixelsPerUnitAt(Transform));

    /// Draws it in its own space. A unit of that space covers about the given number of pixels.
    private protected abstract void Paint(Painter painter, Color tint, float pixelsPerUnit);

    internal void PaintOnCanvas(Painter painter, float alpha, float pixelsPerUnit) =>
        Paint(painter, Color.White.WithAlpha(alpha), pixelsPerUnit);
}
