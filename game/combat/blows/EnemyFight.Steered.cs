using static EnemyAttackSetType;

// What an enemy does when the hero who steers it presses a button.
public partial class EnemyFight
{
    const float VerticalThreshold = 0.7f, SidewaysThreshold = 0.9f; // shares of a full push of the stick
    const float HowlBufferTime = 1.2f;                              // seconds: if the player asks for a howl in mid-air, it waits this long for the landing
    const int NoAction = -1, AnyAttack = -1, ChosenAttack = -2;

    public MappedInput[] defendActions = [new() { inputId = ActionId.PowerUp }], specialAttackActions = [new() { inputId = ActionId.Special_Attack }];
    public MappedInput[] loopAttackActions = [new() { inputId = NoAction }], heavyAttackActions = [new() { inputId = ActionId.Heavy_Attack }];
    public bool canControlledAttackInAir, canSpecialAttackInAir;
    public bool noFlipAttackType;                               // it strikes behind itself with a mirrored set instead of turning
    public string specialAttackStateName = StateNames.Attack;

    float howlRequestTime = float.NegativeInfinity;

    /// Starts the attack or defence that the buttons ask for. Returns false if there is none, but also when the enemy begins to howl.
    public bool ControlledAttacksCheck()
    {
        if (controller.inputHandler == null || PauseManager.IsTimePaused) return false;
        return CanAttack && controller.isControlled && (TryBlow() || TryHeavyBlow() || TrySpecialAttack() || TryLoopAttack()) || TryDefence();
    }

    bool MayStrike(AbilityType ability, bool inTheAir) => controller.IsAbilityAvailable(ability) && (inTheAir || controller.IsGrounded && !controller.IsJumping);

    bool TryBlow()
    {
        bool isAsked = controller.IsPressed(InputType.attack) || controller.IsPressed(InputType.attackHold) && SaveManager.GetSavedData().optionsGameValues.autoCombo;
        if (!isAsked || !MayStrike(AbilityType.Attack, canControlledAttackInAir)) return false;
        var stick = controller.inputHandler.data;
        bool moves = HasAttacks(Moving) && MathF.Abs(stick.horizontal) >= SidewaysThreshold;
        if (HasAttacks(Up) && stick.vertical > VerticalThreshold) return BeginAction(Up, attackIndexRandom);
        if (HasAttacks(Down) && stick.vertical < -VerticalThreshold) return BeginAction(Down, attackIndexRandom);
        if (!noFlipAttackType) return BeginAction(moves ? Moving : Normal, attackIndexRandom);
        return BeginAction(SteeredSide(moves) >= 0 ? moves ? Moving : Normal : moves ? MovingOtherSide : OtherSide, false);
    }

    bool HasAttacks(EnemyAttackSetType type) => GetAttackSetFromType(type) is { attacks.Length: > 0 };

    float SteeredSide(bool moves)
    {
        float stick = controller.inputHandler.data.horizontal, side = stick == 0 ? controller.Direction : stick;
        if (controller.stateMachine.GetState(StateNames.NormalMovement) is not EnemyGroundControlledNormalMovement walk) return side;
        if (moves && walk.reverseStickXWhenWalkingOnRoof) return walk.ReverseXControl ? -side : side;
        return walk.movementFromStick ? controller.Direction : side;
    }

    bool TryHeavyBlow()
    {
        bool howls = GlobalAbilitySet.GetOverideType(AbilityType.HeavyAttack) == OverideAbilityType.Howl, isAsked = IsAnyPressed(heavyAttackActions, hold: false);
        if (howls && isAsked) howlRequestTime = Clock.Now;
        if (!isAsked && !(howls && Clock.Now - howlRequestTime < HowlBufferTime) || !MayStrike(AbilityType.HeavyAttack, canControlledAttackInAir)) return false;
        howlRequestTime = float.NegativeInfinity;
        if (!controller.IsAbilityOveride(AbilityType.HeavyAttack)) return HasAttacks(Heavy) && controller.controllableType == ControllableType.HV && BeginAction(Heavy, false);
        OverideAttack(AbilityType.HeavyAttack);
        return false;
    }

    /// Makes the enemy howl, if the level has replaced this ability with the howl.
    public void OverideAttack(AbilityType type)
    {
        if (GlobalAbilitySet.GetOverideType(type) == OverideAbilityType.Howl) BeginAction(StateNames.Howl);
    }

    bool TrySpecialAttack()
    {
        if (!IsHeld(specialAttackActions) || !MayStrike(AbilityType.SpecialAttack, canSpecialAttackInAir)) return false;
        ChooseSpecialAttack(0);
        return BeginAction(specialAttackStateName, new AttackStateParam { attackIndex = ChosenAttack, attackSetIndex = (int)Special, randomChoose = true });
    }

    bool TryLoopAttack() => IsHeld(loopAttackActions) && controller.IsAbilityAvailable(AbilityType.SpecialAttack)
        && !controller.IsAnimatorStateWithTagActive("Uturn") && controller.GetIsGrounded() && !controller.IsJumping && BeginAction(StateNames.LoopAttack);

    bool TryDefence() => randomlyDefend > 0 && canDefend && IsHeld(defendActions) && controller.IsAbilityAvailable(AbilityType.SpecialAttack) && BeginAction(StateNames.Defend);

    bool BeginAction(EnemyAttackSetType set, bool random) => BeginAction(StateNames.Attack, new AttackStateParam { attackIndex = AnyAttack, attackSetIndex = (int)set, randomChoose = random });

    bool BeginAction(string state, object param = null)
    {
        controller.stateMachine.TransitionTo(state, param);
        return true;
    }

    /// Whether any of these buttons has just been pressed or is being held.
    public bool IsHeld(MappedInput[] actions) => IsAnyPressed(actions, hold: false) || IsAnyPressed(actions, hold: true);

    bool IsAnyPressed(MappedInput[] actions, bool hold)
    {
        foreach (var action in actions)
            if (action.inputId != NoAction && controller.inputHandler.GetInputValue(action.inputId, DisabledType.none, hold)) return true;
        return false;
    }
}
