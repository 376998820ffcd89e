/// Breaks a thing when something touches it.
// later: the breaking.
public class DestroyOnCollision : Behaviour
{
    public LayerMask collisionLayer;
}
