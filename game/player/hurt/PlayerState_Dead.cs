/// The hero is beaten: he falls and fades, and nothing can reach him any more. `PlayerNetSpawner` then lets his player carry on.
public class PlayerState_Dead : PlayerState
{
    public const float ANIM_RATIO_SPAWN_FX = 0.05f, ANIM_RATIO_HIDE = 0.9f;     // shares of the death animation

    const float Fade = 0.3f, CameraDelay = 3, SoulLingerTime = 0.1f;            // seconds: to blend into the clip; for the stopped camera to regain its speed; until his underworld light is gone
    const float FadePriority = 5;
    const string LevelWithoutSkip = "MFBoss";

    static readonly Wait wait = Wait.Seconds(2);

    bool deathAnimFinished, startedDeathAnim, deathFxSpawned;

    PixelShaderPresets Presets => controller.pixelShaderPresetsComponent;

    public override void Enter()
    {
        controller.IsDead = true;                               // must come first, because the code that is told of the death checks it
        (deathAnimFinished, startedDeathAnim, deathFxSpawned) = (false, false, false);
        if (controller.isTransformation) ShowDeathEffect();
        else NotifyRoster();
        StopFighting();
        PlayDeathClip();
        if (!controller.isTransformation) Stop();
        if (controller.underworldSoul.Is(out var soul)) ReleaseSoul(soul);
        base.Enter();
    }

    void NotifyRoster()
    {
        int panel = controller.GetIdPlayerUI_ID();
        PlayerNetSpawner.CountAsDead(controller);
        if (PlayerCamera.singleton.Is(out var camera) && camera.farthestTargetController == controller)
            PlayerCamera.ChangeAllMovementMultiplier(0, 1, CameraDelay, PlayerCamera.AllMov.both, false);
        PlayerUI.NotFullManaFx(panel);
        if (ControlEnemyButton.IsFor(controller) && PlayerUI.Current.Is(out var hud)) hud.OfferControl(false);
        if (!controller.GetIsPlayerIA() || !GlobalGameplayManager.singleton.IsPlayerUIDeterminedByPrefab()) ClearPanel(panel);
        EventManager.SendMessage(controller, CustomMessage.PlayerUnspawned);
        controller.Run(HideArrowAndLifeBar());
        if (!SaveManager.GetSavedData().GetLevelHasInfo(AdventureBehavior.LevelName)) controller.Run(OfferToSkip());
        EventManager.SendMessage(controller, CustomMessage.PlayerDead);
        StatisticsManager.LifeLost(controller);
        StatisticsManager.StopCharacterTimer(controller);
        RosterEffects.SendEffectToPortrait(RosterEffects.EffectNames.uiDeathPlayerFx, controller.GetPosition(), panel, PlayerUI.GetColorOfPlayer(controller.playerIdInputs));
    }

    void ClearPanel(int panel)
    {
        PlayerUI.UpdateLifeBar(0, panel, controller);
        PlayerUI.UpdatePowerUpBar(0, panel);
        PlayerUI.SetPlayerDead(panel, true);
        PlayerUI.SetPlayerChoosed(panel, false, controller.playerIdInputs);
        PlayerUI.RemovePlayerIcon(controller.playerIdInputs);
        PlayerNetSpawner.EntryOf(controller.UniquePlayerPrefabID)?.spawningInfo.Reset(false, 0);
        if (PlayerNetSpawner.GetHardWareFromPlayer(controller) is { } slot) PlayerNetSpawner.ResetHardwareRespawn(slot);
    }

    IEnumerator<Wait> HideArrowAndLifeBar()
    {
        yield return wait;
        if (!controller.IsDead) yield break;
        if (controller.ArrowIcon.Is(out var arrow)) arrow.Active = false;
        if (controller.LifeBar.Is(out var bar)) bar.Active = false;
    }

    // Offers to skip the level. The HUD only shows the offer if enough lives were lost.
    static IEnumerator<Wait> OfferToSkip()
    {
        yield return wait;
        if (PlayerNetSpawner.CanReturnAsAnotherHero && AdventureBehavior.LevelName != LevelWithoutSkip) PlayerUI.DisplaySkipDialog();
    }

    void StopFighting()
    {
        if (controller.FightP != null) controller.FightP.CurrentPowerUpRessource = 0;
        controller.BlockInputs(this);
        if (controller.damageReceiverCollider != null) controller.DesactivateDamageReceiver(true);
        if (controller.HealthManager != null) controller.HealthManager.CurrentLife = 0;
        if (controller.Fight != null) controller.Fight.AttackColliderOffEvenAlwaysOn();
        if (controller.transformationManager.Is(out var forms)) forms.Interrupt(controller);
    }

    void PlayDeathClip()
    {
        if (Presets != null) Presets.ApplyChange(PixelShaderPresets.SpecialPreset.Invisible, FadePriority, 0);
        controller.IKDisable();
        controller.AnimatorCrossFade("Death", Fade);
        controller.ResetSkeletonPose();
        controller.SetAllButTransformationVisible();
        controller.ReleaseAttachedEffects();
        if (controller.Animator != null) controller.Animator.SetBool(AnimToHashCode.dead, true);
    }

    // Stops the hero. The ground no longer holds him, so his speed would carry him into it.
    void Stop()
    {
        controller.DisableBody();
        controller.RigidB2D.Velocity = Vector2.Zero;
    }

    static void ReleaseSoul(SoulReferences soul)
    {
        FxSpawner.SpawnFx(soul.fxOnDeath, soul.Transform.Position, null);
        TavikUtility.RunAfter(() => { if (soul != null) PrefabPool.Release(soul.Object); }, SoulLingerTime);
    }

    void ShowDeathEffect()
    {
        deathFxSpawned = true;
        FxSpawner.SpawnFx(RosterEffects.EffectNames.playerDeathFx, controller.GetPosition(), controller.GetRotation(), null);
    }

    public override void FixedUpdateState()
    {
        if (!deathAnimFinished && controller.IsAnimatorStateWithTagActive("Death") && controller.GetAnimatorStateTime(false) is >= ANIM_RATIO_SPAWN_FX and var played)
        {
            if (!deathFxSpawned) ShowDeathEffect();
            if (played >= ANIM_RATIO_HIDE) Vanish();
        }
        base.FixedUpdateState();
    }

    void Vanish()
    {
        deathAnimFinished = true;
        controller.HideAll(false);
        Audio.Fire(GlobalGameParam.singleton.deathAdventureSoundEvent);
    }

    public override void LateUpdateState()
    {
        startedDeathAnim |= controller.IsAnimatorStateWithTagActive("Death");
        float faded = timeSinceInState / (controller.GetAnimatorStateLength() + GlobalGameParam.singleton.deathDurationOffset);
        if (startedDeathAnim && Presets != null && !float.IsNaN(faded)) Presets.UpdateBlend(PixelShaderPresets.SpecialPreset.Invisible, Math.Clamp(faded, 0, 1));
        base.LateUpdateState();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && !controller.IsDead && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        if (controller.Animator != null) controller.Animator.SetBool(AnimToHashCode.dead, false);
        if (Presets != null) Presets.RemoveChanges(PixelShaderPresets.SpecialPreset.Invisible);
        controller.UnblockInputs(this);
        base.Exit();
    }
}
