// later: the enemy.
public class AI2DController : Custom2DController
{
    public bool canResetSkeleton = true, shouldResetSkeletonPoseEachAnim;
    public bool handleSlopes, noRaycastSlopesHandling, characterCollider, separatedPhysicAndCharacterCol;

    public bool CanBeCurrentlyControlledByPlayer { get; set; }
    public ControllableType controllableType;
    public float timeToTriggerHoldAttackActionWhenControlled = 0.24f;

    public bool canBePassive, canBecomeAlly;

    Vector2 faceTarget;

    public void ApplyCharacterCollision() { }
    public bool GetIsAlly() => false;
    public void SetFaceTarget(Vector2 point) => faceTarget = point;
    public Vector2 GetFaceTarget() => isControlled ? Vector2.Zero : faceTarget;
    public Quaternion GetProjectileAttackBoneRotation() => Quaternion.Identity;
}
