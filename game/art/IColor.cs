namespace Tavik.Visual;

/// A component with one colour for everything that it draws.
public interface IColor
{
    Color myColor { get; set; }
}
