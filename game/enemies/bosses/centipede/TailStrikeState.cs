/// The tail strikes, and is then stuck for a moment. The strike shakes rocks loose.
/// If there is only one hero and the tail has hit him, it comes free sooner, or doesn't get stuck at all.
public abstract class TailStrikeState : EnemyState
{
    const int RockCount = 2, MegaRockCount = 4;
    const float MegaLandingShare = 0.65f;                       // share of the mega attack's clip after which the tail has landed

    public float shakeCamCD = 0.5f;                             // seconds from one pulse of `spawnFxOnTrigger` to the next
    public Collider spawnFxOnTrigger;                           // on for a moment with each pulse: things that react to the tail's blows feel it
    public SpawnGameObjectRandomActivable rockToSpawnActivable;

    bool startedAttackAnim, spawnedRocks, hasHitHero, hasHitSoleHero;
    float timeSinceLastShakeCam;                                // seconds

    public override bool IsStrike => true;

    /// Whether the tail gets stuck even after it has hit the only hero. It then comes free in half the time.
    /// Without this, a player who is hit each time would never see the tail stuck.
    /// Once the players have found out where to strike, this only happens on "Easy".
    public bool getsStuckAfterHits;

    WeakSpotSign sign;

    // If there is only one hero, and the tail has hit him, it comes free this many times as fast as usual. 0 means that it doesn't get stuck at all.
    float ReleaseSpeed => getsStuckAfterHits && sign != null && (!sign.IsDiscovered || DifficultyMode.IsEasy) ? 2 : 0;

    public override void Init()
    {
        base.Init();
        sign = controller.GetBelow<WeakSpotSign>(true);
    }

    public override void Enter()
    {
        (timeSinceLastShakeCam, startedAttackAnim, spawnedRocks, hasHitHero, hasHitSoleHero, Fight.HitSomethingThisAttack) = (0, false, false, false, false, false);
        Listen(CustomMessage.PlayerHit, hit => hasHitHero |= hit is FightComponent.HitInfo info && info.attacker == controller.Object);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        startedAttackAnim |= IsPlayingTag("Attack");
        ShakeWhenDue();
        if (startedAttackAnim && !IsPlayingTag("Attack"))
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        if (startedAttackAnim && !spawnedRocks) DropRocks();
        if (IsPlaying("AfterAttack_Idle") || IsPlaying("MegaStuck")) AdjustStuckTime();
        base.FixedUpdateState();
    }

    // Sets the speed of the clip, and so how long the tail is stuck. If a blow has stopped the clip just now, it stays stopped.
    void AdjustStuckTime()
    {
        if (controller.Animator.speed > 0) controller.SetAnimatorSpeed((hasHitSoleHero && ReleaseSpeed > 0 ? ReleaseSpeed : 1) / EasierAfterLosses.TimeFactorFor(controller));
    }

    void ShakeWhenDue()
    {
        bool isDue = startedAttackAnim && timeSinceLastShakeCam > shakeCamCD && Fight.attackColliders.attackCol.Enabled;
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = isDue;
        timeSinceLastShakeCam = isDue ? 0 : timeSinceLastShakeCam + Clock.Step;
    }

    void DropRocks()
    {
        int count = IsPlaying("AfterAttack_Idle") ? RockCount : IsPlaying("MegaAttack") && ClipProgress > MegaLandingShare ? MegaRockCount : 0;
        if (count == 0 || rockToSpawnActivable == null) return;
        spawnedRocks = true;
        rockToSpawnActivable.toSpawnCount = count;
        rockToSpawnActivable.Activate();
        hasHitSoleHero = count == RockCount && hasHitHero && PlayerNetSpawner.SpawnedPlayers.Count == 1;
        if (hasHitSoleHero && ReleaseSpeed == 0) PullOut();
        else OnStuck();
    }

    protected virtual void OnStuck() { }

    protected virtual void PullOut() => controller.AnimatorCrossFade("PullOut", 0.1f);

    public override void Exit()
    {
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        if (spawnFxOnTrigger != null) spawnFxOnTrigger.Enabled = false;
        if (controller.Animator.speed > 0) controller.SetAnimatorSpeed(1);
        base.Exit();
    }
}
