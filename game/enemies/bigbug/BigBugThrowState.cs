/*
 * Runs a throw in two phases, winding up and release. While the subclass's KeepsWindingUp returns
 * true, each fixed step raises the strength with the progress of the clip; then Throw freezes it
 * and plays the closing clip. The shots come from ReceiveMessage, which answers a SpawnProjectile
 * message with one ThrowFrom routine for each place on the back. Once the attack clips have ended,
 * the state moves on to AfterAttack. The routines run on the controller and may outlast the state,
 * so they get the strength as a parameter.
 */
using static EnemyBigBugSpecialAttackState;

/// A big bug winds up and throws from several places on its back. The longer it winds up, the farther it throws.
public abstract class BigBugThrowState : EnemyStrikeState
{
    /// <summary>
    /// With the default ratios and a factor of 1, a direction of length 1 gives an impulse between
    /// 50 and 200.
    /// </summary>
    const float PushPerRatio = 100;

    public BundleReference ProjectileToSpawn;
    public BoneToSpawnAndTrajectory[] bonesToSpawnOn = [];
    public float minRatio = 0.5f, maxRatio = 2;                 // strength of a throw, as a multiple of the usual strength: without winding up; fully wound up
    public float timeToSetToZeroZ = 1;                          // seconds in which a shot moves to the heroes' depth, if the bug stands at another depth
    public float timeBetweenSpawn = 0.1f;                       // seconds between two shots

    float currentRatio;
    bool startedThrowing;

    public override List<BundleReference> BundleReferences => ProjectileToSpawn is { IsValid: true } ? [ProjectileToSpawn] : [];

    protected abstract bool KeepsWindingUp();

    /// A factor by which the strength of single shots varies.
    protected virtual float ShotForceFactor => 1;

    public override void Enter()
    {
        (startedAttackAnim, startedThrowing, currentRatio) = (false, false, minRatio);
        // Must come before FollowMovementCurves, which multiplies these saved values by the
        // curves.
        SaveMovementRatios();
        controller.ResetTarget();
        (controller.CanChooseToMove, controller.DesiredSpeedX) = (false, 0);
        controller.AnimatorCrossFade("EnterLoopAttack", 0.1f);
        base.Enter();
    }

    public override void UpdateState()
    {
        // This state picks its attack only in Throw, so until then there may be none to take
        // curves from.
        if (startedAttackAnim && Attack != null) FollowMovementCurves();
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        bool attacks = IsPlayingTag("Attack");
        // The crossfade may need some steps before a clip tagged `Attack` plays. Only its end
        // after it has been seen counts; otherwise the state would be left at once.
        if (startedAttackAnim && !attacks)
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        startedAttackAnim |= attacks;
        controller.OnlyComputeGround(LayerGround);
        if (!startedThrowing)
        {
            if (KeepsWindingUp()) WindUp();
            else Throw();
        }
        base.FixedUpdateState();
    }

    void WindUp()
    {
        // With ratios from 0.5 to 2 and 40% of the clip played: 0.5 + 0.4 × 1.5 = 1.1. Progress is
        // capped at 1 so that the strength can't pass `maxRatio`. Between clips the last value
        // stays.
        if (IsPlaying("EnterLoopAttack")) currentRatio = minRatio + float.Min(ClipProgress, 1) * (maxRatio - minRatio);
        else if (IsPlaying("LoopAttackLoop")) currentRatio = maxRatio;
    }

    void Throw()
    {
        // Ends the winding up for good: Throw isn't called again before the next Enter, and
        // `currentRatio` no longer changes.
        startedThrowing = true;
        Fight.ChooseSpecialAttack(-1);
        controller.AnimatorPlay("ExitLoopAttack");
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        // The index sent with the message is ignored: all places throw. Without a valid projectile
        // nothing happens.
        if (enumValue is not EnemyStateMachineMessage.SpawnProjectile || ProjectileToSpawn is not { IsValid: true } || !ProjectileToSpawn.Prefab.Is(out var template)) return;
        foreach (var place in bonesToSpawnOn) controller.Run(ThrowFrom(place, template, currentRatio));
    }

    // Goes on even after the state has been left.
    IEnumerator<Wait> ThrowFrom(BoneToSpawnAndTrajectory place, SceneObject template, float ratio)
    {
        for (int i = 0; i < place.toSpawnCount; i++)
        {
            // Checked before each shot, because the bug may be switched off during the pauses.
            if (!controller.IsOnAndActive) yield break;
            var shot = PrefabPool.Instantiate(template, controller.GetBonePosition(place.boneName, 1) with { Z = 0 }, Quaternion.Identity);
            PrepareShot(shot);
            if (shot.Get<RigidBody>().Is(out var body))
            {
                // Directions are written for a bug that faces right. Facing left, (1, 2) becomes
                // (-1, 2); the result is then turned with the body's angle.
                var way = place.direction with { X = place.direction.X * controller.GetSpriteDirection() };
                body.AddImpulse(way.Rotate(Body.Angle) * (ShotForceFactor * ratio * PushPerRatio));
            }
            if (controller.UseSecondaryGround) controller.Run(MoveToMainPlane(shot.Transform));
            yield return Wait.Seconds(timeBetweenSpawn);
        }
    }

    void PrepareShot(SceneObject shot)
    {
        // The bug's tag decides the side: tagged `Player`, its shots harm enemies, otherwise
        // heroes.
        bool isFriend = controller.Object.Tag == "Player";
        if (shot.GetBelow<DamageTrigger>(true).Is(out var harm)) (harm.Owner, harm.targetType) = (controller, isFriend ? DamageTrigger.TargetType.Enemies : DamageTrigger.TargetType.Players);
        if (shot.Get<Projectile>().Is(out var flight))
        {
            (flight.owner, flight.canHitPlayers, flight.canHitEnemies) = (controller, !isFriend, isFriend);
            flight.ShouldNotHitRootObjects.Add(controller.Object);
        }
        if (shot.GetBelow<DestroyOnCollision>(true).Is(out var shell))
        {
            // A shot from the pool may still list the collider of whoever threw it before.
            shell.excludeList.Clear();
            if (controller.damageReceiverCollider != null) shell.excludeList.Add(controller.damageReceiverCollider.Object);
        }
        // A reused shot may come back with the damage from its last flight.
        if (shot.Get<HealthManager>().Is(out var health)) health.SetLifeRatioTo(1);
    }

    IEnumerator<Wait> MoveToMainPlane(Transform shot)
    {
        float from = controller.GetPosition().Z;
        // From depth 6 over 1 second, the shot is at 6 × 0.75 = 4.5 after 0.25 seconds. A duration
        // of 0 skips the loop, and with it the division. The shot may be destroyed on the way, so
        // it is checked each frame.
        for (float time = 0; time < timeToSetToZeroZ && shot != null; time += Clock.Delta)
        {
            shot.Position = shot.Position with { Z = from * (1 - time / timeToSetToZeroZ) };
            yield return Wait.NextFrame;
        }
        // The last step of the loop falls short of the full time, so the exact depth is set here.
        if (shot != null) shot.Position = shot.Position with { Z = 0 };
    }

    public override void Exit()
    {
        // The state can be left in the middle of a clip, with the ratios wherever the curves had
        // put them.
        SetMovementRatios(1);
        Fight.AttackColliderOff();
        controller.CanChooseToMove = true;
        base.Exit();
    }
}
