/// Moves whoever stands on it: at its own speed if they stand still, with a push if they walk.
public class ConveyorBelt : Behaviour, IRegisterControllers, IChecked
{
    public float side = 1;                          // 1 to the right, -1 to the left
    public float noMoveVel = 35;                    // units a second at which it carries characters who stand still
    public float moveForces = 600;

    const float Idle = 0.1f;                        // share of the running speed below which somebody counts as standing still

    readonly List<Custom2DController> othersController = new();
    readonly List<RigidBody> others = new();

    public override void OnWake()
    {
        if (Object.GetAll<ApplySimilarForces>().Length > 1) Destroy(this);
    }

    public override void OnPhysicsStep()
    {
        if (others.Count + othersController.Count == 0) return;
        others.RemoveNull();
        othersController.RemoveNull();
        var push = new Vector2(Sign(side) * MathF.Abs(moveForces), 0);
        foreach (var body in others) body.AddForce(push);
        foreach (var rider in othersController)
        {
            if (rider.DesiredSpeedX < Idle) rider.RigidB2D.Velocity = rider.RigidB2D.Velocity with { X = Sign(side) * MathF.Abs(noMoveVel) };
            else rider.AddForceToRigidBody(push, false);
        }
    }

    public void AddController(Custom2DController controller) => othersController.AddUniqueList(controller);
    public void RemoveController(Custom2DController controller) => othersController.Remove(controller);
    public void AddRigidbody(RigidBody body) => others.AddUniqueList(body);
    public void RemoveRigidbody(RigidBody body) => others.Remove(body);
    public bool Contains(Custom2DController controller) => othersController.ContainsCustom(controller);
    public void AddForceToAll(Vector2 force) => othersController.AddSpeed(force);

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RegisterControllers>();
}
