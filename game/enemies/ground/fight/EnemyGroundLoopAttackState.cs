using static MobileInputParam.OverrideStickParam;

/// An enemy stands and keeps attacking: with a flame, a stream of shots, a spin. If a hero steers it, it goes on for as long as he holds the button.
public partial class EnemyGroundLoopAttackState : EnemyLoopAttackState
{
    const float MAX_FRAME_WAIT_ANIM = 60;                       // seconds, not frames: how long the attack waits for its clip at most
    const int HoldCheckSteps = 4;                               // physics steps: if the button is held this close to the end of the attack, the attack goes on

    // An effect that is shown together with `goToActivateDuringLoop`.
    public string fxToSpawn = "";
    public BoneFollower visualBoneFollower;
    public Animator visualAnimator;                             // if the effect has an animator, that is used instead
    public string playAnimationName = "", fadeOutAnimationName = "";

    SceneObject spawnedFx;
    Animator fxAnimator;
    bool lastInterruptible;

    public override List<string> FxReferences => [fxToSpawn];

    bool IsTurning => IsPlaying("LoopAttackLoopToUturn") || IsPlaying("UturnToLoopAttackLoop");
    bool IsDirectionLocked => controller.isControlled && !aimingBehavior;

    public override void Init()
    {
        base.Init();
        ResetAngle();
        PutVisualsAway();
        StopAiming();
    }

    public override void Enter()
    {
        base.Enter();
        (lastInterruptible, Fight.isInterruptible) = (Fight.isInterruptible, false);
        if (IsDirectionLocked) controller.SetCanFlipCharacter(false);
        if (controller.isControlled) MobileSpecialInputHandler.ApplyAimMode(controller, ActionType.LoopAttack);
        Show("LoopAttack", true);
        StartAiming();
        Fight.ForceAllyLoopAttack();
    }

    public override void UpdateState()
    {
        if (startedAttackAnim) UpdateLoop();
        else startedAttackAnim = IsPlayingTag("Attack") || timeSinceInState > MAX_FRAME_WAIT_ANIM;
        if (IsPlayingTag("Hit") || startedAttackAnim && !IsPlayingTag("Attack") && !IsTurning || !controller.IsGrounded)
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        if (aimingBehavior && !startedOutAnim) Aim();
        if (!controller.isControlled || PauseManager.IsTimePaused || !controller.TryBreakOffAttack()) base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (controller.isControlled && totalDuration - timeSinceInState < HoldCheckSteps * Clock.Step && Fight.IsHeld(Fight.loopAttackActions)) totalDuration += Clock.Step;
        if (CanStartOut() && timeSinceInState > totalDuration) StartOut(angle);
        base.FixedUpdateState();
    }

    public bool CanStartOut() => !startedOutAnim;

    public void StartOut(float angle)
    {
        EndLoop();
        PlayOnVisual(fadeOutAnimationName);
        if (visualBoneFollower != null) visualBoneFollower.Enabled = false;
        this.angle = angle;
    }

    public override void Exit()
    {
        Fight.isInterruptible = lastInterruptible;
        if (IsDirectionLocked) controller.SetCanFlipCharacter(true);
        if (controller.isControlled) MobileSpecialInputHandler.ApplyAimMode(controller, ActionType.Normal);
        Show("LoopAttack", false);
        PutVisualsAway();
        controller.FaceClosestHero();
        StopAiming();
        (lastTime, lastDir) = (Clock.Now, controller.GetSpriteDirection());
        Fight.AllyOutOfLoopAttack();
        base.Exit();
    }

    // ---- effects

    protected override void Activate()
    {
        base.Activate();
        if (visualBoneFollower != null) visualBoneFollower.Enabled = true;
        if (visualAnimator != null) visualAnimator.Object.Active = true;
        PlayOnVisual(playAnimationName);
        FxSpawner.SpawnFx(fxToSpawn, controller, ReceiveEffect);
    }

    // The effect must be loaded first, so it may arrive only after the attack has ended.
    void ReceiveEffect(SceneObject effect)
    {
        if (effect == null) return;
        spawnedFx = effect;
        if (!isActive) PutVisualsAway();
        else if (effect.GetBelow<Animator>().Is(out fxAnimator)) PlayOnVisual(playAnimationName);
    }

    void PlayOnVisual(string state)
    {
        if ((fxAnimator != null ? fxAnimator : visualAnimator).Is(out var visual) && !string.IsNullOrEmpty(state)) visual.Play(state);
    }

    void PutVisualsAway()
    {
        if (spawnedFx != null && spawnedFx.Active) PrefabPool.Release(spawnedFx);
        (spawnedFx, fxAnimator) = (null, null);
        if (visualAnimator != null) visualAnimator.Object.Active = false;
        PlayOnVisual(fadeOutAnimationName);
    }
}
