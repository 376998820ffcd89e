namespace Tavik.Helpers;

// Searches that return an index: the first one if several are equally good, or -1 if there is none.
public static partial class TavikGeometry
{
    public static int GetIndexOfClosestPoint(Vector3 target, IEnumerable<Vector3> points)
    {
        int index = 0, best = -1;
        float least = float.PositiveInfinity;
        foreach (var point in points)
        {
            float distance = Vector3.DistanceSquared(point, target);
            if (distance < least) (least, best) = (distance, index);
            index++;
        }
        return best;
    }

    /// Skips objects with this tag.
    public static int GetIndexOfClosestPoint(Vector3 target, List<SceneObject> points, string tagException = "")
    {
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; i < points.Count; i++)
        {
            if (!string.IsNullOrEmpty(tagException) && points[i].Tag == tagException) continue;
            float distance = Vector3.DistanceSquared(points[i].Transform.Position, target);
            if (distance < least) (least, best) = (distance, i);
        }
        return best;
    }

    /// Finds the point with the smallest sum of squared distance and ratio. A point without a ratio counts with 1.
    public static int GetIndexOfClosestPoint2D(Vector2 target, List<Vector2> points, float[] allRatio = null)
    {
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; i < points.Count; i++)
        {
            float score = Score(target, points, allRatio, i);
            if (score < least) (least, best) = (score, i);
        }
        return best;
    }

    public static int GetIndexOfFarthestPoint2D(Vector2 target, List<Vector2> points, float[] allRatio = null)
    {
        int best = -1;
        float most = float.NegativeInfinity;
        for (int i = 0; i < points.Count; i++)
        {
            float score = Score(target, points, allRatio, i);
            if (score > most) (most, best) = (score, i);
        }
        return best;
    }

    static float Score(Vector2 target, List<Vector2> points, float[] allRatio, int i) =>
        (allRatio is not null && i < allRatio.Length ? allRatio[i] : 1) + Vector2.DistanceSquared(points[i], target);

    /// Returns the index of the value that is nearest to `pos` but not equal to it; -1 if there is none.
    public static int GetMinIndexDistanceFrom(List<float> possibleTarget, float pos)
    {
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; possibleTarget is not null && i < possibleTarget.Count; i++)
        {
            float distance = MathF.Abs(possibleTarget[i] - pos);
            if (distance > 0 && distance < least) (least, best) = (distance, i);
        }
        return best;
    }

    /// Returns the index of the value farthest from `pos`, or -1 if no value differs from `pos`.
    public static int GetMaxIndexDistanceFrom(List<float> possibleTarget, float pos)
    {
        int best = -1;
        float most = 0;
        for (int i = 0; possibleTarget is not null && i < possibleTarget.Count; i++)
        {
            float distance = MathF.Abs(possibleTarget[i] - pos);
            if (distance > most) (most, best) = (distance, i);
        }
        return best;
    }

    /// Nearest first.
    public static void SortGameObjectsClosest(List<SceneObject> arrayToSort, Vector3 position)
    {
        var to = position.Flat();
        arrayToSort.Sort((a, b) => Vector2.DistanceSquared(a.Transform.Position.Flat(), to).CompareTo(Vector2.DistanceSquared(b.Transform.Position.Flat(), to)));
    }
}
