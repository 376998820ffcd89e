// What the buttons start, in order of priority. Only one thing can start in each frame.
public partial class PlayerState_WalkRun
{
    bool needToResetStickForNewDash = true, jumpReleasedSinceLastOne = true, holdPowerUpButton, holdSpecialAttackButtons;

    bool TryStartAction()
    {
        if (controller == null || controller.IsDead || PauseManager.IsTimePaused || PlayerUI.IsPauseMenuShown || !controller.EnableInputs
            || controller.LastHitWasStun || IsInState(StateNames.Grabbed))
        {
            isAttackRemembered = isSpecialAttackRemembered = false;         // or an attack pressed before a cutscene would come after it
            return false;
        }
        bool ejected = GetIsEjectedCannotMove();
        if (!ejected && (TryDropThroughPlatform() || TryRememberedAttack() || !PrefersJump && TryAttack() || TryPowerUpButton() || TryChargedAttack())) return true;
        return TryJump() || TryDash() || TryFly() || TryGrab(ejected);
    }

    bool TryDropThroughPlatform()
    {
        if (!controller.IsGrounded || !IsPressed(InputType.jumpHold) || controller.GroundCheckComp == null || !controller.GroundCheckComp.isOnOneWay) return false;
        Inputs.UpdateInputs();                                      // if stick and button were pressed at once, the last step may not know about the stick yet
        float down = IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) ? Inputs.data.vertical : -Inputs.data.vertical;
        if (down <= GlobalGameParam.singleton.yDownFallPlatform || !controller.IsAbilityAvailable(AbilityType.FallFromOneWay)) return false;
        controller.FallFromOnWayPlatform();
        return true;
    }

    // Returns true in the frame in which the power button is released, so that no other move starts in that frame.
    // The player may have held the button only to keep a form.
    bool TryPowerUpButton()
    {
        if (Inputs.GetInputPowerUpHold()) holdPowerUpButton = true;
        else if (holdPowerUpButton && !Inputs.GetAtLeastOneInputPowerUp())
        {
            holdPowerUpButton = false;
            return true;
        }
        return false;
    }

    bool TryChargedAttack()
    {
        if (!GlobalGameParam.singleton.chargedAttackAvailable || controller.FightP == null) return false;
        bool held = Inputs.GetInputChargedAttackHold(), isAsked = held || isSpecialAttackRemembered;
        isSpecialAttackRemembered = false;
        if (holdSpecialAttackButtons)
        {
            holdSpecialAttackButtons = held;
            return !held;
        }
        if (!isAsked || !MayChargeAttack || PrefersJump) return false;
        holdSpecialAttackButtons = true;
        controller.FightP.PerformSpecialAttack();
        return true;
    }

    /// Call it when the button for special attacks was released during another state.
    /// If that button is held afterwards, that means a new attack.
    public void ForgetSpecialAttackButton() => holdSpecialAttackButtons = false;

    /// The jump itself comes with the next physics step.
    bool TryJump()
    {
        if (IsPressed(jumpOnReleaseButton ? InputType.jumpRelease : InputType.jump) && (jumpReleasedSinceLastOne || controller.GetIsPlayerIA()))
        {
            AskForJump();
            if (jumpNextFixedUpdate) return true;
        }
        if (!jumpReleasedSinceLastOne && !IsPressed(InputType.jumpHold)) jumpReleasedSinceLastOne = true;
        return false;
    }

    bool TryDash()
    {
        if (IsDashReleased) needToResetStickForNewDash = false;
        if (holdPowerUpButton || needToResetStickForNewDash || !WantsDash || !IsDashReady) return false;
        GoTo(StateNames.Dash);
        return true;
    }

    bool TryFly()
    {
        if (!IsPressed(InputType.controlledAction)) return false;
        bool always = IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode);
        if (always) controller.MaxFlyModeTime = 0;
        controller.CanEnterFlyMode = always;
        if (!WantsToFly) return false;
        GoTo(StateNames.FlyMode);
        return true;
    }

    // ---- beaten enemies, and things to grab

    bool TryGrab(bool ejected)
    {
        bool isFriend = PlayerNetSpawner.IsFriend(controller);
        var enemy = controller.isTransformation || isFriend && controller.playerAI is not { WantsToMount: true } ? null : FindNearlyDeadEnemy(); // friends played by the computer leave most enemies to the players
        bool mayGrab = !ejected && !controller.isTransformation && controller.IsGrounded && !GlobalGameParam.singleton.demoCut;
        bool canControl = mayGrab && enemy != null && (isFriend || PlayerCamera.IsInCamera(controller.GetPosition())) && controller.Object.ActiveInHierarchy
            && enemy.CanBeCurrentlyControlledByPlayer;
        if (ControlEnemyButton.IsFor(controller) && PlayerUI.Current.Is(out var ui)) ui.OfferControl(canControl);

        bool mountWaits = canControl && Clock.Now < mountRememberedUntil;
        if (!ControlEnemyButton.ConsumePress(controller) && !IsPressed(InputType.grab) && !mountWaits || IsRuleActive(SpecialRules.RuleType.PlayerSubtype)) return false;
        if (!mayGrab) return false;
        if (canControl)
        {
            TakeOver(enemy);
            return true;
        }
        BufferMountPress();                                     // an enemy nearby may be ready to be steered in a moment
        if (IsBeastInReach()) return false;
        if (!controller.IsAbilityAvailable(AbilityType.Grab) || !GrabbableManager.isGrabAvailable(controller)
            || PlayerNetSpawner.GetHardWareFromPlayer(controller) is { playerSubTypeIndex: PlayerSubType.Child }) return false;
        GoTo(StateNames.GrabIdle);
        return true;
    }

    void TakeOver(AI2DController enemy)
    {
        enemy.CanBeCurrentlyControlledByPlayer = false;
        MobileSpecialInputHandler.SetSteeredKind(controller, enemy.controllableType);
        if (ControlEnemyButton.IsFor(controller)) MobileSpecialInputHandler.holdAttackTimeToTriggerControlledAction = enemy.timeToTriggerHoldAttackActionWhenControlled;
        GoTo(StateNames.Control, enemy);
    }

    // A hero who has just got off an enemy wants to get on again, not to lift the friend who stands there.
    bool IsBeastInReach() => !controller.CanControlEnemy && controller.LastNearlyDeadEnemy.Exists(enemy => enemy != null && enemy.CanBeCurrentlyControlledByPlayer && IsInReach(enemy));

    bool IsInReach(AI2DController enemy) => controller.IsGrounded
        && Vector2.DistanceSquared(enemy.GetRigidPosition(), controller.GetRigidPosition()) < maxControlEnemyDistance * maxControlEnemyDistance && !IsBehindWall(enemy);

    // Whether something like a gate stands between the hero and the enemy. He mustn't leap right through it. Things that he can look over don't count.
    bool IsBehindWall(AI2DController enemy)
    {
        Vector2 here = controller.GetRigidPosition(), there = enemy.GetRigidPosition();
        float up = Footing.Up.Y, eyes = up * MathF.Max(up * here.Y, up * there.Y) + 2 * controller.VisualCenterOffset.Y;
        return Physics.LineCast(new(here.X, eyes), new(there.X, eyes), LayerMask.Of(controller.groundLayer), out _, triggers: false);
    }

    /// Of the beaten enemies in reach, the hero can take over the one that he came near last. Only that enemy is told that he is near, and shows its button.
    AI2DController FindNearlyDeadEnemy()
    {
        if (!controller.CanControlEnemy) return null;
        var enemies = controller.LastNearlyDeadEnemy;
        AI2DController found = null;
        for (int i = 0; i < enemies.Count; i++)
        {
            var enemy = enemies[i];
            if (enemy != null && enemy.CanBeCurrentlyControlledByPlayer)
            {
                bool isNear = IsInReach(enemy);
                var passedOver = isNear ? found : enemy;
                if (passedOver != null) passedOver.SendMessageToStateMachine(EnemyStateMachineMessage.ControllerFar, controller);
                if (isNear)
                {
                    found = enemy;
                    continue;
                }
            }
            enemies.RemoveAt(i--);
        }
        if (found != null) found.SendMessageToStateMachine(EnemyStateMachineMessage.ControllerNear, controller);
        return found;
    }
}
