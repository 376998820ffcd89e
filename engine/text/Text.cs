namespace Brondelix.Engine;

/// Writes a text into its rectangle, or around its position if it has no rectangle.
public sealed partial class Text : Graphic
{
    public string text = "";
    public Font? font;                          // the standard one unless set
    public float size = 32;                     // height of the letters, in units of the canvas or the world
    public float smallestSize;                  // the letters shrink down to this size until the text fits; with 0, they never shrink
    public float lineHeight = 1;                // 1 is the font's own height
    public bool wraps = true;                   // breaks lines at the width of its rectangle
    public TextAlignment side = TextAlignment.Center;
    public VerticalTextAlignment level = VerticalTextAlignment.Middle;
    public Color outlineColor = Color.Black;
    public float outlineWidth = 0.07f;          // as a share of the font size
    public int shownLetters = int.MaxValue;     // only these first letters are shown; lines break as if all were

    record struct LayoutRequest(string Text, Font Font, TextStyle Style, Vector2 AvailableSize, int FontRevision, int TimesWritten);

    readonly TextLayout layout = new();
    LayoutRequest layoutRequest;
    char[] letters = [];
    int letterCount, timesWritten;

    /// Shows the text of a `StringBuilder` without making a new string, until `text` is set to a string that isn't empty.
    public void Write(System.Text.StringBuilder words)
    {
        if (letters.Length < words.Length) letters = new char[words.Length * 2];
        words.CopyTo(0, letters, letterCount = words.Length);
        (text, timesWritten) = ("", timesWritten + 1);
    }

    /// The text's lines and letters, laid out again first if something has changed.
    public TextLayout Layout
    {
        get
        {
            var room = Area.Size;
            var style = new TextStyle(size, smallestSize, lineHeight, wraps && room.X > 0, side, level);
            var asked = new LayoutRequest(text ?? "", font != null ? font : Font.Standard, style, room, Font.Revision, string.IsNullOrEmpty(text) ? timesWritten : 0);
            if (asked == layoutRequest) return layout;
            layoutRequest = asked;
            layout.LayOut(asked.TimesWritten > 0 ? letters.AsSpan(0, letterCount) : asked.Text, asked.Font, style, room);
            return layout;
        }
    }

    /// The width that the text would have if no line were wrapped, and the height that it has now.
    public override Vector2 PreferredSize => new(Layout.PreferredWidth, layout.Extent.Y);

    /// The id of the link under a point of the screen, or null.
    public string? LinkAt(Vector2 screenPoint, Camera? camera = null) =>
        Box.TryPointFromScreen(screenPoint, camera, out var point) ? Layout.LinkAt(point - Area.Center) : null;

    private protected override Bounds ShownBounds
    {
        get
        {
            var extent = Layout.Extent;
            return new Bounds(Area.Center.WithZ(0), Vector2.Max(extent + new Vector2(size), Area.Size).WithZ(0)).Transformed(Transform.Matrix);
        }
    }
}
