namespace Brondelix.Content;

/// Arrows that point at things in a level.
public static class Arrows
{
    const int OrderInFrontOfMarkers = 3;        // sorting order: the arrow also covers the markers that hang over heroes

    /// An arrow that stays hidden until something tells it what to point at.
    public static HoppingArrow Hopping() => LevelPart.At("Here", 0, 0, -1).DrawnAsArrow().Off().Add<HoppingArrow>();

    /// Draws the object as an arrow that points down.
    public static SceneObject DrawnAsArrow(this SceneObject o, float size = 1.4f) =>
        o.Scaled(size, size).Drawn("creatures/common/here").Tuned<SpriteRenderer>(s => s.order = OrderInFrontOfMarkers);
}
