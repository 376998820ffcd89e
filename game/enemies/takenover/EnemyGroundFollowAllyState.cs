/// Tamed by a howl, the enemy runs along with the hero who rides the howler, and shoots when that hero does.
/// It turns wild again once no hero rides any enemy.
public partial class EnemyGroundFollowAllyState : EnemyState
{
    const string AngerFx = "Angry";
    const float SurpriseTime = 0.5f;                            // seconds

    public string fxFollowName = "Tamed", fxSurpriseName = "Surprise";
    public string bonetoAttachFXName = "neck";                  // bone that carries the effects

    FastRunTransitionParam order = new();
    bool needToExit;
    SceneObject fxFollowSpawned, fxSurpriseSpawned;
    bool fxFollowSpawnedFlag;

    public override List<string> FxReferences => [fxFollowName, fxSurpriseName];

    public override void Init()
    {
        base.Init();
        PutEffectsAway();
    }

    public override void GetTransitionParam(object param) => order = param as FastRunTransitionParam ?? order;

    /// Sends the enemy to a place; it stops following anybody.
    public void SetTargetToFollow(Vector2 point)
    {
        controller.SetTarget(point);
        order.followTarget = null;
    }

    public void SetTargetToFollow(Transform followTarget) => order.followTarget = followTarget;

    public override void Enter()
    {
        controller.BlockInputs(this);
        (controller.AlwaysUpdateDesiredSpeedX, controller.IsJumping, needToExit) = (true, false, false);
        controller.SetAlwaysFace(true);
        controller.SetTarget(order.target);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (needToExit) return;
        if (PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && hero.GetIsControlled())) base.UpdateState();
        else EndAlliance();
    }

    // All tamed enemies turn wild together, because no hero is left whom they could follow.
    void EndAlliance()
    {
        if (EnemiesManager.singleton.Is(out var manager))
            foreach (var each in manager.GetAllEnemies(false))
                if (each.Get<AI2DController>().Is(out var ally) && ally.canBecomeAlly) ally.ResetAlly();
        PutEffectsAway();
        controller.AnimatorPlay("Surprise");
        ShowAnger();
        needToExit = true;
        controller.Run(BeWildAgain());
    }

    IEnumerator<Wait> BeWildAgain()
    {
        yield return Wait.Seconds(SurpriseTime);
        if (isActive) GoTo(StateNames.NormalMovement);
        PutEffectsAway();
    }

    public override void FixedUpdateState()
    {
        if (needToExit || IsPlaying("Call_Allies")) return;
        ShowFollowing();
        float speed = order.followTarget != null ? FollowLeader(order.followTarget.Position.Flat()) : order.speedRatio;
        controller.NormalMovement(LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround), MathF.Abs(speed), -1);
        base.FixedUpdateState();
    }

    // The enemy stays on one side of its leader, and looks at the leader while it waits.
    float FollowLeader(Vector2 leader)
    {
        bool isLate = MathF.Abs(leader.X - Position.X) > order.tolerance + MathF.Abs(order.followOffset.X);
        controller.SetAlwaysFace(true);
        controller.SetTarget(isLate ? leader + order.followOffset : Position);
        controller.SetFaceTarget(isLate ? leader + order.followOffset : leader);
        return order.speedRatio;
    }

    public override void Exit()
    {
        if (order.directionAtEnd != 0) controller.MeshDirectionChoose(Sign(order.directionAtEnd), false, false, 1, true);
        controller.ResetTarget();
        controller.AlwaysUpdateDesiredSpeedX = false;
        controller.UnblockInputs(this);
        PutEffectsAway();
        base.Exit();
    }

    // ---- effects that show whose side it is on

    void ShowFollowing()
    {
        if (fxFollowSpawnedFlag || controller.customAnimator == null || !controller.customAnimator.TryGetBoneData(bonetoAttachFXName, out _)) return;
        fxFollowSpawnedFlag = true;
        FxSpawner.SpawnFx(fxFollowName, controller.GetBonePosition(bonetoAttachFXName, 1), effect =>
        {
            if (effect == null) return;
            if (!fxFollowSpawnedFlag)
            {
                PrefabPool.Release(effect);                     // the effect took a moment to load and is no longer wanted
                return;
            }
            fxFollowSpawned = effect;
            var follower = effect.GetOrAdd<BoneFollower>();
            (follower.boneName, follower.followBoneRotation, follower.followBoneScaleXY, follower.CustomAnimator) = (bonetoAttachFXName, false, false, controller.customAnimator);
        });
    }

    void ShowAnger()
    {
        if (controller.customAnimator != null && controller.customAnimator.TryGetBoneData(bonetoAttachFXName, out _))
            FxSpawner.SpawnFx(AngerFx, controller.GetBonePosition(bonetoAttachFXName, 1) with { Z = 0 }, effect => fxSurpriseSpawned = effect);
    }

    void PutEffectsAway()
    {
        if (fxFollowSpawned != null) PrefabPool.Release(fxFollowSpawned);
        if (fxSurpriseSpawned != null) PrefabPool.Release(fxSurpriseSpawned);
        (fxFollowSpawned, fxSurpriseSpawned, fxFollowSpawnedFlag) = (null, null, false);
    }
}
