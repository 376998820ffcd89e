/// An enemy that a hero can take over.
// later: being taken over and given back.
public class ControllableEnemy : Behaviour
{
    public SceneObject controlledGameObject;        // what the hero steers then
}
