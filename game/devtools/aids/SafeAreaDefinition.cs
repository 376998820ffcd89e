namespace SafeArea;

/// The areas of a kind of screen that every player is sure to see. Rectangles begin at the upper left.
public class SafeAreaDefinition
{
    public bool Percentile;                                     // shares of the screen, not pixels
    public Rect SafeTitleArea, SafeActionArea;
    public Vector2 NativeResolution;

    public SafeAreaDefinition() { }

    public SafeAreaDefinition(Rect titleArea, Rect actionArea, Vector2 nativeResolution, bool percentile) =>
        (SafeTitleArea, SafeActionArea, NativeResolution, Percentile) = (titleArea, actionArea, nativeResolution, percentile);
}
