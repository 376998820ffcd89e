/// Tells the components that carry characters on a platform which characters are on it.
public class RegisterControllers : Behaviour
{
    /// The components on this object that move riders; known from the first frame on.
    public IRegisterControllers[] applySimilarForces { get; private set; } = [];

    public override void OnStart() => applySimilarForces = Object.GetAll<IRegisterControllers>();

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.StartOfControlNPC, OnControlStart);
        EventManager.AddListener(CustomMessage.RemoveFromAllRegisterController, RemoveControllerOnPlatform);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.StartOfControlNPC, OnControlStart);
        EventManager.RemoveListener(CustomMessage.RemoveFromAllRegisterController, RemoveControllerOnPlatform);
    }

    public void AddControllerOnPlatform(Custom2DController controller)
    {
        foreach (var each in applySimilarForces) each.AddController(controller);
    }

    public void RemoveControllerOnPlatform(Custom2DController controller)
    {
        foreach (var each in applySimilarForces) each.RemoveController(controller);
    }

    public void RemoveControllerOnPlatform(object controller)
    {
        if (controller is Custom2DController character) RemoveControllerOnPlatform(character);
    }

    public void AddRigidbodyOnPlatform(RigidBody body)
    {
        foreach (var each in applySimilarForces) each.AddRigidbody(body);
    }

    public void RemoveRigidbodyOnPlatform(RigidBody body)
    {
        foreach (var each in applySimilarForces) each.RemoveRigidbody(body);
    }

    /// When a hero starts to steer an enemy that rides here, the steered character takes over the enemy's place as a rider.
    public void OnControlStart(object controlled)
    {
        if (controlled is not SceneObject enemy || enemy == null) return;
        var before = enemy.Get<Custom2DController>();
        if (before == null || !before.isControllable || enemy.Get<ControllableEnemy>() is not { controlledGameObject: { } steered }) return;
        var after = steered.Get<Custom2DController>();
        foreach (var each in applySimilarForces)
        {
            if (!each.Contains(before)) continue;
            each.RemoveController(before);
            each.AddController(after);
        }
    }
}
