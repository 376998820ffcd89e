namespace Brondelix.Engine;

/// A bone of a live skeleton. If no clip moves it, it stays where code puts it.
public class LiveBone
{
    public readonly Bone Definition;
    public readonly LiveBone? Parent;
    readonly SkeletonPose pose;
    Vector2 place, scale;
    float angle;                                   // degrees
    Vector2 x, y, origin;                          // the bone's axes and joint in the skeleton's space, drawing units

    internal LiveBone(SkeletonPose pose, Bone data, LiveBone? parent) => (this.pose, Definition, Parent) = (pose, data, parent);

    /// In the parent's space, drawing units.
    public Vector2 Place { get => place; set { place = value; pose.Changed(); } }
    public Vector2 Scale { get => scale; set { scale = value; pose.Changed(); } }

    /// Degrees.
    public float Angle { get => angle; set { angle = value; pose.Changed(); } }

    /// In the skeleton's space, game units.
    public Vector2 PlaceInSkeleton { get { pose.Solve(); return origin * pose.Skeleton.drawingScale; } }

    public float AngleInSkeleton { get { pose.Solve(); return Angles.OfDirection(x); } }

    /// The y of a mirrored bone is negative.
    public Vector2 ScaleInSkeleton
    {
        get
        {
            pose.Solve();
            float length = x.Length();
            return new(length, length > 0 ? (x.X * y.Y - x.Y * y.X) / length : 0);
        }
    }

    /// Turns a point of the bone's space, in drawing units, into one of the skeleton's space, in game units.
    public Vector2 PointToSkeleton(Vector2 point) { pose.Solve(); return PointToSkeletonUnscaled(point) * pose.Skeleton.drawingScale; }

    public Vector2 PointFromSkeleton(Vector2 point) { pose.Solve(); return PointFromSkeletonUnscaled(point / pose.Skeleton.drawingScale); }

    /// Puts the bone at a point of the skeleton's space, given in game units.
    public void MoveTo(Vector2 point) => Place = Parent is null ? point / pose.Skeleton.drawingScale : Parent.PointFromSkeleton(point);

    Vector2 PointToSkeletonUnscaled(Vector2 point) => origin + x * point.X + y * point.Y;

    Vector2 PointFromSkeletonUnscaled(Vector2 point)
    {
        var way = point - origin;
        float area = x.X * y.Y - x.Y * y.X;
        return area == 0 ? default : new Vector2(way.X * y.Y - way.Y * y.X, x.X * way.Y - x.Y * way.X) / area;
    }

    internal void Reset() => (place, scale, angle) = (Definition.place, Definition.scale, Definition.angle);

    /// Moves the bone relative to its setup pose, as clips do.
    internal void Set(TrackKind kind, Vector4 value)
    {
        if (kind == TrackKind.BoneTurn) angle = Definition.angle + value.X;
        else if (kind == TrackKind.BoneMove) place = Definition.place + new Vector2(value.X, value.Y);
        else scale = Definition.scale * new Vector2(value.X, value.Y);
        pose.Changed();
    }

    internal void Recompute()
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        Vector2 ownX = new Vector2(cos, sin) * scale.X, ownY = new Vector2(-sin, cos) * scale.Y;
        if (Parent is null)
        {
            (x, y, origin) = (ownX, ownY, place);
            return;
        }
        origin = Parent.PointToSkeletonUnscaled(place);
        Vector2 parentX = Parent.x, parentY = Parent.y;
        if (!Definition.scalesWithParent)
        {
            float mirrored = parentX.X * parentY.Y < parentX.Y * parentY.X ? -1 : 1;
            parentX = Numbers.Unit(parentX);
            parentY = new Vector2(-parentX.Y, parentX.X) * mirrored;
        }
        if (!Definition.turnsWithParent) (parentX, parentY) = (new(parentX.Length(), 0), new(0, parentY.Length()));
        x = parentX * ownX.X + parentY * ownX.Y;
        y = parentX * ownY.X + parentY * ownY.Y;
    }
}
