/// An enemy that a hero can take over. It is made of two characters: one that fights, and a twin that takes its place once a hero steers it.
public class ControllableEnemy : Behaviour
{
    public SceneObject normalGameObject;            // the enemy that fights
    public SceneObject controlledGameObject;        // the twin that the hero steers

    [NotStored] public bool hasBeenTakenOver;       // a hero has taken the enemy over, so the pool may already have given the twin to another enemy

    /// When the enemy is destroyed, its twin goes back to the pool, unless a hero has taken the enemy over.
    public override void OnDestroyed()
    {
        if (!hasBeenTakenOver && controlledGameObject != null && controlledGameObject.GetBelow<Custom2DController>(true) is { Hidden: true }) PrefabPool.Release(controlledGameObject);
    }
}
