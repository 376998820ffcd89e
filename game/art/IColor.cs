namespace Tavik.Visual;

/// Something that shows everything in a single colour.
public interface IColor
{
    Color myColor { get; set; }
}
