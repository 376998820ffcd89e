namespace Brondelix.Engine;

// Where the body is, and where it is drawn. In steps its transform holds the one, in frames the other.
public sealed partial class RigidBody
{
    Vector2 position, positionBefore, drawnPosition;
    float angle, angleBefore, drawnAngle;

    Vector2 localPosition;             // under a parent that may move while the body is drawn elsewhere
    bool isDrawnElsewhere, isWriting;

    /// Always the body's own place, not the drawn one. Writing it moves the body at once; a move that is due begins there.
    public Vector2 Position
    {
        get => isInPlay ? position : Transform.Position.Flat();
        set
        {
            if (goal is { } end) goal = end + value - position;
            isWriting = true;                    // the bodies below follow, this one knows better than its transform
            Transform.Position = value.At(Transform.Position.Z);
            isWriting = false;
            if (isInPlay && (value != position || isDrawnElsewhere)) Jump(value, angle);
        }
    }

    /// Degrees; a full turn more is 360 more.
    public float Angle
    {
        get => isInPlay ? angle : Transform.Angle;
        set
        {
            isWriting = true;
            Transform.Angle = value;
            isWriting = false;
            if (isInPlay && (value != angle || isDrawnElsewhere)) Jump(position, value);
        }
    }

    /// The body is somewhere else in no time: nothing in between is met, and there is nothing to blend.
    void Jump(Vector2 to, float turnedTo)
    {
        position = positionBefore = to;
        angle = angleBefore = turnedTo;
        if (isDrawnElsewhere) ShowOwnPose();
        (drawnPosition, drawnAngle) = (to, turnedTo);
        Jumped();
    }

    void Jumped()
    {
        if (!IsSimulated) return;
        TellColliders(Collider.Stale.Pose);
        WakeWithNeighbours();
        Physics.World.Await(this);
    }

    internal override void PlaceChanged(Transform written, Moved parts)
    {
        if ((parts & Moved.Scale) != 0) weightIsStale = true;
        if (isWriting || parts == Moved.Depth) return;
        if (Transform.ShownFor is { } shown)
        {
            if (ReferenceEquals(shown, this)) return;
            if (IsSimulated && kind == BodyKind.Dynamic)
            {
                Physics.World.Displaced(this);      // a body above moved by itself: this one goes its own way
                return;
            }
            if (Physics.World.IsBlending) return;   // the body above is only drawn elsewhere
        }
        if (ReferenceEquals(written, Transform) && (parts & Moved.Parent) == 0) TakeWrite(parts);
        else FollowParent();
    }

    // Each part that was written ends its blend.
    void TakeWrite(Moved parts)
    {
        if ((parts & Moved.Plane) != 0) position = positionBefore = drawnPosition = Transform.Position.Flat();
        if ((parts & Moved.Turn) != 0)
        {
            drawnAngle = Transform.Angle;
            angle = angleBefore = angle + Angles.Between(angle, drawnAngle);
        }
        if ((parts & (Moved.Plane | Moved.Turn)) != 0) Jumped();
    }

    void FollowParent()
    {
        var shown = Transform.Position.Flat();
        var to = isDrawnElsewhere && Transform.parent is { } parent ? parent.PointToWorld(localPosition.At(0)).Flat() : shown;
        float shownAngle = Transform.Angle, turn = Angles.Between(drawnAngle, shownAngle);
        if ((shown - drawnPosition).LengthSquared() < 1e-8f && MathF.Abs(turn) < 1e-3f) return;     // only rounding
        position = positionBefore = to;
        angle = angleBefore = angle + turn;
        (drawnPosition, drawnAngle) = (shown, shownAngle);
        Jumped();
    }

    void TakePose()
    {
        position = positionBefore = drawnPosition = Transform.Position.Flat();
        angle = angleBefore = drawnAngle = Transform.Angle;
        isDrawnElsewhere = false;
    }

    void Draw(Vector2 at, float turnedTo)
    {
        if (at == drawnPosition && turnedTo == drawnAngle) return;
        bool turns = turnedTo != drawnAngle;
        (drawnPosition, drawnAngle) = (at, turnedTo);
        Transform.Show(this, at, turnedTo, turns);
    }

    /// After a body above was drawn elsewhere.
    internal void DrawAgain() => Transform.Show(this, drawnPosition, drawnAngle, true);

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
        if (!smooth || !HasMoved) return;
        if (Transform.parent is { } parent) localPosition = parent.PointToLocal(position.At(0)).Flat();
        isDrawnElsewhere = true;
        Draw(Vector2.Lerp(positionBefore, position, share), Numbers.BlendAngle(angleBefore, angle, share));
    }
}
