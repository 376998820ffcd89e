namespace Brondelix.Engine;

// How a collider follows its object and its body. Changes are only noted at first; the next query or step applies them.
public abstract partial class Collider
{
    [Flags]
    internal enum Stale
    {
        None = 0,
        Pose = 1,           // the body moved
        Shape = 2,          // the shape, or its place on the body, changed
        Membership = 4,     // it may have appeared or gone, or changed its kind or its body
    }

    internal readonly ColliderFigure figure = new();
    internal readonly List<Meeting> meetings = new(0);
    internal HashSet<Collider>? ignored;
    internal PlatformEffector? platform;
    internal RigidBody? body;
    internal SolverShape? solverShape;      // its shape in the solver
    internal int[] treeIndexes = [];        // its pieces in the search tree
    internal Stale stale;
    internal bool isInWorld, isInTriggers, hasMoved;
    bool isInPlay;

    /// Writes the shape, scaled and turned into the space of its body.
    private protected abstract void WriteShape(ColliderFigure figure, in Matrix3x2 toBody);

    internal bool IsInPlay => isInPlay;

    internal override void JoinPlay()
    {
        isInPlay = true;
        platform = Object.Get<PlatformEffector>() is { HasJoinedPlay: true } found ? found : null;
        Transform.AddWatcher(this);
        JoinNearestBody();
        Changed(Stale.Membership | Stale.Shape);
    }

    internal override void LeavePlay()
    {
        isInPlay = false;
        BreakMeetings();
        Transform.RemoveWatcher(this);
        if (body != null) body.colliders.Remove(this);
        body = null;
        Changed(Stale.Membership);
    }

    internal override void OnRemoved()
    {
        if (solverShape is not null) Physics.World.Remove(solverShape);
        if (ignored is null) return;
        foreach (var other in ignored) other.ignored!.Remove(this);
        ignored = null;
    }

    /// Call it when the collider is switched off, even if only for a moment.
    /// In the next physics step, everything that touched the collider gets a call of `OnTriggerExit` or `OnCollisionExit`.
    internal void BreakMeetings()
    {
        foreach (var meeting in meetings) meeting.IsInterrupted = true;
    }

    /// Call it when the collider has moved: triggers must check again whether they still touch it.
    internal void RecheckMeetings()
    {
        foreach (var meeting in meetings) meeting.NeedsRecheck = true;
    }

    internal override void OnLayerChanged() => Changed(Stale.Membership);

    internal override void OnPlaceChanged(Transform written, TransformChange parts)
    {
        if (parts == TransformChange.Depth || Transform.BodyBeingDrawn != null) return;
        if ((parts & TransformChange.Parent) != 0) JoinNearestBody();
        bool sitsDifferently = body == null || (parts & (TransformChange.Scale | TransformChange.Parent)) != 0
            || !ReferenceEquals(written, body.Transform) && written.IsWithin(body.Transform);
        if (sitsDifferently) Changed(Stale.Shape);
    }

    /// Joins the nearest body, on its own object or on a parent.
    internal void JoinNearestBody()
    {
        var nearest = FindBody();
        if (ReferenceEquals(nearest, body)) return;
        if (body != null) body.colliders.Remove(this);
        body = nearest;
        if (body != null) body.colliders.Add(this);
        SceneObject.ComponentHooksVersion++;
        Changed(Stale.Membership | Stale.Shape);
    }

    RigidBody? FindBody()
    {
        for (Transform? at = Transform; at != null; at = at.parent)
            foreach (var component in at.Object.components)
                if (component is RigidBody { IsRemoved: false } found) return found;
        return null;
    }

    private protected void Changed() => Changed(Stale.Shape);

    internal void Changed(Stale what)
    {
        if (!isInPlay && !isInWorld) return;
        if (stale == Stale.None) Physics.World.Enqueue(this);
        stale |= what;
    }

    /// Updates this collider's geometry only, not the whole physical world.
    internal void UpdateFigure()
    {
        if (isInPlay && stale == Stale.None) return;
        if (!isInPlay || (stale & (Stale.Shape | Stale.Membership)) != 0) Reshape();
        Place();
    }

    internal void Reshape()
    {
        var owner = Body;
        var toBody = owner == null ? ToPlane(Transform.Matrix) : MatrixToBody(owner.Transform);
        WriteShape(figure, toBody);
    }

    internal void Place()
    {
        var owner = Body;
        if (owner == null) figure.Place(default, 0);
        else figure.Place(owner.Position, owner.Angle);
    }

    // Doesn't use the place of the body's transform: between two physics steps, that is where the body is drawn, not where it really is.
    Matrix3x2 MatrixToBody(Transform owner)
    {
        var toBody = Matrix3x2.Identity;
        for (var at = Transform; !ReferenceEquals(at, owner); at = at.parent!) toBody *= ToPlane(at.LocalMatrix);
        if (owner.parent == null) return toBody * Matrix3x2.CreateScale(owner.LocalScale.X, owner.LocalScale.Y);
        var scale = ToPlane(owner.Matrix);
        scale.Translation = default;
        return toBody * scale * Matrix3x2.CreateRotation(-owner.Angle * Angles.ToRadians);
    }

    static Matrix3x2 ToPlane(in Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42);
}
