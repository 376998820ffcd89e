namespace Brondelix.Engine;

/// Puts the rectangles right below it side by side, or one under the other, and takes the size that they need.
public sealed class Row : Behaviour
{
    public bool isColumn;                   // one under the other
    public float gap;
    public Vector4 margin;                  // left, bottom, right, top
    public Vector2 align = new(0.5f);       // where the content stands when there is more room: (0, 1) is the upper left
    public bool fitsSelf = true;            // its own rectangle grows and shrinks with the content
    public bool fitsChildren;               // texts and images get the size that they would like

    /// The size that its content needs. Looks again at everything below.
    public Vector2 Measure() => throw new NotImplementedException();

    /// Measures and places its content now. It happens by itself in every frame.
    public void Arrange() => throw new NotImplementedException();
}
