namespace Brondelix.Engine;

/// Leaves a band behind its object that fades with time.
public sealed class TrailRenderer : Renderer
{
    public float time = 0.5f;                   // seconds that each point stays
    public float width = 1;
    public Curve? widthAlong;                   // multiplies the width, from 0 at the object to 1 at the end
    public Gradient color = new();              // from the object to the end
    public float spacing = 0.1f;                // units between points
    public bool emitting = true;                // off: what is there fades, nothing new is left behind

    /// Everything left behind goes at once.
    public void Clear() => throw new NotImplementedException();

    private protected override Bounds ShownBounds => throw new NotImplementedException();

    internal override void Draw(Painter painter) => throw new NotImplementedException();
}
