/// What all moves of a living hero share: he falls, rides on platforms and leans into slopes.
/// He can also use his power, change places with another hero, or take another form.
public class PlayerState_BaseState : PlayerState
{
    const float RootMotionAlignFactor = 50;                     // how many times faster the hero leans into slopes while a clip moves him

    public float cannotChangePlayerTime { get; set; }           // seconds left

    /// Whether the dash button was already released in the last frame. If so, a dash can begin in the very frame in which a move ends.
    public bool WasDashReleased { get; private set; }

    bool wasPushingGodModeButtons, powerupReleasedSinceLastOne;

    public override void Enter()
    {
        (wasPushingGodModeButtons, WasDashReleased) = (true, false);
        base.Enter();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        WasDashReleased = IsDashReleased;
        if (AsksForGodMode())
        {
            GoTo(StateNames.GodMode);
            return;
        }
        if (cannotChangePlayerTime > 0) cannotChangePlayerTime -= Clock.Delta;
        if (CanAct && !TryPowerUp()) TryChangeHero();
    }

    // For developers. The buttons must be released before they count again.
    bool AsksForGodMode()
    {
        if (!App.IsDevelopment || PauseManager.IsTimePaused || GlobalParam.GlobalSettingsInfo is not { godModeEnabled: true } || controller.PlayerInput is not { } player) return false;
        bool pushes = player.Held(ActionId.RightStickClick) && player.Held(ActionId.Select);
        if (wasPushingGodModeButtons) wasPushingGodModeButtons = pushes;
        else return pushes;
        return false;
    }

    bool CanAct => !controller.IsDead && !PauseManager.IsTimePaused && (controller.EnableInputs || IsInState(StateNames.Attack)) && !controller.LastHitWasStun
        && !controller.IsAnimatorStateWithTagActive("Grabbed") && !controller.IsAnimatorStateWithTagActive("Hit");

    bool TryPowerUp()
    {
        if (!Inputs.GetInputPowerUpHold())
        {
            powerupReleasedSinceLastOne = true;
            return false;
        }
        if (!powerupReleasedSinceLastOne || !controller.IsAbilityAvailable(AbilityType.PowerUp) || IsInState(StateNames.PowerUp)) return false;
        powerupReleasedSinceLastOne = false;
        bool inAir = controller.canPowerUpInAir && controller.IsPlayerPrefabType(PlayerPrefabType.Yestin);
        if (!controller.normalPowerUps || controller.FightP == null || !controller.IsOnSafePlace(false, inAir)) return false;
        if (controller.FightP.CurrentPowerUpRessource < controller.FightP.powerUpUseRessource)
        {
            if (!IsInState(StateNames.Attack)) ShowLackOfMana();
            return false;
        }
        if (!controller.IsGrounded) controller.canPowerUpInAir = false;
        GoTo(StateNames.PowerUp);
        return true;
    }

    void ShowLackOfMana()
    {
        controller.AnimatorCrossFade("NoPowerUp", 0.1f);
        if (PlayerUI.Current.Is(out var ui)) ui.PlayNoMana(controller.GetIdPlayerUI_ID());
    }

    void TryChangeHero()
    {
        bool next = IsPressed(InputType.changePlayerShortPress);
        if (!next && !IsPressed(InputType.changePlayerLeftShortPress) || !CanChangeHero) return;
        GoTo(StateNames.ChangePlayer, PlayerState_ChoosePlayer.SwapTarget(controller, next));
    }

    public bool CanChangeHero => controller.HealthManager != null && PlayerNetSpawner.canSpawnPlayer && controller.IsAbilityAvailable(AbilityType.ChangePlayer)
        && !SpecialRules.IsRuleActive(SpecialRules.RuleType.NoRespawnSpecialRule)
        && !controller.isTransformation && GlobalGameplayManager.singleton.CanChangePlayerInCurrentGameMode() && controller.IsOnSafePlace(false, true)
        && !IsInState(StateNames.PowerUp) && !(IsInState(StateNames.Attack) && controller.Fight.CurrentAttack is { interuptibleByJumpDash: false });

    public override void FixedUpdateState()
    {
        controller.GetPlayerDirection(PauseManager.IsTimePaused ? 0 : Inputs.data.horizontal);
        if (controller.classicStickToGround) controller.HandleGravity(LayerGround.Value, true);
        controller.StickOnMovingPlatform();
        if (controller.alignToGround)
        {
            var events = controller.AnimationEventHandler;
            controller.AlignToGround(events != null && events.OverrideForcesWithMovement() ? RootMotionAlignFactor : 1);
        }
        if (MustTransform)
        {
            GoTo(StateNames.Transform);
            return;
        }
        if (controller.NoStickOnWall > 0) controller.NoStickOnWall -= Clock.Step;
        controller.PowerUpChooseInput();
        base.FixedUpdateState();
    }

    bool MustTransform => controller.TransformationManager.Is(out var forms) && (forms.IsInTransitionTransform_In || forms.IsInTransitionTransform_Out)
        && !controller.IsDead && !IsInState(StateNames.Transform) && !IsInState(StateNames.FastRunTransition) && !IsInState(StateNames.Slide);

    /// When the computer plays, the hero keeps holding the button that his form needs.
    public override void FixedUpdatePlayerIAState()
    {
        if (controller.TransformationManager.Is(out var forms) && forms.IsTransformed && forms.holdButton
            && timeSinceInState < controller.playerAI.maxTimeInPowerup / 2) Inputs.SetInputValue(InputType.powerUpHold, true);
        base.FixedUpdatePlayerIAState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.StopIdleWaitingAnim) controller.SetIdle(IdleType.normal);
    }
}
