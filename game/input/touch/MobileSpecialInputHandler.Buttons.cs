/// Shows only the touch buttons that the first player can use now. The directions to which the stick snaps depend on what the player aims.
public partial class MobileSpecialInputHandler : Behaviour
{
    public TouchStick joystick;
    public SceneObject fakeJoystick;                            // shown while nobody holds the stick
    public SceneObject attackButton, jumpButton, dashButton, heavyAttackButton, grabButton, controlledActionButton;
    public SceneObject howlButton, spearButton, bigbugProjectile, hvHeavy;      // moves of an enemy that the player steers
    public SceneObject cloudButton, thunderButton;                              // shown where heroes can fly: `cloudButton` before they take off, `thunderButton` in flight
    public Animator jumpButtonAnimator;
    public Image controlledActionImage;
    public SceneObject fogHoverVFX, lavaToStoneVFX;
    public ActivableButton[] activableButtons = [];
    public SceneObject[] buttonsVFX = [];
    public bool controlleButtonHide;                            // while on, the dash button stays as it is, shown or hidden

    static readonly InputPlayer player = Input.Players[0];

    MobileInputParam.OverrideStickParam.ActionType lastAimMode;
    bool lastPlayerCharacterControlsState = true;

    static bool IsRuleActive(SpecialRules.RuleType rule) => SpecialRules.IsRuleActive(rule);

    public override void OnStart() => ResetSpecialValues();

    public override void OnEnabled()
    {
        ApplyAimMode();
        fakeJoystick.SetActive(true);
        buttonsVFX.SetActive(false);
        joystick.Pressed += HideFakeJoystick;
        joystick.Released += ShowFakeJoystick;
    }

    public override void OnDisabled()
    {
        joystick.Pressed -= HideFakeJoystick;
        joystick.Released -= ShowFakeJoystick;
    }

    void HideFakeJoystick() => fakeJoystick.SetActive(false);
    void ShowFakeJoystick() => fakeJoystick.SetActive(true);

    public override void OnFrame()
    {
        bool areControlsShown = PlayerUI.Current != null && PlayerUI.Current.mobilePlayableCharacterControlUI is { Active: true };
        if (areControlsShown != lastPlayerCharacterControlsState) buttonsVFX.SetActive(false);
        lastPlayerCharacterControlsState = areControlsShown;

        MapAttackToAction();
        bool isSmall = IsRuleActive(SpecialRules.RuleType.PlayerSubtype) && !IsRuleActive(SpecialRules.RuleType.SoulMode);
        if (isSmall) attackButton.SetActive(false);
        else if (!currentButtonDesactivated.Contains(ButtonToActivateType.Attack)) attackButton.SetActive(true);
        if (!controlleButtonHide && !DashIsDisable()) dashButton.SetActive(currentControllableType is ControllableType.None or ControllableType.Wolf);
        CheckDisablePlayeControlButton();
        ActivatePlayerButton();

        bool canUsePower = isSmall || IsPowerFull;          // small heroes can hum at any time
        if (PlayerUI.Current.Is(out var hud)) hud.powerUpButton.SetActive(canUsePower);
        bool isGrabNeeded = GrabbableManager.CanLiftThing() || canUseStatue || grabInputNeeded || waitingForGrabInput || IsAskedToGrab;
        bool canGrab = isGrabNeeded || GrabbableManager.isGrabAvailable();
        grabButton.SetActive(canGrab);
        bool isWolf = currentControllableType == ControllableType.Wolf;
        howlButton.SetActive(isWolf && !canGrab && !canUsePower);
        spearButton.SetActive(isWolf && !canGrab);
        bigbugProjectile.SetActive(currentControllableType == ControllableType.BigBug);
        hvHeavy.SetActive(currentControllableType == ControllableType.HV);
        controlledActionButton.SetActive(holdableEnabled && !isGrabNeeded);         // a friend within reach, who could be lifted, doesn't hide it
        if (holdableEnabled && controlledActionImage != null) controlledActionImage.sprite = controlledSprite;
        EnableCloudButton();

        if (aimMode != lastAimMode) ApplyAimMode();
        if (needChangeJumpState && jumpButtonAnimator != null) jumpButtonAnimator.SetBool("Blink", jumpButtonBlink);
        needChangeJumpState = false;
        if (needToResetActivableButton)
            foreach (var button in activableButtons) button.ReleaseAssociateVFX();
        needToResetActivableButton = false;
        fogHoverVFX.SetActive(!useLavaToStone);
        lavaToStoneVFX.SetActive(useLavaToStone);
    }

    // Null while the first player's hero is beaten.
    static Custom2DController Hero => PlayerNetSpawner.ActiveHardwareController is [{ HasLivingCharacter: true } slot, ..] ? slot.spawnedPlayer : null;

    static bool IsPowerFull => !flyMode && currentControllableType == ControllableType.None && Hero.Is(out var hero) && hero.FightP.Is(out var fight) && fight.CurrentPowerUpRessourceRatio >= 1;

    // A beaten boss asks all heroes, even those who come later. Levers and bells take the button away from the hero's own moves.
    static bool IsAskedToGrab => PlayerUI.Current.Is(out var hud) && hud.Get<InputNeededFromEveryOne>().Is(out var prompt) && prompt.AsksFor(ActionId.Grab)
        || Hero.Is(out var hero) && hero.inputHandler.GetDisabledInputValue(InputType.grab, DisabledType.low);

    // Holding the attack button also uses the hero's tool, or the special move of the enemy that he steers.
    static void MapAttackToAction()
    {
        if (IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)) return;
        bool isPressed = IsRuleActive(SpecialRules.RuleType.ChangeControlledActionInputSpecialRule)
            ? player.Pressed(ActionId.Heavy_Attack) : player.HeldFor(ActionId.Attack, holdAttackTimeToTriggerControlledAction);
        Input.TouchControls.SetButton((int)TouchElement.ControlledAction, isPressed);
    }

    public bool DashIsDisable() => currentButtonDesactivated.Contains(ButtonToActivateType.Dash);

    public void CheckDisablePlayeControlButton()
    {
        if (ScenesLoader.GetIsLoaded()) DisablePlayerButton();
        else controlleButtonHide = false;
        if (currentButtonDesactivated.Count > 0) ActivateNotDisableButton();
    }

    public void DisablePlayerButton()
    {
        foreach (var button in activableButtons)
            if (currentButtonDesactivated.Contains(button.buttonType)) button.DesactivateButton();
    }

    public void ActivateNotDisableButton()
    {
        foreach (var button in activableButtons)
            if (!currentButtonDesactivated.Contains(button.buttonType)) button.ActivateButton();
    }

    public void ActivatePlayerButton()
    {
        if (!needactivateButton) return;
        foreach (var button in activableButtons)
        {
            if (button == null || button.Activated || button.buttonType != nextButtontoActivate) continue;
            button.ActivateButton();
            currentButtonDesactivated.Remove(button.buttonType);
            buttonToSave.AddUniqueList(button.buttonType);
        }
        if (activableButtons.Length > 0) (controlButtonActivate, needactivateButton) = (true, false);
    }

    public void EnableCloudButton()
    {
        bool canFly = IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode) && !canUseStatue && !grabInputNeeded && !waitingForGrabInput;
        cloudButton.SetActive(canFly && !flyMode);
        thunderButton.SetActive(canFly && flyMode);
    }

    void ApplyAimMode()
    {
        lastAimMode = aimMode;
        var wanted = GlobalParam.MobileInputParam.GetOverrideSnapValue(aimMode);
        (joystick.snapDirections, joystick.followTouchPosition) = (wanted.snapDirection, wanted.followTouchPosition);
    }
}
