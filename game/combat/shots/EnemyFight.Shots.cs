// How an enemy launches the projectiles of its attack.
public partial class EnemyFight : IPreloads
{
    const float BlindAimDistance = 15;                  // units ahead at which it aims without a target

    public Vector3 projectileSpawnOffset;
    public float upOffsetForProjectileTarget = 5;       // units over the target's feet

    readonly TrajectoryParam nextShot = new();

    /// The hero's shot that this ally copies.
    public TrajectoryParam OverrideNextProjectileDir { get; set; }

    AI2DController Shooter => (AI2DController)Controller2D;

    public IEnumerator<Wait> Preload()
    {
        foreach (var attack in attackSets.Append(specialAttackSet).SelectMany(static set => set.attacks).Append(loopAttack))
            if (attack is { HasProjectile: true }) yield return Wait.For(attack.projectile.Load());
    }

    public void SpawnProjectiles()
    {
        for (int i = 0; i < CurrentEnemyAttack?.projectilesInfos?.Length; i++) SpawnProjectile(i, Vector2.Zero);
    }

    /// Launches one projectile. Without a direction, the enemy aims by itself. Returns null if there is nothing to launch.
    public SceneObject SpawnProjectile(int index, Vector2 overrideTarget)
    {
        if (CurrentEnemyAttack is not { } attack || !attack.ProjectileToSpawn.Is(out var template)) return null;
        IsWindUpOver = true;
        bool aimsItself = Same(overrideTarget, Vector2.Zero);
        if (aimsItself && Shooter.IsGrounded && Shooter.GroundCheckComp.isOnPlatformMover) FaceHeroOfBestZone();
        var muzzle = Shooter.GetBonePosition("Bone_Projectile", 1) + projectileSpawnOffset;
        var aim = aimsItself ? ChooseAim(attack, muzzle.Flat()) : muzzle.Flat() + overrideTarget * BlindAimDistance;
        if (attack.addRandomAtLaunch) aim.X += Dice.Shared.Float(-enemySizeCategory.randomXMaxChange, enemySizeCategory.randomXMaxChange);

        if (!TakeFromPool(template, muzzle).Is(out var shot)) return null;
        if (shot.Get<Projectile>().Is(out var projectile)) Launch(projectile, OverrideNextProjectileDir ?? PlanTrajectory(attack, index, muzzle, aim));
        Arm(shot);
        return shot;
    }

    // Turns to the hero, because a platform may have carried the enemy past him.
    void FaceHeroOfBestZone()
    {
        if (VisibilityUtility.GetBestFightZone(Shooter, this, ref enemySizeCategory, randomXValue) is { enabled: true } zone && zone.associedPlayer != null)
            Shooter.SetFaceTarget(zone.associedPlayer.Position.Flat());
    }

    Vector2 ChooseAim(EnemyAttack attack, Vector2 muzzle)
    {
        var (target, facing) = (Shooter.GetFaceTarget(), Shooter.GetSpriteDirection());
        bool isBlind = Same(target, Vector2.Zero) || attack.projectileAlwaysSameDirectionAsOwner && Sign(target.X - muzzle.X) != facing;
        return isBlind ? muzzle + new Vector2(facing * BlindAimDistance, 0) : target;
    }

    SceneObject TakeFromPool(SceneObject template, Vector3 muzzle)
    {
        try { return PrefabPool.Instantiate(template, muzzle, Shooter.GetProjectileAttackBoneRotation()); }
        catch (Exception error)
        {
            TavikDebug.DebugLogError("Cannot Spawn Projectile " + error.StackTrace);
            return null;
        }
    }

    TrajectoryParam PlanTrajectory(EnemyAttack attack, int index, Vector3 muzzle, Vector2 aim)
    {
        var target = new Vector3(aim.X, aim.Y + upOffsetForProjectileTarget, 0);
        var plan = nextShot;
        (plan.target, plan.baseTrajectory, plan.initialForceFactor, plan.overrideTarget) = (target, (target - muzzle).Flat(), 1, attack.overrideTargetTrajectory);
        if (plan.overrideTarget) plan.baseTrajectory = attack.overrideTrajectory * new Vector2(Sign(plan.baseTrajectory.X), 1);
        if (attack.projectilesInfos is { } volley && (uint)index < volley.Length)
        {
            plan.baseTrajectory = Vector2.Transform(plan.baseTrajectory, Angles.PlaneRotation(Shooter.GetSpriteDirection() * volley[index].angleOffset));
            plan.initialForceFactor = volley[index].forceFactor;
        }
        return plan;
    }

    void Launch(Projectile projectile, TrajectoryParam plan)
    {
        OverrideNextProjectileDir = null;
        var place = projectile.Transform;
        if (projectile.projectileType != Projectile.ProjectileMovementType.NoMove)      // shots to the left are mirrored: if they were turned instead, some kinds would fly backwards
            place.LocalScale = place.LocalScale with { X = float.Abs(place.LocalScale.X) * Sign(plan.target.X - place.Position.X) };
        projectile.InitTrajectoryParam(plan);
        projectile.ShouldNotHitRootObjects.Add(Object);
        projectile.owner = Shooter;
        UpdateAllyTarget(plan);
    }

    void Arm(SceneObject shot)
    {
        bool forHeroes = Shooter.GetIsControlled() || Shooter.GetIsAlly();
        if (shot.GetBelow<FightCollider>().Is(out var tip))
        {
            (tip.attachedGameObject, tip.FightComp, tip.attackOnlyEnemies, tip.attackOnlyPlayers) = (Object, this, forHeroes, !forHeroes);
            tip.RememberAttack();
        }
        else if (shot.Get<DamageTrigger>().Is(out var zone))
            (zone.Owner, zone.targetType) = (Shooter, forHeroes ? DamageTrigger.TargetType.Enemies : DamageTrigger.TargetType.Players);
    }
}
