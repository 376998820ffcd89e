namespace SafeArea;

/// The parts of a screen that every player is sure to see, for one kind of screen. Rectangles begin at the upper left.
public class SafeAreaDefinition
{
    public bool Percentile;                                     // if on, the areas are given as shares of the screen; if off, in pixels
    public Rect SafeTitleArea, SafeActionArea;
    public Vector2 NativeResolution;

    public SafeAreaDefinition() { }

    public SafeAreaDefinition(Rect titleArea, Rect actionArea, Vector2 nativeResolution, bool percentile) =>
        (SafeTitleArea, SafeActionArea, NativeResolution, Percentile) = (titleArea, actionArea, nativeResolution, percentile);
}
