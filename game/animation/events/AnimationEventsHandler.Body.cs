// Events with which clips move the character's body and change its look.
public partial class AnimationEventsHandler
{
    const float PowerGlowTime = 3.5f;                             // seconds for which a clip decides whether a weapon glows

    /// Turns the character in the next frame, after the clip has turned its picture.
    public void FlipCharacter() => TavikUtility.RunNextFrame(flip ??= () =>
    {
        if (this == null || customBehavior == null) return;
        bool isSteered = playerController != null || controller is AI2DController { isControlled: true };
        bool isCalledOff = isSteered && controller.PerformUturn <= 0;       // a jump or a blow has already turned the character, so this turn is dropped
        if (!isCalledOff) customBehavior.FlipCharacter(false);
    });
    Action flip;

    public void FlipCharacterVertical()
    {
        if (controller != null) controller.FlipCharacterVertical();
    }

    public void EnableCharacterCollider() => SwitchCharacterCollider(true);
    public void DisableCharacterCollider() => SwitchCharacterCollider(false);

    void SwitchCharacterCollider(bool on)
    {
        if (controller != null) controller.EnableCharacterCollider(on);
    }

    public void EnableCollidersBoneFollowers() => SwitchBoneFollowers(true);
    public void DisableCollidersBoneFollowers() => SwitchBoneFollowers(false);

    void SwitchBoneFollowers(bool on)
    {
        if (controller != null) controller.EnableCollidersBoneFollowers(on);
    }

    public void EnableDamageReceiverCollider()
    {
        if (controller != null) controller.ActivateDamageReceiver();
    }

    public void DisableDamageReceiverCollider()
    {
        if (controller != null) controller.DesactivateDamageReceiver(true);
    }

    /// Keeps a standing character's feet on the ground while its body follows a bone.
    public void EnableControllerGroundRecalibration() => SwitchRecalibration(true);
    public void DisableControllerGroundRecalibration() => SwitchRecalibration(false);

    void SwitchRecalibration(bool on)
    {
        if (physicsBonefollower != null) physicsBonefollower.useRecalibrationWhenGroundedController = on;
    }

    // ---- looks

    public void ActivatePowerFxOnWeapon() => SwitchWeaponGlow(true);
    public void DesactivatePowerFxOnWeapon() => SwitchWeaponGlow(false);

    void SwitchWeaponGlow(bool on)
    {
        if (playerController != null) playerController.ActivatePowerFxOnWeapon(on, PowerGlowTime);
    }

    public void ActivateCape() => SwitchCape(true);
    public void DesactivateCape() => SwitchCape(false);

    void SwitchCape(bool on)
    {
        if (playerController != null && playerController.isPlayer) playerController.ActivateCape(on);
    }

    public void SetOnlyTransformationVisible()
    {
        if (playerController != null && !playerController.IsDead) playerController.SetOnlyTransformationVisible();
    }

    public void SetAllButTransformationVisible()
    {
        if (playerController != null) playerController.SetAllButTransformationVisible();
    }

    public void ChangeSkeletonShaderPreset(string newPreset) => ChangeSkeletonShaderPreset(newPreset, 1, 1);

    public void ChangeSkeletonShaderPreset(string newPreset, float priority, float blend)
    {
        if (pixelShaderPresetsComponent != null) pixelShaderPresetsComponent.ApplyChange(newPreset, priority, blend);
    }

    public void ResetSkeletonShaderPresetToDefault()
    {
        if (pixelShaderPresetsComponent != null) pixelShaderPresetsComponent.ResetToDefault();
    }

    public void RemoveSkeletonShaderPreset(string toRemove)
    {
        if (pixelShaderPresetsComponent != null) pixelShaderPresetsComponent.RemoveChanges(toRemove);
    }
}
