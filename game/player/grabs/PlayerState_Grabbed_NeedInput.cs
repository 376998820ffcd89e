/// An enemy grips the hero and squeezes him until he has shaken himself free.
public class PlayerState_Grabbed_NeedInput : PlayerState
{
    const float ShakeTilt = 0.8f;                               // tilt of the stick
    const float LargestPromptSize = 1.9f;                       // size of the prompt just before the hero is free
    const float HintDelay = 1;                                  // seconds after which a hint in words is shown, too
    const int ShakesUntilUnderstood = 3;                        // shakes after which the player needs no hint
    const float PromptGrowth = 0.5f, PromptShrinkRate = 3;      // extra size of the prompt right after a shake; extra size that it loses in a second

    public Vector3 UI_offset;
    public SceneObject UIprefab;                                // shows the player what to do
    [HintName] public string hintID = "";                       // a hint in words, for a player who doesn't push the stick left and right

    GrabbedNeedInputParam grabbedNeedInputParam;
    SceneObject UI_Input_Instantiated;
    bool startedLiberation, startedLiberationAnim;
    bool ignoresHits;                                           // whether hits are kept from interrupting the hero's animation
    float lastStickDirection;                                   // 0 before the first shake
    int neededAtFirst, neededLastStep, shakeCount;              // shakes: needed at the beginning; still needed one physics step ago; done so far
    float extraSize;

    /// A reset doesn't call `Exit`, so the prompt is removed here, too.
    public override void Init()
    {
        base.Init();
        (grabbedNeedInputParam, startedLiberation, startedLiberationAnim, lastStickDirection) = (default, false, false, 0);
        CleanUp();
    }

    public override void GetTransitionParam(object param)
    {
        if (param is GrabbedNeedInputParam order) grabbedNeedInputParam = order;
    }

    public override void Enter()
    {
        controller.BlockInputs(this);
        (controller.Fight2D.canAnimationBeInterruptedByHit, ignoresHits) = (false, true);
        EventManager.SendMessage(CustomMessage.PlayerTransform);
        controller.IsJumping = false;                           // a hero who was just taking off stays on the ground
        if (controller.Animator != null) controller.Animator.ResetTrigger("PerformJump");
        controller.AnimatorCrossFade("GrabbedInputNeeded", 0.2f);
        (startedLiberation, startedLiberationAnim, lastStickDirection, shakeCount, extraSize) = (false, false, 0, 0, 0);
        neededAtFirst = neededLastStep = Math.Max(grabbedNeedInputParam.neededInputsCount, 1);
        ShowPrompt();
        base.Enter();
    }

    void ShowPrompt()
    {
        if (UIprefab == null) return;
        UI_Input_Instantiated = EngineObject.Copy(UIprefab, controller.GetPosition() + UI_offset, Quaternion.Identity);
        UI_Input_Instantiated.Name = "UI_PlayerState_Grabbed_NeedInput_" + controller.Object.Name;
        if (UI_Input_Instantiated.Get<SpriteRenderer>().Is(out var picture)) picture.sprite = null;
    }

    public override void FixedUpdateState()
    {
        if (!startedLiberation) Struggle();
        else if (controller.IsAnimatorStateWithTagActive("GrabbedInputNeeded_Liberation")) startedLiberationAnim = true;
        else if (startedLiberationAnim) GetFree();
        base.FixedUpdateState();
    }

    void Struggle()
    {
        if (grabbedNeedInputParam.damagePerSecond > 0) controller.HealthManager.ApplyDamage(grabbedNeedInputParam.damagePerSecond * Clock.Step, null);
        if (!isActive) return;                                  // the damage has killed the hero
        if (grabbedNeedInputParam is { neededInputsCount: > 0, type: InputNeededType.MoveStick })
        {
            CountShake(Inputs.data.horizontal);
            if (timeSinceInState > HintDelay && shakeCount < ShakesUntilUnderstood) PlayerUI.ShowHintOnce(hintID, controller);
        }
        if (UI_Input_Instantiated != null) MovePrompt(UI_Input_Instantiated.Transform);
        if (grabbedNeedInputParam.neededInputsCount > 0) return;
        HidePrompt();
        startedLiberation = true;
        controller.AnimatorCrossFade("GrabbedInputNeeded_Liberation", 0.1f);
    }

    // The prompt grows as the grip gets looser.
    void MovePrompt(Transform prompt)
    {
        int needed = grabbedNeedInputParam.neededInputsCount;
        extraSize = needed < neededLastStep ? PromptGrowth : MathF.Max(0, extraSize - PromptShrinkRate * Clock.Step);
        neededLastStep = needed;
        float size = Blend(LargestPromptSize, 1, MathF.Max(needed, 0) / (float)neededAtFirst) + extraSize;
        (prompt.Position, prompt.LocalScale) = (controller.GetPosition() + UI_offset, new(size, size, 1));
    }

    void CountShake(float horizontal)
    {
        if (MathF.Abs(horizontal) < ShakeTilt || Sign(horizontal) == lastStickDirection) return;
        lastStickDirection = Sign(horizontal);
        grabbedNeedInputParam.neededInputsCount--;
        shakeCount++;
        SetTrigger("InputDone");
    }

    /// When the computer plays, the hero shakes himself free no faster than a human player would.
    public override void FixedUpdatePlayerIAState()
    {
        const float shake = 0.2f;                               // seconds
        Inputs.SetInputValue(InputType.horizontal, (int)(timeSinceInState / shake) % 2 == 0 ? 1f : -1);
        base.FixedUpdatePlayerIAState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is PlayerStateMachineMessage.HelpedWhileGrabbed && value is int shakes) grabbedNeedInputParam.neededInputsCount -= shakes;
        if (enumValue is not PlayerStateMachineMessage.PlayerReleasedFromGrab) return;
        controller.AnimatorCrossFade("Idle", 0.1f);
        GetFree();
    }

    void GetFree()
    {
        EventManager.SendMessage(controller, CustomMessage.PlayerGrabbedNeededInputLiberation);
        if (isActive) GoTo(StateNames.NormalMovement);
    }

    public override void Exit()
    {
        controller.UnblockInputs(this);
        if (controller.Animator != null) controller.Animator.ResetTrigger("InputDone");
        CleanUp();
        if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID, controller.PlayerInput);
        EventManager.SendMessage(CustomMessage.PlayerTransform);
        base.Exit();
    }

    public override void OnDestroyed()
    {
        HidePrompt();
        base.OnDestroyed();
    }

    void CleanUp()
    {
        if (ignoresHits) controller.Fight2D.canAnimationBeInterruptedByHit = true;
        ignoresHits = false;
        HidePrompt();
    }

    void HidePrompt()
    {
        if (UI_Input_Instantiated != null) TavikGameObject.Destroy(UI_Input_Instantiated);
        UI_Input_Instantiated = null;
    }
}
