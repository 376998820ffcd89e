/// Lets a hero turn into something else for as long as his power lasts, and back again. It keeps the hero's own body
/// and those of his forms. Only one of them is played at a time.
public partial class TransformationManager : Behaviour
{
    const float LongestPhase = 2;                               // seconds after which each half of a change ends, even if its clip never begins or never ends
    const int FlashCoverFrames = 3;                             // frames until the flash covers the swap

    public List<SceneObject> gameObjects = new();               // the hero's own body, then his forms
    public Transformation_Type[] transitionTypes = [];          // for each form, the change into it and the change back
    public float ressourceUsePerSecond = 10, minResourcesToTrigger = 100;
    public bool skipTransitionAnimForPlayerWhenOut;             // the hero's clip `TransformOut` is left out when he changes back: he just stands or falls
    public bool transformationSpineSlot;                        // on for skeletons that aren't baked into frames and have a slot that shows only during the change
    public bool earlyStartTransitionIN;                         // while the hero begins to change, the form already waits in the first frame of its clip
    public bool holdButton;                                     // the form lasts while the button is held
    public bool consumeRessource = true;
    public bool inputTransformationControl = true, inputTransformationControlOut;       // the hero's button begins the change; releasing the button may end it

    TransformationTransition[] transitions = [];
    int transitionIndex, framesSinceFlash;
    float currentPowerUpRessource, phaseTime;
    FastRunTransitionParam fastRun;
    bool startedAnimTransition, powerupReleasedSinceLastOne, isIn, isOut;

    public PlayerControllerCustom[] Controllers { get; private set; } = [];     // the hero's own body, then his forms
    public int TransformationIndex { get; set; }                                // the form that the hero takes next
    public int TransformationControllerIndex => TransformationIndex + 1;

    public bool IsTransformed { get; private set; }
    public bool IsInTransitionTransform_In { get => isIn; set => SetPhase(ref isIn, value, "TransitionTransformIn"); }
    public bool IsInTransitionTransform_Out { get => isOut; set => SetPhase(ref isOut, value, "TransitionTransformOut"); }

    public PlayerControllerCustom Hero => Controllers.Length > 0 ? Controllers[0] : null;
    public PlayerControllerCustom Form => (uint)TransformationControllerIndex < Controllers.Length ? Controllers[TransformationControllerIndex] : null;

    /// The body that is played now.
    public PlayerControllerCustom ActiveBody => IsTransformed ? Form : Hero;

    /// The power that is left, 0 to 1. The form lasts until it is used up.
    public float OilLeft => !consumeRessource ? 1 : currentPowerUpRessource / Hero.FightP.maxPowerUpRessource;

    public TransformationTransition[] GetTransitions() => transitions;
    public int GetTransitionIndex() => transitionIndex;

    TransformationTransition Transition => (uint)transitionIndex < transitions.Length ? transitions[transitionIndex] : null;
    bool IsChanging => isIn || isOut;

    /// Whether the hero is transformed, or changing.
    public bool IsTransformedOrChanging => IsTransformed || IsChanging;

    void SetPhase(ref bool phase, bool value, string parameter)
    {
        if (phase == value) return;
        phase = value;
        foreach (var body in Controllers)
            if (body != null && body.Animator != null) body.Animator.SetBool(parameter, value);
    }

    public override void OnStart()
    {
        UpdateControllers();
        transitions = Array.ConvertAll(transitionTypes, FindTransition);
    }

    TransformationTransition FindTransition(Transformation_Type type) => type switch
    {
        Transformation_Type.Eagle_IN => Get<TransformationTransitionEagle_IN>(),
        Transformation_Type.Eagle_OUT => Get<TransformationTransitionEagle_OUT>(),
        Transformation_Type.Tiger_IN => Get<TransformationTransitionTiger_IN>(),
        Transformation_Type.Tiger_OUT => Get<TransformationTransitionTiger_OUT>(),
        Transformation_Type.BigPig_IN => Get<TransformationTransitionBigPig_IN>(),
        Transformation_Type.BigPig_OUT => Get<TransformationTransitionBigPig_OUT>(),
        Transformation_Type.InflatePig_IN => Get<TransformationTransitionInflatePig_IN>(),
        Transformation_Type.InflatePig_OUT => Get<TransformationTransitionInflatePig_OUT>(),
        _ => null,
    };

    public void UpdateControllers() => Controllers = gameObjects.ConvertAll(static each => each != null ? each.Get<PlayerControllerCustom>() : null).ToArray();

    // ---- each frame

    public override void OnFrame()
    {
        if (Hero == null || Form == null || GlobalGameParam.singleton.demoCut) return;
        if (!ActiveBody.Object.Active) return;                  // a hero whose player has left mustn't come back by changing in a cutscene
        BlockInputsOfPellwin();
        if (!IsAnybodySeen && !CinematicManager.isInCinematic) return;
        if (IsChanging) AdvanceTransformation();
        else
        {
            startedAnimTransition = false;
            if (!IsTransformed) TryTransform();
            else if (Form.Enabled) TryTransformBack();
        }
        UpdateGauge();
    }

    bool IsAnybodySeen
    {
        get
        {
            foreach (var body in Controllers)
                if (body != null && !body.Invisible) return true;
            return false;
        }
    }

    readonly object inputBlocker = new();

    // Pellwin's cat runs by itself during the change, so his inputs are blocked.
    void BlockInputsOfPellwin()
    {
        if (!Hero.IsPlayerPrefabType(PlayerPrefabType.Pellwin)) return;
        bool changes = ActiveBody.IsAnimatorStateWithTagActive("Transformation");
        Hold(Form, changes && IsTransformed);
        Hold(Hero, changes && !IsTransformed);
    }

    void Hold(PlayerControllerCustom body, bool holds)
    {
        if (holds) body.BlockInputs(inputBlocker);
        else body.UnblockInputs(inputBlocker);
    }

    void TryTransform()
    {
        if (!Hero.Enabled || !inputTransformationControl) return;
        if (!Hero.inputHandler.GetInputPowerUpHold()) powerupReleasedSinceLastOne = true;
        if (!powerupReleasedSinceLastOne || Hero.IsDead || !MayTransform) return;
        powerupReleasedSinceLastOne = false;
        if (Hero.FightP.CurrentPowerUpRessource >= minResourcesToTrigger && HasRoom(Form))
        {
            EffectiveStartTransitionIN();
            return;
        }
        Hero.AnimatorCrossFade("NoPowerUp", 0.1f);
        if (PlayerUI.Current.Is(out var ui)) ui.PlayNoMana(Hero.GetIdPlayerUI_ID());
    }

    bool MayTransform => !PauseManager.IsTimePaused && Hero.IsOnSafePlace(false, false) && !IsHeroIn(StateNames.FlyMode) && !IsHeroIn(StateNames.GrabCorner)
        && Hero.IsAbilityAvailable(AbilityType.PowerUp) && (Hero.EnableInputs || IsHeroIn(StateNames.Attack)) && Hero.inputHandler.GetInputPowerUpHold();

    bool IsHeroIn(string state) => Hero.stateMachine.IsStateActive(state);

    void TryTransformBack()
    {
        bool isSpent = Form.goOutOfTransformWhenNoRessource && currentPowerUpRessource <= 0;
        bool byButton = inputTransformationControl && inputTransformationControlOut;
        if (!byButton && !isSpent && !Form.IsDead) return;
        Hero.inputHandler.UpdateInputs();
        if (Hero.stateMachine is PlayerStateMachine machine) holdButton = machine.powerUp.holdButton;
        bool letGo = inputTransformationControl && holdButton && !Hero.inputHandler.GetInputPowerUpHold() && !Form.inputHandler.GetInputPowerUpHold()
            && !PauseManager.IsTimePaused && Hero.EnableInputs;
        if (letGo || isSpent || Form.IsDead) EffectiveStartTransitionOUT(null, false);
    }

    /// Each half of a change ends with its clip, or after a while if the clip never comes.
    void AdvanceTransformation()
    {
        var watched = ActiveBody;
        phaseTime += Clock.Delta;
        bool shows = watched.IsAnimatorStateWithTagActive("Transformation") || isOut && IsTransformed && watched.IsAnimatorStateWithTagActive("Death");
        startedAnimTransition |= shows;
        bool isOver = shows ? watched.GetAnimatorStateTime(false) >= 0.9f : startedAnimTransition || IsTransformed && !PlayerCamera.IsInCamera(watched.GetTransformPosition());
        if (!isOver && phaseTime < LongestPhase || isIn != IsTransformed && !IsCoveredByFlash(watched)) return;
        if (isIn) EffectiveEndTransitionIN();
        else EffectiveEndTransitionOUT();
    }

    // The flash takes some frames to appear. The bodies are swapped once it covers them.
    bool IsCoveredByFlash(PlayerControllerCustom from)
    {
        if (Transition == null || Transition.coverEffect == "" || from.IsDead) return true;
        if (framesSinceFlash++ > 0) return framesSinceFlash > FlashCoverFrames;
        var to = IsTransformed ? Hero : Form;
        to.SetPosition(from.GetPosition());
        FxSpawner.SpawnFx(Transition.coverEffect, to, null);
        return false;
    }

    void UpdateGauge()
    {
        if (!IsTransformed || !consumeRessource) return;
        if (Form.ShouldUpdateUI() && Hero.ShouldUpdateUI())
        {
            Form.Fight.CurrentPowerUpRessource = currentPowerUpRessource;
            ShowGauge();
        }
        if (!IsChanging) RessourceUse();
    }

    void ShowGauge() => PlayerUI.UpdatePowerUpBar(currentPowerUpRessource / Hero.FightP.maxPowerUpRessource, Hero.GetIdPlayerUI_ID());

    public void RessourceUse()
    {
        if (!CinematicManager.isInCinematic) currentPowerUpRessource = float.Max(0, currentPowerUpRessource - ressourceUsePerSecond * Clock.Delta);
    }

    // ---- transformations that other code ends

    /// Ends any transformation at once and returns the hero himself, for code that can't wait.
    public PlayerControllerCustom TransformBackNow()
    {
        if (IsTransformedOrChanging) EffectiveStartTransitionOUT(null, true);
        if (IsTransformed) EffectiveEndTransitionOUT();
        return Hero;
    }

    /// Call it when the hero or his form has died in the middle of a change.
    public void Interrupt(PlayerControllerCustom fallen)
    {
        if (fallen == Hero && isIn && !IsTransformed) RestoreHero();
        IsInTransitionTransform_In = IsInTransitionTransform_Out = false;
    }

    // ---- death

    /// Kills whichever body is visible.
    public void OnDeath(SceneObject killer)
    {
        foreach (var body in Controllers)
            if (body != null && !body.Invisible) body.Death(killer);
    }

    public void KillMainPlayer(SceneObject killer)
    {
        if (Hero != null) Hero.Death(killer);
    }

    // ---- cooldowns of dashes, which run on even for the bodies that aren't played now

    public void InitDashTimerOnUlt()
    {
        foreach (var body in Controllers)
            if (body != null) InitCooldownTimers(this, body);
    }

    public void InitDashTimer()
    {
        foreach (var body in Controllers)
            if (body != null) InitCooldownTimers(body, body);
    }

    static void InitCooldownTimers(Component host, PlayerControllerCustom body)
    {
        body.InitDashTimerOnUlt(host, body.dashCooldown);
        body.InitDodgeTimerOnUlt(host, body.dodgeCooldown);
    }
}
