/// A tool that a hero picks up, keeps in hand and uses with a button. When its holder is gone, it passes to another hero.
public class Holdable : Behaviour, IFxReferences
{
    const float minTimeBetweenControl = 1;                      // seconds after changing hands until it can be used
    const float MoveTime = 1;                                   // seconds to move between `baseOffset` and `offsetOnUse`
    const float ClipEnd = 0.95f;

    public InputNeeded inputNeeded;                             // the prompt for picking up the tool
    public BoneFollower boneF;
    public Animator animator;                                   // if not set, the first one below this object
    public SceneObject toHide;                                  // hidden while nobody can hold the tool, and while its holder rides a beast
    public int inputToMakeAction;
    public SceneObject[] toEnableOnUse = [];
    public float useDuration = 1;                               // seconds
    // Overridden in content/things/grabs/Props.cs.
    public Vector2 offsetOnUse = new(0, 10), baseOffset = new(0, 2);       // units from the bone that it follows
    [FxName] public string fxOnUse, fxOnTeleport;
    public Vector3 fxOnUseOffset = new(0, 0, -5);
    public bool fxFollowHoldable = true, flipFxOnUse = true;
    public bool endUseAtEndOfAnim = true;
    public Sprite inputSprite;                                  // shown on the touch button
    public string toPlayOnUse, toPlayIdle, waitToBeGrabbedAnim;
    public bool canBeStolen;
    public bool autoGetFirstPlayer;
    public SceneObject useGlyph;                                // shows the button that uses the tool, until it was used for the first time

    public Action OnUseHoldable { get; set; }
    public bool Hold { get; set; }
    public Custom2DController targetContr { get; private set; }
    public bool isUsing { get; private set; }

    InputType inputType;
    bool canUse;
    float useEndsIn, timeSinceLastChangeController;             // seconds
    int holderPlayerId = -1;                                    // the number of the player who has it
    Routine moving;
    PromptGlyph usePrompt;
    bool isLearned, isUseRequested, hasTouchButton;

    public List<string> FxReferences => [fxOnTeleport, fxOnUse];

    public override void OnWake()
    {
        inputType = InputHandler.ActionToInputType(Input.Action(inputToMakeAction), false);
        if (animator == null) animator = GetBelow<Animator>(true);
    }

    public override void OnEnabled()
    {
        SetIsHoldable(!autoGetFirstPlayer);
        MobileSpecialInputHandler.SetSpriteForControllableAction(inputSprite);
        EndUse(false);
        Show();
        inputNeeded.toRunOnPress += OnInputDone;
    }

    public override void OnDisabled()
    {
        inputNeeded.toRunOnPress -= OnInputDone;
        ShowTouchButton(false);
        UnblockButton();
        usePrompt?.Hide();
    }

    /// `true`: the tool lies about and waits for a hero.
    public void SetIsHoldable(bool isH)
    {
        Hold = !isH;
        (inputNeeded.Enabled, inputNeeded.showIcon) = (isH || canBeStolen, isH);
        boneF.offset = baseOffset.WithZ(0);
        if (!isH) return;
        UnblockButton();
        (targetContr, boneF.CustomAnimator) = (null, null);
        inputNeeded.exceptions.Clear();
        Play(waitToBeGrabbedAnim);
    }

    public void OnInputDone(Custom2DController controller)
    {
        SetController(controller);
        controller.inputHandler.SetInputValue(inputType, false);
        SetIsHoldable(false);
    }

    public void SetController(Custom2DController controller)
    {
        UnblockButton();
        (targetContr, holderPlayerId, boneF.CustomAnimator) = (controller, controller.playerIdInputs, controller.customAnimator);
        (timeSinceLastChangeController, isUseRequested) = (0, false);
        Show();
        inputNeeded.SetOnlyException(controller);
        FxSpawner.SpawnFx(fxOnTeleport, controller, null);
        Play(toPlayIdle);
    }

    public override void OnFrame()
    {
        if (PauseManager.IsTimePaused || PlayerUI.IsPauseMenuShown) return;
        bool isAtHand = Hold && targetContr != null && canUse;
        if (isAtHand && isUsing) ContinueUse();
        else if (isAtHand && IsHolderFree) ListenToButton();
        else isUseRequested = false;                            // forget an earlier press: it was meant for something that is over now
        ShowTouchButton(isAtHand && ControlEnemyButton.IsFor(targetContr));
        bool isPutBy = isAtHand && IsHolderRiding;
        if (useGlyph != null) ShowLesson(isAtHand && !isPutBy && !isLearned && !PlayerUI.alwaysHideUI && !PlayerNetSpawner.IsFriend(targetContr));
        CheckDeath();
        if (Hold && canUse && toHide != null) toHide.Active = !isPutBy;
        timeSinceLastChangeController += Clock.Delta;
    }

    // Hides the touch button only if it was shown for this tool: the first player may hold another one.
    void ShowTouchButton(bool isShown)
    {
        if (isShown || hasTouchButton) MobileSpecialInputHandler.holdableEnabled = isShown;
        hasTouchButton = isShown;
    }

    void ShowLesson(bool isNeeded)
    {
        if (!isNeeded)
        {
            usePrompt?.Hide();
            return;
        }
        var size = useGlyph.Transform.LocalScale;
        useGlyph.Transform.LocalScale = size with { X = MathF.Abs(size.X) * Sign(Transform.WorldScale.X) };         // not mirrored, so that the label stays readable
        (usePrompt ??= PromptGlyph.CreateAt(useGlyph))?.Show(targetContr, inputToMakeAction, false, default);
    }

    bool IsHolderRiding => targetContr.stateMachine.IsStateActive(StateNames.Control);

    bool IsHolderFree => !targetContr.isTransformation && !IsHolderRiding && !targetContr.stateMachine.IsStateActive(StateNames.PowerUp);

    // The button now belongs to the tool, not to the holder's own moves. A press that comes too early or during a turn is remembered until the tool is ready.
    void ListenToButton()
    {
        var inputs = targetContr.inputHandler;
        if (!inputs.GetDisabledInputValue(inputType, DisabledType.low)) inputs.SetDisabledInputValue(inputType, DisabledType.low);
        isUseRequested |= inputs.GetInputValue(inputType, DisabledType.low);
        bool isReady = timeSinceLastChangeController > minTimeBetweenControl && !targetContr.IsAnimatorStateWithTagActive("Uturn");
        if (isUseRequested && isReady) StartUse();
    }

    void UnblockButton()
    {
        if (targetContr != null && !targetContr.inputHandler.GetDisabledInputValue(inputType, DisabledType.low))
            targetContr.inputHandler.SetDisabledInputValue(inputType, DisabledType.none);
    }

    public void StartUse()
    {
        Play(toPlayOnUse);
        (isUseRequested, isUsing, useEndsIn, isLearned) = (false, true, useDuration, true);
        UpdateUseVisuals(offsetOnUse);
        OnUseHoldable?.Invoke();
        float side = Sign(Transform.LocalScale.X);
        FxSpawner.SpawnFx(fxOnUse, Transform.Position + fxOnUseOffset with { X = fxOnUseOffset.X * side }, effect =>
        {
            if (this == null || effect == null) return;
            if (fxFollowHoldable) effect.Transform.SetParent(Transform);
            if (flipFxOnUse && Sign(effect.Transform.WorldScale.X) != side) effect.Transform.LocalScale *= new Vector3(-1, 1, 1);
        });
    }

    void ContinueUse()
    {
        useEndsIn -= Clock.Delta;
        if (useEndsIn <= 0 || endUseAtEndOfAnim && animator != null && animator.State().NormalizedTime >= ClipEnd) EndUse(false);
    }

    /// `skipAnim` has no effect.
    public void EndUse(bool skipAnim)
    {
        (isUsing, useEndsIn) = (false, 0);
        UpdateUseVisuals(baseOffset);
    }

    // While in use, the tool doesn't turn with its holder.
    void UpdateUseVisuals(Vector2 place)
    {
        foreach (var part in toEnableOnUse)
            if (part != null) part.Active = isUsing;
        boneF.followSkeletonFlip = !isUsing;
        moving.Stop();
        moving = Run(ChangeOffsetDuringTime(place, MoveTime));
    }

    public IEnumerator<Wait> ChangeOffsetDuringTime(Vector2 desiredOffset, float time)
    {
        var from = boneF.offset.Flat();
        for (float passed = Clock.Delta; passed < time; passed += Clock.Delta)
        {
            boneF.offset = Blend(from, desiredOffset, passed / time).WithZ(0);
            yield return Wait.NextFrame;
        }
        boneF.offset = desiredOffset.WithZ(0);
    }

    public void CheckDeath()
    {
        if (!Hold) return;
        if (MayHold(targetContr))
        {
            if (!canUse) Show();
            return;
        }
        if (isUsing) EndUse(false);
        if (canUse) Hide();
        UnblockButton();
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (MayHold(hero)) SetController(hero);
    }

    // Players keep the tool when they change heroes or forms. A computer-played friend only keeps it until a player can take it.
    bool MayHold(Custom2DController hero)
    {
        if (!IsAliveAndActive(hero)) return false;
        if (PlayerNetSpawner.SlotOf(holderPlayerId) is { isAI: false, HasLivingCharacter: true }) return hero.playerIdInputs == holderPlayerId;
        return !PlayerNetSpawner.IsFriend(hero) || !PlayerNetSpawner.PlayedHeroes.Exists(IsAliveAndActive);
    }

    static bool IsAliveAndActive(Custom2DController hero) => hero != null && hero.IsOnAndActive && !hero.IsDead;

    public void Show() => SetUsable(true);
    public void Hide() => SetUsable(false);

    void SetUsable(bool usable)
    {
        canUse = usable;
        if (toHide != null) toHide.Active = usable;
    }

    void Play(string state)
    {
        if (animator != null && !string.IsNullOrEmpty(state)) animator.Play(state);
    }
}
