/// How an enemy fights: its attacks, how often and from how far, and the place beside a hero that it has claimed.
public partial class EnemyFight : Controller2DFightComponent
{
    public EnemySizeType enemySizeType = EnemySizeType.average;
    public float overrideRange = -1;                            // units; below 0 that of its size
    public float attackRangeFactor = 1;
    public float maxYRange = 5;                                 // units up and down
    public float visibilityOtherEnemiesDistanceX = 10;          // units within which it respects the claims of others

    public float roomToAttack;                                  // units to the side: from nearer it would wind up hidden in the hero
    public float minAttackCooldown = 1, maxAttackCooldown = 3;  // seconds before an attack; below 0 it never attacks
    public bool canAttackInTheAir, canAttackWhileInHitAnim;
    public float loopAttackChance, loopAttackRange = 25, chargeAttackChance, chargeAttackRange = 25;
    public SpecialBehaviors specialBehaviors = new();

    public float randomlyDefend;                                // its chance when a hero attacks
    public bool breaksOffToGuard = true;                        // its own attack, before it strikes
    public bool canDefendInTheAir;
    public bool canDefend = true, canChooseToAttack = true;

    [Runtime] public float attackWaitTime;                      // seconds
    [Runtime] public EnemySizeCategory enemySizeCategory;       // its own copy
    [Runtime] public float randomXValue;                        // units by which it stands beside its place
    [Runtime] public bool imAmInFightZone;

    AI2DController body;
    EnemiesManager enemiesManager;
    FightZone[] allFightZones;
    List<SceneObject> allEnemies;
    List<EnemyFight> allEnemiesFightComp;
    FightZone currentFightZoneTarget;
    bool isInFight;
    (bool Defends, bool Blocks, bool Interruptible, bool Grabbable)? asTemplate;

    public AI2DController controller { get => body != null ? body : body = Get<AI2DController>(); set => body = value; }

    public bool nextAttackInstant { get; set; }
    public bool CanDefend { get => canDefend && Clock.Now >= openUntil; set => canDefend = value; }

    /// A boss who is just being introduced begins nothing.
    public bool HoldsBack { get; set; }

    public bool CanChooseToAttack { get => canChooseToAttack && !HoldsBack; set => canChooseToAttack = value; }
    public bool MayChooseAttack => CanChooseToAttack && minAttackCooldown >= 0 && maxAttackCooldown >= 0;

    /// Only so many may at once.
    public bool IsStriking => controller.stateMachine.Is(out var machine) && IsStrike(machine.GetLowestActiveState(machine.rootState));

    public static bool IsStrike(State state) => state is EnemyState { IsStrike: true };

    public override void OnStart()
    {
        base.OnStart();
        CurrentAttack = noAttack;
        attackWaitTime = DrawAttackWait();
        foreach (var set in attackSets) set.PrepareOrders();
        MeetManager();
    }

    // One that has waited in a pool may outlive a level's manager.
    void MeetManager()
    {
        if (!EnemiesManager.singleton.Is(out enemiesManager)) return;
        enemySizeCategory = enemiesManager.GetEnemySizeCategory(enemySizeType);
        if (overrideRange >= 0) enemySizeCategory.rangeX = overrideRange;
        allFightZones = enemiesManager.GetFightZonePerCategory(enemySizeType);
        (allEnemies, allEnemiesFightComp) = (enemiesManager.GetEnemiesPerCategory(enemySizeType), enemiesManager.GetEnemiesFightCompPerCategory(enemySizeType));
    }

    /// For a new life: the last one may have ended in the middle of anything.
    public void ResetFight()
    {
        (canDefend, blockEveryThing, isInterruptible, canBeGrabbed) = asTemplate ??= (canDefend, blockEveryThing, isInterruptible, canBeGrabbed);
        (CanApplyDamage, DelayCanApplyDamage, canChooseToAttack, nextAttackInstant) = (true, false, true, false);
        (isStunnable, stunDamageReceived, timeSinceLastHit) = (false, 0, 0);
        (currentFightZoneTarget, imAmInFightZone, isInFight, randomXValue) = (null, false, false, 0);
        attackWaitTime = DrawAttackWait();
        ForgetRests();
        ForgetHits();
        ForgetAttacks();
        MeetManager();
    }

    public override void OnFrame()
    {
        base.OnFrame();
        UpdateStunnableState();
        CountRests();
        allyChoosedDirectionThisFrame = false;
    }

    public float DrawAttackWait() => Dice.Shared.Float(minAttackCooldown, maxAttackCooldown);

    public override bool CanOnlyHitOneTimeThisObject() => enemySizeCategory.hitOnlyOneInGroup;

    // ---- among the others

    public void StartFight() => isInFight = true;
    public void StopFight() => isInFight = false;
    public bool IsInFight() => isInFight;

    public void GenerateRandomXValue() => randomXValue = Dice.Shared.Float(0, enemySizeCategory.randomXMaxChange);
    public float GetRandomXValue() => randomXValue;

    public void SetFightZoneTarget(FightZone zone) => currentFightZoneTarget = zone;
    public FightZone GetFightZoneTarget() => currentFightZoneTarget;

    /// There are none before the first hero has come.
    public FightZone[] GetAllFightZones() => allFightZones ??= enemiesManager != null ? enemiesManager.GetFightZonePerCategory(enemySizeType) : null;

    public List<SceneObject> GetAllEnemies() => allEnemies;
    public List<EnemyFight> GetAllEnemiesFightComp() => allEnemiesFightComp;
    public EnemySizeCategory GetEnemySizeCategory() => enemySizeCategory;
}
