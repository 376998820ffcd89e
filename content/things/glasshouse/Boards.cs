namespace Brondelix.Content;

/// Boards of which storeys are built. Wood can be climbed; glass, with its white stripe, can't. Places are given as in `LevelPart`.
public static class Boards
{
    const float Thickness = 4;                          // units

    /// A solid storey, closed at both ends. `art` can name any drawing that has an end piece, `ART-end`.
    public static void Lay(float from, float to, float y, string art = "things/board", string world = "glasshouse")
    {
        (float x, float y)[] corners = [(from, y), (to, y), (to, y - Thickness), (from, y - Thickness), (from, y)];
        Ground.Of(Array.ConvertAll(corners, corner => (LevelPart.X(corner.x), LevelPart.Y(corner.y)))).AddColliders().With<GroundFXInfo>(g => g.type = "Wood");
        var plane = new Plane("Board", 0.5f, true, world);
        plane.Band(art, $"M{LevelPart.X(from + 0.6f)} {LevelPart.Y(y)}H{LevelPart.X(to - 0.6f)}", step: 100);
        foreach (var (x, isLeft) in new[] { (from + 1, true), (to - 1, false) }) plane.Put(art + "-end", LevelPart.X(x), LevelPart.Y(y - 0.3f), flip: isLeft);
    }

    /// Joins two floors that meet at this place, so that nobody takes it for a ledge.
    public static void JoinFloors(float x, float y)
    {
        var joint = LevelPart.World(x, y);
        foreach (var mark in Scenes.FindAll<BoxCollider>(true)
            .Where(each => each.Tag == GroundTags.CliffCorner && Vector2.Distance(each.Transform.Position.Flat(), joint) < 3).ToArray())
            mark.Object.Off();
    }

    /// Upright glass, too smooth for anybody to climb.
    public static SceneObject Glass(float x, float bottom, float top, float width = 6)
    {
        const float drawn = 3;                          // units: the drawing's width when its size is 0.5
        var post = LevelPart.At("Glass", x, (bottom + top) / 2).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
            .With<BoxCollider>(c => c.size = new(width, top - bottom)).With<GroundFXInfo>(g => g.type = "Stone");
        var plane = new Plane("Glass", 0.45f, true, "glasshouse");
        plane.Band("things/glass-post", $"M{LevelPart.X(x)} {LevelPart.Y(top)}V{LevelPart.Y(bottom)}", width / drawn / 2, step: 100);
        if (bottom > 0) plane.Put("things/glass-shoe", LevelPart.X(x), LevelPart.Y(bottom), width / drawn / 2);
        return post;
    }
}
