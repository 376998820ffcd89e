using nkast.Aether.Physics2D;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Brondelix.Engine;

/// All bodies and colliders in play, and the step that moves them. There is only one world at a time,
/// because the solver library shares state between its worlds.
internal sealed partial class PhysicsWorld
{
    const int CollidersPerGround = 64;          // colliders without a body that share one solver body

    readonly World solver = new();
    readonly Body anchor = new();               // a body that never moves, for joints and rails
    readonly BoundsTree solids = new(), triggers = new();
    readonly Meetings meetings = new();
    readonly SurfaceRules rules;

    readonly List<RigidBody> bodies = new();            // simulated bodies that can move
    readonly List<RigidBody> bodiesWithNewPose = new(); // bodies whose pose has changed since the last step
    readonly List<RigidBody> displaced = new();
    readonly List<Joint> pendingJoints = new();         // joints that are added once the solver has both of their bodies
    readonly List<Collider> changed = new();            // colliders changed since the last query or step
    readonly List<Collider> moved = new();              // colliders moved since the last step
    Body? ground;
    int collidersOnGround;

    public PhysicsWorld()
    {
        Settings.ContinuousPhysics = false;             // off, because it allocates memory and stops characters at seams; `PreventTunnelling` replaces it
        Settings.UseConvexHullPolygons = false;         // keeps our points in order
        rules = new(this, meetings);
        solver.ContactManager.ContactFilter = (a, b) => CanMeet((Collider)a.Tag, (Collider)b.Tag);
        solver.ContactManager.PreSolve = rules.DecideContact;
        solver.Gravity = default;
        solver.Add(anchor);
    }

    /// Number of physics steps so far.
    public int StepNumber { get; private set; }

    public List<Meeting> AllMeetings => meetings.All;

    /// How long the solver took for the last step, in ticks of the system's stopwatch. These can be longer or shorter than the ticks of a `TimeSpan`.
    public long SolverTicks => solver.UpdateTime.Ticks;

    // ---- bodies and joints

    public Body MakeBody()
    {
        var body = new Body { IgnoreGravity = true, Enabled = false };
        solver.Add(body);
        return body;
    }

    public void Remove(Body body)
    {
        if (body.World == solver) solver.Remove(body);
    }

    public SolverJoint MakeRail(Body body, Vector2 axis, bool keepsAngle)
    {
        var along = new nkast.Aether.Physics2D.Common.Vector2(axis.X, axis.Y);
        SolverJoint rail = keepsAngle
            ? new PrismaticJoint(anchor, body, body.WorldCenter, along, true)
            : new WheelJoint(anchor, body, body.WorldCenter, along, true) { Frequency = 0 };
        rail.CollideConnected = true;
        solver.Add(rail);
        return rail;
    }

    public void Add(SolverJoint joint) => solver.Add(joint);

    public void Remove(SolverJoint joint)
    {
        if (joint.World is not null) solver.Remove(joint);       // otherwise it was removed with one of its bodies
    }

    public void Enqueue(Joint joint) => pendingJoints.Add(joint);

    public Body Anchor => anchor;

    /// Adds a body to those that a step moves, or removes it.
    public void List(RigidBody body, bool moves)
    {
        if (moves == body.Index >= 0) return;
        if (moves)
        {
            body.Index = bodies.Count;
            bodies.Add(body);
            return;
        }
        var last = bodies[^1];
        bodies[body.Index] = last;
        last.Index = body.Index;
        bodies.RemoveAt(bodies.Count - 1);
        body.Index = -1;
    }

    public void Enqueue(RigidBody body)
    {
        if (body.IsPosePending) return;
        body.IsPosePending = true;
        bodiesWithNewPose.Add(body);
    }

    public void Enqueue(Collider collider) => changed.Add(collider);

    public void AddDisplaced(RigidBody body) => displaced.Add(body);

    // ---- a step

    public void Step()
    {
        StepNumber++;
        ApplyChanges();
        foreach (var body in bodiesWithNewPose) body.SendPoseToSolver();
        bodiesWithNewPose.Clear();
        anchor.SetTransform(default, 0);            // makes the solver look for new contacts of the shapes that moved
        pendingJoints.RemoveAll(static joint => joint.TryConnect());
        foreach (var body in bodies) body.BeginStep(Physics.Gravity);

        solver.Step(Clock.Step);

        foreach (var body in bodies)
            if (body.EndStep()) MoveColliders(body);
        PreventTunnelling();
        foreach (var body in bodies)
            if (body.HasMoved) body.ShowOwnPose();
        RestoreDisplacedPoses();
        ApplyChanges();                             // updates everything below the moved bodies in the hierarchy

        ReadTriggers();
        meetings.FindChanges(StepNumber);
        ClearMovedColliders();
        meetings.CallContactHooks();
    }

    void MoveColliders(RigidBody body)
    {
        StepMotion? stride = body.Kind == BodyKind.Dynamic ? body.LastMotion : null;
        foreach (var collider in body.colliders)
            if (collider.isInWorld) Place(collider, collider.IsTrigger ? null : stride);
    }

    /// Whether objects are being moved only for drawing, to places between two physics steps. Their bodies don't really move.
    public bool IsInterpolating { get; private set; }

    public void EndInterpolation()
    {
        IsInterpolating = true;
        foreach (var body in bodies) body.EndInterpolation();
        RestoreDisplacedPoses();
        IsInterpolating = false;
    }

    public void Interpolate(float share)
    {
        IsInterpolating = true;
        foreach (var body in bodies) body.Interpolate(share);
        RestoreDisplacedPoses();
        IsInterpolating = false;
    }

    void RestoreDisplacedPoses()
    {
        for (int i = 0; i < displaced.Count; i++) displaced[i].RestoreDrawnPose(); // this may displace bodies on child objects too
        displaced.Clear();
    }

    public void BeforeDestroy(EngineObject target)
    {
        if (meetings.All.Count == 0) return;
        if (target is Collider collider) meetings.End(collider);
        else if (target is SceneObject root) EndMeetingsInTree(root);
    }

    void EndMeetingsInTree(SceneObject at)
    {
        for (int i = 0; i < at.components.Count; i++)
            if (at.components[i] is Collider { meetings.Count: > 0 } collider) meetings.End(collider);
        for (int i = 0; i < at.Transform.ChildCount; i++) EndMeetingsInTree(at.Transform.Child(i).Object);
    }
}
