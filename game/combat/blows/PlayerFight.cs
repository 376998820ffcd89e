/// How a hero fights. Which blow a press becomes depends on the stick, and on whether he is in the air. Blows in quick succession form a combo.
public partial class PlayerFight : Controller2DFightComponent
{
    const float FullStick = 0.9f;

    public PlayerAttacksSet[] attackSets = [];
    public float movingAttackAfterTime = 0.25f;                   // seconds: a hero who ran for this long still makes his running blow if he lets go of the stick just before it

    PlayerControllerCustom hero;
    bool lastWasCrush;                                            // he has already dived onto foes in this jump, and can't do so again
    bool shouldSlide;
    float maxRunSpeedSince;                                       // seconds for which the stick has been fully pushed to one side
    float attacksBlockedUntil;                                    // on the game's clock

    public PlayerAttacksSet currentAttackSet { get; set; }
    public PlayerAttack CurrentPlayerAttack => CurrentAttack as PlayerAttack;

    static GlobalGameParam Rules => GlobalGameParam.singleton;

    public override void OnWake()
    {
        base.OnWake();
        hero = Get<PlayerControllerCustom>();
    }

    public override void OnStart()
    {
        base.OnStart();
        CurrentAttack ??= new PlayerAttack();
        PreparePower();
    }

    public override void OnEnabled()
    {
        base.OnEnabled();
        (maxRunSpeedSince, shouldSlide, attacksBlockedUntil) = (0, false, 0);
    }

    /// A dive and its landing are one blow.
    protected override bool IsContinuingAttack => IsCrushing;

    /// Whether he is diving onto somebody from above.
    public bool IsCrushing => IsIn(StateNames.Attack) && currentAttackSet is { type: PlayerAttackSetType.Crush };

    public override void OnFrame()
    {
        base.OnFrame();
        UpdatePower();
        if (hero.GetIsGrounded() || hero.IsJumping) lastWasCrush = false;
        RecoverInAir();
    }

    public override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        maxRunSpeedSince = MathF.Abs(Stick.X) >= FullStick ? maxRunSpeedSince + Clock.Step : 0;
        shouldSlide = maxRunSpeedSince > 0 && maxRunSpeedSince >= movingAttackAfterTime;
    }

    Vector2 Stick => PauseManager.IsTimePaused || hero.inputHandler == null ? Vector2.Zero : new(hero.inputHandler.data.horizontal, hero.inputHandler.data.vertical);

    void RecoverInAir()
    {
        if (stunduration <= 0 || !hero.LastHitWasStun) return;
        timeSinceLastHit += Clock.Delta;
        if (timeSinceLastHit <= stunduration) return;
        hero.LastHitWasStun = false;
        timeSinceLastHit = 0;
        if (hero.Animator != null) hero.Animator.SetTrigger("Perform_AirRecovery");
    }

    public void ResetPlayerFightColliderReceiver() => hero.ActivateDamageReceiver();

    /// Keeps the hero from striking for a moment. He can still run and jump away.
    public void BlockAttacks(float seconds) => attacksBlockedUntil = Clock.Now + seconds;

    // ---- choosing a blow

    /// Makes the blow that the player's stick asks for. Returns false if the hero can't strike now.
    public bool PerformAttack(bool skipAttackState, bool heavyAttack, bool noY)
    {
        if (!MayStrike || heavyAttack && !hero.IsAbilityAvailable(AbilityType.HeavyAttack)) return false;
        var stick = LatestStick;
        if (noY) stick.Y = 0;
        PerformAttackSet(heavyAttack ? HeavyAttackSet(stick.X, stick.Y) : LightAttackSet(stick.X, stick.Y), stick.X, skipAttackState);
        return true;
    }

    /// Makes a blow that was chosen earlier, even if the player has moved the stick since.
    public void PerformAttack(PlayerAttackSetType asked)
    {
        if (MayStrike) PerformAttackSet(asked, Stick.X, false);
    }

    bool MayStrike => attackSets.Length > 0 && CanAttack && Clock.Now >= attacksBlockedUntil && hero.IsAbilityAvailable(AbilityType.Attack)
        && PlayerNetSpawner.GetHardWareFromPlayer(hero) is not { playerSubTypeIndex: PlayerSubType.Child };

    void PerformAttackSet(PlayerAttackSetType type, float horizontal, bool skipAttackState)
    {
        var before = currentAttackSet;
        SelectAttackSet(type);
        if (currentAttackSet != before) CurrentAttackIndex = currentAttackSet.currentAttackIndex;
        EffectivePerformAttack(horizontal, skipAttackState);
    }

    // Reads the inputs again: if stick and button are pressed at once, the last step may not know about the stick yet.
    Vector2 LatestStick
    {
        get
        {
            if (hero.inputHandler != null) hero.inputHandler.UpdateInputs();
            return Stick;
        }
    }

    /// Returns the set that his stick asks for right now.
    public PlayerAttackSetType RequestedSet()
    {
        var stick = LatestStick;
        return LightAttackSet(stick.X, stick.Y);
    }

    public void PerformSpecialAttack()
    {
        if (CanAttack && hero.IsAbilityAvailable(AbilityType.SpecialAttack)) ForceAttack(0, (int)PlayerAttackSetType.Special);
    }

    /// Makes this attack, whether he may strike or not.
    public void ForceAttack(int attackIndex, int attackSetIndex)
    {
        if (attackSets.Length == 0) return;
        CurrentAttackIndex = attackIndex;
        SelectAttackSet((PlayerAttackSetType)attackSetIndex);
        EffectivePerformAttack(Stick.X, false);
    }

    /// Always false: the button for heavy attacks usually winds up a special blow instead.
    /// Heavy blows only come from slides, throws, forms and scripts.
    public bool CanPerformHeavyAttack() => false;

    public void ChooseAttackSet(float horizontal, float vertical) => SelectAttackSet(LightAttackSet(horizontal, vertical));

    PlayerAttackSetType LightAttackSet(float horizontal, float vertical)
    {
        if (hero.stateMachine.IsStateActive(StateNames.FlyMode)) return PlayerAttackSetType.FlyModeAttack;
        if (hero.Slide) return PlayerAttackSetType.DuringSlideAttack;
        if (!hero.IsGrounded) return vertical <= Rules.yValDownAttack && !lastWasCrush ? PlayerAttackSetType.Crush : PlayerAttackSetType.Air;
        if (MathF.Abs(horizontal) >= FullStick || Rules.noNeedDirectionForMoving || shouldSlide && !IsInStandingCombo) return PlayerAttackSetType.Moving;
        return vertical >= Rules.yValUpAttack ? PlayerAttackSetType.Up : PlayerAttackSetType.Stand;
    }

    bool IsInStandingCombo => currentAttackSet is { currentAttackIndex: not 0 } && resetTimer.IsRunning && CurrentAnimAttackSetIndex == (int)PlayerAttackSetType.Stand;

    public void ChooseHeavyAttackSet(float horizontal, float vertical) => SelectAttackSet(HeavyAttackSet(horizontal, vertical));

    PlayerAttackSetType HeavyAttackSet(float horizontal, float vertical)
    {
        if (!hero.IsGrounded) return PlayerAttackSetType.AirHeavy;
        if (MathF.Abs(horizontal) >= FullStick) return PlayerAttackSetType.StandHeavy;
        if (vertical >= Rules.yValUpAttack) return PlayerAttackSetType.UpHeavy;
        return vertical <= Rules.yValDownAttack && Rules.heavyDownAttacksAvailable ? PlayerAttackSetType.HeavyDown : PlayerAttackSetType.StandHeavy;
    }

    void SelectAttackSet(PlayerAttackSetType type)
    {
        lastWasCrush |= type == PlayerAttackSetType.Crush;
        CurrentAnimAttackSetIndex = (int)type;
        currentAttackSet = FindAttackSet((int)type);
    }

    /// Returns the hero's attack set of this type. If he has none of this type, returns his first set, or null if he has no sets at all.
    public PlayerAttacksSet FindAttackSet(int type)
    {
        foreach (var set in attackSets)
            if ((int)set.type == type) return set;
        return attackSets.Length > 0 ? attackSets[0] : null;
    }
}
