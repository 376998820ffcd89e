namespace Brondelix.Engine;

public enum ImageKind
{
    Simple,
    Sliced,         // the sprite's borders keep their size
    Filled,         // only a part of it is shown
}

/// The way in which a filled image fills up.
public enum FillWay { Right, Left, Up, Down, Clockwise, Counterclockwise }

/// Shows a sprite or a whole texture, such as a camera's picture, in its rectangle.
public sealed class Image : Graphic
{
    public Sprite? sprite;
    public Texture? texture;                // shown when there is no sprite; neither shows a plain area
    public ImageKind kind;
    public float fillAmount = 1;            // 0 shows nothing, 1 all
    public FillWay fillWay;
    public float fillFrom = 90;             // degrees at which a round filling begins
    public bool keepsAspect;                // as large as fits without stretching

    public override Vector2 PreferredSize => throw new NotImplementedException();

    /// Gives its rectangle the size of what it shows.
    public void FitToContent() => Rect.Size = PreferredSize;

    private protected override Bounds ShownBounds => throw new NotImplementedException();

    private protected override void Paint(Painter painter, Color tint, float pixelsPerUnit) => throw new NotImplementedException();
}
