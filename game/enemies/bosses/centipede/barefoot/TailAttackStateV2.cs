/// He strikes one part of the arena, and is stuck there for a moment, unless he has hit the only hero who is there.
public class TailAttackStateV2 : EnemyState
{
    public enum AttackType { Left = 0, center = 1, right = 2 }

    /// Whoever stands there is struck so.
    public class AttackTypeAndZone
    {
        public AttackType type;
        public Collider zone;
    }

    const int Rocks = 2, RocksOfMega = 4;
    const float MegaHasLanded = 0.65f;                          // of its clip

    public float shakeCamCD = 0.5f;                             // seconds between two pulses
    public Collider spawnFxOnTrigger;                           // is felt by what answers his blows
    public SpawnGameObjectRandomActivable rockToSpawnActivable;

    AttackStateParam attackParam;
    bool startedAttackAnim, spawnedRocks;
    float timeSinceLastShakeCam;                                // seconds

    Collider Weapon => Fight.attackColliders.attackCol;

    public override bool IsStrike => true;

    public override void GetTransitionParam(object param)
    {
        if (param is AttackStateParam given) attackParam = given;
    }

    public override void Enter()
    {
        (timeSinceLastShakeCam, startedAttackAnim, spawnedRocks, Fight.HitSomethingThisAttack) = (0, false, false, false);
        Show("AttackIndex", attackParam.attackIndex);
        controller.AnimatorCrossFade("Attack", 0.3f);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        startedAttackAnim |= Shows("Attack");
        bool isDue = startedAttackAnim && timeSinceLastShakeCam > shakeCamCD && Weapon.Enabled;
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = isDue;
        timeSinceLastShakeCam = isDue ? 0 : timeSinceLastShakeCam + Clock.Step;
        if (startedAttackAnim && !Shows("Attack"))
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        int rocks = !startedAttackAnim || spawnedRocks || rockToSpawnActivable == null ? 0 : Plays("AfterAttack_Idle") ? Rocks : Plays("MegaAttack") && ClipTime > MegaHasLanded ? RocksOfMega : 0;
        if (rocks > 0)
        {
            spawnedRocks = true;
            rockToSpawnActivable.toSpawnCount = rocks;
            rockToSpawnActivable.Activate();
            if (rocks == Rocks && Fight.HitSomethingThisAttack && PlayerNetSpawner.SpawnedPlayers.Count == 1) controller.AnimatorCrossFade("PullOut", 0.1f);
        }
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        Weapon.Enabled = false;
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = false;
        base.Exit();
    }
}
