/// An enemy that a hero can take over.
public class ControllableEnemy : Behaviour
{
    public SceneObject normalGameObject;            // what fights
    public SceneObject controlledGameObject;        // what the hero steers then

    [Runtime] public bool hasGivenWay;              // the twin has a life of its own, and may be another's by now

    /// A twin that nobody has needed goes with it.
    public override void OnDestroyed()
    {
        if (!hasGivenWay && controlledGameObject != null && controlledGameObject.GetBelow<Custom2DController>(true) is { Hidden: true }) PrefabPool.Release(controlledGameObject);
    }
}
