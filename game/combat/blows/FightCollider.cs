// later: hitting and being hit.
public class FightCollider : Behaviour
{
    public SceneObject attachedGameObject;                        // whose hits it deals
}
