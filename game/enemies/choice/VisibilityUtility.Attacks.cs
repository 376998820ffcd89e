// Whether, when and with what an enemy attacks. Call the checks in each physics step: they also count down the time until the enemy may attack.
// They return true when they have started an attack.
public static partial class VisibilityUtility
{
    const float WideReachFactor = 1.5f, CustomReachFactor = 1.2f;
    const float ExtraWaitForRoom = 1.5f;                        // seconds more that a cornered enemy waits for room; then it attacks anyway

    /// The best attack so far: the one with the shortest reach that gets to a hero. Between attacks with the same reach, chance decides.
    struct Candidate
    {
        public EnemyAttack attack;
        public object order;

        public readonly bool IsBeatenBy(EnemyAttack other, float allChances) => attack is null || other.rangeBonus < attack.rangeBonus
            || other.rangeBonus == attack.rangeBonus && Dice.Shared.Chance(other.chanceToHappenRatio / allChances);

        public void ReplaceWith(EnemyAttacksSet set, int index) => (attack, order) = (set.attacks[index], set.AttackParamFor(index));
    }

    /// `overrideTime` is the wait while no attack reaches a hero; -1 for the usual wait.
    public static bool AttackPlayerCheck(AI2DController controller, ref EnemySizeCategory category, ref float wait, string stateName, bool canAttackInAir,
        List<EnemyAttackSetType> excluded, float overrideTime, bool directionNeeded)
    {
        var fight = controller.enemyFight;
        if (!canAttackInAir && !IsStanding(controller) || !fight.MayChooseAttack || !controller.CanAttack()) return false;
        var best = FindAttack(controller, category, excluded, directionNeeded);

        bool hasHeroes = controller.GetplayersCount() > 0;
        var way = controller.GetClosestPlayerPosition(controller.GetPosition()) - controller.GetPosition();
        float distance = hasHeroes ? way.Length() : float.MaxValue;
        if (best.attack is null || directionNeeded && !(hasHeroes && Sign(way.X) == controller.GetSpriteDirection()))
            return TryFallbackAttack(controller, distance, ref wait, overrideTime);
        return HasWaited(controller, ref wait) && hasHeroes
            && BeginAttack(controller, best, distance, string.IsNullOrEmpty(best.attack.overrideStateToGo) ? stateName : best.attack.overrideStateToGo);
    }

    static Candidate FindAttack(AI2DController controller, in EnemySizeCategory category, List<EnemyAttackSetType> excluded, bool directionNeeded)
    {
        var fight = controller.enemyFight;
        var best = new Candidate();
        foreach (var set in fight.attackSets)
        {
            if (excluded is not null && excluded.Contains(set.type)) continue;
            for (int i = 0; i < set.attacks.Length; i++)
            {
                var attack = set.attacks[i];
                if (!attack.CanBeUsed() || attack.onlyWithoutAllies && EnemiesManager.HasCompany(controller) || attack.chanceToHappenRatio <= 0 || best.attack is not null && attack == fight.CurrentAttack) continue;
                if (Reaches(attack, controller, category, directionNeeded) && best.IsBeatenBy(attack, GetTotalChanceToHappenSameRange(fight, attack.rangeBonus))) best.ReplaceWith(set, i);
            }
        }
        return best;
    }

    /// For enemies that strike to both sides without turning. Their `loopAttackRange` and `chargeAttackRange` must be squares of units,
    /// because this method compares both with a squared distance.
    public static bool AttackPlayerCheckNeedDirection(AI2DController controller, ref EnemySizeCategory category, ref float wait, out int direction)
    {
        direction = 0;
        var fight = controller.enemyFight;
        if (!IsStanding(controller) || !fight.MayChooseAttack) return false;
        var best = new Candidate();
        foreach (var set in fight.attackSets)
            for (int i = 0; i < set.attacks.Length; i++)
            {
                var attack = set.attacks[i];
                float reach = fight.attackRangeFactor * WideReachFactor * (category.Reach + attack.rangeBonus);
                if (!attack.CanBeUsed() || !IsClosestPlayerCloseEnoughToAttackNeedDirection(controller, reach, out direction, fight.maxYRange + attack.rangeYBonus)) continue;
                var side = direction > 0 != controller.WalkOnRoof() ? EnemyAttackSetType.Normal : EnemyAttackSetType.OtherSide;
                if (set.type == side && best.IsBeatenBy(attack, GetTotalChanceToHappen(fight))) best.ReplaceWith(set, i);
            }

        float distance = controller.ClosestHero.Is(out var hero) ? Vector3.DistanceSquared(hero.GetPosition(), controller.GetPosition()) : float.MaxValue;
        if (best.attack is null) return TryFallbackAttack(controller, distance, ref wait, -1);
        return HasWaited(controller, ref wait) && BeginAttack(controller, best, distance, StateNames.Attack);
    }

    static bool IsStanding(AI2DController controller) => controller.IsGrounded && !controller.IsJumping;
    static bool HasFooting(AI2DController controller) => controller.IsGrounded || controller.enemyFight.canAttackInTheAir;

    static bool Reaches(EnemyAttack attack, AI2DController controller, in EnemySizeCategory category, bool directionNeeded)
    {
        var fight = controller.enemyFight;
        return IsClosestPlayerCloseEnoughToAttack(controller, fight.attackRangeFactor * (category.Reach + attack.rangeBonus),
            fight.maxYRange + attack.rangeYBonus, directionNeeded, controller.Heroes);
    }

    static bool TryFallbackAttack(AI2DController controller, float distance, ref float wait, float overrideTime)
    {
        if (AtLeastOneSpecificAttack(controller.enemyFight, distance) && EnemiesManager.CanStrikeNow(controller))
        {
            ChooseSpecificAttack(controller, distance);
            return true;
        }
        wait = overrideTime != -1 ? overrideTime : controller.enemyFight.PickAttackWait();
        return false;
    }

    static bool HasWaited(AI2DController controller, ref float wait)
    {
        SkipWaitIfAsked(controller.enemyFight, ref wait);
        if (HasFooting(controller)) return CountDownToAttack(controller, ref wait);
        wait -= Clock.Step;
        return false;
    }

    static void SkipWaitIfAsked(EnemyFight fight, ref float wait)
    {
        if (fight.nextAttackInstant) (wait, fight.nextAttackInstant) = (0, false);
    }

    // Returns whether the enemy may strike now. If too many others are striking when its wait is over, it stays ready until its turn comes.
    // When it may strike, `wait` is set to the wait before its next attack.
    static bool CountDownToAttack(AI2DController controller, ref float wait)
    {
        if (wait > (LacksRoom(controller) ? -ExtraWaitForRoom : 0))
        {
            wait -= Clock.Step;
            return false;
        }
        if (!EnemiesManager.CanStrikeNow(controller)) return false;
        wait = controller.enemyFight.PickAttackWait();
        return true;
    }

    static bool LacksRoom(AI2DController controller) =>
        controller.ClosestHero.Is(out var hero) && controller.GetXDistanceToTarget(hero.GetRigidPosition()) < controller.enemyFight.minAttackDistance;

    static bool BeginAttack(AI2DController controller, in Candidate chosen, float distance, string state)
    {
        if (ChooseSpecificAttack(controller, distance)) return true;
        chosen.attack.AttackUsed();
        controller.stateMachine.TransitionTo(state, chosen.order);
        return true;
    }

    // ---- loop attack and charge

    public static int SpecificAttackThatCanHappenCount(EnemyFight fight) => (fight.loopAttackChance > 0 ? 1 : 0) + (fight.chargeAttackChance > 0 ? 1 : 0);

    public static bool AtLeastOneSpecificAttack(EnemyFight fight, float distance) =>
        distance < fight.loopAttackRange && fight.loopAttackChance > 0 || distance < fight.chargeAttackRange && fight.chargeAttackChance > 0;

    public static bool ChooseSpecificAttack(AI2DController controller, float distance)
    {
        var fight = controller.enemyFight;
        float drawn = (float)Dice.Shared.Double() * SpecificAttackThatCanHappenCount(fight);
        if (drawn < fight.loopAttackChance && distance < fight.loopAttackRange) controller.stateMachine.TransitionTo(StateNames.LoopAttack);
        else if (fight.chargeAttackChance > 0 && drawn < fight.loopAttackChance + fight.chargeAttackChance && distance < fight.chargeAttackRange)
            controller.stateMachine.TransitionTo(StateNames.charge);
        else return false;
        return true;
    }
}
