/// The boss throws something and vanishes. He comes back behind the nearest hero, and catches the thrown thing there.
public class ShootThenTeleportState : DisguisedStrikeState
{
    const float ReappearDelay = 0.25f;                          // seconds at its new place until it can be seen
    const int NearestPlaceCount = 2;                            // the boss picks from this many places, the nearest ones behind a hero: farther away, heroes couldn't get to the boss in time

    public EnemyAttackSetType attackSet = EnemyAttackSetType.Distance;      // the throw
    public int attackIndex;
    public float projectileDistance = 20;                       // units that the thrown thing flies out
    public float speedRatioFirstThrow = 1, speedRatioGetBack = 1;
    public Curve speedFirstThrow, speedGetBack;
    public float timeFirstThrow = -1, timeGetBack = -1;         // seconds over which the speed curves run; -1: they run over the distance
    public Vector2 goBackOffset;                                // from the boss's feet to the point where it catches the thing that it threw

    public string playOnTeleport = "Spawning", playOnTeleportBack = "Spawning";
    public float timeBetweenAttackAndTeleport = 0.5f, timeBetweenTeleportInAndOut = 1.5f;       // both in seconds since the boss began to vanish: when it is gone; when it is at its new place
    public bool canTeleportBackToFightZone;                     // it may also come back at one of the places beside heroes from which enemies fight, not only at a `TeleportMark`
    public string fxOnTeleport = "", fxOnProjectileGetBack = "";

    // The boss's animations after the throw, with empty hands, and after catching the thrown thing again.
    public OverrideAnim[] overrideAnimsToApplyOnShoot, overrideAnimsToApplyOnGetBack;
    public AnimatorGraph overrideControllerOnShoot, overrideControllerOnGetBack;

    readonly Absence absence = new();
    readonly List<Vector2> places = new();
    PhysicObjectMoveTo spawnedProjectile;
    bool projectileSpawned, teleported, teleportedBack, animOverride;
    float timeSinceTeleported;                                  // seconds since the boss began to vanish; once it has moved to its new place, seconds since then
    Vector2 positionBeforeTeleport;
    AnimatorGraph ownGraph;

    public override List<string> FxReferences => [fxOnProjectileGetBack, fxOnTeleport];

    bool IsProjectileOut => spawnedProjectile != null && spawnedProjectile.Object.ActiveInHierarchy;
    bool CanAct => !controller.IsDead && Fight.CanApplyDamage;

    // Cleans up first, because the boss may have been removed in the middle of this state.
    public override void Init()
    {
        base.Init();
        absence.Reset();
        if (IsProjectileOut) PrefabPool.Release(spawnedProjectile.Object);
        (spawnedProjectile, animOverride) = (null, false);
        if (controller.Animator == null) return;
        if (ownGraph == null) ownGraph = controller.Animator.graph;
        controller.Animator.SwitchGraph(ownGraph);
    }

    public override void Enter()
    {
        (projectileSpawned, teleported, teleportedBack, animOverride) = (false, false, false, false);
        (spawnedProjectile, timeSinceTeleported) = (null, 0);
        Fight.ChooseAttack(attackIndex, (int)attackSet, true);
        controller.AnimatorPlay("Attack");
        controller.ResetTarget();
        if (!Attack.waitEventForSpawnProjectile) SpawnProjectileAndInit();
        base.Enter();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.SpawnProjectile && Attack.waitEventForSpawnProjectile && !projectileSpawned) SpawnProjectileAndInit();
    }

    void SpawnProjectileAndInit()
    {
        if (controller.IsDead || controller.HealthManager.CurrentLife <= 0) return;
        if (!controller.ClosestHero.Is(out var hero))
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        projectileSpawned = true;
        if (!Fight.SpawnProjectile(0, Vector2.Zero).Is(out var thrown) || !thrown.Get<PhysicObjectMoveTo>().Is(out spawnedProjectile)) return;
        var aim = hero.GetRigidPosition() + new Vector2(0, Fight.upOffsetForProjectileTarget);
        spawnedProjectile.AddObjective(new()
        {
            targetAbsolute = Body.Position + Unit(aim - Body.Position) * projectileDistance,
            speedRatio = speedRatioFirstThrow,
            speedCurve = speedFirstThrow,
            time = timeFirstThrow,
        });
        Fight.CanChooseToAttack = false;
    }

    public override void UpdateState()
    {
        OverrideAnimsIfNeeded();
        if (CanAct) TeleportIfNeeded();
        if (!teleportedBack || absence.IsAway || IsProjectileOut) base.UpdateState();
        else if (CanAct && controller.HealthManager.CurrentLife > 0) GoTo(StateNames.AfterAttack);
    }

    void OverrideAnimsIfNeeded()
    {
        if (!IsPlaying("Attack"))
        {
            if (!projectileSpawned) controller.AnimatorPlay("Attack");
        }
        else if (!animOverride)
        {
            animOverride = true;
            ChangeLooks(overrideAnimsToApplyOnShoot, overrideControllerOnShoot);
        }
    }

    void ChangeLooks(OverrideAnim[] clips, AnimatorGraph graph)
    {
        OverrideAnims(clips);
        if (graph != null && controller.Animator != null) controller.Animator.SwitchGraph(graph);
    }

    void TeleportIfNeeded()
    {
        timeSinceTeleported += Clock.Delta;
        if (!teleported) BeginToVanish();
        else if (teleportedBack)
        {
            if (absence.IsAway && timeSinceTeleported > ReappearDelay) OnTeleportBack();
        }
        else if (timeSinceTeleported > timeBetweenTeleportInAndOut) TeleportBack();
        else if (!absence.IsAway && timeSinceTeleported > timeBetweenAttackAndTeleport) OnTeleport();
    }

    void BeginToVanish()
    {
        if (!projectileSpawned || IsPlaying("Attack")) return;
        controller.AnimatorPlay(playOnTeleport);
        controller.canBeHit = false;
        (teleported, timeSinceTeleported) = (true, 0);
    }

    void OnTeleport()
    {
        positionBeforeTeleport = Body.Position;
        FxSpawner.SpawnFx(fxOnTeleport, controller, null);
        absence.Begin(controller);
    }

    void TeleportBack()
    {
        if (!absence.IsAway) OnTeleport();
        (teleportedBack, timeSinceTeleported) = (true, 0);
        positionBeforeTeleport = ChoosePlace();
        absence.MoveTo(positionBeforeTeleport);
        FxSpawner.SpawnFx(fxOnTeleport, positionBeforeTeleport.WithZ(0), null);
        GoBackToOwner();
    }

    Vector2 ChoosePlace()
    {
        places.Clear();
        if (canTeleportBackToFightZone && EnemiesManager.singleton.Is(out var manager))
            foreach (var zone in manager.GetFightZonePerCategory(Fight.enemySizeType) ?? [])
                if (zone.enabled && !Same(zone.position, Vector2.Zero)) places.Add(zone.position);
        if (TargetObjectsManager.singleton.Is(out var marks))
            foreach (var mark in marks.GetAllTargets()) places.Add(mark.Position.Flat());
        if (places.Count > 1 && controller.ClosestHero.Is(out var hero)) KeepPlacesBehind(hero);
        return places.Count > 0 ? places[Dice.Shared.Int(0, places.Count)] : positionBeforeTeleport;
    }

    void KeepPlacesBehind(Custom2DController hero)
    {
        var (at, back) = (hero.GetRigidPosition(), -hero.GetSpriteDirection());
        if (!places.Exists(place => Sign(place.X - at.X) == back)) return;
        places.RemoveAll(place => Sign(place.X - at.X) != back);
        places.Sort((a, b) => Vector2.DistanceSquared(a, at).CompareTo(Vector2.DistanceSquared(b, at)));
        if (places.Count > NearestPlaceCount) places.RemoveRange(NearestPlaceCount, places.Count - NearestPlaceCount);
    }

    void OnTeleportBack()
    {
        absence.End();
        controller.AnimatorPlay(playOnTeleportBack);
        controller.canBeHit = true;
    }

    void GoBackToOwner()
    {
        if (!IsProjectileOut) return;
        spawnedProjectile.AddObjective(new()
        {
            target = controller.Transform,
            offset = goBackOffset,
            speedRatio = speedRatioGetBack,
            speedCurve = speedGetBack,
            time = timeGetBack,
            toPerformOnReach = OnProjectileGetBack,
            toPerformOnTargetLost = DestroyProjectile,
        });
    }

    void OnProjectileGetBack()
    {
        if (!IsProjectileOut) return;
        if (controller != null && controller.Object.ActiveInHierarchy && !controller.IsDead)
        {
            FxSpawner.SpawnFx(fxOnProjectileGetBack, controller, null);
            RegainProjectile();
        }
        PutProjectileAway();
    }

    // Makes the boss look as he did before the throw, and lets him attack again, even if the thrown thing is lost.
    void RegainProjectile()
    {
        if (animOverride) ChangeLooks(overrideAnimsToApplyOnGetBack, overrideControllerOnGetBack);
        animOverride = false;
        Fight.CanChooseToAttack = true;
    }

    void DestroyProjectile()
    {
        if (!IsProjectileOut) return;
        FxSpawner.SpawnFx(fxOnProjectileGetBack, spawnedProjectile.Transform.Position, null);
        PutProjectileAway();
        RegainProjectile();
    }

    void PutProjectileAway()
    {
        PrefabPool.Release(spawnedProjectile.Object);
        spawnedProjectile = null;
    }

    public override void FixedUpdateState()
    {
        absence.Hold();
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        if (projectileSpawned && !teleported) GoBackToOwner();
        if (!IsProjectileOut) RegainProjectile();
        absence.End();
        controller.canBeHit = true;
        Fight.EndOfAttack();
        base.Exit();
    }

    public override bool CanExitState(string nextStateTag)
    {
        if (nextStateTag == StateNames.Dead) DestroyProjectile();
        else if (absence.IsAway) return false;
        return base.CanExitState(nextStateTag);
    }
}
