namespace Brondelix.Engine;

/// Scales a canvas with the screen, so that a layout made for one size fits all.
public sealed class CanvasScaler : Behaviour
{
    public Vector2 referenceSize = new(1280, 720);      // the size that the canvas is drawn for
    public float heightWeight = 0.5f;                   // 0 follows the screen's width, 1 its height
    public bool fitsWholePage;                          // follows the width or the height, whichever makes the canvas smaller, so that a full page fits every screen
    public float factor;                                // above 0: this many pixels a unit, whatever the screen

    public float ScaleFor(Vector2 pixels)
    {
        if (factor > 0) return factor;
        var ratio = pixels / referenceSize;
        if (fitsWholePage || ratio.X == ratio.Y) return MathF.Min(ratio.X, ratio.Y);
        return MathF.Pow(ratio.X, 1 - heightWeight) * MathF.Pow(ratio.Y, heightWeight);
    }
}
