/// The hero spends his power on one great move. Meanwhile nothing can hurt, stun or grab him.
public partial class PlayerState_PowerUp : PlayerState
{
    /// Stored data contains these numbers. No hero uses `TouchEveryOne`, which ends as soon as it begins.
    public enum PowerUp_Type { Classic = 0, HealZone = 1, TouchEveryOne = 2, SpawnAvatars = 3 }

    const string AnimationName = "PowerUp";                     // the name of a state, a tag and a bool of the animator
    const float Fade = 0.15f;                                   // seconds
    const float ClipTimeout = 1;                                // seconds to wait for a clip to begin

    public PowerUp_Type powerUp_Type;
    public float damages = 10;
    public bool holdButton;                                     // the power lasts while the button is held

    bool fxPowerUpAnimStarted, leavingPowerUp, startedAnimLeave;
    int powerUpIndex;

    public bool ExitPowerUp { get; private set; } = true;
    public bool showDamageVariable => powerUp_Type is PowerUp_Type.Classic or PowerUp_Type.SpawnAvatars;

    PlayerFight Fight => controller.FightP;
    bool IsPowerClipPlaying => controller.IsAnimatorStateWithTagActive(AnimationName);

    public override void Init()
    {
        base.Init();
        CopyHoldButtonToForms();
        if (!ExitPowerUp) Abandon();
    }

    // Undoes what this move has changed. Needed after a reset that cut the move off, because a reset doesn't call `Exit`.
    void Abandon()
    {
        ExitPowerUp = true;
        RestoreGravity();
        EndAvatarLoop();
        EnableCornerCheck(true);
        if (Fight != null) Fight.TurnOffAllPowerUpFx();
        if (healZone != null) healZone.Object.Active = false;
        Animate(false);
    }

    void CopyHoldButtonToForms()
    {
        if (controller.TransformationManager.Is(out var forms)) forms.holdButton = holdButton;
    }

    public override bool TransitionOverride(string tag)
    {
        RestoreGravity();                                       // or entering again would keep the low gravity for good
        return true;
    }

    public override void Enter()
    {
        CopyHoldButtonToForms();
        ExitPowerUp = fxPowerUpAnimStarted = leavingPowerUp = startedAnimLeave = false;
        controller.FinishPendingTurn();
        switch (powerUp_Type)
        {
            case PowerUp_Type.Classic: StartClassic(); break;
            case PowerUp_Type.HealZone: StartHealZone(); break;
            case PowerUp_Type.SpawnAvatars: StartAvatars(); break;
        }
        Fight.canBeGrabbed = false;
        base.Enter();
        if (!controller.GetIsPlayerIA() && AchievementManager.singleton.Is(out var achievements))
            achievements.CheckAchievementsStatusByName(AchievementName.AnyPowerUp, controller);
    }

    public override void UpdateState()
    {
        if (IsPressed(InputType.jump) && !PauseManager.IsTimePaused) playerStatemachine.walkRun.BufferJump();
        if (!ExitPowerUp && controller.GetDamageReceiverActivated()) controller.DesactivateDamageReceiver(true);
        switch (powerUp_Type)
        {
            case PowerUp_Type.Classic: UpdateClassic(); break;
            case PowerUp_Type.HealZone: UpdateHealZone(); break;
            case PowerUp_Type.SpawnAvatars: UpdateAvatars(); break;
            default: GoTo(StateNames.NormalMovement); break;
        }
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (powerUp_Type == PowerUp_Type.HealZone && !leavingPowerUp) Hover();
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (ExitPowerUp || enumValue is not PlayerStateMachineMessage message) return;
        if (powerUp_Type == PowerUp_Type.Classic) HandleClassicMessage(message);
        else if (powerUp_Type == PowerUp_Type.SpawnAvatars) HandleAvatarMessage(message);
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        ExitPowerUp = true;
        switch (powerUp_Type)
        {
            case PowerUp_Type.Classic: EndClassic(); break;
            case PowerUp_Type.HealZone: EndHealZone(); break;
            case PowerUp_Type.SpawnAvatars: EndAvatars(); break;
        }
        Fight.canBeGrabbed = true;
        if (controller.AnimationEventHandler.Is(out var events) && events.eventSound != null) Audio.Fire("PC_Gen_PowerUp_Cancel", events.eventSound.Object);
        base.Exit();
    }

    /// When the computer plays, it holds the button for a while.
    public override void FixedUpdatePlayerIAState()
    {
        if (holdButton && timeSinceInState < controller.playerAI.maxTimeInPowerup) Inputs.SetInputValue(InputType.powerUpHold, true);
        base.FixedUpdatePlayerIAState();
    }

    // ---- shared by all kinds of power

    void Animate(bool on)
    {
        if (controller.Animator != null) controller.Animator.SetBool(AnimationName, on);
    }

    void EnableCornerCheck(bool feels)
    {
        if (controller.cornerTriggerCheck != null) controller.cornerTriggerCheck.Active = feels;
    }

    /// Keeps the hero from turning, and from being hurt.
    void BeginProtection()
    {
        controller.DesactivateDamageReceiver(true);
        controller.CanPerformUturn = controller.CanFlipCharacter = false;
        Animate(true);
    }

    void EndProtection()
    {
        Animate(false);
        controller.ActivateDamageReceiver();
        controller.UnblockInputs(this);
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
    }

    void SpendPowerAndPlayClip()
    {
        Fight.CurrentPowerUpRessource = float.Max(0, Fight.CurrentPowerUpRessource - Fight.powerUpUseRessource);
        powerUpIndex = controller.CurrentPowerUpIndex;
        if (controller.Animator != null) controller.Animator.SetFloat("PowerUpIndex", powerUpIndex);
        controller.AnimatorCrossFade(AnimationName, Fade);
    }

    void StartAttack()
    {
        BeginProtection();
        controller.BlockInputs(this);
        Fight.currentAttackSet = Array.Find(Fight.attackSets, static set => set.Name == nameof(PlayerAttackSetType.Ultimate));
        var attack = Fight.currentAttackSet is { attacks: [var first, ..] } ? first : null;
        Fight.CurrentAttack = attack;
        Fight.SetCurrentAttackValue(damages);
        Fight.SetCurrentForceValue(attack?.ForceApplied ?? Vector2.Zero);
        Fight.SetCurrentStunValue(attack?.stunValue ?? 0);
        KeepAnimatingOffScreen(true);
    }

    void EndAttack()
    {
        EndProtection();
        Fight.AttackColliderOff();
        if (controller.Animator != null) controller.Animator.SetFloat(AnimToHashCode.horizontal, Inputs.data.horizontal);
        controller.AddForceStop();
        KeepAnimatingOffScreen(false);
    }

    void KeepAnimatingOffScreen(bool plays)
    {
        if (controller.customAnimator != null) controller.customAnimator.forceUpdateEvenNotVisible = plays;
    }

    /// Whether the clip has ended, or has played up to `share`.
    bool IsClipOver(float share = float.PositiveInfinity)
    {
        if (fxPowerUpAnimStarted) return !IsPowerClipPlaying || controller.GetAnimatorStateTime(false) >= share;
        fxPowerUpAnimStarted = IsPowerClipPlaying;
        return !fxPowerUpAnimStarted && timeSinceInState > ClipTimeout;
    }

    void Finish()
    {
        Fight.TurnOffAllPowerUpFx();
        GoTo(StateNames.NormalMovement);
    }

    bool IsSpent => Fight.CurrentPowerUpRessource <= 0;
    bool IsReleased => !PauseManager.IsTimePaused && timeSinceInState > 0 && !Inputs.GetInputPowerUpHold();

    void BeginToLeave()
    {
        leavingPowerUp = true;
        controller.BlockInputs(this);
        Animate(false);
    }

    // A power that was held ends with a clip of its own.
    void Leave()
    {
        startedAnimLeave |= !IsPowerClipPlaying && !controller.IsAnimatorStateWithTagActive("PowerUpOn");
        if (controller.IsAnimatorStateWithTagActive("PowerUpOff") ? controller.GetAnimatorStateTime(false) >= 1 : startedAnimLeave) GoTo(StateNames.NormalMovement);
    }
}
