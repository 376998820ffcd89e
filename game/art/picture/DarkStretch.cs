/// Marks a stretch of a level that is darker than the heroes. There, the heroes are brightened,
/// and the light behind them is switched off, because they would be hard to see in front of it.
public class DarkStretch : Behaviour
{
    public float from, to;                  // x in the world
    public float fadeWidth = 12;            // units over which it grows dark from each end

    /// Returns 0 outside the stretch, and up to 1 inside.
    public float DarknessAt(float x) => Math.Clamp(MathF.Min(x - from, to - x) / fadeWidth, 0, 1);
}
