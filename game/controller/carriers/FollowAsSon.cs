/// Drags its riders along by a share of its own movement, whatever moves it.
public class FollowAsSon : Behaviour, IRegisterControllers, IChecked
{
    public float forceRatio = 0.4f;

    readonly List<Custom2DController> controllers = new();
    Vector2 lastPos;

    public override void OnStart() => lastPos = Transform.Position.Flat();

    public override void OnLateFrame()
    {
        controllers.RemoveNull();
        var move = (Transform.Position.Flat() - lastPos) * forceRatio;
        lastPos = Transform.Position.Flat();
        foreach (var rider in controllers)
        {
            if (rider.AnimationEventHandler.Is(out var handler) && handler.OverrideForces()) handler.AddOffsetToNextTavikBoxPos(move);
            else rider.RigidB2D.Velocity += move * rider.RigidB2D.Drag;
        }
    }

    public void AddController(Custom2DController controller) => controllers.AddUniqueList(controller);
    public void RemoveController(Custom2DController controller) => controllers.Remove(controller);
    public void AddRigidbody(RigidBody body) { }
    public void RemoveRigidbody(RigidBody body) { }
    public bool Contains(Custom2DController controller) => controllers.ContainsCustom(controller);
    public void AddForceToAll(Vector2 force) => controllers.AddSpeed(force);

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RegisterControllers>();
}
