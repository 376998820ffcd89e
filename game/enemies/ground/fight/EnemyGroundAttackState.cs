/// A single attack. Its clip leads: it switches the collider on, shoots and moves the body, and the attack ends with the clip.
public class EnemyGroundAttackState : EnemyStrikeState
{
    const int MAX_FRAME_WAIT_ANIM = 20;                         // physics steps
    const int AlreadyChosen = -2;
    const float ClipEnd = 0.9f, MinOldClipProgress = 0.5f;
    const float GroundSearchDepth = 10;                         // units

    public bool triggerLanding = true;                          // a leap ends where the enemy lands
    public SceneObject targetShoot;                             // a marker that shows where a shot will go
    public float targetShootSpeed = 5, targetShootAnimRatioStopFollow = 0.8f;

    /// Physics steps after which the attack counts as begun, even without its clip.
    protected virtual int LongestWaitForClip => MAX_FRAME_WAIT_ANIM;

    AttackStateParam parameters;
    bool comeFromAttackAnim, wasOffGround;
    int framesSinceStart;
    float pushed;                                               // how far the hero who steers it has pushed his stick sideways since the blow began
    SceneObject targetShootInstance;

    public override void Init()
    {
        base.Init();
        PutMarkerAway();
    }

    public override void GetTransitionParam(object param) =>
        parameters = param is AttackStateParam given ? given : parameters with { attackIndex = -1, attackSetIndex = -1 };

    public override void Enter()
    {
        if (!Fight.noFlipAttackType) TurnTowardStick();
        pushed = 0;
        (framesSinceStart, startedAttackAnim, wasOffGround, comeFromAttackAnim) = (0, false, false, IsPlayingTag("Attack"));
        SaveMovementRatios();
        if (parameters.attackIndex != AlreadyChosen) Fight.ChooseAttack(parameters.attackIndex, parameters.attackSetIndex, parameters.randomChoose);
        Fight.InitAttack(true);
        if (Attack is { waitEventForSpawnProjectile: false, projectilesInfos.Length: > 0 }) Fight.SpawnProjectile(0, Vector2.Zero);
        Fight.PauseAttacks(Attack.duration);
        if (controller.isControlled) EventManager.SendMessage(controller.Transform.Position, CustomMessage.PlayerAttack);
        if (targetShoot != null && Attack.HasProjectile) targetShootInstance = PrefabPool.Instantiate(targetShoot, controller.Transform.Position, controller.Transform.Rotation);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (ClipThatCutsItShort() is { } clip)
        {
            controller.AnimatorPlay(clip);
            GoTo(StateNames.AfterAttack);
            return;
        }
        if (startedAttackAnim) FollowAllCurves();
        MoveMarker();
        if (!controller.isControlled || PauseManager.IsTimePaused || !Fight.ControlledAttacksCheck() && !controller.TryBreakOffAttack()) base.UpdateState();
    }

    // Returns the clip that ends the attack early, or null while the attack goes on. Another clip must play, because the attack's own clip would still strike.
    string ClipThatCutsItShort()
    {
        if (Attack.stoppedByGroundOrWall)
        {
            wasOffGround |= !controller.IsGrounded;
            if (triggerLanding && wasOffGround && controller.IsGrounded) return "Landing";
            if (controller.WallFront && !controller.tryToAttackThroughWall && !controller.isControlled) return "Idle";
        }
        if (startedAttackAnim && !controller.IsGrounded && ClipProgress > Attack.goToFallingAnimIfNotGroundedAtRatio) return "Falling";
        return !controller.GetIsAlly() && (IsPlaying("LoopAttackLoop") || IsPlaying("EnterLoopAttack")) ? "Idle" : null;
    }

    void MoveMarker()
    {
        if (targetShootInstance == null || !targetShootInstance.Active || ClipProgress >= targetShootAnimRatioStopFollow || !controller.ClosestHero.Is(out var hero)) return;
        controller.SetFaceTarget(PlaceOf(hero));
        var marker = targetShootInstance.Transform;
        marker.Position = Blend(marker.Position.Flat(), controller.GetFaceTarget() + hero.VisualCenterOffset, Clock.Delta * targetShootSpeed).WithZ(marker.Position.Z);
    }

    // Remembers where the stick was pushed during a blow. Otherwise, a short push during a slow blow would be lost, and the next blow would go the wrong way.
    void RecordStickPush()
    {
        float stick = controller.isControlled ? controller.inputHandler.data.horizontal : 0;
        if (MathF.Abs(stick) > controller.minHorizontalChangeSide) pushed = stick;
    }

    public override void FixedUpdateState()
    {
        RecordStickPush();
        if (IsClipOver()) GoTo(StateNames.AfterAttack);
        else if (!controller.isControlled || !Fight.ControlledAttacksCheck())
        {
            MeasureDistanceToGround();
            base.FixedUpdateState();
        }
    }

    bool IsClipOver()
    {
        bool plays = IsPlayingTag("Attack") || IsPlaying("Attack"), isOverdue = ++framesSinceStart > LongestWaitForClip;
        if (comeFromAttackAnim)
        {
            comeFromAttackAnim = ClipProgress >= MinOldClipProgress && !isOverdue;
            return false;
        }
        startedAttackAnim |= plays || isOverdue;
        return startedAttackAnim && (!plays || ClipProgress > ClipEnd);
    }

    void MeasureDistanceToGround()
    {
        if (controller.AnimationEventHandler.Is(out var clips) && clips.OverrideForcesWithMovement()
            && Physics.RayCast(Body.Position, -Vector2.UnitY, GroundSearchDepth, LayerGround, out var hit))
            controller.LastDistanceToGround = controller.LastAvrgDistanceToGround = hit.Distance;
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (ShootIfAsked(enumValue, value)) PutMarkerAway();
    }

    public override void Exit()
    {
        startedAttackAnim = false;
        Fight.EndOfAttack();
        if (!Fight.noFlipAttackType && pushed * controller.GetSpriteDirection() < 0) controller.FlipCharacter(false);
        RestoreGravity();
        PutMarkerAway();
        base.Exit();
    }

    void PutMarkerAway()
    {
        if (targetShootInstance != null && targetShootInstance.Active) PrefabPool.Release(targetShootInstance);
        targetShootInstance = null;
    }
}
