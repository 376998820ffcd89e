namespace Brondelix.Content;

/// What points at things in a level.
public static class Arrows
{
    const int BeforeMarkers = 3;                // they hang over heroes, who stand before it

    /// Hidden until something tells it at what.
    public static HereSign Hopping() => LevelPart.At("Here", 0, 0, -1).DrawnAsArrow().Off().Put<HereSign>();

    /// It points down.
    public static SceneObject DrawnAsArrow(this SceneObject o, float size = 1.4f) =>
        o.Scaled(size, size).Drawn("creatures/common/here").Tuned<SpriteRenderer>(s => s.order = BeforeMarkers);
}
