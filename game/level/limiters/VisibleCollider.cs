/// Marks the colliders that were generated for a ground.
public class VisibleCollider : Behaviour;
