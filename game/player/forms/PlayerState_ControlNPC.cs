/// The hero takes over a beaten enemy: he leaps onto it, steers it while he is hidden, and stands on it again when it stops carrying him.
/// Until the enemy stops carrying the hero, no hit and no other move can end this state.
/// If the enemy dies, the hero dies with it. If it is only worn out, it throws him off.
public partial class PlayerState_ControlNPC : PlayerState
{
    const float MAX_TIME_START_CONTROL_ANIM = 2;                // seconds
    const float ClipEnd = 0.9f;
    const float ThrowOffDamage = 25;                            // life that the hero loses when a worn-out enemy throws him off; it never kills him
    const string LeapClip = "StartControlling", Tag = "Controlling", ControllingFlag = "IsControlling";

    public float cooldownAfterLeaving = 2;                      // seconds until the hero can take over another enemy

    Custom2DController target, targetControlled;                // the beaten enemy; the body that the hero steers, which is the enemy itself or its twin
    bool endStarted, startControlled, killAfterEnd, isThrownOff, canLeaveState, startedControlStartAnim, nextControlIsFake, showsButtons;
    float timeSinceBegining;                                    // seconds
    Vector2 leapStart, lastBeastPlace;

    /// Whether the hero steers this body right now.
    public bool IsSteering(Custom2DController body) => isActive && startControlled && !endStarted && targetControlled == body;

    public bool IsSeated => isActive && startControlled && !endStarted;

    /// Call this before the hero steers an enemy that was lent to him as a bonus.
    /// `SendSouls` is then left out, because its lights are only for enemies that he has beaten.
    public void NextControlIsFake() => nextControlIsFake = true;

    public override void Init()
    {
        base.Init();
        (target, targetControlled, nextControlIsFake) = (null, null, false);
        SetSoulEffects();
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Custom2DController body) target = body;
    }

    public override void Enter()
    {
        (canLeaveState, startedControlStartAnim, endStarted, startControlled, killAfterEnd, isThrownOff, timeSinceBegining) = (false, false, false, false, false, false, 0);
        Listen(CustomMessage.EndOfControlNPC, EndOfControlNPC);
        targetControlled = target.GetAbove<ControllableEnemy>() is { } enemy && enemy != null && enemy.controlledGameObject.Is(out var twin) ? twin.GetBelow<Custom2DController>(true) : target;
        if (targetControlled.GetAbove<ControlledStateMachine>().Is(out var machine)) machine.playerController = controller;
        target.SendMessageToStateMachine(EnemyStateMachineMessage.DesactivateUIButton, controller);

        controller.EnableInputs = false;
        controller.DesactivateDamageReceiver(true);
        SetTrigger(LeapClip);
        Show(ControllingFlag, true);
        controller.physicCol.Object.Layer = Layers.Enemy;
        controller.Fight.CanApplyDamage = controller.GenerateFightZones = false;
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        (leapStart, lastBeastPlace) = (controller.GetRigidPosition(), target.GetRigidPosition());
        if (!nextControlIsFake) SendSouls();
        nextControlIsFake = false;
        base.Enter();
        if (!controller.GetIsPlayerIA()) AchievementManager.Check(AchievementName.ControlFreak, controller);
        showsButtons = ControlEnemyButton.IsFor(controller);
        ShowButtons(true);
    }

    public override void FixedUpdateState()
    {
        timeSinceBegining += Clock.Step;
        if (endStarted)
        {
            if (!controller.IsAnimatorStateWithTagActive(Tag) || !controller.graphics.Active) Leave();
            return;
        }
        if (!IsCarried) Dismount(lastBeastPlace, Footing.Up, null);
        else if (startControlled) lastBeastPlace = targetControlled.GetRigidPosition();
        else LeapOn();
        base.FixedUpdateState();
    }

    // Whether the enemy still carries the hero: it may be taken out of the level, or given to somebody else, at any time.
    bool IsCarried => IsInPlay(target) && (!startControlled || timeSinceBegining < 2 * MAX_TIME_START_CONTROL_ANIM || target.playerIdInputs == controller.playerIdInputs)
        || startControlled && IsInPlay(targetControlled) && targetControlled.playerIdInputs == controller.playerIdInputs;

    static bool IsInPlay(Custom2DController body) => body != null && body.Object.ActiveInHierarchy && !body.Hidden;

    void LeapOn()
    {
        bool leaps = controller.IsAnimatorStateWithNameActive(LeapClip), hasLeapt = startedControlStartAnim && !leaps;
        startedControlStartAnim |= leaps;
        float way = leaps ? controller.GetAnimatorStateTime(false) / ClipEnd : hasLeapt ? 1 : 0;
        if (way >= 1 || timeSinceBegining >= MAX_TIME_START_CONTROL_ANIM) ControlNPCStarted();
        else MoveOnArc(way);
    }

    void MoveOnArc(float way)
    {
        float height = target.VisualCenterOffset.Y;             // the hero lands on the enemy's back
        var seat = target.GetRigidPosition() + new Vector2(0, height);
        controller.SetPosition((Blend(leapStart, seat, way) + new Vector2(0, 4 * height * way * (1 - way))).WithZ(controller.GetPosition().Z));
        controller.RigidB2D.Velocity = Vector2.Zero;
        controller.NoGravityNextFrame = true;
        BuriedHeroes.AllowInGround(controller);                 // his head may pass through a low roof
    }

    /// Lets the hero steer the enemy once he has leapt onto it, and hides him.
    public void ControlNPCStarted()
    {
        startedControlStartAnim = true;
        SetArrowIconOnControlled();
        target.UniquePlayerPrefabID = controller.UniquePlayerPrefabID;
        target.SendMessageToStateMachine(EnemyStateMachineMessage.StartBeingControlled, controller);
        if (targetControlled != target) targetControlled.SetPosition(target.GetPosition());
        controller.TransferBonusToOtherController(targetControlled, true);
        startControlled = true;
        controller.HideAll(true);
        controller.DisabledGravity = true;
        controller.RigidB2D.Velocity = Vector2.Zero;
        controller.SetFXEmitterActive(false);
        controller.GroundCheckComp.Clear();
    }

    public void SetArrowIconOnControlled() => controller.MoveMarkersTo(targetControlled);

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        base.ReceiveMessage(enumValue, value);
        if (enumValue is PlayerStateMachineMessage.SpawnedArrowIcon && startControlled && !endStarted) SetArrowIconOnControlled();
    }

    // ---- getting off the enemy

    void EndOfControlNPC(object sender)
    {
        if (endStarted || sender as Custom2DController is not { } body || body != targetControlled) return;
        Dismount(body.GetRigidPosition(), body.Transform.Up.Flat(), body);
    }

    void Dismount(Vector2 place, Vector2 up, Custom2DController body)
    {
        endStarted = true;
        controller.Invisible = false;
        if (controller.AnimationEventHandler.Is(out var clips)) clips.SetCannotMoveTavikBox();
        controller.RigidB2D.Velocity = Vector2.Zero;
        if (body != null) controller.IgnoreCollisionWith(body);
        controller.EnableCharacterColliderWhenPossible();
        controller.SetPosition((place + up * DismountHeight(place, up)).WithZ(0));
        controller.ShowAll();
        controller.AnimatorPlay("Idle");
        Show(ControllingFlag, false);
        if (controller.Animator != null) controller.Animator.ResetTrigger(LeapClip);
        isThrownOff = body != null && body.stateMachine is EnemyGroundControlledStateMachine { baseStateC.IsWornOut: true };
        killAfterEnd = body != null && body.IsDead && !isThrownOff;
        if (!killAfterEnd && !controller.isInControlledBonus && controller.HealthManager.Is(out var health))
            PlayerUI.UpdateLifeBarInstant(health.CurrentLifeRatio, controller.GetIdPlayerUI_ID(), controller);
        if (body != null && !killAfterEnd) FxSpawner.SpawnFx(GlobalFxReferences.Current.fxControlNpcAdventure, body, null);
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
    }

    // The height at which the hero appears: on the enemy's back, or lower if a roof is near.
    float DismountHeight(Vector2 place, Vector2 up)
    {
        const float OverMiddle = 1.5f, Knee = 1;
        float middle = MathF.Abs(controller.VisualCenterOffset.Y), wanted = OverMiddle * middle;
        return Physics.RayCast(place + up * Knee, up, wanted + 2 * middle, LayerGround, out var roof) ? Math.Clamp(roof.Distance + Knee - 2 * middle - 0.5f, 0, wanted) : wanted;
    }

    void Leave()
    {
        canLeaveState = true;
        if (killAfterEnd && !controller.IsDead) controller.Death(targetControlled != null ? targetControlled.LastKiller : null);
        else
        {
            controller.CanControlEnemyCooldown = cooldownAfterLeaving;
            GoTo(StateNames.NormalMovement);                    // if the hero was killed in the meantime, he dies in that state
            if (isThrownOff) TakeFallDamage();
        }
    }

    void TakeFallDamage()
    {
        if (!controller.HealthManager.Is(out var health) || controller.IsDead) return;
        health.SetLifeTo(float.Max(float.Min(health.CurrentLife, 1), health.CurrentLife - ThrowOffDamage));
        controller.OnReceiveDamage(ThrowOffDamage);
        controller.AnimatorPlay("Hit");
    }

    public override bool CanExitState(string nextStateTag) => canLeaveState;

    public override void Exit()
    {
        controller.EnableInputs = true;
        controller.ActivateDamageReceiver();
        Show(ControllingFlag, false);
        controller.Invisible = false;
        controller.GenerateFightZones = true;
        controller.physicCol.Object.Layer = Layers.Player;
        controller.DisabledGravity = false;
        controller.EnableCharacterColliderWhenPossible();
        controller.ShowAll();
        controller.SetFXEmitterActive(true);
        controller.Fight.CanApplyDamage = true;
        EventManager.SendMessage(CustomMessage.PlayerSpawned);
        controller.CheckGroundCheckOnce();
        controller.UpdatePowerVisual(true);
        controller.ChangeSkin(SaveManager.GetSavedData().savedGameValues.GetSkinForCharacter(controller.UniquePlayerPrefabID), true, false);
        base.Exit();
        ShowButtons(false);
    }

    // Shows the touch button for the enemy's special action.
    void ShowButtons(bool on)
    {
        if (showsButtons && PlayerUI.Current.Is(out var hud)) hud.mobileControlledActionButton.SetActive(on);
    }
}
