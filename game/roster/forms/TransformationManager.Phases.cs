// The steps of a transformation: the hero begins to change, the bodies are swapped, and the form finishes the change. Changing back ends with the swap.
public partial class TransformationManager
{
    const float InputPause = 0.1f;                              // seconds without inputs after a swap

    public void EndTransitionTransformIN() => EffectiveEndTransitionIN();
    public void EndTransitionTransformOUT() => EffectiveEndTransitionOUT();
    public void InteruptTransitionIn() => IsInTransitionTransform_In = false;

    public void EffectiveStartTransitionIN()
    {
        var (hero, form) = (Hero, Form);
        InitDashTimerOnUlt();
        IsInTransitionTransform_In = true;
        IsInTransitionTransform_Out = false;
        BeginTransition(2 * TransformationIndex);
        hero.CanPerformUturn = false;
        hero.BlockInputs(this);
        if (Transition != null) Transition.StartTransition(hero);
        hero.AnimatorPlay("TransformIn");
        hero.ActivateCape(false);
        hero.ForceShadowHidden(true);
        PrepareForm(form);
        form.SetPosition(hero.GetPosition());
        TransferPower();
        AssignAI(hero, form);
        if (form.CurrentSkinID != hero.CurrentSkinID) form.ChangeSkin(hero.CurrentSkinID, false, true);
    }

    void BeginTransition(int transition)
    {
        (transitionIndex, phaseTime, framesSinceFlash) = (transition, 0, 0);
        if (Transition != null) Transition.transitionSince = 0;
    }

    void PrepareForm(PlayerControllerCustom form)
    {
        if (form.stateMachine.IsStateActive(StateNames.Dead)) form.stateMachine.TransitionTo(StateNames.NormalMovement);       // the form may still be in the state in which the hero was last beaten
        if (form.Animator != null) form.Animator.Enabled = true;
        if (form.customAnimator != null)
        {
            form.customAnimator.ClearMesh();
            form.customAnimator.forceUpdateEvenNotVisible = true;
        }
        if (!transformationSpineSlot && !earlyStartTransitionIN) return;
        form.AnimatorPlay("TransformIn");
        form.SetAnimatorSpeed(0);
    }

    void TransferPower()
    {
        currentPowerUpRessource = Hero.Fight.CurrentPowerUpRessource;
        RessourceUse();
        Form.Fight.CurrentPowerUpRessource = Hero.Fight.CurrentPowerUpRessource = currentPowerUpRessource;
        Form.FightP.wasFullMana = true;
        ShowGauge();
    }

    // Lets the computer play the form only if it also plays the hero: the form may still have the setting of an earlier player.
    static void AssignAI(PlayerControllerCustom hero, PlayerControllerCustom form)
    {
        if (form.playerAI == null || hero.playerAI == null || hero.GetIsPlayerIA() && form.GetIsPlayerIA()) return;
        form.playerAI.type = hero.playerAI.type;
        form.playerAI.Activate(false);
        form.UpdatePlayerInput(hero.playerIdInputs);
        if (hero.GetIsPlayerIA()) TavikUtility.RunAfter(() => { if (form != null && hero != null && hero.GetIsPlayerIA()) form.playerAI.InitAI(form); }, 1);
    }

    /// Called twice: when the bodies are swapped, and when the form has finished the change.
    public void EffectiveEndTransitionIN()
    {
        var (hero, form) = (Hero, Form);
        if (isIn && IsTransformed) FinishTransformation(form);
        else if (isIn)
        {
            if (transformationSpineSlot)
            {
                form.SetAlphaToAllSlots(0);
                form.SetAnimatorSpeed(1);
            }
            Swap(hero, form);
            IsTransformed = true;
            phaseTime = 0;
            PlayerUI.UpdatePortraitSprite(form.UIspritePortrait, form.GetIdPlayerUI_ID(), false);
            IsInTransitionTransform_Out = false;
            IsInTransitionTransform_In = true;
            form.AnimatorPlay("TransformIn");
            form.SetAnimatorSpeed(1);
            ShowAtOnce(form);
        }
        else return;
        hero.SetFXEmitterActive(false);
        form.ForceShadowHidden(false);
        if (!hero.GetIsPlayerIA() && AchievementManager.singleton.Is(out var achievements)) achievements.CheckAchievementsStatusByName(AchievementName.AnyPowerUp, hero);
    }

    void FinishTransformation(PlayerControllerCustom form)
    {
        IsInTransitionTransform_In = IsInTransitionTransform_Out = false;
        if (form.customAnimator != null) form.customAnimator.forceUpdateEvenNotVisible = false;
        if (earlyStartTransitionIN) form.SetAnimatorSpeed(1);
        if (!form.stateMachine.IsStateActive(StateNames.Slide) && !form.stateMachine.IsStateActive(StateNames.NormalMovement)) form.stateMachine.TransitionTo(StateNames.NormalMovement);
        if (transformationSpineSlot) form.SetAllButTransformationVisible();
    }

    // Shows the body in its new pose. Otherwise an animator that was hidden would show its old pose for one more frame.
    static void ShowAtOnce(PlayerControllerCustom body)
    {
        if (body.customAnimator != null) body.customAnimator.ShowCurrentFrame();
    }

    // ---- changing back

    /// Begins to change the hero back. With `force`, it does so even in the middle of a change.
    public void EffectiveStartTransitionOUT(FastRunTransitionParam fastRun, bool force)
    {
        if (!force && (!IsTransformed || IsChanging)) return;
        var (hero, form) = (Hero, Form);
        if (fastRun is not null) this.fastRun = fastRun;
        if (isOut) return;                                      // the hero is changing back already
        IsInTransitionTransform_Out = true;
        IsInTransitionTransform_In = false;
        if (!IsTransformed)
        {
            EffectiveEndTransitionOUT();                        // the hero has never left his own body
            return;
        }
        BeginTransition(2 * TransformationIndex + 1);
        startedAnimTransition = false;
        hero.Animator.Enabled = hero.Object.Active = true;
        if (Transition != null) Transition.BeginStopTransition(form);
        PoseHero(hero, form);
        hero.ShowMesh(false);
        hero.FreezeAnimation(false);
        form.CanPerformUturn = false;
        form.BlockInputs(this);
        form.RigidB2D.Velocity = Vector2.Zero;
        if (!form.IsDead) form.AnimatorPlay("TransformOut");
        if (Transition != null) Transition.StartTransition(form);
        hero.ResetSkeletonPose();
        if (hero.customAnimator != null) hero.customAnimator.ClearMesh();
        hero.SetPosition(form.GetPosition());
    }

    void PoseHero(PlayerControllerCustom hero, PlayerControllerCustom form)
    {
        if (!skipTransitionAnimForPlayerWhenOut) hero.AnimatorPlay("TransformOut");
        else if (form.IsGrounded) hero.AnimatorPlay("Idle");
        else
        {
            hero.Animator.SetBool(AnimToHashCode.isGrounded, false);
            hero.AnimatorPlay("Falling");
        }
    }

    public void EffectiveEndTransitionOUT()
    {
        if (!isOut) return;
        var (hero, form) = (Hero, Form);
        if (IsTransformed) BecomeHero(hero, form);
        else RestoreHero();
        hero.SkipNextLandingAnim = true;
        hero.Animator.ResetTrigger("Uturn");
        hero.Animator.ResetTrigger("PerformJump");
        form.SetFXEmitterActive(false);
        ShowAtOnce(hero);
        if (hero.nearCliffCheck != null) hero.nearCliffCheck.Clear();
        hero.ShowMesh(true);
        InfiniteSoundLoopExceptionOff(form);
        InfiniteSoundLoopExceptionOff(hero);
        form.DesactivateDamageReceiver(true);
        hero.Fight.CurrentPowerUpRessource = currentPowerUpRessource;
        if (form.IsDead)
        {
            hero.HideAll(false);
            hero.Death(null);
        }
        InitDashTimer();
    }

    void RestoreHero()
    {
        var hero = Hero;
        if (hero.customAnimator != null) hero.customAnimator.forceUpdateEvenNotVisible = false;
        IsInTransitionTransform_In = IsInTransitionTransform_Out = false;
        if (!hero.IsDead) hero.Animator.SetTrigger("GoToIdle");
        if (transformationSpineSlot)
        {
            hero.SetAllButTransformationVisible();
            Run(ResetSetupPose(hero, InputPause));
        }
        hero.ActivateCape(true);
        if (Transition != null) Transition.StopTransition(hero, hero);
        hero.SetJumped(false);
        hero.SetIsJumping(false);
        hero.CheckGroundCheckOnce();
        hero.ForceShadowHidden(false);
        hero.CanPerformUturn = true;
        hero.UnblockInputs(this);
        hero.UnblockInputs(inputBlocker);
        if (hero.IsDead) return;
        if (IsHeroIn(StateNames.Transform)) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        hero.ActivateDamageReceiver();
    }

    void BecomeHero(PlayerControllerCustom hero, PlayerControllerCustom form)
    {
        bool slides = hero.stateMachine.IsStateActive(StateNames.Slide);
        if (fastRun is not null) hero.stateMachine.TransitionTo(StateNames.FastRunTransition, fastRun);
        else if (!slides) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        fastRun = null;
        form.ForceShadowHidden(true);
        hero.ForceShadowHidden(false);
        hero.EnableShadow();
        Swap(form, hero);
        IsTransformed = false;
        if (hero.UIspritePortrait != null) PlayerUI.UpdatePortraitSprite(hero.UIspritePortrait, hero.GetIdPlayerUI_ID(), false);
        else if (PlayerUI.Current.Is(out var ui)) ui.UpdateLastPortraitSprite(hero.GetIdPlayerUI_ID());
        if (!skipTransitionAnimForPlayerWhenOut && !form.IsDead) hero.AnimatorPlay("TransformOut");
        hero.UnFreezeAnimation();
        if (slides) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        hero.ActivateDamageReceiver();
        IsInTransitionTransform_In = IsInTransitionTransform_Out = false;
    }

    IEnumerator<Wait> ResetSetupPose(PlayerControllerCustom body, float delay)
    {
        yield return Wait.Seconds(delay);
        if (body != null) body.ResetSkeletonPose();
    }

    /// Stops the sound that Borrak makes while he rolls as a giant pumpkin.
    public void InfiniteSoundLoopExceptionOff(PlayerControllerCustom target)
    {
        if (target.GetPlayerPrefabType() == PlayerPrefabType.Borrak && target.AnimationEventHandler.Is(out var events) && events.eventSound != null)
            Audio.Fire("PC_PowerUp01_Off_Lp", events.eventSound.Object);
    }
}
