// Chooses an enemy's attacks, and starts and ends them.
public partial class EnemyFight
{
    public EnemyAttacksSet[] attackSets = [];
    public EnemyAttacksSet specialAttackSet = new();
    public EnemyAttack loopAttack = new();
    public bool attackIndexRandom = true;                       // while a hero steers it: picks attacks at random instead of in order

    readonly EnemyAttack noAttack = new();
    readonly List<int> possibleIndexes = new();
    EnemyAttackSetType lastSet;
    float? comboEndsIn, restEndsIn;                             // seconds
    float lastStrikeTime = float.NegativeInfinity;              // on the game's clock

    public EnemyAttack CurrentEnemyAttack => CurrentAttack as EnemyAttack;

    /// Whether the running attack has reached its blow or shot.
    public bool IsWindUpOver { get; private set; }

    /// Whether it is between the first sign of an attack and the strike.
    public bool IsWindingUp => (IsIn(StateNames.Attack) || IsIn(StateNames.GroundAir_FlyAttack)) && !IsWindUpOver;

    /// Seconds since it was last striking, or recovering from a strike.
    public float SecondsSinceAttacking => Clock.Now - lastStrikeTime;

    public override void AttackColliderOn(bool additionnalCollidersToo, bool noMainCol)
    {
        IsWindUpOver = true;
        base.AttackColliderOn(additionnalCollidersToo, noMainCol);
    }

    /// Chooses the next attack. If `index` is below 0, the attack is picked at random, or is the next in order if `random` is off.
    /// `setType` is the type of the attack's set; -1 means the normal one. An enemy that lacks that set uses its first one.
    public void ChooseAttack(int index, int setType, bool random)
    {
        var type = setType == -1 ? EnemyAttackSetType.Normal : (EnemyAttackSetType)setType;
        if (GetAttackSetFromType(type) is not { } set)
        {
            if (attackSets is not [{ attacks.Length: > 0 } first, ..]) return;
            (set, type) = (first, first.type);
        }
        if (index >= 0) CurrentAttackIndex = index;
        else if (random) CurrentAttackIndex = index = RandomGetNextAttackWithChance(type, set);
        else
        {
            if (type != lastSet) CurrentAttackIndex = 0;
            index = GetAttackAndSetNextAttack(type);
        }
        Load(set.attacks[index], index, type);
        (CurrentAnimAttackSetIndex, lastSet) = ((int)type, type);
    }

    /// -1 picks one at random.
    public void ChooseSpecialAttack(int index)
    {
        if (specialAttackSet?.attacks is not { Length: > 0 } attacks) return;
        if (index == -1) index = Dice.Shared.Int(0, attacks.Length);
        Load(attacks[index], index, EnemyAttackSetType.Special);
    }

    public void ChooseLoopAttack() => Load(loopAttack, CurrentAttackIndex = 0, null);

    void Load(EnemyAttack attack, int index, EnemyAttackSetType? set)
    {
        if (controller.Animator.Is(out var shown))
        {
            if (set is { } type) shown.SetFloat("AttackSet_Index", (int)type);
            shown.SetFloat("AttackIndex", index);
        }
        (CurrentAttack, currentAttackValue, currentForceValue, currentStunValue) = (attack, attack.damageValue, attack.ForceApplied, attack.stunValue);
        HitSomethingThisAttack = IsWindUpOver = false;
        controller.CurrentXAnimMovementRatio = attack.movementRatioX + Dice.Shared.Float(0, attack.movementRatioXRandomBonus);
        controller.CurrentYAnimMovementRatio = attack.movementRatioY + Dice.Shared.Float(0, attack.movementRatioYRandomBonus);
    }

    public EnemyAttacksSet GetAttackSetFromType(EnemyAttackSetType type)
    {
        foreach (var set in attackSets)
            if (set.type == type) return set;
        return null;
    }

    /// An attack with chance 0 is skipped, except right after an attack from another set. Above 0, the chance makes no difference.
    public int RandomGetNextAttackWithChance(EnemyAttackSetType type, EnemyAttacksSet set) =>
        RandomGetNextAttack(type, set.attacks, Array.Exists(set.attacks, static attack => attack.chanceToHappenRatio > 0));

    public int RandomGetNextAttack(EnemyAttackSetType type, EnemyAttacksSet set) => RandomGetNextAttack(type, set.attacks, false);

    /// Picks an attack at random. Within a set, the same one never comes twice in a row, unless there is no other.
    public int RandomGetNextAttack(EnemyAttackSetType type, EnemyAttack[] attacks, bool onlyChance)
    {
        if ((int)type != CurrentAnimAttackSetIndex || attacks.Length < 2) return Dice.Shared.Int(0, attacks.Length);
        possibleIndexes.Clear();
        for (int i = 0; i < attacks.Length; i++)
            if (i != CurrentAttackIndex && (!onlyChance || attacks[i].chanceToHappenRatio > 0)) possibleIndexes.Add(i);
        return possibleIndexes.Count > 0 ? possibleIndexes[Dice.Shared.Int(0, possibleIndexes.Count)] : CurrentAttackIndex;
    }

    /// Returns the next attack in order. The order starts over if too much time passes between two attacks.
    public int GetAttackAndSetNextAttack(EnemyAttackSetType type)
    {
        var attacks = GetAttackSetFromType(type).attacks;
        int index = CurrentAttackIndex % attacks.Length;
        CurrentAttackIndex = (index + 1) % attacks.Length;
        comboEndsIn = GlobalGameParam.singleton.timeBeforeResetCombo + attacks[index].duration;
        return index;
    }

    public void EffectiveResetAttacks() => (CurrentAttackIndex, comboEndsIn) = (0, null);

    /// Switches `CanAttack` off for this many seconds, whatever happens to the attack.
    public void PauseAttacks(float seconds) => (CanAttack, restEndsIn) = (false, seconds);

    void UpdateTimers()
    {
        if (IsWindUpOver && (IsIn(StateNames.Attack) || IsIn(StateNames.GroundAir_FlyAttack))) lastStrikeTime = Clock.Now;
        if ((comboEndsIn -= Clock.Delta) <= 0) EffectiveResetAttacks();
        if ((restEndsIn -= Clock.Delta) <= 0) (CanAttack, restEndsIn) = (true, null);
    }

    public void InitAttack(bool playAnim)
    {
        if (playAnim) controller.AnimatorPlay("Attack");
        controller.StandStill();
        controller.CanChooseToMove = false;
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 0;
        controller.SetAnimatorSpeed(CurrentAttack.animatorSpeed);
        if (CurrentEnemyAttack.removeCharacterCollider) controller.RevertCharacterCollision();
    }

    public void EndOfAttack()
    {
        if (controller.Animator != null) controller.Animator.ResetTrigger("PerformAttack");
        EndStrike();
        if (CurrentEnemyAttack is { removeCharacterCollider: true }) controller.EnableCharacterColliderWhenPossible();
    }

    /// Ends the blow itself: it stops hurting, and the enemy can move again. Charges call this directly.
    public void EndStrike()
    {
        AttackColliderOff();
        controller.CanChooseToMove = true;
        controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        if (controller.Frozen) controller.SetOldAnimatorSpeed(1);
        else controller.SetAnimatorSpeed(1);
        if (!controller.isControlled) controller.FaceClosestHero();
    }

    public void ResetAllAttacksCooldown()
    {
        foreach (var set in attackSets)
            foreach (var attack in set.attacks) attack.ResetCooldown();
    }

    void ForgetAttacks()
    {
        ResetAllAttacksCooldown();
        EffectiveResetAttacks();
        AttackColliderOff();
        if (attackColliderAlwaysOn && attackColliders.attackCol != null) attackColliders.attackCol.Enabled = true;
        (CurrentAttack, CurrentAnimAttackSetIndex, lastSet, restEndsIn) = (noAttack, 0, default, null);
        (HitSomethingThisAttack, IsWindUpOver, lastStrikeTime) = (false, false, float.NegativeInfinity);
        OverrideNextProjectileDir = null;
    }
}
