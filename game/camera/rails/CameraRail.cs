/// A line along which the camera keeps pace with the heroes. It is taken from an edge collider when the level begins.
public class CameraRail
{
    readonly Vector2[] points;
    readonly float[] angles;
    float lastAngle;

    CameraRail(EdgeCollider line)
    {
        points = Array.ConvertAll(line.points, point => point + line.Transform.Position.Flat());
        angles = [.. points.Zip(points.Skip(1), (from, to) => Angles.Wrap(Angles.OfDirection(to - from)))];
    }

    public Vector2 End => points[^1];

    /// Returns null without an edge collider.
    public static CameraRail Of(SceneObject on) => on != null && on.Get<EdgeCollider>().Is(out var line) ? new(line) : null;

    /// Returns the place on the line that is nearest to the heroes.
    /// If `by` is `x`, places with the same x as the heroes come first; if `by` is `y`, places with the same y.
    /// A place counts as farther away if the line runs in another direction there than at the place returned last time:
    /// for a difference of 180 degrees, `angleWeight` is added to the square of the distance.
    public Vector2 PlaceFor(Vector2 heroes, RailCamera.Coordinate by, float angleWeight = 0)
    {
        (Vector2 Place, bool IsLevel, float Score, float Angle) best = (default, false, float.PositiveInfinity, 0);
        for (int i = 0; i < angles.Length; i++)
        {
            var (place, isLevel) = ProjectOnSegment(points[i], points[i + 1], heroes, by);
            float score = Vector2.DistanceSquared(place, heroes) + MathF.Abs(Angles.ShortestTurn(lastAngle, angles[i])) / 180 * angleWeight;
            if (isLevel == best.IsLevel ? score < best.Score : isLevel) best = (place, isLevel, score, angles[i]);
        }
        lastAngle = best.Angle;
        return best.Place;
    }

    static (Vector2 Place, bool IsLevel) ProjectOnSegment(Vector2 from, Vector2 to, Vector2 heroes, RailCamera.Coordinate by) => by switch
    {
        RailCamera.Coordinate.x => (TavikGeometry.GetXProjectedOnSegment(from, to, heroes), TavikGeometry.PointXInsideSegment(from, to, heroes)),
        RailCamera.Coordinate.y => (TavikGeometry.GetYProjectedOnSegment(from, to, heroes), TavikGeometry.PointYInsideSegment(from, to, heroes)),
        _ => (TavikGeometry.GetClosestPointOnLineSegment(from, to, heroes), false),
    };
}
