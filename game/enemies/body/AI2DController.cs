/// The body of an enemy. Its states tell it where to go and whom to face; it walks there, minds walls and ledges,
/// and comes back from the pool like new.
public partial class AI2DController : Custom2DController
{
    // How the enemy finds heroes, and whether it attacks them. It sees them up to `maxDistanceVisibility` units away.
    public float maxDistanceVisibility = 10;
    public float overrideDistanceEnemiesStartAttack = -1;       // units within which it starts to fight; below 0 for the game's own value
    public bool tryToAttackThroughWall, rayCastForDetection, attackAiPlayer, onlyAttackIfVisible, canBePassive, canBecomeAlly;
    public Transform raycastsOrigin;                            // its eyes

    // How it walks.
    public bool handleSlopes = true, noRaycastSlopesHandling, shouldBeSlowerWalkingBackward = true, stopNearCliff = true;
    public int jumpAtNearCliffIndex = -1;                       // the jump that it makes at a ledge; -1 for none
    public float movementXForceFactorInAir = 1;
    public float leapHeight;                                    // units that it jumps up to a hero on a bough
    public bool staysOnBough;                                   // it never drops from its bough to a hero below
    public float randomlyJumpRatioWhenRunning = 0.15f, randomlyJumpRatioWhenWaiting = 0.01f;        // chances at each decision

    // Whether heroes bump into it, and whether they then touch separate colliders instead of its body.
    public bool characterCollider, separatedPhysicAndCharacterCol;
    public SceneObject thrownCollider;

    // Settings for the enemy's animations.
    public bool hasJumpAnticipationAnim, canResetSkeleton = true, shouldResetSkeletonPoseEachAnim, updateAi2dAnimatorParameters = true;

    // Calling other enemies into its fight.
    public bool canSpawnEnemies, spawnOnlyOnce = true;
    public float SpawningCooldown = 10;                         // seconds

    // How a hero can take over the enemy.
    public ControllableType controllableType;
    public bool canBeCurrentlyControlledByPlayer, controlTargetUseVisualOffset = true;
    public float timeToTriggerHoldAttackActionWhenControlled = 0.24f;

    public bool KillWhenOffCamera { get; set; }
    public bool AlreadySpawnedEnemies { get; set; }
    public float TimeSinceLastSpawning { get; set; }            // seconds

    public EnemyFight enemyFight => Fight != null ? FightE : Get<EnemyFight>();

    /// Whether a hero can take it over now: it is beaten and waits for one, or the hero who steered it has left it.
    public bool CanBeCurrentlyControlledByPlayer
    {
        get => canBeCurrentlyControlledByPlayer && (isControllable && IsDead || isControlled && IsInState(StateNames.WaitForControl));
        set => canBeCurrentlyControlledByPlayer = value;
    }

    /// Whether a level's rule keeps it from fighting.
    public bool IsPassive => canBePassive && EnemiesManager.singleton.Is(out var manager) && manager.EnemiesArePassive;

    public override void FallFromOnWayPlatform()
    {
        if (!staysOnBough) base.FallFromOnWayPlatform();
    }

    public bool IsIn(string state) => IsInState(state);
    public bool CanAttack() => !onlyAttackIfVisible || customAnimator == null || customAnimator.visible;

    public override bool KillWhenOffCam() => KillWhenOffCamera && !IsInState(StateNames.WaitForTrigger); // a sleeper waits for the heroes to come
    public override bool GetIsPlayerIA() => isControlled && playerAI != null && playerAI.active;

    public void SpawnControlFx(Custom2DController hero) => FxSpawner.SpawnFx(Effects.fxControlNpcAdventure, this, null);
}
