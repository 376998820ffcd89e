using static FightCollider;

// The frame in which a hit hurts. The victim loses armour and life, and reacts. Attacker and victim may both gain power.
public partial class Controller2DFightComponent
{
    const float OneHitKillFactor = 999, OneHitKillMaxLife = 15; // under the one-shot rule: factor on damage; enemies with at least this much life aren't affected

    public void HandleDamageStunForceOnHit(FightColliderInfo colliderInfo, AttackValues attackValues, HitDoneInfo hitDoneInfo)
    {
        if (hitDoneInfo is null || Controller2D.HealthManager == null)
        {
            TavikDebug.DebugLogError($"Fightcomponent.HandleDamageStunForceOnHit : {(hitDoneInfo is null ? "hitDoneInfo" : "HealthManager")} null");
            return;
        }
        if (!hitDoneInfo.hitBlocked) TakeDamage(colliderInfo, attackValues, hitDoneInfo);
        attackValues.attackerFightComponent.HitSomethingThisAttack = true;
    }

    void TakeDamage(FightColliderInfo info, AttackValues hit, HitDoneInfo outcome)
    {
        var attacker = hit.attackerFightComponent;
        DamageArmour(hit.stun, outcome);
        AdjustHit(hit, outcome);
        bool killed = LoseLife(hit, attacker.Object, out float damage);

        bool answers = false, freezes = false;
        if (attacker.IsOnHeroesSide)
        {
            answers = !killed && !IsOnHeroesSide && MayAnswerHit && OnPlayerAttack(Controller2D, info.colliderTransform.Position.Flat());
            Count(attacker, damage, killed);
            freezes = isStunnable && IsHeroWeapon(attacker, info) && FreezeAttacker(attacker.Controller2D); // a hero's stunning blow freezes him too for a moment, but a shot doesn't
        }

        SendPlayerHitEvent();
        bool interrupted = !killed && !answers && Flinch(outcome.force, attacker, info.colliderTransform);
        if (freezes && !killed && !answers) Stunner.ApplyStun(Controller2D, attacker.Controller2D.Fight.CurrentAttack, info.colliderTransform);
        StunPlayer(hit.attack);
        if (!killed)
        {
            var force = GetForceToApply(ref outcome.force);
            Recoil(!interrupted && Controller2D.IsGrounded ? force with { Y = 0 } : force);
        }

        if (attacker.Controller2D != null) attacker.Controller2D.OnFightColliderHit(damage, info.generatePowerup);
        Controller2D.OnReceiveDamage(damage);
    }

    /// Called just before the damage. It can make the hit hurt more, or push the victim less.
    protected virtual void AdjustHit(AttackValues hit, HitDoneInfo outcome) { }

    void DamageArmour(float stun, HitDoneInfo outcome)
    {
        ApplyStunDamage(stun);
        timeSinceLastHit = 0;
        bool isHelpless = !Controller2D.IsGrounded && !Controller2D.IsJumping && !IsIn(StateNames.Attack);
        isStunnable = isHelpless || canBeStunnable && (!HasArmour || stunDamageReceived > ArmourLimit);
        if (!isStunnable) outcome.force = new(outcome.force.X / 2, 0);
    }

    // Returns whether the character dies.
    bool LoseLife(AttackValues hit, SceneObject killer, out float damage)
    {
        damage = ApplySpecialRuleDamage(ApplyDifficultyRatio(ApplyMultiplayerRatio(hit.damage, hit.powerUpDamage, CustomBehavior), CustomBehavior));
        return CustomBehavior.HealthManager.Is(out var health) && !health.ApplyDamage(hit.powerUpDamage ? damage * powerupDamageReceiveRatio : damage, killer);
    }

    /// Scales the damage by the number of players, but only in fights with a boss: their arenas turn on the rule `DeadSoulBreakSpecialRule`.
    public static float ApplyMultiplayerRatio(float initialValue, bool powerUpDamage, CustomBehavior victim)
    {
        if (victim == null || !SpecialRules.IsRuleActive(SpecialRules.RuleType.DeadSoulBreakSpecialRule)) return initialValue;
        int players = PlayerNetSpawner.GetHardWarePlayerCount();
        float done = BossDamageRatio(players);
        var (received, doneByPower) = players switch
        {
            2 => (Tuning.ratioDamageReceivedTwoPlayers, Tuning.ratioDamageDoneTwoPowerupPlayers),
            3 => (Tuning.ratioDamageReceivedThreePlayers, Tuning.ratioDamageDoneThreePowerupPlayers),
            4 => (Tuning.ratioDamageReceivedFourPlayers, Tuning.ratioDamageDoneFourPowerupPlayers),
            _ => (1, 1),
        };
        return initialValue * (victim.GetIsPlayerOrControlled() ? received : powerUpDamage ? done * doneByPower : done);
    }

    /// Factor on the damage of a blow at a boss, for this number of players.
    public static float BossDamageRatio(int players) => players switch
    {
        2 => Tuning.ratioDamageDoneTwoPlayers,
        3 => Tuning.ratioDamageDoneThreePlayers,
        4 => Tuning.ratioDamageDoneFourPlayers,
        _ => 1,
    };

    public static float ApplyDifficultyRatio(float initialValue, CustomBehavior victim) => victim == null ? initialValue
        : initialValue * (victim.GetIsPlayerOrControlled() ? DifficultyMode.GetCurrentDamageRatio() : DifficultyMode.GetCurrentDamageReceivedByEnemiesRatio() * HeroStrengthFactor);

    // Playbills make the heroes' blows stronger for good.
    static float HeroStrengthFactor => 1 + PermanentAdventureBonuses.GetMaxUnlockedBonusRatio(PermanentAdventureBonuses.PermanentAdventureBonusType.Attack);

    public float ApplySpecialRuleDamage(float initialValue) => SpecialRules.IsRuleActive(SpecialRules.RuleType.OneShotSpecialRule)
        && (IsOnHeroesSide || CustomBehavior.HealthManager.Is(out var health) && health.maxLife < OneHitKillMaxLife) ? initialValue * OneHitKillFactor : initialValue;

    void Count(FightComponent hero, float damage, bool killed)
    {
        StatisticsManager.DamageDone(hero.Controller2D, damage);
        if (!killed || isCountedAsBeaten || !takeIntoSpawnedEnemiesStats) return;
        isCountedAsBeaten = true;
        StatisticsManager.EnemyKilled(hero.Controller2D);
    }

    // If the blow stuns, freezes the attacker for a moment and returns true. The victim freezes too, and is pushed only afterwards.
    bool FreezeAttacker(Custom2DController hero)
    {
        if (HitFreezeOf(hero.Fight.CurrentAttack) is not { } freeze) return false;
        hero.StartFreezeCoroutines(freeze.Pose, freeze.Body, float.Max(freeze.Pose, freeze.Body), true);
        timeBeforeLeavingStunState = float.Max(freeze.Pose, Tuning.minStunDuration);
        return true;
    }

    // Shows the hit, and returns whether it interrupts the character.
    bool Flinch(Vector2 force, FightComponent attacker, Transform weapon)
    {
        if (isStunnable) return InterruptSelf(force, attacker, weapon);
        InterruptLightSelf(force);
        return false;
    }

    public void StunPlayer(Attack attack)
    {
        if (attack is not { stunPlayer: true } || !IsOnHeroesSide) return;
        Controller2D.LastHitWasStun = true;
        stunduration = attack.stunPlayerDuration;
    }
}
