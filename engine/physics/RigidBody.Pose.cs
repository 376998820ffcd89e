namespace Brondelix.Engine;

// Where the body really is, and where it is drawn. Its transform has the real pose in physics steps, and the drawn one in frames.
public sealed partial class RigidBody
{
    Vector2 position, positionBefore, drawnPosition;
    float angle, angleBefore, drawnAngle;

    Vector2 localPosition;             // place relative to the parent, because the parent may move while the body is drawn between two steps
    bool isDrawnElsewhere, isWritingPose;

    /// The body's real place, not the drawn one. Writing it moves the body at once, and shifts the goal of a waiting `MoveTo` just as far.
    public Vector2 Position
    {
        get => isInPlay ? position : Transform.Position.Flat();
        set
        {
            if (goal is { } end) goal = end + value - position;
            isWritingPose = true;                // makes this body ignore its own change of the transform; bodies on child objects still follow the change
            Transform.Position = value.WithZ(Transform.Position.Z);
            isWritingPose = false;
            if (isInPlay && (value != position || isDrawnElsewhere)) Jump(value, angle);
        }
    }

    /// Degrees. Full turns count too, 360 for each.
    public float Angle
    {
        get => isInPlay ? angle : Transform.Angle;
        set
        {
            isWritingPose = true;
            Transform.Angle = value;
            isWritingPose = false;
            if (isInPlay && (value != angle || isDrawnElsewhere)) Jump(position, value);
        }
    }

    /// Puts the body somewhere else at once. It touches nothing on the way, and isn't drawn in between.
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
        if (!IsInSimulation) return;
        MarkCollidersStale(Collider.Stale.Pose);
        WakeWithNeighbours();
        Physics.World.Enqueue(this);
    }

    internal override void OnPlaceChanged(Transform written, TransformChange parts)
    {
        if ((parts & TransformChange.Scale) != 0) isMassStale = true;
        if (isWritingPose || parts == TransformChange.Depth) return;
        if (Transform.BodyBeingDrawn is { } shown)
        {
            if (ReferenceEquals(shown, this)) return;
            if (IsInSimulation && kind == BodyKind.Dynamic)
            {
                Physics.World.AddDisplaced(this);   // a parent's body has dragged this object along, but the object is put back later
                return;
            }
            if (Physics.World.IsInterpolating) return; // the parent's body is only drawn between two steps: nothing has really moved
        }
        if (ReferenceEquals(written, Transform) && (parts & TransformChange.Parent) == 0) ReadWrittenPose(parts);
        else FollowParent();
    }

    // If code writes the place or the angle, that value is no longer blended between two steps.
    void ReadWrittenPose(TransformChange parts)
    {
        if ((parts & TransformChange.Plane) != 0) position = positionBefore = drawnPosition = Transform.Position.Flat();
        if ((parts & TransformChange.Turn) != 0)
        {
            drawnAngle = Transform.Angle;
            angle = angleBefore = angle + Angles.ShortestTurn(angle, drawnAngle);
        }
        if ((parts & (TransformChange.Plane | TransformChange.Turn)) != 0) Jumped();
    }

    void FollowParent()
    {
        var shown = Transform.Position.Flat();
        var to = isDrawnElsewhere && Transform.parent is { } parent ? parent.PointToWorld(localPosition.WithZ(0)).Flat() : shown;
        float shownAngle = Transform.Angle, turn = Angles.ShortestTurn(drawnAngle, shownAngle);
        if ((shown - drawnPosition).LengthSquared() < 1e-8f && MathF.Abs(turn) < 1e-3f) return;     // only rounding
        position = positionBefore = to;
        angle = angleBefore = angle + turn;
        (drawnPosition, drawnAngle) = (shown, shownAngle);
        Jumped();
    }

    void ReadPose()
    {
        position = positionBefore = drawnPosition = Transform.Position.Flat();
        angle = angleBefore = drawnAngle = Transform.Angle;
        isDrawnElsewhere = false;
    }

    void ShowPose(Vector2 at, float turnedTo)
    {
        if (at == drawnPosition && turnedTo == drawnAngle) return;
        bool turns = turnedTo != drawnAngle;
        (drawnPosition, drawnAngle) = (at, turnedTo);
        Transform.Show(this, at, turnedTo, turns);
    }

    /// Call it after a parent's body was drawn in another pose: draws this body where it was before.
    internal void RestoreDrawnPose() => Transform.Show(this, drawnPosition, drawnAngle, true);

    internal void ShowOwnPose()
    {
        isDrawnElsewhere = false;
        ShowPose(position, angle);
    }

    /// Called before a physics step: gives the transform the body's real pose again.
    internal void EndInterpolation()
    {
        if (isDrawnElsewhere) ShowOwnPose();
    }

    /// Called once a frame: draws an interpolated body between its poses in the last two physics steps.
    internal void Interpolate(float share)
    {
        if (!interpolated || !HasMoved) return;
        if (Transform.parent is { } parent) localPosition = parent.PointToLocal(position.WithZ(0)).Flat();
        isDrawnElsewhere = true;
        ShowPose(Vector2.Lerp(positionBefore, position, share), Numbers.BlendAngle(angleBefore, angle, share));
    }
}
