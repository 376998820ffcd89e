/// The inflatable pig rises by itself. Each kick lifts it and costs it some air; each hiccup pushes it down.
public class PlayerState_InflatablePig_Fly : PlayerState
{
    const float SpeedSmoothing = 5;                             // the higher, the faster `DesiredSpeedX` follows the stick

    // Forces are for a mass of 1.
    public float YSpeed = 10;
    public float linearDrag = 1;
    public float MoveFasterVerticalPushForce = 20;
    public int moveFasterAction = ActionId.Jump;
    public string fxOnMoveFaster = "";
    [AudioEvent] public string deflateSoundEvent = "PC_SpecialSkill_4";
    public float deflateVerticalPushForce = 1;
    public float intermediateDeflateDuration = 0.1f;            // seconds that it takes to shrink
    public float intermediateDeflateScale = 0.1f, minDeflateScale = 0.5f;
    public Curve deflateScaleCurve;
    public SceneObject toEnableDisable;                         // tells players what to press; shown until the first kick, if no player has a pad

    float intermediateScale, deflateEllapsedTime;
    float? oldLinearDrag;
    bool needDeflate;

    Action reactivateDamageReceiver;

    /// A reset doesn't call `Exit`.
    public override void Init()
    {
        base.Init();
        RestoreDrag();
    }

    public override void Enter()
    {
        TavikUtility.RunAfterOneFixedFrame(reactivateDamageReceiver ??= ReactivateDamageReceiver);
        controller.EnableCharacterColliderWhenPossible();
        controller.EnableAllPhysCol(true);
        controller.ScaleRatio.value = 1;
        AllowTurning(true);
        (controller.PerformUturn, controller.EnableInputs) = (0, true);
        oldLinearDrag ??= controller.RigidB2D.Drag;
        controller.RigidB2D.Drag = linearDrag;
        (deflateEllapsedTime, needDeflate) = (0, false);
        ShowHint(GlobalGameParam.singleton.displayInputGlyph && InputVisual.singleton is not { AsValidControllerConnected: true });
        base.Enter();
    }

    public void ReactivateDamageReceiver()
    {
        if (controller != null) controller.ActivateDamageReceiver();
    }

    void ShowHint(bool shown)
    {
        if (toEnableDisable != null) toEnableDisable.Active = shown;
    }

    bool IsChangingForm => controller.TransformationManager.Is(out var forms) && (forms.IsInTransitionTransform_In || forms.IsInTransitionTransform_Out);

    public override void UpdateState()
    {
        if (!IsChangingForm && !PauseManager.IsTimePaused && controller.EnableInputs && controller.PlayerInput is { } player && player.Pressed(moveFasterAction)) Kick();
        base.UpdateState();
    }

    void Kick()
    {
        needDeflate = true;
        Push(MoveFasterVerticalPushForce);
        controller.AnimatorPlay("Kick");
        FxSpawner.SpawnFx(fxOnMoveFaster, controller, null);
        if (controller.AnimationEventHandler.Is(out var events) && events.eventSound != null) Audio.Fire(deflateSoundEvent, events.eventSound.Object);
        ShowHint(false);
    }

    void Push(float upward) => controller.AddForceToRigidBodyImpulse(new(0, upward * controller.RigidB2D.Mass));

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not PlayerStateMachineMessage.Deflate) return;
        needDeflate = true;
        Push(-deflateVerticalPushForce);
        controller.AnimatorPlay("Hiccup");
    }

    public override void FixedUpdateState()
    {
        float horizontal = controller.EnableInputs ? Stick.X : 0, mass = controller.RigidB2D.Mass;
        if (needDeflate) UpdateDeflate();
        controller.MeshDirectionChoose(horizontal, false, true, 1, true);
        MovementUtility.AddForceXY(new Vector2(controller.RunSpeed * horizontal, YSpeed) * mass, controller, mass * controller.MaxRunSpeedX, mass * controller.maxSpeedY);
        controller.DesiredSpeedX = Blend(controller.DesiredSpeedX, MathF.Abs(horizontal), Clock.Step * SpeedSmoothing);
        base.FixedUpdateState();
    }

    void UpdateDeflate()
    {
        if (deflateEllapsedTime == 0) intermediateScale = controller.ScaleRatio.value;
        deflateEllapsedTime = float.Min(deflateEllapsedTime + Clock.Step, intermediateDeflateDuration);
        float share = deflateEllapsedTime / intermediateDeflateDuration;
        controller.ScaleRatio.value = float.Max(minDeflateScale, intermediateScale - (deflateScaleCurve?.At(share) ?? share) * intermediateDeflateScale);
        if (deflateEllapsedTime < intermediateDeflateDuration) return;
        (needDeflate, deflateEllapsedTime) = (false, 0);
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(false);
        base.FixedUpdatePlayerIAState();
    }

    public override void Exit()
    {
        ShowHint(false);
        RestoreDrag();
        base.Exit();
    }

    void RestoreDrag()
    {
        if (oldLinearDrag is { } drag) controller.RigidB2D.Drag = drag;
        oldLinearDrag = null;
    }
}
