/// Marks a stretch of a level where it is darker than the heroes are: a light behind them would hide them there.
public class DarkStretch : Behaviour
{
    public float from, to;                  // x in the world
    public float soft = 12;                 // units inside each end over which it grows dark

    /// From 0 outside to 1.
    public float DarknessAt(float x) => Math.Clamp(MathF.Min(x - from, to - x) / soft, 0, 1);
}
