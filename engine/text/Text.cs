namespace Brondelix.Engine;

/// Writes a text into its rectangle, or around its place when it has none.
public sealed class Text : Graphic
{
    public string text = "";
    public Font? font;                          // the standard one unless set
    public float size = 32;                     // height of the letters, in units of the canvas or the world
    public float smallestSize;                  // above 0, the letters shrink down to it until the text fits
    public float lineHeight = 1;                // 1 is the font's own
    public bool wraps = true;                   // breaks lines at the width of its rectangle
    public TextSide side = TextSide.Center;
    public TextLevel level = TextLevel.Middle;
    public Color outlineColor = Color.Black;
    public float outline = 0.07f;               // in letter sizes
    public int shownLetters = int.MaxValue;     // only the first ones; the lines stay as for all

    /// Its lines and letters as they stand now, laid out at once when something changed.
    public TextLayout Layout => throw new NotImplementedException();

    /// The width without any break but its own, and the height of its lines.
    public override Vector2 PreferredSize => throw new NotImplementedException();

    /// The id of the link under a point of the screen, or null.
    public string? LinkAt(Vector2 screenPoint, Camera? camera = null) => throw new NotImplementedException();

    private protected override Bounds ShownBounds => throw new NotImplementedException();

    private protected override void Paint(Painter painter, Color tint, float pixelsPerUnit) => throw new NotImplementedException();
}
