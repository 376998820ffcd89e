using RaskoToTavikLib;

// How a dash looks, and the time in which nothing can hurt the hero. That time runs on even if the dash ends early.
public partial class PlayerState_Dash
{
    const PixelShaderPresets.SpecialPreset Tint = PixelShaderPresets.SpecialPreset.Dash;

    Routine invincibleRoutine, flicker;

    PixelShaderPresets Presets => controller.pixelShaderPresetsComponent;

    void Show()
    {
        if (IsAirDash) ShowAirDash();
        if (controller.Animator.Is(out var animator))
        {
            animator.SetFloat("DashType", (float)dashType);
            animator.SetBool("Dashing", true);
        }
        if (controller.Slide || dashType == DashType.Air) controller.AnimatorPlay("Dash");
        else controller.AnimatorCrossFade("Dash", 0.1f);
        if (controller.AnimationEventHandler.Is(out var events)) events.EnableGhosting(0);
        if (Presets != null) Presets.ApplyChange(Tint, 1, 1);
    }

    void ShowAirDash()
    {
        var tuning = GlobalGameParam.singleton;
        bool isSmall = dashType == DashType.MiniAir;
        if (GlobalParam.FxList.Is(out var effects)) FxSpawner.SpawnFx(isSmall ? effects.fxReferences.miniAirDash : effects.fxReferences.airDashFx, controller, null);
        Audio.Fire(isSmall ? tuning.miniAirDash_SoundEvent : tuning.airDash_soundEventToPlay, controller.Object, "Event from dash");
        if (!controller.Animator.Is(out var animator)) return;
        animator.SetFloat("JumpIndex", 0);
        animator.ResetTrigger("PerformJump");
    }

    void FadeColor()
    {
        if (Presets != null && GlobalGameParam.singleton.dashColorChangeDuringTime is { } blend) Presets.UpdateBlend(Tint, blend.At(1 - timeSinceInState / currentDashDuration));
    }

    void StopEffects()
    {
        Show("Dashing", false);
        if (controller.AnimationEventHandler.Is(out var events)) events.DisableGhosting();
        if (Presets != null) Presets.RemoveChanges(Tint);
    }

    public bool IsInvincible() => invincibleRoutine.IsRunning;

    void BecomeInvincible()
    {
        if (controller.damageReceiverCollider == null || !GlobalGameplayManager.singleton.Is(out var host)) return;
        controller.DesactivateDamageReceiver(true);
        controller.onTryDesactivateDamageReceiver += StopInvincibilityTimer;
        invincibleRoutine = host.Run(EndInvincibility(IsAirDash ? airDashInvincibilityDuration : dodgeInvincibilityDuration));
        float every = GlobalGameParam.singleton.dashColorChangeEvery;
        flicker.Stop();
        flicker = host.Run(RaskoToTavikAnimation.IntermitentColors(Presets, PixelShaderPresets.SpecialPresetToName(Tint), every, every,
            dashType == DashType.Air ? airDashInvincibilityDuration : dodgeInvincibilityDuration, true));
    }

    IEnumerator<Wait> EndInvincibility(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (controller != null) controller.ActivateDamageReceiver();
        StopInvincibilityTimer();
    }

    // Stops the dash's timer, which would also end a protection that something else has given the hero in the meantime.
    void StopInvincibilityTimer()
    {
        invincibleRoutine.Stop();
        controller.onTryDesactivateDamageReceiver -= StopInvincibilityTimer;
    }
}
