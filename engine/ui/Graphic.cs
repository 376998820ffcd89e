namespace Brondelix.Engine;

/// A picture or a text. On a canvas it is drawn there; without one above it, it stands in the world by itself.
public abstract class Graphic : Renderer
{
    public Color color = Color.White;
    public bool takesPointer = true;        // the pointer stops at it

    CanvasRect? rect;

    /// Its place and size.
    public CanvasRect Rect => rect != null ? rect : rect = Object.GetOrAdd<CanvasRect>();

    /// What its content would like to have.
    public abstract Vector2 PreferredSize { get; }

    /// Draws it in its own space. A unit of that space covers about the given number of pixels.
    private protected abstract void Paint(Painter painter, Color tint, float pixelsPerUnit);

    internal override void Draw(Painter painter) => throw new NotImplementedException();
}
