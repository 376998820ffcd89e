// When a single hero runs up to a wall as high as the screen, the wall fills only a small part of the view.
// The rest of the view shows the open ground on the hero's side.
public partial class PlayerCamera
{
    const float WallShareOfView = 0.25f;                    // share of the view's width that a wall may fill
    const float LowestRayHeight = 3, RaySpacing = 8;        // units from the ground to the lowest ray that looks for walls; units between two rays
    const int RayCount = 5;                                 // number of rays, up to the screen's upper edge
    const float WallMemoryTime = 0.4f;                      // seconds for which a wall still counts after the rays have found none

    static readonly LayerMask walls = LayerMask.Of(Layers.Ground);
    static readonly Hit[] wallHits = new Hit[4];            // what one ray hits, nearest first: room for three ropes and the wall behind them

    (float X, float SeenAt) wallAtLeft, wallAtRight;

    /// Returns where the middle of the view should be, for a hero on that ground. Without walls, this is `aim`.
    float LimitByWalls(Vector2 ground, float aim)
    {
        LookForWall(ref wallAtLeft, ground, -1);
        LookForWall(ref wallAtRight, ground, 1);
        float room = ViewportSize.X * (0.5f - WallShareOfView);
        float lowest = IsRecent(wallAtLeft) ? wallAtLeft.X + room : float.NegativeInfinity, highest = IsRecent(wallAtRight) ? wallAtRight.X - room : float.PositiveInfinity;
        return lowest > highest ? (lowest + highest) / 2 : Math.Clamp(aim, lowest, highest);
    }

    static bool IsRecent((float X, float SeenAt) wall) => Clock.Now - wall.SeenAt <= WallMemoryTime;

    void LookForWall(ref (float X, float SeenAt) wall, Vector2 ground, float way)
    {
        float farthest = 0;
        for (int i = 0; i < RayCount; i++)
        {
            var from = ground + Footing.Up * (LowestRayHeight + i * RaySpacing);
            int found = Physics.RayCast(from, way * Vector2.UnitX, ViewportSize.X, walls, wallHits, triggers: false), first = 0;
            while (first < found && StopsBeasts.LetsPass(targetControllers[0], wallHits[first].Collider)) first++;
            if (first == found || i == 0 && wallHits[first].Distance <= 0) return;
            farthest = MathF.Max(farthest, wallHits[first].Distance);
        }
        wall = (ground.X + way * farthest, Clock.Now);
    }
}
