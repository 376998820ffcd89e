// later: the enemy.
public class AI2DController : Custom2DController
{
    public bool handleSlopes, noRaycastSlopesHandling, characterCollider, separatedPhysicAndCharacterCol;

    public void ApplyCharacterCollision() { }
}
