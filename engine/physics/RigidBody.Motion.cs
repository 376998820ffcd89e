using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Brondelix.Engine;

// How the body moves. Drag follows a law of our own; the solver only keeps solid things apart and joints together.
public sealed partial class RigidBody
{
    const float HeavyMass = 1e8f;               // mass in the solver of a body that nothing may move
    const float MostTurn = 85;                  // degrees in a physics step
    const float Tremble = 1e-5f, TurnTremble = 1e-6f;       // movement and turn of resting bodies in the solver that are too small to count

    internal readonly List<Collider> colliders = new(1);
    internal Body? solver;
    bool isInPlay, weightIsStale = true;
    Vector2 velocity, force, center;
    float spin, torque, inertia = 1;            // spin in degrees a second; the inertia is meant for radians
    Vector2? goal;
    float? goalAngle;
    float stretch = 1;                          // how many times longer this step's movement is than the solver allows
    nkast.Aether.Physics2D.Common.Vector2 givenVelocity;
    float givenSpin, givenAngle;
    nkast.Aether.Physics2D.Dynamics.Joints.Joint? rail;

    internal bool HasGone { get; private set; }
    internal bool IsSimulated => isInPlay && simulated;
    internal Vector2 SpeedBefore { get; private set; }      // velocity that was given to the solver
    internal int Index = -1;                                // in the world's list of bodies
    internal bool Waits;                                    // the next step must pass its pose to the solver
    internal Stride LastStride { get; private set; }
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
    public float Spin
    {
        get => spin;
        set
        {
            if (kind == BodyKind.Static) return;
            spin = value;
            if (value != 0) WakeUp();
        }
    }

    /// Moves the body there in the next step, unless something solid is in the way. Its velocity stays as it was.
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
        float turn = Angles.Between(Angle, angle);
        if ((frozen & Freeze.Rotation) != 0 || MathF.Abs(turn) > MostTurn) Angle += turn;       // more than the solver can do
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
        AddSpinImpulse(Convex.Cross(point - WorldCenter, impulse));
    }

    public void AddSpinImpulse(float impulse)
    {
        if (!TakesForces) return;
        Weigh();
        Spin += impulse / inertia * Angles.ToDegrees;
    }

    /// Velocity of the body at this point of the world.
    public Vector2 VelocityAt(Vector2 point)
    {
        var arm = point - WorldCenter;
        return velocity + new Vector2(-arm.Y, arm.X) * (spin * Angles.ToRadians);
    }

    public bool IsAsleep => solver is { Awake: false };

    public void WakeUp()
    {
        if (solver is { Awake: false }) solver.Awake = true;
    }

    /// Lets the body lie still until something moves it.
    public void FallAsleep()
    {
        if (solver is null || kind == BodyKind.Static) return;
        solver.Awake = false;
        (velocity, spin) = (default, 0);
    }

    Vector2 WorldCenter
    {
        get
        {
            Weigh();
            return Position + Turned(center, Angle);
        }
    }

    static Vector2 Turned(Vector2 v, float degrees) => v == Vector2.Zero ? v : Vector2.Transform(v, Matrix3x2.CreateRotation(degrees * Angles.ToRadians));

    internal Vector2 Scaled(Vector2 local) => local * Transform.WorldScale.Flat();

    // ---- coming and going

    internal override void Added()
    {
        if (Object.InPlay) TakeColliders();
    }

    internal override void JoinPlay()
    {
        isInPlay = true;
        TakePose();
        Transform.Watch(this);
        Rejoin();
    }

    internal override void LeavePlay()
    {
        Transform.Unwatch(this);
        isInPlay = false;
        velocity = force = default;
        spin = torque = 0;
        goal = null;
        goalAngle = null;
        Rejoin();
    }

    internal override void Removed()
    {
        HasGone = true;
        foreach (var collider in colliders.ToArray()) collider.Bind();
        if (solver is not null) Physics.World.Forget(solver);
        solver = null;
        rail = null;
    }

    // Takes over the colliders below that belonged to no body, or to one further up, before this one was added.
    void TakeColliders()
    {
        foreach (var collider in Object.GetAllBelow<Collider>(true))
            if (collider.IsBound) collider.Bind();
    }

    /// Updates the solver after a switch or a change of kind.
    void Rejoin()
    {
        if (isInPlay && solver is null)
        {
            solver = Physics.World.MakeBody();
            solver.Tag = this;
            HoldBack();
        }
        if (solver is null) return;
        bool wasThere = solver.Enabled;
        if (wasThere && !IsSimulated)
            foreach (var collider in colliders) collider.BreakMeetings();
        solver.BodyType = kind switch { BodyKind.Dynamic => BodyType.Dynamic, BodyKind.Kinematic => BodyType.Kinematic, _ => BodyType.Static };
        solver.Enabled = IsSimulated;
        if (kind == BodyKind.Static) (velocity, spin) = (default, 0);
        weightIsStale = true;
        Physics.World.List(this, IsSimulated && kind != BodyKind.Static);
        TellColliders(Collider.Stale.Standing);
        if (IsSimulated) Jumped();
    }

    void TellColliders(Collider.Stale what)
    {
        foreach (var collider in colliders) collider.Changed(what);
    }

    void WakeWithNeighbours()
    {
        if (solver is null) return;
        if (kind != BodyKind.Static) solver.Awake = true;
        for (var edge = solver.ContactList; edge is not null; edge = edge.Next) edge.Other.Awake = true;
    }

    // ---- weight

    internal void ChangeWeight() => weightIsStale = true;

    void Weigh()
    {
        if (!weightIsStale) return;
        weightIsStale = solver is null;
        float area = 0, moment = 0;
        var middle = Vector2.Zero;
        foreach (var collider in colliders)
        {
            if (collider.IsTrigger) continue;
            collider.Reshape();
            float each = collider.figure.Weigh(out var at, out float turning);
            area += each;
            middle += at * each;
            moment += turning * each;
        }
        if (area > 0) middle /= area;
        center = hasOwnCenter ? Scaled(ownCenter) : middle;
        float spread = area > 0 ? moment / area - middle.LengthSquared() : 1;
        inertia = mass * Math.Max(spread + (center - middle).LengthSquared(), 1e-3f);
        if (solver is null || kind != BodyKind.Dynamic) return;

        solver.FixedRotation = (frozen & Freeze.Rotation) != 0;
        solver.LocalCenter = Solver.In(center);
        solver.Mass = mass;
        if (!solver.FixedRotation) solver.Inertia = (inertia + mass * center.LengthSquared()) / (Solver.Scale * Solver.Scale);
        if ((frozen & Freeze.Position) == Freeze.Position) solver.Mass = HeavyMass;
    }

    /// A body with one frozen axis runs on a rail in the solver. If only its velocity were cleared, heavy bodies could push it aside.
    void HoldBack()
    {
        if (solver is null) return;
        if (rail is not null) Physics.World.Forget(rail);
        rail = null;
        var axis = frozen & Freeze.Position;
        if (axis is Freeze.None or Freeze.Position) return;
        rail = Physics.World.MakeRail(solver, axis == Freeze.X ? Vector2.UnitY : Vector2.UnitX, (frozen & Freeze.Rotation) != 0);
    }

    // ---- a step

    /// Passes a pose that code has written to the solver.
    internal void GivePose()
    {
        Waits = false;
        if (!IsSimulated) return;
        var at = Solver.In(position);
        solver!.SetTransformIgnoreContacts(ref at, angle * Angles.ToRadians);
        givenAngle = solver.Rotation;
        if (rail is not null) HoldBack();
    }

    /// Called before the solver: forces, gravity and drag change the velocity.
    internal void BeginStep(Vector2 gravity)
    {
        (positionBefore, angleBefore) = (position, angle);
        LastStride = default;
        Weigh();
        if (!solver!.Awake)
        {
            SpeedBefore = default;
            givenVelocity = default;
            givenSpin = 0;
            stretch = 1;
            return;
        }
        const float step = Clock.Step;
        if (kind == BodyKind.Dynamic)
        {
            if (goal is null) velocity = (velocity + step * (force / mass + gravity * gravityScale)) / (1 + step * drag);
            if (goalAngle is null) spin = (spin + step * torque / inertia * Angles.ToDegrees) / (1 + step * angularDrag);
            if ((frozen & Freeze.X) != 0) velocity.X = 0;
            if ((frozen & Freeze.Y) != 0) velocity.Y = 0;
            if ((frozen & Freeze.Rotation) != 0) spin = 0;
        }
        force = default;
        torque = 0;

        float turn = goalAngle is { } end ? Angles.Between(angle, end) / step : spin;
        var move = velocity;
        if (goal is { } to)
        {
            move = (to + Turned(center, angle + turn * step) - position - Turned(center, angle)) / step;
            if ((frozen & Freeze.X) != 0) move.X = 0;
            if ((frozen & Freeze.Y) != 0) move.Y = 0;
        }
        SpeedBefore = move;
        stretch = Math.Max(1, move.Length() * step / Solver.LongestMove);
        givenVelocity = Solver.In(move / stretch);
        givenSpin = turn * Angles.ToRadians;
        solver.SleepingAllowed = move == Vector2.Zero && turn == 0 || kind == BodyKind.Dynamic && solver.ContactList is not null;
        solver.LinearVelocity = givenVelocity;
        solver.AngularVelocity = givenSpin;
    }

    /// Called after the solver. Returns whether the body moved.
    internal bool EndStep()
    {
        var at = Solver.Out(solver!.Position);
        if (stretch > 1) at = position + (at - position) * stretch;
        if (!solver.Awake) (velocity, spin) = (default, 0);
        else
        {
            if (goal is null && solver.LinearVelocity != givenVelocity) velocity = Solver.Out(solver.LinearVelocity) * stretch;
            if (goalAngle is null && solver.AngularVelocity != givenSpin) spin = solver.AngularVelocity * Angles.ToDegrees;
        }
        goal = null;
        goalAngle = null;
        bool hasTurned = MathF.Abs(solver.Rotation - givenAngle) > TurnTremble;
        if ((at - position).LengthSquared() < Tremble * Tremble && !hasTurned) return false;
        position = at;
        if (hasTurned) angle = solver.Rotation * Angles.ToDegrees;
        givenAngle = solver.Rotation;
        if (stretch > 1) PutBack();
        var middle = position + Turned(center, angle);
        LastStride = new(middle, middle - positionBefore - Turned(center, angleBefore), (angle - angleBefore) * Angles.ToRadians);
        return true;
    }

    /// Cuts the last movement short after this share, because something was in the way. The solver deals with that in the next step.
    internal void StopAfter(float share)
    {
        if (!HasMoved) return;
        LastStride = LastStride.Until(share);
        angle = angleBefore + (angle - angleBefore) * share;
        position = LastStride.Center - Turned(center, angle);
        PutBack();
    }

    void PutBack()
    {
        var at = Solver.In(position);
        solver!.SetTransformIgnoreContacts(ref at, angle * Angles.ToRadians);
        givenAngle = solver.Rotation;
    }

    /// Whether a joint between the two lets them pass through each other.
    internal bool IsTiedThrough(RigidBody other)
    {
        for (var edge = solver!.JointList; edge is not null; edge = edge.Next)
            if (edge.Other == other.solver && !edge.Joint.CollideConnected) return true;
        return false;
    }
}
