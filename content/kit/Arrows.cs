namespace Brondelix.Content;

/// What points at things in a level.
public static class Arrows
{
    /// Hidden until something tells it at what.
    public static HereSign Hopping() => LevelPart.At("Here", 0, 0, -1).Scaled(1.4f, 1.4f).Drawn("creatures/common/here").Off().Put<HereSign>();
}
