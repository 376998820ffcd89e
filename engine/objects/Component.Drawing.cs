namespace Brondelix.Engine;

public abstract partial class Component
{
    /// Whether a camera sees a renderer on this object or on one below it.
    public bool IsVisible => Visibility.IsSeen(Object);
}
