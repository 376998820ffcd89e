// Where a single hero runs against a wall as high as the picture, that shows little of it, and more of the way on his side.
public partial class PlayerCamera
{
    const float WallShare = 0.25f;                          // of the view's width: what a wall may fill
    const float Lowest = 3, Between = 8;                    // units over the ground, and from one look to the next
    const int Looks = 5;                                    // up to the picture's upper edge
    const float Lasts = 0.4f;                               // seconds in which a wall still counts when somebody sees over it

    static readonly LayerMask walls = LayerMask.Of(Layers.Ground);

    (float X, float SeenAt) wallAtLeft, wallAtRight;

    /// Where the picture's middle may be, for a hero on that ground who wants it at an x.
    float ShyOfWalls(Vector2 ground, float aim)
    {
        LookForWall(ref wallAtLeft, ground, -1);
        LookForWall(ref wallAtRight, ground, 1);
        float room = ViewportSize.X * (0.5f - WallShare);
        float lowest = IsThere(wallAtLeft) ? wallAtLeft.X + room : float.NegativeInfinity, highest = IsThere(wallAtRight) ? wallAtRight.X - room : float.PositiveInfinity;
        return lowest > highest ? (lowest + highest) / 2 : Math.Clamp(aim, lowest, highest);
    }

    static bool IsThere((float X, float SeenAt) wall) => Clock.Now - wall.SeenAt <= Lasts;

    void LookForWall(ref (float X, float SeenAt) wall, Vector2 ground, float way)
    {
        float farthest = 0;
        for (int i = 0; i < Looks; i++)
        {
            var from = ground + Footing.Up * (Lowest + i * Between);
            if (!Physics.RayCast(from, way * Vector2.UnitX, ViewportSize.X, walls, out var hit, triggers: false)) return;
            if (i == 0 && hit.Distance <= 0) return;
            farthest = MathF.Max(farthest, hit.Distance);
        }
        wall = (ground.X + way * farthest, Clock.Now);
    }
}
