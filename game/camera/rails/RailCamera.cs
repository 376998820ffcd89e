/// While it is activated, the camera runs along the points of its edge collider, level with the heroes.
public class RailCamera : CameraGuide, IChecked
{
    /// What a place on the rail shares with the heroes; the last one is simply the nearest.
    public enum Coordinate { x = 0, y = 1, xy_OBSOLETE = 2 }

    public Coordinate coordinateCheck;
    public float angleWeight;                       // squared units that a full turn counts as, when it chooses a stretch
    public bool keepSmoothMove;                     // the camera's speed grows with its distance from the place

    Vector2[] pathPoints = [];
    float[] allAngles = [];
    float lastAngle;

    protected override bool HasShape => pathPoints.Length >= 2;

    public IEnumerable<Mistake> Mistakes()
    {
        if (Get<EdgeCollider>() is not { points.Length: > 1 }) yield return new(nameof(Object), "has no line to run along: add an EdgeCollider of two points or more beside it");
    }

    public override void OnStart()
    {
        if (!Get<EdgeCollider>().Is(out var myCol))
        {
            TavikDebug.DebugLogError("No EdgeCollider2D in WindCamera " + Name);
            return;
        }
        pathPoints = Array.ConvertAll(myCol.points, point => point + Transform.Position.Flat());
        allAngles = [.. pathPoints.Zip(pathPoints.Skip(1), (from, to) => Angles.Wrap(Angles.OfDirection(to - from)))];
    }

    public void StopRail() => Guide(false);

    protected override void Guide(bool guides)
    {
        base.Guide(guides);
        TellRig(guides);
    }

    public override void OnEnabled()
    {
        if (activated) TellRig(true);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        if (activated) TellRig(false);
    }

    void TellRig(bool isOnRail)
    {
        if (keepSmoothMove && Rig != null) Rig.railActive = isOnRail;
    }

    // A stretch that is level with the heroes beats all that aren't.
    protected override Vector2 PlaceFor(Vector2 heroes)
    {
        (Vector2 Place, bool IsLevel, float Score, float Angle) best = (default, false, float.PositiveInfinity, 0);
        for (int i = 0; i < allAngles.Length; i++)
        {
            var (place, isLevel) = Offer(pathPoints[i], pathPoints[i + 1], heroes);
            float score = Vector2.DistanceSquared(place, heroes) + (firstTime ? 1 : MathF.Abs(Angles.Between(lastAngle, allAngles[i])) / 180 * angleWeight);
            if (isLevel == best.IsLevel ? score < best.Score : isLevel) best = (place, isLevel, score, allAngles[i]);
        }
        lastAngle = best.Angle;
        return best.Place;
    }

    (Vector2 Place, bool IsLevel) Offer(Vector2 from, Vector2 to, Vector2 heroes) => coordinateCheck switch
    {
        Coordinate.x => (TavikGeometry.GetXProjectedOnSegment(from, to, heroes), TavikGeometry.PointXInsideSegment(from, to, heroes)),
        Coordinate.y => (TavikGeometry.GetYProjectedOnSegment(from, to, heroes), TavikGeometry.PointYInsideSegment(from, to, heroes)),
        _ => (TavikGeometry.GetClosestPointOnLineSegment(from, to, heroes), false),
    };
}
