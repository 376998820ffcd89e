// Plays a hero's combos blow by blow, and remembers how far he is in each of them. After a short pause, every combo starts over.
public partial class PlayerFight
{
    const int FramesUntilClipShows = 4;

    Routine ready, resetTimer, colliderTimer;
    Action getReady, resetAttacks;                              // stored, so that not every blow creates them again
    readonly List<SceneObject> lastAttackFXs = new();

    /// Plays the next blow of the current set. With `skipAttackState`, the hero carries on with what he is doing, such as sliding or flying.
    public void EffectivePerformAttack(float horizontal, bool skipAttackState)
    {
        CanAttack = hero.Ejected = false;
        var set = currentAttackSet;
        int count = set.GetAttacksLenght(hero);
        if (count > 0) CurrentAttackIndex %= count;
        var attack = set.GetAttackAtIndex(hero, CurrentAttackIndex);
        Load(attack);
        StartAttackAnimation();
        TurnTo(horizontal);

        CurrentAttackIndex = set.currentAttackIndex = count > 0 ? (CurrentAttackIndex + 1) % count : CurrentAttackIndex + 1;
        RestartTimer(ref ready, getReady ??= () => EffectiveReadyForNextAttack(true), attack.duration);
        RestartTimer(ref resetTimer, resetAttacks ??= EffectiveResetAttacks, Rules.timeBeforeResetCombo + attack.duration);
        RestartTimer(ref set.lastResetCoroutine, set.reset ??= MakeReset(set), set.timeBeforeResetCombo + attack.duration);

        hero.UnFreezeAnimation();
        if (skipAttackState)
        {
            colliderTimer.Stop();
            colliderTimer = Run(DisableColliderAtEndOfAttackAnim());
        }
        else hero.stateMachine.TransitionTo(StateNames.Attack);
    }

    void Load(PlayerAttack attack)
    {
        CurrentAttack = attack;
        CurrentAttackValue = attack.damageValue;
        SetCurrentForceValue(attack.ForceApplied);
        SetCurrentStunValue(attack.stunValue);
        hero.CurrentXAnimMovementRatio = attack.movementRatioX + Dice.Shared.Float(0, attack.movementRatioXRandomBonus);
        hero.CurrentYAnimMovementRatio = attack.movementRatioY + Dice.Shared.Float(0, attack.movementRatioYRandomBonus);
    }

    void StartAttackAnimation()
    {
        if (!hero.Animator.Is(out var shown)) return;
        shown.SetFloat("AttackSet_Index", CurrentAnimAttackSetIndex);
        shown.SetFloat("AttackDirectionIndex", -10);
        shown.SetFloat("AttackIndex", CurrentAttackIndex);
        shown.SetFloat("DirectionChoosableAttackIndex", -1);
        shown.SetTrigger("PerformAttack");
    }

    // Turns the hero at once, and then not again until the blow is over. If the stick is at rest, he makes the last turn that the player asked for.
    void TurnTo(float horizontal)
    {
        hero.CanFlipCharacter = true;
        hero.RecordStickPush(hero.FlipIfUpsideDown(horizontal));
        hero.FinishPendingTurn();
        hero.CanFlipCharacter = hero.CanPerformUturn = false;
    }

    void RestartTimer(ref Routine timer, Action then, float after)
    {
        timer.Stop();
        timer = Run(then, after);
    }

    public void EffectiveReadyForNextAttack(bool setCanFlipCharacter)
    {
        CanAttack = true;
        if (setCanFlipCharacter) hero.CanFlipCharacter = true;
        ready.Stop();
    }

    public void EffectiveResetAttacks()
    {
        CurrentAttackIndex = 0;
        if (!hero.IsMovedByAnimation) hero.CurrentXAnimMovementRatio = hero.CurrentYAnimMovementRatio = 1;
        foreach (var set in attackSets) EffectiveResetAttackSet(set);
        hero.CanFlipCharacter = true;
        resetTimer.Stop();
    }

    Action MakeReset(PlayerAttacksSet set) => () => EffectiveResetAttackSet(set);

    public void EffectiveResetAttackSet(PlayerAttacksSet set)
    {
        set.currentAttackIndex = 0;
        set.lastResetCoroutine.Stop();
    }

    IEnumerator<Wait> DisableColliderAtEndOfAttackAnim()
    {
        for (int i = 0; i < FramesUntilClipShows; i++) yield return Wait.NextFrame;
        while (hero.IsAnimatorStateWithTagActive("Attack")) yield return Wait.NextFrame;
        AttackColliderOff();
        hero.CanPerformUturn = hero.CanFlipCharacter = true;
    }

    /// Ends the current row of blows when the hero is switched off, because that stops his timers.
    /// Otherwise, he would return in the middle of the row, or could never strike again.
    public override void OnDisabled()
    {
        base.OnDisabled();
        if (Object.ActiveInHierarchy) return;
        EffectiveResetAttacks();
        EffectiveReadyForNextAttack(true);
        ResetLastAttackFXs();
        (CurrentAttack, currentAttackSet, lastWasCrush) = (new PlayerAttack(), null, false);
    }

    // ---- visual effects that disappear when their blow is cut short

    public void AddLastAttackFX(SceneObject effect) => lastAttackFXs.Add(effect);
    public void ResetLastAttackFXs() => lastAttackFXs.Clear();

    public void ClearLastAttackFXs()
    {
        foreach (var effect in lastAttackFXs)
            if (effect != null && effect.Active) PrefabPool.Release(effect);
        lastAttackFXs.Clear();
    }
}
