/// An enemy that a hero can take over.
public class ControllableEnemy : Behaviour
{
    public SceneObject normalGameObject;            // what fights
    public SceneObject controlledGameObject;        // what the hero steers then

    /// A twin that nobody has ever needed goes with it.
    public override void OnDestroyed()
    {
        if (controlledGameObject != null && controlledGameObject.GetBelow<Custom2DController>(true) is { Hidden: true }) PrefabPool.Release(controlledGameObject);
    }
}
