using nkast.Aether.Physics2D.Dynamics;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Ties the body of its object to another one, or to a point of the world. Everything can be changed while the joint exists.
public abstract class Joint : Behaviour
{
    [Stored] RigidBody? connectedBody;
    [Stored] Vector2 ownAnchor, otherAnchor;
    [Stored] bool isAnchored, collides;

    /// Null ties the body to the world.
    public RigidBody? ConnectedBody { get => connectedBody; set { connectedBody = value; Reconnect(); } }

    /// In the space of this joint's body.
    public Vector2 anchor { get => ownAnchor; set { ownAnchor = value; UpdateSolverJoint(); } }

    /// The point at the other end of the joint, in the space of the connected body. Without a connected body, it is a point in the world.
    /// Until it is set, it is the place where `anchor` lies when the joint begins.
    public Vector2 connectedAnchor { get => otherAnchor; set { (otherAnchor, isAnchored) = (value, true); UpdateSolverJoint(); } }

    /// Whether the two bodies still collide.
    public bool CollideConnected { get => collides; set { collides = value; Reconnect(); } }

    internal bool IsInSolver => JointInSolver is { World: not null };

    private protected SolverJoint? JointInSolver { get; private set; }

    private protected abstract SolverJoint Make(Body other, Body own, SolverVector otherAnchor, SolverVector ownAnchor);

    /// Passes all adjustable values on to the solver.
    private protected abstract void ApplySettings();

    private protected abstract void MoveAnchors(SolverVector other, SolverVector own);

    internal override void JoinPlay() => Physics.World.Enqueue(this);

    internal override void LeavePlay()
    {
        if (JointInSolver is not null) Physics.World.Remove(JointInSolver);
        JointInSolver = null;
    }

    void Reconnect()
    {
        if (!HasJoinedPlay) return;
        LeavePlay();
        JoinPlay();
    }

    /// Called before a step, to make the joint. Returns false while one of the bodies is missing.
    internal bool TryConnect()
    {
        if (!HasJoinedPlay || IsInSolver || connectedBody is { IsRemoved: true }) return true;
        var own = Object.GetAbove<RigidBody>();
        if (own == null || own.solverBody is null || connectedBody != null && connectedBody.solverBody is null) return false;
        if (!isAnchored) otherAnchor = OwnAnchorPosition(own);
        var other = connectedBody == null ? Physics.World.Anchor : connectedBody.solverBody!;
        JointInSolver = Make(other, own.solverBody, AnchorInSolver(connectedBody, otherAnchor), AnchorInSolver(own, ownAnchor));
        JointInSolver.CollideConnected = collides;
        ApplySettings();
        Physics.World.Add(JointInSolver);
        return true;
    }

    Vector2 OwnAnchorPosition(RigidBody own)
    {
        var inWorld = own.Transform.PointToWorld(ownAnchor.WithZ(0));
        return (connectedBody == null ? inWorld : connectedBody.Transform.PointToLocal(inWorld)).Flat();
    }

    static SolverVector AnchorInSolver(RigidBody? body, Vector2 anchor) => SolverUnits.In(body == null ? anchor : body.Scaled(anchor));

    private protected void UpdateSolverJoint()
    {
        if (!IsInSolver) return;
        MoveAnchors(AnchorInSolver(connectedBody, otherAnchor), AnchorInSolver(Object.GetAbove<RigidBody>(), ownAnchor));
        ApplySettings();
        JointInSolver!.BodyA.Awake = JointInSolver.BodyB.Awake = true;
    }
}
