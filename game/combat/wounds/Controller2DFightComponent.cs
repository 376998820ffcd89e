// later: the attack colliders, and the push that follows a hit.
public class Controller2DFightComponent : FightComponent
{
    public bool canAttack = true, canBeGrabbed = true;
    public Routine lastHitMoveRun;              // runs on the game-play manager
}
