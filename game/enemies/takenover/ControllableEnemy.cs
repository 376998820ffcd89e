/// An enemy that a hero can take over. It is made of two characters: one that fights, and a twin that takes its place once a hero steers it.
public class ControllableEnemy : Behaviour
{
    public SceneObject normalGameObject;            // the enemy that fights
    public SceneObject controlledGameObject;        // the twin that the hero steers

    [NotStored] public bool hasBeenTakenOver;       // the twin has taken over; by now, the pool may have given it to another enemy

    /// Releases the twin too if nobody has ever needed it.
    public override void OnDestroyed()
    {
        if (!hasBeenTakenOver && controlledGameObject != null && controlledGameObject.GetBelow<Custom2DController>(true) is { Hidden: true }) PrefabPool.Release(controlledGameObject);
    }
}
