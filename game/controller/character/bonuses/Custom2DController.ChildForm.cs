// For a while a child stands in for the hero, with the hero's life and bonuses. When it dies, the hero does.
public partial class Custom2DController
{
    public PlayerControllerCustom childController { get; set; }

    /// Turns the hero into a child, even if another of his forms or an enemy that he steers took the pick-up.
    public void ReceiveTrapSmaller(float duration, BonusGraphic bonusGraphic)
    {
        if (playerIdInputs >= 0 && PlayerNetSpawner.GetHardWareFromPlayerV2(this) is { playerSubTypeIndex: PlayerSubType.Child })
        {
            TavikDebug.DebugLogError("ReceiveTrapSmaller NOT DONE : playerSubTypeIndex already child");
            return;
        }
        if (isPlayer && IsInTransformation) GoOutOfTransformationInstant().EffectiveTrapSmaller(duration);
        else if (isControlled)
        {
            if (ControllingPlayer != null) ControllingPlayer.ReceiveTrapSmaller(duration, bonusGraphic);
        }
        else if (isPlayer && !isInControlledBonus) EffectiveTrapSmaller(duration);
        else if (isPlayer)
        {
            getOutOfControlled = true;
            TavikUtility.RunAfterCoroutine(LevelRoutineHost, () => EffectiveTrapSmaller(duration), Run(WaitEndOfControlled()));
        }
    }

    public IEnumerator<Wait> WaitEndOfControlled()
    {
        while (isInControlledBonus) yield return Wait.NextFrame;
        yield return Wait.Seconds(0.1f);
    }

    public void EffectiveTrapSmaller(float duration)
    {
        var slot = PlayerNetSpawner.hardwareController[playerIdInputs];
        slot.playerSubTypeIndex = PlayerSubType.Child;
        var template = PlayerNetSpawner.GetPlayerTypePrefab(slot.playerprefabIndex, playerIdInputs, ForceModeGetPlayerPrefab.Hardware);
        if (template == null)                                   // this hero has no child form
        {
            slot.playerSubTypeIndex = PlayerSubType.Normal;
            return;
        }
        childController = PrefabPool.Instantiate(template, GetPosition(), GetRotation()).Get<PlayerControllerCustom>();
        SwitchToChildController();
        Run(EndOfTrapSmaller(childController, duration));
    }

    public void SwitchToChildController()
    {
        var child = childController;
        child.ChangeSkin(currentSkinID, true, false);
        child.UnspawnArrowIcon();
        if (child.playerAI == null) child.playerAI = child.Get<PlayerIA>();        // a new character hasn't looked for its `PlayerIA` yet
        if (child.playerAI != null)
        {
            if (playerAI != null) child.playerAI.type = playerAI.type;
            child.playerAI.Activate(GetIsPlayerIA());
        }
        child.ControllingPlayer = PlayerController;
        child.UpdatePlayerInput(playerIdInputs);
        child.HealthManager = HealthManager;
        if (HealthManager != null) HealthManager.controller = child;
        AttachMark(child.arrowIcon = ArrowIcon, child.Transform, child.TeamIconOffset);
        AttachMark(child.lifeBar = LifeBar, child.Transform, child.lifeBarIconOffset);
        TransferBonusToOtherController(child, true);

        SendMessageToStateMachine(PlayerStateMachineMessage.endOfGrab, null);
        // Or the hero would go on with what was pressed before, once he has grown up again.
        if (IsInState(StateNames.Attack) || IsInState(StateNames.Dash) || IsInState(StateNames.NormalMovement)) stateMachine.TransitionTo(StateNames.NormalMovement);
        if (stateMachine is PlayerStateMachine_Generic machine) machine.walkRun.ForgetPresses();
        CanPerformUturn = enableInputs = false;
        PlayerController.ActivateCape(false);
        DisableShadowInstant();
        DesactivateAllForHidingTransformOrControl();

        if (child.playerAI != null && PlayerNetSpawner.hardwareController[child.playerIdInputs].isAI) child.playerAI.InitAI(child);
        FollowWithCamera(this, child);
        EventManager.SendMessage(CustomMessage.PlayerSpawned);
    }

    internal static void AttachMark(SceneObject mark, Transform parent, Vector3 offset)
    {
        if (mark == null) return;
        mark.Transform.SetParent(parent);
        mark.Transform.LocalPosition = offset / parent.WorldScale;
    }

    public IEnumerator<Wait> EndOfTrapSmaller(PlayerControllerCustom childController, float duration)
    {
        for (; (duration > 0 || !HasRoomAt(childController.GetPosition().Flat())) && !childController.IsDead; duration -= Clock.Delta) yield return Wait.NextFrame;
        EffectiveEndOfTrapSmaller(childController);
    }

    // Heroes grow up only where the ceiling is high enough.
    bool HasRoomAt(Vector2 feet) => !Physics.BoxCast(feet + visualCenterOffset.Y * Footing.Up, new(1, 2 * visualCenterOffset.Y - 1), 0, Footing.Up, 0.1f, LayerMask.Of(groundLayer), out _, triggers: false);

    public void EffectiveEndOfTrapSmaller(PlayerControllerCustom childController) => SwitchToNormalController(childController.IsDead);

    public void SwitchToNormalController(bool isControllerDead)
    {
        var child = childController;
        PlayerNetSpawner.hardwareController[playerIdInputs].playerSubTypeIndex = PlayerSubType.Normal;
        if (HealthManager != null) HealthManager.controller = this;
        SetPosition(child.GetPosition());
        ActivateAllForShowingTransformOrControl();
        damageReceiveBonusRatio = 1;
        AttachMark(arrowIcon = child.arrowIcon, Transform, PlayerController.TeamIconOffset);
        AttachMark(lifeBar = child.lifeBar, graphics.Transform, PlayerController.lifeBarIconOffset);
        if (lifeBar != null && lifeBar.Get<AutoScaleSprite>().Is(out var sprite)) sprite.ResizeNow();
        CanPerformUturn = true;
        enableInputs = !willNeverMove;
        PlayerController.ActivateCape(true);
        EnableShadow();
        FollowWithCamera(child, this);

        FxSpawner.ClearFxfromController(child);
        bool isDead = isControllerDead || child.IsDead;
        var killer = child.Object;
        child.arrowIcon = child.lifeBar = null;
        child.ControllingPlayer = null;
        PrefabPool.Release(child.Object);
        PlayerNetSpawner.InstanciateSpawnFX(GetRigidPosition(), this);
        EventManager.SendMessage(CustomMessage.PlayerSpawned);
        if (isDead) Death(killer);
    }
}
