// later: the enemy.
public class AI2DController : Custom2DController
{
    public bool handleSlopes, noRaycastSlopesHandling, characterCollider, separatedPhysicAndCharacterCol;

    public bool CanBeCurrentlyControlledByPlayer { get; set; }
    public ControllableType controllableType;
    public float timeToTriggerHoldAttackActionWhenControlled = 0.24f;

    public void ApplyCharacterCollision() { }
}
