namespace Brondelix.Engine;

public abstract partial class Component
{
    /// Whether a camera sees a renderer on this object or on any of its child objects.
    public bool IsVisible => Visibility.IsSeen(Object);
}
