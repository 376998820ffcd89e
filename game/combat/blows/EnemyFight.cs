/// How an enemy fights: its attacks, how often and from how far, and the place beside a hero that it has claimed.
public partial class EnemyFight : Controller2DFightComponent
{
    public EnemySizeType enemySizeType = EnemySizeType.average;
    public float overrideRange = -1;                            // units; below 0, the range for its size is used
    public float attackRangeFactor = 1;
    public float maxYRange = 5;                                 // units up and down
    public float visibilityOtherEnemiesDistanceX = 10;          // units within which it respects the places that other enemies have claimed

    public float minAttackDistance;                             // units to the side: if a hero is closer than this, the enemy attacks a moment later, because he hides its warning
    public float minAttackCooldown = 1, maxAttackCooldown = 3;  // seconds before an attack; below 0 it never attacks
    public bool canAttackInTheAir, canAttackWhileInHitAnim;
    public float loopAttackChance, loopAttackRange = 25, chargeAttackChance, chargeAttackRange = 25;
    public SpecialBehaviors specialBehaviors = new();

    public float randomlyDefend;                                // chance from 0 to 1 that it blocks when a hero attacks
    public bool breaksOffToGuard = true;                        // it may break off its own attack, before the strike, to block
    public bool canDefendInTheAir;
    public bool canDefend = true, canChooseToAttack = true;

    [NotStored] public float attackWaitTime;                    // seconds
    [NotStored] public EnemySizeCategory enemySizeCategory;     // the values for enemies of this size; a copy, because `overrideRange` may change the range for this enemy alone
    [NotStored] public float randomXValue;                      // extra units that this enemy keeps from the hero, picked at random
    [NotStored] public bool imAmInFightZone;

    AI2DController body;
    EnemiesManager enemiesManager;
    FightZone[] allFightZones;
    List<SceneObject> allEnemies;
    List<EnemyFight> allEnemiesFightComp;
    FightZone currentFightZoneTarget;
    bool isInFight;
    (bool Defends, bool Blocks, bool Interruptible, bool Grabbable)? templateValues;

    public AI2DController controller { get => body != null ? body : body = Get<AI2DController>(); set => body = value; }

    public bool nextAttackInstant { get; set; }
    public bool CanDefend { get => canDefend && Clock.Now >= unguardedUntil; set => canDefend = value; }

    /// While this is on, the enemy starts no attack. It is for bosses, for example while a boss's name is on screen.
    public bool HoldsBack { get; set; }

    public bool CanChooseToAttack { get => canChooseToAttack && !HoldsBack; set => canChooseToAttack = value; }
    public bool MayChooseAttack => CanChooseToAttack && minAttackCooldown >= 0 && maxAttackCooldown >= 0;

    /// Whether it is striking. Only a limited number of enemies may do so at once.
    public bool IsStriking => controller.stateMachine.Is(out var machine) && IsStrike(machine.GetLowestActiveState(machine.rootState));

    public static bool IsStrike(State state) => state is EnemyState { IsStrike: true };

    public override void OnStart()
    {
        base.OnStart();
        CurrentAttack = noAttack;
        attackWaitTime = PickAttackWait();
        foreach (var set in attackSets) set.PrepareAttackParams();
        ConnectToManager();
    }

    // Runs again each time the enemy comes out of the pool, because it may outlive the manager of a level.
    void ConnectToManager()
    {
        if (!EnemiesManager.singleton.Is(out enemiesManager)) return;
        enemySizeCategory = enemiesManager.GetEnemySizeCategory(enemySizeType);
        if (overrideRange >= 0) enemySizeCategory.rangeX = overrideRange;
        allFightZones = enemiesManager.GetFightZonePerCategory(enemySizeType);
        (allEnemies, allEnemiesFightComp) = (enemiesManager.GetEnemiesPerCategory(enemySizeType), enemiesManager.GetEnemiesFightCompPerCategory(enemySizeType));
    }

    /// Prepares an enemy that comes out of the pool: its last use may have ended in the middle of anything.
    public void ResetFight()
    {
        (canDefend, blockEveryThing, isInterruptible, canBeGrabbed) = templateValues ??= (canDefend, blockEveryThing, isInterruptible, canBeGrabbed);
        (CanApplyDamage, DelayCanApplyDamage, canChooseToAttack, nextAttackInstant) = (true, false, true, false);
        (isStunnable, stunDamageReceived, timeSinceLastHit, isCountedAsBeaten) = (false, 0, 0, false);
        (currentFightZoneTarget, imAmInFightZone, isInFight, randomXValue) = (null, false, false, 0);
        attackWaitTime = PickAttackWait();
        ClearHitCooldowns();
        ForgetHits();
        ForgetAttacks();
        ConnectToManager();
    }

    public override void OnFrame()
    {
        base.OnFrame();
        UpdateStunnableState();
        UpdateTimers();
        allyChoosedDirectionThisFrame = false;
    }

    public float PickAttackWait() => Dice.Shared.Float(minAttackCooldown, maxAttackCooldown);

    public override bool CanOnlyHitOneTimeThisObject() => enemySizeCategory.hitOnlyOneInGroup;

    // ---- its place among other enemies

    public void StartFight() => isInFight = true;
    public void StopFight() => isInFight = false;
    public bool IsInFight() => isInFight;

    public void GenerateRandomXValue() => randomXValue = Dice.Shared.Float(0, enemySizeCategory.randomXMaxChange);
    public float GetRandomXValue() => randomXValue;

    public void SetFightZoneTarget(FightZone zone) => currentFightZoneTarget = zone;
    public FightZone GetFightZoneTarget() => currentFightZoneTarget;

    /// Returns null while there is no enemies manager.
    public FightZone[] GetAllFightZones() => allFightZones ??= enemiesManager != null ? enemiesManager.GetFightZonePerCategory(enemySizeType) : null;

    public List<SceneObject> GetAllEnemies() => allEnemies;
    public List<EnemyFight> GetAllEnemiesFightComp() => allEnemiesFightComp;
    public EnemySizeCategory GetEnemySizeCategory() => enemySizeCategory;
}
