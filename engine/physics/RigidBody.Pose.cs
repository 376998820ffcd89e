namespace Brondelix.Engine;

// Where the body is, and where it is drawn. In steps its transform holds the one, in frames the other.
public sealed partial class RigidBody
{
    Vector2 position, positionBefore;
    float angle, angleBefore;

    Vector2 localPosition;             // under a parent that may move while the body is drawn elsewhere
    float drawnAngle;
    bool isDrawnElsewhere, isWriting;

    /// Always the body's own place, not the drawn one. Writing it moves the body at once.
    public Vector2 Position
    {
        get => isInPlay ? position : Transform.Position.Flat();
        set => Place(value, Angle);
    }

    /// Degrees; a full turn more is 360 more.
    public float Angle
    {
        get => isInPlay ? angle : Transform.Angle;
        set => Place(Position, value);
    }

    void Place(Vector2 to, float turnedTo)
    {
        isWriting = true;                    // the bodies below follow, this one knows better than its transform
        if (isInPlay && turnedTo == angle && !isDrawnElsewhere) Transform.Position = to.At(Transform.Position.Z);
        else Transform.SetWorld(to.At(Transform.Position.Z), Angles.Flat(turnedTo));
        isWriting = false;
        if (!isInPlay || to == position && turnedTo == angle && !isDrawnElsewhere) return;
        isDrawnElsewhere = false;
        position = positionBefore = to;
        angle = angleBefore = drawnAngle = turnedTo;
        Jumped();
    }

    // The body is somewhere else in no time: nothing in between is met.
    void Jumped()
    {
        if (!IsSimulated) return;
        TellColliders(Collider.Stale.Pose);
        WakeWithNeighbours();
        Physics.World.Await(this);
    }

    internal override void PlaceChanged(Transform written, Moved parts)
    {
        if (isWriting || parts == Moved.Depth) return;
        if (Transform.ShownFor is { } shown)
        {
            if (ReferenceEquals(shown, this)) return;
            if (IsSimulated && kind == BodyKind.Dynamic)
            {
                Physics.World.Displaced(this);      // a body above moved by itself: this one goes its own way
                return;
            }
        }
        if (ReferenceEquals(written, Transform) && (parts & Moved.Parent) == 0) TakeWrite(parts);
        else FollowParent();
    }

    void TakeWrite(Moved parts)
    {
        if ((parts & Moved.Plane) != 0) position = positionBefore = Transform.Position.Flat();
        if ((parts & Moved.Turn) != 0)
        {
            drawnAngle = Transform.Angle;
            angle = angleBefore = angle + Angles.Between(angle, drawnAngle);
        }
        if ((parts & (Moved.Plane | Moved.Turn)) != 0) Jumped();
    }

    void FollowParent()
    {
        var to = isDrawnElsewhere && Transform.parent is { } parent ? parent.PointToWorld(localPosition.At(0)).Flat() : Transform.Position.Flat();
        float shown = Transform.Angle, turn = Angles.Between(drawnAngle, shown);
        if ((to - position).LengthSquared() < 1e-8f && MathF.Abs(turn) < 1e-3f) return;     // only rounding
        position = positionBefore = to;
        angle = angleBefore = angle + turn;
        drawnAngle = shown;
        Jumped();
    }

    void TakePose()
    {
        position = positionBefore = Transform.Position.Flat();
        angle = angleBefore = drawnAngle = Transform.Angle;
        isDrawnElsewhere = false;
    }

    void Draw(Vector2 at, float turnedTo)
    {
        Transform.Show(this, at, turnedTo, turnedTo != drawnAngle);
        drawnAngle = turnedTo;
    }

    internal void ShowOwnPose()
    {
        isDrawnElsewhere = false;
        Draw(position, angle);
    }

    /// Before a physics step the transform holds the body's own pose again.
    internal void EndBlend()
    {
        if (isDrawnElsewhere) ShowOwnPose();
    }

    /// In frames a smooth body is drawn between its last two steps.
    internal void Blend(float share)
    {
        if (!smooth || position == positionBefore && angle == angleBefore) return;
        if (Transform.parent is { } parent) localPosition = parent.PointToLocal(position.At(0)).Flat();
        isDrawnElsewhere = true;
        Draw(Vector2.Lerp(positionBefore, position, share), Numbers.BlendAngle(angleBefore, angle, share));
    }
}
