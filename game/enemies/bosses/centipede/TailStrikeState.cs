/// The tail strikes and is stuck for a moment: a short one, or none, if it has hit the only hero there is. The rocks that it has shaken loose come down after it.
public abstract class TailStrikeState : EnemyState
{
    const int Rocks = 2, RocksOfMega = 4;
    const float MegaHasLanded = 0.65f;                          // share of its clip

    public float shakeCamCD = 0.5f;                             // seconds between two pulses
    public Collider spawnFxOnTrigger;                           // felt by things that react to its blows
    public SpawnGameObjectRandomActivable rockToSpawnActivable;

    bool startedAttackAnim, spawnedRocks, hasHitHero, hasHitTheOnlyOne;
    float timeSinceLastShakeCam;                                // seconds

    public override bool IsStrike => true;

    /// The tail also gets stuck, for half as long, after hitting the only hero; or a player who always stands where it lands would never see it stuck.
    /// It does so until the players have found out where to strike, and always on "Easy".
    public bool sparesNewcomers;

    PointsWhereItHurts sign;

    // How many times as fast it comes free after such a hit; 0 for at once.
    float FreedByHits => sparesNewcomers && sign != null && (!sign.IsFoundOut || DifficultyMode.CurrentDifficulty == DifficultyMode.Difficulty.Easy) ? 2 : 0;

    public override void Init()
    {
        base.Init();
        sign = controller.GetBelow<PointsWhereItHurts>(true);
    }

    public override void Enter()
    {
        (timeSinceLastShakeCam, startedAttackAnim, spawnedRocks, hasHitHero, hasHitTheOnlyOne, Fight.HitSomethingThisAttack) = (0, false, false, false, false, false);
        Listen(CustomMessage.PlayerHit, hit => hasHitHero |= hit is FightComponent.HitInfo info && info.attacker == controller.Object);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        startedAttackAnim |= Shows("Attack");
        Pulse();
        if (startedAttackAnim && !Shows("Attack"))
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        if (startedAttackAnim && !spawnedRocks) DropRocks();
        if (Plays("AfterAttack_Idle") || Plays("MegaStuck")) StickLonger();
        base.FixedUpdateState();
    }

    // Slows the clip down, unless a blow has stopped it just now.
    void StickLonger()
    {
        if (controller.Animator.speed > 0) controller.SetAnimatorSpeed((hasHitTheOnlyOne && FreedByHits > 0 ? FreedByHits : 1) / EasesUp.Of(controller));
    }

    void Pulse()
    {
        bool isDue = startedAttackAnim && timeSinceLastShakeCam > shakeCamCD && Fight.attackColliders.attackCol.Enabled;
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = isDue;
        timeSinceLastShakeCam = isDue ? 0 : timeSinceLastShakeCam + Clock.Step;
    }

    void DropRocks()
    {
        int count = Plays("AfterAttack_Idle") ? Rocks : Plays("MegaAttack") && ClipTime > MegaHasLanded ? RocksOfMega : 0;
        if (count == 0 || rockToSpawnActivable == null) return;
        spawnedRocks = true;
        rockToSpawnActivable.toSpawnCount = count;
        rockToSpawnActivable.Activate();
        hasHitTheOnlyOne = count == Rocks && hasHitHero && PlayerNetSpawner.SpawnedPlayers.Count == 1;
        if (hasHitTheOnlyOne && FreedByHits == 0) PullOut();
        else IsStuck();
    }

    protected virtual void IsStuck() { }

    protected virtual void PullOut() => controller.AnimatorCrossFade("PullOut", 0.1f);

    public override void Exit()
    {
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = false;
        if (controller.Animator.speed > 0) controller.SetAnimatorSpeed(1);
        base.Exit();
    }
}
