/// Gives its riders weight while they stand on it, so that they press on it and move with it.
public class FollowPhysic : Behaviour, IRegisterControllers, IChecked
{
    readonly List<Custom2DController> controllers = new();

    public void AddController(Custom2DController controller)
    {
        if (Contains(controller)) return;
        controllers.Add(controller);
        controller.RigidB2D.GravityScale = 1;
    }

    public void RemoveController(Custom2DController controller)
    {
        if (controllers.Remove(controller)) controller.RigidB2D.GravityScale = 0;
    }

    public void AddRigidbody(RigidBody body) { }
    public void RemoveRigidbody(RigidBody body) { }
    public bool Contains(Custom2DController controller) => controllers.ContainsCustom(controller);
    public void AddForceToAll(Vector2 force) => controllers.AddSpeed(force);

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RegisterControllers>();
}
