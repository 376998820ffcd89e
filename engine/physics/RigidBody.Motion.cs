using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Brondelix.Engine;

// How the body moves. Drag follows a law of our own; the solver only keeps solid things apart and joints together.
public sealed partial class RigidBody
{
    const float HeavyMass = 1e8f;                                   // the solver's mass for a body that nothing may move
    const float MostTurnPerStep = 85;                               // degrees in a physics step
    const float PositionTolerance = 1e-5f, AngleTolerance = 1e-6f;  // units and radians by which a body may move in the solver and still count as at rest

    internal readonly List<Collider> colliders = new(1);
    internal Body? solverBody;
    bool isInPlay, isMassStale = true;
    Vector2 velocity, force, center;
    float angularVelocity, torque, inertia = 1; // `angularVelocity` counts in degrees, `torque` and `inertia` in radians
    Vector2? goal;
    float? goalAngle;
    float excessMoveFactor = 1;                 // how many times longer this step's movement is than the solver allows
    nkast.Aether.Physics2D.Common.Vector2 lastSolverVelocity;
    float lastSolverAngularVelocity, lastSolverAngle;
    nkast.Aether.Physics2D.Dynamics.Joints.Joint? rail;

    internal bool IsRemoved { get; private set; }
    internal bool IsInSimulation => isInPlay && simulated;
    internal Vector2 VelocityBeforeStep { get; private set; }   // velocity that was given to the solver
    internal int Index = -1;                                    // in the world's list of bodies
    internal bool IsPosePending;                                // the next step must pass its pose to the solver
    internal StepMotion LastMotion { get; private set; }
    internal bool HasMoved => position != positionBefore || angle != angleBefore;

    bool TakesForces => kind == BodyKind.Dynamic && simulated;

    /// Velocity of the centre of mass, in units a second.
    public Vector2 Velocity
    {
        get => velocity;
        set
        {
            if (kind == BodyKind.Static) return;
            velocity = value;
            if (value != Vector2.Zero) WakeUp();
        }
    }

    /// Degrees a second.
    public float AngularVelocity
    {
        get => angularVelocity;
        set
        {
            if (kind == BodyKind.Static) return;
            angularVelocity = value;
            if (value != 0) WakeUp();
        }
    }

    /// Moves the body there in the next step. Only a dynamic body is stopped by solid things in the way. The velocity stays as it was.
    public void MoveTo(Vector2 position)
    {
        if (kind == BodyKind.Static) return;
        goal = position;
        WakeUp();
    }

    /// Turns the short way, in the next step.
    public void TurnTo(float angle)
    {
        if (kind == BodyKind.Static) return;
        float turn = Angles.ShortestTurn(Angle, angle);
        if ((frozen & Freeze.Rotation) != 0 || MathF.Abs(turn) > MostTurnPerStep) Angle += turn; // the solver can't turn a body that is frozen, nor one that turns this far
        else goalAngle = angle;
        WakeUp();
    }

    /// Adds a steady push for the next step. All pushes add up.
    public void AddForce(Vector2 force)
    {
        if (!TakesForces) return;
        this.force += force;
        WakeUp();
    }

    public void AddForceAt(Vector2 force, Vector2 point)
    {
        AddForce(force);
        AddTorque(Convex.Cross(point - WorldCenter, force));
    }

    public void AddTorque(float torque)
    {
        if (!TakesForces) return;
        this.torque += torque;
        WakeUp();
    }

    /// Changes the velocity at once, like a knock.
    public void AddImpulse(Vector2 impulse)
    {
        if (TakesForces) Velocity += impulse / mass;
    }

    public void AddImpulseAt(Vector2 impulse, Vector2 point)
    {
        AddImpulse(impulse);
        AddAngularImpulse(Convex.Cross(point - WorldCenter, impulse));
    }

    public void AddAngularImpulse(float impulse)
    {
        if (!TakesForces) return;
        UpdateMass();
        AngularVelocity += impulse / inertia * Angles.ToDegrees;
    }

    /// Velocity of the body at this point of the world.
    public Vector2 VelocityAt(Vector2 point)
    {
        var arm = point - WorldCenter;
        return velocity + new Vector2(-arm.Y, arm.X) * (angularVelocity * Angles.ToRadians);
    }

    public bool IsAsleep => solverBody is { Awake: false };

    public void WakeUp()
    {
        if (solverBody is { Awake: false }) solverBody.Awake = true;
    }

    /// Lets the body lie still until something moves it.
    public void FallAsleep()
    {
        if (solverBody is null || kind == BodyKind.Static) return;
        solverBody.Awake = false;
        (velocity, angularVelocity) = (default, 0);
    }

    Vector2 WorldCenter
    {
        get
        {
            UpdateMass();
            return Position + Rotate(center, Angle);
        }
    }

    static Vector2 Rotate(Vector2 v, float degrees) => v == Vector2.Zero ? v : Vector2.Transform(v, Matrix3x2.CreateRotation(degrees * Angles.ToRadians));

    internal Vector2 Scaled(Vector2 local) => local * Transform.WorldScale.Flat();

    // ---- being added, switched on, switched off and removed

    internal override void OnAdded()
    {
        if (Object.InPlay) BindColliders();
    }

    internal override void JoinPlay()
    {
        isInPlay = true;
        ReadPose();
        Transform.AddWatcher(this);
        UpdateSolverBody();
    }

    internal override void LeavePlay()
    {
        Transform.RemoveWatcher(this);
        isInPlay = false;
        velocity = force = default;
        angularVelocity = torque = 0;
        goal = null;
        goalAngle = null;
        UpdateSolverBody();
    }

    internal override void OnRemoved()
    {
        IsRemoved = true;
        foreach (var collider in colliders.ToArray()) collider.JoinNearestBody();
        if (solverBody is not null) Physics.World.Remove(solverBody);
        solverBody = null;
        rail = null;
    }

    // Takes over the colliders on child objects that had no body before, or belonged to a parent's body.
    void BindColliders()
    {
        foreach (var collider in Object.GetAllBelow<Collider>(true))
            if (collider.IsInPlay) collider.JoinNearestBody();
    }

    /// Updates the solver after the body was switched on or off, or after its `Kind` has changed.
    void UpdateSolverBody()
    {
        if (isInPlay && solverBody is null)
        {
            solverBody = Physics.World.MakeBody();
            solverBody.Tag = this;
            UpdateRail();
        }
        if (solverBody is null) return;
        bool wasThere = solverBody.Enabled;
        if (wasThere && !IsInSimulation)
            foreach (var collider in colliders) collider.BreakMeetings();
        solverBody.BodyType = kind switch { BodyKind.Dynamic => BodyType.Dynamic, BodyKind.Kinematic => BodyType.Kinematic, _ => BodyType.Static };
        solverBody.Enabled = IsInSimulation;
        if (kind == BodyKind.Static) (velocity, angularVelocity) = (default, 0);
        isMassStale = true;
        Physics.World.List(this, IsInSimulation && kind != BodyKind.Static);
        MarkCollidersStale(Collider.Stale.Membership);
        if (IsInSimulation) Jumped();
    }

    void MarkCollidersStale(Collider.Stale what)
    {
        foreach (var collider in colliders) collider.Changed(what);
    }

    void WakeWithNeighbours()
    {
        if (solverBody is null) return;
        if (kind != BodyKind.Static) solverBody.Awake = true;
        for (var edge = solverBody.ContactList; edge is not null; edge = edge.Next) edge.Other.Awake = true;
    }

    // ---- weight

    internal void MarkMassStale() => isMassStale = true;

    void UpdateMass()
    {
        if (!isMassStale) return;
        isMassStale = solverBody is null;
        float area = 0, moment = 0;
        var middle = Vector2.Zero;
        foreach (var collider in colliders)
        {
            if (collider.IsTrigger) continue;
            collider.Reshape();
            float each = collider.figure.MeasureArea(out var at, out float turning);
            area += each;
            middle += at * each;
            moment += turning * each;
        }
        if (area > 0) middle /= area;
        center = hasOwnCenter ? Scaled(ownCenter) : middle;
        float spread = area > 0 ? moment / area - middle.LengthSquared() : 1;
        inertia = mass * Math.Max(spread + (center - middle).LengthSquared(), 1e-3f);
        if (solverBody is null || kind != BodyKind.Dynamic) return;

        solverBody.FixedRotation = (frozen & Freeze.Rotation) != 0;
        solverBody.LocalCenter = SolverUnits.In(center);
        solverBody.Mass = mass;
        if (!solverBody.FixedRotation) solverBody.Inertia = (inertia + mass * center.LengthSquared()) / (SolverUnits.Scale * SolverUnits.Scale);
        if ((frozen & Freeze.Position) == Freeze.Position) solverBody.Mass = HeavyMass;
    }

    /// A body with one frozen axis runs on a rail in the solver. If only its velocity were cleared, heavy bodies could push it aside.
    void UpdateRail()
    {
        if (solverBody is null) return;
        if (rail is not null) Physics.World.Remove(rail);
        rail = null;
        var axis = frozen & Freeze.Position;
        if (axis is Freeze.None or Freeze.Position) return;
        rail = Physics.World.MakeRail(solverBody, axis == Freeze.X ? Vector2.UnitY : Vector2.UnitX, (frozen & Freeze.Rotation) != 0);
    }

    // ---- a step

    /// Tells the solver the body's new pose after code has changed it.
    internal void SendPoseToSolver()
    {
        IsPosePending = false;
        if (!IsInSimulation) return;
        var at = SolverUnits.In(position);
        solverBody!.SetTransformIgnoreContacts(ref at, angle * Angles.ToRadians);
        lastSolverAngle = solverBody.Rotation;
        if (rail is not null) UpdateRail();
    }

    /// Called before the solver: forces, gravity and drag change the velocity.
    internal void BeginStep(Vector2 gravity)
    {
        (positionBefore, angleBefore) = (position, angle);
        LastMotion = default;
        UpdateMass();
        if (!solverBody!.Awake)
        {
            VelocityBeforeStep = default;
            lastSolverVelocity = default;
            lastSolverAngularVelocity = 0;
            excessMoveFactor = 1;
            return;
        }
        const float step = Clock.Step;
        if (kind == BodyKind.Dynamic)
        {
            if (goal is null) velocity = (velocity + step * (force / mass + gravity * gravityScale)) / (1 + step * drag);
            if (goalAngle is null) angularVelocity = (angularVelocity + step * torque / inertia * Angles.ToDegrees) / (1 + step * angularDrag);
            if ((frozen & Freeze.X) != 0) velocity.X = 0;
            if ((frozen & Freeze.Y) != 0) velocity.Y = 0;
            if ((frozen & Freeze.Rotation) != 0) angularVelocity = 0;
        }
        force = default;
        torque = 0;

        float turn = goalAngle is { } end ? Angles.ShortestTurn(angle, end) / step : angularVelocity;
        var move = velocity;
        if (goal is { } to)
        {
            move = (to + Rotate(center, angle + turn * step) - position - Rotate(center, angle)) / step;
            if ((frozen & Freeze.X) != 0) move.X = 0;
            if ((frozen & Freeze.Y) != 0) move.Y = 0;
        }
        VelocityBeforeStep = move;
        excessMoveFactor = Math.Max(1, move.Length() * step / SolverUnits.LongestMove);
        lastSolverVelocity = SolverUnits.In(move / excessMoveFactor);
        lastSolverAngularVelocity = turn * Angles.ToRadians;
        solverBody.SleepingAllowed = move == Vector2.Zero && turn == 0 || kind == BodyKind.Dynamic && solverBody.ContactList is not null;
        solverBody.LinearVelocity = lastSolverVelocity;
        solverBody.AngularVelocity = lastSolverAngularVelocity;
    }

    /// Called after the solver. Returns whether the body moved.
    internal bool EndStep()
    {
        var at = SolverUnits.Out(solverBody!.Position);
        if (excessMoveFactor > 1) at = position + (at - position) * excessMoveFactor;
        if (!solverBody.Awake) (velocity, angularVelocity) = (default, 0);
        else
        {
            if (goal is null && solverBody.LinearVelocity != lastSolverVelocity) velocity = SolverUnits.Out(solverBody.LinearVelocity) * excessMoveFactor;
            if (goalAngle is null && solverBody.AngularVelocity != lastSolverAngularVelocity) angularVelocity = solverBody.AngularVelocity * Angles.ToDegrees;
        }
        goal = null;
        goalAngle = null;
        bool hasTurned = MathF.Abs(solverBody.Rotation - lastSolverAngle) > AngleTolerance;
        if ((at - position).LengthSquared() < PositionTolerance * PositionTolerance && !hasTurned) return false;
        position = at;
        if (hasTurned) angle = solverBody.Rotation * Angles.ToDegrees;
        lastSolverAngle = solverBody.Rotation;
        if (excessMoveFactor > 1) CorrectSolverPose();
        var middle = position + Rotate(center, angle);
        LastMotion = new(middle, middle - positionBefore - Rotate(center, angleBefore), (angle - angleBefore) * Angles.ToRadians);
        return true;
    }

    /// Cuts the last movement short after this share, because something was in the way. The solver handles the collision in the next step.
    internal void ShortenLastMotion(float share)
    {
        if (!HasMoved) return;
        LastMotion = LastMotion.FirstPart(share);
        angle = angleBefore + (angle - angleBefore) * share;
        position = LastMotion.Center - Rotate(center, angle);
        CorrectSolverPose();
    }

    void CorrectSolverPose()
    {
        var at = SolverUnits.In(position);
        solverBody!.SetTransformIgnoreContacts(ref at, angle * Angles.ToRadians);
        lastSolverAngle = solverBody.Rotation;
    }

    /// Whether a joint lets this body and the other one pass through each other.
    internal bool HasNonCollidingJointTo(RigidBody other)
    {
        for (var edge = solverBody!.JointList; edge is not null; edge = edge.Next)
            if (edge.Other == other.solverBody && !edge.Joint.CollideConnected) return true;
        return false;
    }
}
