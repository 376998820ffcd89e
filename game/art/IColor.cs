namespace Tavik.Visual;

/// For what has one colour over all that it shows.
public interface IColor
{
    Color myColor { get; set; }
}
