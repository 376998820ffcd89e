namespace Brondelix.Content;

/// Marks the end of a ground: there enemies stop, heroes teeter, and no blow carries anybody over.
public static class Ledges
{
    const float Width = 0.5f, Height = 2;           // units
    const float Inset = 0.5f;                       // units from the edge: who stands at the foot of a low wall must not touch it

    /// `drop` is the side on which it goes down: -1 left, 1 right.
    public static SceneObject Mark(Vector2 edge, int drop) =>
        Place("Ledge", edge.X - drop * Inset, edge.Y + Height / 2).OnLayer(Layers.LevelDesign).Tagged(GroundTags.CliffCorner).Scaled(-drop, 1)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Width, Height), true));

    /// The same as a template, for a ground that goes down to its left and is built in play; mirrored for one on the right.
    public static SceneObject Mark() => Template("Cliff").OnLayer(Layers.LevelDesign).Tagged(GroundTags.CliffCorner)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(Width, Height), new(Inset, Height / 2), true));
}
