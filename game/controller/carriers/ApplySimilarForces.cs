/// Carries characters along on a moving, falling or tilting platform, at the speed that it has under their feet.
public class ApplySimilarForces : Behaviour, IRegisterControllers, IChecked
{
    public RigidBody myRigidBody;                   // the platform's own unless set
    public float forceRatio = 1, xOnlyForceRatio = 1;
    public bool preventsSlipping;                   // characters follow every change of the platform's speed at once; if off, they first slip a little

    const float MINIMUM_MASS_DRAG = 0.1f;
    const float MaxGap = 5, ExtraPull = 0.5f;       // units: the widest gap under a rider that counts; length added to that gap. The wider the gap, the harder a sinking platform pulls him down

    readonly List<Custom2DController> othersController = new();
    readonly List<RigidBody> others = new();
    float lastSpeed, speedGain;                     // units a second along x: at the last step, and gained since

    /// Units a second at which it carries its riders along x.
    public float CarryingSpeedX => myRigidBody == null ? 0 : myRigidBody.Velocity.X * xOnlyForceRatio * forceRatio;

    public override void OnWake()
    {
        if (Object.GetAll<ApplySimilarForces>().Length > 1) Destroy(this);
    }

    public override void OnStart()
    {
        if (myRigidBody == null) myRigidBody = Get<RigidBody>();
    }

    public override void OnPhysicsStep()
    {
        if (myRigidBody == null) return;
        if (preventsSlipping) (speedGain, lastSpeed) = (myRigidBody.Velocity.X - lastSpeed, myRigidBody.Velocity.X);
        if (others.Count + othersController.Count == 0) return;
        others.RemoveNull();
        foreach (var body in others)
        {
            var force = myRigidBody.VelocityAt(body.Position) * Math.Max(body.Mass, MINIMUM_MASS_DRAG) * Math.Max(body.Drag, MINIMUM_MASS_DRAG);
            body.AddForce(new Vector2(force.X * xOnlyForceRatio, force.Y) * forceRatio);
        }
        for (int i = othersController.Count - 1; i >= 0; i--)
        {
            var rider = othersController[i];
            if (rider == null || rider.Hidden) othersController.RemoveAt(i);
            else Carry(rider);
        }
    }

    void Carry(Custom2DController rider)
    {
        float weight = rider.RigidB2D.Mass * rider.RigidB2D.Drag;
        var force = myRigidBody.VelocityAt(rider.GetRigidPosition()) * weight;
        float pull = force.Y < 0 ? (Math.Clamp(DistanceTo(rider), -MaxGap, MaxGap) + ExtraPull) * force.Y : force.Y;
        float press = force.Y < 0 ? force.Y + pull : force.Y;
        if (rider.WalkOnRoof() ? press < 0 : press > 0) press = 0;          // a rising platform lifts its riders by contact alone

        var push = new Vector2(force.X * xOnlyForceRatio, press);
        if (rider.AnimationEventHandler.Is(out var handler) && handler.OverrideForces())
        {
            if (weight > 0) push *= 0.01f / weight;
            handler.AddOffsetToNextTavikBoxPos(push * forceRatio);
        }
        else rider.AddForceToRigidBody((push + new Vector2(speedGain / Clock.Step * rider.RigidB2D.Mass * xOnlyForceRatio, 0)) * forceRatio, true);
        rider.GroundMovement = new(push.X, pull);
        rider.GroundVelocity = myRigidBody.Velocity;
    }

    float DistanceTo(Custom2DController rider)
    {
        if (rider.GroundCheckComp == null) return 0;
        foreach (var ground in rider.GroundCheckComp.GetAllColliders())
            if (ground.col != null && ground.col.Object == myRigidBody.Object) return ground.distanceToController;
        return 0;
    }

    public void AddController(Custom2DController controller) => othersController.AddUniqueList(controller);

    public void RemoveController(Custom2DController controller)
    {
        if (controller == null) return;
        controller.GroundVelocity = Vector2.Zero;
        othersController.Remove(controller);
    }

    public void AddRigidbody(RigidBody body) => others.AddUniqueList(body);
    public void RemoveRigidbody(RigidBody body) => others.Remove(body);
    public bool Contains(Custom2DController controller) => othersController.ContainsCustom(controller);
    public void AddForceToAll(Vector2 force) => othersController.AddSpeed(force);

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RegisterControllers>();
}
