namespace Brondelix.Engine;

public abstract partial class Component
{
    /// Whether a camera sees a renderer of its object or of one below.
    public bool IsVisible => Visibility.IsSeen(Object);
}
