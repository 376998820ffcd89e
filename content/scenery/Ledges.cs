namespace Brondelix.Content;

/// Marks where a floor ends: enemies stop there, heroes teeter, and no attacker is carried over the edge by his own blow.
public static class Ledges
{
    const float Width = 0.5f, Height = 2;           // units
    const float Inset = 0.5f;                       // units from the edge, so that characters at the foot of a low wall don't touch the mark

    /// `drop` is the side on which the ground drops: -1 left, 1 right.
    public static SceneObject Mark(Vector2 edge, int drop) =>
        Place("Ledge", edge.X - drop * Inset, edge.Y + Height / 2).OnLayer(Layers.LevelDesign).Tagged(GroundTags.CliffCorner).Scaled(-drop, 1)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Width, Height), true));

    /// Returns a template of the mark, for grounds that are built during play. It marks a drop on the left; mirrored, one on the right.
    public static SceneObject Mark() => Template("Cliff").OnLayer(Layers.LevelDesign).Tagged(GroundTags.CliffCorner)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(Width, Height), new(Inset, Height / 2), true));
}
