namespace Tavik.Helpers;

public static partial class TavikGeometry
{
    public static int GetIndexOfClosestPoint2D(Vector2 target, List<Grabbable> points)
    {
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; i < points.Count; i++)
        {
            float distance = Vector2.DistanceSquared(points[i].Transform.Position.Flat(), target);
            if (distance < least) (least, best) = (distance, i);
        }
        return best;
    }
}
