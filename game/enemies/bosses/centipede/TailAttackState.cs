/// It strikes, and is stuck for a moment. What it has shaken loose comes down after it.
public class TailAttackState : TailState
{
    /// Where it comes from, by the type of the attack set.
    public enum AttackFrom { Left = 0, Up = 1, Down = 2, Right = 3 }

    const int Rocks = 2, RocksOfMega = 4;
    const float MegaHasLanded = 0.65f;                          // of its clip

    public float shakeCamCD = 0.5f;                             // seconds between two pulses
    public Collider spawnFxOnTrigger;                           // is felt by what answers its blows
    public SpawnGameObjectRandomActivable rockToSpawnActivable;

    bool startedAttackAnim, spawnedRocks;
    float timeSinceLastShakeCam;                                // seconds

    public override bool IsStrike => true;

    public override void Enter()
    {
        (timeSinceLastShakeCam, startedAttackAnim, spawnedRocks) = (0, false, false);
        Fight.AttackColliderOn(false, false);
        Fight.HitSomethingThisAttack = false;
        controller.Animator.SetTrigger("PerformAttack");
        Face("Attack");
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
        base.FixedUpdateState();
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
    }

    public override void Exit()
    {
        SetMovementRatios(1);
        Fight.AttackColliderOff();
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = false;
        base.Exit();
    }
}
